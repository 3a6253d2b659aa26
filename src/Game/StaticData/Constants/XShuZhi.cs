namespace Convoy.Game;

/// <summary>
/// Fixed design numbers, that are not in any table. Times are in seconds, or milliseconds with _ms. This file has line-up, troops and
/// battle.
/// </summary>
public static class XShuZhi
{
    // Line-up. "2-3" is chapter 2, stage 3.
    public const int k_bingzhong_shagnzhen_num_min = 2;
    public const int k_bingzhong_shagnzhen_num_max = 4;
    public const int k_zaiju_shagnzhen_num_min = 0;
    public const int k_zaiju_shagnzhen_num_max = 1;
    public static readonly string[] k_bingzhong_default_activated = [XStaticIdS.k_obj_id_bu_man];
    public static readonly string[] k_bingzhong_default_shangzhen = [XStaticIdS.k_obj_id_bu_man];

    /// <summary>Stages that open the four troop slots.</summary>
    public static readonly string[] zr_bing_slot_lv_unlock = ["1-1", "1-1", "2-1", "3-3"];
    public const string zr_zaiju_slot_lv_unlock = "2-3";

    // Debuffs: strengths as fractions, then durations.
    public const float k_zhimang_jingzhundu = 0.33f;
    public const float k_zhimang_yisu = 0.33f;
    public const float k_yazhi_jingzhundu = 0.33f;
    public const float k_xuruo_shanghai = 0.2f;
    public const float k_chihuan_shanghai = 0.2f;
    public const float k_chihuan_gongsu = 0.2f;
    public const int k_baolu_kangxing = 30;                         // points of every resistance that an exposed unit loses
    public const float k_jiansu_yedan_yisu = 0.5f;
    public const float k_zhimang_time = 2f;
    public const float k_yazhi_time = 2f;
    public const float k_kesou_time = 0.1f;
    public const float k_shiheng_time = 1.33f;
    public const float k_mabi_time = 0.2f;
    public const float k_chihuan_time = 2f;
    public const float k_baolu_time = 2f;
    public const float k_jiansu_yedan_time = 0.5f;

    // Units.
    public const float k_bing_rush_plus = 3f;                       // units per second added by a rush
    public const float k_zidan_penhuo_damage_interval = 1f;         // between two burns of a flame
    public const float k_paijipao_range = 8f;                       // how far from its area's middle a mortar shell may land
    public const int k_zhidao_son_num = 2;                          // bounces of a cluster grenade, their length and speed
    public const float k_zhidao_son_dist = 5f;
    public const float k_zhidao_son_speed = 10f;
    public const int k_kangxing_max = 80;                           // limits of a resistance, in percent
    public const int k_kangxing_min = -300;
    public const float yiliao_radius = 7f;                          // the medic's reach, interval and number of patients
    public const float yiliao_cd = 1f;
    public const float yiliao_bingzhong_num = 5f;
    public const float circle_cd = 0.06666667f;                     // between two refreshes of an aura
    public const float zhiyuan_radius = 7f;
    public const float zhiyuan_cd = 1f;
    public const float zhiyuan_bingzhong_num = 5f;
    public const float k_spawn_car_delay = 0.8f;
    public const float k_spawn_build_onece_delay = 1f;
    public const float k_spawn_zhujidi_delay_offset = 0.01f;        // fraction by which a wave's interval varies
    public const float k_huojian_yishang = 0.25f;                   // extra rocket damage against vehicles and buildings
    public const float k_juji_chuantou_per = 0.5f;                  // damage that a piercing shot keeps behind its first victim
    public const float k_state_kuangbao_per = 0.25f;                // fraction of hit points at which troop "111" goes berserk
    public const float k_state_kuangbao_time = 3.5f;
    public const float k_state_callbing_per = 0.3f;                 // fraction of hit points lost for each soldier a commander summons
    public const float k_state_callbing_time = float.MaxValue;  // never runs out
    public const float k_state_qingdaofu_time = 1f;
    public const float front_car_dist = 10f;                        // gap that a vehicle keeps to the one ahead
    public const float k_zhujidi_bomb_radius = 8f;

