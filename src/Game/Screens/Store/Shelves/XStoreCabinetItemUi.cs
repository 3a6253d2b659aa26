namespace Convoy.Game;

/// <summary>A slot of the field cabinet. The store redraws it in every frame.</summary>
public sealed class XStoreCabinetItemUi : Component
{
    const int k_taken = 1;

    StoreCabinetItemUi ui;
    SShopCabinetGoodsTable? sgood;
    string id = "";
    int state;
    LastShown<string> last_cabiner_id;

    /// <param name="id">The uid of the slot.</param>
    /// <param name="cabiner_id">The id of its goods.</param>
    /// <param name="idx">The position in the cabinet.</param>
    public void SetId(string id, string cabiner_id, int state, int idx)
    {
        if (this.id == "") Node.Name += $"_{idx + 1}";
        else if (this.id != id) ui.itemGo.Need<Animator>().Play("turn_up");
        (this.id, this.state) = (id, state);
        ui.btn.Interactable = state != k_taken;                     // which also greys the goods
        ui.doneGo.Active = state == k_taken;
        ui.rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_store_cabinet, id);
        if (last_cabiner_id.Changed(cabiner_id)) ShowGoods(cabiner_id);
        if (sgood is not null) ui.TintPrice(sgood.currency_type, sgood.cost);
    }

    protected override void Awake()
    {
        ui = Node.Need<StoreCabinetItemUi>();
        XTouch.OnClick(ui.btn, Take);
    }

    void ShowGoods(string goodsId)
    {
        sgood = XStaticMgr.instance.GetShopCabinetGoodsTable(goodsId);
        if (sgood is null) return;
        var award = XUIManager.ShowAward(sgood.reward);
        ui.ShowPrice(sgood.currency_type, sgood.cost);
        ui.numText.Content = $"x{award.reward_num}";
        ui.nametext.Content = XLanguage.GetText(award.reward_type);
        ui.frame.Panel = RewardLook.Frame(award);
        XUIManager.ShowIcon(ui.icon, award.reward_sp);
    }

    void Take()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (state == k_taken || sgood is null) return;
        string slot = id;                                           // at midnight this cell gets another slot, even under the open dialog
        StorePayment.OfferGoods(sgood.id, sgood.currency_type, sgood.cost, sgood.reward, () => XShopController.actionOpenCabinet(slot) == 0);
    }
}
