/*
 * Checks how records become text and text becomes records again, from a first start to old, cut
 * and damaged saves. The fields are separated by bars and known only by their position, so a
 * missing or unreadable one must not shift the others. Most tests put text under a key with Store,
 * load the player with Begin and look at the objects in Data. The last test uses two small record
 * types of its own, to check the nesting of parts apart from any game data.
 */
using System.Globalization;

namespace Convoy.Tests;

public sealed class RecordTests : PlayerTest
{
    /// <summary>
    /// Ends before the online time and all that follows it; tests append those fields themselves
    /// where they need them.
    /// </summary>
    const string player_of_version_1 =
        "|1200|3|450|60|55|1710057600|18|0|1710028800|9|5|5|5|4|5|5|5|9|4|1710057600|5|1|1|1710057600|0|1710028800|2|0|1710028800|30|1710057600|10";

    static void Store(string key, string text) => XSave.instance.SetString(key, text);

    [Fact]
    public void A_first_start_has_all_records_and_saves_them_all()
    {
        Begin();
        // Goes through the public fields by reflection, so a record added to XDataMgr later is
        // checked without a change here.
        Assert.All(typeof(XDataMgr).GetFields(), field => Assert.NotNull(field.GetValue(Data)));
        // Loading alone must write nothing.
        Assert.Equal("", Saved("player"));

        // A save during loading is refused and leaves the store untouched, so half-loaded data
        // can't replace a good save.
        XMainGame.instance.isInitLoading = true;
        Assert.Equal(-1, XPlayerController.actionBigSave());
        Assert.Equal("", Saved("player"));
        XMainGame.instance.isInitLoading = false;
        Assert.Equal(0, XPlayerController.actionBigSave());
        Assert.Equal("0.0.2", Saved("belrik_pp_version"));
        Assert.Equal("|0|1|0|0|55|1710057600|20|0|0|0|0|0|0|0|0|0|0|0|5|1710057600|0|0|1|1710057600|0|0|1|0|0|30|1710057600|0|0|100|", Saved("player"));
        Assert.Equal("1|1|1|0|0|0|0|0||0|0||||||||||0|1|0|0|0", Saved("playerchapter"));
        Assert.Equal("0|||0|0", Saved("patrol"));
        Assert.Equal("1|1710057600|1712620800|0", Saved("actiongift"));
    }

    [Fact]
    public void A_wiped_player_is_created_again()
    {
        Begin();
        XPlayerController.actionMoney(500, true);
        Data.Clear();
        Assert.False(Data.IsInited);
        // Without loaded data an action is refused with -1; actionCreate brings back a player with
        // none of the 500.
        Assert.Equal(-1, XPlayerController.actionMoney(500, true));
        Assert.Equal(0, XPlayerController.actionCreate());
        Assert.Equal(0, Data.player!.money);
        Assert.Equal("0.0.2", Saved("belrik_pp_version"));
    }

    [Theory]
    [InlineData("0.0.1", false)]
    [InlineData("1.7", false)]                                      // nobody knows it
    [InlineData("0.0.2", true)]
    public void The_tail_of_a_record_is_read_only_in_the_format_that_has_it(string version, bool hasTail)
    {
        // PlayerTest sets the current version, so the older one must be put in its place before
        // Begin reads the records.
        XSave.instance.curVerOnLoad = version;
        Store("player", player_of_version_1 + "|77|100|gift1,gift2");
        Store("playerchapter", "2|3|1|0|0|0|0|0||0|0||||||||||0|2|0|0|4");
        Store("actiongift", "5|1700000000|1702592000|2");
        Begin();
        // The tail is the gift codes, the count of lost stages and the whole action gift record.
        // Under a version that lacks it, these keep their defaults even though the text holds
        // values.
        Assert.Equal(hasTail ? ["gift1", "gift2"] : [], Data.player!.cdkeyids);
        Data.player.cdkeyids.Add("new");
        Assert.EndsWith("new", RecordText.Write(Data.player));      // written whatever format was read
        // The fields before the tail, among them the online time of 77, are read under each
        // version.
        Assert.Equal((3, 450, 77), (Data.player.lv, Data.player.money, Data.player.online_time));
        Assert.Equal((2, 3, hasTail ? 4 : 0), (Data.playerChapter!.chapter, Data.playerChapter.stage, Data.playerChapter.cur_stage_lose_count));
        Assert.Equal(hasTail ? (5, 1702592000) : (1, 1712620800), (Data.playerActionGift!.gift_index, Data.playerActionGift.end_dt));
    }

