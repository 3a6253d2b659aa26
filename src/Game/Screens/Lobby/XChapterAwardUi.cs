namespace Convoy.Game;

/// <summary>The reward of a chapter.</summary>
public sealed partial class XChapterAwardUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XChapterAwardUi? self { get; private set; }

    public static void Open(Action? back_cb) => XUIManager.Open<XChapterAwardUi>(XGameConsts.k_main_chapter_award);
}
