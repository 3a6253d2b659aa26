/*
 * Checks weapons that act over a stretch of time: flames, burning ground and smoke. The effects
 * are created directly and the arena is run for longer than they last, so both their hits and
 * their end are seen. Damage is counted in whole hits, which is why some tests first change a
 * table row to keep other damage out of the sum. Flames are pooled, and a former owner may still
 * hold one that now burns for somebody else.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class FireAndSmokeTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    static XPenHuoZiDan Flame(XBaseObject owner, float seconds) =>
        XPenHuoZiDan.Create(new Shot(true, Arena.Middle with { Y = 1 }, Arena.Middle + Vector3.UnitZ, 100, 0, owner), seconds, 1)!;

    /// <summary>
    /// The number of burns is the duration rounded up: 2 seconds give 2, 1.8 also give 2 and 2.4
    /// give 3. It must not depend on the frame rate.
    /// </summary>
    [Theory]
    [InlineData(2, 20, 2)]
    [InlineData(2, 60, 2)]
    [InlineData(2, 144, 2)]
    [InlineData(1.8f, 60, 2)]                                       // a higher fire rate must not cost a burn
    [InlineData(2.4f, 20, 3)]
    public void A_flame_burns_once_a_second_and_not_while_it_dies_down(float seconds, int rate, int burns)
    {
        // Without a dot_id the flame sets nobody alight, so each burn counts as exactly 100 and
        // nothing is added later.
        Arena.Level("102").dot_id = "";
        var enemy = arena.Foe(z: 4);
        var flame = Flame(arena.Own("102"), seconds);
        for (int i = 0; i < (seconds + .1f) * rate; i++) arena.Game.Step(1f / rate);
        Assert.Equal(Arena.Life - burns * 100, enemy.hp);
        // Longer than the second between two burns, so a late burn from the dying flame would show
        // up.
        arena.Run(1.1f);
        Assert.Equal(Arena.Life - burns * 100, enemy.hp);
        Assert.False(flame.IsOn);
    }

    [Fact]
    public void A_flame_ends_with_its_owner_and_with_his_talent_leaves_burning_ground()
    {
        arena.Learn("102", 5, 3);
        XFightObject owner = arena.Own("102"), friend = arena.Own(z: 2), enemy = arena.Foe(z: 4);
        var flame = Flame(owner, 2);
        Arena.Kill(owner);
        arena.Run(2.5f);
        Assert.False(flame.IsOn);
        Assert.Equal((false, true), (friend.hp < Arena.Life, enemy.hp < Arena.Life));
        // By now the burning ground must be gone as well, and not only the flame that left it.
        arena.Run(1);
        Assert.Equal(0, arena.Count<XZidanAddDebuffObject>());
    }

    [Fact]
    public void A_flame_that_is_used_again_burns_for_its_new_owner_whatever_the_old_one_does()
    {
        Arena.Level("102").dot_id = "";
        var first = arena.Own("102");
        var flame = first.penHuoZiDan = Flame(first, 1);
        arena.Run(2.1f);
        var enemy = arena.Foe(z: 4);
        Assert.Same(flame, Flame(arena.Own("102", x: 3), 1));
        // The first soldier still refers to the flame, which now belongs to another. An empty clip
        // makes his reload start, and this must not put out the new owner's flame.
        first.zidanNum = 0;
        first.AddZidanNum();
        arena.Run(1.1f);
        Assert.Equal(Arena.Life - 100, enemy.hp);
    }

    [Fact]
    public void Ground_that_hits_by_itself_does_so_at_its_interval()
    {
        // A life of 1.2 seconds with hits .5 apart leaves room for three of them, at 0, .5 and 1,
        // so 30 points are lost although the run lasts 2 seconds.
        Arena.Tables.GetZiDan("1002")!.bomb_time = 1.2f;
        var enemy = arena.Foe(z: 3);
        XZidanDotObject.Create("1002", true, Arena.Middle, 10, 0, .5f, Shooter.Nobody(true));
        arena.Run(2);
        Assert.Equal(Arena.Life - 30, enemy.hp);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Smoke_makes_all_but_flamethrowers_cough_while_they_are_in_it(bool isNeutral)
    {
        XBaseObject[] units =
            [arena.Foe(z: 0), arena.Foe("102", x: 2, z: 0), arena.Own(x: -2), arena.Building("3", 5, 0), arena.Building("4", -5, 0)];
        XYanWuDanZiDan.Create(Arena.Middle, Arena.Middle + Vector3.UnitZ, 5, "i3", true, isNeutral);
        arena.Run(1);
        // The order is that of the units above. The player's soldier coughs only in neutral smoke,
        // since this smoke comes from his own side.
        Assert.Equal([true, false, isNeutral, true, false], units.Select(unit => unit.debuff.cur == XStaticTypeS.k_debuff_type_kesou));
        units[0].Node.Position += new Vector3(0, 0, 6);
        // The cough must wear off soon after leaving, not only when the smoke itself ends.
        arena.Run(.3f);
        Assert.False(units[0].IsAnyDebuff());
    }
}
