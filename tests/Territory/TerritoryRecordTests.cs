/*
 * Checks the territory record, which is saved under "4x" as one text with its fields separated by
 * "|". Load stores such a text, forgets the data in memory and begins anew, so the tests see what
 * a start of the program would make of it. Most begin from k_full, often with one part damaged by
 * Replace. The rest follow the troops and the times of a battle that is interrupted, won or lost.
 */
namespace Convoy.Tests;

public sealed class TerritoryRecordTests : PlayerTest
{
    const string k_fresh =
        "4|0|0|1|0|0|||||||0|0|2|0|0|||||||0|0|3|0|0|||||||0|0|4|0|0|||||||||0|0|0|1|0|1||||0|0|0|0||||0|0||0|0||||||||||0|0|1";

    /// <summary>A player with two barracks, a neighbour who marches, an outpost, and a battle in its second section.</summary>
    internal const string k_full =
        "4|1|1|1|3|1|21|1700000000|||21|5|0|1|2|1|0|||||||0|0|3|0|0|||||||1|1|4|1|0|||8|2|||21,8|40,2|" +
        "2|0|001|21|3|001,002|002|9|1|0|001|005|1710057700000|21|4|1|0|001|p1|1710057800000|0|0|" +
        "7|004|8|30|004|||1|7|004|002|1710057650000|8|6|0|1710057000000|1710056000000|" +
        "1|p2|21|12|1710050000000|2|1|1|005|0_001_005_0||0|0|0|0||||0|1710059000|1710057590000|" +
        "12|006|21,8|10,1|300|900|24|2|400|21|3|50|5|True|i1|2|7|3|1|1|2.5";

    public TerritoryRecordTests()
    {
        // The battle for region 006 has two sections: 11 leads to 12, and 12 leads nowhere. The
        // battle saved in k_full stands in section 12.
        Lay(new S4XRegionTable { id = "006", section = 11 });
        Lay(new S4XSectionTable { id = 11, next = 12 }, new() { id = 12 });
    }

    static X4X Map => Data.x4x!;

    static void Load(string text)
    {
        // The text must be stored before the data is cleared, because Begin reads it from the
        // save.
        XSave.instance.SetString("4x", text);
        Data.Clear();
        Begin();
    }

