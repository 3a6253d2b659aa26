/*
 * Checks the developer console, both as a function from a line to a reply and as a window used
 * with keys and taps. Each test enters a fresh game, which ends with it. Most checks pass a line
 * to Run and compare the reply and the record behind it; those for refusals also compare the whole
 * save before and after. The window tests type through the game and read the rows, the input line
 * and the stored history.
 */
namespace Convoy.Tests;

public sealed class ConsoleTests : IDisposable
{
    const string badAmount = "错误 : 您添加的数值不正确", badId = "失败 : 请输入正确的ID", notAdded = "失败 添加失败", notSet = "失败 : 设置失败";

    readonly TestGame game = TestGame.Enter();

    static XDataMgr Data => XDataMgr.instance;
    static GMCmdUi Ui => XGMCmdUi.self!.ui;
    static string StoredHistory => Prefs.GetText("xpomfi_save_0.1_histroy_list");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Splits at single spaces and keeps empty parts. So "money  5" has one argument too many and
    /// gets the usage text, while "add_equip " has an empty id and gets a different reply from
    /// "add_equip".
    /// </summary>
    static string Run(string line) => XImGM.OnCmd(line.Split(' '));

    [Fact]
    public void Commands_change_the_records_and_say_so()
    {
        SamplePlayer.Late.Enter();
        string equipment = XStaticMgr.instance.equipTable!.Rows.First().id;
        (string Line, string Reply, Func<long> Value, long Gain)[] cases =
        [
            ("money 007", "成功 : 添加 7 金币", () => Data.player!.money, 7),
            ("diamond 5", "成功 : 添加 5 钻石", () => Data.player!.diamond, 5),
            ("exp 3", "成功 : 添加经验 3 点", () => Data.player!.exp, 3),
            ("bing_suipian 8 12", "成功 : 添加 8 兵种的12个碎片", () => Data.GetBing("8")!.suipian, 12),
            ("bing_active 114", "成功 : 激活 114 兵种", () => Data.GetBing("114")!.isActivated, 1),
            ("item_suipian -1", "成功 : 添加 -1 个道具碎片", () => Data.playerItemS!.suipian, -1),
            ("zaiju_suipian 24 9", "成功 : 添加9载具碎片", () => Data.GetZaiju("24")!.suipian, 9),
            ("add_talent 2 4", "成功添加 天赋2石", () => Data.talent!.talent_stone2, 4),
            ("active_talent 21 5", "成功 : 激活21天赋5", () => Data.GetBing("21")!.activedTalents.Count, 1),
            ($"add_equip {equipment}", $"成功 : 添加{equipment}装备", () => Data.equip!.equips.Count, 1),
            ("4x_set_march_rate 3", "成功 : 设置行军速率为 3", () => (long)Data.x4x!.gm_march_rate, 2),
        ];
        foreach (var (line, reply, value, gain) in cases)
        {
            long before = value();
            // The right-hand tuple is evaluated from left to right, so the command has run before
            // the value is read again.
            Assert.Equal((reply, before + gain), (Run(line), value()));
        }
        Assert.Equal("成功 : 添加 +5 积分", Run("point +5"));
        Assert.Equal("成功 : 关闭PVE跳过", Run("4x_skip_pve yes"));
    }

    [Fact]
    public void A_refused_command_says_why_and_changes_nothing()
    {
        (string Line, string Reply)[] cases =
        [
            ("Money 5", "错误 : 未知命令"), ("money 0", badAmount), ("money 99999999999999999999", badAmount),
            ("money  5", "用法 : money [value]"), ("add_equip", "用法 : add_equip [value] "), ("add_equip ", "id不能为空"),
            ("bing_active nobody", badId), ("item nothing", badId), ("zaiju nothing", badId), ("bing_suipian 8 x", "失败 : 请输入正确的数字"),
            ("jump 2-1", "失败 : 请输入正确的字符串比如:2_1"), ("jump 1_1", "失败 : 输入的关卡不存在或低于当前关卡"),
            ("4x_set_march_rate 0", notSet), ("4x_set_march_rate NaN", notSet), ("4x_set_march_rate fast", "失败 : 请输入正确的数值"),
            ("4x_lvup_base 5 1", notAdded), ("4x_lvup_base 1 0", badAmount), ("4x_add_free 21 1", notAdded),
            ("add_talent 4 1", "错误 : 您添加的index数值不正确"), ("active_talent 21 9", "失败 激活失败"), ("zaiju_suipian 24 ", "suipian不能为空"),
        ];
        // Copied to a list, so that the comparison at the end has the state from before the
        // commands.
        var before = XSave.instance.GetKeyAndValueS().ToList();
        // The commands run while Assert.Equal goes through the sequence, thus before the save is
        // compared again.
        Assert.Equal(cases, cases.Select(known => (known.Line, Run(known.Line))));
        Assert.Equal(before, XSave.instance.GetKeyAndValueS());
    }

