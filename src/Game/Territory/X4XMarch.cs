namespace Convoy.Game;

/// <summary>Troops on their way to a region.</summary>
public sealed partial class X4XMarch
{
    public string owner = "", from = "", to = "";
    public long arriveTimeMs;
    public readonly OrderedMap<string, int> bings = [];

    public string ID => $"{owner}_{from}_{to}_0";
}
