namespace Convoy.Game;

/// <summary>Running damage over time.</summary>
public sealed class XDot : TimedEntry<string>
{
    public string type => Key;
    public int lv;

    /// <summary>Of one tick.</summary>
    public int damage;

    /// <summary>Seconds between two ticks, and since the last one.</summary>
    public float interval, passTime;
}
