/*
 * Plays the territory map through its screens, as a player would by tapping. The long test goes
 * through a battle, an outpost, the barracks, an attack on an AI country, the hospital and the
 * next day, and each step builds on the troops left by the one before. After the steps that move
 * troops, Army adds them up over all places, so a troop lost or doubled on the way is noticed. The
 * second test gives up a battle and expects everything back.
 */
namespace Convoy.Tests;

public sealed class TerritoryPlayTests : TerritoryMapTest
{
    /// <summary>All of the player's troops, wherever they are.</summary>
    static int Army => Record.freebings.Total() + Record.x4x_pve_bings.Total() + Record.Player!.regionsBingNum.Total()
        + Record.Player.marches.Sum(march => march.bings.Total()) + Record.bases["1"].train_bings.Total() + Record.bases["4"].bings.Total();

    [Fact]
    public void A_player_builds_marches_fights_heals_and_returns_the_next_day()
    {
        PlayerTest.Lay(new S4XOutpostTable { id = 1, poses = "o1,o2" });        // the player sees these without moving the map
        XPlayerController.actionMoney(2000, false);
        XPlayerController.actionTiLi(50, false);
        X4XController.actionAddFreeBing("8", 60);
        TerritoryVisit.Begin();
        foreach (string id in new[] { "1", "4" })
        {
            X4XController.actionActiveBasis(id);
            Open(XBaseUnlockUi.Open(id, null, null), "confirm");
        }

        // An unoccupied region is fought for in a real battle, during which the map's clock is frozen.
        int stamina = Player.tili.GetCur();
        Tap("016/btn", "country_ui_btn", "troop_8/trainGo/decBtn", "okBtn");
        // 39 of the 60 troops set out and 21 stay. Army remains 60 because marching troops are
        // counted, and the march costs 10 stamina.
        Assert.Equal((21, 60, stamina - 10), (Record.freebings["8"], Army, Player.tili.GetCur()));
        Arrive();
        // Taken before the battle, to be compared with the same gap after it.
        long sinceAiGrowth = XTime.TimeStampMs - Record.countries["1"].lastAIAddBingMs;
        Tap("doneBtn");
        Assert.Equal((true, 60), (X4XController.On4XPve, Army));
        new AutoPlayer { FrameSeconds = .05f }.PlayStage();
        SampleBattle.LeaveResult();
        Assert.True(XX4XJieSuanTipUi.self!.ui.win.Active);
        // The battle pushes the AI's last growth along with the clock, so the gap may widen by 8
        // seconds at most, for the time spent outside the fight.
        Assert.InRange(XTime.TimeStampMs - Record.countries["1"].lastAIAddBingMs - sinceAiGrowth, 0, 8000);
        Assert.False(Map.IsOnline);
        // Leaving the result does not lead back to the map, so it has to be entered again before
        // its view can be checked.
        TerritoryVisit.Begin();
        Assert.Equal(("0", "39", 60), (View.RegionDataS["016"].owner, View.RegionViewMsgS["016"].bing_num.Content, Army));
        Assert.True(IsVisible("rank_btn") && XX4xMainUi.instance!.ui.rp_rank.Active);

        // An outpost brings three troops, the barracks ten.
        string outpost = Record.outposts.Keys.MinBy(index => Record.marchTimeSOutpost[index])!;
        Tap($"{outpost}/btn", "country_ui_btn");
        Arrive();
        Tap($"arrive_{outpost}/pop/btn");
        Assert.Equal(63, Army);
        Assert.Equal(Record.outposts.Keys, View.OutpostViewMsgS.Keys);
        Open(XBaseTrainUi.Open("1", null), "confirm");
        Skip(600);
        Open(XBaseTrainUi.Open("1", null), "close");
        // 21 free troops, 3 from the outpost and 10 from the barracks make 34. With the 39 in
        // region 016 that is 73.
        Assert.Equal((34, 73), (Record.freebings["8"], Army));

        // The garrison of an AI country's region costs as many troops, and the hospital brings them back.
        X4XController.actionOccupyRegion("Unoccupied", "2", "015", 6);
        // The occupation was written to the record while the map is open, so the view is told of
        // the new owner here before the region is tapped.
        View.SetRegionOwner("015", "2", true);
        Tap("015/btn", "country_ui_btn", "okBtn");
        Arrive();
        Tap("arrive_015/pop/btn");
        // 25 troops marched: 19 now hold the region and 6, as many as the garrison had, lie in the
        // hospital. The 9 that stayed at home and the 6 healed ones give the 15 free troops below.
        Assert.Equal(("0", 19), (View.RegionDataS["015"].owner, X4XController.actionGetRegionBingNum("015")));
        Assert.Equal((6, 73), (Record.bases["4"].bings["8"], Army));
        Open(XBaseTreatUi.Open("4", null), "confirm");
        Skip(180);
        Open(XBaseTreatUi.Open("4", null), "close");
        Assert.Equal((15, 0, 73), (Record.freebings["8"], Record.bases["4"].bings.Count, Army));

        // Choosing a tab leaves the map. The next day it shows what the AI countries have taken.
        Tap("tabs/store");
        Assert.False(Map.IsOnline);
        int held = AiRegions().Count;
        Skip(20 * 3600);
        // Time alone changes nothing in the record while the map is closed. The AI countries'
        // gains show only after the return.
        Assert.Equal(held, AiRegions().Count);
        // Saving and loading stand in for a new start of the program on the next day.
        X4XController.actionBigSave();
        X4XController.actionLoad4X();
        XMainGame.instance.ToMain(null, false, XMainUi.store);      // the battle tab would open the new day's pop-ups
        TerritoryVisit.Begin();
        Assert.True(AiRegions().Count > held);
        Assert.All(AiRegions(), region => Assert.Equal(X4XController.actionRegionState(region).country_id, View.RegionDataS[region].owner));
        Assert.Equal(15, Record.freebings["8"]);
    }

