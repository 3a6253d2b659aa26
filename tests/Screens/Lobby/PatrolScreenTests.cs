/*
 * Tests the patrol screen by moving the device clock and comparing the cards with what
 * XPatrolController calculates. OpenAfter prepares a patrol of a chosen length and opens the
 * screen, and the tests then collect, wait or press cards. The money card is taken to be the first
 * one, and the expected amounts come from the controller and not from fixed numbers.
 */
namespace Convoy.Tests;

public sealed class PatrolScreenTests : LobbyTest
{
    /// <summary>
    /// Clears the time held at each stage and dates the start back, so that the earnings depend
    /// only on the given seconds. Both must happen before the screen opens.
    /// </summary>
    void OpenAfter(int seconds)
    {
        Enter(SamplePlayer.Late);
        Data.patrol!.stages_holdingtime.Clear();
        Data.patrol.start_timestamp = XTime.TimeStamp - seconds;
        TapAndWait("xunluo_btn");
    }

    [Theory]
    [InlineData("lingqu_btn", 1)]
    [InlineData("dou_lingqu_btn", 2)]
    public void The_player_gets_what_the_cards_show_and_the_patrol_starts_again(string button, int rate)
    {
        // Two days are far beyond the limit: the screen still reports 8 hours.
        OpenAfter(2 * XTime.one_day);
        Assert.Equal("已巡逻 08时00分", XXunLuoUi.self!.ui.xunluo_time.Content);
        // The earnings are read before the tap, since collecting starts the patrol again and the
        // same call then returns 0.
        long earned = XPatrolController.actionCalcRewards(false).money, before = Player.money;
        Assert.Equal(RewardLook.CountText(earned), Scenes.FindAll<XunLuoItemUi>()[0].item_text.Content);

        TapAndWait(button);
        if (rate == 2) WatchAdvert();
        Assert.Equal(before + rate * earned, Player.money);
        Assert.Equal(RewardLook.CountText(rate * earned), Scenes.FindAll<XunLuoItemUi>()[0].item_text.Content);
        Assert.Equal(0, XPatrolController.actionCalcRewards(false).money);
        game.Run(.2f);
        // Click calls the button directly, without a pointer press, and a single step later both
        // the award and the patrol screen must be gone.
        UiLocator.Find("xunluo_award_ui/back_btn").Need<Button>().Click();
        game.Step();
        Assert.True(XXunLuoUi.self == null && XXunLuoAwardUi.self == null);
    }

    [Fact]
    public void The_cards_follow_the_earnings_within_a_minute()
    {
        OpenAfter(2 * XTime.ten_miniute);
        Data.patrol!.stages_holdingtime["1_1"] = 30;                // so the current stage pays out half a minute later
        Device.Now += TimeSpan.FromMinutes(10);
        game.Step();
        long atFirst = XPatrolController.actionCalcRewards(false).money;
        // 40 seconds pass the half minute that the current stage still lacked, so the earnings
        // grow and the card must follow in the next step.
        Device.Now += TimeSpan.FromSeconds(40);
        game.Step();
        long earned = XPatrolController.actionCalcRewards(false).money;
        // Without this check the test would also pass if neither the earnings nor the card had
        // changed.
        Assert.True(earned > atFirst);
        Assert.Equal(RewardLook.CountText(earned), Scenes.FindAll<XunLuoItemUi>()[0].item_text.Content);
    }

    [Fact]
    public void A_held_card_shows_its_name_until_the_next_press()
    {
        OpenAfter(XTime.ten_miniute);
        var card = Scenes.FindAll<XunLuoItemUi>()[^1];
        // A short tap must not show the name; only the press held for 0.6 seconds does, and it
        // stays after the release.
        game.Tap("item_btn");
        Assert.False(card.item_desc.Active);
        game.Press("item_btn");
        game.Run(.6f);
        game.Release();
        Assert.Equal((true, "经验"), (card.item_desc.Active, card.item_desc_text.Content));
        game.Tap("clock");
        Assert.False(card.item_desc.Active);
    }

    [Fact]
    public void With_nothing_to_collect_there_is_no_advert_and_the_first_card_comes_while_the_screen_is_open()
    {
        OpenAfter(0);
        TapAndWait("dou_lingqu_btn");
        // A game that is not paused is the sign that no advert has begun.
        Assert.Equal(("暂时没有可领取的物资", false), (Toast(), XUpdate.IsPause()));
        Assert.Empty(Scenes.FindAll<XunLuoItemUi>());
        Device.Now += TimeSpan.FromMinutes(10);
        game.Step();
        Assert.NotEmpty(Scenes.FindAll<XunLuoItemUi>());
    }
}
