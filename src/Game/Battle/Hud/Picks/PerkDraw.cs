namespace Convoy.Game;

/// <summary>One draw of perks from a weighted id list such as "7,10|8,5".</summary>
public sealed class PerkDraw
{
    /// <summary>The pool: each perk that can be offered, as often as its weight.</summary>
    readonly List<int> all_rougeS = [];

    /// <summary>The drawn perk ids, in the order of their cards.</summary>
    public List<int> rougeS { get; } = [];

    /// <summary>The number of different perks that are still in the pool.</summary>
    public int KindsLeft => all_rougeS.Distinct().Count();

    /// <param name="lineUp">The ids of the troops that fight this battle.</param>
    /// <param name="show_rougeIdS">The previous cards. If the pool allows it, at least one of the new ones is different.</param>
    public PerkDraw(string weightedIds, int count, XRouGeMgr held, IEnumerable<string> lineUp, IReadOnlyCollection<int> show_rougeIdS)
    {
        var pool = GetRouge(weightedIds, held, lineUp);
        all_rougeS.AddRange(pool);
        if (pool.Count == count)
        {
            rougeS.AddRange(pool);
            return;
        }
        bool mustDiffer = count < KindsLeft && pool.Except(show_rougeIdS).Any();
        do
        {
            rougeS.Clear();
            all_rougeS.Clear();
            all_rougeS.AddRange(pool);
            while (rougeS.Count < count && all_rougeS.Count > 0) RandomRouGeId();
        }
        while (mustDiffer && CompareLastRouge(show_rougeIdS));
    }

    /// <summary>True when every drawn card was on offer before.</summary>
    bool CompareLastRouge(IReadOnlyCollection<int> show_rougeIdS) => rougeS.TrueForAll(show_rougeIdS.Contains);

    /// <summary>An id without a table row ends the list.</summary>
    static List<int> GetRouge(string weightedIds, XRouGeMgr held, IEnumerable<string> lineUp)
    {
        List<int> pool = [];
        foreach (string entry in weightedIds.Split('|'))
        {
            if (entry.Split(',') is not [var id, var weight] || !int.TryParse(weight, out int copies) || copies <= 0) continue;
            if (!int.TryParse(id, out int number) || XStaticMgr.instance.GetRouGe(number) is not { } perk) break;
            if (CanOffer(perk, held, lineUp)) pool.AddRange(Enumerable.Repeat(perk.id, copies));
        }
        return pool;
    }

    static bool CanOffer(SRouGeTable perk, XRouGeMgr held, IEnumerable<string> lineUp)
    {
        bool isMaxed = perk.type != XStaticEnum.k_rouge_type_flash && held.GetRouGeLv(perk.id, true) >= perk.max_lv;
        bool troopStaysHome = XDataMgr.instance.GetBing(perk.soldier_id) is not null && !lineUp.Contains(perk.soldier_id);
        return !isMaxed && !troopStaysHome;
    }

    void RandomRouGeId()
    {
        int id = all_rougeS[XShaiZi.Range(0, all_rougeS.Count)];
        rougeS.Add(id);
        if (XStaticMgr.instance.GetRouGe(id)!.is_can_dupli != 1) all_rougeS.RemoveAll(other => other == id);
    }
}
