namespace Convoy.Game;

/// <summary>Widgets of the pop-up that shows received rewards.</summary>
public sealed class GetAwardUi : Component
{
    /// <summary>Templates of a card and of a currency row, and their parents.</summary>
    public Node award_card_go, award_property_go, award_card_trans, award_property_trans;

    /// <summary>Covers the screen; a child of <see cref="btns"/>.</summary>
    public Button back_btn;
    public Node btns, zichanGo;

    /// <summary>Shown instead of the cards when there are only currencies.</summary>
    public Node purse;

    /// <summary>The box that the rewards come out of, closed and open.</summary>
    public Node box;
    public Image box_closed, box_open;
}
