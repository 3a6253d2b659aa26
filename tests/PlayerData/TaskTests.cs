/*
 * Checks the task system: how daily, weekly and achievement tasks are drawn, counted, finished,
 * paid, renewed and restored. Each test lays its task tables first and then calls Init on
 * XTaskManager, because the tasks are drawn or loaded from the tables at that point. Progress
 * comes from events, sent through Do or the XGameTask reports, or from looking at the player's
 * state. Shown, Counts and Done turn the result into short texts and lists, and the clock is moved
 * by hand through Device.Now.
 */
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Tests;

public sealed class TaskTests : PlayerTest
{
    /// <summary>
    /// The order matters: a type's id is its position plus 1, and the positions 9 to 16 must hold
    /// the types that look at the player's state.
    /// </summary>
    static readonly string[] types =
    [
        t_win, t_upgrade_soldier, t_use_qiyou, t_win_no_item, t_win_no_attack_ability, t_kill_by_soldier, t_kill_no_soldier, t_use_vehicle,
        t_win_by_types_soldier,
        t_pass_stage, t_pass_chapter, t_upgrade_player_tolv, t_upgrade_soldier_tolv, t_get_quality_soldier, t_upgrade_any_quality_soldier,
        t_done_day_task, t_upgrade_item_tolv,
        t_destroy_building, t_destroy_base, t_destroy_base_full_soldier, t_kill_by_carb, t_kill_by_any_vehicle, t_kill_by_vehicle,
        t_kill_enemy, t_kill_smoke, t_kill_by_damage,
    ];

    public TaskTests()
    {
        Lay(new SBingZhongTable { id = "21", type = 1, defaultlv = 1, quality = 1 }, new() { id = "8", type = 1, defaultlv = 1, quality = 2 });
        Lay(new SItemTable { id = "i1", unlocklv = 1 }, new() { id = "i3", unlocklv = 1 });
        // Three stages of one section each, so three passed sections end the campaign.
        Lay(new SChapterTable { index = 1, stage_num = 2 }, new() { index = 2, stage_num = 1 });
        Lay(new SStageTable { id = "1_1" }, new() { id = "1_2" }, new() { id = "2_1" });
        Lay(new SSectionTable { id = "1_1_1" }, new() { id = "1_2_1" }, new() { id = "2_1_1" });
        // condis_type 0 marks tasks that look at the state, 1 those that count events. condis_num
        // 1 means that one value stands before the count: "21,2" asks for troop 21, twice.
        Lay([.. types.Select((type, i) => new STaskTypeTable
        {
            id = i + 1, type = type, condis_type = i is >= 9 and <= 16 ? 0 : 1,
                condis_num = type is t_upgrade_soldier or t_win_no_item or t_kill_by_soldier or t_kill_no_soldier
                or t_win_by_types_soldier or t_destroy_building or t_kill_by_vehicle or t_kill_by_damage ? 1 : 0,
        })]);
        Begin();
    }

    static XTaskManager Tasks => XTaskManager.instance;

    /// <summary>
    /// The chain is the number before the underscore, and next is the number after it: 3_1 with
    /// next 2 leads to 3_2.
    /// </summary>
    static STaskTable Task(string id, string tag, string type, string condis, int next = 0, int sp = 0, string reward = "") => new()
    {
        id = id, tag = tag, chain_id = int.Parse(id.Split('_')[0]), next = next, sp = sp, type = Array.IndexOf(types, type) + 1,
        condis = condis, reward = reward,
    };

    /// <summary>A day with a chain of three steps and four single tasks, all for victories.</summary>
    static IEnumerable<STaskTable> Day =>
        Enumerable.Range(1, 4).Select(i => Task($"0_{i}", "daily", t_win, "1", reward: "金钱,0,0,10"))
            .Concat([Task("3_1", "daily", t_win, "1", next: 2, sp: 1), Task("3_2", "daily", t_win, "1", next: 3), Task("3_3", "daily", t_win, "9")]);

