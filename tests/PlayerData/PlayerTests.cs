/*
 * Checks the player actions that change currencies, level, daily allowances, play time, sign-in
 * and gift codes. Every test starts from a freshly loaded player and calls XPlayerController, then
 * compares the returned code with the state of the player or with the saved text. Anything bound
 * to a day depends on the device clock, which tests set directly or move on with game.Step. The
 * tables start empty, so tests that need levels or codes lay their own rows first.
 */
namespace Convoy.Tests;

/// <summary>Currencies, level, and what every day brings.</summary>
public sealed class PlayerTests : PlayerTest
{
    public PlayerTests() => Begin();

    static XPlayer Player => Data.player!;

    /// <summary>
    /// A row gives the balance before, the amount and the balance after, where -1 means refused.
    /// Petrol is filled up to 20 at most, so 18 + 5 gives 20, and at 20 or above an addition is
    /// refused unless it is forced. A balance above the limit can still be spent: 35 - 5 gives 30.
    /// </summary>
    [Theory]
    [InlineData("money", 100, -100, 0)]
    [InlineData("money", 99, -100, -1)]
    [InlineData("money", 100, 0, -1)]
    [InlineData("diamond", 5, -6, -1)]
    [InlineData("diamond", 0, 7, 7)]
    [InlineData("exp", 5, -1, -1)]
    [InlineData("petrol", 18, 5, 20)]
    [InlineData("petrol", 20, 1, -1)]
    [InlineData("petrol", 35, 1, -1)]
    [InlineData("petrol", 20, -21, -1)]
    [InlineData("petrol", 35, -5, 30)]
    [InlineData("petrol by force", 20, 50, 70)]
    [InlineData("ammunition", 40, 30, 70)]
    [InlineData("ammunition", 40, -41, -1)]
    [InlineData("ticket", 4, 3, 5)]
    [InlineData("ticket", 5, -2, 3)]
    [InlineData("ticket", 1, -2, -1)]
    [InlineData("stamina", 90, 30, 100)]
    [InlineData("stamina", 90, -91, -1)]
    public void An_amount_is_spent_in_full_or_refused(string currency, int before, int amount, int after)
    {
        (Player.money, Player.diamond, Player.exp, Player.qiyou) = (before, before, before, before);
        // These three carry a time beside their number; it is set to now so that no time has
        // passed since the balance was stored.
        foreach (var counter in new[] { Player.danyao, Player.ticket, Player.tili }) counter.SetSaved(before, XTime.TimeStamp);
        int done = currency switch
        {
            "money" => XPlayerController.actionMoney(amount, true),
            "diamond" => XPlayerController.actionDiamond(amount, true),
            "exp" => XPlayerController.actionExp(amount, true),
            "ammunition" => XPlayerController.actionDanyao(amount, true),
            "ticket" => XPlayerController.actionTicket(amount, true),
            "stamina" => XPlayerController.actionTiLi(amount, true),
            _ => XPlayerController.actionQiyou(amount, true, isForce: currency.EndsWith("force")),
        };
        long now = currency switch
        {
            "money" => Player.money,
            "diamond" => Player.diamond,
            "exp" => Player.exp,
            "ammunition" => Player.danyao.GetCur(),
            "ticket" => Player.ticket.GetCur(),
            "stamina" => Player.tili.GetCur(),
            _ => Player.qiyou,
        };
        // A refusal must return -1 and also leave the balance as it was, so nothing is spent in
        // part.
        Assert.Equal(after < 0 ? (-1, before) : (0, after), (done, now));
    }

    [Fact]
    public void A_level_comes_with_its_rewards_and_unlocks_when_the_experience_is_there()
    {
        // exp is the total a level needs, not the step from the level before: 349 is enough for
        // level 2 at 100 and also for level 3 at 300.
        Lay(new SLevelTable { lv = 1 }, new() { lv = 2, exp = 100, money = 50, otherreward = "钻石,0,0,5|汽油,0,0,3", unlock = "开关,巡逻,0" },
            new() { lv = 3, exp = 300 });
        XPlayerController.actionExp(99, false);
        // The first number tells whether there is a next level at all, the second whether the
        // experience is enough for it; 99 falls one short of 100.
        Assert.Equal(new(0, 0), XPlayerController.actionCheckLvUp());
        XPlayerController.actionExp(250, false);
        Assert.Equal(new(0, 1), XPlayerController.actionCheckLvUp());
        Assert.Equal(0, XPlayerController.actionLvUp());
        // Experience isn't used up by the level, and the three petrol of the reward go over the
        // limit of 20.
        Assert.Equal((2, 349, 50, 5, 23), (Player.lv, Player.exp, Player.money, Player.diamond, Player.qiyou));
        Assert.True(XTurnOn.instance.IsOn("巡逻"));
        // The level-up itself has written the record, as this test never calls actionBigSave.
        Assert.StartsWith("|349|2|50|5|", Saved("player"));

        Assert.Equal(new(0, 1), XPlayerController.actionCheckLvUp());       // experience for two levels
        Assert.Equal(0, XPlayerController.actionLvUp());
        // The table has no row after level 3, so there is nothing left to reach however much
        // experience there is.
        Assert.Equal(new(-1, 0), XPlayerController.actionCheckLvUp());
        Assert.Equal(-1, XPlayerController.actionLvUp());
        Assert.Equal(3, Player.lv);
    }

