/*
 * Turns the words typed in the console into a call on a game controller and a text reply. OnCmd
 * finds the table row by the first word, checks the number of values and hands them to the row's
 * Run. Helpers parse and check those values, call the controller, and mostly let Reply turn its
 * result into text. The same table produces the help, so the order of its rows and their Usage
 * strings matter to both the parsing and the layout.
 */
using System.Globalization;
using System.Text;

namespace Convoy.Game;

/// <summary>The commands of the console, which grant things and move the player's progress. Each returns one line.</summary>
public static class XImGM
{
    /// <summary>Every reply to a command that was carried out begins with this.</summary>
    public const string k_success = "成功";

    /// <summary>
    /// Refusals open with different words, none of them k_success, so a caller can tell success by
    /// that prefix alone.
    /// </summary>
    const string k_bad_amount = "错误 : 您添加的数值不正确", k_bad_id = "失败 : 请输入正确的ID", k_bad_number = "失败 : 请输入正确的数字";
    const string k_no_id = "id不能为空", k_not_set = "失败 : 设置失败", k_not_added = "失败 添加失败";

    // Ranges of the list below: the help text indents the middle part more, and translates all but the last descriptions.
    const int k_first_indented = 5, k_after_indented = 19, k_first_untranslated = 18;

    /// <param name="Usage">The command's word, followed by a name in brackets for each of its values.</param>
    /// <param name="Run">Receives the values.</param>
    sealed record Command(string Usage, string Description, Func<string[], string> Run)
    {
        /// <summary>
        /// For "bing_suipian [value] [num]" this gives bing_suipian, and Values gives 2.
        /// </summary>
        public string Word => Usage.Split(' ')[0];
        /// <summary>
        /// Run indexes its array without looking at the length, so a Usage needs as many brackets
        /// as its Run reads values.
        /// </summary>
        public int Values => Usage.Count('[');
    }

    /// <summary>In the order of the help text.</summary>
    [KeptAcrossWorlds]
    static readonly Command[] commands =
    [
        new("exp [value]", "添加主角经验", v => Grant(v[0], n => XPlayerController.actionExp(n, true), "添加经验 {0} 点")),
        new("money [value]", "添加金币", v => Grant(v[0], n => XPlayerController.actionMoney(n, true), "添加 {0} 金币")),
        new("diamond [value]", "添加钻石", v => Grant(v[0], n => XPlayerController.actionDiamond(n, true), "添加 {0} 钻石")),
        new("danyao [value]", "添加弹药", v => Grant(v[0], n => XPlayerController.actionDanyao(n, true), "添加 {0}弹药")),
        new("qiyou [value]", "添加汽油", v => Grant(v[0], n => XPlayerController.actionQiyou(n, true, true), "添加 {0}汽油")),
        new("zaiju [value]", "添加载具", v => Reply(XZaijuController.actionUnlock(v[0]), $"添加 {v[0]} 载具", k_bad_id)),
        new("bing_active [value]", "添加兵种", v => UnlockTroop(v[0], recruit: true)),
        new("bing_unlock [value]", "解锁兵种", v => UnlockTroop(v[0], recruit: false)),
        new("bing_suipian [value] [num]", "添加兵种碎片", v => AddTroopFragments(v[0], v[1])),
        new("item [value]", "添加道具", v => Reply(XItemController.actionUnlock(v[0]), $"添加 {v[0]} 道具", k_bad_id)),
        new("item_suipian [value]", "添加道具碎片", v => AddBlueprints(v[0])),
        new("jump [value]", "跳转关卡", v => Jump(v[0])),
        new("point [value]", "PVP添加积分", v => Grant(v[0], XPvpController.actionAddPoint, "添加 {1} 积分")),
        new("4x_skip_pve [0|1]", "设置PVE跳过", v => SkipPve(v[0] == "1")),
        new("4x_set_march_rate [value]", "设置行军速度", v => SetMarchRate(v[0])),
        new("4x_create_all_lost_troops", "创建所有士兵救援点", _ => Reply(X4XController.gmCreateAllOutpost(), "创建所有士兵救援点", "失败 : 创建失败")),
        new("4x_lvup_base [value] [num]", "升级军营建筑", v => RaiseBase(v[0], v[1])),
        new("4x_add_free [value] [num]", "军营添加空闲兵", v => AddFreeTroops(v[0], v[1])),
        new("add_equip [value] ", "添加装备", v => AddEquipment(v[0])),
        new("active_talent [bing_id] [talent_index] ", "激活天赋", v => LearnTalent(v[0], v[1])),
        new("zaiju_suipian [value] [num]", "添加载具碎片", v => AddVehicleFragments(v[0], v[1])),
        new("add_talent [index] [num]", "添加天赋石(index: 1,2,3)", v => AddTalentStones(v[0], v[1])),
    ];

