namespace Convoy.Game;

/// <summary>
/// The patrol: it runs all the time once its switch is on, and each stretch of it is paid at the rates of the stage on
/// which the player stood then.
/// </summary>
public static partial class XPatrolController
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

    /// <summary>Keeps the time so far for the stage that was just passed.</summary>
    public static int actionOnPassStage(int chapter, int stage)
    {
        if (GetRunning() is not { } patrol) return -1;
        int time = GetTime(patrol) - getRecTime();
        if (time <= 0 || !patrol.stages_holdingtime.TryAdd($"{chapter}_{stage}", time)) return -1;
        patrol.Save();
        return 0;
    }

    /// <summary>Seconds kept for passed stages.</summary>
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

    /// <summary>Seconds that count. A clock that was set back makes them 0, never less.</summary>
    static int GetTime(XPatrol patrol) => Math.Clamp(XTime.TimeStamp - patrol.start_timestamp, 0, XShuZhi.k_patrol_time_max);
}
