/*
 * Measures what a perk changes by running the same small scene twice, once with an empty pick and
 * once with the real one. A scene receives the pick as an action and decides when to call it, so
 * it can cover units that exist before the pick as well as those created after it. The other tests
 * cover level limits and the separate perks of a match. Scenes share one arena, which has to be
 * cleared between measurements.
 */
using static Convoy.Game.XStaticTypeS;
using static Convoy.Tests.Arena;

namespace Convoy.Tests;

public sealed class PerkTests
{
    /// <summary>What is measured after the pick, or around it; the perk's first level is worth 25.</summary>
    static readonly (int id, double without, double with, Func<Arena, Action, float> measure)[] cases =
    [
        (1, 1000, 2000, (a, pick) => { var car = a.Battle.baseCar!; (car.hp, car.totalHp) = (1000, 4000); pick(); return car.hp; }),
        (2, 0, 25, (a, pick) => Energy(a, pick)),
        (3, 0, 1, (a, pick) => Items(a, pick, "i2")),
        (4, 0, 1, (a, pick) => Items(a, pick, "i1")),
        (5, 0, 1, (a, pick) => Items(a, pick, "i3")),
        (6, 0, 1, (a, pick) => Items(a, pick, "i4")),
        (85, 0, 1, (a, pick) => Items(a, pick, "i6")),
        (7, 100, 75, (a, pick) => { pick(); return Hit(a.Foe(), a.Own()); }),
        (7, 100, 100, (a, pick) => { pick(); return Hit(a.Own(), a.Foe()); }),
        (7, 100, 100, (a, pick) => { pick(); return Hit(a.Foe(), a.Own(), k_zidan_type_fire); }),
        (8, 100, 75, (a, pick) => { pick(); return Hit(a.Foe(), a.Own(), k_zidan_type_bomb); }),
        (9, 100, 75, (a, pick) => { pick(); return Hit(a.Foe(), a.Own(), k_zidan_type_chuantou); }),
        (10, 10, 35, (a, pick) => { pick(); return a.Hud.k_good_man_max_num; }),
        (11, 0, 25, (a, pick) => Energy(a, pick)),
        (11, 1000, 1025, (a, pick) => { pick(); return a.Hud.game_max_tili; }),
        (12, 8, 10, (a, pick) => Energy(a, () => { pick(); NextEnergyGrant(a); })),
        (13, 2, 1.6, (a, pick) => { pick(); return a.Own().sdata_loading_time; }),
        (14, 500, 525, (a, pick) => { pick(); return AfterAShot(a, Wound(a.Own(), 500)).hp; }),
        (15, 20, 25, (a, pick) => Energy(a, () => { pick(); Kill(a.Foe()); Kill(a.Own()); })),
        (16, 1000, 750, (a, pick) => { pick(); return a.Foe().hp; }),
        (16, 100, 750, (a, pick) => { var foe = Wound(a.Foe(), 900); pick(); return foe.hp; }),
        (17, 100, 125, (a, pick) => { pick(); return Hit(a.Own(), Wound(a.Foe(), 501)); }),
        (17, 100, 100, (a, pick) => { pick(); return Hit(a.Own(), Wound(a.Foe(), 500)); }),
        (18, 1000, 1250, (a, pick) => { pick(); return a.Own().hp; }),
        (18, 400, 650, (a, pick) => { var own = Wound(a.Own(), 600); pick(); return own.hp; }),
        (19, 100, 125, (a, pick) => { pick(); return Hit(a.Own(), a.Foe()); }),
        (19, 100, 100, (a, pick) => { pick(); return Hit(a.Battle.baseCar!, a.Foe()); }),
        (20, 500, 750, (a, pick) => { var own = Wound(a.Own(), 500); pick(); a.Run(5.2f); return own.hp; }),
        (35, 1, 10, (a, pick) => { var own = a.Own(); own.zidanNum = 1; pick(); return own.zidanNum; }),
    ];