    [Fact]
    public void The_record_keeps_all_its_fields()
    {
        Begin();
        X4XController.actionBigSave();
        // The number of fields is checked as well, since fields are told apart only by their
        // position and a new one would shift those behind it.
        Assert.Equal((k_fresh, 80), (Saved("4x"), Saved("4x").Split('|').Length));
        LayConvoy();
        Load(k_full);
        Assert.Equal((1, 0), (Map.bases["2"].isunlock, Map.bases["2"].isactive));
        Assert.Equal(("0_001_005_0", ""), (Map.queues[0].ID, Map.queues[1].ID));
        Restart();
        // Loading and saving again must give the same text, so no field is lost, moved or rounded.
        Assert.Equal(k_full, Saved("4x"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("x")]
    [InlineData("0|||0|0|0|0|0|0|||||0|0||0|0||||||||||0|0|-2")]             // no base, no queue, a rate that no march would end with
    [InlineData("4|0|0|1|0|0|||||||0|0|2")]
    public void Missing_parts_of_a_damaged_record_are_restored(string text)
    {
        Load(text);
        // Whatever was lost, the four bases, one queue and a march rate of 1 are there after
        // loading. A rate of -2 is replaced too.
        Assert.Equal(("1234", 1, 1f), (string.Concat(Map.bases.Keys.Order()), Map.queues.Count, Map.gm_march_rate));
    }

    [Fact]
    public void Damaged_numbers_and_lost_marches_do_not_block_the_map()
    {
        // The list of ids and the list of counts belong together by position. Counts are held
        // between 0 and 1000000. The queue now names a march that does not exist, and the next
        // update frees it instead of waiting for it.
        Load(k_full.Replace("21,8|40,2", "21,8|-1,2147483647").Replace("|0_001_005_0|", "|nobody|"));
        Assert.Equal("21,8|0,1000000", XStrDict.WriteKv(Map.freebings));
        X4XController.actionUpdateQueue();
        Assert.True(Map.queues[0].IsIdle);

        // A march whose country is unknown is dropped, while the country it was listed under
        // stays.
        Load(k_full.Replace("|1|7|004|002|", "|1|nobody|004|002|"));
        Assert.Empty(Map.countries["7"].marches);

        // Without the player's own country "0" the list is given up as a whole, country 7
        // included.
        Load(k_full.Replace("2|0|001|21|3|", "2|nobody|001|21|3|"));
        Assert.Empty(Map.countries);
    }

    [Fact]
    public void Troops_are_counted_where_they_stand()
    {
        Load(k_full);
        var (player, other) = (Map.countries["0"], Map.countries["7"]);
        OrderedMap<string, int> troops = new() { ["8"] = 5, ["9"] = 1 };
        // In the player's main region 001 the free troops are counted, 40 + 2. Region 002 has its
        // own number, and 003 has none yet.
        Assert.Equal((42, 9, 0), (player.RegionBingNum("001"), player.RegionBingNum("002"), player.RegionBingNum("003")));
        // For the player this adds nothing: the sum stays 42, and the removal below takes 8 from 2
        // to -3. Type 9 is not among the free troops and is not entered.
        player.AddMainRegionBingS(troops);
        player.AddBingNum("003", troops);
        Assert.Equal((42, 6), (player.MainRegionBingNum, player.RegionBingNum("003")));
        player.RemoveBingNum("001", troops);
        player.RemoveBingNum("002", troops);
        player.RemoveBingNum("005", troops);
        // Region 002 falls from 9 to 3 and 003 holds the 6 added. Taking troops from 005, which
        // has no number, creates no entry.
        Assert.Equal("21,8|40,-3 002,003|3,6", XStrDict.WriteKv(Map.freebings) + " " + XStrDict.WriteKv(player.regionsBingNum));
        other.AddMainRegionBingS(troops);
        // An AI country does add to its main region: 30 + 5 of type 8, and type 9 is new.
        Assert.Equal("8,9|35,1", XStrDict.WriteKv(other.MainRegionBings));
    }

    /// <summary>
    /// After 299 seconds the battle can go on, and its start, the AI's last action and the march
    /// are moved on by 299000 milliseconds, but the outpost march is not. At 300 the battle is
    /// dropped, the times stay, and its troops come home: 40 + 10 and 2 + 1.
    /// </summary>
    [Theory]
    [InlineData(299, "006 1710057889000 1710057299000 1710057999000 1710057800000 40 2")]
    [InlineData(300, " 0 1710057000000 1710057700000 1710057800000 50 3")]
    public void A_battle_waits_five_minutes_for_the_next_start(int seconds, string state)
    {
        Load(k_full);
        Device.Now = DateTime.UnixEpoch.AddMilliseconds(Map.x4x_pve_start_time_ms).AddSeconds(seconds);
        Assert.Equal(0, X4XController.actionBackOnline());
        var player = Map.countries["0"];
        Assert.Equal(state, $"{Map.x4x_pve_region} {Map.x4x_pve_start_time_ms} {Map.countries["7"].lastAIActionMs} "
            + $"{player.marches[0].arriveTimeMs} {player.marchOutposts[0].arriveTimeMs} {Map.freebings["21"]} {Map.freebings["8"]}");
    }

    [Fact]
    public void A_frame_of_battle_holds_the_map_back_by_whole_milliseconds()
    {
        Begin();
        // Without a battle nothing is held back, and the answer is false.
        Assert.False(X4XController.actionCheckMarchOnPause(1));
        Load(k_full);
        // 16.6 milliseconds move the times by 16, and the fraction is dropped.
        Assert.True(X4XController.actionCheckMarchOnPause(.0166f));
        Assert.Equal((1710057700016, 1710057590016), (Map.countries["0"].marches[0].arriveTimeMs, Map.x4x_pve_start_time_ms));
    }

    [Fact]
    public void A_region_is_won_section_by_section()
    {
        Load(k_full);
        X4XController.actionResetPveData(true);
        Assert.Equal(-1, X4XController.actionDoPvePlayer("009", []));        // no such region
        // These ten troops are the ones that hold the region at the end of the test.
        Assert.Equal(0, X4XController.actionDoPvePlayer("006", new() { ["21"] = 7, ["8"] = 3 }));
        X4XController.actionSelectRogue(true);
        Assert.Equal(new(0, false), X4XController.actionIsFinalSection());
        X4XController.actionPassSection();
        // Passing a section moves on to the next and clears the rogue choice, so each section
        // needs one of its own.
        Assert.Equal((12, 0), (Map.x4x_pve_section, Map.rogue_selected));
        Assert.Equal(new(0, true), X4XController.actionIsFinalSection());
        X4XController.actionPassSection();
        // After the last section there is none to ask about, and the answer is -1.
        Assert.Equal(-1, X4XController.actionIsFinalSection().ret);
        Restart();                                                           // before the result was seen
        // An hour is far beyond the five minutes after which an unfinished battle is dropped. This
        // one was already won, so the region gets its ten troops and the 40 at home stay as they
        // were.
        Device.Now = Device.Now.AddHours(1);
        Assert.Equal(0, X4XController.actionBackOnline());
        Assert.Equal((false, 10, 40), (X4XController.On4XPve, Map.countries["0"].RegionBingNum("006"), Map.freebings["21"]));
    }

    [Fact]
    public void Troops_come_home_from_a_region_that_could_not_be_taken()
    {
        Load(k_full);
        // The region is already the player's, so it cannot be won again. The result is refused,
        // yet the battle ends and its 10 and 1 troops return.
        Map.countries["0"].regions.Add("006");
        Assert.Equal(-1, X4XController.actionPveOverPlayer("006", true));
        Assert.Equal((false, 50, 3), (X4XController.On4XPve, Map.freebings["21"], Map.freebings["8"]));
    }
}
