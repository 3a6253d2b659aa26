namespace Convoy.Game;

// Who holds which region, and who is marching there.
public static partial class X4XController
{
    // dataRegionState.state
    public const int k_region_unoccupied = 0, k_region_player = 1, k_region_enemy = 2;

    static readonly OrderedMap<string, int> rank_countries = [];

    /// <param name="country_id">Empty for an unoccupied region.</param>
    public readonly record struct dataRegionState(int ret, int state, string country_id, bool isMainCity);

    public readonly record struct dataCreateMarch(int ret, X4XMarch? march);

    /// <summary>Places the countries on their starting regions. A second call wipes all conquests.</summary>
    public static int actionInitCountriesData()
    {
        if (Record is not { } map || Tables.Get4XConfigTable(XShuZhi.k_4x_map_config_id) is not { } config) return -1;
        map.countries.Clear();
        AddCountry(k_player, config.regions, map.freebings);
        foreach (var (id, region) in config.EnemyStarts())
        {
            if (Tables.Get4XEnemyTable(id) is not { } row) continue;
            var country = AddCountry(row.id, region, new() { [k_ai_troop] = row.bing_num });
            country.lastAIActionMs = country.lastAIAddBingMs = XTime.TimeStampMs;
        }
        return Done(map, true);

        X4XCountry AddCountry(string id, string region, OrderedMap<string, int> troops) =>
            map.countries[id] = new X4XCountry { id = id, mainRegion = region, mainRegionBings = troops, regions = { region } };
    }

    public static dataRegionState actionRegionState(string region_index)
    {
        if (Record is null) return new(-1, k_region_unoccupied, "", false);
        if (OwnerOf(region_index) is not { } owner) return new(0, k_region_unoccupied, "", false);
        return new(0, owner.IsPlayer ? k_region_player : k_region_enemy, owner.id, owner.mainRegion == region_index);
    }

    /// <summary>The garrison of a region; -1 without a record or for an unknown region.</summary>
    public static int actionGetRegionBingNum(string region_index) =>
        Record is null ? -1 : OwnerOf(region_index)?.RegionBingNum(region_index) ?? Tables.Get4XRegionTable(region_index)?.bing_num ?? -1;

    public static bool actionIsMainCity(string region_index) =>
        Record is { } map && map.countries.Values.Any(country => country.mainRegion == region_index);

    /// <summary>A region changes hands, with the troops that hold it from now on.</summary>
    /// <param name="old_owner">XStaticIdS.K_4x_country_no_owner when nobody held it.</param>
    public static int actionOccupyRegion(string old_owner, string new_owner, string region, int bing_num)
    {
        if (Record is not { } map || Country(new_owner) is not { } owner || owner.regions.Contains(region)) return -1;
        if (old_owner != k_no_owner)
        {
            if (Country(old_owner) is not { } loser) return -1;
            loser.regions.Remove(region);
            loser.regionsBingNum.Remove(region);
        }
        owner.regions.Add(region);
        owner.regionsBingNum[region] = bing_num;
        return Done(map, true);
    }

    /// <summary>The region with the shortest march, the first one on a tie. Empty when no route to any of them is known.</summary>
    public static string GetNearestRegion(string from, IEnumerable<string> regions)
    {
        var (nearest, shortest) = ("", long.MaxValue);
        if (Record is not { } map) return nearest;
        foreach (string region in regions)
            if (map.marchTimeS.TryGetValue(X4X.Route(from, region), out long ms) && ms < shortest) (nearest, shortest) = (region, ms);
        return nearest;
    }

    /// <summary>The troops leave the country's main region. Refused while the country is marching to that target already.</summary>
    public static dataCreateMarch actionCreateMarch(
        string country, string from, string to, long start_time_ms, long time_ms, OrderedMap<string, int> bings, bool isSave)
    {
        if (Record is not { } map || Country(country) is not { } owner || acitonHasMarch(country, to)) return new(-1, null);
        var march = new X4XMarch { owner = country, from = from, to = to, arriveTimeMs = start_time_ms + time_ms };
        foreach (var (bing, num) in bings) march.bings[bing] = num;
        owner.marches.Add(march);
        if (!owner.IsPlayer) owner.RemoveBingNum(owner.mainRegion, march.bings);
        else foreach (var (bing, num) in march.bings) actionRemoveFreeBing(bing, num, false);
        return new(Done(map, isSave), march);
    }

    /// <summary>Ends the country's march to a region.</summary>
    public static int actionRemoveMarch(string country, string to, bool isSave) => RemoveJourney(Country(country)?.marches, to, isSave);

    /// <param name="per">The fraction of the time left that is removed, at most 1.</param>
    public static int actionMarchSpeedUp(string march_id, float per) => SpeedUp(Record?.Player?.marches, march_id, per);

    public static bool acitonHasMarch(string country, string to) => IndexOfTarget(Country(country)?.marches, to) >= 0;

    /// <summary>Each country scores the regions that it holds besides its main city.</summary>
    public static OrderedMap<string, int> GetCountriesRankPoints()
    {
        foreach (var (id, country) in Record?.countries ?? []) rank_countries[id] = country.regions.Count - 1;
        return rank_countries;
    }

    /// <summary>Makes all marches faster by a factor, those under way too. Refused unless it is finite and above 0.</summary>
    public static int gmSetMarchRate(float rate)
    {
        if (Record is not { } map || !float.IsFinite(rate) || rate <= 0) return -1;
        foreach (var country in map.countries.Values)
            foreach (var journey in country.marches.Concat<X4XJourney>(country.marchOutposts))
                if (!journey.HasArrived) journey.ScaleTimeLeft(map.gm_march_rate / rate);
        map.gm_march_rate = rate;
        return Done(map, true);
    }

    static X4XCountry? OwnerOf(string region)
    {
        if (Record is not { } map) return null;
        foreach (var (_, country) in map.countries)
            if (country.regions.Contains(region)) return country;
        return null;
    }

    static int IndexOfTarget(IReadOnlyList<X4XJourney>? journeys, string to)
    {
        for (int i = 0; i < journeys?.Count; i++)
            if (journeys[i].to == to) return i;
        return -1;
    }

    static int RemoveJourney<T>(List<T>? journeys, string to, bool isSave) where T : X4XJourney
    {
        if (Record is not { } map || journeys is null) return -1;
        int index = IndexOfTarget(journeys, to);
        if (index >= 0) journeys.RemoveAt(index);
        return Done(map, isSave);
    }

    static int SpeedUp(IEnumerable<X4XJourney>? journeys, string id, float per)
    {
        if (Record is not { } map || journeys is null) return -1;
        journeys.FirstOrDefault(journey => journey.ID == id)?.ScaleTimeLeft(1 - Math.Min(per, 1));
        return Done(map, true);
    }
}
