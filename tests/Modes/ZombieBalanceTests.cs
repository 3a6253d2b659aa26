namespace Convoy.Tests;

/// <summary>Whole runs on the shipped tables, played through the HUD.</summary>
public sealed class ZombieBalanceTests
{
    /// <summary>About one run in ten gets through the crowded stages, and then goes far. So the majority of seven counts.</summary>
    [Fact]
    public void Most_first_runs_end_between_stages_5_and_15()
    {
        const int majority = 4;
        List<int> expected = [], others = [];
        for (int seed = 1; expected.Count < majority && others.Count < majority; seed++)
        {
            int stage = StageOfFirstRun(seed);
            (stage is >= 5 and <= 15 ? expected : others).Add(stage);
        }
        Assert.True(expected.Count == majority, $"ended in {string.Join(", ", others)}, and only {expected.Count} times as expected");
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

    /// <summary>The stage in which a run at the unlocking of the mode ends; 16 when it gets that far.</summary>
    static int StageOfFirstRun(int seed)
    {
        using var game = TestGame.Enter();
        Device.Seed(seed);
        ZombieArmies.AtUnlock();
        XZombieController.actionOnFirst();
        for (int week = 1; week < 4; week++) XZombieController.actionUpdateData();      // one whose rules favour neither side much
        var run = SampleZombieRun.Start();
        Player().PlayUntil(() => run.isOver || run.curStage == 16, 2000);
        return run.curStage;
    }

    static AutoPlayer Player() => new() { FrameSeconds = 1f / 30 };
}
