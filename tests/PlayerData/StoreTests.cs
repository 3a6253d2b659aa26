/*
 * Checks the store on small tables made for the purpose: its saved record, daily goods, advert
 * cooldowns, boxes, chapter packs and gift packs. The constructor lays the tables and starts a
 * player; the tests then call XShopController and compare its answers, 0 for success and -1 for
 * refusal, with the state in Data.shop. Time moves through Device.Now, and what depends on it
 * changes only when an update method is called afterwards. Restart shows what survives from one
 * run to the next.
 */
using System.Globalization;

namespace Convoy.Tests;

public sealed class StoreTests : PlayerTest
{
    const int half_a_day = 43200, day = 86400;

    public StoreTests()
    {
        Lay(Troop("21", 1), Troop("8", 1), Troop("101", 2), Troop("102", 3));
        // The two money offers are laid in reverse so that a test can see them sorted by order and
        // not by their place in the table.
        Lay(new SShopTable { id = "duihuan_money_2", type = "兑换金钱", order = 2 }, new() { id = "duihuan_money_1", type = "兑换金钱", order = 1 },
            new() { id = "box_equip_1", sets = "common" }, new() { id = "box_equip_2", sets = "empty,none" },
                new() { id = "quality", sets = "common,troops,uneven" });
        // In common the gold piece has weight 0, so luck never brings it and only the guarantee
        // can. The set uneven has one reward but two weights, and empty has neither; nothing can
        // be drawn from them.
        Lay(new SShopLotterySetTable { id = "common", rewards = "装备,grey,0,1|装备,gold,0,1", weight = "1|0" },
            new() { id = "troops", rewards = "兵种碎片,102,0,5|装备,grey,0,2|金钱,0,0,7", weight = "1000|1|" },
                new() { id = "uneven", rewards = "金钱,0,0,9", weight = "1|1" }, new() { id = "empty" });
        Lay(new SEquipTable { id = "grey", pos = 1, quality = 1 }, new() { id = "gold", pos = 1, quality = 3 });
        // As text "10" comes before "9", as a number after it. The ids are chosen to tell the two
        // orders apart.
        Lay(new SShopCabinetsTable { id = "10", ids = "c" }, new() { id = "9", ids = "a,b" });
        Lay(new SShopCabinetGoodsTable { id = "a", reward = "金钱,0,0,10" }, new() { id = "b", reward = "金钱,0,0,10" }, new() { id = "c", reward = "兵种,21,0,1" });
        // Level 1 has no Advanced values, so the second troop box holds nothing until level 2.
        Lay(new SShopBoxLvTable { lv = 1, Common_Rare = 3, Common_Epic = 2, Common_Legend = 1 }, new() { lv = 2, exp = 60, Advanced_Rare = 4 });
        // The chapters name pack.ios.1, while the purchases below hold pack.android.1. The
        // controller must find the one by the other; the 200 money in the test of chapter packs
        // proves it.
        Lay(new SChapterTable { index = 1, purchases_id = "pack.ios.1", purchases_id2 = "hunt" },
            new() { index = 2, purchases_id = "pack.ios.1" }, new() { index = 3 });
        Lay(new SStageTable { id = "1_2", arrive_purchases_id = "plain" });
        // A pack with a limit_time runs out, here after an hour; one without, such as plain, stays
        // until it is bought limit_num times.
        Lay(new SPurchasesAndroidTable { id = "pack.android.1", limit_num = 2, reward = "金钱,0,0,100" }, new() { id = "gems", award_type = "兑换钻石" },
            new() { id = "hunt", award_type = "猎杀礼包", limit_num = 1, limit_time = 3600, reward = "金钱,0,0,1|钻石,0,0,2" },
                new() { id = "plain", limit_num = 2, reward = "金钱,0,0,3" });
        Begin();
    }

    static SBingZhongTable Troop(string id, int quality) => new() { id = id, type = 1, defaultlv = 1, quality = quality };

    static XShop Shop => Data.shop!;
    static void Pass(int seconds) => Device.Now = Device.Now.AddSeconds(seconds);
    static IEnumerable<string> Goods => Shop.cabinets.Values.Select(slot => slot.cabinetsid);

