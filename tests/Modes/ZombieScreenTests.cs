/*
 * Drives the zombie mode's lobby, line-up picker, season end and ranking by tapping named buttons,
 * then compares labels, windows and the player's record. Most tests set Record before opening the
 * lobby, because the screen is built from those values. Game time moves with game.Step and
 * game.Run, while the calendar moves only when a test adds to Device.Now; after such a jump some
 * game time must run before the lobby reacts. Rewards are checked as a difference in
 * Player.diamond, so the player's starting wealth does not matter.
 */
namespace Convoy.Tests;

public sealed class ZombieScreenTests : ZombieTest
{
    static ZombieMainUi Lobby => XZombieMainUi.self!.ui;

    /// <summary>
    /// Reads the cells anew at each call, so it gives the page shown at that moment.
    /// </summary>
    static string[] Milestones => [.. Lobby.awardTrans.GetAllBelow<ZombieStageAwardItemUi>().Select(cell => cell.numtext.Content)];

    /// <summary>
    /// The label counts advert entries too: no ticket and one advert entry read "1/2". Giving up
    /// the advert leaves ticket_ad at 1 and opens nothing; watching it takes the entry, and the
    /// next tap only brings a toast.
    /// </summary>
    [Fact]
    public void Without_tickets_a_run_costs_an_advert_and_midnight_brings_new_ones()
    {
        (Record.ticket, Record.ticket_ad) = (0, 1);
        SampleZombieRun.OpenLobby();
        Assert.Equal(("1/2", true), (Lobby.numtext.Content, Lobby.btnAd.Active));
        game.Tap("playBtn");
        GiveUpAdvert();
        Assert.Equal((1, null), (Record.ticket_ad, XZombieMatchUi.self));
        game.Tap("playBtn");
        WatchAdvert();
        Assert.Equal(0, Record.ticket_ad);

        XZombieMatchUi.self!.OnClose();
        game.Step();
        TapAndWait("playBtn");
        Assert.Equal(("门票不足", null), (Toast(), XZombieMatchUi.self));
        // A whole day crosses midnight whatever the hour is. The lobby stays open, so its label
        // must change without being built again.
        Device.Now += TimeSpan.FromDays(1);
        game.Run(2);
        Assert.Equal(("2/2", false), (Lobby.numtext.Content, Lobby.btnAd.Active));
    }

    /// <summary>
    /// With the switch on, the clock still reads 60.0 after five seconds; once it is off, half a
    /// second gives 59.5. The wait of 62 seconds covers that rest, and the open picker must be gone
    /// when the battle starts.
    /// </summary>
    [Fact]
    public void The_countdown_starts_the_run_even_while_the_picker_is_open_unless_it_is_switched_off()
    {
        TurnOn(XGameConsts.k_turn_on_ban_daojishi);
        ZombiePreviews.ZombieMatch();
        game.Run(5);
        Assert.Equal("60.0秒", TextOf("timeText"));
        XTurnOn.instance.TurnOff(XGameConsts.k_turn_on_ban_daojishi, false);
        game.Run(.5f);
        Assert.Equal("59.5秒", TextOf("timeText"));
        game.Tap("slot_0");
        Hand.WaitUntil(() => XZombieFightUi.instance != null, 62);
        Assert.Equal((1, null), (Record.ticket, XPickZhenRongUi.self));
    }

    [Fact]
    public void The_picker_fills_the_first_gap_keeps_one_troop_and_leaves_the_main_line_up_alone()
    {
        string[] main = [.. ModeLineUp.Zombie.Troops().Values];
        ZombiePreviews.ZombieMatch();
        TapAndWait("slot_0");
        Assert.DoesNotContain(XPickZhenRongUi.self!.ui.itemTrans2.Children, card => card.Name is "troop_113" or "troop_114");
        TapAndWait("troop_111");
        Assert.Equal(XLanguage.GetText("17"), Toast());
        // Slot 3 is emptied last and refused, as one troop has to stay. Slots 0 to 2 are then
        // free, and troop 111 goes to slot 0, the lowest gap, although slot 2 was emptied first.
        // The battle therefore has 111 and main[3].
        foreach (int slot in new[] { 2, 1, 0, 3 }) TapAndWait($"pick_zhenrong_ui/slots/itemTrans/slot_{slot}");
        Assert.Equal(XLanguage.GetText("19"), Toast());
        TapAndWait("troop_111");
        TapAndWait("backBtn");
        Assert.Equal("111", UiLocator.Find("slot_0").Need<ZhenRongBingZhongUi>().id);

        game.Tap("matchBtn");
        Hand.WaitUntil(() => XZombieFightUi.instance != null && Hud.TroopButtons.Count > 0);
        Assert.Equal(["111", main[3]], Hud.TroopButtons.Select(button => button.cur_sBing.id));
        Assert.Equal(main, Data.player_shangzhen_bing_s.Values.Select(troop => troop.sid));
    }

    /// <summary>
    /// With a best stage of 9, milestone 10 is out of reach and only explains itself in a bubble,
    /// while milestone 5 can be claimed.
    /// </summary>
    [Fact]
    public void A_milestone_shows_its_rewards_until_it_is_reached_and_then_pays_once()
    {
        Record.best_stage = 9;
        SampleZombieRun.OpenLobby();
        long diamonds = Player.diamond;
        TapAndWait("milestone_10/btn");
        Assert.Single(Scenes.FindAll<DescBubble>());
        for (int tap = 0; tap < 2; tap++)
        {
            TapAndWait("milestone_5/btn");
            Assert.Equal(tap == 0, XGetAwardUi.self != null);
            // On the second pass no award window has opened, so there may be nothing to close.
            XGetAwardUi.self.Alive()?.Close();
            game.Step();
        }
        Assert.Equal(diamonds + 20, Player.diamond);
        Assert.Equal(["5"], XZombie.Load().getted_stage_award);
    }

