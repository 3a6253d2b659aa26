namespace Convoy.Game;

/// <summary>Base of battle objects: exposes the life cycle as virtual methods that subclasses extend.</summary>
public abstract class MonoForChild : Component
{
    protected virtual void MyAwake() { }
    protected virtual void MyStart() { }
    protected virtual void MyUpdate() { }
    protected virtual void MyOnDestroy() { }

    protected sealed override void Awake() => MyAwake();
    protected sealed override void Start() => MyStart();
    protected sealed override void Update() => MyUpdate();
    protected sealed override void OnDestroy() => MyOnDestroy();
}