    // Battle.
    public const int k_game_tili = 600;
    public const int k_game_max_tili = 1000;
    public const int k_tili_add_num = 8;
    public const int k_good_man_max_num = 10;
    public const int k_bad_man_max_num = 30;                        // beyond this only summoned enemies still come
    public const float k_game_max_timer = 180f;
    public const float k_rouge_chengshengzhuiji_hp_per = 50f;       // percent of hit points below which the finishing perk acts
    public const float k_rouge_minjie_loadtime_per = 50f;
    public const float k_rouge_yiyahuanya_radius = 5f;              // reach of a fallen infantryman's fire-rate bonus
    public const float k_rouge_yiyahuanya_atkspeed_per = 25f;
    public const float k_rouge_jinjizhixue_cd = 5f;
    public const float k_rouge_sheshen_radius = 5f;                 // reach of a barrier given to allies
    public const float k_fangkongpao_fanwei = 15f;                  // reach of an anti-aircraft gun
    public const float k_fangkongpao_fanwei_height = 5f;
    public const float k_fangkongpao_shoot_time = 2.5f;
    public const float k_jihuo_fanwei = 3f;                         // a focus item marks an enemy this near to its drop point
    public const float k_jihuo_atk_distance = 50f;                  // units this near fire at the mark, whatever their own range
    public const int k_zaiju_jihuo_init_num = 5;
    public const int k_zaiju_jihuo_tank_num = 1;
    public const float k_zaiju_tank_rot_speed = 23f;                // degrees a second
    public const int k_game_lock_time = 60;
    public const int k_xunluo_shouyi_times = 2;
    public const float k_item_plane_attack_distance = 18.2f;
    public const float k_item_tank_to_car_distance_max = 15f;
    public const float k_item_tank_to_car_distance_min = 3f;
    public const float k_guide_game_section_1_waittime = 2f;
    public const float k_guide_game_section_1_cam_dt_basebuild = 1f;
    public const float k_guide_game_section_1_cam_dt_basecar = 1f;
    public const float k_guide_game_section_2_waittime = 1f;
    public const float k_guide_game_cam_moved_wait_time = 0.3f;
    public const int k_revive_add_time = 60;
    public const int k_revive_timer = 10;
    public const int k_revive_car_num = 1;
    public const int k_revive_time_num = 1;
    public const int k_revive_time_min = 5;
    public const float k_fight_radomn_item_dt = 45f;  // in the tutorial only; elsewhere a free item comes every 10
    public const float k_guide_fight_radomn_item_dt = 45f;
    public const int k_fight_ad_fly_award_num = 1;
    public const float k_zuobi_hp_per = 0.25f;                      // extra hit points for a player who keeps losing
    public const float k_zuobi_radomn_item_cd_per = -0.33f;
    public const float k_guide_enemy_atk_per = -0.5f;
    public const float k_item_kongjiang_max_z = 90f;
    public const float k_car_attr_param_with_player_lv = 1.195f;
    public const float k_car_attr_param_with_pass_stage = 1.035f;
    public const float k_car_attr_param_with_chapter_2 = 0.3f;
    public const int k_chaping_ad_chapter = 30;
    public const int k_fight_rouge_refrsh_max_count = 3;
    public const int k_fight_rouge_allin_max_count = 1;

    public const int k_pvp_fight_need_ticket = 1;
    public const int k_pvp_rouge_def_pick = 4;
    public const int k_pvp_rouge_more_pick = 1;
    public const int k_pvp_rouge_show_num = 8;
    public const int k_pvp_fight_game_timer = 180;
    public const int k_pvp_match_timer = 60;
    public const int k_pvp_zhenrong_slot = 4;
    public const int k_pvp_total_day = 30;
    public const int k_pvp_zuanshi_buy_ticket = 5;
    public const int k_pvp_begin_dt = 1725552000;           // time stamps of the first season
    public const int k_pvp_end_dt = 1728057600;
    public const int k_pvp_rank_update_tiem = 3600;
    public const int k_pvp_rank_update_show_num = 50;
    public const int k_pvp_season_init_point = 950;
    public const int k_pvp_height_min_point = 100;          // bands around the player's points in which opponents are sought
    public const int k_pvp_height_max_point = 200;
    public const int k_pvp_middle_min_point = 0;
    public const int k_pvp_middle_max_point = 100;
    public const int k_pvp_low_min_point = -50;
    public const int k_pvp_low_max_point = 50;
    public const int k_pvp_min_point = -50;                 // by which a band widens while nobody is found
    public const int k_pvp_max_point = 50;
    public const int k_pvp_refrsh_diamond = 5;
    public const int k_pvp_season_down_point = 3000;

    // Resources and their regeneration, tasks, equipment, store.

    public const int k_danyao_default = 55;
    public const int k_qiyou_default = 20;
    public const int k_ticket_default = 5;
    public const int k_ticket_default2 = 1;
    public const int k_tili_default = 30;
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
    public const int k_danyao_restore_time = 720;
    public const int k_ticket_restore_time = 900;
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
    public const string shop_activity = "34-2";

