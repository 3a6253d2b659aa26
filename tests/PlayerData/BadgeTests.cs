/*
 * Checks the red badges that XRedPoint reports for cards, the lineup, equipment, game modes, the
 * store and the territory. The constructor lays a small set of tables and starts a player, and the
 * tests then change the state through controller actions or directly in Data and ask IsRed by key.
 * A parent key such as rp_key_maim_bigbing is expected to light up when one of its children does.
 * Some answers are kept for a short time, so a test that changes the state and asks the same key
 * again may have to let game time pass, which RedAgain does. Cards marked as new are also written
 * to the save, so several tests reload them with Init.
 */
namespace Convoy.Tests;

public sealed class BadgeTests : PlayerTest
{
    public BadgeTests()
    {
        // Unit 21 can be levelled from the start, while unit 8 needs 10 pieces before it can be
        // recruited. The level rows below are named id_level, so "21_2" holds the price of level
        // 2.
        Lay(new SBingZhongTable { id = "21", type = 1, defaultlv = 1 }, new() { id = "8", type = 1, defaultlv = 1, activate_suipian = 10 });
        Lay(new SBingZhonglvTable { id = "21_1" }, new() { id = "21_2", money = 100, suipian = 5 });
        // Item i5 belongs to vehicle 24, which keeps it out of the badges for ordinary items.
        Lay(new SItemTable { id = "i1", unlocklv = 1 }, new() { id = "i5", zaiju = 24 });
        Lay(new SItemlvTable { id = "i1_2", money = 100, suipian = 5 });
        // Comes after the tables, because the new player's starting units are taken from them.
        Begin();
    }

    static bool Red(string key, string param = "", string param2 = "") => XRedPoint.instance.IsRed(key, param, param2);

    /// <summary>Answers are kept for a moment.</summary>
    bool RedAgain(string key, string param = "", string param2 = "")
    {
        // 0.2 s is just the time an answer is kept, so the next query is worked out from the
        // current state. One step is enough for several keys asked in a row.
        game.Step(.2f);
        return Red(key, param, param2);
    }

    [Fact]
    public void An_answer_is_kept_for_a_fifth_of_a_second()
    {
        XMainGame.instance.isInitLoading = true;
        // The answer given during loading must not be kept, or the True two lines below would
        // fail, as no time passes in between.
        Assert.False(Red("rp_xl_rp"));
        XMainGame.instance.isInitLoading = false;
        Assert.True(Red("rp_xl_rp"));                                       // no patrol has begun
        XTurnOn.instance.TurnOn("巡逻", false);
        XPatrolController.actionStart(false);
        game.Step(.19f);
        // The patrol has begun, but 0.19 s after the query the old answer still stands; the step
        // to 0.21 s brings the new one.
        Assert.True(Red("rp_xl_rp"));
        game.Step(.02f);
        Assert.False(Red("rp_xl_rp"));
        // A jump of the device clock outdates the answer without a game step. Three hours of
        // patrol make the badge red again.
        Device.Now = Device.Now.AddHours(3);
        Assert.True(Red("rp_xl_rp"));
        Assert.False(Red("rp_xl_tips"));
        Device.Now = Device.Now.AddHours(-3);                               // the clock is set back
        // A kept answer that now lies in the future must count as outdated too, or it would stay
        // for three hours.
        Assert.False(Red("rp_xl_rp"));
        // A key that is not known answers false rather than throwing.
        Assert.False(Red("rp_key_store_chapter") || Red("rp_unknown", "7"));
    }

    [Fact]
    public void New_cards_are_red_until_they_were_looked_at()
    {
        XBingController.actionUnlock("8");
        XItemController.actionUnlock("i5");                                 // belongs to a vehicle
        Assert.True(Red("rp_key_bing_card", "8") && Red("rp_key_bing_tog") && Red("rp_key_maim_bigbing"));
        Assert.False(Red("rp_key_prop_tog"));
        Restart();
        // Init reads the saved ids back, so the badge of unit 8 survives the restart.
        XRedPoint.instance.Init();
        Assert.Equal(["8"], XRedPoint.instance.red_bing_card);
        XRedPoint.instance.ClickNewBingCard("8");
        Assert.False(RedAgain("rp_key_maim_bigbing"));
        // Exactly the 10 pieces that activate_suipian asks for, so the card is red for a reason
        // other than being new.
        XBingController.actionSuipian("8", 10, true);
        Assert.True(RedAgain("rp_key_maim_bigbing"));                       // it can be recruited
    }

