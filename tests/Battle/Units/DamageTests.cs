/*
 * Follows a hit from the attacker to the target and checks each thing that can change it: talents,
 * resistance, barrier, shield, debuffs and the mode of the game. Arena supplies the units and the
 * helpers; Hit returns the damage dealt, Wound takes away a given number of points and Kill takes
 * the rest. A unit starts with 1000 points, so 400 taken leave 600. Tests that reuse a unit or
 * arena put back what the previous case has changed.
 */
using System.Numerics;
using static Convoy.Game.XStaticTypeS;
using static Convoy.Tests.Arena;

namespace Convoy.Tests;

public sealed class DamageTests
{
    [Fact]
    public void A_hit_is_rounded_up_except_for_the_resistance()
    {
        using var arena = new Arena();
        var (own, foe) = (arena.Own("8"), arena.Foe("107"));
        (int atk, float per, int resistance, float cut, float crit, int damage)[] cases =
        [
            (100, .75f, 25, 50, 0, 66), (100, .75f, 25, 50, 1, 132),
            (10, 0, 25, 0, 0, 8), (14, 0, 25, 0, 0, 10),            // halves go to the even neighbour
            (10, 0, -400, 0, 0, 40), (10, 0, 100, 0, 0, 2), (1, 0, 80, 0, 0, 1),
            (100, .1f, 0, 0, 0, 110),                               // 111 in double precision
            (100, -2, 0, 100, 0, 1), (0, 0, 0, 0, 0, 0),
        ];
        // First case: 100 with a bonus of .75 is 175, the cut of 50 percent makes 87.5, rounded up
        // to 88, and a resistance of 25 leaves 66. A critical hit doubles this to 132. Resistance
        // alone turns 7.5 into 8 and 10.5 into 10. Its factor stays between .2 and 4, as the cases
        // with 100 and -400 show, and a hit above 0 deals at least 1.
        Assert.All(cases, one =>
        {
            arena.Learn("107", 2, one.cut);
            (foe.hp, foe.sdata.kangxing_zidan, own.crit) = (Life, one.resistance, one.crit);
            // Tuple elements are evaluated from left to right, so the hit has landed when foe.hp
            // is read.
            Assert.Equal((one.damage, Life - one.damage), (Hit(own, foe, atk: one.atk, atkPer: one.per), foe.hp));
        });
    }

    [Fact]
    public void Damage_takes_the_barrier_then_the_shield_and_an_execution_does_not_pass_them()
    {
        using var arena = new Arena();
        var guard = arena.Foe("101");
        guard.AddShieldBilei(50);
        Assert.Equal(30, Hit(arena.Own("8"), guard, atk: 30));
        Assert.Equal((20, 200, Life), (guard.shieldBilei, guard.shield, guard.hp));
        // The 230 points use up the remaining 20 of the barrier and the 200 of the shield, which
        // leaves 10 for the hit points.
        Wound(guard, 230);
        Assert.Equal((0, 0, Life - 10), (guard.shieldBilei, guard.shield, guard.hp));
        // The model swaps its whole shield for the broken one in a frame, not in the hit itself.
        arena.Game.Step();
        var parts = guard.Node.Need<XFangBaoMono>();
        Assert.Equal((false, true), (parts.Shield.Active, parts.Shield_broke.Active));

        arena.Learn("105", 3, 25);
        (guard.hp, guard.shield) = (50, 100);
        // The execution deals one more than the 50 points the target has left. The shield takes
        // these 51 of its 100, so 49 remain and the target lives.
        Assert.Equal((51, 50, 49), (Hit(arena.Own("105"), guard), guard.hp, guard.shield));
    }

