/*
 * Draws one gift pack in the store and sells it. Show binds the cell to a held gift and builds its
 * slots, and Update then redraws the button, the count and the countdown from that same gift. Take
 * passes the filled rewards to the confirm dialog, whose Grant buys the gift first and adds the
 * rewards after. Until Show has found both gift and product, Update returns at once.
 */
namespace Convoy.Game;

/// <summary>A gift pack in the store. It can be taken once the player has filled its free slots.</summary>
public sealed class XStoreGiftItemUi : Component
{
    StoreGiftItemUi ui;
    CellList<XStoreAwardGiftItemUi> awards;
    ShopGift? gift;
    SPurchasesTable purchasesTable;
    LastShown<int> takesLeft, secondsLeft;

    public string UID => gift?.uid ?? "";

    /// <summary>The number of slots to fill.</summary>
    int maxrewardcount => purchasesTable.max_num;

    /// <summary>
    /// With a max_num of 3, two entries in awards keep the button off and the hint on; the third
    /// entry switches both.
    /// </summary>
    bool CanTake => gift is not null && gift.awards.Count >= maxrewardcount;

    public void Show(string uid)
    {
        if (XDataMgr.instance.shop?.shopGifts.GetValueOrDefault(uid) is not { } held
            || XStaticMgr.instance.GetPurchasesTable(held.id) is not { } product) return;
        (gift, purchasesTable) = (held, product);
        ui = Node.Need<StoreGiftItemUi>();                          // Awake waits until the gift page is shown
        if (awards is null)
        {
            awards = new(ui.item, ui.itemTrans, slot => slot.Add<XStoreAwardGiftItemUi>());
            XTouch.OnClick(ui.buyBtn, Take);
        }

        int fixedSlots = XStrAry.Read(product.reward, "|").Count;
        // Two fixed rewards and a max_num of 3 give three cells, of which only index 2 is free.
        // The larger number wins, so that a fixed reward keeps its cell even when max_num is
        // lower.
        awards.Resize(Math.Max(fixedSlots, maxrewardcount));
        for (int i = 0; i < awards.Count; i++) awards[i].Show(i, uid, isdynamic: i >= fixedSlots);
        Update();
    }

    protected override void Update()
    {
        if (gift is null) return;
        ui.buyBtn.Interactable = CanTake;
        ui.pickHint.Active = !CanTake;
        ui.numText.Node.Active = gift.num >= 2;
        if (takesLeft.Changed(gift.num)) ui.numText.Content = $"{XLanguage.GetText(XGameTexts.k_store_remainder_num)}:{gift.num}";
        ui.timeTextGo.Active = gift.EndTime is not null;
        // Without an end time the difference is null, the pattern fails and the text is left
        // alone.
        if (gift.EndTime - XTime.TimeStamp is { } seconds && secondsLeft.Changed(seconds)) ui.timeText.Content = StoreLabels.EndsIn(seconds);
    }

    void Take()
    {
        if (!CanTake) return;
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        // Both values are captured now, so Grant buys and pays out what the dialog was opened
        // with, even if this cell shows another gift by then.
        string uid = UID, reward = string.Join('|', gift!.awards.Values);
        XStoreAward.Open(XStoreAwardUi.type_com, reward, gift.id, Grant, null, 1, gift.EndTime ?? 0);

        bool Grant() => XShopController.actionBuyGift(uid) == 0 && XPlayerController.actionAddRewardsByRewardString(reward, false) == 0;
    }
}
