/*
 * Gives the game one spelling for the strings and codes that are compared as plain values, and
 * holds no logic. Data that stores one of these strings stops matching as soon as the value here
 * is changed. The constants are compiled into the code that uses them, while the arrays are
 * created once and shared, so a write to an element would be seen by every reader. The aura and
 * pop-up arrays are built from the constants and follow a change to them; the attribute lists
 * repeat their text as literals and do not.
 */
namespace Convoy.Game;

/// <summary>String constants and codes that tables, reward strings and rules share.</summary>
public static class XStaticTypeS
{
    public const int k_game_type_main = 0;
    public const int k_game_type_zombie = 3;
    /// <summary>
    /// Numbered apart from the game types: zombie is 3 there but 2 here, so the codes cannot stand
    /// in for each other.
    /// </summary>
    public const int k_bing_type_normal = 1;
    public const int k_bing_type_zombie = 2;

    // Types of rewards and unlocks.
    public const string k_t_turnon = "开关";
    public const string k_t_money = "金钱";
    public const string k_t_diamond = "钻石";
    public const string k_t_danyao = "弹药";
    public const string k_t_qiyou = "汽油";
    public const string k_t_exp = "经验";
    public const string k_t_weaponpiece = "道具设计图";
    public const string k_t_shop_baoxiang = "商店宝箱";
    public const string k_t_4x_rank_point = "4X排行积分";
    /// <summary>
    /// Also the beginning of 兵种碎片, 兵种宝箱经验 and 兵种稀有碎片, so only a comparison of the whole string
    /// tells these types apart.
    /// </summary>
    public const string k_t_arms = "兵种";
    public const string k_t_arms_piece = "兵种碎片";
    public const string k_t_vehicles = "载具";
    public const string k_t_weapon = "道具";
    public const string k_t_shangzhen_bing_count = "上阵兵种上限";
    public const string k_t_shangzhen_zaiju_count = "上阵载具上限";
    public const string k_t_base = "基地";
    public const string k_t_box_exp = "兵种宝箱经验";
    public const string k_t_equip = "装备";
    public const string k_t_equip_daibi = "装备代币";
    public const string k_t_zaiju_suipian = "载具碎片";
    public const string k_t_quality_box = "品质宝箱";
    /// <summary>
    /// The first key carries no number: 宝箱钥匙 plus a number gives a valid type for 2 to 4, but not
    /// for 1. The 天赋石 types follow the same pattern up to 3.
    /// </summary>
    public const string k_t_box_key = "宝箱钥匙";
    public const string k_t_box_key2 = "宝箱钥匙2";
    public const string k_t_box_key3 = "宝箱钥匙3";
    public const string k_t_box_key4 = "宝箱钥匙4";
    public const string k_t_junying = "军营";
    public const string k_t_talent = "天赋石";
    public const string k_t_talent2 = "天赋石2";
    public const string k_t_talent3 = "天赋石3";
    public const string k_t_bingzhong_supian_rare = "兵种稀有碎片";
    public const string k_t_bingzhong_supian_epic = "兵种史诗碎片";
    public const string k_t_bingzhong_supian_legend = "兵种传说碎片";
    public const string k_t_store_gift = "商城礼包";

    // Debuffs and buffs.
    public const string k_debuff_type_zhimang = "致盲";
    public const string k_debuff_type_kesou = "咳嗽";
    public const string k_debuff_type_yazhi = "压制";
    public const string k_debuff_type_shiheng = "失衡";
    public const string k_debuff_type_xuruo = "虚弱";
    public const string k_debuff_type_mabi = "麻痹";
    public const string k_debuff_type_chihuan = "迟缓";
    public const string k_debuff_type_baolu = "暴露";
    /// <summary>
    /// The underscore is part of the value, so text that joins it to other parts with underscores
    /// cannot be split at each one.
    /// </summary>
    public const string k_debuff_type_jiansu_yedan = "减速_液氮";
    public const string k_normalbuff_type_kuangbao = "狂暴";
    public const string k_normalbuff_type_call_bing = "召兵";
    public const string k_normalbull_type_qingdaofu = "清道夫";
    public const string k_normalbuff_type_cunhuo = "存活";
    public const string k_normalbuff_type_zombie_zz5 = "僵尸zz5回血";