    /// <summary>
    /// The text is loaded and saved again and must come back unchanged, so a field that is added,
    /// dropped or moved in only one of the two directions shows up here.
    /// </summary>
    [Fact]
    public void The_record_keeps_all_its_fields()
    {
        string full = $"{XTime.TimeStamp}|1|2|3|4|duihuan_money_1,x|0,1|2|SLOT1|a|0|SLOT2|c|1|gems|1|1,4|0,2|2,3|1|2|30|0|5|6|0|1|9|8|7|6|1|0|1|5|77";
        string tail = "|2|G1|hunt|1|1700000000|0,1|金钱,0,0,1&,钻石,0,0,2|G2|plain|2|1700000000|||1,2|hunt,hunt|1_2|plain|1|G1";
        XSave.instance.SetString("shop", full + tail);
        Data.Clear();
        XShop.Load();
        Shop.Save();
        Assert.Equal(full + tail, Saved("shop"));
        // Rewards contain commas themselves, so the record parts them with "&,". Index 1 must be
        // the whole second reward.
        Assert.Equal("钻石,0,0,2", Shop.shopGifts["G1"].awards[1]);
        Assert.Equal((2, "a"), (Shop.cabinets.Count, Shop.cabinets["SLOT1"].cabinetsid));

        // The first Replace changes both places where G1 follows a bar; the second restores the
        // list of packs. Only the list of pop-ups then names GONE, which has no pack.
        XSave.instance.SetString("shop", full + tail.Replace("|G1", "|G1,GONE").Replace("2|G1,GONE", "2|G1"));
        XShop.Load();
        Assert.Equal(["G1"], Shop.shop_popup_gifts);                          // nobody could close a pop-up without its pack

        // For a record of this version, loading stops after the 77, the last field of full. The
        // fields in tail keep their defaults although the text contains them.
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value_0_0_1;
        XShop.Load();
        Assert.Equal((77, 0, 0, 0), (Shop.money_ad_timestamp, Shop.islogin, Shop.shopGifts.Count, Shop.chapter_gift_award.Count));
    }

    [Fact]
    public void Every_day_brings_new_goods()
    {
        Assert.Equal("c", Goods.Last());                                     // the sets by their number
        // Five refreshes at 25 diamonds each use up exactly 125, and the sixth is refused. An
        // advert gives one refresh a day.
        XPlayerController.actionDiamond(5 * 25, false);
        Assert.Equal([0, -1], Repeat(2, () => XShopController.actionRefreshCabinets(0)));
        Assert.Equal([0, 0, 0, 0, 0, -1], Repeat(6, () => XShopController.actionRefreshCabinets(1)));
        Assert.Equal(0, Data.player!.diamond);
        Restart();
        // A refresh gives the slots new keys, so whether an old key is still there tells whether
        // the goods were changed.
        string slot = Shop.cabinets.Keys.First();
        Device.Now = Device.Now.Date.AddDays(1).AddSeconds(-1);
        XShopController.actionUpdateShopGoodsTimes();
        Assert.True(Shop.cabinets.ContainsKey(slot));
        Pass(1);
        XShopController.actionUpdateShopGoodsTimes();
        Assert.Equal((0, 0, 2, false),
            (Shop.cabinet_refresh_ad_count, Shop.cabinet_refresh_diamond_count, Shop.cabinets.Count, Shop.cabinets.ContainsKey(slot)));
        // A second update on the same day must leave the new goods alone.
        slot = Shop.cabinets.Keys.First();
        XShopController.actionUpdateShopGoodsTimes();
        Assert.True(Shop.cabinets.ContainsKey(slot));
    }

