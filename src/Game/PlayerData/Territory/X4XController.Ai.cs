namespace Convoy.Game;

// The AI countries: they grow and march in real time while the map is shown, and catch up when it is shown again.
public static partial class X4XController
{
    const long k_oldest_decision_ms = 3 * XShuZhi.k_4x_map_ai_offline_time_max_ms;

    /// <summary>The regions that an AI country may attack, with their garrisons.</summary>
    static readonly OrderedMap<string, int> can_march_regions = [];

    static readonly List<X4XMarch> x4XMarchesNeedFight = [];

    /// <summary>One frame of growth and decisions.</summary>
    public static int acitonUpdateAIOnline()
    {
        if (Record is not { } map) return -1;
        long now = XTime.TimeStampMs;
        foreach (var (id, country) in map.countries)
        {
            if (AiRow(country) is not { } row) continue;
            if (country.lastAIAddBingMs + row.bing_growth_cd * 1000L < now)
                actionAIAddBingNum(id, row.bing_growth_factor_a, row.bing_growth_factor_b, row.bing_growth_cd);
            if (country.marches.Count < row.march_num && country.lastAIActionMs + row.action_cd_online * 1000L < now)
                actionAIMarch(id, row.fenbing, now, true, true);
        }
        return 0;
    }

    /// <summary>One growth step; the next one is timed from now.</summary>
    /// <param name="pass_time_ms">Seconds, despite the name.</param>
    public static int actionAIAddBingNum(string country_id, float a, float b, long pass_time_ms)
    {
        if (Record is not { } map || Country(country_id) is not { } country) return -1;
        country.AddMainRegionBingS(AiTroops(GetAIAddBingNum(a, b, pass_time_ms)));
        country.lastAIAddBingMs = XTime.TimeStampMs;
        view?.DrawCountryViewMsg(country.mainRegion);
        return Done(map, true);
    }

    /// <summary>Marches on the nearest region that the country can take, or on the nearest of all when it can take none.</summary>
    /// <param name="prop">Percent of its spare troops that it sends.</param>
    public static int actionAIMarch(string country_id, int prop, long start_time_ms, bool isSave, bool isDraw)
    {
        if (Record is not { } map || Country(country_id) is not { } country) return -1;
        actionResetCanMarchRegion();
        var (to, num) = ChooseTarget(country, prop);
        if (to == "") return -1;
        string from = country.mainRegion;
        if (actionCreateMarch(country_id, from, to, start_time_ms, GetMarchTime(from, to), AiTroops(num), false).ret != 0) return -1;
        country.lastAIActionMs = start_time_ms;
        if (isDraw) view?.DrawCountryViewMsg(from);
        return Done(map, isSave);
    }