    /// <summary>Lays achievements of one type each and starts.</summary>
    static void Achieve(params (string type, string condis)[] asked)
    {
        // Numbers start at 10 because Counts and Done sort the ids as text. There 0_9 would come
        // after 0_10, and the results would no longer stand in the order asked.
        Lay([.. asked.Select((task, i) => Task($"0_{i + 10}", "achievement", task.type, task.condis))]);
        Tasks.Init();
    }

    static void Do(string type, params string[] values) => Tasks.do_task(type, false, "", false, [.. values]);
    /// <summary>
    /// Keeps the order of the screen: finished tasks first, then those under way, then the paid
    /// ones.
    /// </summary>
    static string Shown(string tag) => string.Join(' ', Tasks.get_randsome_tasks(tag, true)!.Select(id => $"{id}:{Tasks.get_randsome_states(tag)![id]}"));
    static IEnumerable<long> Counts => Tasks.get_randsome_curcounts("achievement")!.OrderBy(task => task.Key).Select(task => task.Value);
    /// <summary>
    /// True only for a finished task whose reward is still waiting; a paid one reads as false.
    /// </summary>
    static IEnumerable<bool> Done => Tasks.get_randsome_states("achievement")!.OrderBy(task => task.Key).Select(task => task.Value == TASKSTATE.FIN);

    [Fact]
    public void A_task_counts_only_what_it_asks_for()
    {
        Achieve((t_upgrade_soldier, "21,2"), (t_upgrade_soldier, "8"), (t_use_qiyou, "50"), (t_win, "3"));
        Do(t_upgrade_soldier, "21", "1");
        // An event with too few or too many values is ignored, here and in the next call, so the
        // first task stays at 1.
        Do(t_upgrade_soldier, "1");
        Do(t_upgrade_soldier, "21", "21", "1");
        Do(t_use_qiyou, "30");
        Assert.Equal([1, 0, 30, 0], Counts);
        Do(t_upgrade_soldier, "8", "1");
        Do(t_use_qiyou, "30");
        // 30 and 30 make 60, more than the 50 asked for. The task is finished then, and this third
        // event adds nothing.
        Do(t_use_qiyou, "30");
        Assert.Equal([1, 1, 60, 0], Counts);
        Assert.Equal([false, true, true, false], Done);
        // Init reads the saved progress and must neither lose nor double it.
        Tasks.Init();                                                        // the next start
        Assert.Equal([1, 1, 60, 0], Counts);
        Assert.Equal("0_11:FIN 0_12:FIN 0_10:DOING 0_13:DOING", Shown("achievement"));
    }

    [Fact]
    public void Other_tasks_look_at_what_the_player_has()
    {
        // The expected values below follow the order of these nine tasks.
        Achieve((t_pass_stage, "1_1"), (t_pass_stage, "2_1"), (t_pass_chapter, "2"), (t_upgrade_player_tolv, "2"), (t_upgrade_soldier_tolv, "21,3"),
            (t_get_quality_soldier, "2,1"), (t_upgrade_any_quality_soldier, "1,3"), (t_upgrade_item_tolv, "i1,2"), (t_done_day_task, "7,1"));
        Assert.Equal([0, 0, 0, 1, 1, 0, 1, 1, 0], Counts);
        Assert.DoesNotContain(true, Done);

        XChapterController.actionPassSection();
        Assert.DoesNotContain(true, Done);                                   // looked at a moment ago
        XBingController.actionUnlock("8");
        XBingController.actionActivate("8", isForce: true);
        Data.GetBing("21")!.lv = 5;
        (Data.GetItem("i1")!.lv, Data.player!.lv) = (2, 2);
        Assert.Equal([1, 1, 0, 2, 5, 1, 0, 2, 0], Counts);                   // at once; a troop above the asked level is not shown
        // States are examined again after 500 milliseconds, while the counts are read afresh each
        // time. One millisecond more is enough to finish the tasks.
        Device.Now = Device.Now.AddMilliseconds(501);
        Assert.Equal([true, false, false, true, true, true, true, true, false], Done);
        XChapterController.actionPassSection();
        XChapterController.actionPassSection();                              // the end of the campaign
        Device.Now = Device.Now.AddHours(-1);                                // a clock that was set back holds nothing up
        // The three campaign tasks must be done although the time since the last look is now
        // negative.
        Assert.Equal([true, true, true], Done.Take(3));
    }

