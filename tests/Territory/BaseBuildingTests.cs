/*
 * Exercises the rules for buildings: paying, raising levels, ordering batches of troops and
 * treating the hurt. Orders are given through the static actions of X4XController, time is moved
 * with Pass, and the record, the money and the saved text are compared afterwards. An action that
 * is refused returns -1.
 */
using static Convoy.Game.X4XController;

namespace Convoy.Tests;

public sealed class BaseBuildingTests : TerritoryRulesTest
{
    /// <summary>
    /// 45 seconds less 60 percent is exactly 18, but in single precision the product falls just
    /// below it and the fraction is cut off, giving 17. Computing in double or decimal would change
    /// such times.
    /// </summary>
    [Theory]
    [InlineData(60, 10, 54)]
    [InlineData(45, 60, 17)]
    public void The_time_for_a_troop_is_computed_in_single_precision(int seconds, int percent, int expected) =>
        Assert.Equal(expected, X4XBasis.GetCurLvCd(new() { id = "1", build_cd = seconds }, new() { cd_per = percent }));

    [Fact]
    public void A_building_is_paid_for_once_and_rises_to_its_last_level()
    {
        // Before the building exists each of these calls is refused, the console's too.
        Assert.Equal((-1, -1, -1), (actionGetUnlockBasisState("1"), actionUnlockBasis("1"), gmLvUpBasis("1", 1)));
        Build("1");
        // Level 2 is the last one, so the second raise is refused. Money drops from 900 to 800 for
        // the first raise only.
        Assert.Equal((0, -1, -1), (actionLvUpBasis("1", false), actionLvUpBasis("1", true), actionUnlockBasis("1")));
        Assert.Equal((2, 2, 800), (actionGetUnlockBasisState("1"), Map.bases["1"].lv, Data.player!.money));
    }

    [Fact]
    public void The_console_raises_a_building_as_far_as_it_goes()
    {
        Build("1");
        // A huge number of levels stops at the last one and still counts as success. Only a call
        // that can raise nothing returns -1, and no money is taken.
        Assert.Equal((0, -1), (gmLvUpBasis("1", int.MaxValue), gmLvUpBasis("1", 1)));
        Assert.Equal((2, 900), (Map.bases["1"].lv, Data.player!.money));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-3)]
    [InlineData(181)]
    public void An_order_that_cannot_be_paid_changes_nothing(int troops)
    {
        Build("1");
        string before = Saved("4x");
        Assert.Equal(-1, actionBasisBuild("1", troops, ""));
        // Saving first makes the comparison meaningful, since Saved reads the stored text and not
        // the record in memory.
        actionBigSave();
        Assert.Equal((before, 900), (Saved("4x"), Data.player!.money));
    }

    [Fact]
    public void A_batch_is_sped_up_and_collected_once_even_after_a_crash()
    {
        Build("1");
        actionBasisBuild("1", 2, "");
        // The batch is ready 45 seconds after the order: at 44 seconds collecting gives 0, one
        // second later it gives both troops.
        Pass(20);
        actionBasisBuildSpeedUp("1", "");
        actionBasisBuildSpeedUp("1", "");
        Pass(24);
        Assert.Equal((0, -1), (actionCollectBasis("1"), actionBasisBuildOver("1", "").ret));
        Pass(1);
        Assert.Equal(2, actionCollectBasis("1"));
        // Loading again without a save in between plays the crash. The two troops are still there
        // and cannot be collected again, so collecting must have stored its result itself.
        actionLoad4X();
        Assert.Equal((0, "8:2", 890), (actionCollectBasis("1"), Text(Map.freebings), Data.player!.money));
    }

    [Fact]
    public void The_hospital_treats_its_troops_side_by_side_and_finishes_with_the_last()
    {
        Build("4");
        // Six hurt troops are taken in, and the seventh is refused.
        Assert.Equal((0, 0, -1), (actionAddHurtBing("10", 1), actionAddHurtBing("8", 5), actionAddHurtBing("8", 1)));
        actionBasisBuild("4", 2, "8");
        actionBasisBuild("4", 1, "10");
        Assert.Equal((30, 30), (X4XBasis.GetTrainCd("", "4") - XTime.TimeStamp, X4XBasis.GetSpeedUpCd(XStaticMgr.instance.GetBasisTable("4")!)));
        // The reported time has passed, yet nothing is handed out. After 30 more seconds the last
        // treatment is done and all three troops come at once.
        Pass(30);
        Assert.Equal(0, actionCollectBasis("4"));
        Pass(30);
        Assert.Equal((3, "8:2 10:1", ""), (actionCollectBasis("4"), Text(Map.freebings), Text(Map.bases["4"].bings)));
    }
}
