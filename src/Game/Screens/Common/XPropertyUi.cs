/*
 * Keeps the labels of a resource bar in step with the player's data by polling. Awake takes the
 * PropertyUi from the same node, wires its buttons and hides the parts for the territory map;
 * after that Update calls Refresh, which compares each amount with the one last shown and writes a
 * label only when they differ. Troop strength, its changes and stamina are not polled: they appear
 * when ShowBingli, ShowBingLiAni or ShowTiLi is called. ShowBingli also turns on bingGo, and from
 * then on Refresh keeps the leader's picture current.
 */
namespace Convoy.Game;

/// <summary>The bar with the player's resources at the top of a screen. The screen adds it to the object of its bar.</summary>
public sealed class XPropertyUi : Component
{
    /// <summary>Longest number with two decimals.</summary>
    const int k_longest = 6;

    /// <summary>Run before the store opens, so that the owning screen can make room.</summary>
    public Action? diamondClickCb, moenyClickCb;

    PropertyUi ui;

    // What the labels show now.
    long money = -1, diamond = -1, talent = -1, qiyou = -1;
    LastShown<string> lastTalentBingId;
    /// <summary>
    /// The type of the troop's first talent, or 0 if it has none. ShowStoneKind sets it, and
    /// UpdateTalent counts the stones of this kind.
    /// </summary>
    int stoneKind;
    LastShown<int> freeTroops;
    LastShown<string?> leaderId;
    LastShown<(int, int)> stamina;

    const float k_num_rise = 50, k_num_wait = .3f, k_num_fade = .5f;

    static XDataMgr Data => XDataMgr.instance;

