namespace Convoy.Game;

/// <summary>Asks whether to resume the battle that was interrupted. Only the two answers close it.</summary>
public sealed class XContinueGameUi : GameScreen<XContinueGameUi, ContinueGameUi>
{
    bool ismain;
    Action? yes_cb, no_cb;

    /// <param name="ismain">A battle of the campaign, not of the territory map.</param>
    /// <param name="back_cb">Neither answer calls it.</param>
    public static Node Open(bool ismain, Action? yes_cb, Action? no_cb, Action? back_cb = null)
    {
        var screen = Create(XGameConsts.k_continue_game_ui, back_cb);
        (screen.ismain, screen.yes_cb, screen.no_cb) = (ismain, yes_cb, no_cb);
        return screen.Node;
    }

    protected override void Start()
    {
        // Bound directly: a tutorial step that waits for a click must not refuse the only way out.
        ui.yes_btn.Clicked += () => CloseAfter(yes_cb);
        ui.no_btn.Clicked += () => CloseAfter(no_cb);
        ui.title_text.Node.Active = ui.desc_text.Node.Active = ismain;
        ui.desc_4x_text.Node.Active = !ismain;
        if (ismain) ShowStage();
        else ui.desc_4x_text.Content = XLanguage.GetText(XGameTexts.k_4x_continue);
    }

    void ShowStage()
    {
        var at = XDataMgr.instance.playerChapter!;
        if (XStaticMgr.instance.GetChapterTable(at.chapter) is not { } chapter
            || XStaticMgr.instance.GetStageTable(at.chapter, at.stage) is not { } stage) return;
        ui.desc_text.Content = XLanguage.Fill(XGameTexts.k_continue_game, $"{at.section}")
            .Replace("*", stage.section_num.ToString()).Replace("$", "\n");
        ui.title_text.Content = $"{at.chapter}-{at.stage} {XLanguage.GetText(chapter.name)}";
    }
}
