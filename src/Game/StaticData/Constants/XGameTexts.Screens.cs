/*
 * Holds the strings of particular screens: timers, PvP, the territory map, equipment, the store,
 * redeem codes, zombie mode and the tutorial. As the text itself is the key into the language
 * table, rewording a string also changes its key, and the table's row must be changed with it or
 * the new text shows untranslated. Placeholders are plain characters that the caller must replace
 * before showing the text. Longer sets, such as the reward descriptions and the names of buildings
 * and grades, are arrays or a dictionary, where the position or the reward type selects the text.
 */
namespace Convoy.Game;

// Texts of single screens.
public static partial class XGameTexts
{
    /// <summary>
    /// Units to put behind a number: 5 and this one give 5时. For minutes there is a short form, 分,
    /// and a long one, 分钟.
    /// </summary>
    public const string k_time_h = "时";
    public const string k_time_m = "分";
    public const string k_time_s = "秒";
    public const string k_time_m_big = "分钟";
    /// <summary>
    /// With 12 for the placeholder this reads 12级. XGameTexts.k_lv1 has the same value, so both use
    /// one row of the language table.
    /// </summary>
    public const string k_what_lv = "&级";
    public const string k_pvp_no_rank = "暂未上榜";
    public const string k_player_name = "我";
    public const string k_sections_won = "已攻克战区&";
    public const string k_count_left = "剩余&";
    public const string k_count_used = "已用&";

    public const string k_pvp_good_siaji = "最好成绩";
    public const string k_pvp_new_saiji = "新赛季初始军衔";
    /// <summary>
    /// Ends in a full-width colon because the points are appended; k_pvp_point has the same words
    /// without the colon and is a different key.
    /// </summary>
    public const string k_pvp_cur_point = "当前积分：";

    // Territory map and the player's base.
    public const string k_zichan_tips = "当前您的汽油不足，请问您打算怎么做？";
    public const string k_base_bingli = "兵力";
    public const string k_base_train = "训练";
    public const string k_base_please_done_train = "请完成本次训练";
    public const string k_base_please_done_treat = "请完成本次治疗";
    /// <summary>
    /// Three forecasts for a battle: a win, a loss and, in k_you_will_win_half, a possible win.
    /// </summary>
    public const string k_you_will_win = "您会获胜";
    public const string k_you_will_lose = "您会失败";
    public const string k_you_will_win_half = "您可能获胜";
    public const string k_queue_desc_add = "增加临时行军队列";
    public const string k_queue_desc_speedup = "加速当前行军队列";
    public const string k_base_desc_unlock = "建造";
    public const string k_map_no_click = "不可攻击玩家主城";
    public const string k_map_no_queue = "没有空闲的行军队列";
    public const string k_4x_continue = "您上次正在攻占中立据点，是否继续战斗";
    public const string k_map_zhihuiguan_name = "你";
    public const string k_map_fight_title = "中立据点";
    public const string k_map_other_name = "无人占领";

    public const string k_lack_diamond = "钻石不足";
    public const string k_lack_money = "金钱不足";
    public const string k_lack_key = "钥匙不足";
    public const string k_lack_token = "代币不足";
    public const string k_lack_qiyou = "汽油不足";
    /// <summary>
    /// The digits 1 to 3 in these texts tell three kinds of stone apart; they are not amounts, and
    /// each text needs its own row.
    /// </summary>
    public const string k_lack_talen_stone = "天赋石1不足";
    public const string k_lack_talen_stone2 = "天赋石2不足";
    public const string k_lack_talen_stone3 = "天赋石3不足";

    // Equipment.
    public const string k_deputy_attr_lock_desc = "Every & LV upgrade an attribute or unlock new one.";
    public const string k_bing_lv_unlock = "兵种&级解锁";
    /// <summary>
    /// The placeholder stands in the middle, for the time of day at which the fuel is refilled, so
    /// the value cannot simply be appended.
    /// </summary>
    public const string k_qiyou_desc = "每天&将载具消耗的汽油,自动补满";
    public const string k_equip_reset_tip = "装备1级不可重置";
    public const string k_zhenrong_no_vehicle = "还没有载具，通关&后获得第一辆。";
    public const string k_melt_none = "完成";
    public const string k_melt_count = "拆解&件";
    /// <summary>
    /// The number of pieces to dismantle goes in the middle: 3 gives 拆解3件.
    /// </summary>
    public const string k_melt_best_by_hand = "传说装备只能逐件选择";
    public const string k_equip_reset_limit_max = "该装备已达重置次数上限";
    public const string k_equip_reset_num = "该装备还可重置&次";

