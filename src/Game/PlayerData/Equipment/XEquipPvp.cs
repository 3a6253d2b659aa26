namespace Convoy.Game;

/// <summary>What one troop of a PvP opponent wears.</summary>
public sealed class XEquipPvp
{
    public readonly List<XEquip> equips = [];

    /// <summary>Set bonuses by attribute.</summary>
    public readonly OrderedMap<string, float> entries = [];
}
