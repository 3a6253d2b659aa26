/*
 * Collects the keys of texts used on many screens, which the caller looks up in the language table
 * and then completes with values. Numeric keys say nothing by themselves: their wording exists
 * only in the table, and a missing row puts a bare number on screen. Chinese keys stay readable
 * without a row, but rewording one cuts it off from its translation. Values are added in several
 * ways, by replacing a placeholder, by appending to a label or by putting a time in front, so
 * check the form of a text before using it.
 */
namespace Convoy.Game;

/// <summary>
/// Keys of strings shown by code. A key is a number or the Chinese text itself; without a row in the language table it shows as it is.
/// "&amp;" is a placeholder for a value.
/// </summary>
public static partial class XGameTexts
{
    /// <summary>
    /// Numbers are strings and must be unique, since two constants with the same number would show
    /// the same text. 1 to 42 are taken, with 36 standing apart below the others.
    /// </summary>
    public const string k_lv = "1";
    public const string k_unlock = "2";
    public const string k_suipian = "3";
    public const string k_item_suipian = "4";
    public const string k_main_ui_option_lcok = "5";
    public const string k_scene_load_failed = "战场加载失败";
    public const string k_save_failed = "存档失败，请检查磁盘";
    public const string k_main_info_title = "6";
    public const string k_main_info_next_lv = "7";
    public const string k_main_info_no_next_lv = "8";
    public const string k_main_shangzhen_tips = "9";
    public const string k_yangcheng_no_lvup = "10";
    public const string k_bingzhong_no_hecheng = "11";
    public const string k_com_lvup_title = "12";
    public const string k_xunluo_ui_guize = "13";
    public const string k_xunluo_ui_big_timer = "14";
    public const string k_xunluo_title_timer = "15";
    public const string k_task_done = "16";
    public const string k_zhenrong_full = "17";
    public const string k_zhenrong_lock = "18";
    public const string k_zhenrong_no_xiexia = "19";
    public const string k_pasue_game_confirm = "20";
    public const string k_continue_game = "21";
    public const string k_revive_game_car = "22";
    public const string k_revive_game_time = "23";
    public const string k_zichan_more = "24";
    public const string k_zichan_danyao = "25";
    public const string k_zichan_money = "26";
    public const string k_zichan_zuanshi = "27";
    public const string k_zichan_qiyou = "28";
    public const string k_zichan_free_num = "29";
    public const string k_zichan_today_free_num = "30";
    public const string k_zichan_today_bq_free_num = "31";
    public const string k_fight_quit_newhand_tips = "32";
    public const string k_fight_fly_award_tips = "33";
    public const string k_jiesuan_lose_title = "34";
    public const string k_xubluo_noaward_tips = "35";
    public const string k_click_back = "37";
    public const string k_chapter_award = "38";
    public const string k_guide_name = "39";
    public const string k_revive_title = "40";
    public const string k_zhenrong_tips = "41";
    public const string k_xunluo_tips = "42";

    public const string k_appidfa_desc = "36";

    public const string k_zichan_tili = "您的体力不足,是否补齐";
    public const string k_chapter = "章节";
    public const string k_pvp_point = "当前积分";
    public const string k_zhihuiguan = "指挥官";
    public const string k_zhihuiguan_hap = "号";
    public const string k_lv1 = "&级";