    [Fact]
    public void Retreating_from_a_battle_of_two_sections_brings_all_troops_home()
    {
        X4XController.actionAddFreeBing("8", 30);
        TerritoryVisit.Begin();
        Tap("015/btn", "country_ui_btn", "okBtn");
        Arrive();
        Tap("doneBtn");
        // Waits until the fight is on screen and running, because a section can only be skipped
        // from there.
        new AutoPlayer().PlayUntil(() => XMainFightUi.instance != null && !XGame.instance!.isOver, 60);
        SampleBattle.SkipSection();
        Assert.Equal(42, Record.x4x_pve_section);
        SampleBattle.GiveUp();
        Assert.True(XX4XJieSuanTipUi.self!.ui.lose.Active);
        TerritoryVisit.Begin();
        // No troop is lost by giving up, not even from the second section, and the queue is free
        // for another march.
        Assert.Equal((30, 0, true), (Record.freebings["8"], Map.GetNewRank(), Record.queues[0].IsIdle));
    }

    /// <summary>
    /// Read from the record and not from the view, so that the two can be compared.
    /// </summary>
    static List<string> AiRegions() => [.. Record.countries.Values.Where(country => !country.IsPlayer).SelectMany(country => country.regions)];

    /// <summary>
    /// Moves the clock to the arrival of the march in the first queue, turning milliseconds into
    /// seconds. A march must be under way there.
    /// </summary>
    void Arrive() => Skip((X4XController.actionGetQueueArriveTime(Record.queues[0]) - XTime.TimeStampMs) / 1000.0);

    /// <summary>
    /// Half a second of frames lets the screen settle before the button is tapped. A screen that
    /// refused to open is null and fails the test at once.
    /// </summary>
    void Open(Node? screen, string button)
    {
        Assert.NotNull(screen);
        game.Run(.5f);
        Tap(button);
    }
}