    [Fact]
    public void A_finished_task_pays_once_and_leads_its_chain_on()
    {
        Lay(Task("1_1", "achievement", t_win, "1", next: 2, sp: 1, reward: "金钱,0,0,5"), Task("1_2", "achievement", t_win, "1", next: 3),
            Task("1_3", "achievement", t_win, "9"), Task("0_1", "achievement", t_win, "9"));
        Tasks.Init();
        Assert.Equal("0_1:DOING 1_1:DOING", Shown("achievement"));
        Assert.False(Tasks.dofin_task_randsome("achievement", "1_1").fin_and_getreward);
        Do(t_win, "1");
        // The answer carries the id of the next step, which takes the place of the paid one.
        Assert.Equal(new(true, "1_2"), Tasks.dofin_task_randsome("achievement", "1_1"));
        Assert.False(Tasks.dofin_task_randsome("achievement", "1_1").fin_and_getreward);
        Assert.Equal(5, Data.player!.money);
        Assert.Equal("1_2:FIN 0_1:DOING", Shown("achievement"));             // it has counted all the time
        Tasks.Init();
        Assert.Equal(new(true, "1_3"), Tasks.dofin_task_randsome("achievement", "1_2"));
        Assert.Equal("1|1_3", Saved("achievementtchain_s"));
        // The record of the chains is damaged on purpose. The chain must still stand at 1_3 and
        // not begin again, so that no step can be paid twice.
        XSave.instance.SetString("achievementtchain_s", "?");
        Tasks.Init();
        Assert.Equal("0_1:DOING 1_3:DOING", Shown("achievement"));
        // An id from another set and an unknown tag are both answered with false and not with an
        // exception.
        Assert.Equal((false, false),
            (Tasks.dofin_task_randsome("daily", "1_3").fin_and_getreward, Tasks.dofin_task_randsome("monthly", "1_3").fin_and_getreward));
    }

    [Fact]
    public void A_day_shows_five_tasks_and_the_next_one_brings_others()
    {
        Lay([.. Day]);
        Tasks.Init();
        Tasks.randsome_check_fresh("daily");
        Assert.Equal("0_1:DOING 0_2:DOING 0_3:DOING 0_4:DOING 3_1:DOING", Shown("daily"));
        // One victory finishes the five shown tasks and also the hidden 3_2, but not 3_3, which
        // needs nine.
        Do(t_win, "1");
        // The ids are copied first because each claim changes the list that is being walked
        // through.
        foreach (string id in Tasks.get_randsome_tasks("daily", true)!.ToList()) Assert.True(Tasks.dofin_task_randsome("daily", id).fin_and_getreward);
        Assert.Equal("3_2:FIN 0_1:GETTED 0_2:GETTED 0_3:GETTED 0_4:GETTED", Shown("daily"));
        // Four single tasks pay 10 each; the step of the chain pays nothing.
        Assert.Equal((40, 0), (Data.player!.money, Tasks.GetDailyFinCount()));
        Tasks.liji_fin_task_randsome("daily", "3_3");
        Assert.True(Tasks.dofin_task_randsome("daily", "3_2").fin_and_getreward && Tasks.dofin_task_randsome("daily", "3_3").fin_and_getreward);
        Assert.Equal(2, Tasks.GetDailyFinCount());
        Assert.Contains("3_3:GETTED", Shown("daily"));

        // The last second of the day must still show the old tasks; one second later they are
        // replaced.
        Device.Now = Device.Now.Date.AddDays(1).AddSeconds(-1);
        Tasks.randsome_check_fresh("daily");
        Assert.Contains("GETTED", Shown("daily"));
        Device.Now = Device.Now.AddSeconds(1);
        Tasks.Init();                                                        // also between two runs of the game
        Assert.Equal("0_1:DOING 0_2:DOING 0_3:DOING 0_4:DOING 3_1:DOING", Shown("daily"));
        // The new day takes the tasks away but not this count, which belongs to the week.
        Assert.Equal(2, Tasks.GetDailyFinCount());
        Device.Now = Device.Now.AddDays(7);                                  // the first week began on a Sunday and ends on the Monday after the next
        Tasks.randsome_check_fresh("daily");
        Assert.Equal(0, Tasks.GetDailyFinCount());
    }

