/*
 * Holds the texts that screens pass to the advert methods as position and position_type. Reward
 * hands both unchanged to the click, show and end events, so an edited text arrives in the
 * analytics as a different label. Each group starts with the type, followed by the positions that
 * belong to it. Both are plain strings and nothing checks the pair, so a caller has to take them
 * from the same group.
 */
namespace Convoy.Game;

// Labels of the places where adverts are offered, for the analytics events: the kind of screen, and what the advert is for.
public static partial class XSdkHelper
{
    /// <summary>
    /// The default scene_describe of both reward methods; Log_show sends it as rit_scene_describe
    /// when the screen gives none.
    /// </summary>
    public const string k_scene_describe_unkown = "0";

    public const string k_position_type_xunluo = "巡逻奖励";
    public const string k_position_xunluo_dou_lingqu = "巡逻奖励 双倍领取";

    public const string k_position_type_rouge = "局内肉鸽";
    public const string k_position_rouge_allin = "局内肉鸽 全都要";
    public const string k_position_rouge_change = "局内肉鸽 换一批";

    /// <summary>
    /// Positions here begin with 被动 (passive) or 主动 (active), so one resource can have two labels:
    /// pvp tickets have k_position_beidong_ticket and k_position_zhudong_ticket.
    /// </summary>
    public const string k_position_type_getziyuan = "补充资源";
    public const string k_position_money_bing_lv = "被动补充金币 兵种等级升级";
    public const string k_position_money_item_lv = "被动补充金币 道具等级升级";
    public const string k_position_money_zaiju_lv = "被动补充金币 载具等级升级";
    public const string k_position_tili_4x = "被动补充体力 4x地图";
    public const string k_position_beidong_danyao = "被动补充弹药 开始游戏";
    public const string k_position_beidong_danya_youhao = "被动补充弹药和油耗 开始游戏";
    public const string k_position_beidong_ticket = "被动补充门票 pvp主界面";
    public const string k_position_zhudong_qiyou = "主动补充油耗 主界面";
    public const string k_position_zhudong_danyao = "主动补充弹药 主界面";
    public const string k_position_zhudong_zuanshi = "主动补充钻石 主界面";
    public const string k_position_zhudong_money = "主动补充金钱 主界面";
    public const string k_position_zhudong_ticket = "主动补充门票 pvp主界面";

    public const string k_position_type_fight_item = "局内道具";
    /// <summary>
    /// Despite xunluo in the name, the text begins with 局内 like its type above, so it pairs with
    /// that type and not with the 巡逻 group.
    /// </summary>
    public const string k_position_xunluo_fight_ramdon_item = "局内随机道具";

    public const string k_position_type_fight_revive = "局内复活";
    public const string k_position_fight_revive_time = "局内时间复活";
    public const string k_position_fight_revive_car = "局内基地车复活";

    public const string k_position_type_store = "商城界面";
    public const string k_position_suipian_box = "商城 开普通碎片宝箱";
    /// <summary>
    /// The suffix 2 marks the 高级 box, here and for the equip boxes; the name without it is the 普通
    /// one.
    /// </summary>
    public const string k_position_suipian_box2 = "商城 开高级碎片宝箱";
    public const string k_position_equip_box = "商城 开普通武器宝箱";
    public const string k_position_equip_box2 = "商城 开高级武器宝箱";
    public const string k_position_refresh_cabinet = "商城 刷新柜组";
    public const string k_position_refresh_cabinet_item = "商城 柜组广告开奖励";
    public const string k_position_money_item = "商城 开金钱";

    public const string k_position_type_pvp = "pvp模式";
    public const string k_position_pick_change = "对手选择 换一批";
    public const string k_position_pick_rouge = "选择支援 肉鸽多选";

    public const string k_position_type_jiesuan = "结算界面";
    public const string k_position_jiesuan_double = "结算 双倍领取";
    /// <summary>
    /// Belongs to the 结算 type, not to k_position_type_pvp, although the fight was a pvp one.
    /// </summary>
    public const string k_position_jiesuan_double_pvp = "pvp结算 双倍领取";

    public const string k_position_type_task = "任务界面";
    public const string k_position_renwu_double = "任务 双倍领取";

    /// <summary>
    /// Names in this group begin with k_postion_ or k_position_, so a search for one spelling finds
    /// only part of it.
    /// </summary>
    public const string k_postion_type_base = "基地界面";
    public const string k_postion_base_build_speedup = "基地 造兵加速,减CD";
    public const string k_postion_base_treat_speedup = "基地 救治加速,减CD";
    public const string k_position_zhudong_base_yuliao_money = "基地医疗站 救治兵获取金钱";
    public const string k_position_zhudong_base_bingying_money = "基地兵营 训练兵获取金钱";
    public const string k_position_zhudong_base_yilial_lvup_money = "基地医疗 升级基地获取金钱";
    public const string k_position_zhudong_base_bingying_lvup_money = "基地兵营 升级基地获取金钱";
    public const string k_position_base_unlock_money = "基地 解锁获取金钱";

    public const string k_postion_type_4xmap = "4x地图";
    /// <summary>
    /// A position although its name contains _type_: the text adds the offer to the screen's name.
    /// Only k_postion_type_4xmap is the bare type, and the 僵尸模式 pair below follows the same
    /// pattern.
    /// </summary>
    public const string k_postion_type_4xmap_add_queue = "4x地图 添加空闲队列";
    public const string k_postion_type_4xmap_speed_up = "4x地图 行军加速,减CD";

    public const string k_postion_type_corpse = "僵尸模式";
    public const string k_postion_type_corpse_ticket = "僵尸模式 添加门票";
}
