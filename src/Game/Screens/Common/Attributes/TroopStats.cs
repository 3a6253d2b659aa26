using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The numbers of a troop that its equipment changes.</summary>
/// <param name="Accuracy">1 is 100 %.</param>
public readonly record struct TroopStats(
    int Life, int Damage, int Clip, int Energy, float Accuracy, float ShotSeconds, float ReloadSeconds, float DeploySeconds)
{
    /// <summary>Without equipment; zeros for a troop or a level that the tables lack.</summary>
    public static TroopStats Base(string id, int lv)
    {
        var tables = XStaticMgr.instance;
        return (tables.GetSbingzhongTable(id), tables.GetSBingZhonglvTable(id, lv), tables.GetSattributeTabl(id)) is ({ } troop, { } level, { } unit)
            ? new(level.life, level.damage, unit.bullet_num, troop.tili, unit.accuracy, unit.attack_cd, unit.loading_time, troop.car_cd)
            : default;
    }

    /// <summary>With the pieces that the player's troop wears and the bonuses of their sets, rounded as in battle.</summary>
    public static TroopStats Equipped(string id, int lv)
    {
        float SetBonus(string key) => XBingController.GetBingEquipSuitAttrValue(id, key, isGood: true).attrValue / 100;
        var bare = Base(id, lv);
        return new(
            XBingController.GetBingEquipAddPer(bare.Life, id, k_equip_main_attr_id_hp),
            XBingController.GetBingEquipAddPer(bare.Damage, id, k_equip_main_attr_id_atk),
            XBingController.GetBingEquipAddPer(bare.Clip, id, k_equip_deputy_attr_id_clip),
            (int)MathF.Floor((1 - SetBonus(k_equip_suit_attr_key_nengliang)) * bare.Energy),
            bare.Accuracy + SetBonus(k_equip_suit_attr_key_accuracy),
            bare.ShotSeconds / (1 + SetBonus(k_equip_suit_attr_key_attack_cd)),
            bare.ReloadSeconds / (1 + XBingController.GetBingEquipAddToPer(0, id, k_equip_deputy_attr_id_reload)),
            bare.DeploySeconds / (1 + SetBonus(k_equip_suit_attr_key_bushu_cd)));
    }
}
