namespace Convoy.Game;

/// <summary>The frame of the lobby, with its tabs.</summary>
public sealed partial class XMainUi : Component
{
    // The tabs.
    public const int bingzhong = 0, junying = 1, guanka = 2, activity = 3, store = 4;

    /// <param name="option_idx">The tab to show; a frame that is open keeps its own.</param>
    public static void Open(int option_idx) { }
}
