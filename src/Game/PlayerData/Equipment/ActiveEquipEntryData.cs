namespace Convoy.Game;

/// <summary>The bonuses from wearing pieces of one set. A set has several entries, each needing a certain number of pieces.</summary>
public sealed class ActiveEquipEntryData
{
    public int ret = -1;                                // 0 once it has been computed
    public readonly List<string> suit_ids = [];         // sets with an active entry
    public readonly List<string> active_entrys = [];
    public readonly List<string> entrys = [];           // all entries of the sets that the pieces belong to
}
