namespace Convoy.Game;

// A run: its ticket, how far it came, and what it earns.
public static partial class XZombieController
{
    /// <summary>Pays for a run. Those after an advert come last.</summary>
    public static int actionPlayGame()
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        if (record.ticket > 0) record.ticket--;
        else if (record.ticket_ad > 0) record.ticket_ad--;
        else return -1;
        record.saiji_enter_fight = 1;
        record.Save();
        return 0;
    }

    /// <summary>The run has come to this stage.</summary>
    public static void actionPassStage(int stage)
    {
        if (XDataMgr.instance.corpse is not { } record || stage > XShuZhi.k_corpse_max_stage) return;
        record.best_stage = Math.Max(record.best_stage, stage);
        record.Save();
    }

    /// <param name="time">Seconds that the run has held out at the top stage.</param>
    public static void actionStageTime(float time)
    {
        if (XDataMgr.instance.corpse is not { } record || time <= record.best_time) return;
        record.last_best_time = record.best_time;
        record.best_time = time;
        record.Save();
    }

    /// <summary>Gives the rewards of all stages that the run has cleared, and a consolation for the one it lost.</summary>
    /// <param name="stage">On which the run ended.</param>
    /// <returns>The reward string.</returns>
    public static string actionStageReward(bool isWin, int stage)
    {
        if (XDataMgr.instance.corpse is not { } record) return "";
        int cleared = isWin ? stage : stage - 1;
        string rewards = "";
        for (int s = 1; s <= cleared; s++)
        {
            if (StageRow(s) is not { } row) continue;
            if (s > 1) rewards += "|";
            rewards += row.win_reward;
            if (s > record.pass_stage) rewards += "|" + row.stage_initially;
        }
        if (!isWin && StageRow(stage) is { } lost) rewards += "|" + lost.lose_reward;

        XPlayerController.actionAddRewardsByRewardString(rewards, isBigSave: true);
        record.pass_stage = cleared;
        record.Save();
        return rewards;
    }

    /// <summary>Notes that a stage's award was taken this week. The caller gives it, and saves.</summary>
    public static int actionGetStageAward(string id)
    {
        if (XDataMgr.instance.corpse is not { } record || record.getted_stage_award.Contains(id)) return -1;
        record.getted_stage_award.Add(id);
        return 0;
    }

    static SZombieStageTable? StageRow(int stage) => XStaticMgr.instance.GetZombieStageTable($"{stage}");
}
