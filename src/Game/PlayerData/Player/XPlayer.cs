namespace Convoy.Game;

/// <summary>The player: identity, currencies, counters, daily top-ups, sign-in.</summary>
public sealed partial class XPlayer
{
    public void Create() { }

    public static XPlayer Load()
    {
        var record = new XPlayer();
        record.Create();
        return record;
    }

    public void Save() { }
}
