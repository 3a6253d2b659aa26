/*
 * Gives a resource in return for an advert, within a daily number of uses. Open stores the mode,
 * the type and the amounts, and Start draws the offer and the uses left from them. A tap runs
 * OnClickGet, which spends a use and starts the advert; OnAdvertWatched then grants the amount and
 * closes the screen. Mode and type together choose the counter in GetCounter, and also which
 * title, text and buttons ShowOffer displays.
 */
using static Convoy.Game.XPlayerController;

namespace Convoy.Game;

/// <summary>Gives a fixed amount of a resource for an advert, a few times a day.</summary>
public sealed class XGetZiChanUi : GameScreen<XGetZiChanUi, GetZiYanUi>
{
    public const string zichan_money = XStaticTypeS.k_t_money, zichan_zuanshi = XStaticTypeS.k_t_diamond;
    public const string zichan_danyao = XStaticTypeS.k_t_danyao, zichan_qiyou = XStaticTypeS.k_t_qiyou, zichan_qiyou_danyao = "汽油_弹药";
    public const string zichan_ticket = "门票", zichan_tili = "体力";

    /// <summary>The modes: the player asks for the resource himself, or something that he tried was short of it.</summary>
    public const string type_zhudong = "主动", type_beidong = "被动";

    string uiType = "", ad_postion = "", zichan_type = "";
    /// <summary>
    /// For zichan_qiyou_danyao the first pair is ammunition and the second petrol. The other types
    /// leave the second pair unused.
    /// </summary>
    long need_zichan, total_zichan, need_zichan_2, total_zichan_2;
    Action? get_cb;

    /// <summary>
    /// Any mode other than type_zhudong counts as passive.
    /// </summary>
    bool IsActive => uiType == type_zhudong;
    bool IsTicket => zichan_type == zichan_ticket;

    /// <param name="zichan_type">One of the resource types above.</param>
    /// <param name="need">The amount to give.</param>
    /// <param name="total">In passive mode the amount required; for tickets the number owned.</param>
    /// <param name="need2">With <paramref name="total2"/>: the petrol of <see cref="zichan_qiyou_danyao"/>.</param>
    /// <param name="get_cb">Runs after the grant, in place of <paramref name="back_cb"/>.</param>
    public static void Open(string uiType, string ad_postion, string zichan_type, long need, long total, long need2, long total2,
        Action? get_cb, Action? back_cb)
    {
        // Start reads these fields, so they must be filled before it runs.
        var screen = Create(XGameConsts.k_getzichan_ui, back_cb);
        (screen.uiType, screen.ad_postion, screen.zichan_type, screen.get_cb) = (uiType, ad_postion, zichan_type, get_cb);
        (screen.need_zichan, screen.total_zichan, screen.need_zichan_2, screen.total_zichan_2) = (need, total, need2, total2);
    }

