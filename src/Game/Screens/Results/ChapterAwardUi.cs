namespace Convoy.Game;

/// <summary>Widgets of the chapter reward.</summary>
public sealed class ChapterAwardUi : Component
{
    /// <summary>The chapter's name.</summary>
    public Text title_text;

    // Templates and parents of the cards and of the currency rows.
    public Node award_item, award_trans, zichan_item, zichan_trans;

    /// <summary>Covers the whole screen; the text says so.</summary>
    public Button back_btn;
    public Node back_text;
}
