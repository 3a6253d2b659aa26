/*
 * Drives the guide engine with short scripts written as JSON text, and opens the talk, frame and
 * hand screens directly. The string helpers build one step each, and Run puts them into guide 1 of
 * a fresh static table before it starts the engine. A registered "say" command writes into the
 * list of said words, so that list shows which steps have run and in what order. Tests then move
 * the simulated time or change the player's chapter, and check the input ban, the saved guide
 * number and the screens that are open.
 */
using System.Numerics;
using System.Text.Json;

namespace Convoy.Tests;

/// <summary>The tutorial's engine and screens, with small scripts in the lobby.</summary>
public sealed class GuideTests : IDisposable
{
    readonly TestGame game = TestGame.Enter();
    readonly List<string> said = [];

    static XGuide Guide => XGuide.instance;

    public void Dispose() => game.Dispose();

    static string Say(string word, string where = "", string skip = "") =>
        $$"""{ "type": "command", "where": "{{where}}", "skip": "{{skip}}", "cmd": "say", "param": "{{word}}" }""";

    static string Movie(int seconds) => $$"""{ "type": "movie", "where": "", "time": {{seconds}}, "is_realtime": 1 }""";

    static string Click(string key) =>
        $$"""{ "type": "click", "where": "", "key": "{{key}}", "click_w": 0, "click_h": 0, "text": "guide_open_army", "text_offset": 0 }""";

    /// <summary>Starts a tutorial of one guide.</summary>
    void Run(string[] steps, params string[] ends)
    {
        XStaticMgr.instance = new XStaticMgr();                     // the shipped one is shared by all tests
        XStaticMgr.instance.Init();
        var script = XStaticMgr.instance.GetGuide(1)!;
        (script.datas, script.ends, script.next_id, script.skip) = (Parse(steps), Parse(ends), 0, "");
        XSave.instance.SetInt("guide_id", 1);
        Guide.Init(false);
        // The command has to be known before Start, because Start already runs steps until one of
        // them has to wait.
        Guide.RegCommand("say", (_, word) => said.Add(word));
        Guide.Start();

        static List<SGuide3.SGuideBase?> Parse(string[] list) => [.. list.Select(step => SGuide3.parseData(JsonElement.Parse(step)))];
    }

    /// <summary>
    /// A new player has level 1 and stands at 1_1_1. A missing number or one beyond the range of an
    /// int makes the condition false instead of throwing. Having arrived at 1_1_1 does not count as
    /// having passed it, while 0_9_9 lies behind. The two 肉鸽弹窗 rows show that a name which ends in
    /// another one is still told apart from it.
    /// </summary>
    [Theory]
    [InlineData("主界面", true)]
    [InlineData("1级的主界面", true)]
    [InlineData("2级的主界面", false)]
    [InlineData("级的主界面", false)]
    [InlineData("99999999999级的主界面", false)]
    [InlineData("1_1_1|章节主界面", true)]
    [InlineData("1_1_2|章节抵达", false)]
    [InlineData("1_1_1_1|章节抵达", false)]
    [InlineData("1_1_1|章节已过", false)]
    [InlineData("0_9_9|章节已过", true)]
    [InlineData("肉鸽弹窗", false)]
    [InlineData("pvp肉鸽弹窗", true)]
    public void Conditions_are_found_by_their_name_and_read_their_numbers(string where, bool holds)
    {
        Assert.Equal(holds, Guide.CheckWhere(where));
    }

    [Fact]
    public void Unknown_conditions_are_false_and_unknown_commands_are_skipped()
    {
        // The unknown command is passed over, so "b" is said at once. The unknown condition never
        // holds, so "c" stays unsaid, and each of the two is reported once.
        Run([Say("a").Replace("say", "sing"), Say("b"), Say("c", where: "1|主界面2")]);
        Assert.Equal(["b"], said);
        Assert.Equal(["unkown guide command : sing", "unkown guide where : 1|主界面2"], game.TakeErrors());
    }