    [Fact]
    public void Some_hits_leave_a_debuff_without_any_talent()
    {
        using var arena = new Arena();
        (string from, string to, string type, string debuff)[] cases =
        [
            ("8", "22", k_zidan_type_normal, k_debuff_type_yazhi), ("8", "21", k_zidan_type_normal, ""),
            ("23", "21", k_zidan_type_bomb, k_debuff_type_shiheng), ("23", "3", k_zidan_type_bomb, ""),
            ("101", "21", k_zidan_type_normal, k_debuff_type_zhimang), ("10", "3", k_zidan_type_bomb, k_debuff_type_zhimang),
            ("10", "1", k_zidan_type_bomb, ""),
        ];
        Assert.All(cases, one =>
        {
            // Removes the units of the previous case, so that they can't stand in the way or pass
            // on a debuff.
            arena.Clear();
            XBaseObject target = one.to is "1" or "3" ? arena.Building(one.to) : arena.Foe(one.to);
            Hit(arena.Own(one.from), target, one.type, atk: 10);
            Assert.Equal(one.debuff, target.debuff.cur);
        });
        var attacker = arena.Own();
        Hit(attacker, arena.Foe("109"));
        // Hitting this troop harms the attacker: his shots come slower and lose a fifth of their
        // damage.
        Assert.Equal((1.2f, .2f), (attacker.sdata_attack_cd, attacker.GetShootAtkDecPer()));
        // Without the resistance, the bonus against buildings is visible by itself: 100 becomes
        // 125.
        Row("3").kangxing_zidan = 0;
        Assert.Equal(125, Hit(arena.Own("23"), arena.Building("3")));
    }

    [Fact]
    public void An_attacker_can_die_of_his_own_hit_which_still_lands()
    {
        using var arena = new Arena();
        arena.Learn("109", 2, 50);
        // Both have 10 points left, so the hit kills the guard and what comes back from it kills
        // the attacker. He must not be credited with the kill.
        var (attacker, guard) = (Wound(arena.Own(), Life - 10), Wound(arena.Foe("109"), Life - 10));
        Hit(attacker, guard);
        Assert.True(attacker.IsDead() && guard.IsDead());
        Assert.Equal(0, attacker.killCount);
    }

    [Fact]
    public void Invulnerability_stops_hits_but_not_fire()
    {
        using var arena = new Arena();
        var foe = arena.Foe();
        foe.StartWudi();
        foe.AddDot(k_dot_type_burn, 1, 3, 10, 1);
        Assert.Equal(0, Hit(arena.Own(), foe));
        arena.Run(1.1f);
        Assert.Equal(Life - 10, foe.hp);
    }

    [Fact]
    public void Both_bases_survive_what_hits_them_after_the_section_is_decided()
    {
        using var arena = new Arena();
        var (main, car) = (arena.Building("1"), arena.Battle.baseCar!);
        arena.Battle.isOverIng = true;
        // While the section is being decided, a deadly hit leaves either base with 1 point.
        Assert.Equal((1, 1), (Kill(main).hp, Kill(car).hp));
        arena.Battle.isOverIng = false;
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_section_2_guide, false);
        // With the guide's switch set, the car still stops at 1, but the main building can fall.
        Assert.Equal((0, 1), (Kill(main).hp, Kill(car).hp));
    }

    [Fact]
    public void The_zombie_week_s_modifiers_count_only_in_its_mode()
    {
        using var arena = new Arena();
        var entries = XDataMgr.instance.corpse!.cur_entry_s;
        entries.Clear();
        (entries["b2"], entries["z1"], entries["z4"], entries["z7"], entries["z9"]) = ([10], [35], [12.5f], [25], [1]);
        entries["z5"] = [50, 3, 1, 25];
        var (own, foe) = (Wound(arena.Own(), 400), arena.Foe());
        Assert.Equal((100, 600, .5f), (Hit(own, foe), own.hp, own.sdata_accuracy));

        XMainGame.instance.curGameType = k_game_type_zombie;
        // The same hit now deals 75 instead of 100. The attacker gains 125, which is 12.5 percent
        // of 1000, and his accuracy falls to .25 while the foe keeps .5.
        Assert.Equal((75, 725, .25f, .5f), (Hit(own, foe), own.hp, own.sdata_accuracy, foe.sdata_accuracy));
        foe.AddDebuff(k_debuff_type_shiheng);
        Assert.False(foe.IsAnyDebuff());
        // Leaves the foe 400 points, less than half of 1000. Within the next second he regains a
        // quarter, 250, and so reaches 650.
        Wound(foe, foe.hp - 400);
        arena.Run(1.1f);
        Assert.Equal(650, foe.hp);
        own.OnHited(1, 0, Vector3.Zero, Shooter.Nobody(false, "zz7"), "", k_zidan_type_normal, Vector3.Zero);
        Assert.Equal(1, own.zidanNum);
    }
}
