/*
 * Tests gifts from arrival to reward: packs in the store, the pop-up, and the event's chain. The
 * helpers put a gift in place and open its screen; the tests then tap through buying or move the
 * clock past the end. Results are read from the player's balance, the gift lists and whether the
 * dialogs still exist.
 */
namespace Convoy.Tests;

/// <summary>Gift packs in the store, the limited-time pop-up, and the chain of event gifts.</summary>
public sealed class GiftScreenTests : StoreScreenTest
{
    /// <summary>
    /// Runs before each test, as xUnit builds a new instance for every one, so the gift a test adds
    /// is at index 0.
    /// </summary>
    public GiftScreenTests() => Shop.shopGifts.Clear();

    StoreGiftItemUi ShowInStore(string product)
    {
        XShopController.actionAddGift(product);
        // An added gift opens its pop-up as soon as time runs, so the queue is emptied before the
        // store opens.
        Shop.shop_popup_gifts.Clear();
        OpenStore();
        Tap("limitedBtn");
        return Store.giftTrans.Children.Single().Need<StoreGiftItemUi>();
    }

    void PopUp()
    {
        XShopController.actionAddGift("gift_hunt");
        game.Run(1);
        Assert.NotNull(XStoreLimitTimeUi.self);
    }

    void StartEvent(int nextGift)
    {
        XPlayerActionGiftController.actionLogin();
        XPlayerActionGiftController.actionOpenHuLian();
        // Set before the screen opens, which shows the chain from this gift onwards.
        XDataMgr.instance.playerActionGift!.gift_index = nextGift;
        XActionGiftUi.Open(null);
        game.Run(.5f);
    }

    [Fact]
    public void A_pack_can_be_taken_once_its_free_slot_is_filled_and_brings_the_choice()
    {
        var pack = ShowInStore("chapter_gift_1");
        var troop = XDataMgr.instance.GetBing("8")!;
        long fragments = troop.suipian;
        Shop.shopGifts.GetAt(0).Value.num = 2;
        // The null in the middle confirms the dialog without a choice. That must clear the earlier
        // choice and block buying again until choice_2 is made.
        foreach (string? choice in new[] { "choice_1", null, "choice_2" })
        {
            Tap("dynamicGo");
            if (choice is not null) Tap(choice);
            Tap("okbtn");
            Assert.Equal(choice is not null, pack.buyBtn.Interactable);
        }

        for (int take = 1; take <= 2; take++)
        {
            // The remaining count is shown while two are left and hidden for the last one.
            Assert.Equal(take == 1, pack.numText.Node.Active);
            Tap("buyBtn");
            Tap("rmpBtn");
            CloseRewards();
            Assert.Equal(fragments + 10 * take, troop.suipian);
        }
        Assert.True(pack == null && Store.giftNullGo.Active);
    }

    [Fact]
    public void A_pack_that_expires_takes_its_cell_and_its_dialog_with_it()
    {
        var pack = ShowInStore("gift_hunt");
        Tap("buyBtn");
        Skip(TimeSpan.FromHours(24));
        Assert.True(pack == null && !XUIManager.IsAnyPopUpOn());
        // Still the starting balance: the open dialog must not grant the gift when it expires.
        Assert.Equal(1000, Player.diamond);
    }

    [Fact]
    public void The_pop_up_gift_comes_back_after_a_cancel_and_is_granted_once()
    {
        PopUp();
        Tap("buyBtn");
        Tap("head/btn");
        Tap("buyBtn");
        Tap("rmpBtn");
        CloseRewards();
        // The gift is worth 40 on top of 1000, so 1080 would mean that it was granted twice.
        Assert.Equal((1040, 0, 0), (Player.diamond, Shop.shopGifts.Count, Shop.shop_popup_gifts.Count));
        Assert.Null(XStoreLimitTimeUi.self);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pop_up_gift_that_expires_before_the_first_store_visit_leaves_the_queue(bool isConfirming)
    {
        PopUp();
        if (isConfirming) Tap("buyBtn");
        // Moves the start back so that 2 of the day's 86,400 seconds remain, and the 3 seconds
        // below run past the end.
        Shop.shopGifts.GetAt(0).Value.timeStamp -= 86_400 - 2;
        if (isConfirming) Device.Now += TimeSpan.FromHours(24);
        game.Run(3);
        Assert.Empty(Shop.shop_popup_gifts);
        Assert.True(XStoreLimitTimeUi.self == null && XStoreAwardUi.self == null);
        Assert.False(XDialogMgr.Instance.IsDialogOpened("store_limit_time_ui"));
    }

    /// <summary>The grid row by row: the first reward's count, and the arrow to the next gift. "_" is the empty cell.</summary>
    [Theory]
    [InlineData(4, "x12> x3v x1v x1< x12> x1v _ x1")]
    [InlineData(7, "x1> x12v x1 x1<")]
    [InlineData(9, "x1> x1")]
    [InlineData(10, "x1")]
    [InlineData(11, "")]
    public void The_event_gifts_wind_down_in_rows_of_two(int nextGift, string path)
    {
        static string Draw(Node cell) => cell.Get<ActionGiftItemUi>() is not { } gift ? "_"
            : gift.award_item_trans.GetBelow<SmallItemUi>()!.numText.Content
                + (gift.rightGo.Active ? ">" : "") + (gift.leftGo.Active ? "<" : "") + (gift.downGo.Active ? "v" : "");

        StartEvent(nextGift);
        var screen = XActionGiftUi.self!.ui;
        // The chain winds like a snake. From gift 4 it goes right to 5, down to 6, left to 7, down
        // to 8, right to 9 and down to 10. Cells are listed from left to right, so gift 7 is
        // written before 6, and the empty cell comes before 10.
        Assert.Equal(path, string.Join(' ', screen.itemTrans.Children.Where(cell => cell.ActiveInTree).Select(Draw)));
        Assert.Equal(path == "", screen.tipGo.Active);
    }

    [Fact]
    public void Only_the_next_event_gift_can_be_taken_and_the_screen_ends_with_the_event()
    {
        StartEvent(nextGift: 4);
        Tap("itemGo_2/item");
        Assert.Null(XStoreAwardUi.self);
        Tap("itemGo_1/item");
        Tap("pay/moneyBtn");
        CloseRewards();
        Assert.Equal((45_000, 5), (Player.money, XDataMgr.instance.playerActionGift!.gift_index));
        // The cells move up after a purchase: the first one now holds gift 5, which is free.
        Assert.True(UiLocator.Find("itemGo_1").Need<ActionGiftItemUi>().item.freeGo.Active);

        Skip(TimeSpan.FromDays(31));
        Assert.Null(XActionGiftUi.self);
    }
}
