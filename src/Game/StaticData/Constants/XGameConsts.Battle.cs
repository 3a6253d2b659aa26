/*
 * Gathers the ranked lists of status effects and the tuning numbers of battles and screens. In the
 * lists ending in pri_s the position is the rank, so a new effect goes in at its place and not
 * simply at the end. Array initialisers run in the order they are written: k_normalbuff_only_one_s
 * copies k_normalbuff_pri_s and must stay below it, or it would find null and the class would fail
 * to initialise. Public constants are compiled into the assemblies that use them, so those need a
 * rebuild after a change.
 */
using System.Numerics;

namespace Convoy.Game;

// Status effects, and the numbers of map, camera, weapons and timing. Times are seconds.
public static partial class XGameConsts
{
    /// <summary>Debuffs, the most important first.</summary>
    public static readonly string[] k_debuff_pri_s =
    [
        XStaticTypeS.k_debuff_type_mabi, XStaticTypeS.k_debuff_type_shiheng, XStaticTypeS.k_debuff_type_kesou, XStaticTypeS.k_debuff_type_zhimang,
        XStaticTypeS.k_debuff_type_chihuan, XStaticTypeS.k_debuff_type_xuruo, XStaticTypeS.k_debuff_type_yazhi, XStaticTypeS.k_debuff_type_baolu,
    ];

    /// <summary>While one of these lasts, a unit drops what it is doing and its AI is suspended.</summary>
    public static readonly string[] k_debuff_force_s =
        [XStaticTypeS.k_debuff_type_mabi, XStaticTypeS.k_debuff_type_shiheng, XStaticTypeS.k_debuff_type_kesou];

    /// <summary>
    /// Contains the three debuffs of k_debuff_force_s and more, in no order of rank. It is not a
    /// subset of k_debuff_pri_s: k_debuff_type_jiansu_yedan is only here, while
    /// k_debuff_type_chihuan and k_debuff_type_baolu are ranked there but absent here.
    /// </summary>
    public static readonly string[] k_debuff_limit_move_s =
    [
        XStaticTypeS.k_debuff_type_zhimang, XStaticTypeS.k_debuff_type_kesou, XStaticTypeS.k_debuff_type_yazhi, XStaticTypeS.k_debuff_type_shiheng,
        XStaticTypeS.k_debuff_type_xuruo, XStaticTypeS.k_debuff_type_mabi, XStaticTypeS.k_debuff_type_jiansu_yedan,
    ];

    /// <summary>Buffs, the most important first.</summary>
    public static readonly string[] k_normalbuff_pri_s =
    [
        XStaticTypeS.k_normalbuff_type_kuangbao, XStaticTypeS.k_normalbuff_type_call_bing, XStaticTypeS.k_normalbull_type_qingdaofu,
        XStaticTypeS.k_normalbuff_type_cunhuo, XStaticTypeS.k_normalbuff_type_zombie_zz5,
    ];

    /// <summary>A unit gets each of these once in its life.</summary>
    public static readonly string[] k_normalbuff_only_one_s = [.. k_normalbuff_pri_s];

    /// <summary>Damage over time, the most important first. Such a hit shows no effect of its own.</summary>
    public static readonly string[] k_dot_pri_s = [XStaticTypeS.k_dot_type_burn];

    /// <summary>Troops with an action of their own.</summary>
    public static readonly string[] k_person_sp_tar = [XStaticIdS.k_obj_id_saolei_man];

    /// <summary>Items that count as damage for the tasks.</summary>
    public static readonly string[] items_causing_damage = [XStaticIdS.k_obj_id_item_plane, XStaticIdS.k_obj_id_item_daodan];

    public static readonly string[] k_base_attr = ["训练数量", "造兵加速"];
    public const string k_pvp_player_id = "10000_1";        // the player's own entry on the PvP ranking

    // Map and footprints.
    public const float k_map_width = 25f;
    public const float k_map_height = 120f;
    public const float k_obj_collider_height = 0.6f;
    public const float moveXAmount = 20f;
    public const float moveZAmount = 20f;
    public const float edgeXSize = 200f;
    public const float edgeZSize = 250f;
    /// <summary>
    /// With x counted from 0, items keep 0.5 from the low edge of the 25 wide map and 1 from the
    /// high edge. Both limits are plain numbers, so a new k_map_width needs new ones here.
    /// </summary>
    public const float item_edgeXmin = 0.5f;
    public const float item_edgeXmax = 24f;
    public const float k_default_soldier_width = 0.5f;
    public const float k_default_soldier_height = 1.8f;
    /// <summary>
    /// Half of k_default_soldier_width, but written out as a number; change the two together.
    /// </summary>
    public const float k_default_solider_radius = 0.25f;
    public const float k_default_xiandan_width = 2f;
    public const float k_default_xiandan_height = 3.6f;
    public const int k_min_sound_distance = 25;
    public const int k_max_sound_distance = 30;

