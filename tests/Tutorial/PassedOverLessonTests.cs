/*
 * Plays the shipped tutorial up to a chosen lesson, changes the player's data or place behind its
 * back, and checks that it goes on with a lesson that can still be done, or ends. A TutorialBot
 * follows the lessons, and the saves outlive the game object, so Restart can replace the game and
 * let the new one read the same progress. Most scenarios finish with AssertFree, which looks for
 * anything that a lesson left switched on.
 */
namespace Convoy.Tests;

/// <summary>Players who do not arrive at a lesson of the shipped tutorial in the state that it expects.</summary>
public sealed class PassedOverLessonTests : IDisposable
{
    const string grenadier = XStaticIdS.k_obj_id_liudan_man, missile = XStaticIdS.k_obj_id_item_daodan;

    readonly MemoryPrefs saves = new();
    readonly TutorialBot pupil = new() { SkipsFights = true };
    TestGame game;

    public PassedOverLessonTests() => game = TestGame.Enter(saves, tutorial: true);

    static XGuide Guide => XGuide.instance;
    static XDataMgr Data => XDataMgr.instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_who_recruits_the_grenadier_while_coins_fly_goes_on_with_the_line_up()
    {
        pupil.PlayUntil(() => Data.playerChapter!.chapter == 2);
        // The sign-in dialog is expected once the clock has moved on by a day.
        Device.Now += TimeSpan.FromDays(1);
        pupil.PlayUntil(() => XQianDaoUi.self != null);
        game.Run(1);
        game.Tap("qiandan");                                        // the coins delay the map, for which the lesson waits
        game.Tap("army");
        game.Run(1);
        Assert.True(Hand.TryTap(Guide.getClickKeyTrans("Soldiers-榴弹兵-Fuse")!.Need<Button>()));
        game.Run(3);
        game.Tap("back_btn");
        game.Run(1);

        // Without the earlier lessons, the first entry is the one shown after the recruiting. It
        // has to be the line-up button, not the clicks that the player already made himself.
        pupil.Lessons.Clear();
        pupil.PlayUntil(() => !Guide.is_guide(), 60);
        Assert.Equal(("【主界面】布阵按钮", grenadier), (pupil.Lessons[0], Data.GetShangzhenBing(1)?.sid));
        AssertFree();
    }

    /// <summary>
    /// The last number is the guide expected after the restart, where 0 means that none is left. A
    /// grenadier who can't be recruited ends the tutorial at guide 4, while a recruited one leads
    /// to guide 5.
    /// </summary>
    [Theory]
    [InlineData(3, "upgraded", 6)]
    [InlineData(3, "no money", 4)]
    [InlineData(3, "no blueprints", 4)]
    [InlineData(4, "recruited", 5)]
    [InlineData(4, "no fragments", 0)]
    [InlineData(4, "lined up", 0)]
    [InlineData(5, "lined up", 0)]
    public void A_saved_lesson_that_is_done_or_impossible_is_passed_over(int guide, string state, int next)
    {
        pupil.PlayUntil(() => Guide.guide_id == guide && Guide.curClickKey == (guide == 5 ? "【主界面】布阵按钮" : "Army"));
        switch (state)
        {
            case "upgraded":
                (Data.GetItem(missile)!.lv, Data.player!.money, Data.playerItemS!.suipian) = (2, 1000, 100);
                break;
            case "no money": Data.player!.money = 0; break;
            case "no blueprints": Data.playerItemS!.suipian = 0; break;
            case "no fragments": Data.GetBing(grenadier)!.suipian = 0; break;
            // Both remaining states recruit the grenadier, and "lined up" also gives him a place,
            // for which the action returns 0 on success.
            default:
                XBingController.actionActivate(grenadier, isForce: false);
                if (state == "lined up") Assert.Equal(0, XBingController.actionShangZhen(grenadier));
                break;
        }
        Restart();
        // The save must name the same guide as the engine, or the next start would meet the
        // skipped lesson again.
        Assert.Equal((next, next), (Guide.guide_id, XSave.instance.GetInt("guide_id", -1)));
        pupil.PlayUntil(() => !Guide.is_guide(), 120);
        AssertFree();
    }

    /// <summary>
    /// null stands for a save without any guide number, the others for a save that names an early
    /// lesson.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void A_late_player_starts_in_the_lobby_whatever_lesson_his_save_names(int? guide)
    {
        SamplePlayer.Late.Apply();
        XChapterController.actionResetSection();
        if (guide is { } id) XSave.instance.SetInt("guide_id", id);
        else XSave.instance.DeleteKey("guide_id");
        Restart();
        Assert.True(XMainUi.self != null && XMainFightUi.instance == null);
        AssertFree();
    }

    [Fact]
    public void A_save_without_its_lesson_goes_on_with_the_first_one_that_is_still_ahead()
    {
        // The stage is part of the condition because the missing number can only be found again
        // from the player's progress.
        pupil.PlayUntil(() => Guide.guide_id == 4 && Data.playerChapter!.stage == 3);
        XSave.instance.DeleteKey("guide_id");
        Restart();
        Assert.Equal((4, false), (Guide.guide_id, XFightBaseUi.IsTutorial));
    }

    /// <summary>The jump interrupts a battle, a talk or a click. Closing steps run under the number of the next guide.</summary>
    [Theory]
    [InlineData(1, "", "3_1")]
    [InlineData(1, "talk", "2_1")]                                  // where guide 4 is due, but without the fragments
    [InlineData(2, "", "3_1")]
    [InlineData(3, "talk", "3_1")]
    [InlineData(3, "Items", "2_1")]
    [InlineData(6, "talk", "2_1")]
    [InlineData(4, "talk", "3_1")]
    [InlineData(4, "Army", "2_2")]
    [InlineData(5, "【主界面】战斗按钮", "3_1")]
    [InlineData(5, "【布阵】兵种空槽位", "3_1")]
    public void A_jump_ends_the_lessons_that_it_leaves_behind(int guide, string step, string to)
    {
        // An empty step jumps as soon as the guide is reached, "talk" waits for a talk screen, and
        // other text is the key of an awaited click.
        pupil.PlayUntil(() => Guide.guide_id == guide
            && (step == "" || (step == "talk" ? XNewHandTalkUi.self != null : Guide.curClickKey == step)));
        XImGM.OnCmd(["jump", to]);
        game.Run(3);
        Assert.True(XMainUi.self != null);
        AssertFree();
    }

    void Restart()
    {
        // The game is told to quit before it is disposed, so it can write its progress into the
        // saves that the next one reads.
        Device.NotifyQuit();
        game.Dispose();
        game = TestGame.Enter(saves, tutorial: true);
    }

    void AssertFree()
    {
        // Closing screens get a second to finish. Then no guide, lesson screen, input check, pause
        // or tutorial switch may remain.
        game.Run(1);
        Assert.False(Guide.is_guide() || TutorialBot.IsLessonShown || XTouch.checkBanCb is not null || XUpdate.IsPause());
        Assert.False(XFightBaseUi.IsTutorial || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_ban_intro_desc));
    }
}
