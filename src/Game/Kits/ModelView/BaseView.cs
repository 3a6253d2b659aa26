namespace Convoy.Game;

/// <summary>An object that shows the model of a <see cref="BaseControl"/>.</summary>
public class BaseView : Component
{
    [Live] public BaseControl? bc;

    /// <summary>Null when neither the object nor its children have an animator.</summary>
    [Live] public XAnim? anim;

    public void SetC(BaseControl controller) => bc = controller;

    protected virtual void OnAwake()
    {
        if (Node.GetBelow<Animator>(inactiveToo: true) != null) anim = Node.Add<XAnim>();
    }

    protected virtual void OnOnDestroy() => bc?.RemoveV(this);

    protected sealed override void Awake() => OnAwake();
    protected sealed override void OnDestroy() => OnOnDestroy();
}
