namespace Convoy.Game;

/// <summary>Actions on the territory record. Each returns 0 on success, or -1 when it is refused, and then changes nothing.</summary>
public static partial class X4XController
{
    const string k_player = XStaticIdS.k_4x_country_player, k_no_owner = XStaticIdS.K_4x_country_no_owner;

    /// <summary>The map of the loaded scene; null until it has been shown.</summary>
    public static ITerritoryView? view;

    static X4X? Record => XDataMgr.instance.x4x;
    static XStaticMgr Tables => XStaticMgr.instance;

    public static int actionCreate4X()
    {
        new X4X().Create();
        return actionBigSave();
    }

    public static int actionLoad4X()
    {
        X4X.Load();
        return 0;
    }

    public static int actionBigSave() => Record is { } map ? Done(map, true) : -1;

    /// <summary>The game has started.</summary>
    public static int actionBackOnline() => actionPveBackOnlie();

    /// <summary>A battle that was pending when the game ended resumes after a short absence. After a longer one it is lost.</summary>
    public static int actionPveBackOnlie()
    {
        if (Record is not { } map) return -1;
        if (!On4XPve) return 0;
        if (map.x4x_pve_section <= 0) return actionPveOverPlayer(map.x4x_pve_region, true);      // closed on the victory screen
        float gap = XTime.TimeStampMs - map.x4x_pve_start_time_ms;
        if (gap >= XShuZhi.k_4x_pve_offline_wait_time_ms || !HasBattlefield(map)) return actionPveOverPlayer(map.x4x_pve_region, false);
        actionCheckMarchOnPause(gap / 1000);
        return 0;
    }

    /// <summary>Pauses the map during a battle by postponing the AI and the marches. Outposts and buildings keep running.</summary>
    /// <param name="deltaTime">Seconds.</param>
    /// <returns>False when there is no battle.</returns>
    public static bool actionCheckMarchOnPause(float deltaTime)
    {
        if (!On4XPve || Record is not { } map) return false;
        long ms = (long)(deltaTime * 1000);
        Postpone(map, ms);
        map.x4x_pve_start_time_ms += ms;
        return true;
    }

    /// <summary>Moves the AI clocks and all marches between regions into the future.</summary>
    static void Postpone(X4X map, long ms)
    {
        foreach (var (_, country) in map.countries)
        {
            country.lastAIActionMs += ms;
            country.lastAIAddBingMs += ms;
            foreach (var march in country.marches) march.arriveTimeMs += ms;
        }
    }

    static X4XCountry? Country(string id) => Record?.countries.GetValueOrDefault(id);

    static bool HasBattlefield(X4X map) =>
        Tables.Get4XRegionTable(map.x4x_pve_region) is not null && Tables.Get4XSectionTable(map.x4x_pve_section) is not null;

    static int Done(X4X map, bool isSave)
    {
        if (isSave) map.Save();
        return 0;
    }
}
