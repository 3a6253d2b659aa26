/*
 * Checks the player-versus-player mode: rank ladder, seasons, opponents, ranking list and its
 * separate line-up. The constructor lays two troops and five ranks before loading, and keeps the
 * loaded record in pvp, which the XPvpController actions then change. Tests lay opponents with
 * Enemies, which names them e0, e1 and so on in the order of their points. A new record starts
 * with 950 points at rank 1, and most expected numbers follow from that.
 */
namespace Convoy.Tests;

public sealed class PvpTests : PlayerTest
{
    readonly XPvp pvp;

    public PvpTests()
    {
        Lay(new SBingZhongTable { id = "21", type = 1 }, new SBingZhongTable { id = "8", type = 1 });
        // The ranks 1 to 5 begin at 0, 500, 1000, 2000 and 4000 points.
        Lay([.. new[] { 0, 500, 1000, 2000, 4000 }.Select((point, i) => new SPvpLvTable { lv = i + 1, point = point })]);
        Begin();
        pvp = Data.pvp!;
    }

    static void Enemies(params int[] points) => Lay([.. points.Select((point, i) => new SPvpEnemyTable { id = $"e{i}", point = point })]);

    [Fact]
    public void The_record_keeps_all_its_fields()
    {
        Restart();
        Assert.Equal("1|950|||1725552000|1728057600|0||||||0", Saved("pvp"));
        string full = "3|1200|2,3|1,0|10|20|1|0,1|21,|e1|e2,e1|1,0|1";
        // The opponents are laid before the record is loaded, because it names e1 and e2.
        Enemies(900, 1000, 1100);
        XSave.instance.SetString("pvp", full);
        Begin();
        // Restart writes the record that was read and loads it again, so the comparison covers
        // reading and writing of all thirteen fields, including a slot whose troop is empty.
        Restart();
        Assert.Equal(full, Saved("pvp"));
    }

    [Fact]
    public void Ranks_rise_one_by_one_and_fall_with_the_points()
    {
        Assert.Equal(0, XPvpController.actionLvUp());
        Assert.Equal(-1, XPvpController.actionLvUp());                       // 950 of 1000 points
        XPvpController.actionGettedAward(2);
        // 950 + 1500 gives 2450 points, which passes 1000 and 2000 at once: the update lifts the
        // rank from 2 to 4 and adds an uncollected award for both 3 and 4.
        XPvpController.actionAddPoint(1500);
        XPvpController.actionUpdataPoint();
        Assert.Equal(4, pvp.lv);
        Assert.Equal(-1, XPvpController.actionLvUp());
        Assert.Equal("2,3,4|1,0,0", XStrDict.WriteKv(pvp.dan_award));
        // Points stop at zero, and the rank falls back to 1 with them.
        XPvpController.actionAddPoint(-9999);
        XPvpController.actionUpdataPoint();
        Assert.Equal((0, 1), (pvp.point, pvp.lv));
    }

    [Theory]
    [InlineData(980, 950, 2, "2|0")]
    [InlineData(5000, 2000, 4, "2,3,4|0,0,0")]
    public void A_season_ends_after_thirty_days(int before, int after, int rank, string awards)
    {
        XPvpController.actionOnFirstPvp();
        Assert.Equal(30 * XTime.one_day, pvp.season_end_dt - pvp.season_begin_dt);
        Assert.Equal(-1, XPvpController.actionUpdateSeason().ret);

        // Climbs as far as the points allow and collects each award on the way, so the zeros
        // expected later can only come from the season's end.
        XPvpController.actionAddPoint(before - pvp.point);
        while (XPvpController.actionLvUp() == 0) XPvpController.actionGettedAward(pvp.lv);
        int last = pvp.lv, end = pvp.season_end_dt;
        Device.Now = Device.Now.AddDays(70);
        Assert.Equal(new(0, last), XPvpController.actionUpdateSeason());
        // The new season begins where the old one ended and not at the present time. 5000 points
        // at rank 5 become 2000 at rank 4, and awards up to that rank can be collected again.
        Assert.Equal((after, rank, end, awards), (pvp.point, pvp.lv, pvp.season_begin_dt, XStrDict.WriteKv(pvp.dan_award)));
        Assert.Equal(0, XPvpController.actionUpdateSeason().ret);            // two seasons were missed
        Assert.Equal(-1, XPvpController.actionUpdateSeason().ret);
    }

