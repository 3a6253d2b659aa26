namespace Convoy.Game;

/// <summary>Who fired a shot. It stays true after the unit has died or is gone.</summary>
/// <param name="fromObjId">The unit's id, or an item's.</param>
/// <param name="fromObjType">The unit's kind, <c>XStaticEnum.k_obj_type_...</c>; -1 when no unit fired.</param>
public readonly record struct Shooter(string fromObjId, bool fromObjIsGood, int fromObjLv, int fromObjType, XBaseObject? fromObj)
{
    public static Shooter Of(XBaseObject unit) => new(unit.sdata.id, unit.isGood, unit.lv, unit.sdata.type, unit);

    /// <summary>For items and traps.</summary>
    public static Shooter Nobody(bool isGood, string id = "") => new(id, isGood, 0, -1, null);

    public bool IsPerson => fromObjType == XStaticEnum.k_obj_type_person;

    /// <summary>The unit while it is alive, otherwise null.</summary>
    public XBaseObject? Living => fromObj == null || fromObj.IsDead() ? null : fromObj;

    /// <summary>Inactive unless the shooter is of that troop.</summary>
    public Talent TalentOf(string troop, int index) =>
        fromObjId == troop ? XTalentTool.Get(troop, index, fromObjIsGood, fromObjLv) : default;
}
