namespace Convoy.Game;

/// <summary>What some pieces give by being of one set. A set has several entries, each for a number of its pieces.</summary>
public sealed class ActiveEquipEntryData
{
    public int ret = -1;                                // 0 once it was worked out
    public readonly List<string> suit_ids = [];         // sets with an active entry
    public readonly List<string> active_entrys = [];
    public readonly List<string> entrys = [];           // all entries of the sets that the pieces belong to
}
