using System.Globalization;

namespace Convoy.Game;

/// <summary>The commands, conditions and widget names that tutorial scripts may use. The build checks the scripts against them.</summary>
public static class XImGuide
{
    public const string k_cmd_turn_on = "开关";
    public const string k_cmd_turn_off = "关闭开关";
    public const string k_cmd_pause = "暂停";
    public const string k_cmd_resume = "恢复暂停";

    public const string k_click_start = "【主界面】开始战斗";

    // Widgets of the battle's HUD, for XFightBaseUi.GetTrans.
    public const string k_hud_energy = "能量条", k_hud_troop_cap = "造兵上限", k_hud_troops = "造兵按钮们", k_hud_first_troop = "引导点击的造兵按钮";
    public const string k_hud_items = "道具栏", k_hud_free_item = "道具栏恢复", k_hud_first_item = "引导点击的道具按钮";

    public static readonly string[] k_cmd_s = [k_cmd_turn_on, k_cmd_turn_off, k_cmd_pause, k_cmd_resume];

    /// <summary>Widgets that a click step can wait for, screen by screen.</summary>
    public static readonly string[] k_click_key_s =
    [
        "Army", "【主界面】军营按钮", "【主界面】战斗按钮", "【主界面】布阵按钮", k_click_start, "任务", "【主界面】地图-关闭按钮",
        "【关卡结算】点击屏幕退出", "【章节结算】点击屏幕退出", "【指挥官等级】点击屏幕退出",
        "【肉鸽】全都要", "【肉鸽】导弹卡牌",
        "【兵种合成】点击屏幕退出", "【兵种】确定", "【道具】确定",
        "Soldiers-榴弹兵-Fuse", "Soldiers-榴弹兵-upgrade", "Items-巡航导弹-upgrade", "Items",
        "Equip", "第一个兵种卡牌", "天赋-Unlock", "第一个装备图标", "装备弹窗-Wear", "装备弹窗-upgrade", "关闭按钮",
        "【军营界面】兵团演习图标", "【军营界面】生化实验室按钮",
        "【pvp界面】寻找对手按钮", "【pvp阵容界面】准备就绪按钮", "【选择对手弹窗】第三条选择按钮",
        "【布阵】退出按钮", "【布阵】抽屉按钮", "【布阵】兵种空槽位", "【布阵】载具空槽位",
        "【布阵】可上阵-医疗兵", "【布阵】可上阵-榴弹手", "【布阵】可上阵-突击车",
        "【生化模式界面】开始挑战按钮",
    ];

    /// <summary>Registered only by screens that the player can't reach: the large card pages and the territory map.</summary>
    public static readonly string[] k_unreachable_click_key_s =
    [
        "【兵种】升级按钮", "【兵种】合成按钮", "【兵种】医疗兵卡牌", "【兵种】步兵卡牌", "【兵种】榴弹手卡牌", "【道具】升级按钮",
        "【训练弹窗】训练按钮", "【建造弹窗】建造按钮", "【Map界面】016号据点", "【Map界面】Send March按钮", "【分配兵力】Send March按钮", "【车】battle按钮",
    ];

    /// <summary>Reserved names that no screen registers.</summary>
    public static readonly string[] k_reserved_click_key_s =
    [
        "【主界面】道具按钮", "【主界面】地图按钮", "【军营界面】突击兵营废墟", "【军营】突击兵军营", "【突击兵军营】训练按钮", "【军营界面】造兵完成按钮",
        "【军营界面】建造按钮", "敌方突击兵头像",
    ];

    /// <summary>
    /// What a script can wait for or ask about. A level, a place in the campaign or an id comes before the name: 3级的主界面,
    /// 1_2_1|章节抵达, 10|兵种可合成.
    /// </summary>
    [KeptAcrossWorlds]
    public static readonly IReadOnlyDictionary<string, Func<string, bool>> k_where_s = new Dictionary<string, Func<string, bool>>
    {
        ["级的主界面"] = where => isLv(where) && IsLobbyShowing,
        ["级的升级界面"] = where => isLv(where) && XUIManager.InLvupUI(),
        ["主界面"] = _ => IsLobbyShowing,
        ["关卡结算界面"] = _ => XUIManager.InJieSuanUI(),
        ["章节结算界面"] = _ => XUIManager.InChapterUI(),
        ["肉鸽弹窗"] = _ => XDialogMgr.Instance.IsDialogOpened("rouge_ui"),
        ["非地图弹窗"] = _ => !XDialogMgr.Instance.IsDialogOpened("chapter_map_ui"),
        ["军营界面"] = _ => XUIManager.InJunyYingUI(),
        ["pvp界面"] = _ => XUIManager.InPvpMainUI(),
        ["pvp阵容界面"] = _ => XUIManager.InPvpZhenRongUI(),
        ["pvp肉鸽弹窗"] = _ => !XDialogMgr.Instance.IsDialogOpened("pvp_rouge_ui"),       // true while it is closed
        ["章节主界面"] = where => XChapterController.need_show_map != 1 && isCSS(where) && IsLobbyShowing,
        ["章节升级界面"] = where => isCSS(where) && XUIManager.InLvupUI(),
        ["章节抵达"] = isCSS,
        ["级的兵种详情界面"] = where => XUIManager.InXArmyBingUi(Digits(where) ?? 0),
        ["生化模式界面"] = _ => XUIManager.InZombieMainUI(),
        ["章节已过"] = IsPast,
        ["道具可首次升级"] = where => CanUpgradeFirstTime(Id(where)),
        ["道具已升级"] = where => XDataMgr.instance.GetItem(Id(where)) is { lv: > 1 },
        ["兵种可合成"] = where => CanRecruit(Id(where)),
        ["兵种可上阵"] = where => XDataMgr.instance.GetBing(Id(where)) is { isUnlocked: > 0, isActivated: > 0, isShangZhen: 0 },
    };

