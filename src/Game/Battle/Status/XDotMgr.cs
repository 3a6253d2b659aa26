namespace Convoy.Game;

/// <summary>A unit's damage over time.</summary>
/// <param name="onDecHp">Gets the type and the damage of each tick.</param>
public sealed class XDotMgr(Action<string>? onEnter, Action<string>? onLeave, Action<string, int>? onDecHp)
    : RankedList<XDot>(XGameConsts.k_dot_pri_s, onEnter, onLeave)
{
    public IReadOnlyList<XDot> dotS => entries;

    public void Add(string type, int lv) => Add(XStaticMgr.instance.GetDotlvTable(type, lv));
    public void Add(string lv_id) => Add(XStaticMgr.instance.GetDotlvTableById(lv_id));

    public void Add(SDotlvTable? row)
    {
        if (row is not null) Add(row.dot_id, row.lv, row.time, row.damage, row.interval);
    }

    /// <summary>A type that is running keeps its level, damage and interval; only its time can grow.</summary>
    public void Add(string type, int lv, float time, int damage, float interval)
    {
        if (time <= 0 || type == "") return;
        bool isNew = !Is(type);
        var dot = Extend(type, time);
        if (isNew) (dot.lv, dot.damage, dot.interval, dot.passTime) = (lv, damage, interval, 0);
        Update(0);
    }

    protected override void Tick(XDot dot, float t)
    {
        dot.passTime += t;
        if (dot.passTime < dot.interval) return;
        dot.passTime -= dot.interval;
        onDecHp?.Invoke(dot.type, dot.damage);
    }
}
