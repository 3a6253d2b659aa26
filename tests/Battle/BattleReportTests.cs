/*
 * Gives every watched task type one task of its own and checks which of them a real battle
 * advances, and how often. The constructor starts the battle first, then puts in fresh static
 * tables, lays the task rows over them and initialises the task manager. Counted turns the stored
 * counts back into type names in the order of watched, so each test compares one whole list and
 * also proves that the types missing from it did not move.
 */
using System.Numerics;
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Tests;

/// <summary>What happens in a real battle reaches the tasks, once.</summary>
public sealed class BattleReportTests : CampaignTest
{
    /// <summary>Task types with what they ask for before the number.</summary>
    static readonly (string type, string asks)[] watched =
    [
        (t_kill_enemy, ""), (t_kill_smoke, ""), (t_kill_by_soldier, "21,"), (t_kill_by_carb, ""), (t_kill_by_any_vehicle, ""),
        (t_use_item_num, "i2,"), (t_destroy_building, "1,"), (t_destroy_base, ""), (t_destroy_base_full_soldier, ""),
        (t_win, ""), (t_win_full_soldier, ""), (t_win_no_attack_ability, ""), (t_win_no_item, "i3,"), (t_use_vehicle, ""),
    ];

    public BattleReportTests()
    {
        SamplePlayer.At(3, 2).Enter();
        SampleBattle.Start();
        XStaticMgr.instance = new();                                // the shipped tables are shared by all tests
        XStaticMgr.instance.Init();
        // The 99 stands behind what the task asks for, and condis_num is its place in that list: 0
        // in "99", 1 in "21,99".
        PlayerTest.Lay([.. watched.Select((task, i) =>
            new STaskTypeTable { id = i + 1, type = task.type, condis_type = 1, condis_num = task.asks == "" ? 0 : 1 })]);
        // The type i + 1 points to the row laid just above, and Counted builds the same id "0_{i +
        // 500}", so the formulas must change together.
        PlayerTest.Lay([.. watched.Select((task, i) =>
            new STaskTable { id = $"0_{i + 500}", tag = tag_achievement, type = i + 1, condis = task.asks + "99" })]);
        XTaskManager.instance.Init();
    }

    /// <summary>The types of the watched tasks, each as often as it has counted.</summary>
    static IEnumerable<string> Counted => watched.SelectMany((task, i) =>
        Enumerable.Repeat(task.type, (int)XTaskManager.instance.get_randsome_curcounts(tag_achievement)!.Get($"0_{i + 500}", 0)));

    XFightObject Soldier(bool isGood)
    {
        var soldier = XFightObject.Create(null, "21", isGood, 12, isGood ? 40 : 115, Quaternion.Identity, 1, count_bing_num: false)!;
        Battle.AddFightObject(soldier);
        game.Step();
        return soldier;
    }

    [Fact]
    public void Kills_count_for_their_killer_and_own_losses_do_not_count()
    {
        // Three enemies fall, so t_kill_enemy appears three times. The two kills by cars add one
        // t_kill_by_carb and one t_kill_by_any_vehicle between them, and the rifleman's own death
        // adds nothing.
        var rifleman = Soldier(isGood: true);
        var coughing = Soldier(isGood: false);
        coughing.AddDebuff(XStaticTypeS.k_debuff_type_kesou, 5, 0);
        Arena.Kill(coughing, rifleman);
        Arena.Kill(Soldier(isGood: false), Battle.baseCar);
        Arena.Kill(Soldier(isGood: false), Battle.secondCar);
        Arena.Kill(rifleman);
        Assert.Equal([t_kill_enemy, t_kill_enemy, t_kill_enemy, t_kill_smoke, t_kill_by_soldier, t_kill_by_carb, t_kill_by_any_vehicle], Counted);
    }

    [Fact]
    public void A_won_section_counts_with_its_items_and_its_full_line_up()
    {
        // With shooting limited to an id that no unit here bears, no kill task joins the expected
        // list.
        XGameDebug.instance.only_can_shoot_obj_id = "nobody";
        Hud.ActionAddItem("i2", 1);
        game.Run(.3f);
        Hand.Drag("item_i2", new Vector2(150, 1000));
        Hud.cur_go_bing_num = Hud.k_good_man_max_num;
        Arena.Kill(Battle.baseBuild!);
        Hand.WaitUntil(() => Battle.isOver);
        // Using i2 leaves t_win_no_item countable because that task asks about i3, while
        // t_win_no_attack_ability stays out of the list.
        Assert.Equal([t_use_item_num, t_destroy_building, t_destroy_base, t_destroy_base_full_soldier, t_win, t_win_full_soldier,
            t_win_no_item, t_use_vehicle], Counted);
    }
}
