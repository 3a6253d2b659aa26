namespace Convoy.Game;

/// <summary>A running debuff.</summary>
public sealed class XDebuff : TimedEntry<string>
{
    public string type => Key;
}
