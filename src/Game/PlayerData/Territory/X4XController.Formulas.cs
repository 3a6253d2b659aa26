namespace Convoy.Game;

// Times and troop numbers. These change nothing.
public static partial class X4XController
{
    /// <summary>All troops of the AI countries have this id.</summary>
    const string k_ai_troop = "8";

    /// <summary>An outpost holds a third of what the barracks could train in this many seconds.</summary>
    const float k_lost_seconds = 300;

#pragma warning disable CS8981 // the names are lower case only
    public readonly record struct databasebulid(int ret, float cd);
    public readonly record struct databasespeedup(int ret, float per);
#pragma warning restore CS8981

    /// <summary>Seconds for one troop; a building that is not built counts as level 1.</summary>
    public static databasebulid actionGetBaseBuildTime(string sid) =>
        X4XBasis.Find(sid) is { } building && Tables.GetBasisTable(sid) is { } row
        && Tables.GetBasislvTable(sid, Math.Max(1, building.lv)) is { } level ? new(0, X4XBasis.GetCurLvCd(row, level)) : new(-1, 0);

    public static databasespeedup actionGetBaseBuildSpeedUpPer(string sid) =>
        Record is not null && Tables.GetBasisTable(sid) is { } row ? new(0, X4XBasis.GetSpeedUpPer(row)) : new(-1, 0);

    /// <summary>The lost troops that one barracks adds to a new outpost.</summary>
    public static int GetBaseBingNum(string sid)
    {
        float seconds = actionGetBaseBuildTime(sid).cd;
        if (X4XBasis.Find(sid) is not { isunlock: 1 } || seconds <= 0) return 0;
        float speed = 1 + actionGetBaseBuildSpeedUpPer(sid).per / 100;
        return (int)MathF.Ceiling(k_lost_seconds / (seconds / speed) / 3);
    }

    /// <summary>The troops of a new outpost, one entry for each barracks.</summary>
    public static OrderedMap<string, int> actionGetLostBing()
    {
        OrderedMap<string, int> lost = [];
        foreach (string sid in X4X.k_barracks)
            if (Tables.GetBasisTable(sid) is { } row) lost[row.bing_id] = GetBaseBingNum(sid);
        return lost;
    }

    /// <summary>Milliseconds; -1 when the map has not measured this route.</summary>
    public static long GetMarchTime(string from, string to) => GetRouteTime(X4X.Route(from, to));

    /// <param name="route">See <see cref="X4X.Route"/>.</param>
    public static long GetRouteTime(string route)
    {
        if (Record is not { } map) return -1;
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_queue)) return XGameConsts.k_4x_guide_moive_dt * 1000;
        return AtMarchRate(map, map.marchTimeS, route);
    }

    /// <summary>Milliseconds from the player's main region; -1 when the map has not measured this route.</summary>
    public static long GetOutposMarchTime(string index) => Record is { } map ? AtMarchRate(map, map.marchTimeSOutpost, index) : -1;

    /// <summary>The troops of one growth step.</summary>
    /// <param name="pass_time">Seconds.</param>
    public static int GetAIAddBingNum(float a, float b, long pass_time) => (int)MathF.Floor(pass_time * a + b);

    /// <summary>How many troops an AI country sends against a region.</summary>
    public static int GetAIBingNumCanUse(int state, int tar_bing_num, X4XCountry c, int fenbing_per) =>
        TroopsToSend(c.MainRegionBings.Get(k_ai_troop, 0), state != k_region_unoccupied, tar_bing_num, fenbing_per);

    /// <summary>The deployment that is proposed to the player, for each troop id on its own.</summary>
    /// <param name="tar_state">The target has an owner.</param>
    public static OrderedMap<string, int> GetPlayerBingNumCanUse(bool tar_state, int tar_bing_num, int fenbing_per)
    {
        OrderedMap<string, int> proposal = [];
        if (Record?.Player is not { } player) return proposal;
        foreach (var (bing, stock) in player.MainRegionBings) proposal[bing] = TroopsToSend(stock, tar_state, tar_bing_num, fenbing_per);
        return proposal;
    }

    /// <summary>Against an owner: as many as the garrison and a percentage of the rest. Otherwise a percentage of all.</summary>
    static int TroopsToSend(int stock, bool isOwned, int garrison, int percent)
    {
        if (!isOwned) return (int)MathF.Round(percent / 100f * stock);
        return garrison >= stock ? stock : (int)MathF.Round(percent / 100f * (stock - garrison) + garrison);
    }

    static long AtMarchRate(X4X map, OrderedMap<string, long> times, string key) =>
        times.TryGetValue(key, out long ms) ? (long)MathF.Ceiling(ms / map.gm_march_rate) : -1;
}
