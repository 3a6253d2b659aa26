namespace Convoy.Game;

/// <summary>Draws the perks that the two sides of a match are offered.</summary>
public static class PvpPerks
{
    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>The perks that the opponent takes. One that may be repeated can come several times.</summary>
    public static List<int> OfOpponent(SPvpEnemyTable opponent)
    {
        List<int> pool = [];
        foreach (string entry in opponent.rouge_id_weight_s.Split('|'))
            if (XStrAry.Read<int>(entry, ",") is [var id, var weight]) pool.AddRange(Enumerable.Repeat(id, weight));
        int count = opponent.rouge_show_num;
        if (count == pool.Count || count == pool.Distinct().Count()) return pool;

        List<int> drawn = [];
        while (drawn.Count < count && pool.Count > 0)
        {
            int id = pool[XShaiZi.Range(0, pool.Count)];
            drawn.Add(id);
            if (Tables.GetRouGe(id) is not { is_can_dupli: 1 }) pool.RemoveAll(other => other == id);
        }
        return drawn;
    }

    /// <summary>The perks from which a player with these troops chooses.</summary>
    public static List<int> OfPlayer(IEnumerable<string> troops)
    {
        var pool = XTools.GetNoDuplicateList(troops.SelectMany(Tables.GetBingRouGeS));
        return pool.Count > XShuZhi.k_pvp_rouge_show_num ? XShaiZi.NoRepeatRandom(pool, XShuZhi.k_pvp_rouge_show_num)! : pool;
    }
}
