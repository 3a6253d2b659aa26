/*
 * Gives names to the row ids that code looks up in the static tables, and groups some of them into
 * lists, such as the troops for PvP or the goods of the lottery. An id has meaning only together
 * with its table: "1" is a building, a barracks row, an equipment attribute and a suit, depending
 * on where it is looked up. The constants must match the table data exactly, since the compiler
 * cannot check them. The lists are built from these constants, so a changed id reaches them by
 * itself, but a new id has to be added by hand. Two settings of the tutorial are plain static
 * fields that can be reassigned, and a new value then holds for the whole process.
 */
namespace Convoy.Game;

/// <summary>Ids of table rows that code knows by name. This file has units, projectiles, items, store and modes.</summary>
public static partial class XStaticIdS
{
    // SattributeTable: buildings, obstacles, vehicles, soldiers, zombies, events.
    public const string k_obj_id_base_car = "2";
    public const string k_obj_id_base_build = "1";
    public const string k_obj_id_youtong = "7";
    public const string k_obj_id_mine = "201";
    public const string k_obj_id_weiqiang = "5";
    /// <summary>
    /// The name puts _id last, so a search for k_obj_id_ does not find this obstacle.
    /// </summary>
    public const string k_obj_shabao_id = "6";
    public const string k_obj_id_diaobao = "3";
    public const string k_obj_id_zhangpeng = "4";
    public const string k_obj_id_jujishaota = "15";
    public const string k_obj_id_fangkongpao = "16";
    public const string k_obj_id_paijipao = "202";
    public const string k_obj_id_guileipao = "203";
    public const string k_obj_id_mine_mabi = "205";
    public const string k_obj_id_tuji_car = "24";
    public const string k_obj_id_tank_car = "25";
    /// <summary>
    /// Ids are strings because some are not numbers, such as this one, "zz4" or "e1". Compare them
    /// as text and do not parse them.
    /// </summary>
    public const string k_obj_id_zombie_base_build = "zb1";
    /// <summary>
    /// From here to "114" come the twenty soldiers. Their ids recur as the number in the k_talent_
    /// names, so a changed id must be followed there too.
    /// </summary>
    public const string k_obj_id_tuji_man = "8";
    public const string k_obj_id_yiliao_man = "9";
    public const string k_obj_id_liudan_man = "10";
    /// <summary>
    /// The basic troop: it is the default both for activated troops and for the line-up in XShuZhi,
    /// and it is what k_call_bing_id_s gives for k_obj_id_yuanlao_man.
    /// </summary>
    public const string k_obj_id_bu_man = "21";
    public const string k_obj_id_juji_man = "22";
    public const string k_obj_id_huojian_man = "23";
    public const string k_obj_id_fangbao_man = "101";
    public const string k_obj_id_penhuo_man = "102";
    public const string k_obj_id_saolei_man = "103";
    public const string k_obj_id_zhiyuan_man = "104";
    public const string k_obj_id_ansha_man = "105";
    public const string k_obj_id_buji_man = "106";
    public const string k_obj_id_qianhao_man = "107";
    public const string k_obj_id_lieying_man = "108";
    public const string k_obj_id_bilei_man = "109";
    public const string k_obj_id_junyi_man = "110";
    public const string k_obj_id_swat_man = "111";
    public const string k_obj_id_ghosts_man = "112";
    public const string k_obj_id_zhidao_man = "113";
    public const string k_obj_id_yuanlao_man = "114";
    /// <summary>
    /// "zz4", "zz6" and "zz8" are also projectile ids further down. The strings are equal but
    /// belong to different tables.
    /// </summary>
    public const string k_obj_id_zombie_zz4 = "zz4";
    public const string k_obj_id_zombie_zz5 = "zz5";
    public const string k_obj_id_zombie_zz6 = "zz6";
    public const string k_obj_id_zombie_zz7 = "zz7";
    public const string k_obj_id_zombie_zz8 = "zz8";
    public const string k_obj_id_zombie_zz9 = "zz9";
    public const string k_obj_id_event_laotou = "e1";
    public const string k_obj_id_event_kongtou = "e2";

