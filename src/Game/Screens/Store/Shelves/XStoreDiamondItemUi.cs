/*
 * Shows one diamond product and opens the confirm dialog for it. SetId loads the product, and
 * Update rewrites the texts only when the id or the doubling has changed. Take hands the reward to
 * the dialog, whose Grant records the exchange first and adds the reward only if that returned 0.
 */
namespace Convoy.Game;

/// <summary>A diamond product on the store's shelf. Its first take is doubled.</summary>
public sealed class XStoreDiamondItemUi : Component
{
    StoreDiamondItemUi ui;
    SPurchasesTable? sPurchases;
    string id = "";
    LastShown<(string Id, bool IsDoubled)> shown;

    /// <summary>
    /// Only a stored 0 doubles: an id without an entry reads as 1, and a missing shop gives null,
    /// which is not 0 either.
    /// </summary>
    bool IsDoubled => XDataMgr.instance.shop?.rmb_diamond.Get(id, 1) == 0;

    /// <param name="idx">The position on the shelf, which chooses the picture.</param>
    public void SetId(string id, int idx)
    {
        this.id = id;
        sPurchases = XStaticMgr.instance.GetPurchasesTable(id);
        for (int i = 0; i < ui.icons.Length; i++) ui.icons[i].Active = i == idx;
        Update();
    }

    protected override void Awake()
    {
        ui = Node.Need<StoreDiamondItemUi>();
        XTouch.OnClick(ui.btn, Take);
    }

    protected override void Update()
    {
        if (sPurchases is null || !shown.Changed((id, IsDoubled))) return;
        ui.doubleGo.Active = IsDoubled;
        ui.numText.Content = StoreLabels.Amount(sPurchases.reward, IsDoubled);
    }

    void Take()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (sPurchases is not { } product) return;
        // Doubling lists the entry twice, "a|a". The string is built before the dialog opens, so
        // the offer and the grant use the same reward.
        string reward = IsDoubled ? $"{product.reward}|{product.reward}" : product.reward;
        XStoreAward.Open(XStoreAwardUi.type_com, reward, product.id, Grant, null, IsDoubled ? 2 : 1);

        bool Grant() =>
            XShopController.actionRmbDuiHuanDiamond(product.id) == 0 && XPlayerController.actionAddRewardsByRewardString(reward, true) == 0;
    }
}
