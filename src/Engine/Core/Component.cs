namespace Convoy.Engine;

/// <summary>
/// A piece of behaviour on a <see cref="Convoy.Engine.Node"/>. Override the callbacks that you need; the engine calls
/// them in the order in which they are declared here.
/// </summary>
public abstract class Component : EngineObject
{
    bool enabled = true;

    internal bool Registered, IsAwake, Started, Counted, EndRequested, Tearing;
    internal CallbackSet Callbacks;

    /// <summary>The pass of per-frame callbacks in which the component was last enabled.</summary>
    internal int OnSince;

    /// <summary>The object that carries this component. Stays readable after destruction.</summary>
    public Node Node { get; internal set; } = null!;

    /// <summary>The component's own flag; <see cref="IsOn"/> also considers the object.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || Ended) return;
            enabled = value;
            if (IsAwake && Node.ActiveInTree) Lifecycle.Switched(this, value);
        }
    }

    /// <summary>Alive, awake, enabled, on an active object, and not about to be destroyed.</summary>
    public bool IsOn => !Ended && !Tearing && IsAwake && enabled && Node.ActiveInTree && !EndRequested && !Node.EndingInTree;

    /// <summary>Engine hook: called just before the component is added to <see cref="Node"/>, in a scene or a template.</summary>
    internal virtual void Joining() { }

    /// <summary>
    /// Engine hook: registers the component with its system. Called once, before any Awake of the same tree or scene, so that a raycast
    /// in Awake sees every collider.
    /// </summary>
    internal virtual void Register() { }

    /// <summary>Always follows <see cref="Register"/>, after all other callbacks.</summary>
    internal virtual void Unregister() { }

    /// <summary>Engine hook: copies non-public state from the source of a clone.</summary>
    internal virtual void CopyState(Component source) { }

    /// <summary>Called once: inside <see cref="Node.Add{T}"/>, or when the object first becomes active.</summary>
    protected internal virtual void Awake() { }

    /// <summary>Called whenever the component becomes enabled, including the first time.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Once, in the first frame in which component and object are enabled.</summary>
    protected internal virtual void Start() { }

    /// <summary>Each frame, also while game time is paused.</summary>
    protected internal virtual void Update() { }

    /// <summary>Each frame, after all <see cref="Update"/>.</summary>
    protected internal virtual void LateUpdate() { }

    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerStay(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }

    /// <summary>Called whenever the component becomes disabled, including on destruction.</summary>
    protected internal virtual void OnDisable() { }

    /// <summary>Called when a component that was awake is destroyed; its tree can still be read.</summary>
    protected internal virtual void OnDestroy() { }

    /// <summary>Destroys only this component, at the end of the frame.</summary>
    public void Destroy() => Lifecycle.Request(this);

    /// <summary>Destroys only this component, immediately.</summary>
    public void DestroyNow() => Lifecycle.End(this);

    /// <summary>Starts a coroutine. It stops when this component is destroyed, but keeps running while the object is inactive.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    public override string ToString() => $"{GetType().Name} on {(Node is null ? "nothing" : Node.PathName)}";
}