    [Fact]
    public void A_sum_that_would_overflow_is_refused_and_changes_nothing()
    {
        SamplePlayer.Late.Enter();
        (string Command, long Amount)[] cases =
        [
            ("money", long.MaxValue), ("diamond", long.MaxValue), ("exp", long.MaxValue), ("qiyou", long.MaxValue),
            ("danyao", long.MaxValue), ("point", long.MaxValue), ("zaiju_suipian 24", long.MaxValue),
            ("bing_suipian 8", int.MaxValue), ("item_suipian", int.MaxValue), ("4x_add_free 8", int.MaxValue),
        ];
        Assert.All(cases, one =>
        {
            // The first 1 makes the balance positive, so that adding the type's largest number
            // must overflow: 1 + int.MaxValue no longer fits an int. It also proves that the
            // command itself works.
            Assert.StartsWith(XImGM.k_success, Run($"{one.Command} 1"));
            var before = XSave.instance.GetKeyAndValueS().ToList();
            Assert.DoesNotContain(XImGM.k_success, Run($"{one.Command} {one.Amount}"));
            Assert.Equal(before, XSave.instance.GetKeyAndValueS());
        });
        // These two are called without the console. They report success as 0 and the refused
        // overflow as -1.
        Assert.Equal([0, -1], [XTalentController.actionTalentStone(1), XTalentController.actionTalentStone(long.MaxValue)]);
        Assert.Equal([0, -1], [XEquipController_zj.actionEquipPosToken(1, 1), XEquipController_zj.actionEquipPosToken(long.MaxValue, 1)]);
    }

    [Fact]
    public void The_largest_balance_is_one_that_the_save_keeps()
    {
        const long largest = 1_000_000_000_000_000;
        Assert.StartsWith(XImGM.k_success, Run($"money {largest}"));
        Assert.Equal(badAmount, Run("money 1"));
        // The records are emptied and loaded again, so the amount compared comes from the save and
        // not from memory.
        Data.Clear();
        XPlayerController.actionLoad();
        Assert.Equal(largest, Data.player!.money);
    }

    [Fact]
    public void The_console_opens_from_the_lobby_and_works_with_the_keyboard_alone()
    {
        XMainGame.instance.isGM = true;
        // The lobby is loaded again after the flag is set, so that it appears with the console's
        // button.
        SampleBattle.Reload();
        game.Tap("gm_btn");
        game.Run(.3f);
        // The backspace turns "money 55" into "money 5", so two commands add 5 each and the
        // balance is 10. The empty line is not kept in the history, and the repeated "money 5"
        // stands there once, at its latest place.
        foreach (string typed in new[] { "\n", "money 55\b\n", "exp 1000\n", "money 5\n" })
        {
            game.Type(typed);
            game.Run(.2f);
        }
        Assert.Equal([">money 5", "成功 : 添加 5 金币", ">"], Ui.cmd_content.Children.TakeLast(3).Select(line => line.Need<Text>().Content));
        Assert.Equal((10, "exp 1000|money 5"), (Data.player!.money, StoredHistory));
        // The list has scrolled to its end, and the experience added has not opened the level-up
        // window over the console.
        Assert.True(Ui.infoscrollrect.Normalised.Y < .01f && XLvUpUi.self == null);

        game.Type("jump 3_2\n");
        game.Run(4);
        Assert.True(XGMCmdUi.self == null && Scenes.Current == "haitan");
    }

    [Fact]
    public void The_history_offers_earlier_commands_newest_first()
    {
        // The empty entry between the two bars must not become a row.
        Prefs.Set("xpomfi_save_0.1_histroy_list", "money 1||money 2|money 3");
        XImGM.Open();
        game.Run(.3f);
        game.Tap("drop_down_btn");
        Assert.Equal(["money 3", "money 2", "money 1"], Ui.histroy_content.GetAllBelow<HistoryPreUi>().Select(row => row.info_text.Content));
        game.Tap("del_button");                                     // the last row
        game.Tap("this_btn");
        // Deleting removes "money 1", the oldest. Choosing a row copies it into the input line
        // without running it, so the balance is still 0.
        Assert.Equal(("money 2|money 3", "money 2", 0), (StoredHistory, Ui.inputfield.Content, Data.player!.money));

        game.Strike(Key.Tab);
        Assert.True(Ui.history_box.Active);
        game.Strike(Key.LeftShift, Key.Tab);
        Assert.False(Ui.history_box.Active);
        game.Tap("drop_down_btn");
        game.Tap("clear_btn");
        Assert.Equal((0, false), (Ui.histroy_content.ChildCount, Ui.histroy_clear.Active));
        game.Strike(Key.Return);                                    // the input line has lost the focus
        // Return runs the "money 2" left in the input line, which becomes the sole entry of the
        // cleared history.
        Assert.Equal(("money 2", 2, false), (StoredHistory, Data.player.money, Ui.history_box.Active));
    }

    [Fact]
    public void Stored_rows_come_back_as_integers_only_where_nothing_is_lost()
    {
        var loader = new XPlayerLoaderBase("1");
        // "007" stays a text because a number would lose its zeros, and 5,000,000,000 becomes one
        // because it exceeds an int. The empty row is dropped.
        loader.SetArray("rows", [[1, "007", "a"], [], [-2, 5_000_000_000]]);
        loader.Save();
        Assert.Equal([[1, "007", "a"], [-2, "5000000000"]], loader.GetArray("rows"));
        // The version is compared with the saved one, so "1" matches and "2" doesn't.
        Assert.Equal((true, false), (new XPlayerLoaderBase("1").is_version, new XPlayerLoaderBase("2").is_version));
    }
}
