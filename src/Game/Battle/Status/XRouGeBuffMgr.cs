namespace Convoy.Game;

/// <summary>A unit's timed stat bonuses, by perk id.</summary>
public sealed class XRouGeBuffMgr : TimedList<int, XRouGeBuffMgr.XBuff>
{
    // Nested, because a file of its own would differ from Xbuff.cs only in letter case.
    public sealed class XBuff : TimedEntry<int>
    {
        public int rougeId => Key;
    }

    public IReadOnlyList<XBuff> buffS => entries;

    public void Add(int rougeId, float time)
    {
        if (rougeId > 0 && time > 0) Extend(rougeId, time);
    }
}
