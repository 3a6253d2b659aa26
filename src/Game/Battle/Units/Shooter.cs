namespace Convoy.Game;

/// <summary>Who fired a shot. It stays true after the unit has died or is gone.</summary>
/// <param name="id">The unit's id, or an item's.</param>
/// <param name="type">The unit's kind, <c>XStaticEnum.k_obj_type_...</c>; -1 when no unit fired.</param>
public readonly record struct Shooter(string id, bool isGood, int lv, int type, XBaseObject? unit)
{
    public static Shooter Of(XBaseObject unit) => new(unit.sdata.id, unit.isGood, unit.lv, unit.sdata.type, unit);

    /// <summary>For items and traps.</summary>
    public static Shooter Nobody(bool isGood, string id = "") => new(id, isGood, 0, -1, null);

    public bool IsPerson => type == XStaticEnum.k_obj_type_person;

    /// <summary>The unit while it is alive, otherwise null.</summary>
    public XBaseObject? Living => unit == null || unit.IsDead() ? null : unit;

    /// <summary>Inactive unless the shooter is of that troop.</summary>
    public Talent TalentOf(string troop, int index) => id == troop ? XTalentTool.Get(troop, index, isGood, lv) : default;
}
