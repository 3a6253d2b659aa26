namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The reward of a chapter.</summary>
public sealed class XChapterAwardUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XChapterAwardUi? self { get; private set; }

    public static void Open(Action? back_cb) => XUIManager.Open<XChapterAwardUi>(XGameConsts.k_main_chapter_award);
}
