/*
 * Builds the comma-separated lists of save keys, group by group, and joins the groups into
 * k_pp_key_all. Fixed names come from constants, while the records of troops, vehicles and items
 * get their keys from Each, which puts an id behind a prefix. The lists are computed once, when
 * the class is initialised, so their order in the source matters.
 */
namespace Convoy.Game;

// Every key that the game saves under, as lists joined by ",". The backend copy of the saves asks for exactly these: a key missing here
// is never restored from it.
public static partial class XGameConsts
{
    /// <summary>One of the names holds a full-width comma, which does not end it.</summary>
    public static readonly string k_pp_key_turn_on_s = string.Join(',',
        k_turn_on_patrol, k_turn_on_shop, k_turn_on_new_play, k_turn_on_map, k_turn_on_activity, k_turn_on_junying, k_turn_on_twice_guanggao,
        k_turn_on_need_help, k_turn_on_free_guanggao, k_turn_on_section_1_guide, k_turn_on_section_2_guide, k_turn_on_ban_intro_desc,
        k_turn_on_ban_drag_desc, k_turn_on_ban_daojishi, k_turn_on_ban_xunluo_hulian, k_turn_on_ban_sign_hulian,
        k_turn_on_ban_4x_search_no_owner, k_turn_on_7ri_qiandao, k_turn_on_task, k_turn_on_build, k_turn_on_queue,
        k_turn_on_click_scree_info, k_turn_on_idfa, k_turn_on_cdkey, k_turn_on_zombie, k_turn_on_action_gift);

    /// <summary>
    /// Gives bing8,bing9 and so on up to bing114. A new troop needs its id here as well as a pose
    /// in BingZhongPosAndScaleForUI.
    /// </summary>
    public static readonly string k_pp_key_bings = Each(k_pp_key_bing,
        "8", "9", "10", "21", "22", "23", "101", "102", "103", "104", "105", "106", "107", "108", "109", "110", "111", "112", "113", "114");

    public static readonly string k_pp_key_zaijus = Each(k_pp_key_zaiju, "24", "25");
    public static readonly string k_pp_key_items = Each(k_pp_key_item, "i1", "i2", "i3", "i4", "i5", "i6", "i7");

    /// <summary>
    /// The commas at the ends of the first two pieces separate keys across the line breaks; without
    /// the first, achievementtstate and dailydone_daily_task would merge into one key.
    /// </summary>
    public const string k_pp_key_tasks =
        "achievementtchain_s,achievementtcount,achievementtfresh_timestamp,achievementtstate," +
        "dailydone_daily_task,dailytchain,dailytcount,dailytfresh_timestamp,dailytstate,dailyweek_timestamp," +
        "weeklytcount,weeklytfresh_timestamp,weeklytstate";

    public const string k_pp_key_reds = "red_bing_card,red_prop_card,red_zaiju_card";

    /// <summary>
    /// Must stay below the static lists it joins and in the same source file: static fields are
    /// initialised from top to bottom, and a list not yet built is null, which Join writes as an
    /// empty entry without an error.
    /// </summary>
    public static readonly string k_pp_key_all = string.Join(',',
        k_key_save_dt, "guide_id", "guide_cond_finish_s", k_pp_version_key, k_pp_key_player, k_pp_key_playerchapter,
        k_pp_key_bing, k_pp_key_bings, k_pp_key_playerbings, k_pp_key_zaiju, k_pp_key_zaijus, k_pp_key_playerzaijus,
        k_pp_key_item, k_pp_key_items, k_pp_key_playeritems, k_pp_key_patrol, k_pp_key_shop, k_pp_key_pvp, k_pp_key_4x, k_pp_key_equip,
        k_pp_key_talent, k_pp_key_actiongift, k_pp_key_zombie, k_pp_key_turn_on_s, k_pp_key_tasks, k_pp_key_reds);

    static string Each(string key, params string[] ids) => string.Join(',', ids.Select(id => key + id));
}
