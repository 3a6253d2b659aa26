/*
 * Spawns soldiers, cars and commanders into a small battle and checks what they start with, how
 * they die and what they leave behind. Tests that use an Arena spawn units through Own, Foe or
 * Create, let game time pass with Run or Step, and then read the units' fields. Tables, switches
 * and player data are reached through statics, so a test sets them before it spawns the unit that
 * should feel them. A variable can equal null although a unit was stored in it: the engine's
 * equality operator reports a destroyed object that way.
 */
using System.Numerics;
using static Convoy.Game.XStaticTypeS;
using static Convoy.Tests.Arena;

namespace Convoy.Tests;

public sealed class UnitLifeTests
{
    [Fact]
    public void A_unit_starts_with_what_it_carried_over_but_no_more_than_it_can_have()
    {
        using var arena = new Arena();
        (int hp, int shield, int startHp, int startShield)[] cases =
            [(0, -1, Life, 200), (400, 0, 400, 0), (5000, 900, Life, 200), (1, 50, 1, 50)];
        // Health 0 and shield -1 both give the normal start, Life and 200. A shield of 0 is a real
        // value and stays 0, while 5000 and 900 are cut to the same Life and 200.
        Assert.All(cases, one =>
        {
            var guard = arena.Create("101", true);
            guard.SetDefaultHp(one.hp);
            guard.SetDefaultShield(one.shield);
            guard.AddShieldBilei(10);                               // refused: he counts as dead before his first frame
            // The carried values are only turned into hp and shield in the first frame, so they
            // have to be set before this step and read after it.
            arena.Game.Step();
            Assert.Equal((one.startHp, one.startShield, 0), (guard.hp, guard.shield, guard.shieldBilei));
        });
    }

    [Fact]
    public void Switches_and_the_chapter_change_the_starting_numbers()
    {
        using var arena = new Arena();
        (Level("21").life, Level("21").damage, Row("2").car_life) = (101, 7, 1000);
        XDataMgr.instance.playerChapter!.chapter = 10;
        // The row's 1000 becomes 2359 in chapter 10. The car is started before the switches below
        // are turned off, so this number belongs to their earlier state.
        Assert.Equal(2359, arena.Started(XCarObject.Create("2", 1, 0, 0, "")!).hp);
        string[] switches = [XGameConsts.k_turn_on_need_help, XGameConsts.k_turn_on_section_1_guide, XGameConsts.k_turn_on_section_2_guide];
        foreach (string key in switches) XTurnOn.instance.TurnOn(key, false);
        // From a row with 101 life and 7 damage, the player's soldier gets more life (126) and the
        // enemy less damage (4); the other two numbers stay as the row has them.
        var (own, foe) = (arena.Own(), arena.Foe());
        Assert.Equal((126, 7, 101, 4), (own.hp, own.atk, foe.hp, foe.atk));
    }

    [Fact]
    public void Equipment_counts_for_the_player_s_soldiers_only()
    {
        using var arena = new Arena();
        SamplePlayer.Max.Apply();
        arena.Forget();
        const string troop = "21";
        foreach (var (uid, piece) in XDataMgr.instance.equip!.equips)
            XEquipController_zj.ShangZhenEquip(uid, troop, Tables.GetEquipTable(piece.equip_id)!.pos);
        // Both are the same troop, so equipment that was looked up by troop alone would show on
        // the enemy too. They are spawned after the pieces are put on.
        var (own, foe) = (arena.Own(troop), arena.Foe(troop));
        Assert.Equal((Life, Damage), (foe.hp, foe.atk));
        Assert.True(own.hp > Life && own.atk > Damage);
        // The expected health is worked out from Life by the equipment code itself; one point of
        // difference either way is accepted.
        Assert.InRange(own.hp - XBingController.GetBingEquipAddPer(Life, troop, "1"), -1, 1);
    }

