/*
 * Plays the shipped tables through the game's controllers and fails when a promised reward is
 * refused, a box is empty or a goal stays out of reach. The constructor loads the tables, starts a
 * player and then sets up his tasks, which are drawn from those tables. Reach moves the campaign
 * on, Refused hands out rewards and returns the entries that were turned down, and Fight and Spend
 * make up a day of play. The tests share the state in Data and move time by setting Device.Now.
 */
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Tests;

/// <summary>The shipped tables, played by the rules that read them: everything that is promised can be had.</summary>
public sealed class ShippedRewardsTests : PlayerTest
{
    public ShippedRewardsTests()
    {
        XStaticMgr.instance.Init();
        Begin();
        XTaskManager.instance.Init();
    }

    static XStaticMgr Tables => XStaticMgr.instance;
    static XShop Shop => Data.shop!;

    /// <summary>
    /// The controllers answer 0 for success, so a jump that fails ends the test here and not later
    /// as a puzzling refusal.
    /// </summary>
    static void Reach(int chapter, int stage) => Assert.Equal(0, XChapterController.acitonJumpToStage(chapter, stage));

    /// <summary>Entries that the player is refused.</summary>
    static IEnumerable<string> Refused(params IEnumerable<string> rewards) =>
        rewards.SelectMany(reward => reward.Split('|', StringSplitOptions.RemoveEmptyEntries))
            .Where(entry => XPlayerController.actionAddReward(entry) != 0).ToList();

    [Fact]
    public void A_new_player_gets_all_gifts_of_the_first_days()
    {
        for (int day = 1; day <= 14; day++)
        {
            string reward = Tables.GetSignTable($"{day}")!.reward;
            // A reward may be refused in one case, when its first field is k_t_arms. The second
            // field, the troop's id, must then take 10 fragments instead.
            if (XPlayerController.actionAddReward(reward) == 0) continue;
            Assert.Equal(XStaticTypeS.k_t_arms, reward.Split(',')[0]);                     // comes as fragments
            Assert.Equal(0, XBingController.actionSuipian(reward.Split(',')[1], 10, true));
        }
        // Range(2, 29) covers the levels 2 to 30. Refused really adds each entry to the player,
        // and its ToList makes that happen once, however often the assertion reads the result.
        // Empty entries are dropped, so a level without a reward passes.
        Assert.Empty(Refused(Enumerable.Range(2, 29).Select(lv => Tables.GetLvTable(lv)!.otherreward)));
        Assert.Empty(Refused(Tables.GetTaskList(false, tag_daily).Concat(Tables.GetTaskList(false, tag_weekly)).Select(task => task.reward)));
        Assert.Empty(Refused(Tables.GetCdkeyTables().Select(code => Tables.GetCdkeyTable(code)!.reward)));
    }

    [Fact]
    public void Whoever_reaches_the_store_the_ladder_and_the_night_watch_gets_all_they_promise()
    {
        // The jump must precede the claims: an entry refused for lack of progress would be listed
        // as a failure. The second group waits for 6-2 in the same way.
        Reach(4, 4);
        Assert.Empty(Refused(Tables.GetAllShopCabinetTable().SelectMany(set => set.ids.Split(',')).Select(id => Tables.GetShopCabinetGoodsTable(id)!.reward)));
        Assert.Empty(Refused(Enumerable.Range(1, 6).Select(chapter => XShopController.GetChapterProduct(chapter)!.reward)));
        Assert.Empty(Refused(Tables.GetSPvpLvTables().Select(rank => rank.otherreward)));
        Assert.Empty(Refused(Tables.GetSPvpEnemyTableS().SelectMany(enemy => new[] { enemy.win_award, enemy.lose_award })));
        Reach(6, 2);
        Assert.Empty(Refused(Tables.GetAllActionGiftTables().Select(id => Tables.GetActionGiftTable(id)!.reward)));
        Assert.Empty(Refused(Tables.GetAllZombieRankAwardTables().Select(band => band.reward)));
        Assert.Empty(Refused(Tables.GetAllZombieStageTables().Select(id => Tables.GetZombieStageTable(id)!)
            .SelectMany(row => new[] { row.stage_initially, row.stage_reward, row.win_reward, row.lose_reward })));
    }

