namespace Convoy.Game;

/// <summary>Widgets of the announcement of a new level.</summary>
public sealed class LvUpUi : Component
{
    /// <summary>The number that counts up, and what holds it.</summary>
    public Text last_lv;
    public Node last_go;

    /// <summary>Fills until the new level is reached.</summary>
    public Node slider_go;
    public Image slider;

    // The level's unlocks, rewards and currencies: each with the template of a cell.
    public Node awards, unlock_go, unlock_title, unlock_trans, award_item;
    public Node award_go, award_title, award_trans, small_award_item;
    public Node zichan_trans, zichan_item;

    /// <summary>Over the whole screen; the text says so.</summary>
    public Button back_btn;
    public Node back_text;
}
