/*
 * Plays the ladder's screens by tapping named buttons and then checks the player's record, his
 * wallet and which screens are open. A path leads from the lobby to the choice of an opponent, the
 * line-up with its countdown, the support pick, the fight and the result, which returns to the
 * lobby. Tests that change points, tickets or table rows do so before the screen that shows them
 * opens. Where saving matters, the data are cleared and the game begun again before the values are
 * compared.
 */
namespace Convoy.Tests;

public sealed class PvpScreenTests : PvpTest
{
    [Fact]
    public void A_match_costs_a_ticket_and_its_win_is_booked_once_and_saved()
    {
        OpenPvpLobby();
        TapAndWait("startBtn");
        // The third card, opponent_2, shows the last key. The row is read now because its award is
        // needed after the win.
        var opponent = XStaticMgr.instance.GetSPvpEnemyTable(Record.fight_enmeys.Keys.Last())!;
        TapAndWait("opponent_2/pickBtn");
        Assert.True(Player.ticket.GetCur() == 4 && XPvpMainUi.self == null && XPvpPickUi.self == null);
        XPvpMatchUi.self!.StartMatch();
        // The second call must do nothing; otherwise the rival's four soldiers would be fielded
        // twice.
        XPvpMatchUi.self.StartMatch();
        game.Run(.5f);
        Assert.Equal(4, Match.badManS.Count);
        SampleMatch.PickSupports();

        // The expected sum is fixed before the result is booked: the present money plus the first
        // reward of the award.
        long money = Player.money + Reward.ParseAll(opponent.win_award)[0].Count;
        Decide(isWin: true);
        Assert.Equal("950<color=#6AD278>+13</color>", TextOf("pointText"));
        TapAndWait("backBtn");
        Assert.True(XPvpMainUi.self != null && XJunYingUi.self != null && !Match.isOnPvp);
        TapAndWait("startBtn");
        // The beaten opponent stays on offer as the third card, but can no longer be picked.
        Assert.Equal([true, true, false], Scenes.FindAll<PvpPickItemUi>().Select(card => card.pickBtn.Node.Active));

        // What is read after this comes from the save: 950 + 13 = 963 points, the money paid once
        // and the opponent marked as beaten.
        Data.Clear();
        Begin();
        Assert.Equal((963, money, 1), (Record.point, Player.money, Record.fight_enmeys[opponent.id]));
    }

    [Fact]
    public void A_loss_can_cost_the_rank_and_only_a_whole_advert_doubles_its_reward()
    {
        (Record.point, Record.lv) = (1005, 2);
        long money = Player.money, reward = Reward.ParseAll(Rival.lose_award)[0].Count;
        SampleMatch.Start(Rival.id);
        Decide(isWin: false);
        // The loss takes 12 points, and 993 no longer suffices for rank 2.
        Assert.Equal((993, 1), (Record.point, Record.lv));
        game.Tap("adBtn");
        // An advert broken off pays the plain reward only. The whole one then adds the same amount
        // again, which makes two rewards in all, and closes the result.
        GiveUpAdvert();
        Assert.Equal(money + reward, Player.money);
        game.Tap("adBtn");
        WatchAdvert();
        Assert.Equal(money + 2 * reward, Player.money);
        Assert.True(XPvpJieSuanUi.instance == null && XPvpMainUi.self != null);
    }

    [Fact]
    public void A_slot_s_badge_follows_a_troop_that_is_taken_out_and_put_back_at_once()
    {
        LineUp((0, "21"), (1, "8"));
        SampleMatch.Meet(Rival.id);
        TapAndWait("slot_3");
        var slot = XPickZhenRongUi.self!.ui.itemTrans.GetAllBelow<LineUpCard>().First(card => card.Node.Name == "slot_0");
        // Taken out and put back by plain taps, with no waiting in between, so the second change
        // meets whatever the first has left unfinished. Slot 0 is the first free one, so the troop
        // returns there.
        game.Tap("troop_21");
        Assert.True(slot.ui.rp_go.Active);
        game.Tap("troop_21");
        game.Run(1);
        Assert.Equal((true, false), (slot.ui.bingzhong_go.Active, slot.ui.rp_go.Active));
    }

