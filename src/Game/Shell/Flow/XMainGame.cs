namespace Convoy.Game;

/// <summary>The course of the game: which mode runs, how it comes from one scene to the next, and what happens on the way.</summary>
public sealed partial class XMainGame : Component
{
    static XMainGame? self;

    /// <summary>From the start until the battle scene stands and the lobby is open. The records are not complete before.</summary>
    public bool isInitLoading;

    /// <summary>The player has been let into the game; until then the lobby waits with its entrance.</summary>
    public bool isEnter;

    // What the start scene was set to.
    public bool isGM, isshwo_fps, is_enable_sdk = true;

    /// <summary>The counter of the present scene.</summary>
    XFps? FPS;

    public static XMainGame instance => self == null ? self = XInstance.getInstance<XMainGame>("XMainGame", true)! : self;

    protected override void Update()
    {
        if (isInitLoading) return;
        if (FPS == null && XFps.instance != null)
        {
            FPS = XFps.instance;
            FPS.text.Node.Active = isshwo_fps;
        }
        XPlayerController.actionOnline();
        if (XPatrolController.actionIsOnPatrol()) XPatrolController.actionStart(false);
    }
}
