namespace Convoy.Game;

/// <summary>A slot of a gift pack. A long press describes its reward, and a tap on a free slot lets the player choose one.</summary>
public sealed class XStoreAwardGiftItemUi : Component
{
    StoreAwardGiftItemUi ui;
    SPurchasesTable? purchasesTable;
    string uid = "", award = "";
    int index;
    bool isdynamic;

    bool IsChoosable => isdynamic && purchasesTable is not null && !XStaticTypeS.k_shop_popup_gift_type.Contains(purchasesTable.type);

    /// <param name="isdynamic">A free slot, which the player fills.</param>
    public void Show(int index, string uid, bool isdynamic)
    {
        if (ui == null) InitView();
        if (XDataMgr.instance.shop?.shopGifts.GetValueOrDefault(uid) is not { } shopGift) return;
        (this.index, this.uid, this.isdynamic) = (index, uid, isdynamic);
        purchasesTable = XStaticMgr.instance.GetPurchasesTable(shopGift.id);
        award = shopGift.awards.Get(index, "");
        ui!.nullGo.Active = award == "";
        ui.awardGo.Active = award != "";
        ui.dynamicGo.Active = isdynamic;
        if (award == "") return;

        var shown = XUIManager.ShowAward(award);
        XUIManager.ShowIcon(ui.icon, shown.reward_sp);
        ui.iconbg.Panel = RewardLook.Frame(shown);
        ui.numText.Content = shown.reward_num == "" ? "" : RewardLook.CountText(shown);
        ui.nameText.Content = shown.reward_name;
        ui.descText.Content = shown.reward_desc;
    }

    void InitView()
    {
        ui = Node.Need<StoreAwardGiftItemUi>();
        XTouch.OnClick(ui.btn, OnTap);
        DescBubble.HideOnPress(ui.btn.Node, ui.descGo).Press_cb = () => ui.descGo.Active = award != "";
    }

    void OnTap()
    {
        if (ui.descGo.Active) return;                               // the end of a long press
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (IsChoosable) XStorePickGiftUi.Open(award, purchasesTable!.reward2, uid, index, ShowAgain, null);
        else ui.descGo.Active = award != "";
    }

    void ShowAgain()
    {
        if (this != null) Show(index, uid, isdynamic);              // the pack may have expired meanwhile
    }
}
