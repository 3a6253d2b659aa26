using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The numbers of a troop that the attributes of its equipment change.</summary>
public readonly record struct TroopStats(int Life, int Damage, int Clip, float ReloadSeconds)
{
    /// <summary>Without equipment; zeros for a troop or a level that the tables lack.</summary>
    public static TroopStats Base(string id, int lv) =>
        (XStaticMgr.instance.GetSBingZhonglvTable(id, lv), XStaticMgr.instance.GetSattributeTabl(id)) is ({ } level, { } unit)
            ? new(level.life, level.damage, unit.bullet_num, unit.loading_time)
            : default;

    /// <summary>With the pieces that the player's troop wears, rounded as in battle. Set bonuses and talents are not counted.</summary>
    public static TroopStats Equipped(string id, int lv)
    {
        var bare = Base(id, lv);
        return new(
            XBingController.GetBingEquipAddPer(bare.Life, id, k_equip_main_attr_id_hp),
            XBingController.GetBingEquipAddPer(bare.Damage, id, k_equip_main_attr_id_atk),
            XBingController.GetBingEquipAddPer(bare.Clip, id, k_equip_deputy_attr_id_clip),
            bare.ReloadSeconds / (1 + XBingController.GetBingEquipAddToPer(0, id, k_equip_deputy_attr_id_reload)));
    }
}