    [Fact]
    public void A_week_that_begins_just_before_midnight_still_ends_on_Monday()
    {
        Lay([.. Day]);
        Device.Now = new(2024, 3, 16, 23, 59, 55);                           // a Saturday
        Tasks.Init();
        // The clock passes into Sunday, so the day is renewed while the week is still the one
        // begun on Saturday. Taking Sunday as its start would move the end to the Monday after the
        // next.
        Device.Now = Device.Now.AddMinutes(1);
        for (int frame = 0; frame < 2; frame++) Tasks.randsome_check_fresh("daily");
        // The ids are copied because finishing and paying change the states they are read from.
        string[] day = [.. Tasks.get_randsome_states("daily")!.Keys];
        foreach (string id in day) Tasks.liji_fin_task_randsome("daily", id);
        foreach (string id in day) Tasks.dofin_task_randsome("daily", id);
        Assert.True(Tasks.GetDailyFinCount() > 0);
        // Midnight at the start of Monday is already the new week.
        Device.Now = new(2024, 3, 18);
        Tasks.randsome_check_fresh("daily");
        Assert.Equal(0, Tasks.GetDailyFinCount());
    }

    /// <summary>
    /// A week aims at six tasks and the fixed ones go first: 2 leave room for 4 others, 7 leave
    /// none. With 2 fixed and only 3 others the six cannot be filled, and nothing is shown at all.
    /// </summary>
    [Theory]
    [InlineData(2, 8, 6)]                                                    // two fixed ones, four of eight
    [InlineData(7, 3, 7)]
    [InlineData(2, 3, 0)]                                                    // too few to draw from
    public void A_week_has_its_fixed_tasks_and_others(int always, int others, int shown)
    {
        Lay([.. Enumerable.Range(0, always + others).Select(i => Task($"0_{i}", "weekly", t_win, "1", sp: i < always ? 1 : 0))]);
        Tasks.Init();
        var tasks = Tasks.get_randsome_tasks("weekly", false)!;
        // The ids read 0_n, so the part from index 2 on is the number, and the numbers below
        // always are the fixed tasks.
        Assert.Equal((shown, shown == 0 ? 0 : always), (tasks.Count, tasks.Count(id => int.Parse(id[2..]) < always)));
        Do(t_win, "1");
        // The last second of Sunday keeps the finished tasks, and Monday brings unfinished ones.
        // In the case without tasks both checks hold on an empty text.
        Device.Now = new(2024, 3, 17, 23, 59, 59);
        Tasks.randsome_check_fresh("weekly");
        Assert.DoesNotContain("DOING", Shown("weekly"));
        Device.Now = Device.Now.AddSeconds(1);
        Tasks.randsome_check_fresh("weekly");
        Assert.DoesNotContain("FIN", Shown("weekly"));
    }

    [Fact]
    public void A_victory_reports_what_the_player_did_not_use()
    {
        Achieve((t_win, "9"), (t_win_no_attack_ability, "9"), (t_win_no_item, "i1,9"), (t_win_no_item, "i3,9"),
            (t_win_by_types_soldier, "1,9"), (t_win_by_types_soldier, "2,9"), (t_use_vehicle, "9"));
        XGameTask.on_use_item("i3");
        XGameTask.on_win(false);
        // Item i3 was used, so only its own task stays at 0. It does not count as an attack
        // ability.
        Assert.Equal([1, 1, 1, 0, 1, 0, 0], Counts);
        XGameTask.on_use_item("i1");
        XGameTask.on_win(false);
        // Used items add up until the next section starts: i1 now blocks its own task and the one
        // without attack abilities, and i3 still blocks its own.
        Assert.Equal([2, 1, 1, 0, 2, 0, 0], Counts);
        // The start of a section clears the used items, and all the tasks for unused ones count
        // again.
        XGameTask.on_start_section();
        XGameTask.on_win(false);
        Assert.Equal([3, 2, 2, 1, 3, 0, 0], Counts);
    }