    [Fact]
    public void A_soldier_without_a_level_row_is_reported_and_frees_his_place()
    {
        using var game = TestGame.Enter();
        // Create doesn't look for the level row: it returns an object even for level 99. The error
        // comes when the soldier starts, during the run below.
        var lost = XFightObject.Create(null, "21", false, 12, 90, Quaternion.Identity, lv: 99)!;
        XGame.instance!.AddFightObject(lost);
        game.Run(.1f);
        Assert.Equal(["XBaseObject Start Error : soldier 21 lv 99 not have."], game.TakeErrors());
        Assert.True(lost == null && XGame.instance.badManS.Count == 0);
        // An unknown troop, unlike an unknown level, gives null at once.
        Assert.Null(XFightObject.Create(null, "no troop", false, 12, 90, Quaternion.Identity, 1));
    }

    [Fact]
    public void Only_the_enemy_s_dead_count_for_the_tasks()
    {
        using var arena = new Arena();
        // Reads the count anew at each call, from the first achievement whose goal is of the
        // kill-enemy type.
        long Progress() => XTaskManager.instance.get_randsome_curcounts(XTaskStaticS.tag_achievement)!
            .First(task => TaskGoal.Of(task.Key)!.type == XTaskStaticS.t_kill_enemy).Value;
        Kill(arena.Own(), arena.Foe());
        Assert.Equal(0, Progress());
        Kill(arena.Foe());
        Assert.Equal(1, Progress());
    }

    [Fact]
    public void A_blast_throws_a_soldier_away_from_it_and_he_lies_longer()
    {
        using var arena = new Arena();
        (Row("21").default_dead_time, Row("21").long_dead_time) = (1, 3);
        // The two bodies get different times: 1 second for the shot one, 3 for the blown one.
        // After 2.5 seconds just the first is gone, after 3.1 both are.
        var (shot, blown) = (Kill(arena.Foe(x: -5)), arena.Foe());
        // The blast lies one unit towards lower X, so the body has to fly towards higher X. The
        // distance is measured between the model and the unit's own node.
        blown.DecHp(Life, false, false, Vector3.Zero, k_zidan_type_bomb, blown.Node.Position - Vector3.UnitX, null);
        Assert.Contains(shot.anim.State, XGameConsts.dead_com_ani_name);
        // The dead leave the list at once, although their bodies still lie on the field.
        Assert.Empty(arena.Battle.badManS);
        arena.Run(2.5f);
        Assert.True(shot == null);
        Assert.InRange(blown.mn.modelBoom.Node.Position.X - blown.Node.Position.X, 1.5f, 8);
        arena.Run(.6f);
        Assert.True(blown == null);
    }

    [Fact]
    public void A_survivor_who_is_destroyed_with_the_map_takes_his_bars_and_sounds_along()
    {
        using var arena = new Arena();
        Row("102").hp_slider_show = 1;
        var foe = Wound(arena.Foe("102"), 10);
        foe.AddDebuff(k_debuff_type_zhimang);
        // Sounds that exist by now are remembered, so NewSounds counts just those that the shot
        // and the second debuff add.
        var (bar, icons, sounds) = (foe.hpbar!, foe.debuffUI!, Scenes.FindAll<XSound>());
        foe.Shoot(false, foe.mn.fire_point, Middle, 0);
        foe.AddDebuff(k_debuff_type_kesou, 9);
        arena.Game.Step();
        Assert.True(bar != null && icons != null && NewSounds() == 2);
        // The node is destroyed without a deadly hit, so the clean-up can't rely on the steps of a
        // normal death.
        foe.Node.Destroy();
        arena.Run(.2f);
        Assert.True(bar == null && icons == null);
        Assert.Equal(0, NewSounds());

        int NewSounds() => Scenes.FindAll<XSound>().Except(sounds).Count();
    }

