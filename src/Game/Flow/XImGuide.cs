namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What the game adds to the tutorial engine.</summary>
public static class XImGuide
{
    // The words that tutorial scripts may use.

    public const string k_cmd_turn_on = "开关";
    public const string k_cmd_turn_off = "关闭开关";
    public const string k_cmd_pause = "暂停";
    public const string k_cmd_resume = "恢复暂停";

    public static readonly string[] k_cmd_s = [k_cmd_turn_on, k_cmd_turn_off, k_cmd_pause, k_cmd_resume];

    /// <summary>Conditions that a step can wait for. Numbers stand before them: 3级的主界面, 1_2_1|章节抵达.</summary>
    public static readonly string[] k_where_s =
    [
        "级的主界面", "级的升级界面", "主界面", "关卡结算界面", "章节结算界面", "肉鸽弹窗", "非地图弹窗", "军营界面",
        "pvp界面", "pvp阵容界面", "pvp肉鸽弹窗", "章节主界面", "章节升级界面", "章节抵达", "级的兵种详情界面", "生化模式界面",
    ];

    public const string k_click_start = "【主界面】开始战斗";

    /// <summary>Widgets that a click step can wait for, screen by screen.</summary>
    public static readonly string[] k_click_key_s =
    [
        "Army", "【主界面】军营按钮", "【主界面】战斗按钮", "【主界面】布阵按钮", k_click_start, "任务", "【主界面】地图-关闭按钮",
        "【关卡结算】点击屏幕退出", "【章节结算】点击屏幕退出", "【指挥官等级】点击屏幕退出",
        "【肉鸽】全都要", "【肉鸽】导弹卡牌",
        "【兵种】升级按钮", "【兵种】合成按钮", "【兵种】医疗兵卡牌", "【兵种】步兵卡牌", "【兵种】榴弹手卡牌", "【兵种合成】点击屏幕退出", "【兵种】确定",
        "【道具】升级按钮", "【道具】确定",
        "Soldiers-榴弹兵-Fuse", "Soldiers-榴弹兵-upgrade", "Items-巡航导弹-upgrade", "Items",
        "Equip", "第一个兵种卡牌", "天赋-Unlock", "第一个装备图标", "装备弹窗-Wear", "装备弹窗-upgrade", "关闭按钮",
        "【军营界面】兵团演习图标", "【军营界面】生化实验室按钮",
        "【pvp界面】寻找对手按钮", "【pvp阵容界面】准备就绪按钮", "【选择对手弹窗】第三条选择按钮",
        "【布阵】退出按钮", "【布阵】抽屉按钮", "【布阵】兵种空槽位", "【布阵】载具空槽位", "【布阵】可上阵-医疗兵", "【布阵】可上阵-榴弹手", "【布阵】可上阵-突击车",
        "【生化模式界面】开始挑战按钮",
    ];

    /// <summary>Without a tutorial, what it would open is open from the start.</summary>
    public static void Init()
    {
        if (XStaticIdS.guide_id_default > 0) return;
        foreach (string name in XGameConsts.k_turn_on_guide_over_save_s) XTurnOn.instance.TurnOn(name, true);
    }
}
