/*
 * Changes the player's sign-in day, patrol start or task progress, and then opens the screen that
 * shows it. The data comes first, so that the screen opens on the new state. SignInOnDay and
 * PatrolAfter hold that order for their previews.
 */
namespace Convoy.Previews;

/// <summary>Sign-in, tasks and patrol.</summary>
public static class DailyPreviews
{
    [Preview] public static void SignIn() => SignInOnDay(3);
    [Preview] public static void SignInSecondWeek() => SignInOnDay(14);
    [Preview] public static void PatrolEmpty() => PatrolAfter(0);
    [Preview] public static void Patrol() => PatrolAfter(5 * XTime.one_hour + XTime.ten_miniute);

    [Preview]
    public static void PatrolCollected()
    {
        PatrolAfter(XShuZhi.k_patrol_time_max);
        Hand.Wait(.5f);
        Hand.Tap("lingqu_btn");
    }

    /// <summary>With a finished, a claimed and a half-done task.</summary>
    [Preview]
    public static void Tasks()
    {
        string[] ids = [.. XTaskManager.instance.get_randsome_tasks(XTaskStaticS.tag_daily, false)!];
        // Needs at least two tasks, or the range throws. Only ids[0] is claimed next, so ids[1]
        // stays finished.
        foreach (string id in ids[..2]) XTaskManager.instance.liji_fin_task_randsome(XTaskStaticS.tag_daily, id);
        XTaskManager.instance.dofin_task_randsome(XTaskStaticS.tag_daily, ids[0], "");
        XTaskManager.instance.do_task(XTaskStaticS.t_kill_enemy, false, "", true, ["60"]);
        XTaskUi.Open(null);
    }

    static void SignInOnDay(int day)
    {
        XDataMgr.instance.player!.signin_next_id = day;
        XQianDaoUi.Open(null);
    }

    static void PatrolAfter(int seconds)
    {
        // A start in the past stands for time already spent on patrol.
        XDataMgr.instance.patrol!.start_timestamp = XTime.TimeStamp - seconds;
        XXunLuoUi.Open(null);
    }
}