    [Fact]
    public void Nothing_is_summoned_or_refunded_where_there_is_nobody_to_take_it()
    {
        using var arena = new Arena();
        foreach (var (troop, index) in new[] { ("108", 1), ("113", 2), ("104", 3) }) arena.Learn(troop, index, 100);
        // The elements are evaluated in order: each unit is killed before the next is spawned, so
        // none has a living comrade when he dies.
        XFightObject[] dead = [Kill(arena.Foe("108")), Kill(arena.Foe("113")), Kill(arena.Foe("114")), Kill(arena.Own("104"))];
        arena.Run(8);
        Assert.All(dead, unit => Assert.True(unit == null));
        Assert.Equal(0, arena.Count<XFightObject>());
    }

    [Fact]
    public void A_commander_who_arrives_wounded_calls_only_for_new_wounds()
    {
        using var arena = new Arena();
        var commander = arena.Create("114", true);
        commander.SetDefaultHp(350);
        arena.Run(2);
        // He stands alone after two seconds: the health that he lacked on arrival has called
        // nobody.
        Assert.Single(arena.Battle.goodManS);
        Kill(commander);
        arena.Run(2);
        // His death brings one soldier of troop 21, who is marked as not counting towards the
        // number of soldiers.
        Assert.True(arena.Battle.goodManS is [XFightObject { isCountBingNum: false, sdata.id: "21" }]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_soldier_jumps_off_and_walks_his_path_unless_he_dies_first(bool dies)
    {
        using var arena = new Arena();
        var soldier = XFightObject.Create(XGameConsts.k_spawn_path_car + 1, "21", true, 12, 90, Quaternion.Identity, 1)!;
        soldier.DestroyAi();
        // The body must outlast the 4.3 seconds of this test, since its position is read at the
        // end.
        soldier.sdata.default_dead_time = 9;
        int arrivals = 0;
        // The walk begins in the callback of the jump. A soldier who dies in the air must not get
        // that far, which leaves arrivals at 0.
        soldier.AnimJump(() => soldier.StartPathMove(() => arrivals++));
        arena.Run(.3f);
        Assert.InRange(soldier.Node.Position.Y, -.4f, -.2f);
        if (dies) Kill(soldier);
        arena.Run(1);
        Assert.Equal(!dies, soldier.anim.State == "run");
        arena.Run(3);
        Assert.Equal(dies ? 0 : 1, arrivals);
        Assert.True(Vector3.Distance(dies ? Middle : Middle + new Vector3(3.5f, 0, .6f), soldier.Node.Position) < .01f);
        // The helper node of the path has to be gone in both cases, whether he walked it or not.
        Assert.Null(Node.FindActive("spawn_path_car_1PathParent"));
    }

    [Fact]
    public void An_outline_that_changes_in_stealth_shows_afterwards_and_a_strong_one_never_changes()
    {
        using var arena = new Arena();
        arena.Learn("107", 2);
        var (spy, breacher) = (arena.Own("105"), arena.Own("107", x: 1));
        static Material Look(XFightObject unit) => unit.anim.FindPart("chest")!.Need<SolidModel>().Material!;
        Assert.True(spy.EnterStealth() && !spy.EnterStealth());
        // This arrival changes the outlines while the spy is transparent. He must show yellow once
        // he leaves stealth, while the breacher keeps his blue.
        arena.Own("110", z: -1);
        arena.Run(.2f);
        Assert.True(Look(spy)["_Color"].A < 1);
        Assert.True(spy.ExitStealth() && !spy.ExitStealth());
        Assert.Equal((1, new Colour(1, 1, 0)), (Look(spy)["_Color"].A, Look(spy)["_OutlineColor"]));
        Assert.Equal(Colour.FromBytes(20, 60, 200, 255), Look(breacher)["_OutlineColor"]);

        var foe = arena.Foe("21");
        spy.OutLineRed();
        foe.OutLineRed();
        Assert.Equal(new Colour(1, 0, 0), Look(foe)["_OutlineColor"]);
        Assert.True(Look(spy)["_OutlineColor"] is { R: < .5f, B: > .5f }, "The player's berserk soldier must not look like an enemy.");
    }
}
