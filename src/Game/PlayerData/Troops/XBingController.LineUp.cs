/*
 * Assigns activated troops to numbered slots, up to the limit in the list record. A place is noted
 * twice: in the troop's own saved fields, and in XDataMgr's collection of lined-up troops. Both
 * must change together, so actionShangZhen and actionXieXia update the pair.
 */
namespace Convoy.Game;

// The main line-up: the troops that a battle can deploy. It never gets empty.
public static partial class XBingController
{
    /// <summary>The line-up only ever grows.</summary>
    public static int actionUnlockShangzhenNumLimit(int count)
    {
        // An equal or smaller count is refused, so the limit can't shrink.
        if (XDataMgr.instance.playerBingS is not { } list || list.shangzhen_bing_count >= count) return -1;
        list.shangzhen_bing_count = count;
        list.Save();
        return 0;
    }

    /// <summary>Null without the list record.</summary>
    public static List<int>? actionGetAllEmptyPoses()
    {
        if (XDataMgr.instance.playerBingS is not { } list) return null;
        List<int> empty = [];
        // Slots count from 0 in rising order: with a limit of 4 and slots 0 and 2 taken, the
        // result is 1, 3.
        for (int pos = 0; pos < list.shangzhen_bing_count; pos++)
            if (XDataMgr.instance.GetShangzhenBing(pos) is null) empty.Add(pos);
        return empty;
    }

    /// <summary>Puts a troop into the lowest free slot.</summary>
    public static int actionShangZhen(string id)
    {
        // The list pattern takes the first free slot, and refuses when there is none.
        if (XDataMgr.instance.playerBingS is not { } list
            || XDataMgr.instance.GetBing(id) is not { isUnlocked: > 0, isActivated: > 0, isShangZhen: 0 } bing
            || XDataMgr.instance.player_shangzhen_bing_s.Count >= list.shangzhen_bing_count
            || actionGetAllEmptyPoses() is not [var pos, ..]) return -1;
        bing.isShangZhen = 1;
        bing.shangzhenPosIndex = pos;
        bing.Save();
        XDataMgr.instance.InsertShangzhenBing(bing);
        XSdkHelper.Log_Soldiers_deploy(id);
        return 0;
    }

    public static int actionXieXia(int pos)
    {
        // The slot and the record must agree on the position. The removal stands last, so it only
        // runs once the other tests have passed.
        if (XDataMgr.instance.playerBingS is null
            || XDataMgr.instance.GetShangzhenBing(pos) is not { isShangZhen: > 0 } bing || bing.shangzhenPosIndex != pos
            || XDataMgr.instance.RemoveShangzhenBing(pos) != 0) return -1;
        bing.isShangZhen = 0;
        bing.shangzhenPosIndex = -1;
        XSdkHelper.Log_Soldiers_remove(bing.sid);
        bing.Save();
        return 0;
    }

    /// <summary>
    /// Looks up the slot in the troop's record and leaves the rest to the overload by position.
    /// </summary>
    public static int actionXieXia(string id) =>
        XDataMgr.instance.GetBing(id) is { isShangZhen: > 0, shangzhenPosIndex: >= 0 } bing ? actionXieXia(bing.shangzhenPosIndex) : -1;

    /// <summary>Null without the list record.</summary>
    public static List<XBing>? actionGetAllActivated() =>
        XDataMgr.instance.playerBingS is { } list
            ? [.. list.playerbing_s.Select(XDataMgr.instance.GetBing).OfType<XBing>().Where(bing => bing.isActivated > 0)]
            : null;
}
