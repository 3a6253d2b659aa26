namespace Convoy.Game;

/// <summary>A stopwatch in milliseconds of game time or real time. Callers that give the same name and kind share one.</summary>
public sealed class XWatch : Component
{
    /// <summary>Milliseconds since the watch was made.</summary>
    public long cur_dt { get; private set; }

    public bool is_realtime { get; private set; }

    double realtimeSinceStartup;

    public long ms => cur_dt;
    public float s => cur_dt / 1000f;

    public static XWatch Create(string a_name, bool is_realtime)
    {
        var watch = XInstance.getInstance<XWatch>("xwatch_" + a_name + (is_realtime ? "_realtime" : ""), true)!;
        watch.is_realtime = is_realtime;
        return watch;
    }

    /// <summary>Destroys the watch for all its users; the next <see cref="Create"/> counts from 0.</summary>
    public void ToDestroy() => Node.DestroyNow();

    protected override void Start() => realtimeSinceStartup = Time.RealNow;

    protected override void Update()
    {
        float delta = is_realtime ? (float)(Time.RealNow - realtimeSinceStartup) : Time.Delta;
        realtimeSinceStartup = Time.RealNow;
        cur_dt += (long)MathF.Round(delta * 1000);
    }
}