    /// <summary>
    /// With 5 to 20 claimed, 25 is still open, so the page starts at 5 and stage 30 fills its whole
    /// bar. Once 25 is claimed the page starts at 30, and one of its five cells is reached: a fill
    /// of .2, which puts the marker at 184.2 of 921.
    /// </summary>
    [Theory]
    [InlineData(4, "5", 1)]
    [InlineData(5, "30", .2f)]
    public void The_second_page_of_milestones_waits_until_the_first_is_claimed(int claimed, string first, float fill)
    {
        Record.best_stage = 30;
        Record.getted_stage_award.AddRange(Enumerable.Range(1, claimed).Select(n => $"{5 * n}"));
        SampleZombieRun.OpenLobby();
        Assert.Equal((first, fill, "30"), (Milestones[0], Lobby.slider.Fill, Lobby.bestText.Content));
        Assert.Equal(fill * 921, Lobby.bestTransRect.AnchoredPosition.X, 1);
    }

    /// <summary>
    /// Stage 51 earns 300 for its place, a mere start of a run earns 30, and no run earns nothing.
    /// Without a reward the closing window has no "ok" to tap and is left by "backBtn2".
    /// </summary>
    [Theory]
    [InlineData(51, 1, 300)]
    [InlineData(0, 1, 30)]
    [InlineData(0, 0, 0)]
    public void The_end_of_the_week_pays_by_place_once_and_starts_the_next(int bestStage, int fought, int reward)
    {
        (Record.best_stage, Record.saiji_enter_fight) = (bestStage, fought);
        SampleZombieRun.OpenLobby();
        long diamonds = Player.diamond;
        Device.Now += TimeSpan.FromDays(9);
        game.Run(2);
        TapAndWait(reward > 0 ? "ok" : "backBtn2");
        Assert.Equal((diamonds + reward, "w02", null), (Player.diamond, Record.entry_week_id, XZombieSaiJiJieSuanUi.self));
        Assert.False(Lobby.bestGo.Active);
        Assert.NotNull(UiLocator.Find("rule_b3"));
    }

    [Theory]
    [InlineData("played", 300)]                                             // for the first place
    [InlineData("paid by an advert", 300)]
    [InlineData("quit on the line-up screen", 30)]                          // for having started a run
    public void A_run_that_is_paid_before_the_week_ends_counts_for_that_week(string run, int reward)
    {
        if (run.Contains("advert")) Record.ticket = 0;
        SampleZombieRun.OpenLobby();
        long diamonds = Player.diamond;
        game.Tap("playBtn");
        game.Run(.5f);
        // The week runs out while the advert or the line-up screen is open. The record must stay
        // on "w01" until the run is over, or its result would count for the wrong week.
        Device.Now += TimeSpan.FromDays(9);
        if (run.Contains("advert")) WatchAdvert();
        game.Run(1);
        Assert.Equal(("w01", null), (Record.entry_week_id, XZombieSaiJiJieSuanUi.self));

        if (run.Contains("quit"))
        {
            // Only what is saved survives the restart, so the later 30 diamonds show that the
            // started run was in the save.
            XPlayerController.SaveNow();                                    // as the closing window does
            GameStart.Restart(1);
            game.Run(3);
            XZombieMainUi.Open(null);
        }
        else
        {
            game.Tap("matchBtn");
            Hand.WaitUntil(() => XZombieFightUi.instance != null);
            new AutoPlayer().PlayUntil(() => !Run.isOver);
            // Reports the stage directly, so that the first place is reached without playing that
            // far.
            XZombieController.actionPassStage(51);
            SampleZombieRun.Lose();
            game.Tap("ok");
        }
        Hand.WaitUntil(() => XZombieSaiJiJieSuanUi.self != null);
        game.Run(2);
        Assert.Equal((diamonds + reward, "w02", 0), (Player.diamond, Record.entry_week_id, Record.saiji_enter_fight));
    }

    [Fact]
    public void The_ranking_reuses_its_rows_and_follows_the_players_place()
    {
        SampleZombieRun.OpenLobby();
        TapAndWait("ranktBtn");
        var ui = XZombieRankUi.self!.ui;
        var own = ui.player_item.Need<ZombieRankItemUi>();
        Assert.True(own.no_rank_go.Active);
        // The index counts from zero, so 49 brings place 50 into view. Only 8 to 10 rows may exist
        // however long the list is, which is why a row has to switch off the medals of the place
        // it showed before.
        ui.scrollView.ShowFrom(49);
        var rows = ui.scrollView.Node.GetAllBelow<ZombieRankItemUi>();
        Assert.InRange(rows.Count, 8, 10);
        Assert.Contains(rows, row => row.bmp.text == "50");
        Assert.All(rows, row => Assert.True(row.bmpGo.Active && row.rank_bg[3].Active && !row.rank_num.Any(medal => medal.Active)));

        XZombieController.actionPassStage(51);
        TapAndWait("awardBtn");
        TapAndWait("close");
        // The stage shown is one less than the number reported: 51 gives "50".
        Assert.Equal((true, true, "50"), (own.rank_num[0].ActiveInTree, own.timeGo.Active, own.stagebmp.text));
    }
}