    [Fact]
    public void Three_opponents_are_drawn_from_their_bands()
    {
        Enemies(1050, 1120, 900, 5000, 0);
        // The call answers -1 although three opponents stand in the record afterwards, so this
        // code doesn't mean that none were found.
        Assert.Equal(-1, XPvpController.actionMatchEnmeys(false).ret);
        Assert.Equal(3, pvp.fight_enmeys.Count);
        // The strongest comes first: 1120, 1050 and 900 against the player's 950.
        Assert.Equal(["e1", "e0", "e2"], pvp.fight_enmeys.Keys);             // each band has one, or one more that is taken

        Assert.Equal(0, XPvpController.actionPickEnemy("e1"));
        Assert.Equal(-1, XPvpController.actionPickEnemy("e1"));
        Assert.Equal(4, Data.player!.ticket.GetCur());
        XPvpController.actionPvpOver();
        // With two opponents still to be fought, matching keeps the same three and only the
        // finished one is marked 1.
        Assert.Equal((0, ""), (XPvpController.actionMatchEnmeys(false).ret, pvp.fight_enmey_id));
        Assert.Equal("e1,e0,e2|1,0,0", XStrDict.WriteKv(pvp.fight_enmeys));

        foreach (string id in new[] { "e0", "e2" })
        {
            XPvpController.actionPickEnemy(id);
            XPvpController.actionPvpOver();
        }
        XPvpController.actionMatchEnmeys(false);
        // Once all three have been fought, matching draws again and nobody is marked.
        Assert.Equal([0, 0, 0], pvp.fight_enmeys.Values);
        Data.player.ticket.Dec(9);
        Assert.Equal(-1, XPvpController.actionPickEnemy("e3"));
    }

    [Theory]
    [InlineData(new[] { 3000, 40 }, 2)]
    [InlineData(new int[0], 0)]
    public void Bands_widen_until_they_hold_an_opponent_and_a_short_list_ends_the_search(int[] points, int found)
    {
        Enemies(points);
        XPvpController.actionMatchEnmeys(true);
        Assert.Equal(found, pvp.fight_enmeys.Count);
    }

    [Fact]
    public void A_band_widens_by_fifty_then_a_hundred_more()
    {
        List<SPvpEnemyTable> rows = [new() { id = "far", point = 151 }, new() { id = "near", point = 150 }];
        // The band from -10 to 0 holds nobody; widened by 50 it ends at 50, by another 100 at 150,
        // which takes in near but not far. The draw is random, so it is repeated.
        for (int i = 0; i < 20; i++) Assert.Equal("near", XPvpController.actionRandomMatchEnmey(rows, -10, 0, []));
    }

    /// <summary>
    /// Opponents level with the player stand behind him, so ten better ones put him at 11. With
    /// fifty better ones he is off the list, and with three better and nobody behind he gets no
    /// place either.
    /// </summary>
    [Theory]
    [InlineData(10, 60, 11, 50)]
    [InlineData(50, 60, 0, 50)]
    [InlineData(49, 60, 50, 50)]
    [InlineData(3, 3, 0, 3)]
    public void The_ranking_shows_fifty(int better, int all, int place, int shown)
    {
        Enemies([.. Enumerable.Range(0, all).Select(i => i < better ? 951 + i : 950)]);
        var ranks = XPvpController.actionGetRankS();
        Assert.Equal((0, place, shown), (ranks.ret, ranks.player_rank, ranks.rank_ids.Count));
        // Place 0 means not listed, which matches the -1 of IndexOf.
        Assert.Equal(place - 1, ranks.rank_ids.IndexOf(XGameConsts.k_pvp_player_id));
    }

    [Fact]
    public void The_main_line_up_is_used_until_the_first_edit()
    {
        Assert.Equal("0|21", XStrDict.WriteKv(Data.GetPvpShangZhenBingS()));
        Assert.Equal(-1, XPvpController.actionXieXia(0));
        // The first placement starts from the main line-up, so troop 21 stays in slot 0 beside the
        // new one; before it there is nothing of its own to take away.
        Assert.Equal(0, XPvpController.actionShangZhen(3, "8"));
        Assert.Equal("0,3|21,8", XStrDict.WriteKv(Data.GetPvpShangZhenBingS()));
        Assert.Equal(0, XPvpController.actionXieXia(0));
        Assert.Equal("3|8", XStrDict.WriteKv(Data.GetPvpShangZhenBingS()));
        // The last troop can't be removed, so the line-up never becomes empty this way.
        Assert.Equal(-1, XPvpController.actionXieXia(3));
    }
}
