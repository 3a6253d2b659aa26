/*
 * Checks the rules of the territory war by calling the controller's actions directly, without a
 * screen. The base class provides five regions in a row, country "7" with 30 troops and travel
 * times of 100 s per step. A test sets up garrisons or stocks, creates marches, moves the clock
 * with Pass and then calls the action that handles what is due. Results are compared as short
 * texts from State and Text, or as sums that also count troops on the march.
 */
using static Convoy.Game.X4XController;

namespace Convoy.Tests;

public sealed class TerritoryWarTests : TerritoryRulesTest
{
    /// <summary>
    /// Starts at the country's main region and takes 100 s, whatever the distance. A refused march
    /// gives null.
    /// </summary>
    static X4XMarch? March(string country, string to, OrderedMap<string, int> troops) =>
        actionCreateMarch(country, Map.countries[country].mainRegion, to, XTime.TimeStampMs, 100_000, troops, true).march;

    /// <summary>
    /// An unoccupied region has an empty owner, so region 3 with its 10 troops reads ":10".
    /// </summary>
    static string State(string region) => $"{actionRegionState(region).country_id}:{actionGetRegionBingNum(region)}";

    /// <summary>
    /// Equal numbers don't take a region. Against the unoccupied one the 10 troops come back, 30 in
    /// all; against the player both sides lose 10, leaving "0:0" and 20 at home. With 14 against
    /// 10, 4 stay in the region and 30 - 14 = 16 at home.
    /// </summary>
    [Theory]
    [InlineData(null, 10, ":10", 30)]                               // an attack on an unoccupied region that fails costs nothing
    [InlineData(null, 11, "7:1", 19)]
    [InlineData(10, 10, "0:0", 20)]
    [InlineData(10, 14, "7:4", 16)]
    public void An_AI_march_needs_more_troops_than_the_garrison(int? playerGarrison, int troops, string region, int atHome)
    {
        if (playerGarrison is { } garrison) actionOccupyRegion("Unoccupied", "0", "3", garrison);
        March("7", "3", new() { ["8"] = troops });
        Pass(99);
        actionCheckMarchS(0);
        Assert.Single(Ai.marches);
        Pass(1);
        actionCheckMarchS(0);
        Assert.Equal((region, atHome, 0), (State("3"), Ai.MainRegionBingNum, Ai.marches.Count));
    }

    /// <summary>
    /// Losses are taken from the troop types in turn, and the hospital has room for 3. Losing 4 of
    /// 13 gives 8, 10, 8, 10, of which the first three find a bed: "8:2 10:1". At 13 against 13 the
    /// defender keeps the region with 0 troops.
    /// </summary>
    [Theory]
    [InlineData(4, true, "0:9", "8:2 10:1")]
    [InlineData(2, true, "0:11", "8:1 10:1")]
    [InlineData(13, true, "7:0", "8:2 10:1")]
    [InlineData(4, false, "0:9", "")]
    public void The_players_losses_fill_the_hospital_in_turn(int garrison, bool hasHospital, string region, string wounded)
    {
        if (hasHospital) Build("4");
        actionOccupyRegion("Unoccupied", "7", "3", garrison);
        var result = acitonDoPvpPlayer(March("0", "3", new() { ["8"] = 10, ["10"] = 3 })!);
        Assert.Equal((region[0] == '0', region), (result.is_win, State("3")));
        Assert.Equal((wounded, wounded), (Text(result.bings_hurt_add), Text(Map.bases["4"].bings)));
        Assert.Empty(Map.Player!.marches);
    }

    [Fact]
    public void A_second_march_to_one_target_is_refused_and_takes_no_troops()
    {
        actionAddFreeBing("8", 10);
        Restart();                                                  // the player's garrison is now a separate copy of the free troops
        Assert.NotNull(March("0", "2", new() { ["8"] = 4 }));
        Assert.Null(March("0", "2", new() { ["8"] = 4 }));
        // 10 - 4 = 6 must show in both places, since the two copies no longer change together by
        // themselves.
        Assert.Equal((6, "0:6"), (acitonGetFreeBingAllNum(), State("1")));
    }

    [Fact]
    public void Marches_are_sped_up_by_an_advert_and_by_the_march_rate()
    {
        var march = March("0", "2", [])!;
        actionMarchSpeedUp(march.ID, .5f);
        foreach (float bad in new[] { 0, -1, float.NaN, float.PositiveInfinity }) Assert.Equal(-1, gmSetMarchRate(bad));
        Assert.Equal(0, gmSetMarchRate(4));
        // 100 s are halved to 50 s, and rate 4 makes that 12.5 s. The plain way from "1" to "2"
        // becomes 25 s, and an unknown target gives -1.
        Assert.Equal((12_500, 25_000, -1), (march.arriveTimeMs - XTime.TimeStampMs, GetMarchTime("1", "2"), GetMarchTime("1", "9")));
        // A share above 1 ends the march now and does not put its arrival into the past.
        actionMarchSpeedUp(march.ID, 2);
        Assert.Equal(XTime.TimeStampMs, march.arriveTimeMs);
    }

