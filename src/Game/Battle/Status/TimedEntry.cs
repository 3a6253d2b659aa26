namespace Convoy.Game;

/// <summary>One running status effect.</summary>
public abstract class TimedEntry<TKey>
{
    internal TKey Key;

    /// <summary>Seconds left.</summary>
    public float time;
}
