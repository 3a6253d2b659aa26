/*
 * Open stores the kind, the id and the callback; Start then fills in what stays fixed, such as
 * name, pictures and gains. Update keeps the costs current and decides whether the OK or the
 * advert button shows. Both buttons lead to Confirm, which refuses with a tip, closes through the
 * callback, or starts an advert whose reward runs TopUp. The cost is looked up anew at each of
 * these steps, so none relies on an earlier result.
 */
namespace Convoy.Game;

/// <summary>
/// Asks before a troop, an item or a vehicle gains a level: what changes, and what it costs. The opener's callback raises the
/// level. Where only money is short, an advert can top it up a few times a day.
/// </summary>
public sealed class XComLvUpUi : GameScreen<XComLvUpUi, ComLvUpUi>
{
    public const string k_bing = "bing", k_item = "item", k_zaiju = "zaiju";

    const int k_rows = 10;

    string kind = "", id = "";
    Action? yes_cb;
    LastShown<(LevelCost, bool lacksMoney, int topUps)> shown;

    static XPlayer Player => XDataMgr.instance.player!;

    /// <param name="yes_cb">Runs at most once, when the costs are covered.</param>
    public static void Open(string kind, string id, Action? yes_cb, Action? back_cb)
    {
        // Start picks its content by kind and id, so they must be set before it runs.
        var dialog = Create(XGameConsts.k_com_lv_ui, back_cb);
        (dialog.kind, dialog.id, dialog.yes_cb) = (kind, id, yes_cb);
    }

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack, XGameConsts.k_back);
        Bind(ui.ok_btn, Confirm, XGameConsts.k_small_clcik);
        Bind(ui.ad_btn, Confirm, XGameConsts.k_small_clcik);
        // The buttons are bound before this exit, so the dialog can still be closed when there is
        // no cost to show.
        if (LevelCost.Of(kind, id) is not { } cost) return;

        // Any kind other than the first two is treated as a vehicle.
        var (name, gains) = kind switch { k_bing => ShowTroop(cost.Lv), k_item => ShowItem(cost.Lv), _ => ShowVehicle(cost.Lv) };
        ui.money_go.Active = ui.frame.Node.Active = true;
        // The star stands for the level to be reached: at level 4 it becomes 5.
        ui.title_desc.Content = XLanguage.Fill(XGameTexts.k_com_lvup_title, XLanguage.GetText(name)).Replace("*", $"{cost.Lv + 1}");
        new AttrRows(ui.attr_item, ui.attr_trans, k_rows).Show(id, gains);
    }

    protected override void Update()
    {
        // The shortage and the remaining top-ups are compared along with the cost, so a change in
        // either also refreshes the buttons.
        if (LevelCost.Of(kind, id) is not { } cost || !shown.Changed((cost, cost.LacksMoney, Player.bq_money_num))) return;
        ui.money_text.Content = cost.ColouredMoney;
        ui.card_text.Content = cost.ColouredProgress;
        // Both texts get the same value, since Start activates the panel of only one kind.
        ui.item_text.Content = ui.zaiju_text.Content = cost.ColouredNeed;
        ui.free_text.Content = XLanguage.GetText(XGameTexts.k_zichan_free_num) + Player.bq_money_num;

        // With no top-ups left, the OK button stays, greyed, and Confirm explains the refusal.
        bool offersAdvert = !cost.LacksPieces && cost.LacksMoney && Player.bq_money_num > 0;
        ui.ad_btn.Node.Active = offersAdvert;
        ui.ok_btn.Node.Active = !offersAdvert;
        UIGray.Set(ui.ok_btn.Node, cost.LacksPieces || cost.LacksMoney);
    }

    (string name, List<AttrLine> gains) ShowTroop(int lv)
    {
        var row = XStaticMgr.instance.GetSbingzhongTable(id)!;
        ui.card_go.Active = true;
        XUIManager.ShowIcon(ui.card_icon, row.award_icon);
        ShowPortrait(row.big_icon, row.quality);
        XGuide.instance.regClickKey("【兵种】确定", ui.ok_btn);
        return (row.name, AttrTexts.TroopGains(id, lv));
    }

    (string name, List<AttrLine> gains) ShowItem(int lv)
    {
        var row = XStaticMgr.instance.GetSitemTable(id)!;
        ui.item_go.Active = true;
        ShowPortrait(row.big_icon, quality: 1);
        XGuide.instance.regClickKey("【道具】确定", ui.ok_btn);
        return (row.name, AttrTexts.ItemGains(id, lv));
    }

    (string name, List<AttrLine> gains) ShowVehicle(int lv)
    {
        var row = XStaticMgr.instance.GetZaiJuTable(id)!;
        ui.zaiju_go.Active = true;
        XUIManager.ShowIcon(ui.zaiju_icon, row.icon_award);
        ShowPortrait(row.icon_big, row.quality);
        return (row.name, AttrTexts.VehicleGains(id, lv));
    }

    void ShowPortrait(string icon, int quality)
    {
        XUIManager.ShowIcon(ui.portrait, icon);
        QualityFrames.Show(ui.frame, quality);
    }

    void Confirm()
    {
        // The branch depends on the cost at the moment of the click, not on which button was
        // pressed. Pieces are checked first, as an advert can't supply them.
        if (LevelCost.Of(kind, id) is not { } cost) return;
        if (cost.LacksPieces) Refuse(XGameTexts.k_yangcheng_no_lvup);
        else if (!cost.LacksMoney) CloseAfter(yes_cb);
        else if (kind == k_zaiju) Refuse(XGameTexts.k_lack_money);
        else if (Player.bq_money_num <= 0) Refuse(XGameTexts.k_zichan_today_bq_free_num);
        else
        {
            string position = kind == k_bing ? XSdkHelper.k_position_money_bing_lv : XSdkHelper.k_position_money_item_lv;
            XSdkHelper.GuangGaoReward(() => TopUp(cost.Money), position, XSdkHelper.k_position_type_getziyuan);
        }
    }

    void TopUp(long price)
    {
        // Grants only the gap: a price of 500 with 300 in hand gives 200, and with 600 in hand
        // gives 0.
        XPlayerController.actionMoney(Math.Max(0, price - Player.money), true);     // money may have come in during the advert
        XPlayerController.actionFreeBqMoney();
        CloseAfter(yes_cb);
    }

    static void Refuse(string key) => XNewTipsUi.Tip(XLanguage.GetText(key));
}
