namespace Convoy.Game;

// The ranking: rivals from the table, who get on by the hour, and the player among them.
public static partial class XZombieController
{
    const int k_rival_max_stage = 50;                   // from here on the time decides

    public static void actionRefrshRankEnemies()
    {
        if (XDataMgr.instance.corpse is not { } record) return;
        record.rank_temp = XTime.TimeStamp;
        record.zombie_enemies.RemoveAll(rival => XStaticMgr.instance.GetZombieEnemyTable(rival.id) is null);
        foreach (var rival in record.zombie_enemies)
        {
            var row = XStaticMgr.instance.GetZombieEnemyTable(rival.id)!;
            rival.stage += XShaiZi.Range(row.stage_refrsh_min, row.stage_refrsh_max);
            if (rival.stage <= k_rival_max_stage) continue;
            rival.stage = k_rival_max_stage;
            rival.best_time += XShaiZi.Range(row.time_refrsh_min, row.time_refrsh_max);
        }
        record.Save();
    }

    /// <summary>The best, the player among them if he is good enough; null without a record.</summary>
    public static List<XZombieRank>? actionGetRanks()
    {
        if (XDataMgr.instance.corpse is not { } record) return null;
        var player = new XZombieRank { id = XStaticIdS.k_player_rank_id, best_time = record.best_time, stage = record.best_stage };
        return [.. record.zombie_enemies.Append(player)
            .OrderByDescending(rank => rank.stage)
            .ThenByDescending(rank => rank.stage >= k_rival_max_stage ? rank.best_time : 0)
            .Take(XShuZhi.k_corpse_rank_max_count)];
    }

    /// <summary>From 1; the place after the last one for a player who is not on the list.</summary>
    static int PlaceOfPlayer()
    {
        var ranks = actionGetRanks() ?? [];
        int index = ranks.FindIndex(rank => rank.id == XStaticIdS.k_player_rank_id);
        return (index < 0 ? ranks.Count : index) + 1;
    }
}
