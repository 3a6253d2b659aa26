namespace Convoy.Game;

/// <summary>The ladder: points, season, tickets, opponents.</summary>
public sealed partial class XPvp
{
    public void Create() { }

    public static XPvp Load()
    {
        var record = new XPvp();
        record.Create();
        return record;
    }

    public void Save() { }
}
