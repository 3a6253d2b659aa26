/*
 * Follows the game's start from the first scene to the camp, with different saves and build
 * switches. Start sets up a bare game, puts in the given saves and loads the first scene; the
 * tests then change switches through Build before they run any time. Closing is imitated with
 * Device.NotifyQuit, and a second game on the same MemoryPrefs shows what was kept.
 */
namespace Convoy.Tests;

/// <summary>The road from the first scene to the camp, as a player goes it.</summary>
public sealed class StartTests
{
    /// <summary>On the saves of an earlier run, if there were any.</summary>
    static TestGame Start(IPrefsStore? saves = null)
    {
        var game = TestGame.Start();
        // The store has to be in place before the load, or the start would not see the earlier
        // saves.
        if (saves is not null) Prefs.Store = saves;
        GameStart.Load();
        return game;
    }

    static XMain Build => GameStart.Switches;
    static XMainGame Game => XMainGame.instance;
    static XPlayer Player => XDataMgr.instance.player!;

    [Fact]
    public void The_game_starts_behind_its_loading_screen_and_ends_in_the_camp()
    {
        using var game = Start();
        game.Run(.1f);
        var widget = new Node("widget");
        // Persisted, so that the same widget can be asked about its ban before and after the scene
        // changes.
        widget.Persist();
        var bar = Scenes.Find<LoadingUi>()!;
        Assert.True(Game.isInitLoading && XTouch.GetIsBan(widget));

        // Runs until the loading screen is destroyed. Padding to four characters makes the ordinal
        // comparison follow the numbers: "  9%" sorts before " 10%", while a bare "9%" would sort
        // after "10%".
        for (string last = ""; bar != null; game.Step())
        {
            Assert.True(string.CompareOrdinal(last.PadLeft(4), bar.slider_text.Content.PadLeft(4)) <= 0, "the bar runs backwards");
            last = bar.slider_text.Content;
        }
        Assert.InRange(Time.RealNow, 1, 2);
        Assert.False(Game.isInitLoading || XTouch.GetIsBan(widget) || XLoadingMgr.Instance.isAnyLoadingOn());
        Assert.True(Game.isEnter && Game.GameIsOver && !Game.GameIsOnPvp);

        // The battle scene is ready behind the camp one second later, with car and camera at their
        // starting places.
        game.Run(1);
        var battle = XGame.instance!;
        Assert.Equal("new_xinchangjing", Scenes.Current);
        Assert.Equal(battle.mn.beginTrans.Position, battle.baseCar!.Node.Position);
        Assert.Equal(battle.mn.cameraBeginTrans.Position, Camera.Main!.Node.Position);
        Assert.NotNull(battle.mn.huodui.GetBelow<Particles>());
    }

    [Fact]
    public void Closing_saves_and_the_next_start_brings_the_same_player_back()
    {
        var saves = new MemoryPrefs();
        string id;
        using (var game = Start(saves))
        {
            game.Run(.5f);
            Player.money = 7;
            Device.NotifyQuit();                                      // too early: half of the game is not loaded yet
            game.Run(2.5f);
            // Read only now that the player is loaded, to compare it with the id after the
            // restart.
            id = XPlayer.id;
            Player.money = 1234;
            Device.NotifyQuit();
        }
        using (var game = TestGame.Enter(saves))
        {
            // The 1234 of the second closing must come back, not the 7 that was set before the
            // first.
            Assert.Equal((id, 1234), (XPlayer.id, Player.money));
            Assert.Empty(game.Errors);
        }
    }

    [Theory]
    [InlineData("wipe", 0)]
    [InlineData("keep", 55)]
    public void A_build_may_ask_whether_to_wipe_the_saves(string answer, int money)
    {
        var saves = new MemoryPrefs();
        using (TestGame.Enter(saves))
        {
            (Player.money, Player.name) = (55, "old");
            Device.NotifyQuit();
        }
        using (var game = Start(saves))
        {
            // The question appears in place of the loading screen, and the start goes on only
            // after the tap. "wipe" leads to a player with no money and no name, "keep" to the 55
            // and "old" saved above.
            Build.is_tip_clear_player_prefs = true;
            game.Run(2);
            Assert.Null(Scenes.Find<LoadingUi>());
            game.Tap(answer);
            game.Run(3);
            Assert.Equal((money, money == 0 ? "" : "old"), (Player.money, Player.name));
            Assert.Empty(game.Errors);
        }
    }

    /// <summary>
    /// With usegm at -1 the build's isGM decides; 0 hides the console though isGM is true, and 1
    /// shows it though isGM is false.
    /// </summary>
    [Theory]
    [InlineData(false, -1, false)]
    [InlineData(true, -1, true)]
    [InlineData(true, 0, false)]
    [InlineData(false, 1, true)]
    public void A_build_opens_the_console_unless_the_platform_knows_better(bool isGM, int usegm, bool shown)
    {
        using var game = Start();
        (Build.isGM, Build.is_enable_sdk, XSdkHelper.usegm) = (isGM, false, usegm);
        // The value is static and outlives this game, so it goes back to -1 even when the run
        // throws.
        try { game.Run(3); }
        finally { XSdkHelper.usegm = -1; }
        Assert.Equal((true, shown), (Game.isEnter, Node.FindActive("gm_btn") != null));
    }

    [Fact]
    public void Without_a_tutorial_all_is_open_that_it_would_open()
    {
        // Tasks are open from the start without the tutorial and still closed with it, so the
        // second round proves that the first depends on the switch.
        foreach (bool isguide in new[] { false, true })
        {
            using var game = Start();
            Build.isguide = isguide;
            game.Run(3);
            Assert.Equal(!isguide, XTurnOn.instance.IsOn(XGameConsts.k_turn_on_task));
            Assert.Empty(game.Errors);
        }
    }

    [Fact]
    public void A_build_may_keep_a_copy_of_the_saves_on_its_backend()
    {
        using var game = Start();
        using var backend = new TestBackend();
        (Build.is_use_server_save, Build.server_host) = (true, backend.Address);
        // The server addresses are static too, so they are emptied at the end even if an assertion
        // fails; otherwise later tests would call a backend that is gone.
        try
        {
            game.Run(3);
            Assert.True(Game.isEnter, string.Join("\n", game.Errors));
            Device.NotifyQuit();
            Assert.Contains(backend.Requests, request =>
                request.StartsWith("dreva_server/kvemt/kvemt/index.php/save/updateUserSave?", StringComparison.Ordinal));
        }
        finally { (XGameConsts.server_host, XWTools.ajax_server_url) = ("", ""); }
    }
}