    [Theory]
    [InlineData(1, 1)]                                                                     // with nothing but riflemen
    [InlineData(6, 2)]
    public void No_box_takes_its_price_for_nothing(int chapter, int stage)
    {
        if (chapter > 1) Reach(chapter, stage);
        // The counter since starts at 0 for each box and holds the openings after its last best
        // piece.
        foreach (string box in XStaticIdS.k_shop_lottery_goods_ids)
            for (int i = 0, since = 0; i < 200; i++)
            {
                // A box with sets in the shop table gives equipment, one without gives fragments
                // of troops, and each kind has its own call.
                bool isEquip = Tables.GetShopTable(box)!.sets != "";
                var opened = isEquip ? XShopController.actionGetEquipBoxAward(box) : XShopController.actionGetBingBoxAward(box);
                Assert.True(opened.ret == 0 && opened.award != "", $"{box} was empty");
                Assert.Empty(Refused(opened.award));
                // This is refused while experience is short, so the answer is ignored. Trying
                // after each opening lets the level climb to the 10 that is asked for below.
                XShopController.actionUpdateBingBoxLvUp();
                if (!isEquip) continue;
                // An award reads like 装备,id,0,1, so field 1 is the id to look up.
                bool isBest = Tables.GetEquipTable(opened.award.Split(',')[1])!.quality == (box == XStaticIdS.k_shop_bing_equip_goods ? 3 : 4);
                since = isBest ? 0 : since + 1;
                // Nine misses in a row give 9 and pass; a tenth gives 10 and fails.
                Assert.InRange(since, 0, 9);
            }
        Assert.Equal(10, Shop.bing_box_lv);
        foreach (string box in new[] { "supply_box_1", "supply_box_2" })
            for (int i = 0; i < 50; i++) Assert.NotEmpty(XShopController.DrawLotterys(box, 0, ""));
    }

    [Fact]
    public void A_diligent_player_finishes_every_task()
    {
        Reach(6, 2);
        HashSet<string> finished = [];
        // The limit of 120 days ends the loop when some task can never be finished; the last
        // assertion then names it.
        for (int day = 0; day < 120 && finished.Count < Tables.GetTaskList(true, "").Count; day++)
        {
            Device.Now = Device.Now.Date.AddDays(1).AddHours(8);
            foreach (string tag in new[] { tag_daily, tag_daily, tag_weekly }) XTaskManager.instance.randsome_check_fresh(tag);
            Fight();
            Spend();
            // Tasks that look at the player's state are examined again only after half a second,
            // so without this step the gains from Spend could go unseen.
            Device.Now = Device.Now.AddSeconds(1);
            // The predicate itself claims: Find stops at the first task that pays and returns its
            // id. The search then starts afresh, because a claim can bring the next step of a
            // chain into the list, and ends when nothing more pays.
            foreach (string tag in new[] { tag_daily, tag_weekly, tag_achievement })
                while (XTaskManager.instance.get_randsome_tasks(tag, true)!.Find(id =>
                    XTaskManager.instance.dofin_task_randsome(tag, id).fin_and_getreward) is { } id) finished.Add(id);
            Assert.Equal([], XTaskManager.instance.get_randsome_states(tag_daily)!.Where(task => task.Value != TASKSTATE.GETTED)
                .Select(task => $"{task.Key} {task.Value} on day {day}"));
        }
        Assert.Empty(Tables.GetTaskList(true, "").Select(task => task.id).Except(finished));
    }

    /// <summary>Six sections, the last of the campaign among them.</summary>
    static void Fight()
    {
        for (int section = 0; section < 6; section++)
        {
            XGameTask.on_start_section();
            XGameTask.on_use_item("i2");
            for (int i = 0; i < 25; i++) XGameTask.on_kill_bing("21", "21", "", "子弹", false);
            // With i from 0 to 4, vehicle 2 gets three of these kills and vehicle 24 gets two.
            for (int i = 0; i < 5; i++) XGameTask.on_kill_bing("21", "", i % 2 == 0 ? "2" : "24", "子弹", false);
            foreach (string building in new[] { "3", "4", "6", "6", "1" }) XGameTask.on_kill_jianzhu(building, false);
            XGameTask.on_win(full: true);
        }
        // The XGameTask calls above report to the tasks; the campaign itself moves through
        // actionPassSection.
        for (int section = 0; section < 3; section++) XChapterController.actionPassSection();
    }

