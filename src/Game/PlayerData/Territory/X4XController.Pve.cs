namespace Convoy.Game;

// The battle for a region that nobody owns: section after section, like a stage of the campaign.
public static partial class X4XController
{
    /// <summary>A battle for a region is pending.</summary>
    public static bool On4XPve => Record is { x4x_pve_region: not "" };

    /// <summary>The player's march has arrived.</summary>
    public static int actionDoPvePlayer(string region, OrderedMap<string, int> bings)
    {
        if (Record is not { } map || Tables.Get4XRegionTable(region) is not { section: > 0 } row) return -1;
        map.x4x_pve_start_time_ms = XTime.TimeStampMs;
        map.x4x_pve_region = region;
        map.x4x_pve_section = row.section;
        map.x4x_pve_bings.Clear();
        foreach (var (bing, num) in bings) map.x4x_pve_bings[bing] = num;
        map.x4x_back_to_main = false;
        actionRemoveMarch(k_player, region, false);
        return Done(map, true);
    }

    /// <summary>All troops stay in a won region, whatever the battle has cost. After a defeat all come home.</summary>
    /// <returns>-1 when the region could not be taken after a victory.</returns>
    public static int actionPveOverPlayer(string region, bool is_win)
    {
        if (Record is not { } map) return -1;
        bool isTaken = is_win && Conquer(k_no_owner, k_player, region, map.x4x_pve_bings.Total(), isDraw: true);
        if (!isTaken) AddFreeTroops(map, map.x4x_pve_bings);
        actionResetPveData(true);
        return isTaken == is_win ? 0 : -1;
    }

    /// <summary>Clears the pending battle without returning its troops.</summary>
    public static int actionResetPveData(bool isSave)
    {
        if (Record is not { } map) return -1;
        map.x4x_pve_start_time_ms = 0;
        map.x4x_pve_region = "";
        map.x4x_pve_section = 0;
        map.x4x_pve_bings.Clear();
        map.x4x_back_to_main = true;
        return Done(map, isSave);
    }

    /// <summary>Keeps the convoy's state for the next section. The next change of the record saves it.</summary>
    public static int actionSaveFightData(XPlayerChapter.FightSaveData convoy)
    {
        if (Record is not { } map) return -1;
        map.fight_save_data = convoy;
        return 0;
    }

    public static XPlayerChapter.FightSaveData? actionLoadFightData() => Record?.fight_save_data;

    /// <summary>Moves on from a won section. After the last one the section is 0.</summary>
    public static int actionPassSection()
    {
        if (Record is not { } map) return -1;
        if (Tables.Get4XSectionTable(map.x4x_pve_section) is { } row) map.x4x_pve_section = row.next;
        map.rogue_selected = 0;
        return Done(map, true);
    }

    /// <summary>A lost battle stays pending until its result is closed. It is dated back, so that a restart can't resume it.</summary>
    public static int actionLoseSection()
    {
        if (Record is not { } map) return -1;
        map.x4x_pve_start_time_ms = 0;
        return Done(map, true);
    }

    public static int actionSelectRogue(bool isSave)
    {
        if (Record is not { } map) return -1;
        map.rogue_selected = 1;
        return Done(map, isSave);
    }

    public static XChapterController.dataFinal actionIsFinalSection() =>
        Record is { } map && Tables.Get4XSectionTable(map.x4x_pve_section) is { } row ? new(0, row.next <= 0) : new(-1, false);

    public static int gmSetSkipPve(bool isSkip)
    {
        if (Record is not { } map) return -1;
        map.gm_skip_pve = isSkip ? 1 : 0;
        return Done(map, true);
    }
}
