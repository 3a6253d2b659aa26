namespace Convoy.Game;

// The player's level, and play time.
public static partial class XPlayerController
{
    /// <param name="ret">-1 at the last level.</param>
    public readonly record struct dataCheckLvUp(int ret, int is_can_lvup);

    public static dataCheckLvUp actionCheckLvUp()
    {
        if (XDataMgr.instance.player is not { } player || XStaticMgr.instance.GetLvTable(player.lv + 1) is not { } next) return new(-1, 0);
        return new(0, player.exp >= next.exp ? 1 : 0);
    }

    /// <summary>Raises the level by one and grants its rewards. <see cref="actionCheckLvUp"/> checks whether it is earned.</summary>
    public static int actionLvUp()
    {
        if (XDataMgr.instance.player is not { } player || XStaticMgr.instance.GetLvTable(player.lv + 1) is not { } next) return -1;
        player.lv = next.lv;
        actionMoney(next.money, true);
        actionDiamond(next.diamond, true);
        actionAddRewardsByRewardString(next.otherreward, false);
        actionUnlockByUnlockString(next.unlock, false);
        actionBigSave();
        XSdkHelper.Log_levelup(next.lv, next.lv - 1);
        return 0;
    }

    /// <summary>Counts the time since the last call.</summary>
    public static int actionOnline()
    {
        if (XDataMgr.instance.player is not { } player) return -1;
        int now = XTime.TimeStamp;
        if (player.online_dt > 0 && player.online_dt < now) player.online_time += now - player.online_dt;
        player.online_dt = now;
        return 0;
    }

    /// <summary>Stops counting play time, so that time in the background is excluded, and reports it.</summary>
    public static int actionOffline()
    {
        if (XDataMgr.instance.player is not { } player) return -1;
        actionOnline();
        player.online_dt = 0;
        actionLogOnlineTime();
        return 0;
    }

    public static int actionLogOnlineTime()
    {
        if (XDataMgr.instance.player is not { online_time: > 0 } player) return -1;
        XSdkHelper.Log_total_online_time(player.online_time);
        player.online_time = 0;
        player.Save();
        return 0;
    }
}
