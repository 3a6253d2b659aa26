/*
 * Open stores the outcome in fields, which Start reads to set up the titles and buttons. In the
 * campaign the path runs through ShowRewards, RewardCards.LightUp and OnCardsShown to ShowButtons;
 * on the territory map ShowTerritoryResult goes there directly. Both buttons stay disabled until
 * ShowButtons, so the player can't leave before the result is shown. A watched advert runs
 * double_cb and closes the screen.
 */
namespace Convoy.Game;

/// <summary>The result of a stage: victory or defeat, then the rewards and unlocks, all of which were granted before.</summary>
public sealed class XJieSuanNewUi : GameScreen<XJieSuanNewUi, JieSuanNewUi>
{
    /// <summary>Seconds that the title has to itself, in the campaign and on the territory map.</summary>
    const float show_award_dt = 1.04f, show_4x_award_dt = .5f;

    /// <summary>Seconds from the unlock notes to the buttons, and from there until each button works.</summary>
    const float k_unlock_seconds = .2f, k_advert_delay = .02f, k_back_delay = .1f;

    /// <summary>The reward types that get a card, in the order of the cards.</summary>
    static readonly string[] cardTypes =
    [
        XStaticTypeS.k_t_weaponpiece, XStaticTypeS.k_t_arms_piece, XStaticTypeS.k_t_arms, XStaticTypeS.k_t_weapon,
        XStaticTypeS.k_t_vehicles, XStaticTypeS.k_t_equip_daibi, XStaticTypeS.k_t_equip,
    ];

    /// <summary>
    /// Filled by AddCard in display order; when it stays empty, OnCardsShown puts up the win or
    /// lose panel instead.
    /// </summary>
    readonly List<JiesuanAwardItemUi> item_list = [];
    Action? double_cb;
    bool isAtkWin;
    List<Reward> rews = [];
    string unlock = "";
    int chapter, stage, section;
    /// <summary>
    /// Kept so that OnDestroy can end the sound together with the screen.
    /// </summary>
    XSound? bgm;

    /// <param name="section">The last section after a win; the number of sections passed after a loss.</param>
    /// <param name="double_cb">Runs when the player has watched the advert, just before the screen closes.</param>
    public static Node Open(bool isAtkWin, string rews, string unlock, int chapter, int stage, int section, Action? back_cb, Action? double_cb)
    {
        var screen = Create(XGameConsts.k_jiesuan_new_ui, back_cb);
        (screen.isAtkWin, screen.rews, screen.unlock, screen.double_cb) = (isAtkWin, Reward.ParseAll(rews), unlock, double_cb);
        (screen.chapter, screen.stage, screen.section) = (chapter, stage, section);
        return screen.Node;
    }

    protected override void Start()
    {
        bgm = XSound.Play(XGameConsts.k_com_title);
        Bind(ui.back_btn, Close);
        Bind(ui.ad_award_btn, WatchAdvert);
        ui.back_btn.Interactable = ui.ad_award_btn.Interactable = false;
        ui.ad_award_btn.Node.Active = ui.title_win.Active = isAtkWin;
        ui.title_lose.Active = !isAtkWin;
        // Progress is shown only for a lost campaign stage; if the stage has no table row, the
        // text stays untouched.
        ui.section_go.Active = !isAtkWin && !X4XController.On4XPve;
        if (ui.section_go.Active && XStaticMgr.instance.GetStageTable(chapter, stage) is { } row)
            ui.section_text.Content = XLanguage.Fill(XGameTexts.k_sections_won, $"{section}/{row.section_num}");
        ui.chest_advice.Active = XTurnOn.instance.IsOn(XGameConsts.k_turn_on_shop);

        if (X4XController.On4XPve) this.Later(ShowTerritoryResult, show_4x_award_dt);
        else ShowRewards();
        XGuide.instance.regClickKey("【关卡结算】点击屏幕退出", ui.back_btn);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (bgm != null) bgm.Node.Destroy();
    }