    // Attributes and kinds of damage.
    public const string k_attr_type_jingzhundu = "精准度";
    public const string k_attr_type_yisu = "移速";
    public const string k_attr_type_shanghai = "伤害";
    public const string k_attr_type_gongsu = "攻速";
    /// <summary>
    /// The five kangxing values are Latin text, unlike the attributes above, and equal no entry of
    /// k_yangcheng_kangxing_type.
    /// </summary>
    public const string k_attr_type_kangxing_zidan = "kangxing_zidan";
    public const string k_attr_type_kangxing_baozha = "kangxing_baozha";
    public const string k_attr_type_kangxing_chuantou = "kangxing_chuantou";
    public const string k_attr_type_kangxing_fire = "kangxing_fire";
    public const string k_attr_type_kangxing_dot = "kangxing_dot_burn";
    public const string k_zidan_type_jinzhan = "近战";
    public const string k_zidan_type_normal = "子弹";
    public const string k_zidan_type_bomb = "爆炸";
    public const string k_zidan_type_chuantou = "穿透";
    public const string k_zidan_type_fire = "火焰";
    public const string k_dot_type_burn = "burn";
    public const string k_dot_type_burn_a = "burn_a";
    public const string k_dot_type_burn_jiaotu = "burn_jiaotu";
    /// <summary>
    /// Same text as k_attr_type_shanghai, so one switch cannot have both as case labels.
    /// </summary>
    public const string hit_type = "伤害";

    // SCircleTable: auras.
    public const string k_circle_damage = "damage";
    public const string k_circle_accuracy = "accuracy";
    public const string k_circle_damage_accuracy = "damage_accuracy";
    public const string k_circle_damage_b = "damage_b";
    public const string k_circle_buji = "buji_light";
    public const string k_circle_junyi = "junyi_light";
    public const string k_circle_flame_trap = "flame_trap";

    /// <summary>Auras that move with their owner.</summary>
    public static readonly string[] k_circle_follow_owner =
        [k_circle_damage, k_circle_accuracy, k_circle_damage_accuracy, k_circle_damage_b, k_circle_buji, k_circle_junyi];

    /// <summary>Auras that stay where they were placed.</summary>
    public static readonly string[] k_circle_area = [k_circle_flame_trap];

    // Gift packs, and what is paid with.
    public const string k_shop_gift_lie_sha = "猎杀礼包";
    public const string k_shop_gift_zaiju = "载具礼包";
    public const string k_shop_gift_yuanzhu = "援助礼包";
    public const string k_shop_gift_danyao = "弹药库礼包";
    public const string k_shop_ad_type = "广告";
    public const string k_shop_free_type = "免费";
    public const string k_shop_rmb_type = "RMB";
    public const string k_shop_key_type = "钥匙";

    public const string k_shop_duihuan_money_type = "兑换金钱";
    public const string k_shop_duihuan_diamond_type = "兑换钻石";

    /// <summary>Gift packs that are offered as pop-ups.</summary>
    public static readonly string[] k_shop_popup_gift_type = [k_shop_gift_lie_sha, k_shop_gift_danyao];

    // Attributes that screens list, in this order.
    public static readonly string[] k_yangcheng_bing_attr_type =
        ["生命值", "能量消耗", "部署数量", "伤害", "射速", "弹匣容量", "换弹速度", "生成冷却时间", "精准度", "攻击范围"];
    /// <summary>
    /// An index is valid for one list only: 伤害 is at 3 in the list above but at 1 here.
    /// </summary>
    public static readonly string[] k_lvup_bing_attr_type = ["生命值", "伤害", "治疗量"];
    public static readonly string[] k_yangcheng_item_attr_type = ["冷却", "伤害", "持续时长", "伞兵数量", "伞兵等级"];
    /// <summary>
    /// Range comes before accuracy here, the reverse of k_yangcheng_bing_attr_type.
    /// </summary>
    public static readonly string[] k_zaiju_attr_type = ["生命值", "伤害", "攻击范围", "精准度", "射速"];
    /// <summary>
    /// The first four equal k_zidan_type_ values; 毒气 has no constant here, and 近战 is not listed.
    /// </summary>
    public static readonly string[] k_yangcheng_kangxing_type = ["子弹", "爆炸", "穿透", "火焰", "毒气"];

    /// <summary>
    /// Not the 生命值 of the lists above, so searching them for this constant finds nothing.
    /// </summary>
    public const string hp = "血量";
    public const string atk = "攻击力";
}
