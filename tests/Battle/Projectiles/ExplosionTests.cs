/*
 * Launches grenades, rockets, shells, traps and charges and checks where they explode and whom
 * they strike. Throw describes a flight from the thrower to a point on the lane, and the
 * projectile later creates the blast itself. Blasts therefore steps the game frame by frame and
 * records each blast as it appears, since a blast is short-lived and would be gone by the end of a
 * longer run. Calling it also moves time on, so damage is checked after it.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ExplosionTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    /// <summary>
    /// The side comes from the thrower, so the same helper serves tests that play the other side.
    /// The distance z is measured from the middle of the arena and not from the thrower.
    /// </summary>
    static Shot Throw(XBaseObject from, float z) =>
        new(from.isGood, from.Node.Position with { Y = 1 }, Arena.Middle + new Vector3(0, 0, z), 100, 0, from);

    /// <summary>Where the blasts of the coming seconds are along the lane, from the middle, and their scales.</summary>
    List<(float Z, float Scale)> Blasts(float seconds = 3)
    {
        HashSet<XZidanAoeObject> seen = [];
        List<(float, float)> blasts = [];
        for (int frame = 0; frame < seconds * 60; frame++)
        {
            arena.Game.Step();
            // An ended blast is forgotten, so that the same object counts as a new blast when it
            // is used again.
            seen.RemoveWhere(blast => !blast.IsOn);
            // HashSet.Add returns false for a blast already seen, so each is recorded in its first
            // frame only, at the place where it began.
            foreach (var blast in Scenes.FindAll<XZidanAoeObject>().Where(seen.Add))
                blasts.Add((blast.Node.Position.Z - Arena.Middle.Z, blast.Node.LocalScale.X));
        }
        return blasts;
    }

    [Fact]
    public void A_blast_strikes_one_enemy_a_frame_with_its_full_damage_and_then_ends()
    {
        XFightObject[] inside = [arena.Foe(z: 0), arena.Foe(z: 1), arena.Foe(z: 2.5f)], spared = [arena.Foe(z: 4), arena.Own(x: 1)];
        var blast = XZidanAoeObject.Create("10.2", true, Arena.Middle, 100, 0, Shooter.Nobody(true));
        Hand.WaitUntil(() => inside.Any(enemy => enemy.hp < Arena.Life), .1f);
        // Each check comes before the step, so 1, 2 and 3 soldiers are struck in successive
        // frames. The step after the third check is the one in which the blast finds nobody left
        // and ends.
        for (int struck = 1; struck <= 3; struck++, arena.Game.Step())
            Assert.Equal(struck, inside.Count(enemy => enemy.hp == Arena.Life - 100));
        Assert.False(blast!.IsOn);
        Assert.All(spared, soldier => Assert.Equal(Arena.Life, soldier.hp));
    }

    /// <summary>
    /// The missile deals 100 and the air strike 10, so a soldier hit by both loses 110. With help
    /// the player's soldier loses nothing, while the enemy still takes the full sum.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Missile_and_air_strike_hit_the_players_own_soldiers_unless_he_is_helped(bool helped)
    {
        XFightObject own = arena.Own(), enemy = arena.Foe(z: 2);
        if (helped) XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_need_help, false);
        XDaoDanZiDan.Create(Arena.Middle, 100);
        XPlaneZiDan.Create(Arena.Middle, 10);
        arena.Run(1);
        Assert.Equal((helped ? 0 : 110, 110), (Arena.Life - own.hp, Arena.Life - enemy.hp));
    }

    [Fact]
    public void A_cluster_marches_away_from_its_thrower_and_ends_with_him()
    {
        var thrower = arena.Own("113");
        XLiuDanLineZiDanObject.Create("113", Throw(thrower, 8), new Cluster(2, 2, 5, 10), col_bomb: true);
        // The first blast lies at the target of the throw and the others follow 5.5 units apart,
        // away from the thrower at 0. The comparison allows half a unit, as the flights end on
        // whole frames.
        Assert.Equal([8, 13.5f, 19], Blasts().Select(blast => blast.Z), (a, b) => MathF.Abs(a - b) < .5f);

        XLiuDanLineZiDanObject.Create("113", Throw(thrower, 8), new Cluster(2, 2, 5, 10), col_bomb: true);
        // The thrower goes before the first grenade lands. That one still explodes, but no further
        // ones follow.
        thrower.Node.DestroyNow();
        Assert.Single(Blasts());
    }

    /// <summary>
    /// A talent value of 25 means 25 percent, so the scale must become 1.25. Finding exactly one
    /// blast also shows that a default cluster adds no more of them.
    /// </summary>
    [Theory]
    [InlineData("10", true)]
    [InlineData("10", false)]
    [InlineData("23", true)]
    public void The_blast_talent_widens_the_blast_on_either_side(string troop, bool isGood)
    {
        arena.Side = isGood;
        arena.Learn(troop, 1, 25);
        var shot = Throw(arena.Own(troop), 8);
        if (troop == "10") XLiuDanLineZiDanObject.Create(troop, shot, default, col_bomb: true);
        else XHuoJianLineZiDanObject.Create(troop, shot);
        Assert.Equal(1.25f, Assert.Single(Blasts()).Scale);
    }

    [Fact]
    public void A_tank_shell_passes_soldiers_but_not_buildings_and_explodes_at_once_at_zero_distance()
    {
        var gunner = arena.Own();
        arena.Foe(z: 3);
        arena.Building("5", z: 7);
        XGuiLeiLineZiDanObject.Create("25", Throw(gunner, 14));
        // The soldier at 3 is passed and the target at 14 is not reached: the shell bursts at the
        // near side of the building at 7.
        Assert.InRange(Assert.Single(Blasts()).Z, 6, 7);

        XGuiLeiLineZiDanObject.Create("25", Throw(gunner, 0));
        // Combines a flight of no length with a frame of no duration, where a careless division
        // would give NaN. The exact comparison with 0 below would not accept that.
        arena.Game.Step(0);
        Assert.Equal(0, Assert.Single(Blasts(.1f)).Z);
    }

    [Fact]
    public void A_thrown_head_takes_its_thrower_with_it()
    {
        var thrower = arena.Foe();
        XHuoJianLineZiDanObject.Create("zz8", Throw(thrower, 0));
        arena.Run(1);
        Assert.True(thrower.IsDead());
    }

    [Fact]
    public void A_rockets_trap_waits_for_an_enemy_and_then_paralyses_both_sides_without_damage()
    {
        arena.Learn("23", 4, 100);
        XHuoJianLineZiDanObject.Create("23", Throw(arena.Own("23"), 8));
        arena.Run(1);
        var own = arena.Own(x: .9f, z: 8);
        arena.Run(.2f);
        // The player's soldier already stands within reach of the trap, but his presence alone
        // must not set it off.
        Assert.Equal(1, arena.Count<XTrapZidanObject>());

        // Now an enemy triggers the trap, and the soldier beside him is paralysed too. The two
        // runs below place the end of the paralysis between 2.9 and 3.4 seconds from here.
        XFightObject[] both = [own, arena.Foe(z: 8)];
        arena.Run(2.9f);
        Assert.All(both, soldier => Assert.Equal((XStaticTypeS.k_debuff_type_mabi, Arena.Life), (soldier.debuff.cur, soldier.hp)));
        arena.Run(.5f);
        Assert.DoesNotContain(both, soldier => soldier.IsAnyDebuff());
    }

    [Fact]
    public void A_timed_charge_explodes_once_after_its_delay_even_without_its_owner()
    {
        var owner = arena.Own("10");
        var enemy = arena.Foe(z: 2);
        XDingShiZiDanObject.Create("10.01", Throw(owner, 0), 1);
        // The charge must hold what it needs by itself, as its owner is destroyed before the delay
        // of one second has passed.
        owner.Node.DestroyNow();
        Assert.Empty(Blasts(.95f));
        Assert.Single(Blasts());
        Assert.Equal(Arena.Life - 100, enemy.hp);
    }
}
