namespace Convoy.Game;

/// <summary>A running buff.</summary>
public sealed class Xbuff : TimedEntry<string>
{
    public string type => Key;
}
