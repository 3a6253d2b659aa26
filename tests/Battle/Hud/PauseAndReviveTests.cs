/*
 * Covers the screens that stop or end a battle: pause, giving up, the revive offer and the simple
 * result. Most tests watch Time.Scale, because such a screen has to stop the game while it is open
 * and leave the right speed behind when it closes. Others check that the saved chapter keeps or
 * resets its section.
 */
using static Convoy.Tests.HudFixture;

namespace Convoy.Tests;

public sealed class PauseAndReviveTests
{
    /// <summary>
    /// The half second lets the screen that the tap opens or closes finish before the next tap
    /// looks for its button.
    /// </summary>
    static void TapAndWait(TestGame game, string name)
    {
        game.Tap(name);
        game.Run(.5f);
    }

    [Fact]
    public void The_pause_lists_the_perks_and_explains_one_that_is_held()
    {
        using var game = Fight();
        (Perks.rouGeS[7], Perks.rouGeS[19]) = (1, 3);
        TapAndWait(game, "from_top/back_btn");
        var icons = XPauseGameUi.self!.ui.award_trans.GetAllBelow<PauseGameItemUi>().ToArray();
        // A perk at level 1 has an empty label; level 3 puts the number in place of the & in the
        // text.
        Assert.Equal(["", XLanguage.GetText("&级").Replace("&", "3")], icons.Select(icon => icon.item_text.Content));

        // Holding for 0.6 s opens the description, which stays after the release. The name fits
        // both icons and the press reaches the second. The next tap both closes the description
        // and flips the shake switch.
        game.Press("award_item/btn");
        game.Run(.6f);
        game.Release();
        Assert.Equal([false, true], icons.Select(icon => icon.desc_go.Active));
        game.Tap("shake/switch");
        Assert.Equal((false, false), (icons[1].desc_go.Active, XSettingSave.GetSoundShake()));

        // Calling up the question about quitting and closing it again must leave the game stopped;
        // only the pause's own button resumes it.
        TapAndWait(game, "quit_btn");
        TapAndWait(game, "close");
        Assert.Equal(0, Time.Scale);
        game.Tap("dialog/back_btn");
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void Giving_up_returns_to_the_first_section_without_a_result()
    {
        using var game = Fight();
        XDataMgr.instance.playerChapter!.section = 3;
        long money = XDataMgr.instance.player!.money;
        TapAndWait(game, "from_top/back_btn");
        // A tenth of a second is left while the dialogs stay open for a whole one. If the timer
        // ran on during the pause, the battle would be lost and a result screen would appear.
        Hud.game_timer = .1f;
        TapAndWait(game, "quit_btn");
        TapAndWait(game, "yes_btn");
        Assert.True(XJieSuanNewUi.self == null);
        game.Run(3);
        Assert.Equal((1, money, 1f), (XDataMgr.instance.playerChapter.section, XDataMgr.instance.player.money, Time.Scale));
        Assert.True(XMainFightUi.instance == null && XMainUi.self != null);
    }

    [Fact]
    public void A_territory_battle_leaves_an_interrupted_stage_alone()
    {
        using var game = TestGame.Enter();
        Previews.SamplePlayer.Late.Enter();
        var campaign = XDataMgr.instance.playerChapter!;
        (campaign.section, campaign.fightSaveData.tili) = (3, 5);
        Assert.Equal(0, X4XController.actionDoPvePlayer("001", new() { ["21"] = 30 }));
        Previews.SampleBattle.Reload();
        Previews.SampleBattle.Start();
        Assert.Equal($"{XLanguage.GetText(XGameTexts.k_map_fight_title)} 1/3", Hud.ui.level_text.Content);
        // The interrupted stage has 5 energy saved. A value of at least k_game_tili shows that the
        // territory battle did not start from that snapshot.
        Assert.True(Hud.cur_game_tili >= XShuZhi.k_game_tili);

        Previews.SampleBattle.GiveUp();
        Assert.Equal((false, 3), (X4XController.On4XPve, campaign.section));
    }

    [Fact]
    public void A_tutorial_battle_cannot_be_paused()
    {
        using var game = Fight();
        // While this switch is off, the tap on the pause button must have no effect.
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_section_2_guide, false);
        game.Tap("from_top/back_btn");
        Assert.True(XPauseGameUi.self == null && !XUpdate.IsPause());
    }

    [Fact]
    public void Each_revive_is_offered_once_and_keeps_the_speed_that_its_callback_sets()
    {
        using var game = Fight();
        List<string> answers = [];
        void Offer(string type) => XReviveUi.Open(type, () =>
        {
            answers.Add("yes");
            XUpdate.GameSpeed(.9f);
        }, () => answers.Add("no"));

        Offer(XReviveUi.timer);
        // The countdown runs although Time.Scale is 0. After 9.5 s it is still open; by 10.5 s it
        // has answered "no" by itself.
        game.Run(9.5f);
        Assert.Equal((0, 0f, "revive_ui_timer_go"), (answers.Count, Time.Scale, XReviveUi.self!.ui.num_ani.State));
        game.Run(1);
        // The timer kind has been used, so the second offer answers "no" at once. The car kind is
        // counted separately and can still be accepted.
        Offer(XReviveUi.timer);
        Assert.Equal(["no", "no"], answers);

        Offer(XReviveUi.car);
        game.Run(.5f);
        game.Tap("yes_btn");
        game.Advert(watched: true);
        // The callback sets .9, and closing the screen must not overwrite that with 1.
        Assert.Equal(("yes", .9f), (answers[^1], Time.Scale));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void The_simple_result_can_be_left_with_any_number_of_goods(int goods)
    {
        using var game = TestGame.Enter();
        bool left = false;
        XJieSuanUi.Open(true, () => left = true);
        var tray = XJieSuanUi.self!.ui.wupin_trans;
        while (tray.ChildCount > goods) tray.Child(0)!.DestroyNow();
        game.Run(3.5f);
        // On an empty tray this check passes by itself; that row is about the continue button
        // still working.
        Assert.All(tray.Children, good => Assert.True(good.Active));
        game.Tap("continue_btn");
        Assert.True(left);
    }
}