    /// <summary>Where a currency flies to, by its type.</summary>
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
        XGetZiChanUi.OpenOnClick(ui.qiyouBtn, player => player.add_qiyou_num, XSdkHelper.k_position_zhudong_qiyou,
            XStaticTypeS.k_t_qiyou, 15, isSilent: true);
        XTouch.OnClick(ui.qiyyouDescBtn, () => ui.qiyyouDescGo.Active = true);
        // The lambda reads the callback at the moment of the click, so the owner may still set it
        // after Awake.
        XTouch.OnClick(ui.moneyBtn, () => OpenStore(moenyClickCb));
        XTouch.OnClick(ui.diamondBtn, () => OpenStore(diamondClickCb));
        XGetZiChanUi.OpenOnClick(ui.tilibtn, player => player.add_tili_num, XSdkHelper.k_position_tili_4x, XGetZiChanUi.zichan_tili, 25);
        ui.red_num.Active = ui.bule_num.Active = ui.bingGo.Active = false;
        ui.qiyouDescText.Content = XLanguage.Fill(XGameTexts.k_qiyou_desc, XShuZhi.k_qiyou_reset_time);
        Refresh();
    }

    /// <summary>The numbers stay still while rewards are shown.</summary>
    protected override void Update()
    {
        if (XGetAwardUi.self == null) Refresh();
    }

    void Refresh()
    {
        if (Data.player is not { } player) return;
        // An amount whose icons are still flying is left alone. Once its type leaves
        // flyawardTypeS, the next pass finds the difference and writes the new total.
        if ((ui.moneyGo.Active || XMainStartUi.instance != null) && !IsFlying(XStaticTypeS.k_t_money)) Show(ui.moneyText, ref money, player.money);
        if (ui.diamondGo.Active && !IsFlying(XStaticTypeS.k_t_diamond)) Show(ui.diamondText, ref diamond, player.diamond);
        UpdateQiyou(player);
        UpdateTalent();
        ui.moneyBtn.Node.Active = ui.diamondBtn.Node.Active = XTurnOn.instance.IsOn(XGameConsts.k_turn_on_shop);
        if (ui.bingGo.Active) UpdateLeader();
    }

    /// <summary>
    /// Petrol shows only on the line-up screens and only if the player has a vehicle. A change
    /// while it is hidden leaves the field qiyou as it was, so the label catches up on reappearing.
    /// </summary>
    void UpdateQiyou(XPlayer player)
    {
        ui.qiyouGo.Active = XUIManager.InZhenRongUI() && Data.playerZaijuS is { playerzaiju_s.Count: > 0 };
        if (ui.qiyouGo.Active && qiyou != player.qiyou)
        {
            qiyou = player.qiyou;
            ui.qiyouText.Content = $"{XLanguage.LongToUnit(qiyou, 2)}/{XLanguage.LongToUnit(XShuZhi.k_qiyou_show_limit, 2)}";
            // Without the cast this would be a whole-number division: 15 of 30 would give 0
            // instead of .5.
            ui.qiyouSlider.Fill = qiyou / (float)XShuZhi.k_qiyou_show_limit;
        }
        if (Pointer.Pressed) ui.qiyyouDescGo.Active = false;
    }

    /// <summary>On the page of a troop: the stones that its talents cost.</summary>
    void UpdateTalent()
    {
        var army = XArmyBingUi.self;
        ui.talentGo.Active = army != null && army.IsBingZhongInfoUI();
        // This exit comes before Changed, so a troop does not count as shown until there is talent
        // data to show for it.
        if (!ui.talentGo.Active || Data.talent is not { } stones) return;
        if (lastTalentBingId.Changed(army!.cur_bing_id)) ShowStoneKind(army.cur_bing_id);
        Show(ui.talentText, ref talent, stones.GetStones(stoneKind));
    }

    void ShowStoneKind(string bing_id)
    {
        stoneKind = XStaticMgr.instance.GetTalentTable(XTalentController.GetBingTalentTable(bing_id).FirstOrDefault())?.type ?? 0;
        XUIManager.ShowIcon(ui.talentiocn, stoneKind switch
        {
            1 => XGameConsts.k_zichan_small_icons + XStaticTypeS.k_t_talent,
            2 => XGameConsts.k_zichan_small_icons + XStaticTypeS.k_t_talent2,
            3 => XGameConsts.k_zichan_small_icons + XStaticTypeS.k_t_talent3,
            _ => "",
        });
    }

    /// <summary>
    /// Costs one comparison while nothing changes. The fields start at -1, so even an amount of 0
    /// gets written the first time. A text such as "123.45K" has 7 characters, one over k_longest,
    /// and is formatted again with one decimal.
    /// </summary>
    static void Show(Text label, ref long shown, long number)
    {
        if (shown == number) return;
        shown = number;
        string text = XLanguage.LongToUnit(number, 2);
        label.Content = text.Length > k_longest ? XLanguage.LongToUnit(number, 1) : text;
    }

    static bool IsFlying(string type) => XMainGame.instance.flyawardTypeS.Contains(type);

    static void OpenStore(Action? before)
    {
        before?.Invoke();
        XMainUi.Show(XMainUi.store);
    }

    // What the bar shows on the territory map.

    /// <summary>Shows the strength of the troops that are free.</summary>
    public void ShowBingli()
    {
        int sum = X4XController.acitonGetFreeBingAllNum();
        ui.bingGo.Active = true;
        if (!freeTroops.Changed(sum)) return;
        ui.bingText.Content = XLanguage.LongToUnit(sum, 2);
        ui.desc_Text.Content = ui.desc_air_Text.Content = $"{XLanguage.GetText(XGameTexts.k_base_bingli)} {sum}";
        // The handler is added once, however often the strength changes.
        if (ui.bing_btn.Get<XIPointCom>() != null) return;
        var bubble = ui.bing_btn.Add<XIPointCom>();
        bubble.PointClick = () => ui.qiyyouDescGo.Active = true;
        bubble.Input_down_cb = () => ui.qiyyouDescGo.Active = false;
    }

    /// <summary>Shows the change in combat power as a rising number.</summary>
    public void ShowBingLiAni(int n)
    {
        if (n == 0) return;
        var number = XTools.Clone(n < 0 ? ui.red_num : ui.bule_num);
        number.SetParent(ui.numtrans, keepWorldPose: false);
        // A negative number brings its own sign, so only a gain needs one added: 5 gives "+5", -5
        // gives "-5".
        number.Need<XBmpNum>().text = n > 0 ? $"+{n}" : $"{n}";
        XMainUi.Float(number, k_num_rise, k_num_wait, k_num_fade);
    }

    /// <summary>Shows the stamina.</summary>
    public void ShowTiLi()
    {
        if (Data.player is not { } player) return;
        int tili = player.tili.GetCur();
        ui.tiliGo.Active = true;
        // The seconds are part of the comparison, so the countdown moves on while the stamina
        // stays the same. Refresh does not call this method; the countdown is only as fresh as the
        // last call.
        if (!stamina.Changed((tili, player.tili.GetNextSec()))) return;
        ui.tiliText.Content = $"{tili}";
        ui.restoreText.Node.Active = tili < XShuZhi.k_tili_show_limit;
        if (ui.restoreText.Node.Active) ui.restoreText.Content = XTime.SecFormat(player.tili.GetNextSec(), false);
    }

    /// <summary>The troop in the first slot represents the player.</summary>
    void UpdateLeader()
    {
        // The first slot is the one with the lowest key, whatever the order of the list: keys 3, 1
        // and 2 give 1. With no troops the key stays at int.MaxValue.
        int first = int.MaxValue;
        for (int i = 0; i < Data.player_shangzhen_bing_s.Count; i++) first = Math.Min(first, Data.player_shangzhen_bing_s.GetAt(i).Key);
        string? leader = Data.GetShangzhenBing(first)?.sid;
        if (!leaderId.Changed(leader)) return;
        if (XStaticMgr.instance.GetSbingzhongTable(leader) is { } row) XUIManager.ShowIcon(ui.playerIcon, row.medium_icon);
        XLanguage.ChangeText(ui.nameText, XGameTexts.k_zhihuiguan);
    }
}
