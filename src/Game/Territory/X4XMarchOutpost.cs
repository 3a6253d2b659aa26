namespace Convoy.Game;

/// <summary>The player's way to an outpost.</summary>
public sealed partial class X4XMarchOutpost
{
    public string owner = "", from = "", to = "";
    public long arriveTimeMs;

    public string ID => $"{owner}_{from}_{to}_1";
}
