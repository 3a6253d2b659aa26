/*
 * Tests the seven-day sign-in through its dialog, its rewards and the change of day.
 * Player.signin_next_id holds the day to be signed next, and Open sets it before the dialog reads
 * it. When the device clock moves to a new day the dialog comes up by itself, so the tests tap
 * signBtn only to open it on the same day.
 */
namespace Convoy.Tests;

public sealed class SignInTests : LobbyTest
{
    /// <summary>One character a day: ticked, highlighted, or still to come.</summary>
    static string Week() =>
        string.Concat(Scenes.FindAll<QianDaoItemUi>().Select(cell => cell.pickGo.Active ? 'x' : cell.lightGo.Active ? '!' : '.'));

    /// <summary>
    /// Day 3, for example, gives "xx!....": two days ticked, the third ready to sign.
    /// </summary>
    void Open(int day)
    {
        Player.signin_next_id = day;
        TapAndWait("signBtn");
    }

    [Fact]
    public void A_day_is_signed_once_and_a_missed_day_resets_nothing()
    {
        Enter();
        Open(3);
        Assert.Equal("xx!....", Week());
        long diamonds = Player.diamond;
        var sign = XQianDaoUi.self!.ui.qiandan;
        sign.Click();
        // The second click falls into the same frame and must not pay again: 30 diamonds are added
        // once and the next day is 4, not 5.
        sign.Click();
        game.Run(3);
        Assert.Equal((diamonds + 30, 4), (Player.diamond, Player.signin_next_id));

        TapAndWait("signBtn");
        Assert.Equal(("xxx....", false), (Week(), XQianDaoUi.self!.ui.qiandan.Interactable));
        TapAndWait("dialog/close");
        // Five days pass, yet only day 4 lights up: the sign-in goes on where it stopped.
        Device.Now += TimeSpan.FromDays(5);
        game.Run(1);
        Assert.Equal("xxx!...", Week());
    }

    [Fact]
    public void A_troop_that_the_player_has_comes_as_fragments_and_the_second_week_begins_the_next_day()
    {
        Enter(SamplePlayer.Max);
        var troop = Data.GetBing("114")!;
        // Day 7 pays with troop 114. Because it is already active, the player gets its activation
        // price in fragments instead.
        troop.isActivated = 1;
        long fragments = troop.suipian;
        Open(7);
        TapAndWait("qiandan");
        game.Run(1);
        int price = XStaticMgr.instance.GetSbingzhongTable("114")!.activate_suipian;
        Assert.Equal((fragments + price, $"x{price}"), ((long)troop.suipian, Scenes.Find<JiesuanAwardItemUi>()!.num_text.Content));
        TapAndWait("back_btn");

        TapAndWait("signBtn");
        // The full week stays ticked for the rest of the day; only the next date clears it and
        // sets signin_finish_oneweek.
        Assert.Equal("xxxxxxx", Week());
        TapAndWait("dialog/close");
        Device.Now += TimeSpan.FromDays(1);
        game.Run(1);
        Assert.Equal(("!......", 1), (Week(), Player.signin_finish_oneweek));
    }

    [Fact]
    public void Every_day_gives_a_new_player_something_and_the_last_one_ends_the_sign_in()
    {
        Enter();
        for (int day = 1; day <= XPlayerController.k_last_sign_day; day++)
        {
            Device.Now += TimeSpan.FromDays(1);
            game.Run(1);
            game.Tap("qiandan");
            // Only a tenth of a second, so that the flying award or the reward dialog is still
            // there to be seen.
            game.Run(.1f);
            Assert.True(Flow.fly_award || XUIManager.IsAnyPopUpOn(), $"day {day} shows no reward");
            // Removes whatever dialogs the day has left, and then waits for the flight to end, so
            // that the next day starts from a free lobby.
            foreach (var dialog in Scenes.FindAll<XDialog>()) dialog.Node.Root.Destroy();
            Hand.WaitUntil(() => !Flow.fly_award);
        }
        Device.Now += TimeSpan.FromDays(1);
        game.Run(1);
        Assert.True(XQianDaoUi.self == null && !XMainStartUi.instance!.ui.signGo.Active);
    }

    [Fact]
    public void A_refused_reward_counts_the_day_and_leaves_no_dialog_behind()
    {
        Enter();
        // A reward with only zeros is refused, but the day still moves on from 1 to 2.
        Lay(new SSignTable { id = "1", reward = "金钱,0,0,0" });
        Open(1);
        TapAndWait("qiandan");
        Assert.Equal((2, false), (Player.signin_next_id, XUIManager.IsAnyPopUpOn()));
    }
}
