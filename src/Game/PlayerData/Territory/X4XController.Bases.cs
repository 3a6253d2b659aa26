namespace Convoy.Game;

// The player's buildings, and his troops at home.
public static partial class X4XController
{
    public static int actionAddFreeBing(string bing_id, int num)
    {
        if (XDataMgr.instance.x4x is not { } map) return -1;
        map.freebings[bing_id] = map.freebings.Get(bing_id, 0) + num;
        return Done(map, true);
    }

    /// <summary>0 when the next level of a base can be paid.</summary>
    public static int actionCheckLvupBasis(string id) =>
        XDataMgr.instance is { player: { } player, x4x: { } map } && map.bases.GetValueOrDefault(id) is { } base_
        && XStaticMgr.instance.GetBasislvTable(id, base_.lv) is { } row && player.money >= row.cost ? 0 : -1;
}
