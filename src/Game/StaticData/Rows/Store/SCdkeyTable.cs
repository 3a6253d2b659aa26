namespace Convoy.Game;

/// <summary>A gift code.</summary>
public sealed class SCdkeyTable : ITableLoad
{
    [Width(64)] public string id = "";       // as the player types it
    public int type;                         // 1: ends at over_time
    public int over_time;                    // time stamp in seconds, from which on it is refused
    [Width(128)] public string reward = "";  // reward string
}
