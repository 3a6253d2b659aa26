/*
 * Checks that the second half of a hasty double click does not press a button that has just
 * appeared under the finger. A click soon after another and close to it is swallowed when the
 * first one changed the screen, while a later or more distant one goes through. The tests cover
 * the sign-in, the page of a troop and the zombie lobby. Buttons in battle must count each click,
 * however quick.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class DoubleClickTests : IDisposable
{
    readonly TestGame game = TestGame.Enter();

    static XDataMgr Data => XDataMgr.instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The same spot is blocked at .35 seconds and free at .55. Twelve units aside still counts as
    /// the same spot, sixty does not.
    /// </summary>
    [Theory]
    [InlineData(.05f, 0, false)]
    [InlineData(.35f, 12, false)]                                   // a slow and unsteady hand
    [InlineData(.55f, 0, true)]
    [InlineData(.05f, 60, true)]
    public void The_sign_in_uncovers_the_start_button_only_for_a_click_that_comes_later_or_elsewhere(float pause, float moved, bool starts)
    {
        XQianDaoUi.Open(null);
        game.Run(1);
        // The point is taken while the button is still there, because the first click closes the
        // sign-in and uncovers the start button.
        var claim = UiLocator.PressPoint("qiandan");
        game.Click(claim, pause);
        game.Click(claim + new Vector2(moved, 0), 1);
        Assert.Equal((true, starts), (XPlayerController.is_signin_today(), XMainFightUi.instance != null));
    }

    [Fact]
    public void A_player_who_keeps_clicking_gets_through_after_half_a_second()
    {
        XQianDaoUi.Open(null);
        game.Run(1);
        var claim = UiLocator.PressPoint("qiandan");
        // These clicks are all held back, yet they must not prolong the wait, or the next one
        // would not get through either.
        for (int i = 0; i < 4; i++) game.Click(claim);
        Assert.True(XMainFightUi.instance == null);
        game.Click(claim);
        Assert.True(XMainFightUi.instance != null);
    }

    [Fact]
    public void A_troop_card_opens_its_page_and_buys_no_talent()
    {
        SamplePlayer.Late.Enter();
        // Plenty of all three stones, so that a talent left unbought is due to the blocked click
        // and not to a lack of means.
        XTalentController.actionTalentStone(1000);
        XTalentController.actionTalentStone2(1000);
        XTalentController.actionTalentStone3(1000);
        XMainUi.Show(XMainUi.bingzhong);
        game.Run(1);
        var troops = XArmyBingUi.self!;
        troops.OpenBing(XStaticIdS.k_obj_id_bu_man);
        game.Run(1);
        // The place of the unlock button is found while the page is open. Back in the list the
        // same point lies on a troop card, so the first click there opens the page and the second
        // would hit the button.
        var unlock = Hand.Reach(XGuide.instance.getClickKeyTrans("天赋-Unlock"))!.Value;
        XArmyUi.self!.ShowBing();
        game.Run(1);

        game.Click(unlock, .3f);
        game.Click(unlock);
        Assert.True(troops.IsBingZhongInfoUI());
        Assert.Empty(Data.GetBing(troops.CurBingId)!.activedTalents);
        // After this pause the same click is taken as intended and buys one talent.
        game.Run(.5f);
        game.Click(unlock);
        Assert.Single(Data.GetBing(troops.CurBingId)!.activedTalents);
    }

    [Fact]
    public void The_zombie_start_button_leads_to_the_line_up_and_no_further()
    {
        SamplePlayer.Late.Enter();
        SampleZombieRun.OpenLobby();
        var start = UiLocator.PressPoint("playBtn");
        game.Click(start);
        game.Click(start, 2);
        // The second click must not press what the line-up screen shows at the same place, which
        // would start the battle.
        Assert.True(XZombieMatchUi.self != null && XGameZombie.instance == null);
    }

    [Fact]
    public void Every_quick_click_on_a_troop_button_counts()
    {
        SampleBattle.Start();
        var button = XMainFightUi.instance!.TroopButtons[0].Node.Need<BingZhongUi>().click_btn;
        int clicks = 0;
        // Counts in a handler of its own, so the result does not depend on whether a troop can be
        // sent.
        button.Clicked += () => clicks++;
        var point = Hand.Reach(button.Node)!.Value;
        for (int i = 0; i < 10; i++) game.Click(point, .05f);
        Assert.Equal(10, clicks);
    }
}