    [Fact]
    public void Goods_taken_for_an_advert_go_on_cooldown()
    {
        // The times below are counted from this moment, not from one call of After to the next.
        var begin = Device.Now;
        Assert.Equal([0, -1], Repeat(2, () => XShopController.actionUseBoxAd(1)));
        Assert.Equal([0, -1], Repeat(2, () => XShopController.actionUseBoxAd(4)));
        Assert.Equal([0, -1], Repeat(2, () => XShopController.actionDuiHuanMoney("duihuan_money_1", isAd: true)));
        Assert.Equal([0, -1], Repeat(2, () => XShopController.actionDuiHuanMoney("duihuan_money_2", isAd: true)));
        Assert.Equal("0011", After(59));
        Assert.Equal("0001", After(60));
        Assert.Equal("0001", After(half_a_day - 1));
        Assert.Equal("1000", After(half_a_day));
        Assert.Equal("1000", After(day - 1));
        Assert.Equal("1100", After(day));

        // Without an advert the exchange has no cooldown and can be repeated at once.
        Assert.Equal([0, 0], Repeat(2, () => XShopController.actionDuiHuanMoney("duihuan_money_2", isAd: false)));
        // The box has a row in the shop table too, but it is not of the type 兑换金钱 and is refused.
        Assert.Equal([0, -1], [XShopController.actionRmbDuiHuanDiamond("gems"), XShopController.actionDuiHuanMoney("box_equip_1", isAd: false)]);
        // The first offer was taken only for an advert and stays at 0. The second was also
        // exchanged twice without one and shows 1, not 2.
        Assert.Equal("duihuan_money_1,duihuan_money_2|0,1 gems|1", XStrDict.WriteKv(Shop.duihuan_money) + " " + XStrDict.WriteKv(Shop.rmb_diamond));

        // Sets the clock and returns four digits: the advert openings left for two boxes, then 1
        // for each of two money timestamps still running. "0011" means that nothing has recovered
        // yet, "1100" that everything has.
        string After(int seconds)
        {
            Device.Now = begin.AddSeconds(seconds);
            XShopController.actionUpdateShopGoodsTimes();
            return $"{Shop.bing_box_ad_count}{Shop.equip_box_ad_count2}{Math.Sign(Shop.money_ad_timestamp2)}{Math.Sign(Shop.money_ad_timestamp)}";
        }
    }

    [Fact]
    public void Cabinet_goods_can_be_taken_only_once()
    {
        var (money, troop) = (Shop.cabinets.Keys.First(), Shop.cabinets.Keys.Last());
        Assert.Equal([0, -1, -1], [XShopController.actionOpenCabinet(money), XShopController.actionOpenCabinet(money), XShopController.actionOpenCabinet("x")]);
        // The refused troop must also stay in its slot untaken, which the state 0 below shows.
        Assert.Equal(-1, XShopController.actionOpenCabinet(troop));          // he has it
        Assert.Equal((10, 0), (Data.player!.money, Shop.cabinets[troop].state));
    }

    [Fact]
    public void A_troop_box_holds_fragments_of_unlocked_troops_by_its_level()
    {
        XBingController.actionUnlock("101");
        // Level 1 gives 3 fragments of quality 1 and 2 of quality 2. The one of quality 3 is
        // dropped, as 102 is its only troop.
        Assert.Equal("兵种碎片,21,0,3|兵种碎片,101,0,2", XShopController.actionGetBingBoxAward("box_bing_1").award);     // 102 is locked
        Assert.Equal((50, -1), (Shop.bing_box_exp, XShopController.actionUpdateBingBoxLvUp()));
        // An empty box still counts as opened and brings experience: 50 + 300 - 60 for level 2
        // leaves the 290 below.
        Assert.Equal(new(0, ""), XShopController.actionGetBingBoxAward("box_bing_2"));
        Assert.Equal([0, -1], Repeat(2, XShopController.actionUpdateBingBoxLvUp));
        Assert.Equal((2, 290), (Shop.bing_box_lv, Shop.bing_box_exp));
        XBingController.actionUnlock("8");
        // With 8 unlocked two troops of quality 1 can share the 4 fragments in any way, so only
        // the sum is certain.
        Assert.Equal(4, XShopController.actionGetBingBoxAward("box_bing_2").award.Split('|')
            .Sum(entry => int.Parse(entry.Split(',')[3], CultureInfo.InvariantCulture)));
        Shop.bing_box_lv = 3;
        Assert.Equal(-1, XShopController.actionGetBingBoxAward("box_bing_1").ret);
        // Three keys cannot pay for four, and the refusal takes none of them; paying three then
        // works. A box without keys is refused.
        Assert.Equal([0, -1, 0, -1], [XShopController.actionAddBoxKey("box_equip_2", 3), XShopController.actionEquipBoxKey(-4, "box_equip_2"),
            XShopController.actionEquipBoxKey(-3, "box_equip_2"), XShopController.actionAddBoxKey("box", 1)]);
        // An answer of 0 does not prove a change: both calls return it, yet the count of keys
        // stays at 0.
        Assert.Equal([0, 0, 0], [XShopController.actionBingBoxKey(1, "box_equip_2"), XShopController.actionUseBoxAd(5), Shop.equip_box_key2]);
    }