    public static void Open() => XGMCmdUi.Open(OnCmd, null, OnCmdHelp());

    /// <summary>
    /// Words must match exactly, case included. The console splits at each space and keeps empty
    /// pieces: "exp" and "5" with two spaces between them arrive as three words and get the usage
    /// line, while "exp" with one space after it passes the count with an empty value, which the
    /// command has to refuse itself.
    /// </summary>
    public static string OnCmd(IReadOnlyList<string> words)
    {
        if (words.Count == 0) return "";
        if (words[0] == "help") return OnCmdHelp();
        if (Array.Find(commands, known => known.Word == words[0]) is not { } command) return "错误 : 未知命令";
        // A command without brackets skips this check, and extra words after it are ignored.
        if (command.Values > 0 && words.Count != command.Values + 1) return "用法 : " + command.Usage;
        return command.Run([.. words.Skip(1)]);
    }

    public static string OnCmdHelp()
    {
        var help = new StringBuilder($"{XLanguage.GetText("用法：")} command arg1 arg2 ...\r\n{XLanguage.GetText("其中命令包括：")}");
        foreach (var (i, command) in commands.Index())
        {
            // The ranges go by position in the table: rows 5 to 18, zaiju to add_equip, get five
            // spaces, and active_talent at 19 drops back to four, though its description keeps
            // nine. Inserting a row shifts these limits, so the constants have to move with it.
            help.Append("\r\n").Append(' ', i is >= k_first_indented and < k_after_indented ? 5 : 4).Append(command.Usage.TrimEnd());
            help.Append("\r\n").Append(' ', i >= k_first_indented ? 9 : 8);
            help.Append(i < k_first_untranslated ? XLanguage.GetText(command.Description) : command.Description);
        }
        return help.Append("\r\n").ToString();
    }

    /// <param name="format">{0} is the parsed amount, {1} the amount as it was typed.</param>
    static string Grant(string amount, Func<long, int> grant, string format)
    {
        // Text that is no number, zero, a negative amount and one too large for a long all end
        // here, before the controller is called.
        if (Long(amount) is not (> 0 and long n)) return k_bad_amount;
        return Reply(grant(n), string.Format(CultureInfo.InvariantCulture, format, n, amount), k_bad_amount);
    }

    /// <summary>
    /// Only an id without a row is refused; the reply does not depend on what the controllers
    /// return.
    /// </summary>
    static string UnlockTroop(string id, bool recruit)
    {
        if (XStaticMgr.instance.GetSbingzhongTable(id) is not { } row) return k_bad_id;
        XBingController.actionUnlock(id);
        if (recruit)
        {
            // The fragments that the row asks for are added first, so that they are there when the
            // unforced activation runs.
            XBingController.actionSuipian(id, row.activate_suipian, true);
            XBingController.actionActivate(id, isForce: false);
        }
        return Done($"激活 {id} 兵种");
    }

    static string AddTroopFragments(string id, string count)
    {
        // The id is checked before the count, so when both are wrong the reply is about the id.
        if (XStaticMgr.instance.GetSbingzhongTable(id) is null) return k_bad_id;
        if (Int(count) is not { } n) return k_bad_number;
        return Reply(XBingController.actionSuipian(id, n, true), $"添加 {id} 兵种的{count}个碎片", k_not_added);
    }

    static string AddBlueprints(string count) =>
        Int(count) is { } n ? Reply(XItemController.actionSuipian(n, true), $"添加 {count} 个道具碎片", k_bad_id) : k_bad_number;

