namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The match beside the lane of the battle scene.</summary>
public sealed class XGamePvp : Component
{
    public XGamePvpMono mn;

    /// <summary>From the preparation of a match until its result is closed.</summary>
    public bool isOnPvp;

    public bool isOver, isOverIng;

    public readonly List<PersonUnit> goodManS = [], badManS = [];

    protected override void Awake() => mn = XGame.instance!.mn.pvp;
}