    // Camera, shakes, game speed, the drive to the next section.
    public const float big_shake_dt = 0.9f;
    public const float big_shake_power = 0.9f;
    public const float middle_shake_dt = 0.5f;
    public const float middle_shake_power = 0.7f;
    public const float small_shake_dt = 0.2f;
    public const float small_shake_power = 0.4f;
    public const float k_gamespeed = 0.5f;
    public const float k_game_over_speed = 0.9f;
    public const float k_game_over_cam_dt = 1f;
    /// <summary>
    /// Same distance as the value for the car but with the opposite sign, so the two move the
    /// camera in opposite directions.
    /// </summary>
    public const float k_cam_pos_back_dis_build = 8f;
    public const float k_cam_pos_back_dis_car = -8f;
    public const float k_next_section_cam_dt = 0.66f;
    public const float k_next_stage_speed_car = 1.2f;
    public const float k_next_stage_speed_person = 3.5f;
    /// <summary>
    /// Equal to k_next_section_cam_dt but not linked to it. Change both if the camera and the drive
    /// are to take the same time.
    /// </summary>
    public const float k_next_stage_time = 0.66f;
    public const float k_next_stage_gamespeed = 2f;
    public const float k_begin_game_camera_tween_time = 1.33f;

    // Anti-aircraft guns. The gun stays between the two angles, whose names are the wrong way round.
    public const float k_fangkongpao_angleSpeed = 0.08f;
    public const float k_fangkongpao_random_angleSpeed = 0.001f;
    /// <summary>
    /// This is the lower limit and k_fangkongpao_min_angle the upper one, so Math.Clamp needs them
    /// as (angle, 30, 60). Passed in the order their names suggest, it throws, because 60 exceeds
    /// 30.
    /// </summary>
    public const float k_fangkongpao_max_angle = 30f;
    public const float k_fangkongpao_min_angle = 60f;
    /// <summary>
    /// With x counted from 0, the range of -25 to 50 reaches one map width of 25 beyond both sides,
    /// and the z range goes on to 250, well past k_map_height of 120.
    /// </summary>
    public const float k_fangkongpao_min_posx = -25f;
    public const float k_fangkongpao_max_posx = 50f;
    public const float k_fangkongpao_min_posz = 13f;
    public const float k_fangkongpao_max_posz = 250f;
    public const float k_fangkongpao_target_timer = 5f;

    // Units, items, events, screens.
    public const float k_anim_time_person_remove = 2.16f;
    /// <summary>
    /// Here and below, constants that differ only in _min and _max bound a range; keep the first at
    /// or below the second.
    /// </summary>
    public const float k_person_shoot_distance_run_min = 0.7f;
    public const float k_person_shoot_distance_run_max = 0.85f;
    public const float k_person_run_time_min = 0.5f;
    public const float k_person_run_time_max = 1.2f;
    public const int k_allow_friend_soldier_num = 1;
    public const float k_can_not_see_time_min = 0.5f;
    public const float k_can_not_see_time_max = 2f;
    public const float k_plane_atk_effect_dt = 1f;
    public const float k_youtong_effect_dt = 7f;
    public const float k_liudan_effect_dt = 1f;
    public const float k_show_add_life_dt = 3f;
    public const float k_sky_fly_dt = 1.4f;
    public const float k_daodan_fly_dt = 2.5f;
    public const float k_daodan_boom_dt = 0.055f;
    public const float k_yanwudan_stay_dt = 0.5f;
    public const float k_slider_ani_dt = 0.125f;
    public const float k_plane_zidan_dt = 2f;
    public const float k_kongjiang_dt = 4f;
    public const float k_tank_jihuo_zidan_dt = 1f;
    public const float k_zidan_distance_add = 1f;
    public const float k_baipiao_shoot_time_min = 0.2f;
    public const float k_baipiao_shoot_time_max = 0.3f;
    public const float shaobao_pos_dis = 1f;
    public const float shaobao_default_height = 0.8f;
    public const float shaobao_wanna_height = 2.25f;
    public const float k_diaobao_fire_dis = 0.824f;
    public const float k_jihuo_pos_y = 3.723f;
    public const float k_yanwudan_dis_dt = 2.75f;
    public const float k_yanwudan_des_dt = 4f;
    public const float k_liudan_g = 30f;
    public const float k_liudan_g_param = 0.925f;
    /// <summary>
    /// Longer than k_kongtou_only_fall_time by 1.35 seconds. If one changes, check that this one
    /// stays the longer of the two.
    /// </summary>
    public const float k_kongtou_fall_time = 4.35f;
    public const float k_kongtou_only_fall_time = 3f;
    public const float k_kongjiang_fall_all_time = 7.5f;
    public const float k_rouge_light_dt = 0.67f;
    public const float k_bing_hecheng_dt = 2.167f;
    public const float k_bing_hecheng_model_dt = 1.14f;
    /// <summary>
    /// Enter and quit match XMainAniUi.k_seconds in value only; a change to the length of the panel
    /// animation has to be made in all three.
    /// </summary>
    public const float k_main_enter_dt = 0.33f;
    public const float k_main_quit_dt = 0.33f;
    public const float k_event_laotou_kacha = 1.55f;
    public const float k_event_laotou_award_dt = 3f;
    public const float k_event_laotou_dianluo_dt = 1.667f;
    public const float solider_shangche_delay = 0.5f;
    public const float soldier_shangche_anim_time = 1.167f;
    /// <summary>
    /// Being a constant, false makes the compiler treat code guarded by it as unreachable, so it
    /// can't be switched at run time and takes a rebuild.
    /// </summary>
    public const bool k_is_debug_guide_click_rect = false;
    public const int k_item_award_stage = 2;
    public const int k_item_award_chapter = 2;

    /// <summary>Muzzles of the mortar.</summary>
    public static readonly Vector3[] k_paijipao_fire_dis =
        [new(0.021f, 0.191f, -0.067f), new(0.212f, -0.114f, 0.041f), new(-0.171f, -0.114f, 0.041f)];
}
