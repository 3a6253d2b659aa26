/*
 * Checks the weekly zombie mode: its saved record, the change of season, the rivals and tickets,
 * the stage rewards and its own line-up. XZombieController works on the XZombie record in
 * Data.corpse, and time passes only as the tests move Device.Now. The update calls then compare
 * that time with what the record holds, so a test first moves the clock and then calls them.
 */
using System.Globalization;

namespace Convoy.Tests;

public sealed class ZombieTests : PlayerTest
{
    /// <summary>
    /// Taken after the constructor's Begin. Tests that load again read Data.corpse instead, as this
    /// reference may then be out of date.
    /// </summary>
    readonly XZombie week;

    public ZombieTests()
    {
        Lay(Troop("21"), Troop("8"), Troop("114"));
        // The two weeks point at each other, so the seasons go round. The id "none" has no entry
        // row and must not spoil its neighbours.
        Lay(new SZombieWeekTable { id = "w2", next_week_id = "w10", entry_ids = "b1" },
            new SZombieWeekTable { id = "w10", next_week_id = "w2", entry_ids = "z1,none,b2" });
        Lay(new SZombieEntryTable { id = "b1", values = "1" }, new SZombieEntryTable { id = "b2", values = "20,0.5" },
            new SZombieEntryTable { id = "z1", values = "3" });
        // Each range is one wide and yields its lower end, which keeps the random draws
        // predictable: r1 restarts at stage 7 with time 10, r2 at stage 2.
        Lay(new SZombieEnemyTable { id = "r1", stage = 49, time = 100, stage_limit_min = 7, stage_limit_max = 8, stage_refrsh_min = 3,
            stage_refrsh_max = 4, time_refrsh_min = 10, time_refrsh_max = 11 },
            new SZombieEnemyTable { id = "r2", stage = 5, stage_limit_min = 2, stage_limit_max = 3, stage_refrsh_min = 1, stage_refrsh_max = 2 });
        Lay([.. Enumerable.Range(1, 5).Select(stage =>
            new SZombieStageTable { id = $"{stage}", win_reward = $"w{stage}", stage_initially = $"f{stage}", lose_reward = $"l{stage}" })]);
        Begin();
        week = Data.corpse!;
    }

    /// <summary>
    /// With the same icon on all troops, a rival's face does not depend on which troop is drawn.
    /// </summary>
    static SBingZhongTable Troop(string id) => new() { id = id, type = 1, defaultlv = 1, medium_icon = "face" };

    static string Ranks => string.Join(' ', XZombieController.actionGetRanks()!.Select(rank => $"{rank.id}:{rank.stage}"));

    [Fact]
    public void The_record_keeps_all_its_fields()
    {
        XZombieController.actionCreateCorpse();
        Assert.Equal("0|0|0|0|2|2||1730764800|1736467200||0|0|2|r1|100|49|face|r2|0|5|face|||0|0", Saved("zombie"));
        // Most fields differ from those of a new record, so one that is lost or misplaced in
        // loading or saving shows up.
        string full = "1|61.25|50|12|1|0|w10|10|2000000000|1,2|30|40|1|r1|5.5|20|face|0,1|21,|4|1";
        XSave.instance.SetString("zombie", full);
        Begin();
        Assert.Equal(0.5f, XZombieController.GetEntryValue("b2", 1));
        Restart();
        Assert.Equal(full, Saved("zombie"));

        // A save of this version has its zombie record replaced by a fresh one: the first-visit
        // sign is 0 again and both rivals are back.
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value_0_0_1;
        Begin();
        Assert.Equal((0, 2), (Data.corpse!.isfirst_sign, Data.corpse.zombie_enemies.Count));
    }