    /// <summary>
    /// The digits follow the first seven tasks below. Vehicle 2 counts for t_kill_by_carb but not
    /// for t_kill_by_any_vehicle; with 24 it is the other way round.
    /// </summary>
    [Theory]
    [InlineData("21", "", false, "1 0 1 0 0 0 1")]
    [InlineData("", "2", true, "1 1 0 1 0 0 1")]                             // the base car
    [InlineData("", "24", false, "1 0 0 0 1 1 1")]
    [InlineData("", "", false, "1 0 0 0 0 0 1")]                             // a building
    public void A_kill_is_reported_with_its_killer(string troop, string vehicle, bool smoke, string counts)
    {
        Achieve((t_kill_enemy, "9"), (t_kill_smoke, "9"), (t_kill_by_soldier, "21,9"), (t_kill_by_carb, "9"), (t_kill_by_any_vehicle, "9"),
            (t_kill_by_vehicle, "24,9"), (t_kill_by_damage, "爆炸,9"),
            (t_kill_no_soldier, "21,9"), (t_kill_no_soldier, "8,9"));
        XGameTask.on_kill_bing("10", troop, vehicle, "爆炸", smoke);
        Assert.Equal(counts + " 0 0", string.Join(' ', Counts));              // 21 is in the line-up, and nobody has 8
        XBingController.actionUnlock("8");
        XBingController.actionActivate("8", isForce: true);
        XGameTask.on_kill_bing("10", troop, vehicle, "爆炸", smoke);
        // Now that the player has troop 8, a kill in which it takes no part counts for its task;
        // 21 still gets nothing.
        Assert.Equal([0, 1], Counts.TakeLast(2));
    }

    [Fact]
    public void The_enemy_s_main_base_is_more_than_a_building()
    {
        Achieve((t_destroy_building, "1,9"), (t_destroy_building, "3,9"), (t_destroy_base, "9"), (t_destroy_base_full_soldier, "9"));
        // The flag alone does nothing here: building 3 is not the base, so just its own task
        // counts.
        XGameTask.on_kill_jianzhu("3", true);
        XGameTask.on_kill_jianzhu("1", false);
        Assert.Equal([1, 1, 1, 0], Counts);
        // Building 1 counts twice, as a building and as the base, and with the flag set also for
        // t_destroy_base_full_soldier.
        XGameTask.on_kill_jianzhu("1", true);
        Assert.Equal([2, 1, 2, 1], Counts);
    }

    [Fact]
    public void Finishing_at_once_moves_the_chain_and_can_pay_at_once()
    {
        Lay([.. Day, Task("1_1", "achievement", t_win, "7", next: 2, sp: 1, reward: "金钱,0,0,5"), Task("1_2", "achievement", t_win, "9")]);
        Tasks.Init();
        // Finishing at once takes the chain to 3_2 without a separate claim.
        Assert.True(Tasks.liji_fin_task_randsome("daily", "3_1"));
        Assert.EndsWith("0_4:DOING 3_2:DOING", Shown("daily"));
        // This call finishes and pays in one step, although none of the seven victories was won.
        Assert.True(Tasks.liji_getreward_randsome("achievement", "1_1").fin_and_getreward);
        Assert.False(Tasks.liji_getreward_randsome("achievement", "3_2").fin_and_getreward);
        Assert.Equal((5, "1_2:DOING", 9), (Data.player!.money, Shown("achievement"), Tasks.get_randsome_needcounts("achievement")!["1_2"]));
        // The new place in the chain is saved at once. The time of renewal stays 0 for
        // achievements.
        Assert.Equal(("1|1_2", "0"), (Saved("achievementtchain_s"), Saved("achievementtfresh_timestamp")));
    }

