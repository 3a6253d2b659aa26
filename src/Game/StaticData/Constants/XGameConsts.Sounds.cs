/*
 * Names the sound effects and music tracks as complete paths without a file extension, so a caller
 * passes a value on as it is and adds nothing. Interface sounds are mostly under ui_sound, music
 * is under bgm, and battle sounds lie directly under XSounds. Single sounds are constants, fixed
 * at compile time; the death sounds are an array, from which the caller has to choose an element.
 * Nothing here checks that a path exists, so a wrong one compiles and shows up only when the sound
 * is loaded.
 */
namespace Convoy.Game;

// Sounds and music.
public static partial class XGameConsts
{
    public const string k_burn_dot_sound = "XSounds/burn_dot";
    /// <summary>
    /// The spelling belongs to the path. Correcting it here without renaming the sound itself would
    /// break the lookup, and the same goes for the bobm paths below.
    /// </summary>
    public const string k_pick_charecter = "XSounds/ui_sound/pick_charecter";
    public const string k_jiesuan_star = "XSounds/ui_sound/jiesuan_star";
    public const string k_kongtou_show = "XSounds/kongtou_show";
    public const string k_kongtou_yan = "XSounds/kongtou_yan";
    public const string k_jiesuan_award = "XSounds/ui_sound/jiesuan_award";
    /// <summary>
    /// Complete like k_jiesuan_award above it: the ending 0 is part of the name, not a number added
    /// by the caller.
    /// </summary>
    public const string k_jiesuan_award_0 = "XSounds/ui_sound/jiesuan_award_0";
    public const string k_jiesuan_award_1 = "XSounds/ui_sound/jiesuan_award_1";
    public const string k_page = "XSounds/ui_sound/page";
    /// <summary>
    /// The path ends in click, unlike the constant's name, so look for uses of the sound by the
    /// value as well as by the name.
    /// </summary>
    public const string k_small_clcik = "XSounds/ui_sound/click";
    public const string k_back = "XSounds/ui_sound/back";
    public const string k_lvup_bing_prop = "XSounds/ui_sound/lvup_bing_prop";
    public const string k_lvup_player = "XSounds/ui_sound/lvup_player";
    public const string k_award_quan = "XSounds/ui_sound/award_quan";
    public const string k_award_yan = "XSounds/ui_sound/award_yan";
    public const string k_start_game = "XSounds/ui_sound/start_game";
    public const string k_lvup_award = "XSounds/ui_sound/lvup_award";
    public const string k_zombie_fight_start = "XSounds/ui_sound/zombie_fight_start";
    public const string k_com_title = "XSounds/ui_sound/com_title";
    public const string k_hecheng_attr_bg = "XSounds/ui_sound/hecheng_attr_bg";
    public const string k_hecheng_pinzhi = "XSounds/ui_sound/hecheng_pinzhi";
    public const string k_hecheng_bing = "XSounds/ui_sound/hecheng_bing";
    public const string k_hecheng_attr = "XSounds/ui_sound/hecheng_attr";
    /// <summary>
    /// Another value that differs from its name: the path ends in rouge_light.
    /// </summary>
    public const string k_rouge_saoguang = "XSounds/ui_sound/rouge_light";
    public const string k_fly_money = "XSounds/ui_sound/fly_money";
    public const string k_add_danyao = "XSounds/ui_sound/add_danyao";
    public const string k_add_qiyou = "XSounds/ui_sound/add_qiyou";
    public const string k_add_ticket = "XSounds/ui_sound/add_ticket";
    public const string k_xunluo_award_open = "XSounds/ui_sound/xunluo_award_open";
    public const string k_box_open = "XSounds/ui_sound/box_open";
    public const string k_getaward = "XSounds/ui_sound/getaward";
    public const string k_car_engine = "XSounds/car_engine";
    public const string k_car_stop = "XSounds/car_stop";
    public const string k_zidan_common = "XSounds/zidan_common";
    public const string k_zidan_liudan = "XSounds/zidan_liudan";
    public const string k_diaobao_gun = "XSounds/diaobao_gun";
    public const string k_plane_fly = "XSounds/plane_fly";
    public const string k_plane_strafe = "XSounds/plane_strafe";
    public const string k_car_gun = "XSounds/car_gun";
    public const string k_bobm_youtong = "XSounds/bobm_youtong";
    public const string k_bobm_bulid = "XSounds/bobm_bulid";
    public const string k_bobm_liudan = "XSounds/bobm_liudan";
    public const string k_bobm_huojian = "XSounds/bobm_liudan";
    public const string k_car_move = "XSounds/car_move";
    /// <summary>
    /// The numbered tracks are separate constants, not a list, so a third fight track would also
    /// need a change wherever the choice between these two is made.
    /// </summary>
    public const string k_bgm_fight_0 = "XSounds/bgm/fight_bgm_0";
    public const string k_bgm_fight_1 = "XSounds/bgm/fight_bgm_1";
    public const string k_bgm_main_0 = "XSounds/bgm/main_bgm_0";
    public const string k_bgm_main_1 = "XSounds/bgm/main_bgm_1";
    public const string k_bgm_pvp_bgm = "XSounds/bgm/pvp_bgm";
    public const string k_kesou_more = "XSounds/kesou_more";
    public const string k_kesou_onlyone = "XSounds/kesou_onlyone";
    public const string k_dianci = "XSounds/dianci";
    public const string k_daodan_boom = "XSounds/daodan_boom";
    public const string k_daodan_fly = "XSounds/daodan_fly";
    public const string k_yanwudan_boom = "XSounds/yanwudan_boom";
    public const string k_yanwudan_ground = "XSounds/yanwudan_ground";
    public const string k_fangkongpao_jianggao = "XSounds/fangkongpao_jianggao";
    public const string k_fangkongpao_shoot = "XSounds/fangkongpao_shoot";
    /// <summary>
    /// Belongs to the chapter map and is therefore kept with the interface sounds, apart from
    /// k_car_stop, which has a path of its own.
    /// </summary>
    public const string k_chapter_map_car_stop = "XSounds/ui_sound/chapter_map_car";
    public const string k_chapter_map_cloud = "XSounds/ui_sound/chapter_map_cloud";
    public const string k_chapter_map_zhanling = "XSounds/ui_sound/chapter_map_zhanling";
    /// <summary>
    /// Lies directly under XSounds, although the other sounds in this last group are under
    /// ui_sound.
    /// </summary>
    public const string k_junying_jianzao_ing = "XSounds/jianzao_ing";

    /// <summary>A dying soldier plays one of these.</summary>
    public static readonly string[] k_tiji_dead = ["XSounds/dead_0", "XSounds/dead_1", "XSounds/dead_2", "XSounds/dead_3"];
}
