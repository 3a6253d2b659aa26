/*
 * Mirrors the player's resources into labels and sends clicks on them to the store, the settings
 * or a dialog for more. Awake wires the buttons and draws once; after that Update redraws unless
 * XGetAwardUi is open. The numbers last shown are remembered, so text is rewritten only when a
 * value changes.
 */
namespace Convoy.Game;

/// <summary>The bar with the player's resources at the top of a screen. The screen adds it to the object of its bar.</summary>
public sealed partial class XPropertyUi : Component
{
    /// <summary>Longest number with two decimals.</summary>
    const int k_longest = 6;

    /// <summary>Run before the store opens, so that the owning screen can make room.</summary>
    public Action? diamondClickCb, moenyClickCb;

    PropertyUi ui;

    // What the labels show now.
    long money = -1, diamond = -1, talent = -1, qiyou = -1;

    static XDataMgr Data => XDataMgr.instance;

    /// <summary>Where a currency flies to, by its word.</summary>
    public Node? GetAirUIObj(string type) => type switch
    {
        XStaticTypeS.k_t_diamond => ui.air_diamond,
        XStaticTypeS.k_t_danyao => ui.air_danyao,
        XStaticTypeS.k_t_qiyou => ui.air_qiyou,
        _ => ui.air_money,
    };

    protected override void Awake()
    {
        ui = Node.Need<PropertyUi>();
        XTouch.OnClick(ui.lvBtn, () =>
        {
            XUIManager.PlaySound(XGameConsts.k_page);
            XSettingUi.Open(null);
        });
        XGetZiChanUi.OpenOnClick(ui.qiyouBtn, player => player.add_qiyou_num, XSdkHelper.k_position_zhudong_qiyou, XStaticTypeS.k_t_qiyou, 15, isSilent: true);
        XTouch.OnClick(ui.qiyyouDescBtn, () => ui.qiyyouDescGo.Active = true);
        XTouch.OnClick(ui.moneyBtn, () => OpenStore(moenyClickCb));
        XTouch.OnClick(ui.diamondBtn, () => OpenStore(diamondClickCb));
        XGetZiChanUi.OpenOnClick(ui.tilibtn, player => player.add_tili_num, XSdkHelper.k_position_tili_4x, k_tili, 25);
        ui.red_num.Active = ui.bule_num.Active = ui.bingGo.Active = false;
        ui.qiyouDescText.Content = XLanguage.GetText(XGameTexts.k_qiyou_desc).Replace("&", XShuZhi.k_qiyou_reset_time);
        // Draws at once, because Update would leave the labels unfilled while rewards are on
        // screen.
        Refresh();
    }

    /// <summary>The numbers stay still while rewards are shown.</summary>
    protected override void Update()
    {
        if (XGetAwardUi.self == null) Refresh();
    }

    /// <summary>
    /// Does nothing until there is a player. A label that is skipped, because it is hidden or its
    /// currency is flying, keeps its remembered number too, so it catches up on the first refresh
    /// that reaches it.
    /// </summary>
    void Refresh()
    {
        if (Data.player is not { } player) return;
        if ((ui.moneyGo.Active || XMainStartUi.instance != null) && !IsFlying(XStaticTypeS.k_t_money)) Show(ui.moneyText, ref money, player.money);
        if (ui.diamondGo.Active && !IsFlying(XStaticTypeS.k_t_diamond)) Show(ui.diamondText, ref diamond, player.diamond);
        UpdateQiyou(player);
        UpdateTalent();
        // Hidden while the shop is off, so a click can't lead to a locked store tab.
        ui.moneyBtn.Node.Active = ui.diamondBtn.Node.Active = XTurnOn.instance.IsOn(XGameConsts.k_turn_on_shop);
        if (ui.bingGo.Active) UpdateLeader();
    }

    void UpdateQiyou(XPlayer player)
    {
        ui.qiyouGo.Active = XUIManager.InZhenRongUI() && Data.playerZaijuS is { playerzaiju_s.Count: > 0 };
        if (ui.qiyouGo.Active && qiyou != player.qiyou)
        {
            qiyou = player.qiyou;
            ui.qiyouText.Content = $"{XLanguage.LongToUnit(qiyou, 2)}/{XLanguage.LongToUnit(XShuZhi.k_qiyou_show_limit, 2)}";
            // The cast keeps the fraction: with a limit of 120, 30 fills .25, where integer
            // division would give 0.
            ui.qiyouSlider.Fill = qiyou / (float)XShuZhi.k_qiyou_show_limit;
        }
        if (Pointer.Pressed) ui.qiyyouDescGo.Active = false;
    }

    /// <summary>On the page of a troop: the stones that its talents cost.</summary>
    void UpdateTalent()
    {
        var army = XArmyBingUi.self;
        ui.talentGo.Active = army != null && army.IsBingZhongInfoUI();
        // The first entry of the troop's talent table decides which stones are counted. Without
        // one, the label and icon keep their last content.
        if (!ui.talentGo.Active || Data.talent is not { } stones || XTalentController.GetBingTalentTable(army!.cur_bing_id) is not [var first, ..]) return;
        int type = XStaticMgr.instance.GetTalentTable(first)?.type ?? 0;
        Show(ui.talentText, ref talent, stones.GetStones(type));
        XUIManager.ShowIcon(ui.talentiocn, type switch
        {
            1 => XGameConsts.k_zichan_small_icons + XStaticTypeS.k_t_talent,
            2 => XGameConsts.k_zichan_small_icons + XStaticTypeS.k_t_talent2,
            3 => XGameConsts.k_zichan_small_icons + XStaticTypeS.k_t_talent3,
            _ => "",
        });
    }

    /// <summary>
    /// Fields for the shown number start at -1, so a first value of 0 is still drawn. A text of
    /// seven or more characters is formatted again with one decimal.
    /// </summary>
    static void Show(Text label, ref long shown, long number)
    {
        if (shown == number) return;
        shown = number;
        string text = XLanguage.LongToUnit(number, 2);
        label.Content = text.Length > k_longest ? XLanguage.LongToUnit(number, 1) : text;
    }

    static bool IsFlying(string type) => XMainGame.instance.flyawardTypeS.Contains(type);

    /// <summary>
    /// The callback runs first, while the old tab is still open. XMainUi.Show needs the lobby frame
    /// to exist.
    /// </summary>
    static void OpenStore(Action? before)
    {
        before?.Invoke();
        XMainUi.Show(XMainUi.store);
    }
}