    [Fact]
    public void Every_perk_does_what_its_card_says()
    {
        using var arena = new Arena();
        Assert.All(cases, one =>
        {
            // The value is written into the table row before the pick, so the expected numbers
            // don't depend on the game's balance: a quarter more makes 8 energy 10, and a reload
            // of 2 seconds divided by 1.25 takes 1.6.
            Tables.GetRouGeLvTable(one.id, 1)!.value = 25;
            // Levels add up over picks, and some perks have several cases, so the perks of the
            // case before must go first.
            arena.Perks.ClearRouge();
            arena.Clear();
            Assert.Equal(one.without, one.measure(arena, () => { }), 3);
            arena.Clear();
            // A few cases sit on a boundary. Perk 17 raises a hit from 100 to 125 on a foe with
            // 499 of 1000 hit points, but not on one with exactly 500.
            Assert.Equal(one.with, one.measure(arena, () => arena.Perks.AddRouGe(one.id)), 3);
        });
    }

    [Fact]
    public void A_pick_beyond_the_top_level_does_nothing_and_instant_perks_are_not_kept()
    {
        using var arena = new Arena();
        var own = arena.Own();
        // Three picks bring perk 35 to its top level. Perks 3 and 2 act at once and leave no
        // entry, and the unknown id 12345 is ignored.
        foreach (int id in new[] { 35, 35, 35, 3, 2, 12345 }) arena.Perks.AddRouGe(id);
        // The earlier picks filled the clip, so it is emptied to 1 again; a fourth pick that still
        // worked would fill it to 10.
        own.zidanNum = 1;
        arena.Perks.AddRouGe(35);
        Assert.Equal(1, own.zidanNum);
        Assert.Equal([new(35, 3)], arena.Perks.rouGeS);
    }

    [Fact]
    public void A_match_has_its_own_perks_and_its_dead_stay_dead()
    {
        using var arena = new Arena();
        arena.Perks.AddRouGe(19);
        (arena.Battle.pvp.Enabled, arena.Battle.pvp.isOnPvp) = (false, true);
        var corpse = Kill(arena.Own());
        // The enemy's perk lowers the hit points of the player's soldiers. It must set only the
        // living ones, or the corpse would get up with new hit points.
        arena.Perks.AddRouGe(16, isGood: false);
        Assert.Equal((0, 1, 0), (arena.Perks.GetRouGeLv(19), arena.Perks.GetRouGeLv(16, false), corpse.hp));
        // A soldier created after the pick gets the reduced 900 as well.
        Assert.Equal(900, arena.Own().hp);
        arena.Battle.pvp.isOnPvp = false;
        // Leaving the match brings back the perks from before it, and the enemy's perk no longer
        // counts.
        Assert.Equal((1, 0), (arena.Perks.GetRouGeLv(19), arena.Perks.GetRouGeLv(16, false)));
    }

    /// <summary>
    /// Starting from zero makes the result the energy gained in the step alone, whatever earlier
    /// scenes left.
    /// </summary>
    static int Energy(Arena a, Action step)
    {
        a.Hud.cur_game_tili = 0;
        step();
        return a.Hud.cur_game_tili;
    }

    /// <summary>
    /// The difference is returned, because the stock carries over between scenes; an item that
    /// isn't in the stock counts as 0.
    /// </summary>
    static int Items(Arena a, Action pick, string item)
    {
        int before = a.Hud.item_ids.Get(item, 0);
        pick();
        return a.Hud.item_ids.Get(item, 0) - before;
    }

    static void NextEnergyGrant(Arena a)
    {
        a.Hud.Enabled = true;
        // Expects the energy to be 0 on entry, which Energy sees to; otherwise the loop ends at
        // once. It stops at the first grant, so a second one can't be added, and gives up after
        // 200 frames.
        for (int frame = 0; frame < 200 && a.Hud.cur_game_tili == 0; frame++) a.Game.Step();
        a.Hud.Enabled = false;
    }

    static XFightObject AfterAShot(Arena a, XFightObject own)
    {
        // Full accuracy takes chance out of the shot, and the second of running lets it land. The
        // shooter is returned, since perk 14 heals him by a quarter of the 100 damage.
        own.sdata.accuracy = 1;
        own.Shoot(true, own.mn.fire_point, a.Foe().myTargetV3, XStaticEnum.k_obj_type_person);
        a.Run(1);
        return own;
    }
}