    [Fact]
    public void Every_day_fills_the_tank_and_renews_the_top_ups()
    {
        // A new player has no top-ups until the first daily update grants ten of them.
        Assert.Equal(-1, XPlayerController.actionFreeAddMoney());
        Assert.Equal(0, XPlayerController.actionUpdateFreeRes());
        for (int i = 0; i < 10; i++) Assert.Equal(0, XPlayerController.actionFreeAddMoney());
        Assert.Equal(-1, XPlayerController.actionFreeAddMoney());
        Assert.Equal(0, XPlayerController.actionFreeBqTiLi());
        Assert.Equal(5, XPlayerController.actionDaimondBuyTicket());
        // Three uses raise the returned figure from 5 to 40; the new day brings it back to 5.
        for (int i = 0; i < 3; i++) XPlayerController.actioAddUseTicket();
        Assert.Equal(40, XPlayerController.actionDaimondBuyTicket());
        // Forced above the limit, to show that the daily update sets the tank to 20 and doesn't
        // merely fill it: the 35 falls back to 20.
        XPlayerController.actionQiyou(15, true, isForce: true);

        // The last second of the same day, in which an update must change nothing.
        Device.Now = new(2024, 3, 10, 23, 59, 59);
        XPlayerController.actionUpdateFreeRes();
        Assert.Equal((35, 0, 9), (Player.qiyou, Player.add_money_num, Player.bq_tili_num));
        game.Step(1);
        XPlayerController.actionUpdateFreeRes();
        Assert.Equal((20, 10, 10), (Player.qiyou, Player.add_money_num, Player.bq_tili_num));
        Assert.Equal(5, XPlayerController.actionDaimondBuyTicket());
    }

    [Fact]
    public void Only_the_time_in_the_foreground_counts_as_played()
    {
        var reported = new List<string>();
        // The play time appears only as a log line, written when the game is saved, so the test
        // picks those lines out.
        Log.Written += (_, line, _) => { if (line.StartsWith("在线时长")) reported.Add(line); };
        _ = XMainGame.instance;                                             // counts in each frame
        // The first frame has no earlier one to measure from, so its second isn't counted: 100 +
        // 20 give 120.
        foreach (float seconds in new[] { 1f, 100, 20 }) game.Step(seconds);
        XPlayerController.actionBigSave();
        Device.Now = Device.Now.AddHours(1);                                // minimised: no frame runs
        // The first frame after each jump of the clock covers the jump and is left out, which
        // leaves 5 + 7 = 12 for the second report. That report starts again from zero after the
        // save.
        foreach (float seconds in new[] { 1f, 5 }) game.Step(seconds);
        Device.Now = Device.Now.AddHours(-1);                               // the clock is set back
        foreach (float seconds in new[] { 1f, 7 }) game.Step(seconds);
        XPlayerController.actionBigSave();
        Assert.Equal(["在线时长：120秒", "在线时长：12秒"], reported);
    }

    [Fact]
    public void A_sign_in_lasts_until_midnight()
    {
        Assert.False(XPlayerController.is_signin_today());
        // The sign-in is a bare time stamp while the opening goes through its action; both must
        // hold to 23:59:59 and end one second later.
        Player.signin_last_time = XTime.TimeStamp;
        XPlayerController.actionOnSinginOpened();
        Device.Now = new(2024, 3, 10, 23, 59, 59);
        Assert.True(XPlayerController.is_signin_today() && XPlayerController.is_signin_opened_today());
        game.Step(1);
        Assert.False(XPlayerController.is_signin_today() || XPlayerController.is_signin_opened_today());
    }

    [Fact]
    public void A_gift_code_counts_once_and_only_in_time()
    {
        // A code whose over_time equals the present moment is already late, and one without an
        // over_time has no end.
        Lay(new SCdkeyTable { id = "now", type = 1, over_time = XTime.TimeStamp + 1 },
            new() { id = "late", type = 1, over_time = XTime.TimeStamp }, new() { id = "always" });
        // IsAddCdkey only asks and uses nothing up: -1 is an unknown code, 0 a good one, 1 a used
        // one and 2 a late one. The next line can therefore still redeem the same codes.
        Assert.Equal([-1, 0, 2, 0], new[] { "none", "now", "late", "always" }.Select(id => XPlayerController.IsAddCdkey(id).ret));
        Assert.Equal([0, -1, -1, 0], new[] { "now", "now", "late", "always" }.Select(XPlayerController.actionAddCdKey));
        // Used codes must survive in the saved record, or a restart would let them be redeemed
        // again.
        Restart();
        Assert.Equal(1, XPlayerController.IsAddCdkey("now").ret);
    }
}
