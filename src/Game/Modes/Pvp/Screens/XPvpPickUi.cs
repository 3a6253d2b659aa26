/*
 * Offers the opponents in the shared PvP data and lets the player exchange them. Start requests
 * them, and Update reads them again every frame, so nothing has to tell the cards about a new
 * draw. Refresh pays for a draw with a free refresh or, when none is left, with an advert. A
 * card's pickcb closes the screen and passes on to pick_cb.
 */
namespace Convoy.Game;

/// <summary>The three opponents on offer. Picking one costs a ticket.</summary>
public sealed class XPvpPickUi : GameScreen<XPvpPickUi, PvpPickUi>
{
    /// <summary>The card that the tutorial points at: the weakest opponent.</summary>
    const int k_guided_card = 2;

    Action? pick_cb;
    CellList<XPvpPickItemUi> items;
    LastShown<(int count, int nextSeconds)> refreshes;

    static XResumeNumber FreeRefreshes => XDataMgr.instance.player!.ticket2;

    public static Node Open(Action? pick_cb, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pvp_pick_ui, back_cb);
        screen.pick_cb = pick_cb;
        return screen.Node;
    }

    /// <summary>Draws new opponents without using up a refresh.</summary>
    public void OnChangeEnemy() => XPvpController.actionMatchEnmeys(isChange: true);

    protected override void Start()
    {
        // Comes before the first Update below, which already reads the offers; the card list must
        // exist by then too.
        XPvpController.actionMatchEnmeys(isChange: false);
        Bind(ui.changeBtn, Refresh, XGameConsts.k_small_clcik);
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        items = new(ui.item, ui.itemTrans, CreateCard);
        Update();
    }

    protected override void Update()
    {
        var offers = XDataMgr.instance.pvp!.fight_enmeys;
        items.Resize(offers.Count);
        for (int i = 0; i < offers.Count; i++) items[i].ShowInfo(offers.GetAt(i).Key);

        int count = FreeRefreshes.GetCur(), next = FreeRefreshes.GetNextSec();
        // Comparing both values lets the countdown advance while the count stays at 0.
        if (!refreshes.Changed((count, next))) return;
        ui.change_state.Content = count <= 0 && next > 0 ? XPvpMainUi.RecoveryText(next) : $"{count}/{XShuZhi.k_ticket_show_limit2}";
        ui.change_state.Node.Active = ui.changeAd.Active = count <= 0;
    }

    XPvpPickItemUi CreateCard(Node cell)
    {
        // The new cell is already a child, so the count includes it: with three children its index
        // is 2, the guided card.
        int index = ui.itemTrans.ChildCount - 1;
        var card = cell.Add<XPvpPickItemUi>();
        cell.Name = $"opponent_{index}";
        // Reads pick_cb at the click, not when the card is made.
        card.pickcb += () => CloseAfter(pick_cb);
        if (index == k_guided_card) XGuide.instance.regClickKey("【选择对手弹窗】第三条选择按钮", card.ui.pickBtn);
        return card;
    }

    void Refresh()
    {
        if (FreeRefreshes.GetCur() > 0)
        {
            FreeRefreshes.Dec(1);
            OnChangeEnemy();
            return;
        }
        ui.changeBtn.Interactable = false;
        XSdkHelper.GuangGaoReward(() =>
        {
            // The reward may arrive after the screen has closed; no new opponents are drawn then.
            if (IsClosed) return;
            ui.changeBtn.Interactable = true;
            OnChangeEnemy();
        }, XSdkHelper.k_position_pick_change, XSdkHelper.k_position_type_pvp);
    }
}