    [Fact]
    public void The_countdown_starts_the_match_with_the_line_up_that_the_open_picker_has_left()
    {
        LineUp((0, "21"), (1, "8"));
        SampleMatch.Meet(Rival.id);
        TapAndWait("slot_3");
        // This tap takes 21 out and leaves 8 alone in the line-up. The picker stays open, and
        // nobody confirms anything.
        TapAndWait("troop_21");
        // These 62 seconds outlast the countdown, which must close the picker, the match screen
        // and the main screen by itself.
        for (int second = 0; second < 62; second++) game.Step(1);
        Assert.True(XPickZhenRongUi.self == null && XPvpMatchUi.self == null && XMainUi.self == null && XPvpRouGeUi.self != null);
        Assert.Equal("8", Assert.Single(Match.goodManS).sdata.id);
    }

    [Theory]
    [InlineData(11, false, 4)]
    [InlineData(11, true, 5)]
    [InlineData(2, false, 2)]
    public void The_fight_starts_with_exactly_as_many_supports_as_are_allowed(int pool, bool watchesAdvert, int allowed)
    {
        // Only the first perks of the mode, as many as the pool asks for, stay eligible. A pool of
        // 2 thus lowers the allowed number from 4 to 2.
        foreach (var perk in XStaticMgr.instance.rouGeTable!.Rows.Where(perk => perk.is_pvp == 1).Skip(pool).ToList()) perk.is_pvp = 0;
        Prepare();
        if (watchesAdvert)
        {
            game.Tap("adBtn");
            WatchAdvert();
            Assert.False(XPvpRouGeUi.self!.ui.adBtn.Interactable);
        }
        // More supports are tapped than allowed if the pool has them: of eight taps, four count,
        // or five after the advert.
        for (int i = 0; i < Math.Min(pool, 8); i++) game.Tap($"support_{i}");
        // Tapping a chosen support gives it back, so the count falls to 3/4 and okBtn must refuse.
        // Choosing it again makes 4/4, and the same button starts the fight.
        game.Tap("support_0");
        game.Tap("okBtn");
        Assert.EndsWith($"{allowed - 1}/{allowed}", TextOf("tipsText"));
        game.Tap("support_0");
        TapAndWait("okBtn");
        Assert.True(XPvpFighthUi.self != null && XGame.instance!.rouGe.rouGeS.Count == allowed);
    }

    [Fact]
    public void A_redraw_is_free_once_and_may_offer_the_last_opponent_again()
    {
        OpenPvpLobby();
        TapAndWait("startBtn");
        // A remembered opponent is set so that the redraw has something to forget.
        Record.fight_enmey_id = Rival.id;
        TapAndWait("changeBtn");
        Assert.True(Record.fight_enmey_id == "" && Player.ticket2.GetCur() == 0 && XPvpPickUi.self!.ui.changeAd.Active);

        // The mark shows whether the offer was replaced. It must survive the tap, which only opens
        // the advert, and be gone once that has been watched.
        Record.fight_enmeys[Record.fight_enmeys.Keys.First()] = 1;
        game.Tap("changeBtn");
        Assert.Contains(1, Record.fight_enmeys.Values);
        WatchAdvert();
        Assert.DoesNotContain(1, Record.fight_enmeys.Values);
    }

    [Fact]
    public void Without_a_ticket_the_start_button_offers_some()
    {
        XPlayerController.actionTicket(-5, true);
        // 100 seconds after the last ticket went, 13:20 should remain of 15 minutes. The pattern
        // accepts 13:10 to 13:29, which allows for the time that the screens take.
        Device.Now += TimeSpan.FromSeconds(100);
        OpenPvpLobby();
        Assert.Equal("0/5", TextOf("tickets/label"));
        Assert.Matches("^13:[12]\\d后恢复一次$", TextOf("ticketState"));
        TapAndWait("startBtn");
        Assert.True(XGetZiChanUi.self != null && XPvpPickUi.self == null);
    }

