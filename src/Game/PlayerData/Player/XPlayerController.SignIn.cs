namespace Convoy.Game;

// Sign-in and gift codes.
public static partial class XPlayerController
{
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

    /// <returns>0: it can be redeemed, 1: it was, 2: too late, -1: no such code.</returns>
    public static @data IsAddCdkey(string id)
    {
        if (XDataMgr.instance.player is not { } player || XStaticMgr.instance.GetCdkeyTable(id) is not { } code) return new(-1);
        if (player.cdkeyids.Contains(id)) return new(1);
        return new(code.type == k_code_expires && XTime.TimeStamp >= code.over_time ? 2 : 0);
    }

    /// <summary>Marks the code as redeemed. Its reward is the caller's to grant.</summary>
    public static int actionAddCdKey(string id)
    {
        if (XDataMgr.instance.player is not { } player || IsAddCdkey(id).ret != 0) return -1;
        player.cdkeyids.Add(id);
        player.Save();
        return 0;
    }

    static bool IsToday(int timestamp) => timestamp > 0 && XTime.TimeStamp < XTime.NextDayTime0(timestamp, 1);
}
