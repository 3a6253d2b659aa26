/*
 * Fills one cell of the event's gift path and sells the gift in it. XActionGiftUi calls Show for
 * each remaining gift, and again on the cells it keeps after a take, so the widgets are set up
 * only on the first call. Take opens the confirm dialog, and once that has charged the price,
 * Grant records the gift, adds the rewards and runs buyCb to have the path rebuilt.
 */
namespace Convoy.Game;

/// <summary>A gift in the event's chain. Only the next one can be taken.</summary>
public sealed class XActionGiftItemUi : Component
{
    CellList<SmallItemUi> awards;
    SActionGiftTable? sactiongift;

    /// <summary>The product that an "RMB" gift names in its reward.</summary>
    SPurchasesTable? spurchases;
    Action? buyCb;

    public ActionGiftItemUi UI { get; private set; }

    /// <summary>The position in the grid.</summary>
    public int Index { get; private set; }

    static int NextGift => XDataMgr.instance.playerActionGift!.gift_index;

    /// <summary>Whether a position lies in a row that runs to the left.</summary>
    public static bool IsInSequence(int number) => number % XActionGiftUi.k_period >= 2;

    /// <param name="count">Not used.</param>
    /// <param name="buyCb">Runs when the gift has been taken.</param>
    public void Show(int index, string id, int count, Action? buyCb)
    {
        if (XStaticMgr.instance.GetActionGiftTable(id) is not { } gift) return;
        if (UI == null) InitView(index);
        (sactiongift, Index, this.buyCb) = (gift, index, buyCb);
        bool isProduct = gift.currency_type == XStaticTypeS.k_shop_rmb_type;
        // A product gift's reward string names a purchases row by its id; the rewards that are
        // shown and granted come from that row.
        spurchases = isProduct ? XStaticMgr.instance.GetPurchasesTable(Reward.Parse(gift.reward)?.Id) : null;

        UI!.lockGo.Active = gift.index > NextGift;
        UI.pickGo.Active = UI.item.btn.Interactable = gift.index == NextGift;
        UI.item.ShowPrice(gift.currency_type, gift.cost);
        SmallItemUi.ShowAll(awards, isProduct ? spurchases?.reward : gift.reward);
        for (int i = 0; i < UI.bgs.Length; i++) UI.bgs[i].Active = gift.quality == i + 1;
        // With two columns, four cells make a period: 0 points right, 1 down, 3 left and 2 down.
        // The caller swaps the last two gifts of each full period, so the order runs 0, 1, 3, 2
        // and then 4.
        int place = index % XActionGiftUi.k_period;
        ShowWay(down: place is 1 or 2, left: place == 3, right: place == 0);
    }

    public void ShowWay(bool down, bool left, bool right) => (UI.downGo.Active, UI.leftGo.Active, UI.rightGo.Active) = (down, left, right);

    protected override void Update()
    {
        if (sactiongift is not null && UI.pickGo.Active) UI.item.TintPrice(sactiongift.currency_type, sactiongift.cost);
    }

    void InitView(int index)
    {
        UI = Node.Need<ActionGiftItemUi>();
        awards = new(UI.award_item, UI.award_item_trans);
        XTouch.OnClick(UI.item.btn, Take);
        Node.Name += $"_{index + 1}";
    }

    void Take()
    {
        if (sactiongift is not { } gift || gift.index > NextGift) return;
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (gift.currency_type != XStaticTypeS.k_shop_rmb_type)
            StorePayment.OfferGoods(gift.id, gift.currency_type, gift.cost, gift.reward, () => Grant(gift, gift.reward));
        else if (spurchases is { } product)
            XStoreAward.Open(XStoreAwardUi.type_com, product.reward, product.id, () => Grant(gift, product.reward), null);
    }

    bool Grant(SActionGiftTable gift, string reward)
    {
        // The gift may no longer be the next one when the dialog has charged, so the index is
        // compared again before the action runs. False makes the dialog refund.
        if (gift.index != NextGift || XPlayerActionGiftController.actionBuyGift(gift.index) != 0) return false;
        XPlayerController.actionAddRewardsByRewardString(reward, false);
        buyCb?.Invoke();
        return true;
    }
}
