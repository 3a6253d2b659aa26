namespace Convoy.Game;

/// <summary>A week of the zombie mode.</summary>
public sealed class SZombieWeekTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(16)] public string next_week_id = "";  // the week that follows
    [Width(64)] public string entry_ids = "";     // SZombieEntryTable: b1,z3
}