    /// <summary>Lets a button offer one of the day's free top-ups, as long as there are any.</summary>
    /// <param name="left">How many the player can still have.</param>
    public static void OpenOnClick(Button button, Func<XPlayer, int> left, string position, string type, long need, bool isSilent = false) =>
        XTouch.OnClick(button, () =>
        {
            // The count is read at each tap, not when the button is bound, so one binding stays
            // right as uses are spent. Without a player there is nothing left, and the tip
            // appears.
            bool isLeft = XDataMgr.instance.player is { } player && left(player) > 0;
            if (!isSilent) XUIManager.PlaySound(isLeft ? XGameConsts.k_page : XGameConsts.k_small_clcik);
            // The total is 0 because active mode shows only the amount to give. Both callbacks are
            // null, so nothing runs after the pop-up.
            if (isLeft) Open(type_zhudong, position, type, need, 0, 0, 0, null, null);
            else XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zichan_today_free_num));
        });

    protected override void Start()
    {
        // This stays ahead of ShowUsesLeft, so that whatever it changes in the counters is already
        // in the number shown.
        actionUpdateFreeRes();
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        Bind(ui.get_ziyuan, OnClickGet);
        Bind(ui.get_ziyuan2, OnClickGet);
        Bind(ui.xiaxiaBtn, OpenLineUp, XGameConsts.k_small_clcik);
        XSdkHelper.Log_button_show(ad_postion, XSdkHelper.k_position_type_getziyuan, XSdkHelper.k_scene_describe_unkown);
        ShowOffer();
        ShowUsesLeft();
    }

    // Display.

    void ShowOffer()
    {
        (Node? row, Text? amount, Node title, string desc) = zichan_type switch
        {
            zichan_money => (ui.money_go, ui.money_text, ui.money_title, XGameTexts.k_zichan_money),
            zichan_zuanshi => (ui.zuasnhi_go, ui.zuanshi_text, ui.zuanshi_title, XGameTexts.k_zichan_zuanshi),
            zichan_danyao => (ui.danyao_go, ui.danyao_text, ui.danyao_title, XGameTexts.k_zichan_danyao),
            zichan_qiyou => (ui.qiyou_go, ui.qiyou_text, ui.qiyou_title, XGameTexts.k_zichan_tips),
            zichan_qiyou_danyao => (ui.danyao_go, ui.danyao_text, ui.wuzi_title, XGameTexts.k_zichan_more),
            zichan_tili => (ui.tili_go, ui.tili_text, ui.tili_title, XGameTexts.k_zichan_tili),
            zichan_ticket => (ui.ticket_go, ui.ticket_text, ui.ticket_title, ""),
            _ => (null, null, ui.wuzi_title, ""),
        };
        // A type that the switch does not know has no row, and the screen then shows a title
        // without an amount.
        if (row != null) ShowAmount(row, amount!, need_zichan, total_zichan);
        // The combined type needs two rows. The ammunition row was filled just above from the
        // first pair, and this adds the petrol.
        if (zichan_type == zichan_qiyou_danyao) ShowAmount(ui.qiyou_go, ui.qiyou_text, need_zichan_2, total_zichan_2);
        (IsActive && !IsTicket ? ui.wuzi_title : title).Active = true;
        // The reason is only for passive mode, where something fell short. Tickets have an empty
        // text and so show none in either mode.
        ui.desc_go.Active = !IsActive && desc != "";
        ui.desc_text.Content = desc == "" ? "" : XLanguage.GetText(desc);
        // The line-up is a way out of a petrol shortage alone, so the combined type does not offer
        // it.
        ui.xiaxiaBtn.Node.Active = !IsActive && zichan_type == zichan_qiyou;
        ui.get_ziyuan.Node.Active = !IsTicket;
        ui.get_ziyuan2.Node.Active = ui.cur_num_text.Node.Active = IsTicket;
        // For tickets the total is the number owned, not an amount required.
        if (IsTicket) ui.cur_num_text.Content = XLanguage.GetText(XGameTexts.k_pvp_get_ticket) + total_zichan;
    }

    void ShowAmount(Node row, Text amount, long need, long total)
    {
        row.Active = true;
        string needText = XLanguage.LongToUnit(need, 2), totalText = XLanguage.LongToUnit(total, 2);
        // In passive mode a need of 50 with a total of 200 reads "50/200", the 50 in the colour
        // for a lack. A need of 0 means that nothing is missing, and it reads "200/200" with the
        // first number in the colour for full. Active mode ignores all this and reads "x50".
        string missing = need > 0 ? XGameColors.k_zichan_lack + needText : XGameColors.k_zichan_full + totalText;
        amount.Content = IsActive ? "x" + needText : $"{missing}{XGameColors.k_mColorBackText}/{totalText}";
    }

    void ShowUsesLeft()
    {
        var (free_num, use) = GetCounter();
        ui.free_num_text.Content = XLanguage.GetText(XGameTexts.k_zichan_free_num) + free_num;
        // The button turns grey when the day's uses are gone, and also where the mode has no
        // action to spend one.
        if (free_num <= 0 || use is null) UIGray.SetUIGray(ui.get_ziyuan);
    }

    /// <summary>The top-ups left today, and the action that spends one; null where this mode offers none.</summary>
    (int left, Func<int>? use) GetCounter()
    {
        var player = XDataMgr.instance.player!;
        // Money, ammunition, petrol and tili count their uses separately for each mode, while
        // tickets share one counter. Diamonds in passive mode and the combined type in active mode
        // have no arm, so they end at (0, null): the button is grey and a tap does nothing.
        return (zichan_type, IsActive) switch
        {
            (zichan_money, true) => (player.add_money_num, actionFreeAddMoney),
            (zichan_money, false) => (player.bq_money_num, actionFreeBqMoney),
            (zichan_zuanshi, true) => (player.add_diamond_num, actionFreeAddDiamond),
            (zichan_danyao, true) => (player.add_danyao_num, actionFreeAddDanyao),
            (zichan_danyao, false) => (player.bq_danyao_num, actionFreeBqDanyao),
            (zichan_qiyou, true) => (player.add_qiyou_num, actionFreeAddQiyou),
            (zichan_qiyou, false) => (player.bq_qiyou_num, actionFreeBqQiyou),
            (zichan_qiyou_danyao, false) => (player.bq_danyao_qiyou_num, actionFreeBqDanyaoQiyou),
            (zichan_tili, true) => (player.add_tili_num, actionFreeAddTiLi),
            (zichan_tili, false) => (player.bq_tili_num, actionFreeBqTiLi),
            (zichan_ticket, _) => (player.add_ticket_num, actionFreeAddTicket),
            _ => (0, null),
        };
    }

    // Taking the offer.

    /// <summary>The top-up is spent before the advert, however that ends.</summary>
    void OnClickGet()
    {
        if (GetCounter().use is not { } use) return;
        // Only a result of 0 means that a use was spent. The count is redrawn before the advert
        // starts, so the screen is already right when the player comes back.
        if (use() == 0)
        {
            ShowUsesLeft();
            XSdkHelper.GuangGaoReward(OnAdvertWatched, ad_postion, XSdkHelper.k_position_type_getziyuan);
        }
        else if (!IsActive || IsTicket) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_zichan_today_bq_free_num));
    }

    void OnAdvertWatched()
    {
        // If nothing was granted, the screen stays open and get_cb does not run.
        if (!Grant()) return;
        CloseAfter(get_cb);
        // The sounds belong to active mode; in passive mode the pop-up closes without one from
        // here.
        if (!IsActive) return;
        XUIManager.PlaySound(zichan_type switch
        {
            zichan_danyao => XGameConsts.k_add_danyao,
            zichan_qiyou => XGameConsts.k_add_qiyou,
            zichan_ticket => XGameConsts.k_add_ticket,
            _ => XGameConsts.k_fly_money,
        });
    }

    /// <summary>Whether anything was granted. A need below 1 never is: it would take something away.</summary>
    bool Grant()
    {
        if (zichan_type != zichan_qiyou_danyao) return Grant(zichan_type, need_zichan);
        // Both grants run before the results are joined; a direct || would skip the petrol as soon
        // as the ammunition succeeded. Needs of 30 and 0 grant the ammunition alone and still
        // return true.
        bool gotAmmunition = Grant(zichan_danyao, need_zichan), gotPetrol = Grant(zichan_qiyou, need_zichan_2);
        return gotAmmunition || gotPetrol;
    }

    /// <summary>
    /// The amount is tested first, so with 0 or less no action is called at all. Tili and tickets
    /// are cast to int, so their amounts must fit one.
    /// </summary>
    static bool Grant(string type, long amount) => amount > 0 && type switch
    {
        zichan_money => actionMoney(amount, true) == 0,
        zichan_zuanshi => actionDiamond(amount, true) == 0,
        zichan_danyao => actionDanyao(amount, true) == 0,
        zichan_qiyou => actionQiyou(amount, true, isForce: true) == 0,
        zichan_tili => actionTiLi((int)amount, true) == 0,
        zichan_ticket => actionTicket((int)amount, true) == 0,
        _ => false,
    };

    void OpenLineUp()
    {
        // CloseAfter takes the place of back_cb, so with null neither callback runs and the
        // line-up opens on its own.
        CloseAfter(null);
        XZhenRongUi.Open(null);
    }
}
