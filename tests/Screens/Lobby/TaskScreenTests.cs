/*
 * Tests the task screen: claiming daily tasks, doubling them by advert, the end of a week and the
 * scrolling list. XTaskManager holds the states, and the tests finish tasks there directly instead
 * of playing. A task goes from DOING to FIN and, once its reward is taken, to GETTED, which
 * Claimed counts. Most checks compare these states and the player's diamonds with the rows on the
 * screen.
 */
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Tests;

public sealed class TaskScreenTests : LobbyTest
{
    static XTaskManager Tasks => XTaskManager.instance;
    static int Claimed => Tasks.get_randsome_states(tag_daily)!.Values.Count(state => state == TASKSTATE.GETTED);

    /// <summary>Opens the screen with two finished daily tasks, worth 10 diamonds each. Returns the first row.</summary>
    TaskItemUi OpenWithTwoFinished()
    {
        Enter();
        Player.diamond = 0;
        // ToArray copies the two ids first, so finishing a task cannot disturb the list that is
        // being read.
        foreach (string id in Tasks.get_randsome_tasks(tag_daily, false)!.Take(2).ToArray()) Tasks.liji_fin_task_randsome(tag_daily, id);
        TapAndWait("task_btn");
        return Scenes.FindAll<TaskItemUi>()[0];
    }

    [Fact]
    public void One_claim_takes_all_finished_tasks_of_the_tab_once()
    {
        var row = OpenWithTwoFinished();
        row.lingqu_btn.Click();
        // The second click comes before any frame has run. The sum stays at 2 × 10 = 20 diamonds,
        // and both tasks count as claimed.
        row.lingqu_btn.Click();
        game.Run(3);
        Assert.Equal((20, 2), (Player.diamond, Claimed));
        // The two claimed rows have moved to the end of the five.
        Assert.Equal([false, false, false, true, true], Scenes.FindAll<TaskItemUi>().Select(item => item.getted_go.Active));
        TapAndWait("task_ui/back_btn");
        Assert.False(XUIManager.IsAnyPopUpOn());
    }

    [Fact]
    public void A_double_claim_needs_the_whole_advert_and_survives_midnight()
    {
        var row = OpenWithTwoFinished();
        row.dou_lingqu_btn.Click();
        GiveUpAdvert();
        // An advert that is given up pays nothing, claims nothing and leaves the button ready for
        // another try.
        Assert.Equal((0, 0, true), (Player.diamond, Claimed, row.dou_lingqu_btn.Interactable));

        row.dou_lingqu_btn.Click();
        // Midnight passes during the advert, when the daily tasks change. The claim still pays for
        // the old ones: 2 tasks × 10 diamonds × 2 = 40.
        Device.Now += TimeSpan.FromDays(1);
        WatchAdvert();
        Assert.Equal(40, Player.diamond);
    }

    [Theory]
    [InlineData(true)]                                                      // the weekly tab is open at midnight
    [InlineData(false)]                                                     // the next start is on Monday
    public void Five_finished_days_pay_only_in_their_own_week(bool isOpen)
    {
        static TASKSTATE FiveDays() => Tasks.get_randsome_states(tag_weekly)!["0_10"];
        Enter();
        string[] day = [.. Tasks.get_randsome_states(tag_daily)!.Keys];
        // The daily tasks are first finished and then claimed in a second loop over the ids copied
        // above.
        foreach (string id in day) Tasks.liji_fin_task_randsome(tag_daily, id);
        foreach (string id in day) Tasks.dofin_task_randsome(tag_daily, id);
        TapAndWait("task_btn");
        TapAndWait("zhouchang_tog");
        // A Sunday, two seconds before midnight. The run of one second stays within the week, so
        // the weekly task is still FIN.
        Device.Now = new(2024, 3, 17, 23, 59, 58);
        game.Run(1);
        Assert.Equal((true, TASKSTATE.FIN), (Tasks.GetDailyFinCount() >= 5, FiveDays()));

        // With the screen open, three seconds carry the game over midnight. Otherwise the clock
        // jumps to Monday and Init does the work of a new start. Either way the unclaimed reward
        // lapses.
        if (isOpen) game.Run(3);
        else
        {
            Device.Now = Device.Now.AddDays(1);
            Tasks.Init();
        }
        Assert.Equal((0, TASKSTATE.DOING), (Tasks.GetDailyFinCount(), FiveDays()));
    }

    [Fact]
    public void The_long_list_scrolls_to_its_last_task_and_begins_at_the_top_after_a_change_of_tab()
    {
        OpenWithTwoFinished();
        static IEnumerable<string> Shown() => Scenes.FindAll<XTaskItemUi>().Select(item => item.task_id);
        TapAndWait("lichengbei_tog");
        string[] ids = [.. XTaskUi.instance!.task_idS!];
        // The list creates rows only for what is near the view, so the last id has no row before
        // the drag.
        Assert.DoesNotContain(ids[^1], Shown());
        game.Drag("scroll_go", 0, 700, frames: 3);
        game.Run(3);
        Assert.Contains(ids[^1], Shown());

        TapAndWait("zhouchang_tog");
        // Both sides are sorted because the rows may stand in another order than the manager's
        // list.
        Assert.Equal(Tasks.get_randsome_tasks(tag_weekly, true)!.Order(), Shown().Order());
    }

    [Fact]
    public void The_bar_leads_to_the_store_and_takes_the_screen_away()
    {
        Enter(SamplePlayer.Late);
        TapAndWait("task_btn");
        TapAndWait("task_ui/property_ui/moneyGo/moneyBtn");
        // The money button in the bar must close the task screen and also leave the battle tab
        // beneath it.
        Assert.True(XTaskUi.instance == null && XMainStartUi.instance == null);
    }
}
