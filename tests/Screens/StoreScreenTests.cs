/*
 * Plays the regular page of the store through its buttons: exchanges, diamond products, the
 * cabinet, chapter packs and boxes. The base class prepares a player with 50,000 money, 1,000
 * diamonds and no keys, and the constructor here opens the store, so each test starts on the open
 * page. A purchase usually takes two taps, one on the item and one on a pay button in the dialog,
 * and then the balance and the labels are compared. Two further tests measure memory use and let a
 * random hand loose on the screen.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>The regular page of the store, played by mouse.</summary>
public sealed class StoreScreenTests : StoreScreenTest
{
    public StoreScreenTests() => OpenStore();

    /// <summary>
    /// Positions count from zero, in the order of the children on the page.
    /// </summary>
    static StoreMoneyItemUi Exchange(int position) => Store.moneyTrans.Children[position].Need<StoreMoneyItemUi>();
    static StoreCabinetItemUi Cabinet(int position) => Store.cabinetsTrans.Children[position].Need<StoreCabinetItemUi>();

    [Fact]
    public void Money_for_diamonds_is_doubled_once_and_the_label_says_so()
    {
        var exchange = Exchange(1);
        Assert.Equal("5K<color=#E8BC0A>+5K</color>", exchange.numText.Content);
        // The first purchase pays 5,000 + 5,000 for 90 diamonds, the second only 5,000 for the
        // same price: 50,000, 60,000, 65,000. The bonus leaves the label right after the first.
        foreach (var (money, diamonds) in new[] { (60_000L, 910L), (65_000, 820) })
        {
            Tap(exchange.btn);
            Tap("pay/diamondBtn");
            Assert.Equal((money, diamonds, "5K"), (Player.money, Player.diamond, exchange.numText.Content));
        }

        // One diamond less than the price of 90. The refused payment leaves the dialog open, so it
        // has to be closed by its own button.
        Player.diamond = 89;
        Tap(exchange.btn);
        Tap("pay/diamondBtn");
        Assert.Equal((65_000, 89, "Not enough diamonds"), (Player.money, Player.diamond, Toast));
        Tap("head/btn");
        Assert.Null(XStoreAwardUi.self);
    }

    [Fact]
    public void An_advert_pays_only_when_it_is_watched_and_returns_after_its_wait()
    {
        var exchange = Exchange(0);
        Tap(exchange.btn);
        // This advert is broken off after two seconds and given up, so the money must stay as it
        // was.
        Tap("pay/adBtn");
        game.Run(2);
        Tap("closeBtn");
        Tap("fangqiBtn");
        game.Run(1);
        Assert.Equal(50_000, Player.money);

        WatchAdvert();
        Assert.Equal((51_000, 1000), (Player.money, Player.diamond));
        // Once the advert is used, the item offers diamonds with a waiting time and shows the mark
        // for doubling; after twelve hours the advert is back and both are gone.
        Assert.True(exchange.diamondGo.Active && exchange.adTimeText.Node.Active && exchange.doubleGo.Active);
        Skip(TimeSpan.FromHours(12));
        Assert.True(exchange.adGo.Active && !exchange.adTimeText.Node.Active && !exchange.doubleGo.Active);
    }

    [Fact]
    public void A_diamond_product_is_doubled_once()
    {
        // The first purchase brings 3 + 3 diamonds and the second 3, which gives 1006 and then
        // 1009. The dialog must announce the same count before it is paid.
        foreach (var (shown, diamonds) in new[] { ("3<color=#E8BC0A>+3</color>", 1006L), ("x3", 1009) })
        {
            Tap(Store.diamondTrans.Children[2].Need<StoreDiamondItemUi>().btn);
            Assert.Equal(shown, Dialog.trans.Children.Single().Need<SmallItemUi>().numText.Content);
            Tap("rmpBtn");
            Assert.Equal(diamonds, Player.diamond);
        }
    }

    [Fact]
    public void Cabinet_goods_are_sold_once_however_often_the_button_is_pressed()
    {
        // The reward is looked up from the goods that currently lie in the third slot, so the test
        // does not depend on what the cabinet drew.
        var goods = Reward.Parse(XStaticMgr.instance.GetShopCabinetGoodsTable(Shop.cabinets.GetAt(2).Value.cabinetsid)!.reward)!.Value;
        var troop = XDataMgr.instance.GetBing(goods.Id)!;
        long fragments = troop.suipian;
        Tap(Cabinet(2).btn);
        var pay = Dialog.moneyBtn;
        // Both clicks fall into the same frame, before the dialog has had a step in which to
        // close. Money drops by 2,000 only once.
        pay.Click();
        pay.Click();
        CloseRewards();
        // Tapping the sold goods again must not open a dialog.
        Tap(Cabinet(2).btn);
        Assert.Equal((48_000L, fragments + goods.Count, true), (Player.money, (long)troop.suipian, Cabinet(2).doneGo.Active));
        Assert.Null(XStoreAwardUi.self);
    }

    [Fact]
    public void Goods_that_midnight_takes_from_under_the_dialog_cost_nothing()
    {
        Tap(Cabinet(2).btn);
        // The dialog is still open when the day changes and the cabinet is filled anew, with the
        // state of every slot back at 0. The tap on the pay button then finds nothing to buy.
        Skip(TimeSpan.FromDays(1));
        Tap("pay/moneyBtn");
        Assert.Equal(50_000, Player.money);
        Assert.All(Shop.cabinets.Values, slot => Assert.Equal(0, slot.state));
        Assert.False(XUIManager.IsAnyPopUpOn());
    }

    [Fact]
    public void The_cabinet_refreshes_once_for_free_and_five_times_for_diamonds_each_day()
    {
        // The first key at the start, one free refresh and five paid ones make seven different
        // keys. The second free press and the sixth paid one must change nothing, and the five
        // paid ones cost 125 diamonds together.
        HashSet<string> seen = [Shop.cabinets.GetAt(0).Key];
        foreach (var button in Enumerable.Repeat(Store.cabinets_ad_refresh, 2).Concat(Enumerable.Repeat(Store.cabinets_diamond_refresh, 6)))
        {
            Tap(button);
            seen.Add(Shop.cabinets.GetAt(0).Key);
        }
        Assert.Equal((7, 875, "(5/5 used)"), (seen.Count, Player.diamond, Store.cabinets_re_diamond_bmp.Content));
        Skip(TimeSpan.FromDays(1));
        Assert.True(Store.cabinets_ad_refresh.Interactable && Store.cabinets_diamond_refresh.Interactable);
    }

    [Fact]
    public void The_chapter_pack_that_is_shown_is_the_one_that_is_taken()
    {
        Assert.False(Store.chapterLeftBtn.Node.Active);
        // The pack on show is moved to the second chapter first, so that taking it proves the
        // choice follows the display and not simply the first pack.
        Tap("chapterRightBtn");
        Assert.Equal("Chapter 2", Store.chapterText.Content);
        Tap("chapterBtn");
        Tap("rmpBtn");
        CloseRewards();
        // The pack brings 70 diamonds, and the page moves on to the next chapter that is still to
        // be had.
        Assert.Equal((1070, "Chapter 3"), (Player.diamond, Store.chapterText.Content));
        Assert.Equal([2], Shop.buy_chapters);

        Shop.chapter_award.Clear();
        Shop.chapter_idx = 0;
        game.Step();
        // With no pack left, the empty panel takes the place of the full one within a single step.
        Assert.True(Store.chapterNullGo.Active && !Store.chapterFullGo.Active);
    }

    [Fact]
    public void A_troop_box_opens_for_an_advert_a_key_and_diamonds()
    {
        // Sums the fragments of all the player's troops, because the draw decides which troops
        // receive them.
        static long Fragments() => XDataMgr.instance.playerBingS!.playerbing_s.Sum(id => (long)XDataMgr.instance.GetBing(id)!.suipian);
        var box = Store.suipianGo.Need<StoreBoxUi>();
        long before = Fragments();
        // A single key, so that opening with it brings the stock back to zero.
        Shop.bing_box_key = 1;
        Tap(box.adBtn);
        WatchAdvert();
        CloseRewards();
        // The advert is used up, and its button gives way to the waiting time.
        Assert.True(box.timeText.Node.Active && !box.adBtn.Node.Active);
        Tap(box.keyBtn);
        Tap("pay/keyBtn");
        CloseRewards();
        Tap(box.diamondBtn);
        // Two openings have brought 50 points each, and the dialog announces the 50 of the third
        // before it is paid.
        Assert.Equal("100<color=#00D403> +50</color>", Dialog.bing_slider_text.Content);
        Tap("pay/diamondBtn");
        CloseRewards();
        // Three openings bring 9 fragments and 50 points each, but only the last one costs
        // diamonds: 1000 - 60 = 940.
        Assert.Equal((before + 3 * 9, 0, 940, 150), (Fragments(), Shop.bing_box_key, Player.diamond, Shop.bing_box_exp));
    }

    [Fact]
    public void The_advanced_equipment_box_takes_only_keys_and_returns_the_key_of_a_failed_draw()
    {
        var box = Store.equipGo2.Need<StoreBoxUi>();
        Tap(box.keyBtn);
        // Without a key the tap leads to a message, and this box offers no way to pay with
        // diamonds.
        Assert.Equal(("0/1", false), (box.keyText.Content, box.diamondBtn.Node.Active));
        Assert.Equal(XLanguage.GetText(XGameTexts.k_lack_key), Toast);

        Shop.equip_box_key2 = 1;
        // No rows are given, so the draw has nothing to pick from and fails after the key was
        // offered.
        PlayerTest.Lay<SShopLotterySetTable>();
        Tap(box.keyBtn);
        Assert.Contains("elite", Dialog.equiptext.Content);
        Tap("pay/keyBtn");
        // The count is back at one and no reward pop-up is open.
        Assert.Equal(1, Shop.equip_box_key2);
        Assert.Null(XGetAwardUi.self);
    }

    [Fact]
    public void The_list_of_levels_shows_no_leftovers_of_a_higher_level()
    {
        Tap(Store.suipianGo.Need<StoreBoxUi>().Btn);
        var levels = XStoreBoxBingAwardLvUi.self!.ui;
        // Level 10 fills three labels and level 1 only two. The test therefore walks up before it
        // walks down: a label kept from above would appear as a third count.
        string Common() => string.Join(' ', levels.itemTrans.GetAllBelow<Text>().Select(label => label.Content));
        while (levels.rightBtn.Node.Active) Tap("rightBtn");
        Assert.Equal(("Lv.10", "x13 x3 x1"), (levels.lvText.Content, Common()));
        while (levels.leftBtn.Node.Active) Tap("leftBtn");
        Assert.Equal(("Lv.1", "x8 x1"), (levels.lvText.Content, Common()));
    }

    [Fact]
    public void A_description_stays_on_the_screen_and_goes_with_the_next_press()
    {
        var cell = Store.chapterAwardTrans.Children[^1].Need<SmallItemUi>();
        Tap("chapterAwardItem");
        var bubble = cell.bg.Need<UiRect>();
        Assert.True(cell.descGo.Active);
        // The position is the middle of the bubble, so half its width leads to its right edge.
        // That edge must not pass the edge of the screen, nor end left of the cell's middle.
        Assert.InRange(bubble.Node.Position.X + bubble.Width / 2, cell.Node.Position.X, Engine.Screen.Size.X);
        Tap("sign");
        Assert.False(cell.descGo.Active);
    }

    [Fact]
    public void Awards_merge_across_levels_and_fragments_are_named_after_their_troop()
    {
        // The levels 0 and 1 of the same fragments add up to 3 + 2 = 5, and the empty text adds
        // nothing.
        var awards = Award.DupAward(["兵种碎片,21,0,3", "", "金钱,0,0,7", "兵种碎片,21,1,2"]);
        Assert.Equal([("icons/award/bing_21", 5), ("icons/award/金钱", 7)], awards.Select(Award.ShowAwardS).Select(shown => (shown.spStr, shown.num)));
    }

    [Theory]
    [InlineData("regularBtn")]
    [InlineData("limitedBtn")]
    public void The_open_store_makes_no_garbage_while_nothing_changes(string page)
    {
        // Uses the advert of a box, so that a countdown runs during the measurement.
        XShopController.actionUseBoxAd(1);
        Tap(page);
        // Opening the page allocates memory of its own, so it gets three seconds to finish first.
        game.Run(3);
        int quietFrames = 0;
        for (int i = 0; i < 60; i++)
        {
            // The counter covers this thread only, so work on other threads does not disturb the
            // result. A frame is quiet if it allocates not a single byte.
            long before = GC.GetAllocatedBytesForCurrentThread();
            game.Step();
            if (GC.GetAllocatedBytesForCurrentThread() == before) quietFrames++;
        }
        Assert.InRange(quietFrames, 58, 60);                        // the countdowns change once a second
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 5000)]
    public void A_random_hand_finds_no_error_and_no_dead_end(int seed, long diamonds)
    {
        // The dice and the hand both start from the given seed, which lets a failing run be
        // repeated.
        var dice = new Random(seed);
        // Keeps the hand off the main screen, whose tabs would lead it out of the store.
        var hand = new RandomHand(seed) { Avoids = node => node.Root.Name == "main_ui" };
        Player.diamond = diamonds;
        for (int i = 0; i < 250; i++)
        {
            if (dice.Next(6) == 0) Store.comGo.Need<ScrollView>().Normalised = new Vector2(0, dice.NextSingle());
            // Now and then the clock jumps by nine hours, so that waiting times end and days
            // change in the middle of the play.
            if (dice.Next(40) == 0) Device.Now += TimeSpan.FromHours(9);
            hand.Act();
        }
        // The last random action may have started an advert or a loading screen, during which
        // touch is rightly held. The hand gets up to 300 more actions to find its way out before
        // touch is checked.
        hand.ActUntil(() => !RandomHand.IsAdvertOn && !XLoadingMgr.Instance.isAnyLoadingOn(), 300);
        game.Run(5);
        // Without an event system the player could press nothing any more, which is the dead end
        // in question.
        Assert.NotNull(XTouch.GetEventSystem());
        Assert.True(Player.diamond >= 0 && Player.money >= 0);
    }
}
