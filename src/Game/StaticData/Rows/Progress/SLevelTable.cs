namespace Convoy.Game;

/// <summary>A player level.</summary>
public sealed class SLevelTable : ITableLoad
{
    public int lv;
    public long exp;                              // total experience that reaches this level
    public long cur_exp;                          // the step from the level before
    public long money;                            // granted on reaching it, like the next three
    public long diamond;
    [Width(128)] public string otherreward = "";  // reward string
    [Width(128)] public string unlock = "";       // unlock string
}
