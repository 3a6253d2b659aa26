using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>What changes the damage of one type. Empty strings and 0 name nothing.</summary>
/// <param name="EquipAttr">The equipment attribute that resists it.</param>
/// <param name="DebuffAttr">The debuff attribute that lowers the resistance.</param>
/// <param name="WeakerEntry">The zombie modifier that lowers the enemies' resistance.</param>
/// <param name="TougherEntry">The zombie modifier that raises it.</param>
/// <param name="CutPerk">The perk that cuts it for persons.</param>
readonly record struct DamageKind(string EquipAttr, string DebuffAttr, string WeakerEntry = "", string TougherEntry = "", int CutPerk = 0)
{
    public static DamageKind Of(string zidan_type) => zidan_type switch
    {
        k_zidan_type_normal => new(
            k_equip_deputy_attr_id_kangxing_zidan, k_attr_type_kangxing_zidan, k_zombie_entry_b_2, k_zombie_entry_z_1, k_rouge_id_diyuzidan),
        k_zidan_type_bomb => new(
            k_equip_deputy_attr_id_kangxing_baozha, k_attr_type_kangxing_baozha, k_zombie_entry_b_3, k_zombie_entry_z_2, k_rouge_id_diyubaozha),
        k_zidan_type_chuantou => new(
            k_equip_deputy_attr_id_kangxing_chuantou, k_attr_type_kangxing_chuantou, k_zombie_entry_b_5, k_zombie_entry_z_8,
            k_rouge_id_diyujuji),
        k_zidan_type_fire => new(k_equip_deputy_attr_id_kangxing_fire, k_attr_type_kangxing_fire, k_zombie_entry_b_4, k_zombie_entry_z_3),
        k_dot_type_burn or k_dot_type_burn_a or k_dot_type_burn_jiaotu => new("", k_attr_type_kangxing_dot),
        _ => new("", ""),
    };
}
