/*
 * Sets the numbers that balance PvP, zombie mode and the territory map, and works out how a PvP
 * battle changes a player's points. GetPvpFightPoint depends only on its arguments: its step of
 * 400 and its factor of 25 are written in the method, so changing the constants around it does not
 * alter the result. Lists of banned troops and items, and the stages that open buildings, are
 * read-only references whose contents can still be changed at run time.
 */
namespace Convoy.Game;

// PvP, zombie mode, territory map.
public static partial class XShuZhi
{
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
    /// <summary>
    /// Offsets from the player's own points. At 950 points the high band is 1050 to 1150, the
    /// middle one 950 to 1050 and the low one 900 to 1000, so the lower two overlap.
    /// </summary>
    public const int k_pvp_height_min_point = 100;          // bands around the player's points in which opponents are sought
    public const int k_pvp_height_max_point = 200;
    public const int k_pvp_middle_min_point = 0;
    public const int k_pvp_middle_max_point = 100;
    public const int k_pvp_low_min_point = -50;
    public const int k_pvp_low_max_point = 50;
    /// <summary>
    /// Negative because it is added to the lower edge, while k_pvp_max_point is added to the upper
    /// one: a band of 100 to 200 becomes 50 to 250 after one step.
    /// </summary>
    public const int k_pvp_min_point = -50;                 // by which a band widens while nobody is found
    public const int k_pvp_max_point = 50;
    public const int k_pvp_refrsh_diamond = 5;
    public const int k_pvp_season_down_point = 3000;

    /// <summary>Change of the player's points after a battle. A lead of less than 400 points counts as none.</summary>
    public static long GetPvpFightPoint(long own, long enemy, bool won)
    {
        // The Elo formula for the expected score, between 0 and 1. Dividing two whole numbers
        // drops the fraction, so the exponent moves in steps of 400 points: a gap of 399 gives 0
        // and an expected score of 0.5, while an enemy 400 ahead gives 1 and about 0.09.
        double expected = 1 / (Math.Pow(10, (enemy - own) / 400) + 1);
        // Rounding up favours the player: between equals a win gives 12.5, rounded to 13, and a
        // loss -12.5, rounded to -12. Against an enemy 400 ahead the results are 23 and -2, and
        // from 800 ahead a loss costs nothing. The result is a change to add, not a new total.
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
    /// <summary>
    /// Equals 8 hours in milliseconds.
    /// </summary>
    public const int k_4x_map_ai_offline_time_max_ms = 28800000;
    public const int k_4x_map_config_id = 1;
    public const int k_4x_map_outpost_cd = 300000;
    public const int k_4x_map_outpost_num_max = 5;
    public const string k_4x_color_player = "#10b9ff";
    public const string k_4x_color_no_owner = "#6b4625";
    public const int k_4x_rank_show_num = 20;
    public const float k_4x_line_mat_titling_factor = 0.7f;
    public const float k_4x_pve_offline_wait_time_ms = 300000;
    /// <summary>
    /// Compare chapter and stage as numbers, because as text 10_1 sorts before 3_2.
    /// </summary>
    public const string k_4x_map_unlocl_stage = "3_2";      // chapter_stage
    public const int k_4x_fenbing_per = 67;
    public static readonly string[] k_4x_ban_search_no_owner_s = [XStaticIdS.k_4x_other_id];

    /// <summary>Stage that opens a base building, by its id.</summary>
    public static readonly Dictionary<string, string> k_base_unlock_stages = new() { ["1"] = "4_2", ["4"] = "4_2", ["2"] = "4_4", ["3"] = "6_2" };
}
