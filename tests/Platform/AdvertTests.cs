/*
 * Plays rewarded adverts through XSdkHelper from the request to the callback, tapping the advert's
 * own buttons. Begin registers the adapter and has to come before Ask, except where a test wants
 * the game without one. Each callback adds a word to outcomes, so a list with one entry also
 * proves that no second callback came. AssertFree then checks that pause, time scale, touch and
 * loading screens were all given back.
 */
namespace Convoy.Tests;

/// <summary>Rewarded adverts as a player meets them: asked for by a screen, shown by our own service.</summary>
public sealed class AdvertTests : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly List<string> outcomes = [];
    readonly List<string> events = [];

    public AdvertTests()
    {
        XMain.InitLanguage();
        // Keeps the last word of the line, which is the result that the game reports for the
        // advert.
        Log.Written += (_, line, _) =>
        {
            if (line.StartsWith("Log_show_end")) events.Add(line[(line.LastIndexOf(' ') + 1)..]);
        };
    }

    public void Dispose() => game.Dispose();

    void Begin()
    {
        bool ready = false;
        XSdkHelper.Reg(() => ready = true);
        game.Run(.5f);
        Assert.True(ready);
    }

    /// <summary>
    /// The prefix tells apart the callbacks of requests that overlap.
    /// </summary>
    void Ask(string who = "") => XSdkHelper.GuangGaoReward(() => outcomes.Add(who + "won"), "for", "on", "0",
        () => outcomes.Add(who + "closed"), () => outcomes.Add(who + "none"));

    static string? Toast => Scenes.Find<NewTipsUi>() is { } toast ? toast.tips_text.Content.Trim() : null;

    /// <summary>The player can go on: game time runs, touch reaches the game, and no screen is left.</summary>
    void AssertFree()
    {
        Assert.False(XUpdate.IsPause());
        Assert.Equal(1, Time.Scale);
        Assert.False(XTouch.GetIsBan(new Node()));
        Assert.True(UiDispatcher.Current!.IsOn);
        Assert.False(XLoadingMgr.Instance.isAnyLoadingOn());
        Assert.Null(Node.FindActive("XAdUiRewardDemo"));
    }

    /// <summary>
    /// The advert's clock counts 2 + 12 = 14 seconds, which is too short; two more make 16, and
    /// closing then pays without a question. The 20 seconds spent on the question do not count, or
    /// the advert would have ended there.
    /// </summary>
    [Fact]
    public void An_advert_watched_to_the_end_pays()
    {
        Begin();
        XDataMgr.instance.player = new XPlayer();
        XSave.instance.Init(() => "me", "dt", false, "");
        Ask();
        Assert.True(Prefs.Has("me_player"));                        // whoever closes the game now keeps his progress
        Assert.Equal((true, 1, false), (XUpdate.IsPause(), XMusic.ban, XSound.IsOnOff()));
        game.Run(2);
        // Game time stands still, yet the advert goes on, so it cannot depend on the scaled clock.
        Assert.Equal(0, Time.Scale);
        game.Tap("closeBtn");
        game.Run(20);                                               // the question holds the clock
        game.Tap("jixuBtn");
        game.Run(12);
        Assert.Empty(outcomes);
        game.Run(2);
        game.Tap("closeBtn");
        game.Run(.1f);
        Assert.Equal(["won"], outcomes);
        Assert.Equal(["成功"], events);
        Assert.Null(Toast);
        Assert.Equal((0, true), (XMusic.ban, XSound.IsOnOff()));
        AssertFree();
    }

    [Fact]
    public void A_cancelled_advert_does_not_pay()
    {
        XMusic.ban = 1;
        XSound.OnOff(false);
        Begin();
        // The second round would fail if the first had left a pause or a request behind.
        for (int i = 0; i < 2; i++)
        {
            Ask();
            game.Run(.2f);
            game.Tap("closeBtn");
            game.Tap("fangqiBtn");
            game.Run(.1f);
            AssertFree();
        }
        Assert.Equal(["closed", "closed"], outcomes);
        Assert.Equal("The advert was closed early, so there is no reward", Toast);
        Assert.Equal((1, false), (XMusic.ban, XSound.IsOnOff()));   // a player who wants silence keeps it
    }

    [Fact]
    public void Without_adverts_the_player_waits_three_seconds()
    {
        HouseAds.Off = true;
        Begin();
        // These ten seconds come before the request and must not shorten its wait: there is no
        // answer after 2.9 seconds, but one by 3.2.
        game.Run(10);
        Ask();
        game.Run(2.9f);
        Assert.Empty(outcomes);
        game.Run(.3f);
        Assert.Equal(["none"], outcomes);
        Assert.Equal(["加载失败"], events);
        Assert.Equal("The advert could not be loaded", Toast);
        AssertFree();
    }

    /// <summary>
    /// The second request fails at once instead of replacing the first, whose advert stays on
    /// screen and still reports its own end.
    /// </summary>
    [Fact]
    public void Two_overlapping_requests_both_finish()
    {
        Begin();
        Ask("a ");
        Ask("b ");
        game.Run(.2f);
        Assert.Equal(["b none"], outcomes);
        game.Tap("closeBtn");
        game.Tap("fangqiBtn");
        game.Run(.1f);
        Assert.Equal(["b none", "a closed"], outcomes);
        AssertFree();
    }

    [Fact]
    public void An_advert_in_a_pause_ends_with_the_game_running()
    {
        Begin();
        // The pause is not restored afterwards: the advert's end sets the game running even if it
        // was paused before.
        XUpdate.Pause();
        Ask();
        game.Run(16);
        game.Tap("closeBtn");
        game.Run(.1f);
        Assert.Equal(["won"], outcomes);
        AssertFree();
    }

    [Fact]
    public void The_reward_may_lead_to_another_scene_and_another_advert()
    {
        var files = new OverlaySource(Resources.Source);
        // Adds a small scene on top of the normal resources, so that the reward has somewhere to
        // go.
        files["scenes/next.tree"] = "next\n  here\n";
        Resources.Source = files;
        Begin();
        // The first reward records nothing itself, so the single "closed" at the end belongs to
        // the second advert.
        XSdkHelper.GuangGaoReward(() =>
        {
            XSceneLoader.Load("next", null);
            Ask();
        }, "for", "on");
        game.Run(16);
        game.Tap("closeBtn");
        game.Run(.5f);
        Assert.NotNull(Node.FindActive("here"));
        Assert.True(XUpdate.IsPause());                             // the second advert holds the game as the first did
        game.Tap("closeBtn");
        game.Tap("fangqiBtn");
        game.Run(.2f);
        Assert.Equal(["closed"], outcomes);
        AssertFree();
    }

    [Fact]
    public void Without_an_adapter_every_advert_pays_after_a_second()
    {
        // Begin is left out on purpose, so no adapter is registered; the reward comes between .9
        // and 1.1 seconds.
        Ask();
        game.Run(.9f);
        Assert.Empty(outcomes);
        game.Run(.2f);
        Assert.Equal(["won"], outcomes);
        AssertFree();
    }
}
