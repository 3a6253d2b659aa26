namespace Convoy.Game;

/// <summary>The player, or an AI country.</summary>
public sealed class X4XCountry : IRecordPart
{
    public string id = "";                              // S4XEnemyTable, or the player's own
    public string mainRegion = "";                      // its home region, which can't be captured
    public OrderedMap<string, int> mainRegionBings = [];            // use MainRegionBings
    public readonly List<string> regions = [];          // all that it holds, the main one first
    public readonly OrderedMap<string, int> regionsBingNum = [];    // troops in the others
    public readonly List<X4XMarch> marches = [];
    public readonly List<X4XMarchOutpost> marchOutposts = [];
    public long lastAIActionMs, lastAIAddBingMs;        // when it last sent a march, and last grew

    /// <summary>The troops at home by their id.</summary>
    public OrderedMap<string, int> MainRegionBings => IsPlayer && XDataMgr.instance.x4x is { } map ? map.freebings : mainRegionBings;
    public int MainRegionBingNum => MainRegionBings.Total();

    public bool IsPlayer => id == XStaticIdS.k_4x_country_player;

    public void Fields(RecordText text)
    {
        text.Field(ref id);
        text.Field(ref mainRegion);
        text.Troops(mainRegionBings);
        text.Field(regions);
        text.Troops(regionsBingNum);
        text.Parts(marches);
        text.Parts(marchOutposts);
        text.Amount(ref lastAIActionMs);
        text.Amount(ref lastAIAddBingMs);
        if (!text.IsReading) return;
        marches.RemoveAll(march => march.owner != id);              // a march ends through its owner, so these would never end
        marchOutposts.RemoveAll(march => march.owner != id);
    }

    /// <summary>The march or outpost march with that id, or null.</summary>
    public X4XJourney? FindJourney(string journeyId)
    {
        foreach (var march in marches)
            if (march.ID == journeyId) return march;
        foreach (var march in marchOutposts)
            if (march.ID == journeyId) return march;
        return null;
    }

    public int RegionBingNum(string region) => region == mainRegion ? MainRegionBingNum : regionsBingNum.Get(region, 0);

    /// <summary>Not for the player, whose troops return through the controller.</summary>
    public void AddMainRegionBingS(OrderedMap<string, int> bings)
    {
        if (!IsPlayer) AddBingNum(mainRegion, bings);
    }

    public void AddBingNum(string region, OrderedMap<string, int> bings)
    {
        if (region != mainRegion) regionsBingNum[region] = regionsBingNum.Get(region, 0) + bings.Total();
        else foreach (var (bing, num) in bings) MainRegionBings.Increase(bing, num);
    }

    /// <summary>Skips troop types that the region doesn't hold. A count can fall below 0.</summary>
    public void RemoveBingNum(string region, OrderedMap<string, int> bings)
    {
        if (region != mainRegion)
        {
            if (regionsBingNum.ContainsKey(region)) regionsBingNum[region] -= bings.Total();
            return;
        }
        foreach (var (bing, num) in bings)
            if (MainRegionBings.ContainsKey(bing)) MainRegionBings[bing] -= num;
    }
}