    public static int actionResetCanMarchRegion()
    {
        if (Record is not { } map) return -1;
        foreach (var (_, country) in map.countries)
            foreach (string region in country.regions) can_march_regions[region] = country.RegionBingNum(region);
        foreach (string region in view?.RegionIds ?? [])
            if (Tables.Get4XRegionTable(region) is { } row) can_march_regions.TryAdd(region, row.bing_num);
        foreach (var (_, country) in map.countries) can_march_regions.Remove(country.mainRegion);
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_4x_search_no_owner))
            foreach (string region in XShuZhi.k_4x_ban_search_no_owner_s) can_march_regions.Remove(region);
        return 0;
    }

    public static int actionCheckMarchS(float deltaTime) => actionCheckMarchSAIOnline(deltaTime);

    /// <summary>Resolves the AI marches that have arrived. Those of the player wait for a tap.</summary>
    public static int actionCheckMarchSAIOnline(float deltaTime)
    {
        if (Record is not { } map) return -1;
        foreach (var (_, country) in map.countries)
            foreach (var march in country.marches)
                if (!country.IsPlayer && march.HasArrived) x4XMarchesNeedFight.Add(march);
        foreach (var march in x4XMarchesNeedFight)
        {
            actionAutoFightAI(march, true, true);
            actionRemoveMarch(march.owner, march.to, true);
            view?.DeleteMarchView(march.ID);
        }
        x4XMarchesNeedFight.Clear();
        return 0;
    }

    /// <summary>The AI march that arrives first; null when there is none.</summary>
    public static X4XMarch? GetAINextArriveMarch() =>
        Record?.countries.Values.Where(country => !country.IsPlayer).SelectMany(country => country.marches).MinBy(march => march.arriveTimeMs);

    /// <summary>The AI country whose offline decision is due first; null when all have reached their march limit.</summary>
    public static X4XCountry? GetAINextActionCountry() =>
        Record?.countries.Values.Where(country => country.marches.Count < AiRow(country)?.march_num).MinBy(OfflineDecisionTime);

    /// <summary>Replays what the AI countries would have done since the map was last shown, 8 hours at most.</summary>
    public static int actionAIBackOnline()
    {
        if (Record is not { } map) return -1;
        long now = XTime.TimeStampMs;
        long firstEvent = Math.Min(GetAINextArriveMarch()?.arriveTimeMs ?? now, OfflineDecisionTime(GetAINextActionCountry()));
        long skipped = now - firstEvent - XShuZhi.k_4x_map_ai_offline_time_max_ms;
        if (skipped > 0) Postpone(map, skipped);
        // A country at its march limit has no part in firstEvent, and a damaged clock would have it replay decades.
        foreach (var (_, country) in map.countries)
            if (!country.IsPlayer) country.lastAIActionMs = Math.Max(country.lastAIActionMs, now - k_oldest_decision_ms);
        while (ReplayNextEvent(now)) { }
        foreach (var (_, country) in map.countries) GrowUntil(country, now);
        return Done(map, true);
    }

    /// <summary>False when nothing more is due. An arrival comes before a decision of the same millisecond.</summary>
    static bool ReplayNextEvent(long now)
    {
        var country = GetAINextActionCountry();
        long decisionTime = OfflineDecisionTime(country);
        if (GetAINextArriveMarch() is { } march && march.arriveTimeMs <= Math.Min(decisionTime, now))
        {
            actionAutoFightAI(march, false, false);
            actionRemoveMarch(march.owner, march.to, false);
            return true;
        }
        if (country is null || decisionTime > now) return false;
        GrowUntil(country, decisionTime);
        actionAIMarch(country.id, AiRow(country)!.fenbing, decisionTime, false, false);
        country.lastAIActionMs = decisionTime;                      // also without a target, or the replay would never end
        return true;
    }

    /// <summary>Adds whole growth steps and keeps the remainder on the country's clock.</summary>
    static void GrowUntil(X4XCountry country, long timeMs)
    {
        if (AiRow(country) is not { bing_growth_cd: > 0 } row) return;
        long stepMs = row.bing_growth_cd * 1000L;
        int steps = (int)Math.Max(0, (timeMs - country.lastAIAddBingMs) / stepMs);
        country.AddMainRegionBingS(AiTroops(steps * GetAIAddBingNum(row.bing_growth_factor_a, row.bing_growth_factor_b, row.bing_growth_cd)));
        country.lastAIAddBingMs += steps * stepMs;
    }

    /// <returns>An empty region when there is nothing to attack.</returns>
    static (string region, int troops) ChooseTarget(X4XCountry country, int percent)
    {
        List<string> candidates = [];
        foreach (var (region, _) in can_march_regions)
            if (!country.regions.Contains(region) && !acitonHasMarch(country.id, region)) candidates.Add(region);

        (string region, int troops) nearest = ("", 0);
        while (GetNearestRegion(country.mainRegion, candidates) is var to and not "")
        {
            int garrison = can_march_regions[to], troops = GetAIBingNumCanUse(actionRegionState(to).state, garrison, country, percent);
            if (garrison < troops) return (to, troops);
            if (nearest.region == "") nearest = (to, troops);
            candidates.Remove(to);
        }
        return nearest;
    }

    static long OfflineDecisionTime(X4XCountry? country) =>
        country is not null && AiRow(country) is { } row ? country.lastAIActionMs + row.action_cd_offline * 1000L : long.MaxValue;

    static S4XEnemyTable? AiRow(X4XCountry country) => country.IsPlayer ? null : Tables.Get4XEnemyTable(country.id);

    static OrderedMap<string, int> AiTroops(int num) => new() { [k_ai_troop] = num };
}
