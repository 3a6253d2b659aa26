namespace Convoy.Game;

/// <summary>The frame of the lobby, with its tabs.</summary>
public sealed partial class XMainUi : Component
{
    /// <param name="option_idx">The tab to show; a frame that is open keeps its own.</param>
    public static void Open(int option_idx) { }
}