    static string AddVehicleFragments(string id, string count)
    {
        // Reached when the line ends in a space after the id, which leaves an empty last word.
        if (count == "") return "suipian不能为空";
        return Long(count) is > 0 and long n ? Reply(XZaijuController.actionSuiPian(id, n), $"添加{n}载具碎片", k_not_added) : k_bad_amount;
    }

    static string AddEquipment(string id) => id == "" ? k_no_id : Reply(XEquipController_zj.actionAddEquip(id), $"添加{id}装备", k_not_added);

    static string LearnTalent(string id, string index)
    {
        if (id == "") return k_no_id;
        return Int(index) is { } n ? Reply(XBingController.actionActiveTalent(id, n, true), $"激活{id}天赋{n}", "失败 激活失败") : k_bad_number;
    }

    static string AddTalentStones(string index, string count)
    {
        // Limits kind to 1, 2 or 3, so the switch's last arm stands for 3 alone.
        if (Int(index) is not (>= 1 and <= 3 and int kind)) return "错误 : 您添加的index数值不正确";
        if (Int(count) is not (> 0 and int n)) return k_bad_amount;
        int result = kind switch
        {
            1 => XTalentController.actionTalentStone(n),
            2 => XTalentController.actionTalentStone2(n),
            _ => XTalentController.actionTalentStone3(n),
        };
        return result == 0 ? $"{k_success}添加 天赋{kind}石" : k_bad_amount;
    }

    static string Jump(string place)
    {
        // Exactly two integers joined by one underscore pass: "2_1" is chapter 2, stage 1, while
        // "2", "2_1_3" and "2_x" are refused.
        if (place.Split('_') is not [var left, var right] || Int(left) is not { } chapter || Int(right) is not { } stage)
            return "失败 : 请输入正确的字符串比如:2_1";
        // A refused jump returns here, before time is resumed or the scene changes.
        if (XChapterController.acitonJumpToStage(chapter, stage) != 0) return "失败 : 输入的关卡不存在或低于当前关卡";
        XUpdate.Resume();                                           // a lesson may have paused the time that the scene change needs
        XMainGame.instance.ToMain(null, true, XMainUi.guanka);
        return Done($"跳转到 {place} 关卡");
    }

    // The territory map.

    static string SkipPve(bool on) => Reply(X4XController.gmSetSkipPve(on), (on ? "开启" : "关闭") + "PVE跳过", k_not_set);

    /// <summary>
    /// The invariant culture makes "1.5" valid whatever the device's language; "1,5" is refused.
    /// </summary>
    static string SetMarchRate(string value) => float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float rate)
        ? Reply(X4XController.gmSetMarchRate(rate), $"设置行军速率为 {ItemText.Write(rate)}", k_not_set)
        : "失败 : 请输入正确的数值";

    static string RaiseBase(string id, string levels)
    {
        // Ids are compared as text, so "01" is refused although it would parse as 1.
        if (id is not ("1" or "2" or "3" or "4")) return k_not_added;
        return Int(levels) is > 0 and int n ? Reply(X4XController.gmLvUpBasis(id, n), "升级军营建筑", k_not_added) : k_bad_amount;
    }

    static string AddFreeTroops(string id, string count)
    {
        if (id is not ("8" or "10" or "22")) return k_not_added;
        if (Int(count) is not (> 0 and int n)) return k_bad_amount;
        return Reply(X4XController.actionAddFreeBing(id, n), $"添加{n}个空闲兵", k_bad_amount);
    }

    /// <summary>
    /// Shared by Reply and by the commands that have no single result to test, which keeps the
    /// k_success prefix the same.
    /// </summary>
    static string Done(string what) => $"{k_success} : {what}";

    /// <param name="result">A controller's result: 0 is success.</param>
    static string Reply(int result, string what, string refusal) => result == 0 ? Done(what) : refusal;

    /// <summary>
    /// Null stands for empty text, text that is no integer, and overflow: "2147483648" is null here
    /// but a valid number for Long. A sign is accepted, so each caller sets its own range.
    /// </summary>
    static int? Int(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : null;
    static long? Long(string text) => long.TryParse(text, CultureInfo.InvariantCulture, out long number) ? number : null;
}