    /// <summary>The switches that the commands save. All others last until the game is closed.</summary>
    static List<string> k_turn_on_save_s = [];

    /// <summary>Not while the tab slides out for a battle: a step that started then would wait for a widget that is about to go.</summary>
    static bool IsLobbyShowing => XUIManager.InMianUI() && !XMainStartUi.instance!.IsLeaving;

    public static void Init()
    {
        var guide = XGuide.instance;
        guide.RegCommand(k_cmd_turn_on, Switch);
        guide.RegCommand(k_cmd_turn_off, Switch);
        guide.RegCommand(k_cmd_pause, (_, _) => XUpdate.Pause());
        guide.RegCommand(k_cmd_resume, (_, _) => XUpdate.Resume());
        foreach (var (name, predicate) in k_where_s) guide.RegWhere(name, predicate);

        // Without a tutorial, the features it would unlock are available from the start.
        if (XStaticIdS.guide_id_default <= 0)
            foreach (string name in XGameConsts.k_turn_on_guide_over_save_s) XTurnOn.instance.TurnOn(name, true);
        k_turn_on_save_s = [.. XGameConsts.k_turn_on_save_s];
    }

    /// <summary>The player's level is at least the number in the string. False without a number.</summary>
    public static bool isLv(string where) => XDataMgr.instance.player?.lv >= Digits(where);

    /// <summary>The campaign is exactly at the chapter, stage and section with which the string begins.</summary>
    public static bool isCSS(string where) => XDataMgr.instance.playerChapter is { } at && Place(where) == (at.chapter, at.stage, at.section);

    /// <summary>The campaign is beyond the chapter, stage and section with which the string begins.</summary>
    static bool IsPast(string where) =>
        XDataMgr.instance.playerChapter is { } at && Place(where) is { } place && (at.chapter, at.stage, at.section).CompareTo(place) > 0;

    static bool CanUpgradeFirstTime(string id) =>
        XDataMgr.instance.GetItem(id) is { lv: 1 } && XItemController.actionCheckLvUp(id).is_ok == 1;

    static bool CanRecruit(string id) => XDataMgr.instance.GetBing(id) is { isUnlocked: > 0 } && ArmyActions.HasFragmentsToRecruit(id);

    /// <summary>The troop or item with which a string such as 10|兵种可合成 begins.</summary>
    public static string Id(string where) => where.Split('|')[0];

    /// <summary>The three numbers of a string such as 1_2_1|章节抵达; null when it does not have three.</summary>
    public static (int Chapter, int Stage, int Section)? Place(string where)
    {
        var text = where.AsSpan();
        if (text.IndexOf('|') is >= 0 and var end) text = text[..end];
        Span<Range> parts = stackalloc Range[4];
        return text.Split(parts, '_') == 3 && int.TryParse(text[parts[0]], out int chapter) && int.TryParse(text[parts[1]], out int stage)
            && int.TryParse(text[parts[2]], out int section) ? (chapter, stage, section) : null;
    }

    /// <summary>All digits of the string as one number; null when there are none or too many.</summary>
    static int? Digits(string text)
    {
        Span<char> digits = stackalloc char[text.Length];
        int count = 0;
        foreach (char letter in text)
            if (char.IsAsciiDigit(letter)) digits[count++] = letter;
        return int.TryParse(digits[..count], CultureInfo.InvariantCulture, out int number) ? number : null;
    }

    static void Switch(string cmd, string name)
    {
        if (cmd == k_cmd_turn_on) XTurnOn.instance.TurnOn(name, k_turn_on_save_s.Contains(name));
        else if (cmd == k_cmd_turn_off) XTurnOn.instance.TurnOff(name, k_turn_on_save_s.Contains(name));
    }
}
