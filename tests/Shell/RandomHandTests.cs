/*
 * Lets a seeded random hand press its way through the game and checks that nothing breaks, gets
 * lost or locks the player in. Play makes a fixed number of presses with a check after each, then
 * waits for adverts and loading to end. Other tests drive a hand from LobbyHand in loops of their
 * own, to count tickets against runs and results, or hand over to RandomPlaythrough, which also
 * restarts the game. Two tests break the game on purpose to prove that the hand and the
 * playthrough notice it.
 */
namespace Convoy.Tests;

/// <summary>Somebody presses and drags all over the screen.</summary>
public sealed class RandomHandTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void No_press_leaves_the_game_dead_or_logs_an_error(int seed)
    {
        using var game = TestGame.Enter();
        Play(game, seed, () => { });
    }

    [Theory]
    [InlineData(1, nameof(ArmyPreviews.ArmyWithFragments))]
    [InlineData(2, nameof(ArmyPreviews.TroopEquipment))]
    [InlineData(3, nameof(ArmyPreviews.LineUpDrawer))]
    [InlineData(4, nameof(ArmyPreviews.BigTroopPage))]
    public void No_press_on_the_army_screens_overdraws_anything_or_melts_what_is_worn(int seed, string preview)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        PreviewCatalog.Open(preview);
        XMainUi.self!.Node.Active = false;                          // keeps the hand from leaving by the lobby's tabs
        var data = XDataMgr.instance;
        Play(game, seed, () =>
        {
            // Money and fragments may reach zero but not go below it, and at least one troop stays
            // in the line-up. Each item that a troop wears must name that same troop as its
            // bearer, so both sides of the link have to change together.
            Assert.True(data.player!.money >= 0 && data.player_shangzhen_bing_s.Count > 0);
            foreach (var troop in data.bing_s.Values)
            {
                Assert.True(troop.suipian >= 0);
                Assert.All(troop.equips.Values, uid => Assert.Equal(troop.sid, data.equip!.equips[uid].bing_id));
            }
        });
    }

    [Theory]
    [InlineData("new", 6, "XGame XGuideUi XJieSuanNewUi")]
    [InlineData("middle", 4, "XArmyUi XStoreUi midnight")]
    [InlineData("late", 6, "XX4xMainUi XX4XDeployUi")]
    [InlineData("late", 2, "XPvpFighthUi XGameZombie killed")]
    public void The_whole_game_survives_restarts_a_wrong_clock_and_failing_adverts(string player, int seed, string mustSee)
    {
        using var game = TestGame.Start();
        var run = new RandomPlaythrough(SamplePlayer.Named(player)!, seed);
        string[] goals = mustSee.Split(' ');
        // Stops once 400 taps are made and each goal was seen. The assertion below lists the goals
        // that were missed, so a failure names them.
        run.Play(taps: 10_000, isEnough: () => run.Taps >= 400 && goals.All(run.Seen.ContainsKey));
        Assert.Empty(goals.Except(run.Seen.Keys));
    }

    /// <summary>
    /// Each text both selects the damage that is done and is the start of the message that the hand
    /// must give.
    /// </summary>
    [Theory]
    [InlineData("money is -1")]
    [InlineData("nothing could be pressed")]
    [InlineData("a swallowed exception")]
    public void The_hand_reports_a_broken_game(string fault)
    {
        using var game = TestGame.Enter();
        if (fault.StartsWith("money", StringComparison.Ordinal)) XDataMgr.instance.player!.money = -1;
        else if (fault.StartsWith("nothing", StringComparison.Ordinal)) XLoadingUiSmall.Open();
        else Log.Error(fault);
        // The condition is never met, so only the reported fault can end the presses.
        var thrown = Assert.Throws<InvalidOperationException>(() => LobbyHand(1).ActUntil(() => false, 1000));
        Assert.StartsWith(fault, thrown.Message);
        // Passes for an empty list too, so the cases that log nothing need no branch of their own.
        Assert.All(game.TakeErrors(), error => Assert.Equal(fault, error));
    }

    [Fact]
    public void The_hand_reports_goods_that_a_restart_loses()
    {
        using var game = TestGame.Start();
        var run = new RandomPlaythrough(SamplePlayer.Middle, 4);
        var thrown = Assert.Throws<InvalidOperationException>(() => run.Play(taps: 10_000, isEnough: () =>
        {
            // Registers the sabotage from within the stop condition, which the playthrough asks
            // while it is under way, and returns false so that only the exception can end the run.
            XOnApp.RegSave(LoseMoney);
            return false;
        }));
        Assert.StartsWith("a restart changed money from", thrown.Message);

        static void LoseMoney()
        {
            // Zeroes and saves the money only while the device has focus; a save without focus
            // leaves the goods alone.
            if (!Device.HasFocus) return;
            XDataMgr.instance.player!.money = 0;
            XPlayerController.actionBigSave();
        }
    }

    /// <summary>
    /// Runs the check after every press, so a failure belongs to the press just made. Afterwards
    /// the hand gets up to 300 more acts to get past adverts and loading screens, since touch is
    /// only expected to work once they are gone.
    /// </summary>
    static void Play(TestGame game, int seed, Action checkAfterPress)
    {
        var hand = new RandomHand(seed) { BlindShare = .5f };
        for (int i = 0; i < 300; i++)
        {
            hand.Act();
            checkAfterPress();
        }
        hand.ActUntil(() => !RandomHand.IsAdvertOn && !XLoadingMgr.Instance.isAnyLoadingOn(), 300);
        game.Run(5);
        Assert.NotNull(XTouch.GetEventSystem());
    }

    /// <summary>Now and then midnight passes.</summary>
    [Theory]
    [InlineData("new", 1)]
    [InlineData("late", 2)]
    [InlineData("late", 3)]
    public void Every_screen_of_the_lobby_has_a_way_out(string player, int seed)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Named(player)!.Enter();
        var hand = LobbyHand(seed);
        for (int i = 1; i <= 400; i++)
        {
            hand.Act();
            // Happens six times in 400 acts, which adds 54 hours and so passes at least two
            // midnights.
            if (i % 60 == 0) Device.Now += TimeSpan.FromHours(9);
        }
        // Allows 300 more acts for closing what is still open; only a pop-up that outlasts them
        // counts as a dead end.
        for (int i = 0; i < 300 && XUIManager.IsAnyPopUpOn(); i++) hand.Act();
        Assert.False(XUIManager.IsAnyPopUpOn(), "stuck in " + string.Join(", ", Scenes.FindAll<XDialog>().Select(dialog => dialog.Node.PathName)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Every_zombie_ticket_that_is_spent_leads_to_a_run(int seed)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        SampleZombieRun.OpenLobby();
        var (hand, record) = (LobbyHand(seed), XDataMgr.instance.corpse!);
        HashSet<XGameZombie> runs = [];
        // Makes 500 acts, and up to 1000 while the match screen is open, because a ticket may be
        // spent there before its run exists.
        for (int i = 0; i < 500 || XZombieMatchUi.self != null && i < 1000; i++)
        {
            hand.Act();
            // The set holds each run once, however many acts it lasts. Back in the lobby the
            // zombie page is opened again, but only when touch works.
            if (XGameZombie.instance != null) runs.Add(XGameZombie.instance);
            else if (XZombieMainUi.self == null && XMainUi.self != null && XTouch.GetEventSystem() != null) XZombieMainUi.Open(null);
        }
        Assert.NotEmpty(runs);
        // Both kinds of ticket count together: three runs must leave three fewer than the two
        // starting amounts add up to.
        Assert.Equal(XShuZhi.k_corpse_def_ticket + XShuZhi.k_corpse_ad_ticket - runs.Count, record.ticket + record.ticket_ad);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Every_PvP_ticket_that_is_spent_ends_in_a_result(int seed)
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        var (hand, tickets) = (LobbyHand(seed), XDataMgr.instance.player!.ticket);
        HashSet<Component> paid = [], results = [];
        bool InMatch() => XPvpMatchUi.self != null || SampleMatch.Match.isOnPvp;
        // Goes on after the third result until the match is over, so that no paid match is left
        // without its result; 3000 acts are the limit.
        for (int i = 0; i < 3000 && (results.Count < 3 || InMatch()); i++)
        {
            if (!InMatch() && XPvpMainUi.self == null && !XUIManager.IsAnyPopUpOn())
            {
                XMainUi.Show(XMainUi.junying);
                XPvpMainUi.Open(null, null);
            }
            // A ticket counts as spent when the number drops during one act, and the match screen
            // must be open at that very moment. The sets count a screen once though it stays for
            // many acts.
            int before = tickets.GetCur();
            hand.Act();
            if (tickets.GetCur() < before) paid.Add(Assert.IsType<XPvpMatchUi>(XPvpMatchUi.self));
            if (XPvpJieSuanUi.instance != null) results.Add(XPvpJieSuanUi.instance);
        }
        Assert.Equal((3, 3, false), (paid.Count, results.Count, InMatch()));
    }

    /// <summary>A hand that starts no chapter battle.</summary>
    static RandomHand LobbyHand(int seed) => new(seed) { Avoids = node => node.Name == "star_btn" };
}
