/*
 * Checks the debug switches that limit who may shoot and that make units invincible. Each test
 * sets them on XGameDebug.instance, which the battle code consults, after the arena has been
 * created, and reads the effect from shot counts or hit points.
 */
using static Convoy.Tests.Arena;

namespace Convoy.Tests;

public sealed class DebugSwitchTests
{
    /// <summary>
    /// The two switches work together: a unit must pass both the id and the side. The expected text
    /// keeps the order in which the units were created.
    /// </summary>
    [Theory]
    [InlineData("", false, "own 21, own 8, foe 21")]
    [InlineData("21", false, "own 21, foe 21")]
    [InlineData("", true, "own 21, own 8")]
    [InlineData("21", true, "own 21")]
    public void Only_the_chosen_units_shoot(string id, bool onlyPlayer, string expected)
    {
        using var arena = new Arena();
        XFightObject[] units = [arena.Own("21"), arena.Own("8", x: 3), arena.Foe("21", x: 6)];
        (XGameDebug.instance.only_can_shoot_obj_id, XGameDebug.instance.only_can_shoot_is_good) = (id, onlyPlayer);
        foreach (var unit in units) unit.Shoot(unit.isGood, unit.mn.fire_point, Middle - System.Numerics.Vector3.UnitX * 9, 0);
        arena.Run(1);
        var shooters = units.Where(unit => unit.shootCount > 0).Select(unit => $"{(unit.isGood ? "own" : "foe")} {unit.sdata.id}");
        Assert.Equal(expected, string.Join(", ", shooters));
    }

    [Fact]
    public void Nobody_loses_shield_or_hit_points_while_all_are_invincible()
    {
        using var arena = new Arena();
        var (own, foe) = (arena.Own(), arena.Foe());
        foe.AddShield(30, isforce: true);
        XGameDebug.instance.is_wudi = true;
        Hit(own, foe);
        // Even a deadly blow must leave him untouched, which an ordinary hit alone would not show.
        Kill(own);
        Assert.Equal((Life, Life, 30), (own.hp, foe.hp, foe.shield));

        XGameDebug.instance.is_wudi = false;
        Hit(own, foe);
        // The same hit now lands, which proves that the switch held it back. The shield takes 30
        // of the damage and the hit points take the rest.
        Assert.Equal((Life + 30 - Damage, 0), (foe.hp, foe.shield));
    }
}