    /// <summary>
    /// An owned region gets its garrison of 10 first and then 67 % of the rest: 10 + 13 of 20 = 23.
    /// A stock of 8 is proposed whole. Without ownership it is 67 % of 30, which gives 20.
    /// </summary>
    [Theory]
    [InlineData(true, 30, 23)]
    [InlineData(true, 8, 8)]
    [InlineData(false, 30, 20)]
    public void The_proposed_deployment_covers_the_garrison_and_adds_a_share(bool isOwned, int stock, int proposed)
    {
        actionAddFreeBing("8", stock);
        Assert.Equal(proposed, GetPlayerBingNumCanUse(isOwned, 10, 67)["8"]);
    }

    [Theory]
    [InlineData(60, "4", 30)]
    [InlineData(30, "3", 15)]                                       // region 4 is nearer, but too strong
    [InlineData(5, "4", 2)]                                         // all are too strong; 2.5 is rounded to the even number
    public void The_AI_marches_on_the_nearest_region_that_it_can_take(int stock, string target, int troops)
    {
        Ai.MainRegionBings["8"] = stock;
        Assert.Equal(0, actionAIMarch("7", 50, XTime.TimeStampMs, true, true));
        Assert.Equal((target, troops, stock - troops), (Ai.marches[0].to, Ai.marches[0].bings["8"], Ai.MainRegionBingNum));
    }

    [Fact]
    public void Online_growth_restarts_its_clock_and_the_catch_up_keeps_the_remainder()
    {
        Pass(190);
        actionAIBackOnline();
        // 190 s hold three growth periods of 60 s, each worth 32 troops, and the remaining 10 s
        // stay on the clock.
        Assert.Equal((30 + 96, 10_000), (Ai.MainRegionBingNum, XTime.TimeStampMs - Ai.lastAIAddBingMs));
        Pass(55);
        acitonUpdateAIOnline();
        // 10 + 55 = 65 s allow one more growth. Online the clock is set to now, so the extra 5 s
        // are dropped.
        Assert.Equal((30 + 128, XTime.TimeStampMs), (Ai.MainRegionBingNum + Ai.marches.Single().bings.Total(), Ai.lastAIAddBingMs));
        Pass(101);
        acitonUpdateAIOnline();
        Assert.Single(Ai.marches);                                  // its limit
    }

    [Fact]
    public void The_catch_up_replays_eight_hours_and_ends_when_nothing_is_left_to_take()
    {
        Pass(20 * 3600);
        actionAIBackOnline();
        // Region "1", the player's main city, is not taken, so the replay stops at four regions.
        Assert.Equal(["5", "4", "3", "2"], Ai.regions);
        // The 8 hours start at the first decision, which comes after one hour of growth.
        Assert.Equal(30 + 9 * 60 * 32 - 20 - 10 - 10, Ai.MainRegionBingNum + Ai.regionsBingNum.Total());
        Assert.Equal("0:0 7:3", Text(GetCountriesRankPoints()));
    }

    [Fact]
    public void A_decision_from_before_the_last_growth_removes_no_troops()
    {
        // The decision falls due 3600 s after the last one, half an hour before the latest growth.
        // That negative span must not shrink the stock; the 10 troops missing are the price of
        // region 3.
        Ai.lastAIActionMs -= 5400_000;
        actionAIBackOnline();
        Assert.Equal(30 - 10, Ai.MainRegionBingNum + Ai.regionsBingNum.Total());
    }

    [Fact]
    public void Outposts_need_a_barracks_and_a_free_position_and_are_fetched_once()
    {
        foreach (string index in new[] { "a", "b", "c" }) Map.outpostPoses[index] = default;
        actionInitFreePlayerOutpostPoses();
        Assert.Equal("", actionUpdateCreateNewOutpost());
        Build("1");
        actionCreateNewOutpostBackOnline();
        // The clock stands 900 s into the eight hours, 7 h 45 min ago, once the three positions
        // are full.
        Assert.Equal((3, 8 * 3600_000 - 900_000), (Map.outposts.Count, XTime.TimeStampMs - Map.lastOutpostAddTimeMs));

        var march = actionCreateOutpostMarch("b", 0, 1).march!;
        Assert.Equal(-1, actionCreateOutpostMarch("b", 0, 1).ret);
        Assert.Equal([new(0, 3), new(-1, 0)], new[] { actionDoOutpostArrive(march), actionDoOutpostArrive(march) });
        Assert.Equal(("8:3 10:0 22:0", "b"), (Text(Map.freebings), actionUpdateCreateNewOutpost()));
    }

    [Fact]
    public void Temporary_queues_expire_once_they_are_idle()
    {
        Assert.Equal([0, 0, -1], new[] { actionCreateQueue(), actionCreateQueue(), actionCreateQueue() });
        var busy = Map.queues[2];
        Assert.Equal(-1, actionRemoveQueue(busy));
        actionQueueGoGoGo(busy, "0_1_a_1", "a", XStaticIdS.k_4x_queue_type_outpost);
        Pass(1800);
        actionUpdateQueue();
        // Both temporary queues are past their 1800 s, but the busy one has to stay for its march.
        Assert.Equal([Map.queues[0], busy], Map.queues);
        actionQueueArrive("0_1_a_1");
        actionUpdateQueue();
        Assert.True(busy.IsIdle);
        actionUpdateQueue();
        Assert.Equal(1, Assert.Single(Map.queues).isdefault);
    }
}