    [Theory]
    [InlineData(5, 100, 0, true)]
    [InlineData(5, 99, 1, true)]                                            // the money can be topped up
    [InlineData(5, 99, 0, false)]
    [InlineData(4, 100, 1, false)]
    public void An_affordable_level_gets_a_badge(int pieces, int money, int topUps, bool red)
    {
        XBingController.actionSuipian("21", pieces, false);
        XItemController.actionSuipian(pieces, false);
        (Data.player!.money, Data.player.bq_money_num) = (money, topUps);
        Assert.Equal((red, red, red), (Red("rp_key_bing_card_lvup", "21"), Red("rp_key_prop_card_lvup", "i1"), Red("rp_key_maim_bigbing_lvup")));
        // Unit 8 is not owned and has no level row, so it must not get an upgrade badge.
        Assert.False(Red("rp_key_zaiju_tog_lvup") || Red("rp_key_bing_card_lvup", "8"));
    }

    [Fact]
    public void A_free_slot_gets_a_badge_when_a_unit_could_fill_it()
    {
        Assert.False(Red("rp_zr_rp") || Red("rp_key_zhenrong_bing_null", "1"));
        XBingController.actionUnlock("8");
        // Forced, so that the unit joins without the 10 pieces it would otherwise need.
        XBingController.actionActivate("8", isForce: true);
        Assert.True(RedAgain("rp_zr_rp") && Red("rp_key_zhenrong_bing_null", "1"));
        // Slot 0 is taken by the first unit and slot 2 of the lineup is not open yet, so only slot
        // 1 counts as free.
        Assert.False(Red("rp_key_zhenrong_bing_null", "2") || Red("rp_pvp_null_slot", "0") || Red("rp_zombie_null_slot", "0"));
        Assert.True(Red("rp_pvp_null_slot", "1") && Red("rp_zombie_null_slot", "1"));
        XBingController.actionShangZhen("8");
        Assert.False(RedAgain("rp_zr_rp"));
        XZaijuController.actionUnlockShangzhenNumLimit(1);
        // Both units are already placed, so the badge now comes from a vehicle that could be had
        // for the extra slot, and it goes out when the fuel is taken away below.
        Assert.True(RedAgain("rp_zr_rp") && Red("rp_zr_tips"));
        XPlayerController.actionQiyou(-16, false, false);                   // not enough for a vehicle
        Assert.False(RedAgain("rp_zr_rp") || Red("rp_zr_tips"));
    }

    [Fact]
    public void The_second_week_of_the_sign_in_begins_on_the_day_after_the_first()
    {
        Assert.True(Red("rp_main_sign"));
        (Data.player!.signin_next_id, Data.player.signin_last_time) = (8, XTime.TimeStamp);
        Assert.False(RedAgain("rp_main_sign"));
        Assert.Equal(0, Data.player.signin_finish_oneweek);
        Device.Now = Device.Now.AddDays(1);
        Assert.True(Red("rp_main_sign"));
        // Asking for the badge is also what moves the record to the second week; the test calls
        // nothing else after changing the clock.
        Assert.Equal(1, Data.player.signin_finish_oneweek);
    }

    [Fact]
    public void Equipment_and_talents_are_shown_when_the_troop_can_use_them()
    {
        Lay(new SEquipTable { id = "e1", pos = 2 });
        Lay(new SEquipPosTable { id = 2, unlock_lv = 1 });
        Lay(new SEquipPosLvTable { id = "2_1", money = 50, pos_token = 3 });
        Lay(new STalentTable { id = "21_1", bz_id = "21", index = 1, unlock_lv = 2, type = 2, price = 10 });
        Assert.False(Red("rp_bing_equip_tog", "21") || Red("rp_bing_info_talent_tog", "21"));
        // The talent needs level 2, and the unit starts at level 1.
        Data.GetBing("21")!.lv = 2;
        Assert.True(Red("rp_bing_info_talent_tog", "21"));
        XTalentController.actionUnlockTalent("21_1");
        Assert.False(Red("rp_bing_info_talent", "21_1"));

        XEquipController_zj.actionAddEquip("e1");
        // Badges and wearing go by the generated uid of the piece, not by its table id "e1".
        string uid = Data.equip!.equips.Keys.Single();
        // The piece fits position 2, so only that empty position is red; position 1 has nothing to
        // fill it.
        Assert.True(Red("rp_bing_equip", uid) && Red("rp_bing_equip_null_pos", "21", "2") && !Red("rp_bing_equip_null_pos", "21", "1"));
        XRedPoint.instance.ClickNewBingEquip(uid);
        // The piece is no longer new, but the empty position 2 still keeps the tab red.
        Assert.True(Red("rp_bing_equip_tog", "21"));
        // Together with the 3 tokens this covers level 1 of position 2, yet the upgrade badge
        // waits until a unit wears something there.
        XPlayerController.actionMoney(50, false);
        XEquipController_zj.actionPosDaiBi(2, 3, false);
        Assert.False(Red("rp_bing_equip_tog_lvup"));                        // nobody wears it
        XEquipController_zj.ShangZhenEquip(uid, "21", 2);
        Assert.True(Red("rp_bing_equip_tog_lvup"));
        // With the piece worn there is nothing left to put on; the possible upgrade shows under
        // its own _lvup key only.
        Assert.False(Red("rp_bing_equip_tog", "21"));
    }

