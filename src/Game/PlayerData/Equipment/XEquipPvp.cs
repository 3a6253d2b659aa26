namespace Convoy.Game;

/// <summary>What one troop of a PvP opponent wears.</summary>
public sealed class XEquipPvp
{
    public readonly List<XEquip> equips = [];

    /// <summary>What sets of them add, by the attribute.</summary>
    public readonly OrderedMap<string, float> entries = [];
}
