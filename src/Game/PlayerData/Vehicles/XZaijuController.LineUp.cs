/*
 * Puts vehicles into numbered slots and takes them out again. The slots in XDataMgr and the two
 * slot fields of each vehicle describe the same placement, so both change together. The list
 * record holds the number of slots, and nothing here succeeds without it.
 */
namespace Convoy.Game;

// The vehicle line-up, which may stay empty.
public static partial class XZaijuController
{
    /// <summary>The line-up only ever grows.</summary>
    public static int actionUnlockShangzhenNumLimit(int count)
    {
        if (XDataMgr.instance.playerZaijuS is not { } list || list.shangzhen_zaiju_count >= count) return -1;
        list.shangzhen_zaiju_count = count;
        list.Save();
        return 0;
    }

    /// <summary>Null without the list record.</summary>
    public static List<int>? actionGetAllEmptyPoses()
    {
        if (XDataMgr.instance.playerZaijuS is not { } list) return null;
        List<int> empty = [];
        // Slots count up from 0: with 3 slots and slot 1 taken, the result is [0, 2].
        for (int pos = 0; pos < list.shangzhen_zaiju_count; pos++)
            if (XDataMgr.instance.GetShangzhenZaiju(pos) is null) empty.Add(pos);
        return empty;
    }

    /// <param name="pos">-1: the lowest free slot.</param>
    public static int actionShangZhen(string id, int pos)
    {
        if (XDataMgr.instance.playerZaijuS is not { } list || XDataMgr.instance.GetZaiju(id) is not { isShangZhen: 0 } zaiju
            || XDataMgr.instance.player_shangzhen_zaiju_s.Count >= list.shangzhen_zaiju_count) return -1;
        if (pos < 0)
        {
            // The pattern fails on null as well as on an empty list.
            if (actionGetAllEmptyPoses() is not [var lowest, ..]) return -1;
            pos = lowest;
        }
        if (XDataMgr.instance.GetShangzhenZaiju(pos) is not null) return -1;
        zaiju.isShangZhen = 1;
        zaiju.shangzhenPosIndex = pos;
        zaiju.Save();
        XDataMgr.instance.InsertShangzhenZaiju(zaiju);
        return 0;
    }

    public static int actionXieXia(int pos)
    {
        // The removal stands last in the chain, so a failed check before it leaves the slots
        // untouched.
        if (XDataMgr.instance.playerZaijuS is null
            || XDataMgr.instance.GetShangzhenZaiju(pos) is not { isShangZhen: > 0 } zaiju || zaiju.shangzhenPosIndex != pos
            || XDataMgr.instance.RemoveShangzhenZaiju(pos) != 0) return -1;
        zaiju.isShangZhen = 0;
        zaiju.shangzhenPosIndex = -1;
        zaiju.Save();
        return 0;
    }

    /// <summary>
    /// Takes the slot from the vehicle's own fields; the overload above then compares it with the
    /// slots.
    /// </summary>
    public static int actionXieXia(string id) =>
        XDataMgr.instance.GetZaiju(id) is { isShangZhen: > 0, shangzhenPosIndex: >= 0 } zaiju ? actionXieXia(zaiju.shangzhenPosIndex) : -1;
}
