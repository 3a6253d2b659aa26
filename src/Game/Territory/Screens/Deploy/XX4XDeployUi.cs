/*
 * Collects the troops for a march and hands them to ok_cb once the stamina is paid. Start adds a
 * row for each type with free troops, and Update compares the total picked with atk_num. Confirm
 * leads to SendOrOfferStamina, by way of a warning if the player is outnumbered, and Send then
 * pays, builds the map of troops and closes. The screen may be hidden along this path, so the ways
 * back lead through ShowAgain.
 */
namespace Convoy.Game;

/// <summary>Lets the player choose the troops of a march, predicts the fight against an owner, and takes the stamina.</summary>
public sealed class XX4XDeployUi : GameScreen<XX4XDeployUi, X4XDeployUi>
{
    readonly List<XX4XDeployItemUi> items = [];

    Action<OrderedMap<string, int>>? ok_cb;
    bool is_pvp;
    int atk_num;
    long arriveTimeMs;
    LastShown<int> shownPicks;

    /// <param name="is_pvp">The target has an owner.</param>
    /// <param name="atk_num">The troops in the target.</param>
    /// <param name="arriveTimeMs">The duration of the march.</param>
    /// <param name="ok_cb">Gets the chosen troops by id, after the stamina is spent.</param>
    public static Node Open(bool is_pvp, int atk_num, long arriveTimeMs, Action<OrderedMap<string, int>>? ok_cb, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_4x_deploy_ui, back_cb);
        (screen.is_pvp, screen.atk_num, screen.arriveTimeMs, screen.ok_cb) = (is_pvp, atk_num, arriveTimeMs, ok_cb);
        return screen.Node;
    }

    int Picks
    {
        get
        {
            int picks = 0;
            foreach (var row in items) picks += row.PickNum;
            return picks;
        }
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Close, XGameConsts.k_back);
        Bind(ui.okBtn, Confirm);
        XGuide.instance.regClickKey("【分配兵力】Send March按钮", ui.okBtn);

        // The proposal only sets the starting picks; a type that is missing from it starts at 0.
        var proposal = X4XController.GetPlayerBingNumCanUse(is_pvp, atk_num, XShuZhi.k_4x_fenbing_per);
        foreach (var (sid, count) in XDataMgr.instance.x4x!.freebings)
        {
            if (count <= 0) continue;
            var row = Cells.Add(ui.item, ui.itemtrans).Add<XX4XDeployItemUi>();
            row.Node.Name = $"troop_{sid}";
            row.Init(sid, proposal.Get(sid, 0), count);
            items.Add(row);
        }
        ui.need_time.Content = TerritoryTexts.MarchTime(arriveTimeMs);
        ui.need_tili.Content = $"{XShuZhi.k_4x_map_deploy_tili}";
        // Update writes the prediction for every target, but it is visible only against an owner.
        ui.title_text.Node.Active = is_pvp;
        ui.none.Active = items.Count == 0;
    }

    protected override void Update()
    {
        int picks = Picks;
        // The picks are the only input that changes here, as the row totals and atk_num are fixed
        // after Start.
        if (!shownPicks.Changed(picks)) return;
        ui.people_num.Content = $"{picks}/{items.Sum(row => row.TotalNum)}";
        // Against 10 troops, 11 picks predict a win, 9 a loss and 10 an even chance.
        var (colour, prediction) = picks > atk_num ? (XGameColors.k_zichan_green, XGameTexts.k_you_will_win)
            : picks < atk_num ? (XGameColors.k_zichan_lack, XGameTexts.k_you_will_lose)
            : (XGameColors.k_zichan_gray, XGameTexts.k_you_will_win_half);
        ui.title_text.Content = ArmyTexts.Coloured(colour, XLanguage.GetText(prediction));
        UIGray.Set(ui.okBtn.Node, picks <= 0);
    }

    void Confirm()
    {
        if (Picks <= 0) return;
        // Equal numbers go without a warning. The screen hides while the warning is open, and its
        // picks stay in the rows.
        if (Picks < atk_num)
        {
            Node.Active = false;
            XX4XZhanLiTipUi.Open(SendOrOfferStamina, () => CloseAfter(null), ShowAgain);
            return;
        }
        if (MarchStamina.IsEnough) XUIManager.PlaySound(XGameConsts.k_small_clcik);
        SendOrOfferStamina();
    }

    void SendOrOfferStamina()
    {
        // Send is also the callback of the offer, so stamina gained there is still spent through
        // the same check.
        if (MarchStamina.IsEnough) Send();
        else MarchStamina.Offer(Send, ShowAgain);
    }

    void Send()
    {
        // Payment comes first: if it fails, the screen returns with its picks and ok_cb does not
        // run.
        if (!MarchStamina.Spend())
        {
            ShowAgain();
            return;
        }
        OrderedMap<string, int> troops = [];
        // Types with no picks are left out, so ok_cb gets only positive counts.
        foreach (var row in items)
            if (row.PickNum > 0) troops[row.Sid] = row.PickNum;
        CloseAfter(() => ok_cb?.Invoke(troops));
    }

    void ShowAgain() => Node.Active = true;
}
