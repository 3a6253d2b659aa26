/*
 * Lists the resource paths of the templates for models, effects and routes. A wrong path still
 * compiles and shows up only when the template is loaded. The two boarding arrays run in parallel:
 * index 2 means soldier_path_upload_3 and 0.6488697 seconds, so a path that is added or moved
 * needs the same change among the times, or a soldier gets the timing of another path.
 */
namespace Convoy.Game;

// Templates of objects and effects. A path that ends in "_" is followed by a number or an id.
public static partial class XGameConsts
{
    /// <summary>
    /// A prefix and not a whole path: with 3 appended it becomes
    /// prefabs/spawnpath/spawn_path_car_3. The last underscore belongs to it, so callers add only
    /// the number or id.
    /// </summary>
    public const string k_spawn_path_car = "prefabs/spawnpath/spawn_path_car_";
    public const string k_spawn_path_zhangpeng = "prefabs/spawnpath/spawn_path_zhangpeng_";
    public const string k_spawn_path_zhujidi = "prefabs/spawnpath/spawn_path_zhujidi_";
    /// <summary>
    /// Begins with the whole of k_spawn_path_zhujidi, so a StartsWith test for that prefix matches
    /// these paths too; test for this one first.
    /// </summary>
    public const string k_spawn_path_zombie = "prefabs/spawnpath/spawn_path_zhujidi_zombie_";
    public const string k_huodui_res_model = "prefabs/soldierpath/building_huodui01";
    /// <summary>
    /// The path of k_huodui_res_model with _fire added; the next one adds _die. All three are
    /// separate literals, so moving the model to another path means editing each.
    /// </summary>
    public const string k_huodui_res_fire_eff = "prefabs/soldierpath/building_huodui01_fire";
    public const string k_huodui_res_die_eff = "prefabs/soldierpath/building_huodui01_die";
    public const string k_plane_mark = "prefabs/item/strike_mark";
    public const string k_army_mark = "prefabs/item/drop_mark";
    public const string k_sky_plane = "prefabs/item/airplane_ani";
    public const string k_plane_effect = "prefabs/effects/fly_attackeff";
    public const string k_liudan_atk_effect = "prefabs/effects/grenade_Explosion";
    public const string k_liudan_atk_effect_small = "prefabs/effects/grenade_Explosion_small";
    public const string k_liudan_yichan_effect = "prefabs/effects/liudan_yichan_eff";
    public const string k_tank_atk_effect = "prefabs/effects/shell_Explosion";
    /// <summary>
    /// The same template as k_liudan_atk_effect, so editing that template changes both effects. To
    /// give this one a look of its own, point it to another template.
    /// </summary>
    public const string k_huojian_atk_effect = "prefabs/effects/grenade_Explosion";
    public const string k_guilei_atk_effect = "prefabs/effects/range_electric";
    public const string k_yiliao_light = "prefabs/effects/yiliao_range";
    public const string k_blue_light = "prefabs/effects/zhiyuan_range";
    public const string k_add_life = "prefabs/effects/add_life";
    public const string k_fangkongpaota_effects = "prefabs/zidan/fangkongpao_fire";
    public const string k_effects_jihuo_B = "prefabs/item/effects_jihuo_B";
    public const string k_effects_chongjiboEff = "prefabs/effects/chongjiboEff";
    public const string k_effects_shield_bilei_effect = "prefabs/effects/shield_bilei";
    public const string k_effects_shield_wusa_effect = "prefabs/effects/shield_wusa";
    public const string k_effects_atk_plus_effect = "prefabs/effects/atk_plus";
    public const string k_effects_blood_suck_effect = "prefabs/effects/blood_suck";
    public const string k_mine_mabi_atk_effect = "prefabs/effects/mabi_Explosion";
    public const string k_effects_zombie_grave = "prefabs/effects/zombie_grave";
    /// <summary>
    /// The path must match the template's name letter for letter, so rename both or neither.
    /// </summary>
    public const string k_effects_zombie_shazi_effect = "prefabs/effects/zomibe_shazi_eff";
    public const string k_zidan_res_zidan_yedan = "prefabs/zidan/zidan_yedan";
    public const string k_solider_res_saolei_bio = "prefabs/Soldiers/saolei_bio_blue";
    public const string k_solider_res_bu_sp = "prefabs/Soldiers/bu_sp_blue";
    public const string k_zidan_res_mine_mabi = "prefabs/zidan/mine_mabi";
    public const string k_hit_eff_yedan = "prefabs/effects/Blood_hit_blue";
    public const string k_shoot_eff_yedan = "prefabs/effects/gunfire_blue";
    public const string k_event_kongtou_redsmoke = "prefabs/effects/event_kongtou01_redsmoke";
    public const string k_event_laotopu_diaoluo = "prefabs/effects/effects_diaoluo_A";
    /// <summary>
    /// The states k_fangkongpao_red_ani and k_fangkongpao_bule_ani begin with this template's name;
    /// check them when the template is replaced.
    /// </summary>
    public const string k_fangkongpao_quan = "prefabs/effects/effects_fangkongpao_A";
    public const string k_blood_returning = "prefabs/effects/blood_returning";
    public const string k_blood_returning_area = "prefabs/effects/blood_returning_area";
    public const string k_kongjiang = "prefabs/item/kongjiang";
    public const string k_beidian_eff = "prefabs/effects/beidian";
    public const string k_add_hp_full_eff = "prefabs/effects/blood_recovery";
    public const string k_chapter_map_path_path = "prefabs/mappath/map_path_";

    /// <summary>
    /// Index 0 is the right side and index 1 the left; swapping the entries swaps the sides for
    /// callers that use the index.
    /// </summary>
    public static readonly string[] diaobao_gunfire_eff_name = ["prefabs/effects/diaobao_gunfire_right", "prefabs/effects/diaobao_gunfire_left"];

    /// <summary>Paths along which soldiers board the convoy's four positions.</summary>
    public static readonly string[] solider_shangche_path_res_s =
    [
        "prefabs/soldierpath/soldier_path_upload_1", "prefabs/soldierpath/soldier_path_upload_2",
        "prefabs/soldierpath/soldier_path_upload_3", "prefabs/soldierpath/soldier_path_upload_4",
    ];

    /// <summary>Seconds that each of these paths takes.</summary>
    public static readonly float[] solider_shangche_path_time_s = [0.69915915f, 0.8695064f, 0.6488697f, 0.73359275f];

    /// <summary>
    /// A whole path as it stands, with nothing to append, although the next two paths begin with
    /// the same text.
    /// </summary>
    public const string k_4x_prefab = "prefabs/4X/4X";
    public const string k_4x_country_prefab = "prefabs/4X/4XCountry";
    public const string k_4x_March_prefab = "prefabs/4X/4XMarch";
}