    [Fact]
    public void Every_tenth_equipment_box_has_a_guaranteed_quality()
    {
        List<string> opened = [];
        for (int i = 0; i < 20; i++) opened.Add(XShopController.actionGetEquipBoxAward("box_equip_1").award.Split(',')[1]);
        // With weight 0 gold can come only from the guarantee, at the 10th and the 20th opening.
        Assert.Equal([9, 19], Enumerable.Range(0, 20).Where(i => opened[i] == "gold"));
        // equip_box_num counts down to the guarantee. The table now gives gold by luck, and that
        // must set the counter back to 10 instead of leaving it at 3.
        Shop.equip_box_num = 4;
        Lay(new SShopLotterySetTable { id = "common", rewards = "装备,gold,0,1", weight = "1" });
        XShopController.actionGetEquipBoxAward("box_equip_1");
        Assert.Equal(10, Shop.equip_box_num);                                // luck counts too

        Assert.All(Repeat(12, () => XShopController.actionGetEquipBoxAward("box_equip_2").ret), ret => Assert.Equal(-1, ret));     // nothing to draw
    }

    [Fact]
    public void A_guaranteed_draw_without_a_prize_fails_once_and_the_box_lives_on()
    {
        Lay(new SEquipTable { id = "grey", quality = 1 });
        Lay(new SShopLotterySetTable { id = "common", rewards = "装备,grey,0,1", weight = "1" });
        // At 1 the next opening is the guaranteed one. It finds only grey and fails, but the
        // counter must move on all the same, or the box would fail for ever.
        Shop.equip_box_num = 1;
        Assert.Equal([-1, 0], Repeat(2, () => XShopController.actionGetEquipBoxAward("box_equip_1").ret));
    }

    [Fact]
    public void Each_pool_of_the_goods_gives_one_prize_that_the_player_can_use()
    {
        // While 102 is locked its fragments are passed over. The first two pools give 1 and 2 grey
        // pieces, joined to 3, and the uneven pool gives nothing.
        Assert.Equal(["装备,grey,0,3"], XShopController.DrawLotterys("quality", 0, ""));
        // With quality 3 guaranteed the first pool gives gold in spite of its weight 0. The second
        // has no such piece, and its money is what remains.
        Assert.Equal(["装备,gold,0,1", "金钱,0,0,7"], XShopController.DrawLotterys("quality", 1, "3"));
        XBingController.actionUnlock("102");
        Assert.Equal(["装备,grey,0,1", "兵种碎片,102,0,5"], XShopController.DrawLotterys("quality", 0, ""));
        XPlayerController.actionAddReward("品质宝箱,quality,0,1");
        Assert.Equal((1, 5), (Data.equip!.equips.Count, Data.GetBing("102")!.suipian));

        Lay(new SShopLotterySetTable { id = "common", rewards = "金钱,0,0,5,9|金钱,0,0,3,4", weight = "1|1" },
            new() { id = "troops", rewards = "金钱,0,0,1,1", weight = "1" });
        // The last two numbers of a reward are its least and greatest amount. The first pool spans
        // 3 to 9, the second adds 1, which makes 4 to 10.
        Assert.Equal("4,10", XShopController.GetLotteryRewardsShow("quality").rewards["金钱"]);
    }

