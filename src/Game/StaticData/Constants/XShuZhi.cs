namespace Convoy.Game;

/// <summary>
/// Fixed design numbers, as far as no table holds them. Times are seconds, with _ms milliseconds. This file has line-up, troops
/// and battle.
/// </summary>
public static partial class XShuZhi
{
    // Line-up. "2-3" is chapter 2, stage 3.
    public const int k_bingzhong_shagnzhen_num_min = 2;
    public const int k_bingzhong_shagnzhen_num_max = 4;
    public const int k_zaiju_shagnzhen_num_min = 0;
    public const int k_zaiju_shagnzhen_num_max = 1;
    public static readonly string[] k_bingzhong_default_activated = [XStaticIdS.k_obj_id_bu_man];
    public static readonly string[] k_bingzhong_default_shangzhen = [XStaticIdS.k_obj_id_bu_man];

    /// <summary>Stages that open the four places for troops.</summary>
    public static readonly string[] zr_bing_slot_lv_unlock = ["1-1", "1-1", "2-1", "3-3"];
    public const string zr_zaiju_slot_lv_unlock = "2-3";

    // Debuffs: shares, then how long they last.
    public const float k_zhimang_jingzhundu = 0.33f;
    public const float k_zhimang_yisu = 0.33f;
    public const float k_yazhi_jingzhundu = 0.33f;
    public const float k_xuruo_shanghai = 0.2f;
    public const float k_chihuan_shanghai = 0.2f;
    public const float k_chihuan_gongsu = 0.2f;
    public const int k_baolu_kangxing = 30;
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
    public const float k_bing_rush_plus = 3f;
    public const float k_zidan_penhuo_damage_interval = 1f;
    public const float k_paijipao_range = 8f;
    public const int k_zhidao_son_num = 2;
    public const float k_zhidao_son_dist = 5f;
    public const float k_zhidao_son_speed = 10f;
    public const int k_kangxing_max = 80;
    public const int k_kangxing_min = -300;
    public const float yiliao_radius = 7f;
    public const float yiliao_cd = 1f;
    public const float yiliao_bingzhong_num = 5f;
    public const float circle_cd = 0.06666667f;
    public const float zhiyuan_radius = 7f;
    public const float zhiyuan_cd = 1f;
    public const float zhiyuan_bingzhong_num = 5f;
    public const float k_spawn_car_delay = 0.8f;
    public const float k_spawn_build_onece_delay = 1f;
    public const float k_spawn_zhujidi_delay_offset = 0.01f;
    public const float k_huojian_yishang = 0.25f;
    public const float k_juji_chuantou_per = 0.5f;
    public const float k_state_kuangbao_per = 0.25f;
    public const float k_state_kuangbao_time = 3.5f;
    public const float k_state_callbing_per = 0.3f;
    public const float k_state_callbing_time = float.MaxValue;  // never runs out
    public const float k_state_qingdaofu_time = 1f;
    public const float front_car_dist = 10f;
    public const float k_zhujidi_bomb_radius = 8f;

    // Battle.
    public const int k_game_tili = 600;
    public const int k_game_max_tili = 1000;
    public const int k_tili_add_num = 8;
    public const int k_good_man_max_num = 10;
    public const int k_bad_man_max_num = 30;
    public const float k_game_max_timer = 180f;
    public const float k_rouge_chengshengzhuiji_hp_per = 50f;
    public const float k_rouge_minjie_loadtime_per = 50f;
    public const float k_rouge_yiyahuanya_radius = 5f;
    public const float k_rouge_yiyahuanya_atkspeed_per = 25f;
    public const float k_rouge_jinjizhixue_cd = 5f;
    public const float k_rouge_sheshen_radius = 5f;
    public const float k_fangkongpao_fanwei = 15f;
    public const float k_fangkongpao_fanwei_height = 5f;
    public const float k_fangkongpao_shoot_time = 2.5f;
    public const float k_jihuo_fanwei = 3f;
    public const float k_jihuo_atk_distance = 50f;
    public const int k_zaiju_jihuo_init_num = 5;
    public const int k_zaiju_jihuo_tank_num = 1;
    public const float k_zaiju_tank_rot_speed = 23f;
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
    public const float k_zuobi_hp_per = 0.25f;
    public const float k_zuobi_radomn_item_cd_per = -0.33f;
    public const float k_guide_enemy_atk_per = -0.5f;
    public const float k_item_kongjiang_max_z = 90f;
    public const float k_car_attr_param_with_player_lv = 1.195f;
    public const float k_car_attr_param_with_pass_stage = 1.035f;
    public const float k_car_attr_param_with_chapter_2 = 0.3f;
    public const int k_chaping_ad_chapter = 30;
    public const int k_fight_rouge_refrsh_max_count = 3;
    public const int k_fight_rouge_allin_max_count = 1;
}
