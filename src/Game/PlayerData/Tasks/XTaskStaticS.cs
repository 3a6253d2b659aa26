namespace Convoy.Game;

/// <summary>The sets of tasks, and what tasks can ask for. The strings are in STaskTypeTable.</summary>
public static class XTaskStaticS
{
    public const string tag_daily = "daily";
    public const string tag_weekly = "weekly";
    public const string tag_achievement = "achievement";

    public enum TASKSTATE
    {
        ERROR = -1,
        WAIT = 0,
        DOING = 1,
        FIN = 2,                                        // finished, reward unclaimed
        GETTED = 3,
    }

    // Counted as they happen. In brackets: what is reported besides the count.
    public const string t_win = "赢得【数量】场战斗";
    public const string t_win_full_soldier = "保持上阵士兵满员的状态下，赢得【数量】场战斗";
    public const string t_win_no_attack_ability = "赢得【数量】场战斗，且不使用任何造成直接伤害的指挥官能力";
    public const string t_win_no_item = "不使用【道具】的情况下获得【数量】场胜利";           // (item)
    public const string t_win_by_types_soldier = "在战斗中只配置【数量】种士兵，取得胜利";   // (number of troops)
    public const string t_destroy_base = "摧毁【数量】座前哨站";
    public const string t_destroy_base_full_soldier = "保持上阵士兵满员的状态下，摧毁敌方【数量】座前哨站";
    public const string t_destroy_building = "摧毁【数量】座【建筑物】";                    // (building)
    public const string t_kill_enemy = "在战斗中击杀【数量】敌军";
    public const string t_kill_smoke = "战斗中击杀【数量】受烟雾弹影响的敌军";
    public const string t_kill_by_soldier = "用【兵种】击杀【数量】敌军";                   // (troop)
    public const string t_kill_by_damage = "通过【伤害类型】击杀【数量】敌军";              // (type of damage)
    public const string t_kill_by_carb = "基地车杀死【数量】敌人";
    public const string t_kill_by_any_vehicle = "使用载具击杀【数量】敌人";
    public const string t_kill_by_vehicle = "使用【载具】击杀【数量】敌人";                 // (vehicle)
    public const string t_kill_no_soldier = "队伍中未配置【某兵种】击杀【数量】敌军";       // (troop)
    public const string t_use_item_num = "在战斗中使用【数量】次【道具】";                  // (item)
    public const string t_use_vehicle = "在【数量】场战斗中使用载具";
    public const string t_open_box = "打开【数量】个从战斗中获得的箱子";
    public const string t_open_shop_box = "累计打开【数量】【宝箱id】";                     // (box)
    public const string t_upgrade_any_soldier = "升级任意兵种【数量】次";
    public const string t_upgrade_soldier = "升级【兵种】【数量】次";                       // (troop)
    public const string t_upgrade_any_item = "升级任意道具【数量】次";
    public const string t_upgrade_item = "升级【道具】【数量】次";                          // (item)
    public const string t_use_qiyou = "花费【数量】燃料";
    public const string t_use_danyao = "花费【数量】弹药";
    public const string t_use_ticket = "花费【数量】门票";

    // Read from what the player has. In brackets: the conditions of the task.
    public const string t_pass_stage = "通过【关卡名】";                                    // (chapter_stage)
    public const string t_pass_chapter = "通过【章节名】";                                  // (chapter)
    public const string t_upgrade_player_tolv = "指挥官等级到达【x】级";                    // (level)
    public const string t_upgrade_item_tolv = "将【道具】升级到等级【x】";                  // (item, level)
    public const string t_upgrade_soldier_tolv = "将【兵种】升级到等级【x】";               // (troop, level)
    public const string t_get_quality_soldier = "获得【数量】个【品质级别】品质兵种";       // (quality, number)
    public const string t_upgrade_any_quality_soldier = "任意一个【品质级别】士兵达到【x】级";  // (quality, level)
    public const string t_done_day_task = "【数量】天内完成至少【数量】天的每日任务";       // (days, number)
}
