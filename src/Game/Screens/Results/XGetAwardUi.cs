namespace Convoy.Game;

/// <summary>Shows what the player has been given, card by card. While it is open, the resource bars keep their numbers.</summary>
public sealed class XGetAwardUi : GameScreen<XGetAwardUi, GetAwardUi>
{
    /// <summary>Seconds until the first card, and from the last card to the button.</summary>
    const float show_award_dt = .2f, k_button_delay = .1f;

    /// <summary>Seconds until the first card when a box opens: the clip "open_box" has made room by then.</summary>
    const float k_box_seconds = .95f;

    string rews = "";

    public GetAwardUi UI => ui;

    /// <param name="rews">A reward string. The pop-up grants nothing.</param>
    /// <param name="back_cb">Runs when the player closes the pop-up.</param>
    public static Node Open(string rews, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_get_award_ui, back_cb);
        screen.rews = rews;
        return screen.Node;
    }

    /// <summary>The same for the contents of a box, which rattles and bursts open first.</summary>
    /// <param name="picture">The path of the closed box; with "_open" it is that of the open one.</param>
    public static void OpenBox(string rews, string picture)
    {
        var ui = Open(rews, null).Need<GetAwardUi>();
        ui.box.Active = true;
        XUIManager.ShowIcon(ui.box_closed, picture);
        XUIManager.ShowIcon(ui.box_open, picture + "_open");
    }

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack);
        XUIManager.PlaySound(ui.box.Active ? XGameConsts.k_box_open : XGameConsts.k_getaward);
        var cards = RewardCards.Fill(rews, ui.award_card_go, ui.award_card_trans, ui.award_property_go, ui.award_property_trans);
        ui.purse.Active = cards.Count == 0 && !ui.box.Active;
        this.Later(() => Reveal(cards), ui.box.Active ? k_box_seconds : show_award_dt);
    }

    void Reveal(List<JiesuanAwardItemUi> cards)
    {
        for (int i = 0; i < cards.Count; i++) this.Later(() => XSound.Play(XGameConsts.k_award_yan), 2 * i * RewardCards.k_interval);
        RewardCards.TurnUp(this, cards, () =>
        {
            ui.zichanGo.Active = true;
            this.Later(() => ui.btns.Active = true, k_button_delay);
        });
    }
}
