namespace Convoy.Game;

// Outposts: lost troops that turn up on the map and wait to be fetched.
public static partial class X4XController
{
    public readonly record struct dataCreateOutpostMarch(int ret, X4XMarchOutpost? march);

    /// <param name="num">The troops that came home.</param>
    public readonly record struct dataOutpostArrive(int ret, int num);

    /// <summary>Lists the positions without an outpost. The map view has to fill in the positions first.</summary>
    public static int actionInitFreePlayerOutpostPoses()
    {
        if (Record is not { } map) return -1;
        foreach (string index in map.outpostPoses.Keys)
            if (!map.outposts.ContainsKey(index) && !map.freePlayerOutposts.Contains(index)) map.freePlayerOutposts.Add(index);
        return 0;
    }

    /// <summary>Creates an outpost when one is due.</summary>
    /// <returns>Its position, or an empty string.</returns>
    public static string actionUpdateCreateNewOutpost()
    {
        if (Record is not { } map || XTime.TimeStampMs < map.lastOutpostAddTimeMs + XShuZhi.k_4x_map_outpost_cd) return "";
        string index = CreateNewOutpost(XTime.TimeStampMs);
        if (index != "") XRedPoint.instance.UnlockNewOutpost(index);
        return index;
    }

    /// <returns>The new outpost's position; empty when the map is full or no barracks is built.</returns>
    public static string CreateNewOutpost(long create_time)
    {
        if (Record is not { } map) return "";
        if (IsFullOfOutposts(map))
        {
            map.lastOutpostAddTimeMs = create_time;
            return "";
        }
        if (map.freePlayerOutposts.Count == 0 || !HasLostTroops()) return "";

        string index = map.freePlayerOutposts[XShaiZi.Range(0, map.freePlayerOutposts.Count)];
        map.freePlayerOutposts.Remove(index);
        var outpost = map.outposts[index] = new X4XOutpost { index = index };
        foreach (var (bing, num) in actionGetLostBing()) outpost.bingNumS[bing] = num;
        map.lastOutpostAddTimeMs = create_time;
        map.Save();
        return index;
    }

    /// <summary>Creates the outposts that came due while the map was hidden, 8 hours back at most.</summary>
    public static int actionCreateNewOutpostBackOnline()
    {
        if (Record is not { } map) return -1;
        long now = XTime.TimeStampMs;
        map.lastOutpostAddTimeMs =
            IsFullOfOutposts(map) ? now : Math.Max(map.lastOutpostAddTimeMs, now - XShuZhi.k_4x_map_ai_offline_time_max_ms);
        long due = map.lastOutpostAddTimeMs + XShuZhi.k_4x_map_outpost_cd;
        while (due <= now && CreateNewOutpost(due) != "") due += XShuZhi.k_4x_map_outpost_cd;
        return 0;
    }

    public static dataCreateOutpostMarch actionCreateOutpostMarch(string to, long start_time_ms, long time_ms)
    {
        if (Record is not { Player: { } player } map || acitonHasMarchOutpost(k_player, to)) return new(-1, null);
        var march = new X4XMarchOutpost { owner = k_player, from = player.mainRegion, to = to, arriveTimeMs = start_time_ms + time_ms };
        player.marchOutposts.Add(march);
        return new(Done(map, true), march);
    }

    /// <summary>The outpost's troops join the free troops, and its position is free again.</summary>
    public static dataOutpostArrive actionDoOutpostArrive(X4XMarchOutpost march)
    {
        if (Record is not { } map || !map.outposts.Remove(march.to, out var outpost)) return new(-1, 0);
        map.freePlayerOutposts.Add(march.to);
        AddFreeTroops(map, outpost.bingNumS);
        return new(Done(map, true), outpost.bingNumS.Total());
    }

    public static int actionRemoveMarchOutpost(string country, string to) => RemoveJourney(Country(country)?.marchOutposts, to, true);

    /// <param name="per">The fraction of the time left that is removed, at most 1.</param>
    public static int actionMarchOutpostSpeedUp(string march_id, float per) => SpeedUp(Record?.Player?.marchOutposts, march_id, per);

    public static bool acitonHasMarchOutpost(string country, string to) => IndexOfTarget(Country(country)?.marchOutposts, to) >= 0;

    public static int gmCreateAllOutpost()
    {
        if (Record is not { } map) return -1;
        while (!IsFullOfOutposts(map) && CreateNewOutpost(XTime.TimeStampMs) != "") { }
        return 0;
    }

    static bool IsFullOfOutposts(X4X map) => map.outposts.Count >= XShuZhi.k_4x_map_outpost_num_max;

    /// <summary>Called in every frame while no barracks is built, so it avoids building a dictionary of troops.</summary>
    static bool HasLostTroops() => Array.Exists(X4X.k_barracks, static sid => GetBaseBingNum(sid) > 0);
}
