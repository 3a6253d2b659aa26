namespace Convoy.Game;

/// <summary>The four numbers of a troop that its equipment changes.</summary>
/// <param name="ReloadSeconds">For a new clip.</param>
public readonly record struct TroopStats(float Life, float Damage, int Clip, float ReloadSeconds)
{
    /// <summary>Without equipment; zeros for a troop or a level that the tables lack.</summary>
    public static TroopStats Base(string id, int lv) =>
        XStaticMgr.instance.GetSBingZhonglvTable(id, lv) is { } level && XStaticMgr.instance.GetSattributeTabl(id) is { } unit
            ? new(level.life, level.damage, unit.bullet_num, unit.loading_time)
            : default;

    /// <summary>With what the player's troop wears.</summary>
    public static TroopStats Equipped(string id, int lv)
    {
        var bare = Base(id, lv);
        return new(
            XBingController.GetBingEquipAddPer(bare.Life, id, XStaticIdS.k_equip_main_attr_id_hp),
            XBingController.GetBingEquipAddPer(bare.Damage, id, XStaticIdS.k_equip_main_attr_id_atk),
            XBingController.GetBingEquipAddPer(bare.Clip, id, XStaticIdS.k_equip_deputy_attr_id_clip),
            bare.ReloadSeconds / (1 + XBingController.GetBingEquipAddToPer(0, id, XStaticIdS.k_equip_deputy_attr_id_reload)));
    }
}
