namespace Convoy.Game;

/// <summary>The patrol that earns while the player is away.</summary>
public sealed partial class XPatrol
{
    public void Create() { }

    public static XPatrol Load()
    {
        var record = new XPatrol();
        record.Create();
        return record;
    }

    public void Save() { }
}