    /// <summary>What is earned goes into troops, chests and matches.</summary>
    static void Spend()
    {
        XPlayerController.actionMoney(5000, false);
        XPlayerController.actionExp(1000, false);
        while (XPlayerController.actionCheckLvUp().is_can_lvup == 1) XPlayerController.actionLvUp();
        foreach (var troop in Tables.GetAllBingZhong())
        {
            XBingController.actionSuipian(troop.id, 10, false);
            XBingController.actionActivate(troop.id, isForce: false);
        }
        // When troop 21 cannot rise, the first active troop that can takes its place. First throws
        // if there is none, so a day without any training fails the test.
        if (XBingController.actionLvUp("21") != 0)
            XBingController.actionLvUp(Data.GetActiveBings().First(id => XBingController.actionCheckLvUp(id).is_ok == 1));
        // The tasks are told of an opened box directly; no box is opened here.
        XTaskManager.instance.do_task(t_open_shop_box, false, "", false, [XStaticIdS.k_shop_bing_suipian_goods, "1"]);
        for (int match = 0; match < 3; match++)
        {
            XPvpController.actionMatchEnmeys(isChange: true);
            XPvpController.actionPickEnemy(Data.pvp!.fight_enmeys.Keys.First(id => id != Data.pvp.fight_enmey_id));
        }
    }

    [Fact]
    public void The_ladder_has_opponents_of_one_s_own_strength_and_can_be_climbed()
    {
        XPvpController.actionOnFirstPvp();
        int fights = 0;
        for (var pvp = Data.pvp!; pvp.lv < 10; fights++)
        {
            XPvpController.actionMatchEnmeys(isChange: true);
            Assert.Equal(3, pvp.fight_enmeys.Count);
            Assert.All(pvp.fight_enmeys.Keys, id => Assert.InRange(Tables.GetSPvpEnemyTable(id)!.point - pvp.point, -100, 250));
            // Fights 0 and 1 are won, 2 is lost, 3 and 4 are won again, so the points must rise on
            // balance.
            bool isWon = fights % 3 != 2;                                                  // two of three
            XPvpController.actionAddPoint(XShuZhi.GetPvpFightPoint(pvp.point, Tables.GetSPvpEnemyTable(pvp.fight_enmeys.Keys.ElementAt(1))!.point, isWon));
            while (XPvpController.actionLvUp() == 0) Assert.Equal(0, pvp.dan_award[pvp.lv]);
            // Without this bound a ladder that cannot be climbed would keep the loop running for
            // ever.
            Assert.InRange(fights, 0, 500);
        }
        Assert.InRange(XPvpController.actionGetRankS().player_rank, 1, 30);
    }

    [Fact]
    public void The_night_watch_pays_for_each_stage_and_goes_on_week_after_week()
    {
        XZombieController.actionOnFirst();
        for (int stage = 1; stage <= 51; stage++) XZombieController.actionPassStage(stage);
        string reward = XZombieController.actionStageReward(false, 51);
        Assert.Contains("经验,0,0,1000", XPlayerController.JoinRewardsStrs([reward]).Split('|'));
        // First place is index 0 and becomes 1. A player missing from the list gives -1, which
        // becomes 0 and fails.
        Assert.Equal(1, XZombieController.actionGetRanks()!.FindIndex(rank => rank.id == XStaticIdS.k_player_rank_id) + 1);

        HashSet<string> rules = [];
        for (int week = 0; week < 9; week++)
        {
            Assert.Equal(4, Data.corpse!.cur_entry_s.Count);
            rules.UnionWith(Data.corpse.cur_entry_s.Keys);
            // Nine days are more than a week, so each round passes the end of a season.
            Device.Now = Device.Now.AddDays(9);
            var ended = XZombieController.actionUpdateSeason();
            Assert.Equal(week == 0 ? 1 : 51, ended.rank);                                  // no place without a fight
        }
        // Nine weeks of four rules make 36 places, in which 18 different rules must turn up.
        Assert.Equal(18, rules.Count);
    }
}
