namespace Convoy.Tests;

/// <summary>Whole runs on the shipped tables, played through the HUD.</summary>
public sealed class ZombieBalanceTests
{
    [Fact]
    public void A_first_run_ends_between_stages_5_and_15()
    {
        using var game = TestGame.Enter();
        ZombieArmies.AtUnlock();
        XZombieController.actionOnFirst();
        for (int week = 1; week < 4; week++) XZombieController.actionUpdateData();      // one whose rules favour neither side much
        var run = SampleZombieRun.Start();
        Player().PlayUntil(() => run.isOver, 1200);
        Assert.InRange(run.curStage, 5, 15);
    }

    [Fact]
    public void A_grown_army_wins_far_later_stages()
    {
        using var game = TestGame.Enter();
        ZombieArmies.AfterAMonth();
        var run = SampleZombieRun.Start(bestStage: 26);
        Player().PlayUntil(() => run.isOver || run.curStage == 28);
        Assert.Equal(28, run.curStage);
    }

    [Fact]
    public void The_endless_stage_brings_down_a_grown_army_whose_player_also_pauses_and_pans()
    {
        using var game = TestGame.Enter();
        ZombieArmies.AfterAMonth();
        var run = SampleZombieRun.Start(bestStage: 51);
        new AutoPlayer { FrameSeconds = 1f / 30, IsErratic = true }.PlayUntil(() => run.isOver);
        Assert.InRange(XDataMgr.instance.corpse!.best_time, 30, 300);
    }

    static AutoPlayer Player() => new() { FrameSeconds = 1f / 30 };
}