    /// <summary>
    /// The end is Monday 00:00 plus (8 - zone) hours: 08:00 for zone 0 and 13:00 for zone -5. A
    /// week begun on Monday lasts seven days, and one begun on Sunday the 10th ends on the 18th,
    /// not the 11th.
    /// </summary>
    [Theory]
    [InlineData("2024-03-12 15:00", 8, "2024-03-18 00:00")]                  // Tuesday
    [InlineData("2024-03-12 15:00", 0, "2024-03-18 08:00")]
    [InlineData("2024-03-11 00:00", 8, "2024-03-18 00:00")]                  // Monday
    [InlineData("2024-03-16 23:00", -5, "2024-03-18 13:00")]                 // Saturday
    [InlineData("2024-03-10 08:00", 8, "2024-03-18 00:00")]                  // Sunday
    public void A_week_ends_on_a_Monday(string begin, int zone, string end)
    {
        Device.Zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(zone), "test", "test");
        Assert.Equal(Stamp(end), XZombieController.actionGetNextMondayMidnightTimestamp(Stamp(begin)));

        static int Stamp(string time) => (int)(DateTime.Parse(time, CultureInfo.InvariantCulture) - DateTime.UnixEpoch).TotalSeconds;
    }

    [Fact]
    public void A_finished_week_reports_the_rank_and_the_next_starts_fresh()
    {
        Assert.Equal("", week.entry_week_id);
        XZombieController.actionOnFirst();
        Assert.Equal("w10", week.entry_week_id);                             // the first one as text
        // Index 2 lies past the two values of b2 and gives 0.
        Assert.Equal((20, 3, 0),
            (XZombieController.GetEntryValue("b2", 0), XZombieController.GetEntryValue("z1", 0), XZombieController.GetEntryValue("b2", 2)));
        Assert.Equal(0, XZombieController.GetEntryValueZombieGame("b2", 0));
        XMainGame.instance.curGameType = XStaticTypeS.k_game_type_zombie;
        Assert.Equal(20, XZombieController.GetEntryValueZombieGame("b2", 0));

        XZombieController.actionPlayGame();
        // A stage of 52 is not recorded, and a later 5 does not lower the best of 6.
        XZombieController.actionPassStage(52);
        Assert.Equal(0, week.best_stage);
        XZombieController.actionPassStage(6);
        XZombieController.actionPassStage(5);
        Assert.Equal(0, XZombieController.actionGetStageAward("1"));
        Assert.Equal(-1, XZombieController.actionGetStageAward("1"));
        Assert.Equal("r1:49 player_rank:6 r2:5", Ranks);
        Assert.Equal(-1, XZombieController.actionUpdateSeason().ret);

        Device.Now = Device.Now.AddDays(9);
        // The 2 is the player's place in the ranking above, between r1 and r2. The report comes
        // once, and the next call is refused.
        Assert.Equal(new(0, 2, 1), XZombieController.actionUpdateSeason());
        Assert.Equal(-1, XZombieController.actionUpdateSeason().ret);
        Assert.Equal("w2", week.entry_week_id);
        Assert.Equal("r1:7 r2:2 player_rank:0", Ranks);
        Assert.Equal((0, 0, 10f), (week.getted_stage_award.Count, week.saiji_enter_fight, week.zombie_enemies.Single(rival => rival.id == "r1").best_time));
        Begin();
        Assert.Equal(0, Data.corpse!.best_stage);                            // also for a game that ended right after it
    }

    [Fact]
    public void Rivals_advance_hourly_and_tickets_refill_daily()
    {
        Assert.Equal(-1, XZombieController.actionUpdateFreeRes());           // not before the first visit
        XZombieController.actionOnFirst();
        // Two tickets and two ad tickets make four games, and the fifth is refused.
        Assert.Equal([0, 0, 0, 0, -1], Enumerable.Range(0, 5).Select(_ => XZombieController.actionPlayGame()));
        Assert.Equal((0, 0), (week.ticket, week.ticket_ad));

        Device.Now = Device.Now.AddSeconds(XTime.one_hour + 1);
        // The answer is about the tickets, which are not due yet, but the rivals still advance.
        // The second call adds nothing within the same hour.
        Assert.Equal(-1, XZombieController.actionUpdateFreeRes());
        XZombieController.actionUpdateFreeRes();
        // r1 would go from 49 to 52 but stops at 50, and r2 goes from 5 to 6.
        Assert.Equal("r1:50 r2:6 player_rank:0", Ranks);
        Assert.Equal(110, week.zombie_enemies.Single(rival => rival.id == "r1").best_time);

        week.best_stage = 50;                                                // equal at the top: the time decides
        // The longer time ranks higher: 111 beats the 110 of r1, and the later 90 does not replace
        // it.
        XZombieController.actionStageTime(111);
        XZombieController.actionStageTime(90);
        Assert.Equal("player_rank:50 r1:50 r2:6", Ranks);
        Assert.Equal((111f, 0f), (week.best_time, week.last_best_time));

        Device.Now = Device.Now.AddDays(1);
        Assert.Equal(0, XZombieController.actionUpdateFreeRes());
        Assert.Equal((2, 2), (week.ticket, week.ticket_ad));
    }

    [Fact]
    public void A_run_earns_all_cleared_stages_and_the_new_ones_twice()
    {
        week.pass_stage = 1;
        // Stage 1 was passed before and pays only w1, while stages 2 and 3 are new and add f2 and
        // f3.
        Assert.Equal("w1|w2|f2|w3|f3", XZombieController.actionStageReward(isWin: true, 3));
        Assert.Equal("w1|w2|l3", XZombieController.actionStageReward(isWin: false, 3));
        // The loss on stage 3 leaves 2 as the last passed stage, which is why the next win pays f3
        // again.
        Assert.Equal(2, week.pass_stage);
        Assert.Equal("w1|w2|w3|f3|w4|f4", XZombieController.actionStageReward(isWin: true, 4));
        Assert.Equal("|l1", XZombieController.actionStageReward(isWin: false, 1));
    }

    [Fact]
    public void The_main_line_up_is_the_default_without_the_summoning_troop()
    {
        XBingController.actionUnlockShangzhenNumLimit(3);
        foreach (string id in new[] { "114", "8" })
        {
            XBingController.actionUnlock(id);
            XBingController.actionActivate(id, isForce: true);
            XBingController.actionShangZhen(id);
        }
        // 114 is left out, and the others keep their slot numbers, so slot 1 stays free.
        Assert.Equal("0,2|21,8", XStrDict.WriteKv(XZombieController.GetShangZhenBingS()!));
        Assert.Equal(0, XZombieController.actionXieXia(0));
        Assert.Equal(-1, XZombieController.actionXieXia(2));
        // The emptied slot stays in the record with an empty id. The list returned further down
        // holds only filled slots.
        Assert.Equal("0,2|,8", XStrDict.WriteKv(week.bings_zhenrong));
        Assert.Equal(0, XZombieController.actionShangZhen(1, "21"));
        Assert.Equal("2,1|8,21", XStrDict.WriteKv(XZombieController.GetShangZhenBingS()!));
    }

    /// <summary>
    /// Halves round to the even number: 3.5 gives 4, and so does 4.5. A mean of 4 does not
    /// strengthen the zombies yet.
    /// </summary>
    [Theory]
    [InlineData(3, 4, 4, 1)]
    [InlineData(4, 5, 4, 1)]
    [InlineData(6, 6, 6, 1.4616f)]
    [InlineData(10, 10, 10, 2.1594607f)]
    public void Zombies_get_stronger_with_the_line_up(int one, int other, int mean, float factor)
    {
        XZombieController.actionShangZhen(1, "8");
        (Data.GetBing("21")!.lv, Data.GetBing("8")!.lv) = (one, other);
        Assert.Equal(mean, XZombieController.GetZhenRongAverageLv());
        // Outside a battle the factor is 1 whatever the levels are. It applies only once the
        // battle components exist.
        Assert.Equal(1, XZombieController.GetIntensityPlus());
        new Node("battle").Add<XGameZombieMono>().Node.Add<XGameZombie>();
        Assert.Equal(factor, XZombieController.GetIntensityPlus(), 1e-5f);
    }
}