    // SZiDanTable, and the perks and talents that change a projectile.
    public const string k_liudan_zidan_id = "10";
    /// <summary>
    /// A dotted id is a variant of the row before the dot. The explosion has the suffix .2, as in
    /// "10" and "10.2" or "23" and "23.2"; this variant "10.01" has its own explosion, "10.02". The
    /// digits after the dot are part of the text, so "10.2" and "10.02" are different rows.
    /// </summary>
    public const string k_liuan_yichan_zidan_id = "10.01";
    public const string k_liudan_bobm_zidan_id = "10.2";
    public const string k_liudan_yichan_bobm_zidan_id = "10.02";
    public const string k_huojian_zidan_id = "23";
    public const string k_huojian_bobm_zidan_id = "23.2";
    public const string k_penhuo_zidan_id = "102";
    public const string k_xiandan_zidan_id = "107";
    /// <summary>
    /// Equal to k_obj_id_zhidao_man, "113", the soldier's id in the unit table.
    /// </summary>
    public const string k_liudan_zidan_small_id = "113";
    public const string k_liudan_bobm_zidan_small_id = "113.2";
    public const string k_guilei_zidan_id = "203";
    public const string k_guilei_bomb_zidan_id = "203.2";
    public const string k_guilei_dianci_zidan_id = "203.3";
    public const string k_penhuo_xianjing_zidan_id = "1001";
    public const string k_penhuo_jiaotu_zidan_id = "1002";
    public const string k_tanke_zidan_id = "25";
    public const string k_tanke_bomb_zidan_id = "25.2";
    public const string k_zombie_zidan_shazi_id = "zz4";
    public const string k_zombie_zidan_suolian_id = "zz6";
    public const string k_zombie_zidan_guntou_id = "zz8";
    public const string k_plane_zidan = "i1";
    public const string k_yanwudan_zidan = "i3";
    /// <summary>
    /// Perk ids are ints, unlike the string ids around them.
    /// </summary>
    public const int k_rouge_id_diyuzidan = 7;
    public const int k_rouge_id_qianglizidan = 37;
    public const int k_rouge_id_qianglizidan2 = 63;
    public const int k_rouge_id_gaizhuangzidan = 78;
    /// <summary>
    /// This and the next three are talent indices, counted within the troop named in the constant.
    /// They fill the values left out of the talent lists of troops 21, 22, 107 and 112.
    /// </summary>
    public const int k_talent_21_yedanzidan = 3;
    public const int k_talent_22_qianglizidan = 3;
    public const int k_talent_107_duofazidan = 1;
    public const int k_talent_112_gaizhuangzidan = 2;
    /// <summary>
    /// Belongs to the k_equip_deputy_attr_id_ series below, which goes from "6" to "8" because "7"
    /// is used here.
    /// </summary>
    public const string k_equip_deputy_attr_id_kangxing_zidan = "7";

    // SItemTable.
    public const string k_obj_id_item_plane = "i1";
    public const string k_obj_id_item_daodan = "i2";
    public const string k_obj_id_item_yanwudan = "i3";
    public const string k_obj_id_item_jihuo = "i4";
    /// <summary>
    /// An item for vehicles, like "i7": both are in k_zaiju_item_ids and are left out of
    /// k_all_item_s.
    /// </summary>
    public const string k_obj_id_zaiju_item_jihuo = "i5";
    public const string k_obj_id_item_army = "i6";
    public const string k_obj_id_item_tank_jihuo = "i7";

    // SShopTable.
    public const string k_shop_bing_suipian_goods = "box_bing_1";
    public const string k_shop_bing_suipian_goods2 = "box_bing_2";
    public const string k_shop_bing_equip_goods = "box_equip_1";
    public const string k_shop_bing_equip_goods2 = "box_equip_2";
    public const string k_shop_money_goods = "duihuan_money_1";
    public const string k_shop_money_goods2 = "duihuan_money_2";
    public const string k_shop_money_goods3 = "duihuan_money_3";
    /// <summary>
    /// The store dictionaries in XShuZhi use the literal "safebox" as key and not this constant, so
    /// change both together.
    /// </summary>
    public const string k_shop_safebox_id = "safebox";

    // SBasisTable, and the territory map.
    public const string k_basis_bingying_a = "1";
    /// <summary>
    /// The values "1" to "4" are also the keys of XShuZhi.k_base_unlock_stages, written there as
    /// literals: this "2" opens at stage "4_4".
    /// </summary>
    public const string k_basis_bingying_b = "2";
    public const string k_basis_bingying_c = "3";
    public const string k_basis_yiliao = "4";
    public const string k_4x_layer = "4X";
    /// <summary>
    /// A string "0", not to be confused with the int 0 of k_4x_queue_type_march.
    /// </summary>
    public const string k_4x_country_player = "0";
    public const string K_4x_country_no_owner = "Unoccupied";
    public const int k_4x_queue_type_march = 0;
    public const int k_4x_queue_type_outpost = 1;
    /// <summary>
    /// The leading zero counts: parsed to a number and back, "016" becomes "16" and no longer
    /// matches.
    /// </summary>
    public const string k_4x_other_id = "016";

