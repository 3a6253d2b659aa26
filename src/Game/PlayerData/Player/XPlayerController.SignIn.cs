namespace Convoy.Game;

// Sign-in and gift codes.
public static partial class XPlayerController
{
    public const int k_sign_week_days = 7, k_last_sign_day = 2 * k_sign_week_days;

    /// <summary>Results of <see cref="IsAddCdkey"/>.</summary>
    public const int k_code_unknown = -1, k_code_valid = 0, k_code_used = 1, k_code_expired = 2;

    const int k_code_expires = 1;                       // SCdkeyTable.type

    public readonly record struct @data(int ret);

    public static bool is_signin_today() => XDataMgr.instance.player is { } player && IsToday(player.signin_last_time);
    public static bool is_signin_opened_today() => XDataMgr.instance.player is { } player && IsToday(player.signin_open_last_time);

    public static int actionOnSinginOpened()
    {
        if (XDataMgr.instance.player is not { } player) return -1;
        player.signin_open_last_time = XTime.TimeStamp;
        player.Save();
        return 0;
    }

    /// <summary>
    /// The first day of the week that the sign-in shows. Calling it on a day after the first week is complete starts the second.
    /// </summary>
    public static int GetSignWeekStart()
    {
        if (XDataMgr.instance.player is not { } player) return 1;
        if (player is { signin_next_id: > k_sign_week_days, signin_finish_oneweek: not 1 } && !is_signin_today())
        {
            player.signin_finish_oneweek = 1;
            player.Save();
        }
        return player.signin_finish_oneweek == 1 ? k_sign_week_days + 1 : 1;
    }

    /// <summary>Counts today as signed. The caller grants the reward.</summary>
    public static int actionSignIn()
    {
        if (XDataMgr.instance.player is not { } player || is_signin_today()) return -1;
        player.signin_last_time = XTime.TimeStamp;
        player.signin_next_id++;
        player.Save();
        return 0;
    }

    public static @data IsAddCdkey(string id)
    {
        if (XDataMgr.instance.player is not { } player || XStaticMgr.instance.GetCdkeyTable(id) is not { } code) return new(k_code_unknown);
        if (player.cdkeyids.Contains(id)) return new(k_code_used);
        return new(code.type == k_code_expires && XTime.TimeStamp >= code.over_time ? k_code_expired : k_code_valid);
    }

    /// <summary>Marks the code as redeemed. The caller grants the reward.</summary>
    public static int actionAddCdKey(string id)
    {
        if (XDataMgr.instance.player is not { } player || IsAddCdkey(id).ret != k_code_valid) return -1;
        player.cdkeyids.Add(id);
        player.Save();
        return 0;
    }

    static bool IsToday(int timestamp) => timestamp > 0 && XTime.TimeStamp < XTime.NextDayTime0(timestamp, 1);
}
