/*
 * Wires the tab's buttons to the screens they open. Start calls BindButtons once, before anything
 * is shown, so the handlers look up changing state such as store gifts at the click. Entries that
 * are not open are hidden by UpdateEntries, not refused here.
 */
namespace Convoy.Game;

// What the buttons open.
public sealed partial class XMainStartUi
{
    void BindButtons()
    {
        Bind(ui.star_btn, OnClickStart);
        OnPage(ui.set_btn, () => XSettingUi.Open(null));
        OnPage(ui.xunluo_btn, () => XXunLuoUi.Open(null));
        OnPage(ui.buzhen_btn, OpenLineUp);
        // The node is kept, as is that of the sign-in screen below, so that MakeRoom can destroy
        // it when the resource bar leads away.
        OnPage(ui.task_btn, () => taskGo = XTaskUi.Open(null));
        OnPage(ui.signBtn, () => qiandapGo = XQianDaoUi.Open(null));
        OnPage(ui.map_btn, () => XMapUiNew.Open(false, null));
        OnPage(ui.action_gift_btn, () => XActionGiftUi.Open(null));
        OnPage(ui.shop_popup_lie_sha.btn, () => OpenStoreGift(XStaticTypeS.k_shop_gift_lie_sha));
        OnPage(ui.shop_popup_danyao.btn, () => OpenStoreGift(XStaticTypeS.k_shop_gift_danyao));
        ui.gm_btn.Node.Active = XMainGame.instance.isGM;
        Bind(ui.gm_btn, XImGM.Open);

        XGetZiChanUi.OpenOnClick(ui.zuanshi_btn, player => player.add_diamond_num, XSdkHelper.k_position_zhudong_zuanshi,
            XStaticTypeS.k_t_diamond, 5);
        XGetZiChanUi.OpenOnClick(ui.danyao_btn, player => player.add_danyao_num, XSdkHelper.k_position_zhudong_danyao,
            XStaticTypeS.k_t_danyao, 15);
        XGetZiChanUi.OpenOnClick(ui.qiyou_btn, player => player.add_qiyou_num, XSdkHelper.k_position_zhudong_qiyou,
            XStaticTypeS.k_t_qiyou, 15);
        // This amount is worked out while binding, so it stays the same until the tab is opened
        // again.
        XGetZiChanUi.OpenOnClick(ui.money_btn, player => player.add_money_num, XSdkHelper.k_position_zhudong_money,
            XStaticTypeS.k_t_money, XPlayerController.actionGetFreeMoneyNum());
    }

    public void OnClickShopPopupGiftDanYao() => XUIManager.PlaySound(XGameConsts.k_page);

    void OnPage(Button button, Action open) => Bind(button, open, XGameConsts.k_page);

    /// <summary>The line-up is edited in view of the camp, so the tab steps back.</summary>
    void OpenLineUp()
    {
        ui.this_go.Active = false;
        XZhenRongUi.Open(() => ui.this_go.Active = true);
    }

    static void OpenStoreGift(string award_type)
    {
        // Searched again at the click, because the gift may have run out since the entry was last
        // drawn; then nothing opens.
        if (FindStoreGift(award_type) is { } gift) XStoreLimitTimeUi.Open(gift.uid, null);
    }
}
