namespace Convoy.Game;

// The three opponents on offer: one clearly stronger, one a little, one about as strong as the player.
public static partial class XPvpController
{
    static readonly (int min, int max)[] bands =
    [
        (XShuZhi.k_pvp_height_min_point, XShuZhi.k_pvp_height_max_point),
        (XShuZhi.k_pvp_middle_min_point, XShuZhi.k_pvp_middle_max_point),
        (XShuZhi.k_pvp_low_min_point, XShuZhi.k_pvp_low_max_point),
    ];

    /// <param name="ret">0 when the opponents stayed. New ones stand in the record.</param>
    public readonly record struct dataMatchEnemys(int ret, OrderedMap<string, int> enemys);

    /// <param name="isChange">Draw new ones also while some are not beaten.</param>
    public static dataMatchEnemys actionMatchEnmeys(bool isChange)
    {
        if (XDataMgr.instance.pvp is not { } record) return new(-1, []);
        if (!isChange && record.fight_enmeys.Values.Contains(0))
        {
            record.fight_enmey_id = "";
            record.Save();
            return new(0, record.fight_enmeys);
        }

        List<SPvpEnemyTable> rows = [.. XStaticMgr.instance.GetSPvpEnemyTableS().OrderBy(row => row.point)];
        long point = Math.Max(record.point, 0);
        List<string> drawn = [];
        foreach (var (min, max) in bands)
            if (actionRandomMatchEnmey(rows, point + min, point + max, drawn) is { } id) drawn.Add(id);

        record.fight_enmeys.Clear();
        foreach (string id in drawn.OrderByDescending(id => XStaticMgr.instance.GetSPvpEnemyTable(id)!.point)) record.fight_enmeys[id] = 0;
        record.Save();
        return new(-1, []);
    }

    /// <summary>
    /// Draws one opponent between two bounds that is not chosen yet. While there is none, the bounds move apart by larger
    /// and larger steps; null when everybody is chosen.
    /// </summary>
    public static string? actionRandomMatchEnmey(List<SPvpEnemyTable> rows, long min, long max, List<string> chosen)
    {
        var left = rows.Where(row => !chosen.Contains(row.id)).ToList();
        if (left.Count == 0) return null;
        for (int step = 1; !left.Exists(row => row.point >= min && row.point <= max); step++)
        {
            min += XShuZhi.k_pvp_min_point * step;
            max += XShuZhi.k_pvp_max_point * step;
        }
        var found = left.FindAll(row => row.point >= min && row.point <= max);
        return found[XShaiZi.Range(0, found.Count)].id;
    }

    /// <summary>Chooses the opponent of the next battle for one ticket.</summary>
    public static int actionPickEnemy(string id)
    {
        if (XDataMgr.instance.pvp is not { } record || id == record.fight_enmey_id
            || XPlayerController.actionTicket(-XShuZhi.k_pvp_fight_need_ticket, true) != 0) return -1;
        record.fight_enmey_id = id;
        record.Save();
        return 0;
    }

    /// <summary>The opponent was beaten.</summary>
    public static int actionPvpOver()
    {
        if (XDataMgr.instance.pvp is not { } record) return -1;
        if (record.fight_enmeys.ContainsKey(record.fight_enmey_id)) record.fight_enmeys[record.fight_enmey_id] = 1;
        record.Save();
        return 0;
    }
}
