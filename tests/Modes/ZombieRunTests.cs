/*
 * Checks the rules of a zombie run: the reading of waves, skipped stages, perk picks, winning a
 * stage, the endless stage, soldier places, the fall of the base and the payment. StartRun
 * replaces the waves with a short text where a test needs known zombies, and bestStage decides
 * where the run begins. Tests then kill zombies or the base directly and let time pass, because
 * spawning, picks and the end of a run take several frames. The time scale is checked at the end
 * of many, since a pause or a pick that is not closed properly would leave the game stopped.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ZombieRunTests : ZombieTest
{
    [Fact]
    public void Waves_are_read_with_levels_and_delays()
    {
        // Bars part the waves and semicolons their entries. A number is the delay, and a zombie
        // has an optional level after its underscore: zz5_2,1 is one zz5 of level 2. The a_b_c
        // keeps its whole name and level 1, and the bar at the end adds no wave.
        var waves = ZombieWave.ParseAll("12;zz4,3;zz5_2,1|a_b_c,6;1;2.5,x,y|");
        Assert.Equal([12, 2.5f], waves.Select(wave => wave.latetime));
        Assert.Equal([new("zz4", 1, 3), new("zz5", 2, 1)], waves[0].zombies);
        Assert.Equal([new("a_b_c", 1, 6)], waves[1].zombies);
    }

    [Theory]
    [InlineData(10, 1, 1)]
    [InlineData(15, 11, 10)]
    [InlineData(16, 16, 15)]
    public void A_run_skips_known_stages_and_catches_up_on_their_picks(int best, int first, int picks)
    {
        SampleZombieRun.OpenLobby();
        Record.best_stage = best;
        var run = SampleZombieRun.Enter();
        // A set of screens, because the condition below is asked again and again while the same
        // pick is open. Each pick must count once.
        HashSet<XRouGeUi> seen = [];
        new AutoPlayer().PlayUntil(() =>
        {
            if (XRouGeUi.self != null) seen.Add(XRouGeUi.self);
            // The run counts as over until its opening picks are done, so this stops the player
            // when the fighting begins.
            return !run.isOver;
        });
        Assert.Equal((first, picks, 1f), (run.curStage, seen.Count, Time.Scale));
    }

    [Fact]
    public void A_troops_perk_is_offered_by_the_line_up_of_the_run()
    {
        (Data.GetBing("8")!.isShangZhen, Data.GetBing("22")!.isShangZhen) = (0, 1);
        // The campaign's line-up now has 22 but not 8, and the run's has 8 but not 22. Only a pick
        // that asks the run offers perk 23 alone.
        XZombieController.actionShangZhen(1, "8");
        StartRun();
        Assert.DoesNotContain("22", Run.LineUp());
        XRouGeUi.Open(3, 1, "23,1|38,1", step: 0, null, isevent: false);        // for troops 8 and 22
        game.Step();
        Assert.Equal([23], XRouGeUi.self!.rougeS);
    }

    [Fact]
    public void A_base_that_falls_in_the_frame_of_a_pause_ends_the_run_after_the_pause()
    {
        StartRun("1;zz1,20");
        Run.baseBuild!.SimDead();
        // This returns in the very frame in which the run lets go of its base, so the pause below
        // falls between the loss and the result.
        Hand.WaitUntil(() => Run.baseBuild == null);
        XZombieFightUi.instance!.Back();
        Hand.Wait(1);
        Hand.Tap("close");
        Hand.WaitUntil(() => XZombieJieSuanUi.self != null);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_stage_is_won_only_when_every_zombie_of_overlapping_waves_has_come_and_died()
    {
        // The second wave has no delay and comes while the first is still arriving. As zombies die
        // at once, the field is often empty before all 21 have come, and that must not win the
        // stage.
        StartRun("1;zz1,20|0;zz2,1");
        Hand.WaitUntil(() =>
        {
            // A copy is walked through, since a death may change the list.
            foreach (var zombie in Run.badManS.ToArray()) zombie.SimDead();
            return Run.curStage == 2;
        });
        Assert.Equal((21, 21, 2), (Run.StageTotalEnemy, Run.StageDeadEnemy, Record.best_stage));
        Assert.InRange(Run.curStageTime, 0, .1f);
    }

    [Fact]
    public void The_endless_stage_repeats_with_its_clock_running_and_keeps_the_best_time()
    {
        StartRun("3;zz1,1", bestStage: 51);
        Hand.WaitUntil(() => Run.badManS.Count > 0 && !Run.badManS[0].IsDead());
        Run.badManS[0].SimDead();
        game.Run(1);
        Assert.Equal(51, Run.curStage);
        // The zombie came after 3 seconds, so the best time is at least that. The clock ran on for
        // another second, which puts it about 1 ahead of the recorded time.
        Assert.InRange(Record.best_time, 3, Run.curStageTime - .9f);
        Assert.EndsWith("\n无尽", Hud.ui.level_text.Content);
        SampleZombieRun.Lose();
        // The clock has passed the time recorded at the win, so the loss raises the record to it.
        Assert.Equal(Run.curStageTime, Record.best_time);
        Assert.True(XZombieJieSuanUi.self!.ui.bestTime.ActiveInTree);
    }

    [Fact]
    public void Soldiers_fill_both_sides_evenly_and_one_too_many_is_not_counted()
    {
        StartRun();
        // Eleven are sent where ten have room, so the last must be dropped without being counted.
        Hud.GoBing(Tables.GetSbingzhongTable("21")!, 11, 0);
        Hand.WaitUntil(() => Run.goodManS.Count == 4);
        // Places 0 to 4 are on the left and 5 to 9 on the right. The first four take two on each
        // side.
        Assert.Equal([0, 1, 5, 6], Run.goodManS.Cast<XZombieFightObject>().Select(soldier => soldier.posIdx).Order());
        game.Run(10);
        Assert.Equal((10, 10), (Run.goodManS.Count, Hud.cur_go_bing_num));

        Node[] marks = [.. Run.mn.soldierPosesL, .. Run.mn.soldierPosesR];
        var soldiers = Run.goodManS.Cast<XZombieFightObject>().ToList();
        Assert.All(soldiers, soldier => Assert.InRange(Vector3.Distance(soldier.Node.Position, marks[soldier.posIdx].Position), 0, .1f));
        soldiers.Single(soldier => soldier.posIdx == 6).SimDead();
        // Place 6 is the second on the right, hence index 1 there. The next soldier must fill this
        // gap.
        Assert.Equal((1, 9), (Run.goodManPosREmptyIdx, Hud.cur_go_bing_num));
        Assert.Equal(6, Soldier().posIdx);
    }

    [Fact]
    public void The_fall_of_the_base_cancels_what_is_due_and_pays_once()
    {
        StartRun("2;zz1,30|3;zz1,30", bestStage: 12);
        long money = Player.money;
        Run.baseBuild!.SimDead();
        game.Run(1.8f);
        // Three are sent shortly before the end sets in. One arrives in time, and the other two
        // must be cancelled.
        Hud.GoBing(Tables.GetSbingzhongTable("21")!, 3, 0);
        Hand.WaitUntil(() => Run.isOverIng);
        int zombies = Run.StageTotalEnemy;
        // Long enough for the second wave and the remaining soldiers to come if they were still
        // due.
        game.Run(8);
        Assert.Equal((1, 1, zombies, 1f), (Run.goodManS.Count, Hud.cur_go_bing_num, Run.StageTotalEnemy, Time.Scale));

        // A best stage of 12 starts the run at 11. It pays the wins of the ten skipped stages and
        // the loss of the eleventh, of which only the money is added up.
        long earned = Enumerable.Range(1, 10).Select(stage => Tables.GetZombieStageTable($"{stage}")!.win_reward)
            .Append(Tables.GetZombieStageTable("11")!.lose_reward).SelectMany(Reward.ParseAll)
            .Where(reward => reward.Type == XStaticTypeS.k_t_money).Sum(reward => reward.Count);
        game.Tap("ok");
        Hand.WaitUntil(() => XZombieMainUi.self != null);
        Assert.Equal((money + earned, 1, 0), (Player.money, Record.ticket, Data.zombieRunAverageLv));
    }

    [Fact]
    public void Giving_up_pays_nothing_and_leaves_the_campaign_playable()
    {
        StartRun("0;zz1,5", bestStage: 12);
        long money = Player.money;
        SampleBattle.GiveUp();
        game.Run(1);
        Assert.Equal(money, Player.money);
        TapAndWait("baktBtn");
        XMainUi.Show(XMainUi.guanka);
        game.Run(1);
        SampleBattle.Start();
        // Soldiers on the field after five seconds show that the campaign's own screen and clock
        // work again.
        new AutoPlayer().Play(5);
        Assert.NotEmpty(XGame.instance!.goodManS);
    }

    [Fact]
    public void An_empty_line_up_still_has_a_base_and_the_zombies_bring_it_down()
    {
        Record.bings_zhenrong[0] = "";
        StartRun("0;zz1_10,4;zz2_10,4;zz3_10,2;zz6_10,2");
        // With no troops to take a level from, the base falls back to level 1.
        Assert.Equal(1, Run.baseBuild!.lv);
        Hand.WaitUntil(() => XZombieJieSuanUi.self != null, 90);
    }

    [Fact]
    public void A_pick_with_nothing_left_to_offer_closes_by_itself()
    {
        StartRun("0;zz1,1");
        var next = Tables.GetZombieStageTable("2")!;
        (next.num, next.rouge_id_weight_s) = (1, "19,1");
        // Three levels exhaust perk 19, the only one that stage 2 can offer, so its pick opens
        // with nothing to show. The table is changed while stage 1 still runs.
        for (int lv = 0; lv < 3; lv++) Run.rouGe.AddRouGe(19);
        game.Run(2);
        Run.badManS[0].SimDead();
        game.Run(1);
        Assert.Equal((2, false, 1f), (Run.curStage, Run.isOverOrIng, Time.Scale));
    }

    [Fact]
    public void Perks_bounties_and_won_items_reach_the_zombie_hud()
    {
        StartRun();
        // Energy is set to a known value before the perks, so that the gain can be read off: 200
        // from them and the killed zombie's own bounty.
        int energy = Hud.cur_game_tili = 100;
        Run.rouGe.AddRouGe(XStaticIdS.k_rouge_id_nenglianghuifu);
        Run.rouGe.AddRouGe(XStaticIdS.k_rouge_id_renkoukuozhang);
        Run.rouGe.AddRouGe(XStaticIdS.k_rouge_id_xunhangdaodan);
        // One item comes from this call and one from the perks, which makes two.
        Hud.ActionAddOneItemRandom(needAnim: true);
        var zombie = Arena.Kill(Zombie("zz1"));
        Assert.Equal((energy + 200 + zombie.sdata.dead_tili, 10, 2), (Hud.cur_game_tili, Hud.k_good_man_max_num, Hud.item_ids.Values.Sum()));
    }
}
