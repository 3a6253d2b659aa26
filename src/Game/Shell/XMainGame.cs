namespace Convoy.Game;

/// <summary>The course of the game: which mode runs, and whether the game is still loading.</summary>
public sealed partial class XMainGame : Component
{
    static XMainGame? self;

    /// <summary>From the start until the battle scene stands and the lobby is open. The records are not complete before.</summary>
    public bool isInitLoading;

    /// <summary>0: main battle scene, 3: zombie scene.</summary>
    public int curGameType;

    public static XMainGame instance => self == null ? self = XInstance.getInstance<XMainGame>("XMainGame", true)! : self;

    public bool IsGameMain => curGameType == 0;
    public bool IsGameZombie => curGameType == 3;
}
