namespace Convoy.Game;

/// <summary>Shows the fixed chapter map as a bare picture, without flags. Nothing in the lobby opens it.</summary>
public sealed class XChapterMapUi : GameScreen<XChapterMapUi, ChapterMapUi>
{
    public static Node Open(Action? back_cb) => Create(XGameConsts.k_chapter_map_ui, back_cb).Node;

    protected override void Start() => Bind(ui.backBtn, Close, XGameConsts.k_back);
}
