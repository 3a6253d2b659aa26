/*
 * Fires single bullets along a lane and reads the result from the hit points that the units on it
 * have lost. Ahead describes the shot, XZidanObject.Create launches it, and the arena then runs
 * until the bullet has hit something or reached its end. Bullets come from a pool, so a test must
 * also care about what happens to one after its flight.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class BulletTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    /// <summary>A shot along the lane from the middle to 10 ahead of it.</summary>
    static Shot Ahead(XBaseObject? from, int damage = 100, float height = .8f) =>
        new(true, Arena.Middle with { Y = height }, Arena.Middle + new Vector3(0, height, 10), damage, 0, from);

    /// <summary>
    /// Counts from each unit's own TotalHp, so soldiers and buildings can be compared alike, in the
    /// order they are passed.
    /// </summary>
    static int[] Losses(params XBaseObject[] units) => [.. units.Select(unit => unit.TotalHp - unit.hp)];

    /// <summary>
    /// The enemy at 11.4 is just within reach and is hit by the first shot. Moved to 11.9 he is
    /// just out of it, so the total stays at 100 after the second. Each shot gets one second, cut
    /// into as many steps as the rate says.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(20)]
    [InlineData(144)]
    public void A_bullet_passes_friends_and_reaches_equally_far_at_any_frame_rate(int rate)
    {
        XFightObject shooter = arena.Own(z: -1), friend = arena.Own(z: 3), enemy = arena.Foe(z: 11.4f);
        void Fire()
        {
            XZidanObject.Create("gun", Ahead(shooter), "21");
            for (int i = 0; i < rate; i++) arena.Game.Step(1f / rate);
        }
        Fire();
        enemy.Node.Position += new Vector3(0, 0, .5f);
        Fire();
        Assert.Equal([0, 100], Losses(friend, enemy));
        Assert.Equal(0, arena.Count<XZidanObject>());
    }

    /// <summary>
    /// Half of 3 is 1.5 and half of 5 is 2.5; both become 2, as halves go to the even neighbour.
    /// Half of 1 would round to 0 but still deals 1. The third soldier is never reached.
    /// </summary>
    [Theory]
    [InlineData(3, 2)]
    [InlineData(5, 2)]
    [InlineData(1, 1)]
    public void A_piercing_shot_keeps_half_its_damage_for_one_more_soldier(int damage, int second)
    {
        XFightObject[] row = [arena.Foe(z: 3), arena.Foe(z: 6), arena.Foe(z: 9)];
        XZidanObject.Create("sniper", Ahead(null, damage), "15");
        arena.Run(.5f);
        Assert.Equal([damage, second, 0], Losses(row));
    }

    [Fact]
    public void Sandbags_take_the_hit_and_let_a_weaker_bullet_through()
    {
        var bags = arena.Building("6", z: 3);
        var enemy = arena.Foe(z: 7);
        XZidanObject.Create("gun", Ahead(null), "21");
        arena.Run(.5f);
        Assert.True(bags.hp < bags.TotalHp);
        // The bullet started with 100, so the sandbags have taken 40 of it.
        Assert.Equal([60], Losses(enemy));
    }

    [Theory]
    [InlineData("21", false, false)]
    [InlineData("21", true, true)]
    [InlineData("i1", false, true)]
    public void A_mine_is_hit_only_by_items_or_as_the_focus_target(string from, bool isFocus, bool isHit)
    {
        var mine = arena.Building("201", z: 5);
        if (isFocus) arena.Battle.jiHuoObj = mine;
        XZidanObject.Create("gun", Ahead(null, height: .2f), from);
        arena.Run(.5f);
        Assert.Equal(isHit, mine.IsDead());
    }

    /// <summary>
    /// The two soldiers stand so close that the bullet touches both in the same frame, yet the
    /// losses must add up to a single hit of 100.
    /// </summary>
    [Fact]
    public void A_bullet_that_touches_two_at_once_hits_one_and_enters_its_pool_once()
    {
        XFightObject[] pair = [arena.Foe(x: -.42f, z: 5), arena.Foe(x: .42f, z: 5)];
        var first = XZidanObject.Create("gun", Ahead(null), "21")!;
        arena.Run(.5f);
        // Ends a bullet that is already over. If that put it into the pool a second time, both of
        // the next two calls would hand out the same object and two shots would share it.
        first.DestroyMySelf();
        Assert.Equal(100, Losses(pair).Sum());
        Assert.Same(first, XZidanObject.Create("gun", Ahead(null), "21"));
        Assert.NotSame(first, XZidanObject.Create("gun", Ahead(null), "21"));
    }

    [Fact]
    public void With_the_perk_a_hit_on_a_soldier_heals_the_shooter()
    {
        arena.Perks.AddRouGe(XStaticIdS.k_rouge_id_yingyongwuwei, true);
        var shooter = Arena.Wound(arena.Own(z: -1), 500);
        arena.Foe();
        XZidanObject.Create("gun", Ahead(shooter), "21");
        arena.Run(.5f);
        Assert.Equal(500 + (int)arena.Perks.GetRouGeValue(XStaticIdS.k_rouge_id_yingyongwuwei, true, 0), shooter.hp);
        // Without this check, a perk value of 0 would let the line above pass with no healing.
        Assert.NotEqual(500, shooter.hp);
    }
}
