namespace Convoy.Game;

/// <summary>
/// Delayed calls on game time, which follows the game speed and stops in a pause, or on real time. Calls that are
/// due in one frame run in the order in which they were made; a call made inside a callback waits for the next frame.
/// Every scene load drops all of them: what must survive uses <see cref="XInstance.StartInvokeAfter"/>.
/// </summary>
public sealed class XLater : Component
{
    static XLater? self;

    readonly List<XLaterOne> one_s = [], add_s = [];

    /// <summary>Finished calls, pooled for reuse: a battle makes one for every shot and every effect.</summary>
    readonly Stack<XLaterOne> spare_s = [];

    int cur_id = 1;
    XWatch? gameWatch, realWatch;

    public static XLater instance => self == null ? self = XInstance.getInstance<XLater>(true)! : self;

    public XWatch watch => gameWatch == null ? gameWatch = XWatch.Create("XLater", false) : gameWatch;
    public XWatch watch_realtime => realWatch == null ? realWatch = XWatch.Create("XLater", true) : realWatch;

    /// <returns>The call's id for <see cref="Cancel"/>.</returns>
    public static int Do(Action? cb, float seconds, bool is_realtime = false) =>
        instance.ToDo(cb, null, seconds, "", is_realtime, null);

    public static int Do(Action<string>? cb2, float seconds, string param, bool is_realtime = false) =>
        instance.ToDo(null, cb2, seconds, param, is_realtime, null);

    /// <summary>A call that is dropped when the component's object is destroyed by then.</summary>
    /// <returns>0 when the owner is already destroyed.</returns>
    public static int Do(Component? mb, Action? cb, float seconds, bool is_realtime = false) =>
        mb == null ? 0 : Do(mb.Node, cb, seconds, is_realtime);

    public static int Do(Component? mb, Action<string>? cb2, float seconds, string param, bool is_realtime = false) =>
        mb == null ? 0 : Do(mb.Node, cb2, seconds, param, is_realtime);

    public static int Do(Node? go, Action? cb, float seconds, bool is_realtime = false) =>
        go == null ? 0 : instance.ToDo(cb, null, seconds, "", is_realtime, go);

    public static int Do(Node? go, Action<string>? cb2, float seconds, string param, bool is_realtime = false) =>
        go == null ? 0 : instance.ToDo(null, cb2, seconds, param, is_realtime, go);

    /// <summary>Unknown and finished ids, and 0, change nothing.</summary>
    public static void Cancel(int later_id)
    {
        if (later_id > 0 && self != null) self.ToCancel(later_id);
    }

    /// <summary>Drops all calls.</summary>
    public static void Clear()
    {
        if (self != null) self.ToClear();
    }

    int ToDo(Action? cb, Action<string>? cb2, float seconds, string param, bool is_realtime, Node? go)
    {
        long now = (is_realtime ? watch_realtime : watch).cur_dt;
        var one = spare_s.TryPop(out var spare) ? spare : new XLaterOne();
        (one.id, one.cb, one.cb2, one.param) = (cur_id, cb, cb2, param);
        (one.deadline, one.is_realtime, one.is_del) = (now + (long)(seconds * 1000), is_realtime, false);
        (one.is_go, one.go) = (go != null, go);
        add_s.Add(one);
        return cur_id++;
    }

    void ToCancel(int later_id)
    {
        for (int i = 0; i < add_s.Count; i++)
            if (add_s[i].id == later_id) { add_s[i].is_del = true; return; }
        for (int i = 0; i < one_s.Count; i++)
            if (one_s[i].id == later_id) { one_s[i].is_del = true; return; }
    }

    void ToClear()
    {
        one_s.Clear();
        add_s.Clear();
        if (gameWatch != null) gameWatch.ToDestroy();
        if (realWatch != null) realWatch.ToDestroy();
    }

    protected override void Update()
    {
        long gameNow = watch.cur_dt, realNow = watch_realtime.cur_dt;
        one_s.AddRange(add_s);
        add_s.Clear();
        for (int i = 0; i < one_s.Count; i++)
        {
            var one = one_s[i];
            if (one.is_del || (one.is_realtime ? realNow : gameNow) < one.deadline) continue;
            one.is_del = true;
            if (one.is_go && one.go == null) continue;
            try
            {
                if (one.cb is not null) one.cb();
                else one.cb2?.Invoke(one.param);
            }
            catch (Exception fault) { Log.Error("delayed call", fault); }
        }
        foreach (var one in one_s)
        {
            if (!one.is_del) continue;
            (one.cb, one.cb2, one.go) = (null, null, null);
            spare_s.Push(one);
        }
        one_s.RemoveAll(static one => one.is_del);
    }
}