    [Fact]
    public void Chapter_packs_are_listed_in_chapter_order_until_they_are_used_up()
    {
        // Chapter 1 is offered already and chapter 3 has no pack, so both are refused.
        Assert.Equal([0, 0, -1, -1], [Offer(2), Offer(1), Offer(1), Offer(3)]);
        Assert.Equal([1, 2], Shop.chapter_award.Keys);
        // Two packs are listed and the first is shown: one step back fails, one forward works, a
        // second forward would leave the list.
        Assert.Equal([-1, 0, -1],
            [XShopController.actionChangeShowStage(-1), XShopController.actionChangeShowStage(1), XShopController.actionChangeShowStage(1)]);
        Assert.Equal([0, 0, -1], Repeat(3, () => XShopController.actionOpenChapterAward(2)));
        // The pack on show, at index 1, is used up and gone, so the index must fall back to 0 to
        // stay within the list.
        Assert.Equal((200, 0), (Data.player!.money, Shop.chapter_idx));
        Assert.Equal((-1, "hunt"), (Offer(2), Shop.chapter_gift_award[1]));

        static int Offer(int chapter) => XShopController.actionAddChapterAward(chapter);
    }

    [Fact]
    public void Gift_packs_go_when_they_are_taken_or_their_time_is_over()
    {
        Assert.Equal([0, 0, 0, -1], [XShopController.actionAddGift("hunt"), XShopController.actionAddGift("hunt"),
            XShopController.actionAddStageGift(1, 2), XShopController.actionAddStageGift(1, 2)]);
        // Only the two hunt packs are announced by a pop-up; the pack of the stage is not.
        Assert.Equal([3, 2], [Shop.shopGifts.Count, Shop.shop_popup_gifts.Count]);
        var (hunt, plain) = (Shop.shopGifts.Values.First(), Shop.shopGifts.Values.Last());
        XShopController.actionAddGiftAward(hunt.uid, 2, "钻石,0,0,9");
        // An empty reward removes the entry at that index, so 0 disappears and 1 and 2 keep their
        // numbers.
        XShopController.actionAddGiftAward(hunt.uid, 0, "");
        Assert.Equal("1,2|钻石,0,0,2,钻石,0,0,9", XStrDict.WriteKv(hunt.awards));

        Pass(day);
        XShopController.UpdateStoreGift();
        Assert.Equal(3, Shop.shopGifts.Count);                               // he has not seen the store yet
        Assert.Equal([0, -1], Repeat(2, XShopController.actoinFirstLoign));
        // The hour starts with the first visit to the store, not when the pack was given. One
        // second before its end the pack can still be bought.
        Pass(3599);
        XShopController.UpdateStoreGift();
        Assert.Equal([0, -1], Repeat(2, () => XShopController.actionBuyGift(hunt.uid)));
        Assert.Single(Shop.shop_popup_gifts);
        Pass(1);
        XShopController.UpdateStoreGift();
        Assert.Equal([plain], Shop.shopGifts.Values);
        Assert.Empty(Shop.shop_popup_gifts);                                 // also unseen ones: the lobby would show them for ever
        Restart();
        Assert.Equal([0, 0, -1], Repeat(3, () => XShopController.actionBuyGift(plain.uid)));
    }

    /// <summary>
    /// ToList runs the action at once and exactly as often as asked; a lazy sequence would repeat
    /// its effects whenever it was read again.
    /// </summary>
    static IEnumerable<int> Repeat(int times, Func<int> action) => Enumerable.Range(0, times).Select(_ => action()).ToList();

    /// <summary>
    /// A level without a row makes the troop box refuse to open, so loading brings it to the
    /// nearest of the levels 1 and 2.
    /// </summary>
    [Theory]
    [InlineData(99, 2)]
    [InlineData(0, 1)]
    public void A_box_level_that_the_table_lacks_is_read_as_the_nearest(int saved, int read)
    {
        Shop.bing_box_lv = saved;
        Restart();
        Assert.Equal((read, 0), (Shop.bing_box_lv, XShopController.actionGetBingBoxAward("box_bing_1").ret));
    }
}