    [Fact]
    public void A_record_saved_without_the_online_time_still_loads()
    {
        Store("player", player_of_version_1);
        Begin();
        Assert.Equal((1200, 3, 18, 10, 0), (Data.player!.exp, Data.player.lv, Data.player.qiyou, Data.player.add_tili_num, Data.player.online_time));
        Assert.Empty(Data.player.cdkeyids);
    }

    [Fact]
    public void A_damaged_record_loads_as_far_as_it_can_be_read()
    {
        // The unreadable level falls back to 1 without disturbing the money behind it, and fields
        // past the end get the values of a new player, such as 55 ammunition.
        Store("player", "me|1200|three|450");
        // The tables decide which saved troops, items and perks are known, so they must be laid
        // before Begin.
        LayConvoy();
        // The five troops are read across parallel lists. The second has no readable level, the
        // third is in no table and the fifth repeats 21 and has no life, so 21 at level 3 with
        // life 5 and 8 at level 2 with life 8 remain.
        Store("playerchapter", "2|x|-1|0|0|1|300|80||0|0|21,8,7,8,21|3,?,1,2,1|5,6,7,8|0,0,0,0,0|True,True,True,True,True|i1,i0|2,2|7,99|3,1");
        // Two stages share a single time, so the stage times are dropped while the start of the
        // patrol is kept.
        Store("patrol", "1710050000|1_1,1_2|600");
        Begin();
        Assert.Equal((1200, 1, 450, 0, 55), (Data.player!.exp, Data.player.lv, Data.player.money, Data.player.diamond, Data.player.danyao.GetCur()));
        Assert.Equal((2, 1, 1), (Data.playerChapter!.chapter, Data.playerChapter.stage, Data.playerChapter.section));
        Assert.Equal(["21", "8"], Data.playerChapter.fightSaveData.save_ids);
        Assert.Equal([3, 2], Data.playerChapter.fightSaveData.save_lvs);
        Assert.Equal([5, 8], Data.playerChapter.fightSaveData.save_lifes);
        Assert.Equal(("i1", 7), (Data.playerChapter.fightSaveData.items.Keys.Single(), Data.playerChapter.fightSaveData.rouges.Keys.Single()));
        Assert.Equal(1710050000, Data.patrol!.start_timestamp);
        Assert.Empty(Data.patrol.stages_holdingtime);
    }

    sealed class Part : IRecordPart
    {
        public string id = "";
        /// <summary>
        /// The default shows up in the last row of the test, where the second part ends before its
        /// share and is saved with 1.
        /// </summary>
        public float share = 1;
        public void Fields(RecordText text) { text.Field(ref id); text.Field(ref share); }
    }

    sealed class Whole : IRecordPart
    {
        public readonly OrderedMap<string, Part> parts = [];
        public readonly OrderedMap<int, string> names = [];
        public readonly List<bool> flags = [];
        public long last;

        public void Fields(RecordText text)
        {
            // Parts are stored as their number followed by the fields of each in turn; the
            // function gives the key under which a part is kept, taken from its own id after
            // reading.
            text.Parts(parts, part => part.id);
            text.Field(names);
            text.Field(flags);
            text.Field(ref last);
        }
    }

    /// <summary>
    /// The order b, a and 4, 2 must be kept and not sorted, and 9000000000 needs a long. In the
    /// last row the number claims two billion parts, but reading stops with the text after two.
    /// </summary>
    [Theory]
    [InlineData("2|b|0.25|a|1|4,2|x,y|True,False|9000000000", "2|b|0.25|a|1|4,2|x,y|True,False|9000000000")]
    [InlineData("0||||0", "0||||0")]
    [InlineData("2000000000|b|0.25|a", "2|b|0.25|a|1||||0")]                     // a number of parts that are not there
    public void Nested_parts_are_saved_one_after_another(string stored, string again)
    {
        var culture = CultureInfo.CurrentCulture;
        // This culture writes a quarter as 0,25, and the comma also separates list entries, so
        // numbers must be read and written without regard to the culture.
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = "," } };
        var whole = new Whole();
        Store("whole", stored);
        Assert.True(RecordText.Load("whole", whole));
        Assert.Equal(again, RecordText.Write(whole));
        CultureInfo.CurrentCulture = culture;
    }
}