    // SEquipAttrTable, SEquipDeputyAttrTable, SEquipSuitTable.
    public const string k_equip_main_attr_id_hp = "1";
    public const string k_equip_main_attr_id_atk = "2";
    /// <summary>
    /// Main and deputy attributes are numbered separately. "1" and "2" agree in both, but from "3"
    /// on only the deputy series has constants.
    /// </summary>
    public const string k_equip_deputy_attr_id_hp = "1";
    public const string k_equip_deputy_attr_id_atk = "2";
    public const string k_equip_deputy_attr_id_clip = "3";
    public const string k_equip_deputy_attr_id_reload = "4";
    public const string k_equip_deputy_attr_id_crit = "5";
    public const string k_equip_deputy_attr_id_crit_damage = "6";
    public const string k_equip_deputy_attr_id_kangxing_baozha = "8";
    public const string k_equip_deputy_attr_id_kangxing_fire = "9";
    public const string k_equip_deputy_attr_id_kangxing_chuantou = "10";
    /// <summary>
    /// These four keys are Chinese text and have to equal the table's text character by character,
    /// including the Latin "CD" in two of them. Translating them here alone would break the match.
    /// </summary>
    public const string k_equip_suit_attr_key_accuracy = "命中加成";
    public const string k_equip_suit_attr_key_bushu_cd = "部署CD缩短";
    public const string k_equip_suit_attr_key_attack_cd = "射速加成";
    public const string k_equip_suit_attr_key_nengliang = "能量成本降低";
    public const string k_equip_suit_id = "1";
    public const string k_equip_suit2_id = "2";
    public const string k_equip_suit3_id = "3";
    public const string k_equip_suit4_id = "4";

    // SZombieEntryTable.
    public const string k_zombie_entry_b_1 = "b1";
    public const string k_zombie_entry_b_2 = "b2";
    public const string k_zombie_entry_b_3 = "b3";
    public const string k_zombie_entry_b_4 = "b4";
    public const string k_zombie_entry_b_5 = "b5";
    public const string k_zombie_entry_b_6 = "b6";
    public const string k_zombie_entry_b_7 = "b7";
    public const string k_zombie_entry_b_8 = "b8";
    public const string k_zombie_entry_b_9 = "b9";
    /// <summary>
    /// The b and z series both run from 1 to 9, so the letter is needed to tell "b1" from "z1".
    /// </summary>
    public const string k_zombie_entry_z_1 = "z1";
    public const string k_zombie_entry_z_2 = "z2";
    public const string k_zombie_entry_z_3 = "z3";
    public const string k_zombie_entry_z_4 = "z4";
    public const string k_zombie_entry_z_5 = "z5";
    public const string k_zombie_entry_z_6 = "z6";
    public const string k_zombie_entry_z_7 = "z7";
    public const string k_zombie_entry_z_8 = "z8";
    public const string k_zombie_entry_z_9 = "z9";

    public const string k_dot_jiaotu_burn = "burn_jiaotu";
    public const string k_player_rank_id = "player_rank";

    /// <summary>Script with which the tutorial begins; 0 or less disables it.</summary>
    public static int guide_id_default = 1;

    /// <summary>Whether scripts that wait for a condition are used.</summary>
    public static bool guide_cond_use = true;

    /// <summary>
    /// The vehicle items "i5" and "i7". Together with k_all_item_s they cover the seven item ids
    /// without overlap.
    /// </summary>
    public static readonly string[] k_zaiju_item_ids = [k_obj_id_zaiju_item_jihuo, k_obj_id_item_tank_jihuo];
    /// <summary>
    /// Leaves out the vehicle items despite its name, so it is "i1" to "i4" and "i6".
    /// XShuZhi.k_corpse_fight_ban_items lists "i6" as banned in zombie mode.
    /// </summary>
    public static readonly string[] k_all_item_s =
        [k_obj_id_item_plane, k_obj_id_item_daodan, k_obj_id_item_yanwudan, k_obj_id_item_jihuo, k_obj_id_item_army];

    /// <summary>Which troop a troop summons.</summary>
    public static readonly Dictionary<string, string> k_call_bing_id_s = new() { [k_obj_id_yuanlao_man] = k_obj_id_bu_man };

    /// <summary>
    /// None of these four is a key of the store dictionaries in XShuZhi, which know "box_minyong",
    /// "box_junyong" and "safebox", so an indexer lookup there with one of them throws.
    /// </summary>
    public static readonly string[] k_shop_lottery_goods_ids =
        [k_shop_bing_suipian_goods, k_shop_bing_suipian_goods2, k_shop_bing_equip_goods, k_shop_bing_equip_goods2];

    /// <summary>
    /// Troops "8", "9", "10", "21", "22" and "23"; no soldier from "101" upwards is included.
    /// </summary>
    public static readonly string[] k_pvp_fight_bing_ids =
        [k_obj_id_tuji_man, k_obj_id_yiliao_man, k_obj_id_liudan_man, k_obj_id_bu_man, k_obj_id_juji_man, k_obj_id_huojian_man];

    /// <summary>
    /// Suit "1" is at index 0, so position and id differ by one.
    /// </summary>
    public static readonly string[] k_equip_suit_ids = [k_equip_suit_id, k_equip_suit2_id, k_equip_suit3_id, k_equip_suit4_id];
}
