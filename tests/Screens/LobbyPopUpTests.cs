/*
 * Checks the queue that opens pop-ups in the lobby, and the coins that fly when it is empty. The
 * tests make conditions true in the player's data, let the game run, and use Open to see which
 * dialog has come up and Close to make room for the next. At most one may be open at a time; Open
 * joins the names of several, so that a comparison fails and shows them.
 */
namespace Convoy.Tests;

/// <summary>What comes up in the lobby by itself.</summary>
public sealed class LobbyPopUpTests : LobbyTest
{
    /// <summary>
    /// The order matters: it is the order in which the pop-ups must appear, and the loop below
    /// walks through it.
    /// </summary>
    static readonly string[] all =
    [
        XGameConsts.k_qiandao_ui, XGameConsts.k_xunluo_ui, XGameConsts.k_chapter_map_ui_new, XGameConsts.k_main_chapter_award,
        XGameConsts.k_lvup_ui, XGameConsts.k_store_limit_time_ui, XGameConsts.k_action_gift_ui,
    ];

    /// <summary>The one pop-up that is open, or "".</summary>
    static string Open() => Scenes.FindAll<XDialog>() switch
    {
        [] => "",
        [var dialog] => dialog.Node.Root.Name,
        var several => string.Join(" and ", several.Select(dialog => dialog.Node.Root.Name)),
    };

    /// <summary>
    /// Needs exactly one open pop-up, as its name is used to find the node. The half second
    /// afterwards gives the queue time to open the next.
    /// </summary>
    void Close()
    {
        Node.FindActive(Open())!.Destroy();
        game.Run(.5f);
    }

    [Fact]
    public void Pending_pop_ups_open_one_after_another_and_only_once()
    {
        Enter();
        Device.Now += TimeSpan.FromDays(1);
        game.Run(.5f);
        Assert.Equal("qiandao_ui", Open());                         // the first visit of the day

        // With 50 experience the player passes the 10 of level 2 but not the 90 of level 3, so
        // there is one level-up and the final level is 2.
        Lay(new SLevelTable { lv = 1 }, new() { lv = 2, exp = 10, cur_exp = 10 }, new() { lv = 3, exp = 100, cur_exp = 90 });
        TurnOn(XGameConsts.k_turn_on_patrol, XGameConsts.k_turn_on_shop, XGameConsts.k_turn_on_action_gift);
        Data.player!.exp = 50;
        // Dates the patrol back by its full length, which makes its screen due.
        Data.patrol!.start_timestamp = XTime.TimeStamp - XShuZhi.k_patrol_time_max;
        Data.playerChapter!.chapter = 2;
        XChapterController.need_show_map = 1;
        Data.playerActionGift!.hulian = 1;
        XShopController.actionAddGift("gift_hunt");
        Flow.fly_money = 500;
        game.Run(1);
        // The sign-in screen from above is still open and is the first entry, so the loop begins
        // by checking and closing it.
        foreach (string path in all)
        {
            Assert.EndsWith("/" + Open(), path);
            if (path == XGameConsts.k_store_limit_time_ui) Data.shop!.shop_popup_gifts.Clear();     // as its screen does
            // The 500 coins have to wait for the queue. The last pop-up is left out of this check,
            // and after it the coins fly until fly_money is 0.
            if (path != XGameConsts.k_action_gift_ui) Assert.False(Flow.fly_award);
            Close();
        }
        // Long enough for another pop-up to appear if one of the conditions had not been used up.
        game.Run(3);
        Assert.Equal(("", 2, 2, 0, false), (Open(), Data.player.lv, Data.playerChapter.chapter_show_reward, Flow.fly_money, Flow.fly_award));
    }

    [Fact]
    public void The_battle_tab_promises_the_reward_of_the_last_chapter_until_it_is_paid()
    {
        Enter(SamplePlayer.Max);
        var promise = XMainStartUi.self!.ui.chapter_award;
        // Three wins complete the last chapter. The map comes first, and the promise stays visible
        // until the award screen after it has been closed.
        for (int section = 1; section <= 3; section++) XChapterController.actionPassSection();
        game.Run(1);
        Assert.Equal(("chapter_map_ui_new", true), (Open(), promise.Active));
        Close();
        Assert.EndsWith("/" + Open(), XGameConsts.k_main_chapter_award);
        Close();
        Assert.False(promise.Active);
    }

    [Fact]
    public void Nothing_covers_the_widget_that_the_tutorial_waits_for()
    {
        Enter();
        // A named function and not a lambda, so that registering and removing pass equal
        // delegates.
        static bool Filter(Node? widget) => true;
        XTouch.RegCheckBan(Filter);
        XChapterController.need_show_map = 1;
        game.Run(.5f);
        // The map is due but held back while the filter is registered; once it is removed, the
        // same request opens it.
        Assert.Equal("", Open());
        XTouch.UnRegCheckBan(Filter);
        game.Run(.5f);
        Assert.Equal("chapter_map_ui_new", Open());
    }

    /// <summary>The lobby may change under coins in flight.</summary>
    [Theory]
    [InlineData(.3f, "tabs/barracks")]
    [InlineData(.3f, "star_btn")]
    [InlineData(.01f, "tabs/barracks")]
    public void Flying_coins_never_block_the_lobby_for_good(float after, string pressed)
    {
        Enter();
        TurnOn(XGameConsts.k_turn_on_junying);
        Flow.fly_money = 500;
        game.Run(after);
        // Makes sure that the coins are really in flight before the lobby changes under them.
        Assert.True(Flow.fly_award && Node.FindActive("flyeff") != null);
        game.Tap(pressed);
        game.Run(1.5f);
        // 1.5 seconds later the flag and the effect must both be gone, even if the tab where the
        // flight began has been left. A flag that stayed set would keep the lobby blocked.
        Assert.True(!Flow.fly_award && Node.FindActive("flyeff") == null);
    }
}
