namespace Convoy.Game;

/// <summary>The match beside the lane of the battle scene.</summary>
public sealed partial class XGamePvp : Component
{
    public XGamePvpMono mn;

    /// <summary>From the preparation of a match until its result is closed.</summary>
    public bool isOnPvp;

    public bool isOver, isOverIng;

    protected override void Awake() => mn = XGame.instance!.mn.pvp;
}
