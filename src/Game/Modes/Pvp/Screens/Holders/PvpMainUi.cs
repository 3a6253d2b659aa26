namespace Convoy.Game;

/// <summary>Widgets of the PvP lobby.</summary>
public sealed class PvpMainUi : Component
{
    public PvpShowPointUI point;
    public Button rankBtn, awardBtn, backBtn, startBtn, ticketBtn;

    /// <summary>The number of tickets, and the time to the next one.</summary>
    public Text ticketText, ticketState;

    public Node rp_award, rp_ticket, property_ui;

    /// <summary>The figures beside the badge: the first troops of the line-up.</summary>
    public Image[] guards = [];
}
