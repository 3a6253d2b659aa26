/*
 * Gives territory tests a small, fixed world and takes the place of its view. The constructor lays
 * the tables first, then begins the player, registers itself as the controller's view and creates
 * the countries; the travel times are written last. The view's methods are empty, so a derived
 * test checks records, moving the clock with Pass and building bases with Build.
 */
namespace Convoy.Tests;

/// <summary>A map of five regions in a row, 100 seconds apart: the player in "1", and the AI country "7" with 30 troops in "5".</summary>
public abstract class TerritoryRulesTest : PlayerTest, ITerritoryView
{
    protected TerritoryRulesTest()
    {
        Lay(new S4XConfigTable { id = 1, regions = "1", enemies = "7,5|9,3" });       // country 9 has no row
        Lay(new S4XEnemyTable
        {
            id = "7", bing_num = 30, march_num = 1, fenbing = 50, action_cd_online = 100, action_cd_offline = 3600,
            bing_growth_cd = 60, bing_growth_factor_a = .5f, bing_growth_factor_b = 2,
        });
        Lay(RegionIds.Select(id => new S4XRegionTable { id = id, bing_num = id == "4" ? 20 : 10 }).ToArray());
        Lay(Barracks("1", "8"), Barracks("2", "10"), Barracks("3", "22"), new() { id = "4", treat_price = 2, treat_cd = 30, treat_cd_per = 50 });
        Lay(Level("1", 1, 0), Level("1", 2, 10), Level("4", 1, 0));
        Begin();
        Data.player!.money = 1000;
        X4XController.view = this;
        X4XController.actionInitCountriesData();
        // From "1" to "4" this gives 3 * 100,000 ms, or 300 s, and from a region to itself 0.
        foreach (string from in RegionIds)
            foreach (string to in RegionIds) Map.marchTimeS[X4X.Route(from, to)] = Math.Abs(from[0] - to[0]) * 100_000;
    }

    public IEnumerable<string> RegionIds => ["1", "2", "3", "4", "5"];

    protected static X4X Map => Data.x4x!;
    protected static X4XCountry Ai => Map.countries["7"];

    public void SetRegionOwner(string index, string owner, bool draw) { }
    public void DrawCountryViewMsg(string index) { }
    public void DeleteMarchView(string marchId) { }

    /// <summary>
    /// Moves the clock without running a frame, so nothing arrives or grows until the test calls an
    /// action that looks at the time.
    /// </summary>
    protected static void Pass(double seconds) => Device.Now = Device.Now.AddSeconds(seconds);

    protected static void Build(string id)
    {
        X4XController.actionActiveBasis(id);
        Assert.Equal(0, X4XController.actionUnlockBasis(id));
    }

    protected static string Text(OrderedMap<string, int> troops) => string.Join(' ', troops.Select(pair => $"{pair.Key}:{pair.Value}"));

    static SBasisTable Barracks(string id, string troop) => new() { id = id, bing_id = troop, build_price = 5, build_cd = 60, build_cd_per = 50 };

    /// <summary>
    /// With id "1" and lv 2 the row gets the id "1_2" and the cost 200.
    /// </summary>
    static SBasisLvTable Level(string id, int lv, int faster) =>
        new() { id = $"{id}_{lv}", basis_id = id, lv = lv, cost = 100 * lv, bing_num = 3, cd_per = faster };
}
