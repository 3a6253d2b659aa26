namespace Convoy.Game;

/// <summary>Widgets of a stage's result screen.</summary>
public sealed class JieSuanNewUi : Component
{
    /// <summary>Templates of a card and of a currency row, and their parents.</summary>
    public Node award_card_go, award_property_go, award_card_trans, award_property_trans;

    /// <summary>How far the player got in a lost stage.</summary>
    public Text section_text;
    public Node section_go;

    /// <summary>Children of <see cref="btns"/>; the back button covers the screen.</summary>
    public Button back_btn, ad_award_btn;
    public Node title_win, title_lose, btns;

    /// <summary>Shown instead of the cards when there are none.</summary>
    public Node lose, win;

    /// <summary>The line of <see cref="lose"/> that needs the store.</summary>
    public Node chest_advice;

    /// <summary>The currency panel.</summary>
    public Node zichan;

    public Node unlock_go, unlock_item, unlock_trans;
}