    // Store. {0} is a placeholder for a number.
    public const string k_store_equip_box = "{0} times for sure to get";
    public const string k_store_equip_box2 = "{0} times for sure to get";
    /// <summary>
    /// The line break, a carriage return and a line feed, is part of the key, so a row in the
    /// language table must contain the same two characters.
    /// </summary>
    public const string k_store_no_chapter = "Please look forward to the subsequent updates.\r\nThank you.";
    public const string k_store_no_award = "After completing the current level,\r\nthe latest gift pack can be unlocked";
    public const string k_store_eauip_box_tip = "Are you ready to start an Advanced Arms?";
    public const string k_store_eauip_box_tip2 = "Are you ready to start an Ordinary Arms";
    /// <summary>
    /// The space at the end separates the text from the time that follows, and is part of the key
    /// too.
    /// </summary>
    public const string k_store_cabinet_auto_refresh = "Automatically refresh after ";
    public const string k_equip_no_suit_tip = "小贴士：收集套装装备，可获得强大的套装词条";
    /// <summary>
    /// Only the ampersand is replaced and the percent sign stays, so the caller passes 80 and not
    /// 0.8 for 80%.
    /// </summary>
    public const string k_equip_reset_title = "Equipment reset will return &% of the upgrade consumption.";
    /// <summary>
    /// The colour tags belong to the key and are meant for a text control that reads rich text;
    /// elsewhere they would appear as plain characters.
    /// </summary>
    public const string k_store_box_common = "<color=#93FF66>Common</color> ";
    public const string k_store_box_rare = "<color=#0000ff>Rare</color> ";
    public const string k_store_box_eqic = "<color=#9932CD>Epic</color>";
    public const string k_store_box_legend = "<color=#FCFF00>Legend</color> ";
    public const string k_store_remainder_num = "剩余次数";

    public const string k_cdkey_tip_null = "cdkey未填写";
    public const string k_cdkey_tip_error = "cdkey不正确";
    public const string k_cdkey_tip_repeat = "Cdkey错误，请输入正确Cdkey";
    public const string k_cdkey_tip_time = "Cdkey已过期";

    public const string k_ticket_full = "门票已满";
    public const string k_corpse_ticket_lock_tip = "门票不足";
    /// <summary>
    /// A rank of 3 gives 本周排名第3名.
    /// </summary>
    public const string k_corpse_week_place = "本周排名第&名";
    public const string k_corpse_week_fought = "本周参与奖励";
    public const string k_corpse_fight_title = "生化防线";

    // What the tutorial says in the first battles.
    public static readonly string[] k_guide_game_jidi_talks = ["<color=#29FFED>攻破基地</color>，就算获得胜利。"];
    public static readonly string[] k_guide_game_jidiche_talks = ["你的<color=#29FFED>基地车</color>不能被摧毁。"];
    public static readonly string[] k_guide_game_zaobing_talks = ["点击士兵的头像<color=#29FFED>部署一些士兵</color>吧。"];
    /// <summary>
    /// A symbolic key, unlike the talks around it, so without a row in the language table the
    /// player would see the identifier itself.
    /// </summary>
    public static readonly string[] k_guide_game_tuodong_talks = ["guide_follow_the_fight"];
    public static readonly string[] k_guide_game_daojulan_talks = ["已获得的<color=#29FFED>道具</color>在这里，可以根据战场形势随时使用。"];
    public static readonly string[] k_guide_game_last_talks = ["威力很惊人吧，"];

    /// <summary>What a reward is good for, by its type.</summary>
    public static readonly Dictionary<string, string> k_award_suipian_descs = new()
    {
        [XStaticTypeS.k_t_money] = "可以升级兵种和指挥官能力的货币。",
        [XStaticTypeS.k_t_weaponpiece] = "强化指挥官能力的重要道具。",
        [XStaticTypeS.k_t_box_key] = "在商店内，开启Civilian Chest所使用的钥匙",
        [XStaticTypeS.k_t_box_key2] = "在商店内，开启Military Chest所使用的钥匙",
        [XStaticTypeS.k_t_box_key3] = "在商店内，开启Advanced arms所使用的钥匙",
        [XStaticTypeS.k_t_box_key4] = "在商店内，开启Ordinary arms所使用的钥匙",
        [XStaticTypeS.k_t_diamond] = "钻石描述",
        [XStaticTypeS.k_t_qiyou] = "作战载具所消耗的物品",
    };

    /// <summary>The camp's buildings.</summary>
    public static readonly string[] k_junying_nameS = ["指挥中心", "军械库", "研究中心", "兵团演习", "军事学院"];

    /// <summary>Grades of the territory map, the easiest first.</summary>
    public static readonly string[] k_map_difficulty = ["新手", "普通", "困难", "专家", "神级"];
}