    [Fact]
    public void A_tap_on_a_reward_of_a_rank_explains_it_until_the_next_press()
    {
        XStaticMgr.instance.GetSPvpLvTable(2)!.otherreward = "钻石,0,0,20";
        OpenPvpLobby();
        TapAndWait("awardBtn");
        TapAndWait("rank_2/rewards/reward/btn");
        var cell = Assert.Single(XPvpAwardUi.self!.ui.itemTrans.GetAllBelow<PvpAwardChildItemUi>(), cell => cell.descGo.Active);
        Assert.Equal(("钻石", "x20"), (cell.nametext.Content, cell.numText.Content));
        // Any press elsewhere closes the explanation, even one on another rank's button.
        TapAndWait("rank_4/pickGo/pickBtn");
        Assert.False(cell.descGo.Active);
    }

    [Fact]
    public void An_award_is_granted_once_although_a_part_of_it_is_refused()
    {
        XStaticMgr.instance.GetSPvpLvTable(2)!.otherreward = "钻石,0,0,20|兵种,21,1,1";
        // 1200 points reach rank 3 but not rank 4, so the first of the two taps below must pay
        // nothing.
        Record.point = 1200;
        OpenPvpLobby();
        TapAndWait("awardBtn");
        long diamonds = Player.diamond;
        TapAndWait("rank_4/pickGo/pickBtn");
        TapAndWait("rank_2/pickGo/pickBtn");
        Assert.Equal((diamonds + 20, 1, 0), (Player.diamond, Record.dan_award[2], Record.dan_award[3]));
        Assert.True(XPvpAwardUi.self!.Node.Active && XBingZhongHeChengUi.self == null);

        // A quality box is opened, and its contents are shown in the screen's place.
        TapAndWait("rank_3/pickGo/pickBtn");
        Assert.False(XPvpAwardUi.self.Node.Active);
        game.Run(3);
        TapAndWait("back_btn");
        Assert.True(XPvpAwardUi.self.Node.Active && !XPvpMainUi.self!.ui.rp_award.Active);
        // Read again, because the box may have held diamonds too.
        diamonds = Player.diamond;
        Data.Clear();
        Begin();
        Assert.Equal((diamonds, 1), (Player.diamond, Record.dan_award[3]));
    }

    [Theory]
    [InlineData(2820, 2)]
    [InlineData(0, 0)]
    public void The_ranking_shows_the_player_at_his_place(long points, int place)
    {
        Record.point = points;
        XPvpRankUi.Open(null);
        game.Run(.5f);
        var own = XPvpRankUi.self!.ui.myself;
        Assert.Equal((place == 0, place == 2, $"{points}"), (own.no_rank_go.Active, own.rank_num[1].Active, own.pointText.Content));
        // The player's own row at the edge is the same kind of item, so it is left out. In the
        // list, second place carries his name only if he holds it.
        var second = Scenes.FindAll<PvpRankItemUi>().Single(row => row != own && row.rank_num[1].Active);
        Assert.Equal(place == 2, second.nameText.Content == "我");
    }

    [Fact]
    public void Seasons_that_passed_show_one_screen_with_the_old_rank_and_then_the_new()
    {
        Record.point = 1500;
        OpenPvpLobby();
        // Three hours before the midnight that ends the season, so the label must begin with 02 or
        // 03 hours.
        Device.Now = Device.Now.Date.AddDays(30).AddHours(-3);
        game.Run(2);
        Assert.Matches("^赛季还剩0[23]:", TextOf("seasonGo/label"));
        // Seventy days go far beyond the three hours that were left, yet a single screen must
        // cover them all.
        Device.Now += TimeSpan.FromDays(70);
        game.Run(1.5f);
        var season = Assert.Single(Scenes.FindAll<PvpSaiJiUi>());
        Assert.Equal(("中尉", "列兵", true), (season.oldTitleText.Content, season.newTitleText.Content, season.oldSaiji.Active));
        // The old rank is shown first. The button of the new season can be tapped only after this
        // time.
        game.Run(2);
        TapAndWait("newSaiji/backBtn");
        Assert.Equal(("950", "列兵"), (TextOf("pointText"), TextOf("point/badge/title")));
    }
}