    [Fact]
    public void Modes_get_a_badge_while_there_is_a_ticket_or_an_award()
    {
        Lay(new SPvpLvTable { lv = 2 });
        Lay(new SZombieStageTable { id = "3", stage = 3, stage_reward = "金钱,0,0,1" });
        Assert.True(Red("rp_main_junying") && Red("rp_pvp_main_lnlet"));
        // Uses up the PvP tickets, so the shared entry badge would have to come from the zombie
        // mode.
        XPlayerController.actionTicket(-5, false);
        Assert.False(Red("rp_main_junying") || Red("rp_zombie_main"));      // the zombie mode has tickets, but is locked
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_zombie, false);
        Assert.True(Red("rp_main_junying") && Red("rp_zombie_main"));
        (Data.corpse!.ticket, Data.corpse.ticket_ad) = (0, 0);
        Data.pvp!.season_end_dt = XTime.TimeStamp + 60;
        Assert.False(RedAgain("rp_main_junying") || Red("rp_pvp_main_lnlet"));
        // Reaching stage 3 opens the award of that row, which lights the entry badge even without
        // tickets.
        Data.corpse.best_stage = 3;
        Assert.True(Red("rp_main_junying") && Red("rp_zombie_stage_award", "3") && !Red("rp_zombie_stage_award", "4"));
        XZombieController.actionGetStageAward("3");
        Assert.False(Red("rp_main_junying"));
        // Zero marks an award that is reached but not yet collected; collecting it below puts the
        // badge out.
        Data.pvp.dan_award[2] = 0;
        Assert.True(RedAgain("rp_pvp_main_lnlet") && Red("rp_pvp_lv_award_slot", "2"));
        XPvpController.actionGettedAward(2);
        Assert.False(RedAgain("rp_pvp_main_lnlet"));
    }

    [Fact]
    public void The_next_gift_of_the_event_is_shown_when_it_is_free()
    {
        Lay(new SActionGiftTable { id = "a", index = 1, currency_type = "免费" }, new() { id = "b", index = 2, currency_type = "钻石" },
            new() { id = "c", index = 3, currency_type = "广告" });
        Assert.False(Red("rp_action_gift_new_award"));
        // The event is switched on with the same kind of text that stage rows use in their unlock
        // column.
        XPlayerController.actionUnlockSys("开关,运营活动1,0");
        List<bool> red = [];
        for (int i = 1; i <= 4; i++)
        {
            // Buying gift i moves on to the next one. Free and advert gifts are red, a gift for
            // diamonds is not, and after the third nothing is left. No time passes between the
            // queries, so this key must answer from the current state.
            red.Add(Red("rp_action_gift_new_award"));
            XPlayerActionGiftController.actionBuyGift(i);
        }
        Assert.Equal([true, false, true, false], red);
    }

    [Fact]
    public void The_store_gets_a_badge_while_something_is_free()
    {
        Lay(new SShopTable { id = "duihuan_money_1", type = "兑换金钱", shouci_type = "广告" });
        Lay(new SShopCabinetsTable { id = "1", ids = "free" }, new SShopCabinetsTable { id = "2", ids = "paid" });
        Lay(new SShopCabinetGoodsTable { id = "free", currency_type = "免费", reward = "金钱,0,0,1" },
            new() { id = "paid", currency_type = "钻石", reward = "金钱,0,0,1" });
        // Fills the cabinets from the tables above, so it has to follow them.
        Data.shop!.Create();
        Assert.True(Red("rp_key_mian_store"));
        // Takes the advert opening of each box away, so that the remaining red comes from the free
        // cabinet and the money exchange.
        for (int box = 1; box <= 4; box++) XShopController.actionUseBoxAd(box);
        Assert.True(RedAgain("rp_key_mian_store") && !Red("rp_key_store_key", "box_bing_1"));
        // A cabinet is addressed by its slot key, while cabinetsid names the goods in it, so the
        // test searches by goods.
        Assert.Equal(["free"], Data.shop.cabinets.Where(slot => Red("rp_key_store_cabinet", slot.Key)).Select(slot => slot.Value.cabinetsid));
        XShopController.actionOpenCabinet(Data.shop.cabinets.Single(slot => slot.Value.cabinetsid == "free").Key);
        Assert.True(RedAgain("rp_key_mian_store") && Red("rp_key_store_money", "duihuan_money_1"));
        // Uses up the first exchange, which costs an advert; with it the last free offer is gone.
        XShopController.actionDuiHuanMoney("duihuan_money_1", true);
        Assert.False(RedAgain("rp_key_mian_store"));
        // A key in stock also makes a box free to open.
        XShopController.actionAddBoxKey("box_equip_2", 1);
        Assert.True(RedAgain("rp_key_mian_store"));
    }

    [Fact]
    public void The_territory_gets_a_badge_when_a_march_or_a_base_waits()
    {
        Lay(new SBasisTable { id = "1", build_price = 100 });
        Lay(new SBasisLvTable { id = "1_1", cost = 50 }, new SBasisLvTable { id = "1_2", cost = 50 });
        var territory = Data.x4x!;
        Assert.False(Red("rp_main_4x_map") || Red("rp_main_4x_base"));
        // The badge for an idle queue needs the player's own country, here "0".
        var player = territory.countries["0"] = new X4XCountry { id = "0" };
        Assert.True(Red("rp_4x_null_queue", "0"));
        player.marches.Add(new X4XMarch { owner = "0", from = "1", to = "2", arriveTimeMs = XTime.TimeStampMs + 1000 });
        (territory.queues[0].state, territory.queues[0].march_id) = (1, "0_1_2_0");
        Assert.False(Red("rp_main_4x_map"));
        // The march arrives after 1000 ms, so one second is enough both for the arrival and for
        // any kept answer to expire.
        game.Step(1);
        Assert.True(Red("rp_main_4x_map"));

        var camp = territory.bases["1"];
        // An active base that is not unlocked yet asks to be built; unlocked at level 1 it asks
        // for an upgrade, once the 50 money for it is there.
        camp.isactive = 1;
        Assert.True(Red("rp_main_4x_base_build", "1") && Red("rp_main_4x_base"));
        (camp.isunlock, camp.lv) = (1, 1);
        Assert.False(Red("rp_main_4x_base"));
        XPlayerController.actionMoney(50, false);
        Assert.True(Red("rp_main_4x_base_lvup", "1") && !Red("rp_main_4x_base_free", "1"));
        // Finished training takes precedence: the upgrade badge disappears although the money is
        // still there.
        camp.trainIng = 2;
        Assert.True(Red("rp_main_4x_base_done", "1") && !Red("rp_main_4x_base_lvup", "1"));
    }

    [Fact]
    public void New_items_and_vehicles_are_remembered_after_a_restart()
    {
        Lay(new SZaiJuTable { id = "24" });
        var badges = XRedPoint.instance;
        badges.UnlockNewPropCard("i1");
        // An id without a table row must not enter the saved list, which is compared as exactly
        // "i1" below.
        badges.UnlockNewPropCard("unknown");
        Assert.Equal(0, XZaijuController.actionUnlock("24"));
        badges.UnlockNewZaijuCard("24");
        // Reading the lists back shows that they were saved when the cards were added, not just
        // held in memory.
        badges.Init();
        Assert.Equal(("i1", "24"), (Saved("red_prop_card"), Saved("red_zaiju_card")));
        Assert.True(badges.IsRedPropCard("i1") && Red("rp_key_prop_tog") && Red("rp_key_zaiju_tog"));
        badges.ClickNewPropCard("i1");
        badges.ClickNewZaijuCard("24");
        // The same check for removal: a looked-at card must not come back from the save.
        badges.Init();
        Assert.False(badges.IsRedPropCard("i1") || Red("rp_key_maim_bigbing"));
    }

    [Fact]
    public void New_equipment_and_outposts_leave_the_saved_cards_alone()
    {
        Lay(new SEquipTable { id = "e1", pos = 1 });
        XSave.instance.SetString("red_bing_card", "8");                     // from the last run; the lobby has not read it yet
        var badges = XRedPoint.instance;
        badges.UnlockNewBingEquip("a", "e1");
        badges.UnlockNewBingEquip("b", "unknown");
        badges.UnlockNewOutpost("3");
        // The in-memory card list is still empty here, so saving it along with the new equipment
        // or outpost would wipe the stored "8".
        Assert.Equal("8", Saved("red_bing_card"));
        // Piece "b" has an equipment id without a row and gets no badge.
        Assert.Equal((true, false, true), (Red("rp_bing_equip", "a"), Red("rp_bing_equip", "b"), Red("rp_main_4x_map")));
        badges.ClickNewOutpost("3");
        Assert.False(Red("rp_main_4x_map"));
    }
}
