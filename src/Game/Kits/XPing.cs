namespace Convoy.Game;

/// <summary>One ping at a time, with a timeout. It outlives scene loads and goes on while the game is paused.</summary>
public sealed class XPing : Component
{
    const float k_poll_seconds = .1f;
    const int k_polls_per_second = 10, k_failed = -1, k_later_timeout = 20;

    static XPing? running;

    string address = "";
    Action<int> callback;

    /// <summary>Seconds; only values above 0 are taken. Every finished ping sets it to 20.</summary>
    public static int Timeout
    {
        get;
        set => field = value > 0 ? value : field;
    } = 2;

    /// <summary>Does nothing while another ping runs.</summary>
    /// <param name="callback">Gets the round trip in milliseconds, or -1.</param>
    public static void CreatePing(string? address, Action<int>? callback)
    {
        if (callback is null || string.IsNullOrEmpty(address) || running != null) return;
        var host = new Node(nameof(XPing));
        host.Persist();
        running = host.Add<XPing>();
        (running.address, running.callback) = (address, callback);
    }

    protected override void Start()
    {
        if (Device.Reach == Reach.None) Finish(k_failed);
        else StartRoutine(Poll(Web.Pinger.Ping(address, Timeout)));
    }

    protected override void OnDestroy() => Timeout = k_later_timeout;

    IEnumerator<Wait> Poll(Task<int> ping)
    {
        for (int polls = 0; !ping.IsCompleted && polls <= Timeout * k_polls_per_second + 1; polls++)
            yield return Wait.RealSeconds(k_poll_seconds);
        Finish(ping.IsCompletedSuccessfully ? ping.Result : k_failed);
    }

    void Finish(int milliseconds)
    {
        Node.Destroy();
        callback(milliseconds);
    }
}
