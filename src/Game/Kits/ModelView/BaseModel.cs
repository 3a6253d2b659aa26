namespace Convoy.Game;

/// <summary>The state and rules behind a <see cref="BaseControl"/>.</summary>
public class BaseModel
{
    public BaseControl? bc;
    public bool is_destroy;

    public void SetC(BaseControl controller) => bc = controller;

    /// <summary>Runs at every fixed step.</summary>
    public virtual void Update() { }

    public virtual void OnDestroy() { }
}
