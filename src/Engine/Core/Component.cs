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

    /// <summary>The pass of per-frame callbacks in which the component was last switched on.</summary>
    internal int OnSince;

    /// <summary>The object that carries this component. Stays readable after destruction.</summary>
    public Node Node { get; internal set; } = null!;

    /// <summary>Own switch; see <see cref="IsOn"/> for the object's state too.</summary>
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

    /// <summary>Alive, awake, switched on, on an active object, and not about to be destroyed.</summary>
    public bool IsOn => !Ended && !Tearing && IsAwake && enabled && Node.ActiveInTree && !EndRequested && !Node.EndingInTree;

    /// <summary>For the engine's own parts: about to be added to <see cref="Node"/>, in a scene or outside.</summary>
    internal virtual void Joining() { }

    /// <summary>
    /// For the engine's own parts: their service can find them from here on. Comes once, before the first creation
    /// callback of the whole tree or scene, so that a ray cast in one of these meets every collider.
    /// </summary>
    internal virtual void Register() { }

    /// <summary>Always follows <see cref="Register"/>, after all other callbacks.</summary>
    internal virtual void Unregister() { }

    /// <summary>For the engine's own parts: takes over from the source of a copy what is no public setting.</summary>
    internal virtual void CopyState(Component source) { }

    /// <summary>The component is made: runs inside <see cref="Node.Add{T}"/>, or when the object first becomes active.</summary>
    protected internal virtual void Awake() { }

    /// <summary>Switched on, the first time included.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Once, in the first frame in which component and object are on.</summary>
    protected internal virtual void Start() { }

    /// <summary>Each frame, also while game time is paused.</summary>
    protected internal virtual void Update() { }

    /// <summary>Each frame, after all <see cref="Update"/>.</summary>
    protected internal virtual void LateUpdate() { }

    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerStay(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }

    /// <summary>Switched off, the end included.</summary>
    protected internal virtual void OnDisable() { }

    /// <summary>The end of every component that was awake; its own tree can still be read.</summary>
    protected internal virtual void OnDestroy() { }

    /// <summary>Removes this component alone at the end of the frame.</summary>
    public void Destroy() => Lifecycle.Request(this);

    /// <summary>Removes this component alone inside the call.</summary>
    public void DestroyNow() => Lifecycle.End(this);

    /// <summary>Runs <paramref name="steps"/> over several frames. It ends with this component and goes on while the object is inactive.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    public override string ToString() => $"{GetType().Name} on {(Node is null ? "nothing" : Node.PathName)}";
}