    [Fact]
    public void The_position_is_saved_before_the_closing_steps_and_waiting_makes_no_garbage()
    {
        // The first step is dropped because its skip condition holds in the lobby. The closing
        // step waits for section 2, which leaves the guide running while the save already names
        // the next one, here 0.
        Run([Say("skipped", skip: "主界面"), Say("main")], Say("end", where: "1_1_2|章节抵达"));
        Assert.Equal((0, true), (XSave.instance.GetInt("guide_id", -1), Guide.is_guide()));
        // Update is called while the closing step waits, so this measures only the polling of a
        // condition that does not hold.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Guide.Update();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        XDataMgr.instance.playerChapter!.section = 2;
        game.Step();
        Assert.Equal(["main", "end"], said);
        Assert.False(Guide.is_guide());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_lasting_block_holds_until_the_next_movie_ends_even_across_a_scene_load(int seconds)
    {
        // The second step is reached after about a second, so the 4000 of the first movie is a
        // limit for the block and not a wait of the script.
        Run([Movie(4000), Say("a", where: "1_1_2|章节抵达"), Movie(seconds)]);
        game.Run(1);
        Assert.True(XTouch.GetIsBan(null) && !XLoadingMgr.Instance.isAnyLoadingOn());
        XDataMgr.instance.playerChapter!.section = 2;
        game.Step();
        XDataMgr.instance.playerChapter.section = 1;
        // A movie of 0 seconds lifts the block within the same step. One of 2 seconds still holds
        // it here, and has run out after the three seconds that follow the scene change.
        Assert.Equal(seconds > 0, XTouch.GetIsBan(null));
        XMainGame.instance.ToMain(null, false, XMainUi.guanka);
        game.Run(3);
        Assert.False(XTouch.GetIsBan(null) || Guide.is_guide());
    }

    [Fact]
    public void A_click_step_frames_its_widget_and_ends_after_the_widget_has_acted()
    {
        Run([Click("【主界面】布阵按钮"), Say("done")]);
        game.Run(1);
        var (ui, button) = (XGuideUi.self!.ui, XMainStartUi.self!.ui.buzhen_btn.Rect.WorldRect());
        Assert.True(Vector2.Distance(button.Min, new(ui.bl.Position.X, ui.bl.Position.Y)) < 1);
        Assert.True(ui.cat.Position.Y > button.Max.Y);

        // A tap beside the awaited widget must not open the settings. Pressing the right one is
        // not enough either, since the step ends with the release, after the button has opened its
        // own screen.
        game.Tap("set_btn");
        game.Press("buzhen_btn");
        Assert.True(XSettingUi.self == null && said.Count == 0);
        game.Release();
        Assert.True(XZhenRongUi.self != null && said.Count == 1 && XTouch.GetIsBan(null));
        game.Run(.5f);
        Assert.False(XTouch.GetIsBan(null));
    }

    /// <summary>
    /// The script has a command, a click, a long block and another command, followed by a closing
    /// command. If the click cannot be made, the block is left out, because nobody would be there
    /// to end it.
    /// </summary>
    [Theory]
    [InlineData("in reach", false)]
    [InlineData("destroyed", true)]
    [InlineData("hidden", true)]
    [InlineData("disabled", true)]
    [InlineData("covered", true)]
    [InlineData("chosen tab", true)]
    public void A_guide_whose_widget_cannot_be_pressed_ends_and_only_its_commands_still_run(string state, bool ends)
    {
        Run([Say("before"), Click(state == "chosen tab" ? "【主界面】战斗按钮" : "【主界面】布阵按钮"), Movie(4000), Say("after")], Say("end"));
        game.Run(1);
        var button = XMainStartUi.self!.ui.buzhen_btn;
        if (state == "destroyed") button.Node.Destroy();
        if (state == "hidden") button.Node.Active = false;
        if (state == "disabled") button.Interactable = false;
        if (state == "covered") XSettingUi.Open(null);
        // After this second the guide must still be running, so a widget that is out of reach only
        // for a moment does not end it. Four seconds later it has given up.
        game.Run(1);
        Assert.True(Guide.isStart);

        game.Run(4);
        Assert.Equal(ends ? ["before", "after", "end"] : ["before"], said);
        Assert.Equal((!ends, !ends, !ends), (Guide.is_guide(), XTouch.GetIsBan(null), XGuideUi.self != null));
    }

    [Fact]
    public void The_continue_prompt_answers_while_a_click_step_waits()
    {
        // No widget has this key, so the step keeps waiting and reports one error, but the prompt
        // opened on top must still take the tap.
        Run([Click("nowhere")]);
        XContinueGameUi.Open(true, () => said.Add("yes"), null);
        game.Run(1);
        game.Tap("yes_btn");
        Assert.Equal(["yes"], said);
        Assert.Equal(["Guide error : Click key \"nowhere\" can not find trans."], game.TakeErrors());
    }

    [Fact]
    public void A_tap_completes_a_line_and_the_next_one_goes_on_even_in_a_pause()
    {
        XUpdate.Pause();
        XNewHandTalkUi.Open("", "39", ["guide_won", "guide_confirm"], () => said.Add("read"), XNewHandTalkUi.k_dir_default, true);
        // The talk runs on although the game is paused, and after .6 seconds only a part of the
        // line is written.
        game.Run(.6f);
        var text = XNewHandTalkUi.self!.ui.talk_text;
        Assert.InRange(text.Content.Length, 1, 20);
        game.Tap("this_btn");
        Assert.Equal(XLanguage.GetText("guide_won"), text.Content);
        game.Tap("this_btn");
        game.Run(3);
        Assert.Equal(XLanguage.GetText("guide_confirm"), text.Content);
        game.Tap("this_btn");
        Assert.True(said.Count == 1 && XNewHandTalkUi.self == null);
    }

    /// <summary>
    /// Both screens ban input when they open. They are destroyed without a frame in between, so the
    /// ban has to be lifted by the destruction itself.
    /// </summary>
    [Fact]
    public void Screens_that_are_destroyed_before_their_first_frame_give_input_back()
    {
        XNewHandTalkUi.Open("", "39", ["guide_won"], null, XNewHandTalkUi.k_dir_default, true);
        XGuideUi.Open(new SGuideClick { key = "Army" }, false);
        XNewHandTalkUi.self!.Node.DestroyNow();
        XGuideUi.self!.Node.DestroyNow();
        Assert.False(XTouch.GetIsBan(null));
    }

    [Fact]
    public void The_hand_of_a_template_returns_to_its_start_in_every_round()
    {
        var loop = XTools.Clone(XGameConsts.k_ruan_drag)!.Need<RuanDragBg>();
        var start = loop.hand.Position;
        game.Run(.5f);
        for (int round = 0; round < 3; round++)
        {
            Assert.Equal(start, loop.hand.Position);
            // The checks lie 1.3 and .7 seconds apart, two seconds in total, so they meet the same
            // two moments of the movement in three successive rounds.
            game.Run(1.3f);
            Assert.True(loop.hand.Position.Y > start.Y + 200);
            game.Run(.7f);
        }
    }
}