    void ShowRewards()
    {
        // The totals are queued for the fly-in, on top of what is already waiting.
        // ShowTerritoryResult queues nothing.
        XMainGame.instance.fly_money += Total(XStaticTypeS.k_t_money);
        XMainGame.instance.fly_diamond += Total(XStaticTypeS.k_t_diamond);
        AddCurrency(XStaticTypeS.k_t_money);
        AddCurrency(XStaticTypeS.k_t_diamond);
        AddCurrency(XStaticTypeS.k_t_exp);
        // The outer loop sets the card order, and a type missing from cardTypes gets no card.
        // Level is set to "0" so that entries differing only in level look alike to Reward.Merge.
        foreach (string type in cardTypes)
            foreach (var reward in Reward.Merge(rews.Where(entry => entry.Type == type).Select(entry => entry with { Level = "0" })))
                AddCard(reward);
        // The cards already exist, dimmed, while the title has its time; only the lighting waits.
        this.Later(() => RewardCards.LightUp(this, item_list, OnCardsShown), show_award_dt);
    }

    void AddCard(Reward reward)
    {
        var award = XUIManager.ShowAward(reward.ToString());
        var card = Cells.Add<JiesuanAwardItemUi>(ui.award_card_go, ui.award_card_trans);
        bool isEquipment = reward.Type == XStaticTypeS.k_t_equip;
        card.Show(award, RewardLook.Portrait(award), nameQuality: isEquipment ? -1 : null);
        // Written after Show, so that the merged count is what stands on the card.
        card.num_text.Content = $"x{reward.Count}";
        if (isEquipment)
        {
            card.bg_icon.Panel = null;
            XUIManager.ShowIcon(card.bg_icon, XGameConsts.k_equip_quality + award.reward_quality);
        }
        card.Dim();
        item_list.Add(card);
    }

    void OnCardsShown()
    {
        // Currencies don't count as cards, so a win that brought only money shows the win panel.
        if (item_list.Count == 0) (isAtkWin ? ui.win : ui.lose).Active = true;
        foreach (var entry in LvUpItemUi.Shown(unlock)) Cells.Add<LvUpItemUi>(ui.unlock_item, ui.unlock_trans).ShowUnlock(entry);
        ui.unlock_go.Active = ui.unlock_trans.ChildCount > 0;
        if (ui.unlock_go.Active) this.Later(ShowButtons, k_unlock_seconds, true);
        else ShowButtons();
    }

    /// <summary>
    /// The territory map shows the panel and the money row only, with no cards or unlock notes.
    /// </summary>
    void ShowTerritoryResult()
    {
        (isAtkWin ? ui.win : ui.lose).Active = true;
        AddCurrency(XStaticTypeS.k_t_money);
        ShowButtons();
    }

    void ShowButtons()
    {
        ui.btns.Active = ui.zichan.Active = true;
        // Both delays start here, so the advert button works .08 seconds before the back button
        // that covers the screen. After a loss its node is hidden, and enabling it changes nothing
        // for the player.
        this.Later(() => ui.ad_award_btn.Interactable = true, k_advert_delay);
        this.Later(() => ui.back_btn.Interactable = true, k_back_delay);
    }

    void WatchAdvert()
    {
        AllowButtons(false);                                        // leaving now would lose the reward of the advert
        // Both kinds of failure give the buttons back; without that the player would be stuck on
        // this screen.
        XSdkHelper.GuangGaoReward(OnAdvertWatched, XSdkHelper.k_position_jiesuan_double, XSdkHelper.k_position_type_jiesuan,
            fail_cb: () => AllowButtons(true), load_fail_cb: () => AllowButtons(true));
    }

    void OnAdvertWatched()
    {
        // Once the screen is closed, a late or repeated report from the advert must not run
        // double_cb.
        if (IsClosed) return;
        double_cb?.Invoke();
        Close();
    }

    void AllowButtons(bool allow) => ui.ad_award_btn.Interactable = ui.back_btn.Interactable = allow;

    /// <summary>
    /// Adds up the entries of a type, so 100 and 50 give 150; a type that is absent gives 0.
    /// </summary>
    long Total(string type) => rews.Where(reward => reward.Type == type).Sum(reward => reward.Count);

    void AddCurrency(string type) => ZiChanItemUi.Add(ui.award_property_go, ui.award_property_trans, type, Total(type));
}
