namespace Convoy.Game;

/// <summary>
/// The doorway to the device's platform. It lives on an object of its own that survives every scene load, and passes what the
/// game asks on to the registered adapter. Without one it answers by itself, so that the game can be played all the same.
/// The platform may answer on any thread; the game hears of it in the next frame.
/// </summary>
public sealed partial class XSdk : Component
{
    const string k_object_name = "Sdk";

    /// <summary>Seconds of real time after which a request without an adapter is answered.</summary>
    const float k_own_answer = 1;

    static XSdk? found;

    readonly MainThreadQueue queue = new();

    public XSdkPlatformBase? platform;

    Action? init_cb;

    /// <summary>Made on first use, and again after a full restart.</summary>
    public static XSdk instance
    {
        get
        {
            if (found != null) return found;
            var host = Node.FindActive(k_object_name);
            if (host == null)
            {
                host = new Node(k_object_name);
                host.Persist();
            }
            return found = host.GetOrAdd<XSdk>();
        }
    }

    /// <summary>Makes the platform's adapter, once.</summary>
    public void Reg<T>() where T : XSdkPlatformBase, new()
    {
        if (Node.Get<T>() == null) platform = Node.Add<T>();
    }

    /// <param name="cb">Runs once the platform is ready.</param>
    public void Init(Action? cb)
    {
        init_cb = cb;
        if (platform == null) { AnswerLater(OnInit); return; }
        Engine.Log.Info("XSdk Init");
        platform.Init();
    }

    public void OnInit() => QueueOnMainThread(() =>
    {
        Engine.Log.Info("XSdk OnInit");
        var cb = init_cb;
        init_cb = null;
        cb?.Invoke();
    });

    /// <summary>Runs the callback once after the wait, also across a scene load.</summary>
    public Routine StartInvokeAfter(Action? cb, float time, bool is_realtime) => XInstance.StartInvokeAfter(cb, time, is_realtime);

    internal void QueueOnMainThread(Action? action) => queue.QueueOnMainThread(action);

    protected override void Update() => queue.UpdateDoActions();

    void AnswerLater(Action answer) => StartInvokeAfter(answer, k_own_answer, true);
}