    // By the id of the goods.
    public static readonly Dictionary<string, int> k_shop_goods_free_times = new() { ["box_minyong"] = 1, ["box_junyong"] = 1, ["safebox"] = 1 };
    public static readonly Dictionary<string, int> k_shop_goods_times_limit = new() { ["box_minyong"] = 5, ["box_junyong"] = 10 };
    public static readonly Dictionary<string, int> k_shop_goods_ad_cd = new() { ["box_minyong"] = 90, ["box_junyong"] = 180, ["safebox"] = 300 };
    public static readonly Dictionary<string, List<string>> k_shop_goods_lottery_default_id_s = new() { ["box_minyong"] = [], ["box_junyong"] = [] };

    // The camp, and chapter and stage that open each of its five buildings.
    public const string junying_unlock = "4-3";
    public static readonly int[] junying_chapter_unlock = [6, 22, 20, 4, 15];
    public static readonly int[] junying_stage_unlock = [2, 4, 1, 2, 1];

    // PvP, zombie mode, territory map.

    /// <summary>Change of the player's points after a battle. A lead of less than 400 points is ignored.</summary>
    public static long GetPvpFightPoint(long own, long enemy, bool won)
    {
        double expected = 1 / (Math.Pow(10, (enemy - own) / 400) + 1);
        return (long)Math.Ceiling(((won ? 1 : 0) - expected) * 25);
    }

    // Zombie mode.
    public const int k_corpse_max_stage = 51;
    public const float k_corpse_zombie_interval_max = 2f;
    public const float k_corpse_zombie_intensity_plus_constant_1 = 0.4336f;
    public const float k_corpse_zombie_intensity_plus_constant_2 = 1.4616f;
    public const int k_corpse_zombie_intensity_plus_average_lv = 5;
    public const int k_corpse_game_tili = 600;
    public const int k_corpse_game_max_tili = 1000;
    public const int k_corpse_tili_add_num = 8;
    public const int k_corpse_def_ticket = 2;
    public const int k_corpse_ad_ticket = 2;
    public const int k_corpse_begin_time = 1730764800;
    public const int k_corpse_end_time = 1736467200;
    public const int k_corpse_total_day = 7;
    public const float k_corpse_radomn_item_dt = 10f;
    public const float k_corpse_zombie_shazi_rate = 0.5f;
    public const float k_corpse_zombie_shazi_time = 2f;
    public const float k_corpse_zombie_meinv_atk_plus = 0.1f;
    public const float k_corpse_zombie_meinv_speed_plus = 0.1f;
    public const int k_corpse_rank_max_count = 50;
    public const float k_corpse_refrsh_rank_enmey_time = 3600f;
    public const float k_corpse_pick_zhenrong_time = 60f;
    public static readonly string[] k_corpse_fight_ban_bings = [XStaticIdS.k_obj_id_yuanlao_man, XStaticIdS.k_obj_id_zhidao_man];
    public static readonly string[] k_corpse_fight_ban_items = [XStaticIdS.k_obj_id_item_army];

    // Territory map.
    public const int k_4x_map_march_time_per_unit_ms = 10000;
    public const int k_4x_map_queue_free_work_time = 1800;
    public const int k_4x_map_queue_mam_num = 3;
    public const int k_4x_map_deploy_tili = 10;
    public const float k_4x_map_queue_speedup_per = 0.5f;
    public const int k_4x_map_ai_action_cd_online_floating_range = 60000;
    public const int k_4x_map_ai_offline_time_max_ms = 28800000;
    public const int k_4x_map_config_id = 1;
    public const int k_4x_map_outpost_cd = 300000;
    public const int k_4x_map_outpost_num_max = 5;
    public const string k_4x_color_player = "#10b9ff";
    public const string k_4x_color_no_owner = "#6b4625";
    public const int k_4x_rank_show_num = 20;
    public const float k_4x_line_mat_titling_factor = 0.7f;
    public const float k_4x_pve_offline_wait_time_ms = 300000;
    public const string k_4x_map_unlocl_stage = "3_2";      // chapter_stage
    public const int k_4x_fenbing_per = 67;
    public static readonly string[] k_4x_ban_search_no_owner_s = [XStaticIdS.k_4x_other_id];

    /// <summary>Stage that opens a base building, by its id.</summary>
    public static readonly Dictionary<string, string> k_base_unlock_stages = new() { ["1"] = "4_2", ["4"] = "4_2", ["2"] = "4_4", ["3"] = "6_2" };
}
