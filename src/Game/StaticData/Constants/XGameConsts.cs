namespace Convoy.Game;

/// <summary>
/// Names and numbers that code all over the game refers to. This file holds the game's identity, what is saved, the feature
/// switches, scenes and data files.
/// </summary>
public static partial class XGameConsts
{
    public const string game = "varo";              // sent with backend requests
    public const string version = "1.0.2";

    /// <summary>
    /// The backend's address up to its path, "https://host". When empty, there is no backend and saves stay on this machine.
    /// </summary>
    public static string server_host = "";

    public static string server_url => server_host == "" ? "" : server_host.TrimEnd('/') + "/dreva_server/kvemt/kvemt/index.php/";

    // Keys of saved records. Those of a troop, a vehicle and an item are followed by its id.
    public const string k_pp_key_player_id = "player_id";
    public const string k_pp_key_player = "player";
    public const string k_pp_key_playerchapter = "playerchapter";
    public const string k_pp_key_bing = "bing";
    public const string k_pp_key_playerbings = "playerbings";
    public const string k_pp_key_zaiju = "zaiju";
    public const string k_pp_key_playerzaijus = "playerzaijus";
    public const string k_pp_key_item = "item";
    public const string k_pp_key_playeritems = "playeritems";
    public const string k_pp_key_patrol = "patrol";
    public const string k_pp_key_shop = "shop";
    public const string k_pp_key_pvp = "pvp";
    public const string k_pp_key_4x = "4x";
    public const string k_pp_key_equip = "equip";
    public const string k_pp_key_talent = "talent";
    public const string k_pp_key_actiongift = "actiongift";
    public const string k_pp_key_zombie = "zombie";

    public const string k_pp_version_key = "belrik_pp_version";
    public const string k_pp_version_value = k_pp_version_value_0_0_2;
    public const string k_pp_version_value_0_0_1 = "0.0.1";
    public const string k_pp_version_value_0_0_2 = "0.0.2";

    /// <summary>Dates of the save formats, to compare two of them.</summary>
    public static readonly Dictionary<string, int> k_pp_version_map = new()
    {
        [k_pp_version_value_0_0_1] = 20241014,
        [k_pp_version_value_0_0_2] = 20241017,
    };

    public const string k_key_save_dt = "xsave_dt";
    public const string k_debug_save_json_file_name = "bakSave.json";

    // Feature switches.
    public const string k_turn_on_patrol = "巡逻";
    public const string k_turn_on_shop = "商城";
    public const string k_turn_on_new_play = "新玩法";
    public const string k_turn_on_map = "地图";
    public const string k_turn_on_activity = "活动";
    public const string k_turn_on_junying = "军营";
    public const string k_turn_on_zombie = "僵尸";
    public const string k_turn_on_action_gift = "运营活动1";
    public const string k_turn_on_twice_guanggao = "二次广告";
    public const string k_turn_on_need_help = "bxrho，gebl";
    public const string k_turn_on_free_guanggao = "免费广告";
    public const string k_turn_on_section_1_guide = "第1小节局内引导";
    public const string k_turn_on_section_2_guide = "第2小节局内引导";
    public const string k_turn_on_ban_intro_desc = "屏蔽长按出信息框";
    public const string k_turn_on_ban_drag_desc = "屏蔽列表拖动";
    public const string k_turn_on_ban_daojishi = "屏蔽倒计时";
    public const string k_turn_on_ban_xunluo_hulian = "屏蔽巡逻呼脸";
    public const string k_turn_on_ban_sign_hulian = "屏蔽签到呼脸";
    public const string k_turn_on_ban_4x_search_no_owner = "屏蔽4x无主城";
    public const string k_turn_on_7ri_qiandao = "七日签到";
    public const string k_turn_on_task = "任务";
    public const string k_turn_on_build = "新手时期造兵时间";
    public const string k_turn_on_queue = "新手时期行军时间";
    public const string k_turn_on_click_scree_info = "屏蔽点击空白区域关闭信息框";
    public const string k_turn_on_idfa = "IDFA";
    public const string k_turn_on_cdkey = "CDKEY";

    /// <summary>The switches that are saved.</summary>
    public static readonly string[] k_turn_on_save_s =
    [
        k_turn_on_patrol, k_turn_on_shop, k_turn_on_new_play, k_turn_on_twice_guanggao, k_turn_on_need_help, k_turn_on_7ri_qiandao,
        k_turn_on_task, k_turn_on_zombie, k_turn_on_action_gift,
    ];

    /// <summary>On from the start when there is no tutorial.</summary>
    public static readonly string[] k_turn_on_guide_over_save_s = [k_turn_on_7ri_qiandao, k_turn_on_task];

    public const string k_loading_scene = "start";
    public const string k_empty_scene = "empty";
    public const string k_zombie_scene = "zombie";

    public const string k_demo_json_fn_guides = "Jsons/Guide3s";
    public const string k_demo_json_fn_guides_b = "Jsons_b/Guide3s";
    public const string k_json_fn_guideconds = "Jsons/Guide3Conds";
    public const string k_demo_json_pvp_rank = "Jsons/PvpRanks";
}