    [Fact]
    public void Stored_tasks_that_wait_or_have_an_error_never_count()
    {
        Lay(Task("0_1", "weekly", t_win, "1"), Task("0_2", "weekly", t_win, "1"), Task("0_3", "weekly", t_win, "1"));
        // The numbers after the bar are states: 0 waits, -1 is an error, 1 is under way. A victory
        // may turn only the last into 2, finished, and the task with the error is not shown.
        XSave.instance.SetString("weeklytstate", "0_1,0_2,0_3|0,-1,1");
        // A time of renewal far in the future keeps Init from replacing the stored tasks with new
        // ones.
        XSave.instance.SetInt("weeklytfresh_timestamp", int.MaxValue);
        Tasks.Init();
        Do(t_win, "1");
        Assert.Equal("0_3:FIN 0_1:WAIT", Shown("weekly"));
        Assert.Equal("0_1,0_2,0_3|0,-1,2", Saved("weeklytstate"));
    }

    /// <summary>
    /// One record is empty, the other has as many states as ids, but none of its ids is in the
    /// table.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("0_300_6,005,,_4|2,2,2,2")]
    public void A_day_whose_stored_tasks_are_damaged_gets_new_ones_at_once(string stored)
    {
        Lay([.. Day]);
        XSave.instance.SetString("dailytstate", stored);
        // Both times lie far ahead, so the new tasks can only come from the check of the stored
        // ones and not from a change of day.
        XSave.instance.SetInt("dailytfresh_timestamp", int.MaxValue);
        XSave.instance.SetInt("dailyweek_timestamp", int.MaxValue);
        Tasks.Init();
        Assert.Equal("0_1:DOING 0_2:DOING 0_3:DOING 0_4:DOING 3_1:DOING", Shown("daily"));
    }

    [Fact]
    public void A_plain_set_draws_its_number_of_tasks_and_caches_them()
    {
        Lay([.. Enumerable.Range(0, 5).Select(i => Task($"0_{i}", "event", t_win, "4"))]);
        // The set is used without the manager and draws two of the five tasks.
        var set = new XTaskRandomFreshSome("event", 2);
        set.Init();
        Assert.Equal(2, set.get_show_tasks(false).Count);
        string id = set.GetCacheCurTids()[0];
        set.do_task(t_win, ["5"]);
        // The count is not cut off at the need: one event of 5 leaves 5 of 4.
        Assert.Equal((5, 4, TASKSTATE.FIN), (set.GetCacheCount(id), set.GetCacheNeedCount(id), set.GetCacheState(id)));
        set.RemoveFromCache(id);
        // A task that is no longer in the cache answers -1, which no real count can be.
        Assert.Equal((-1, 1), (set.GetCacheCount(id), set.GetCacheCurTids().Count));
    }

    [Fact]
    public void The_list_that_the_screen_keeps_follows_a_new_day_and_never_gets_a_hidden_step()
    {
        Lay([.. Day]);
        Tasks.Init();
        // This list is held on to and never fetched again, so the manager has to change it in
        // place.
        var kept = Tasks.get_randsome_tasks("daily", false)!;
        // The victory also finishes the hidden step 3_2, which must not slip into the list before
        // 3_1 is paid.
        Do(t_win, "1");
        Assert.Equal(["0_1", "0_2", "0_3", "0_4", "3_1"], kept);
        Device.Now = Device.Now.AddDays(1);
        Tasks.randsome_check_fresh("daily");
        // The order after a new draw is left open, so the ids are sorted before they are compared.
        Assert.Equal(["0_1", "0_2", "0_3", "0_4", "3_1"], kept.Order());
    }

    [Fact]
    public void A_task_of_an_unknown_kind_never_progresses()
    {
        // Kind 2 is neither 0 nor 1, so neither the event nor the player's level, which is already
        // 1, may move the task.
        Lay(new STaskTypeTable { id = Array.IndexOf(types, t_upgrade_player_tolv) + 1, type = t_upgrade_player_tolv, condis_type = 2 });
        Achieve((t_upgrade_player_tolv, "1"));
        Do(t_upgrade_player_tolv, "1");
        Assert.Equal(("0_10:DOING", 0), (Shown("achievement"), Counts.Single()));
    }
}