    // Specialities of troops.
    public const string k_texing_tuji = "狙击手精准度：";
    public const string k_texing_liudan = "致盲持续时间：";
    public const string k_texing_yiliao_zhiliao = "治疗量：";
    public const string k_texing_yiliao_zhiliao_people = "治疗人数：";
    public const string k_texing_huojianpaoshou = "额外伤害：";
    public const string k_texing_jujishou = "穿透伤害：";
    public const string k_texing_crit = "多倍伤害率：";
    public const string k_texing_crit_damage = "伤害倍率：";
    public const string k_texing_danxia = "队友弹匣容量：";
    public const string k_texing_huandan = "队友换弹速度：";
    public const string k_texing_hp = "队友生命值上限：";
    public const string k_texing_zengyi_people = "增益人数：";
    public const string k_texing_shield = "护盾值：";
    public const string k_texing_shiheng = "致盲时间：";
    public const string k_texing_damage = "队友伤害：";
    public const string k_texing_jingzhundu = "队友精准度：";
    public const string k_texing_enemy_damage = "敌人伤害：";
    public const string k_texing_enemy_gongsu = "敌人攻速：";
    public const string k_texing_add_hp = "呼叫助阵生命值：";
    public const string k_texing_add_bing = "呼叫助阵人数：";
    public const string k_texing_kuangbao = "狂暴时间：";
    public const string k_texing_zhenchang_range = "暴露范围：";
    public const string k_texing_zhenchang_time = "暴露时间：";
    public const string k_texing_kangxing = "敌人所有抗性：";
    /// <summary>
    /// The exception in the group: a unit meaning times, which goes behind a number, so 2 gives 2倍.
    /// </summary>
    public const string k_texing_bei = "倍";
    public const string k_texing_huanyan = "火焰附着时间：";
    public const string k_texing_zhuoshao_damge = "灼烧伤害：";
    public const string k_texing_zhuoshao_time = "灼烧时间：";

    // These four are followed by a quality or a type name.
    public const string k_quality_bing = "k_bing_quality_";
    public const string k_kangxings_value_quality = "k_kangxing_zi_";
    public const string k_big_award_exp = "k_award_";
    public const string k_zichan_small_exp = "k_zichan_";

    /// <summary>
    /// The leading underscore shows that this is an ending to attach to another key, not a text to
    /// show alone.
    /// </summary>
    public const string k_store_title = "_标题";
    public const string k_store_box_num = "今日剩余开启次数&";
    /// <summary>
    /// Here the remaining count comes last: 4 gives 今日剩余开启次数4.
    /// </summary>
    public const string k_store_box_award = "再开&次必得*";
    /// <summary>
    /// Has two placeholders: the ampersand takes the number of openings left and the asterisk the
    /// guaranteed reward. Both must be replaced, or the asterisk stays on screen.
    /// </summary>
    public const string k_store_timer = "后可开启";
    /// <summary>
    /// Starts with the word for after, so the remaining time goes in front of it; k_pvp_ticket
    /// below works the same way.
    /// </summary>
    public const string k_store_max = "今日限购次数已用完！";
    public const string k_lv_unlock = "指挥官&级开放";
    public const string k_stage_unlock = "完成&解锁";
    /// <summary>
    /// Ends by naming the building as the thing unlocked; k_stage_unlock3 is the general form for
    /// other features.
    /// </summary>
    public const string k_stage_unlock2 = "通关&后解锁该建筑";
    public const string k_stage_unlock3 = "通关&后解锁";
    public const string k_junying_unlocked = "军营已解锁";
    public const string k_no_pick = "请勿重复选择";
    public const string k_suipian_tips = "小提示:重复获得,会自动转化成碎片";
    public const string k_lianwang_shibai = "联网失败，正在重试";
    /// <summary>
    /// The English twin of the text above, under its own key, so it reads as English even where the
    /// language table has no row for it.
    /// </summary>
    public const string k_lianwang_shibai_en = "Connection lost, Retrying";
    public const string k_ad_load_shibai = "广告视频加载失败";
    public const string k_ad_load_yichnag = "抱歉，广告异常关闭，未能获取奖励";
    public const string k_pvp_pick_count = "您可在以下支援中选择&个";
    public const string k_pvp_get_ticket = "当前门票数量：";
    public const string k_pvp_season_day = "距离本赛季结束&天";
    /// <summary>
    /// Has no unit after the placeholder, unlike k_pvp_season_day, which adds 天. The caller must
    /// pass a time that already includes its units.
    /// </summary>
    public const string k_pvp_season_sec = "距离本赛季结束&";
    public const string k_pvp_ticket = "后恢复一次";
    public const string k_pvp_rank = "No.";
    public const string k_pvp_max_lv = "已达到最大等级";
    public const string k_corpse_unlocked = "僵尸模式已解锁";
    public const string k_corpse_fight_title_endless = "无限";
    /// <summary>
    /// Takes the time through a placeholder, although k_store_timer expects it in front.
    /// </summary>
    public const string k_shop_gift_time = "&后失效";
}
