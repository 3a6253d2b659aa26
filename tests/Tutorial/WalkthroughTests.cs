/*
 * Plays the shipped tutorial as a player would, from an empty save, with a TutorialBot that acts
 * on the lessons shown and records them. PlayUntil advances it to a condition, where a test
 * disturbs it by a restart, a defeat, pop-ups or stray taps, and then lets it go on. The saves are
 * kept outside the game object, so a restarted game continues from them. Where the tutorial is
 * played to its end, AssertGraduated mostly checks that the player owns what the lessons should
 * have given him, once.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>The shipped tutorial from an empty save to its end, followed by pressing where its hand points.</summary>
public sealed class WalkthroughTests : IDisposable
{
    readonly MemoryPrefs saves = new();
    TestGame game;

    public WalkthroughTests() => game = TestGame.Enter(saves, tutorial: true);

    static XGuide Guide => XGuide.instance;
    static XDataMgr Data => XDataMgr.instance;
    static bool IsOver => !Guide.is_guide();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_player_is_led_from_the_first_battle_to_his_line_up()
    {
        Assert.True(XMainUi.self == null && XMainFightUi.instance != null);
        // This bot fights the battles itself, so the exact list below also proves that they can be
        // won by following the hints.
        var fighter = new TutorialBot();
        fighter.PlayUntil(() => Guide.guide_id == 3);
        Assert.Equal(["talk", "talk", "talk", "tap hint", "talk", "talk", "drag hint"], fighter.Lessons);

        var pupil = new TutorialBot { SkipsFights = true };
        pupil.PlayUntil(() => Guide.guide_id == 4 && XArmyUi.self == null);
        // The player recruits and lines up another soldier while the tutorial is between two
        // lessons. Both actions return 0 for success, and the later lessons must still work.
        Assert.Equal((0, 0), (XBingController.actionActivate("8", false), XBingController.actionShangZhen("8")));      // as he was advised
        pupil.PlayUntil(() => IsOver);
        // These are guides 3, 4 and 5. The keys of their click steps, closing steps included, have
        // to equal the clicks that the bot was shown, in the same order and with none skipped or
        // repeated.
        var scripts = Enumerable.Range(3, 3).Select(id => XStaticMgr.instance.GetGuide(id)!);
        var clicks = scripts.SelectMany(script => script.datas.Concat(script.ends)).OfType<SGuideClick>().Select(click => click.key);
        Assert.Equal(clicks, pupil.Lessons.Where(lesson => lesson != "talk"));
        AssertGraduated();
    }

    [Fact]
    public void The_hand_drags_the_item_to_a_place_where_it_can_be_used()
    {
        var pupil = new TutorialBot { SkipsFights = true };
        pupil.PlayUntil(() => XRuanDragUi.self != null);
        // The stock is summed over all items, so a drag that ends where the item can't be used
        // would leave it unchanged and fail.
        int stock = XMainFightUi.instance!.item_ids.Values.Sum();
        pupil.Act();
        Assert.Equal(stock - 1, XMainFightUi.instance.item_ids.Values.Sum());
        Assert.True(XRuanDragUi.self == null && Node.FindActive("itemtar") == null);
    }

    [Fact]
    public void The_hand_stays_on_the_screen_while_the_player_drags_the_field()
    {
        new TutorialBot { SkipsFights = true }.PlayUntil(() => XRuanDragUi.self != null);
        var (hand, camera) = (XRuanDragUi.self!.ui, Camera.Main!.Node.Position);
        for (int i = 0; i < 3; i++)
        {
            // Dragging the field moves the camera, and with it the place to which the hand points.
            // Waiting for the press and then the release catches the hand at both ends of its way.
            Hand.Drag(new Vector2(540, 1300), new(540, 600));
            Hand.WaitUntil(() => hand.anim.State == XRuanDragUi.k_press);
            Hand.WaitUntil(() => hand.anim.State == XRuanDragUi.k_release);
            Assert.InRange(hand.drag_trans.Position.Y, 0, Screen.Height);
        }
        // Without this the test would also pass if the drags had not moved the camera at all.
        Assert.NotEqual(camera, Camera.Main.Node.Position);
    }

    /// <summary>Each run ends at the first lesson at which none has ended yet, so every lesson is interrupted once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_restart_at_any_step_repeats_the_lesson_and_spends_nothing_twice(bool isKilled)
    {
        // Holds the lessons at which a run has already ended, as the guide and the lesson's index
        // within it. Add returns true only for a new pair, which ends the run. If the first run
        // stops at (1, 0), the second finds that pair taken and goes on to (1, 1).
        HashSet<(int Guide, int Lesson)> interrupted = [];
        List<string> seen = [];
        for (var restarts = new LoopLimit(100, "the tutorial is not over"); !IsOver; restarts.Count())
        {
            var pupil = new TutorialBot { SkipsFights = true };
            var (guide, before) = (Guide.guide_id, 0);
            pupil.PlayUntil(() =>
            {
                // The count at the start of a guide is subtracted, so the index starts at 0 in
                // each guide. This must come before Add, or the first lesson of a new guide would
                // get an index that depends on where the run began.
                if (Guide.guide_id != guide) (guide, before) = (Guide.guide_id, pupil.Lessons.Count);
                return IsOver || interrupted.Add((guide, pupil.Lessons.Count - before));
            });
            seen.AddRange(pupil.Lessons);
            Restart(isKilled);
        }
        Assert.Contains("drag hint", seen);
        // The tap hint must have been shown again after an interruption, not skipped.
        Assert.True(seen.Count(lesson => lesson == "tap hint") > 1);
        AssertGraduated();
    }

    /// <summary>
    /// Guide 6 only counts as done when its talk has been read. The first restart comes during the
    /// talk and shows it again, the second comes after guide 4 has begun and does not.
    /// </summary>
    [Fact]
    public void Advice_that_the_player_did_not_finish_reading_comes_again_at_the_next_start()
    {
        var pupil = new TutorialBot { SkipsFights = true };
        pupil.PlayUntil(() => Guide.guide_id == 6 && XNewHandTalkUi.self != null);
        Restart();
        Assert.NotNull(XNewHandTalkUi.self);
        pupil.PlayUntil(() => Guide.guide_id == 4, 30);
        Restart();
        Assert.Null(XNewHandTalkUi.self);
    }

    /// <summary>
    /// The first section has four lessons: three talks and the tap hint. A defeat there brings back
    /// all four. A defeat in the second section repeats only its own two talks and the drag hint,
    /// so none is counted before section 2.
    /// </summary>
    [Theory]
    [InlineData(1, 4)]
    [InlineData(2, 0)]
    public void A_defeat_leads_back_into_the_lessons(int section, int lessonsInFirstSection)
    {
        new TutorialBot { SkipsFights = true }.PlayUntil(() => section == 1 ? XRuanClickui.self != null : XRuanDragUi.self != null);
        XGame.instance!.Over(false);
        game.Run(1);
        Assert.True(XRuanClickui.self == null && XRuanDragUi.self == null);

        var pupil = new TutorialBot { SkipsFights = true };
        pupil.PlayUntil(() => Data.playerChapter!.section == 2);
        Assert.Equal(lessonsInFirstSection, pupil.Lessons.Count);
        pupil.PlayUntil(() => Guide.guide_id == 3);
        Assert.Equal(["talk", "talk", "drag hint"], pupil.Lessons.Skip(lessonsInFirstSection));
    }

    [Fact]
    public void Pop_ups_and_stray_taps_do_not_get_in_the_way_of_a_lesson()
    {
        var pupil = new TutorialBot { SkipsFights = true };
        pupil.PlayUntil(() => Guide.guide_id == 4 && Guide.isStart);
        // This much experience is due to cause a level-up pop-up, which has to wait until the
        // lessons are over.
        XPlayerController.actionExp(1000, true);
        pupil.PlayUntil(() => Guide.curClickKey == "Army");
        game.Tap("star_btn");
        game.Run(1);
        Assert.False(XDialogMgr.Instance.isAnyDialogOn() || XMainStartUi.self!.IsLeaving);

        pupil.Act();
        // The tab is tapped while another click is awaited. It must stay off, although it is an
        // ordinary button of the lobby.
        var battleTab = XMainUi.self!.ui.togS[XMainUi.guanka];
        game.Tap(battleTab.Node.PathName);
        Assert.False(battleTab.On);                                 // a later step waits for it to be switched on

        // Read after the experience was given, yet the level still has to rise later, when the
        // delayed pop-up is dealt with.
        int level = Data.player!.lv;
        pupil.PlayUntil(() => IsOver);
        game.Run(1);
        Assert.True(XDialogMgr.Instance.isAnyDialogOn());
        pupil.PlayUntil(() => Data.player.lv > level, 30);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Taps_all_over_the_screen_change_nothing_while_a_click_is_awaited()
    {
        var pupil = new TutorialBot { SkipsFights = true };
        // The loop has no condition of its own and is left by the break, while the limit stops a
        // tutorial that hangs.
        for (var clicks = new LoopLimit(50, "the tutorial is not over"); ; clicks.Count())
        {
            pupil.PlayUntil(() => IsOver || XGuideUi.self != null);
            if (IsOver) break;
            game.Run(1);
            string key = Guide.curClickKey;
            var (awaited, before) = (Guide.getClickKeyTrans(key)!.Need<UiRect>().WorldRect(), State());
            // A grid of points 100 apart covers the screen. Points inside the awaited widget are
            // left out, since pressing there would rightly end the step.
            for (float x = 40; x < Screen.Width; x += 100)
                for (float y = 60; y < Screen.Height; y += 100)
                {
                    if (awaited.Contains(new(x, y))) continue;
                    Hand.Press(new(x, y));
                    Hand.Release();
                }
            Assert.Equal((key, before), (Guide.curClickKey, State()));
            pupil.Act();
        }
        AssertGraduated();

        // Sums up what a stray tap could change: the soldiers in the first two places and the
        // canvases that are open.
        static string State() =>
            $"{Data.GetShangzhenBing(0)?.sid} {Data.GetShangzhenBing(1)?.sid} {string.Join(' ', Scenes.FindAll<Canvas>().Select(c => c.Node.Name))}";
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_stands_still_while_a_click_in_it_is_awaited(bool byWheel)
    {
        var pupil = new TutorialBot { SkipsFights = true };
        pupil.PlayUntil(() => Guide.curClickKey == "Soldiers-榴弹兵-Fuse");
        var awaited = Guide.getClickKeyTrans(Guide.curClickKey)!;
        var (list, point) = (awaited.GetAbove<ScrollView>()!, Hand.Reach(awaited)!.Value);
        // The point where the widget can be pressed is noted before the list is pushed. It must be
        // the same five seconds later, or the hand would point to the wrong row.
        game.Move(point);
        if (byWheel) Pointer.FeedWheel(-10);
        else Hand.Drag(point, point with { Y = Screen.Height });
        game.Run(5);
        Assert.Equal(point, Hand.Reach(awaited));

        pupil.Act();
        // The list is held only for the lesson and must scroll again after the click.
        Assert.True(list.Enabled);
        pupil.PlayUntil(() => IsOver);
        AssertGraduated();
    }

    /// <summary>
    /// The battle begun here is unfinished at the restart, so the lobby asks about it. The lesson
    /// must not start before the answer, and starts only if the player declines to resume.
    /// </summary>
    [Theory]
    [InlineData("yes_btn", false)]
    [InlineData("no_btn", true)]
    public void A_lesson_in_the_lobby_waits_for_the_answer_about_an_interrupted_battle(string answer, bool begins)
    {
        new TutorialBot { SkipsFights = true }.PlayUntil(() => Guide.guide_id == 3 && Guide.isStart);
        XChapterController.actionAttackStage();
        Restart();
        Assert.False(Guide.isStart);
        game.Tap(answer);
        game.Run(2);
        Assert.Equal(begins, Guide.isStart);
    }

    /// <param name="isKilled">The game gets no chance to save.</param>
    void Restart(bool isKilled = false)
    {
        // Errors belong to the game object that is replaced below, so they have to be checked
        // first.
        Assert.Empty(game.Errors);
        if (!isKilled) Device.NotifyQuit();
        game.Dispose();
        game = TestGame.Enter(saves, tutorial: true);
    }

    void AssertGraduated()
    {
        game.Run(1);
        // The item starts at level 1 and the lesson raises it once, so a repeated purchase would
        // show as level 3.
        Assert.Equal((2, "10"), (Data.GetItem("i2")!.lv, Data.GetShangzhenBing(1)?.sid));
        Assert.False(XTouch.GetIsBan(null) || XUpdate.IsPause() || XFightBaseUi.IsTutorial);
        Assert.False(XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_intro_desc));
    }
}
