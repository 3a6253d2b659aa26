/*
 * Checks how buildings choose targets, fire and send out troops, by letting a running battle
 * advance and reading the fields of the units and their AI. Each test places its units through the
 * Arena, lets game time pass and then asserts. xUnit makes a new instance for each test case, so a
 * table row changed here lasts for that case alone, and Dispose ends its game.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class BuildingAiTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    [Fact]
    public void A_bunker_fires_from_both_muzzles_at_whoever_is_in_its_area_but_spares_drums()
    {
        var bunker = arena.Building("3", z: 0);
        arena.Building("7", x: 4, z: 0);
        arena.Run(1);
        Assert.Null(bunker.AI!.ShootObject);

        var soldier = arena.Own(z: 8);
        HashSet<(float, string)> muzzles = [];
        Hand.WaitUntil(() => bunker.AI.ShootObject == soldier, .1f);
        // Add is true only for a pair not seen before, so the wait ends in the frame that brings
        // the second muzzle with its effect.
        Hand.WaitUntil(() => muzzles.Add((bunker.mn.fire_point!.LocalPosition.X, bunker.fire_eff_name)) && muzzles.Count == 2, 1);
        Assert.Equal([(.5f, XGameConsts.diaobao_gunfire_eff_name[0]), (-.5f, XGameConsts.diaobao_gunfire_eff_name[1])], muzzles);
        Hand.WaitUntil(() => soldier.hp < Arena.Life, 5);

        soldier.Node.Position += new Vector3(0, 0, 5);
        arena.Run(.6f);
        Assert.Null(bunker.AI.ShootObject);
    }

    [Theory]
    [InlineData(40, true)]
    [InlineData(50, false)]
    public void A_building_answers_a_distant_attacker_only_within_its_arc(float degrees, bool answers)
    {
        Arena.Row("3").model_attack_angle = 90;
        var bunker = arena.Building("3", z: 0);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        // The attacker stands 14 away, 40 or 50 degrees off the bunker's front. An arc of 90
        // reaches 45 to each side, so only the first is answered.
        Arena.Wound(bunker, 1, arena.Own(x: 14 * sin, z: 14 * cos));
        arena.Game.Step();
        Assert.Equal(answers, bunker.AI!.ShootObject != null);
    }

    [Fact]
    public void A_mortar_overlooks_the_hidden_and_finishes_a_volley_once_begun()
    {
        var mortar = arena.Building("202", z: -12);
        var soldier = arena.Create("21", true);
        soldier.EnterStealth();
        arena.Run(1);
        Assert.Equal(3, mortar.zidanNum);

        soldier.ExitStealth();
        arena.Run(.1f);
        // The target is gone after a tenth of a second, yet all three rounds must still leave.
        soldier.Node.DestroyNow();
        arena.Run(3);
        Assert.Equal((3, true), (mortar.shootCount, mortar.isAddZidanNum));
        arena.Run(8);
        Assert.Equal(3, mortar.shootCount);
    }

    [Theory]
    [InlineData("21", true, true)]
    [InlineData("103", true, false)]
    [InlineData("21", false, false)]
    public void A_mine_goes_off_under_the_players_soldiers_except_sappers_and_hurts_both_sides(string troop, bool isGood, bool goesOff)
    {
        var mine = arena.Building("201", z: 0);
        var bystander = arena.Foe(z: 2);
        var walker = arena.Create(troop, isGood);
        arena.Run(.5f);
        Assert.Equal((goesOff, goesOff, goesOff), (mine.IsDead(), walker.hp < Arena.Life, bystander.hp < Arena.Life));
    }

    [Theory]
    [InlineData(10, new[] { 0, 1, 2, 3 })]
    [InlineData(0, new[] { 0, 0, 0, 0 })]
    public void The_main_base_sends_waves_a_soldier_a_second_until_the_battle_is_over(float build_cd, int[] counts)
    {
        var troop = Arena.Tables.GetSbingzhongTable("21")!;
        (troop.build_cd, troop.num, Arena.Tables.GetJianZhuLv("1", 1)!.zaobingjiasu) = (build_cd, 2, 100);
        arena.Battle.AddBuildObject(XBuildObject.Create("1", 12, 112, 180, 1, "21", false));

        // The checks fall at 4.7, 5.2, 6.2 and 10.3 seconds: the first wave's two soldiers arrive
        // by 5.2 and 6.2, the next wave begins by 10.3. A build_cd of 0 sends nobody.
        float[] waits = [4.7f, .5f, 1, 4.1f];
        Assert.Equal(counts, waits.Select(seconds =>
        {
            arena.Run(seconds);
            return arena.Battle.badManS.Count;
        }).ToArray());
        // The second wave has sent one of its two soldiers, and the other must not follow.
        arena.Battle.isOver = true;
        arena.Run(6);
        Assert.Equal(counts[^1], arena.Battle.badManS.Count);
    }
}
