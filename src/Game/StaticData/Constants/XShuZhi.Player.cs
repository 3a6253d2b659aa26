/*
 * Holds the fixed amounts, limits, waiting times and unlock stages for the player's resources,
 * tasks, equipment, store and camp. There is no logic here: callers read the values and apply
 * them. The scalars are const, so the compiler copies them into the calling code, and assemblies
 * that use them must be rebuilt after a change. The dictionaries and arrays are static readonly,
 * which fixes the reference but not the contents, so a caller that writes to one changes it for
 * the whole process.
 */
namespace Convoy.Game;

// What the player owns and how it comes back, tasks, equipment, store.
public static partial class XShuZhi
{
    public const int k_danyao_default = 55;
    public const int k_qiyou_default = 20;
    public const int k_ticket_default = 5;
    public const int k_ticket_default2 = 1;
    public const int k_tili_default = 30;
    /// <summary>
    /// A show limit does not bound the default: this resource starts at 55 against a limit of 40,
    /// while k_tili_default starts at 30, below its 100.
    /// </summary>
    public const int k_danyao_show_limit = 40;
    public const int k_qiyou_show_limit = 20;
    public const int k_ticket_show_limit = 5;
    public const int k_ticket_show_limit2 = 1;
    public const int k_tili_show_limit = 100;
    public const int k_danyao_use = 5;
    public const int k_qiyou_use = 5;
    public const int k_free_add_diamond = 5;
    public const int k_free_add_danyao = 15;
    public const int k_free_add_qiyou = 15;
    public const int k_free_add_ticket = 5;
    public const int k_free_add_tili = 25;
    public const int k_add_money_num = 10;
    public const int k_add_diamond_num = 5;
    public const int k_add_danyao_num = 5;
    public const int k_add_qiyou_num = 5;
    public const int k_add_ticket_num = 5;
    public const int k_add_tili_num = 10;
    public const int k_bq_money_num = 5;
    public const int k_bq_danyao_num = 5;
    public const int k_bq_danyao_qiyou_num = 5;
    public const int k_bq_qiyou_num = 5;
    public const int k_bq_tili_num = 10;
    public const int k_add_money = 600;
    public const int k_add_diamond = 600;
    /// <summary>
    /// Counted in seconds, so 720 is 12 minutes, the 900 below 15 minutes and the 180 for
    /// k_tili_restore_time 3 minutes.
    /// </summary>
    public const int k_danyao_restore_time = 720;
    public const int k_ticket_restore_time = 900;
    /// <summary>
    /// A time of day held as text, unlike the neighbouring durations, so it needs parsing before
    /// any arithmetic.
    /// </summary>
    public const string k_qiyou_reset_time = "00:00";
    public const int k_tili_restore_time = 180;
    public const int k_patrol_time_max = 28800;
    public const int k_patrol_time_rp = 7200;

    public const int k_task_daily_num = 5;
    public const int k_task_weekly_num = 6;

    // Equipment.
    public const int unlock_attr = 2;
    public const int lvup_attr = 1;
    public const int pos_max_count = 4;
    public const int k_attr_interval_lv = 5;
    /// <summary>
    /// The suffix _per does not settle the scale: k_juji_chuantou_per is a fraction (0.5),
    /// k_rouge_chengshengzhuiji_hp_per a percentage (50). Check the reader before changing this 80.
    /// </summary>
    public const float k_reset_fanhuan_per = 80f;
    public const int k_reset_limit_max = 1;

    // Store and gifts. "4-3" is chapter 4, stage 3.
    public const float k_shop_goods_safebox_money_rate = 18f;
    public const int k_shop_cabinet_ad_refresh_max_count = 1;
    public const int k_shop_cabinet_diamond_refresh_max_count = 5;
    public const int k_shop_cabinet_diamond_refresh_value = 25;
    public const int k_shop_box_key_refresh_value = 1;
    public const int k_shop_box_key_refresh_value2 = 1;
    public const int k_shop_box_key_refresh_value3 = 1;
    public const int k_shop_box_key_refresh_value4 = 1;
    public const int k_shop_bing_box_key_count = 0;
    public const int k_shop_equip_box_key_count = 0;
    public const int k_shop_bing_box_ad_count = 1;
    public const int k_shop_equip_box_ad_count = 1;
    public const int k_shop_bing_box_refresh_time = 43200;
    public const int k_shop_bing_box_refresh_time2 = 86400;
    public const int k_shop_equip_box_refresh_time = 43200;
    public const int k_shop_equip_box_refresh_time2 = 86400;
    public const int k_shop_equip_box_quality = 3;
    public const int k_shop_equip_box_quality2 = 4;
    public const int k_shop_equip_box_quality_max_num = 10;
    public const int k_shop_equip_box_quality_max_num2 = 10;
    public const int k_shop_box_get_exp = 50;
    public const int k_shop_box_get_exp2 = 300;
    public const int k_shop_money_ad_time = 43200;
    public const int k_shop_money_ad_time2 = 60;
    public const int k_shop_money_ad_time3 = 120;
    public const int k_action_gift_loacl_delay_day = 30;
    public const string shop_unlock = "4-3";
    /// <summary>
    /// Compare stages as numbers, chapter first: as plain text "34-2" sorts before "4-3", although
    /// chapter 34 comes later.
    /// </summary>
    public const string shop_activity = "34-2";

    // By the id of the goods.
    public static readonly Dictionary<string, int> k_shop_goods_free_times = new() { ["box_minyong"] = 1, ["box_junyong"] = 1, ["safebox"] = 1 };
    /// <summary>
    /// There is no "safebox" entry here, though the free-times and cooldown dictionaries have one.
    /// The indexer throws on a missing key, so use TryGetValue for arbitrary goods.
    /// </summary>
    public static readonly Dictionary<string, int> k_shop_goods_times_limit = new() { ["box_minyong"] = 5, ["box_junyong"] = 10 };
    public static readonly Dictionary<string, int> k_shop_goods_ad_cd = new() { ["box_minyong"] = 90, ["box_junyong"] = 180, ["safebox"] = 300 };
    /// <summary>
    /// Both lists start empty and are shared, so copy one before adding to it.
    /// </summary>
    public static readonly Dictionary<string, List<string>> k_shop_goods_lottery_default_id_s = new() { ["box_minyong"] = [], ["box_junyong"] = [] };

    // The camp, and chapter and stage that open each of its five buildings.
    public const string junying_unlock = "4-3";
    public static readonly int[] junying_chapter_unlock = [6, 22, 20, 4, 15];
    /// <summary>
    /// Paired by index with junying_chapter_unlock: index 0 gives 6-2, index 3 gives 4-2. Keep both
    /// arrays equally long and in the same order.
    /// </summary>
    public static readonly int[] junying_stage_unlock = [2, 4, 1, 2, 1];
}
