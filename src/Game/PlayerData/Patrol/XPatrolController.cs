namespace Convoy.Game;

/// <summary>
/// The patrol: it runs all the time once its switch is on, and each stretch of it is paid at the rates of the stage on
/// which the player was then.
/// </summary>
public static class XPatrolController
{
    public static int actionCreatePatrol()
    {
        PlayerRecord.Renew<XPatrol>();
        return 0;
    }

    public static int actionLoadPatrol()
    {
        XPatrol.Load().isopen = 0;
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.patrol?.Save();
        return 0;
    }

    public static bool actionIsOnPatrol() => XTurnOn.instance.IsOn(XGameConsts.k_turn_on_patrol);

    public static int actionStart(bool isRestart)
    {
        if (!actionIsOnPatrol() || XDataMgr.instance.patrol is not { } patrol || patrol.start_timestamp > 0 && !isRestart) return -1;
        patrol.start_timestamp = XTime.TimeStamp;
        patrol.stages_holdingtime.Clear();
        patrol.Save();
        return 0;
    }

    /// <summary>Records the patrol time so far against the stage that was just passed.</summary>
    public static int actionOnPassStage(int chapter, int stage)
    {
        if (GetRunning() is not { } patrol) return -1;
        int time = GetTime(patrol) - getRecTime();
        if (time <= 0 || !patrol.stages_holdingtime.TryAdd($"{chapter}_{stage}", time)) return -1;
        patrol.Save();
        return 0;
    }

    /// <summary>Seconds recorded for passed stages.</summary>
    public static int getRecTime()
    {
        int sum = 0;
        if (XDataMgr.instance.patrol is { } patrol)
            foreach (int time in patrol.stages_holdingtime.Values) sum += Math.Max(0, time);
        return sum;
    }

    public static bool is_patral_opened() => XDataMgr.instance.patrol is { isopen: > 0 };
    public static int actionOnPatralOpened() => SetOpened(1);
    public static int actionOnPatralResetOpen() => SetOpened(0);

    static int SetOpened(int isopen)
    {
        if (XDataMgr.instance.patrol is not { } patrol) return -1;
        patrol.isopen = isopen;
        patrol.Save();
        return 0;
    }

    static XPatrol? GetRunning() => actionIsOnPatrol() && XDataMgr.instance.patrol is { start_timestamp: > 0 } patrol ? patrol : null;

    /// <summary>The seconds that earn rewards. Never negative, even if the clock was set back.</summary>
    static int GetTime(XPatrol patrol) => Math.Clamp(XTime.TimeStamp - patrol.start_timestamp, 0, XShuZhi.k_patrol_time_max);

    /// <summary>The rewards of a patrol.</summary>
    public sealed class dataReward
    {
        public int ret = -1;                            // 0 when there is a patrol to collect
        public long money, exp, qiyou;
        public int weaponpiece;                         // blueprints
        public int armspieces_allnum;                   // troop fragments, and who gets how many
        public List<string> armspieces_id = [];
        public List<int> armspieces_num = [];

        public dataReward Clone()
        {
            var copy = (dataReward)MemberwiseClone();
            copy.armspieces_id = [.. armspieces_id];
            copy.armspieces_num = [.. armspieces_num];
            return copy;
        }
    }

    /// <param name="isGive">Roll the random rewards. Otherwise the result has only the guaranteed ones.</param>
    public static dataReward actionCalcRewards(bool isGive)
    {
        var reward = new dataReward();
        if (GetRunning() is not { } patrol) return reward;
        foreach (var (key, time) in patrol.stages_holdingtime)
            if (GetStage(key) is { } passed) Add(reward, passed, Math.Max(0, time), isGive);

        if (XDataMgr.instance.playerChapter is not { } campaign
            || XStaticMgr.instance.GetStageTable(campaign.chapter, campaign.stage) is not { } stage) return reward;
        int all = GetTime(patrol);
        Add(reward, stage, Math.Max(0, all - getRecTime()), isGive);

        if (stage.patrol_armspieces != "")
        {
            reward.armspieces_allnum = (int)getRewPerHour(stage.patrol_armspiece_num, all, isGive);
            if (isGive)
            {
                reward.armspieces_id.AddRange(stage.patrol_armspieces.Split(','));
                reward.armspieces_num = actionRandomArmPiecesNum(reward.armspieces_allnum, reward.armspieces_id.Count);
            }
        }
        reward.ret = 0;
        return reward;
    }

    /// <summary>Grants the patrol's rewards and starts the next one.</summary>
    /// <param name="rate">The reward multiplier.</param>
    public static dataReward actionJiesuan(int rate, bool isBigSave)
    {
        var reward = actionCalcRewards(true).Clone();
        if (reward.ret != 0) return reward;
        reward.money *= rate;
        reward.exp *= rate;
        reward.qiyou *= rate;
        reward.weaponpiece *= rate;
        reward.armspieces_allnum *= rate;
        for (int i = 0; i < reward.armspieces_num.Count; i++) reward.armspieces_num[i] *= rate;

        XPlayerController.actionMoney(reward.money, true);
        XPlayerController.actionExp(reward.exp, true);
        XPlayerController.actionQiyou(reward.qiyou, true, isForce: false);
        XItemController.actionSuipian(reward.weaponpiece, true);
        for (int i = 0; i < reward.armspieces_id.Count; i++)
            XBingController.actionSuipian(reward.armspieces_id[i], reward.armspieces_num[i], false);

        actionStart(true);
        if (isBigSave) XPlayerController.actionBigSave();
        return reward;
    }

    // Earnings at a rate over a time in seconds. Integer rewards count full periods only.
    public static long getRewPerTenMin(long rate, int time) => rate * (time / XTime.ten_miniute);
    public static long getRewPerMin(long rate, int time) => rate * (time / XTime.one_miniute);
    public static long getRewPerHour(float rate, int time, bool isGive) => getRewNumFromFloat(rate * time / XTime.one_hour, isGive);
    public static long getRewPerTenMin(float rate, int time, bool isGive) => getRewNumFromFloat(rate * time / XTime.ten_miniute, isGive);
    public static long getRewPerMin(float rate, int time, bool isGive) => getRewNumFromFloat(rate * time / XTime.one_miniute, isGive);

    /// <summary>An amount below one is the chance of getting one.</summary>
    public static long getRewNumFromFloat(float num, bool isGive) => isGive && num < 1 ? XShaiZi.isProb1(num) ? 1 : 0 : (long)num;

    /// <summary>Splits a total randomly.</summary>
    public static List<int> actionRandomArmPiecesNum(int all, int count)
    {
        List<int> parts = [];
        for (; count > 1; count--)
        {
            parts.Add(XShaiZi.Range(0, all + 1));
            all -= parts[^1];
        }
        parts.Add(all);
        return parts;
    }

    static void Add(dataReward reward, SStageTable stage, int time, bool isGive)
    {
        reward.money += getRewPerTenMin(stage.patrol_money, time);
        reward.exp += getRewPerTenMin(stage.patrol_exp, time);
        reward.qiyou += getRewPerHour(stage.patrol_qiyou, time, isGive);
        reward.weaponpiece += (int)getRewPerTenMin(stage.patrol_weaponpiece, time, isGive);
    }

    static SStageTable? GetStage(string key) =>
        XStrAry.Read<int>(key, "_") is [var chapter, var stage] ? XStaticMgr.instance.GetStageTable(chapter, stage) : null;
}
