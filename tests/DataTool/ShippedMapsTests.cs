/*
 * Breaks one shipped file per case by a text replacement and runs the full check of the tables on
 * the result. The files come from TestData.Shipped as an overlay, so the change stays in memory.
 * The same overlay serves Tables.Read and Resources, because a case may change a map or a script
 * as well as a table. The expected message is compared with the end of each fault, after whatever
 * place it names.
 */
using Convoy.DataTool;

namespace Convoy.Tests;

/// <summary>The shipped maps, sections and scripts with one thing broken: the build must say so.</summary>
public sealed class ShippedMapsTests
{
    /// <summary>
    /// Each case gives file, old text, new text and message. Line breaks and trailing spaces in the
    /// old text pin it to one place: "\n1_10 " matches a key at the start of its row and no longer
    /// key. Without such a pin each occurrence changes, which the second case uses: "HHHH" vanishes
    /// from all rows of the headquarters, leaving 0. Columns in messages count from 1: nine dots
    /// before the H make column 10.
    /// </summary>
    [Theory]
    [InlineData("maps/gate.map", "  7 ..........HHHH", "  7 .........HHHH.", "'H' at column 10 must cover 4 x 4 cells")]
    [InlineData("maps/gate.map", "HHHH", "....", "the map has 0 headquarters, it needs one")]
    [InlineData("maps/gate.map", "#   ....5", "=  unit=301\n#   ....5", "'=' at column 1 must cover 2 x 2 cells")]
    [InlineData("maps/gate.map", " 33 ........cc.....cc........\n 34 ========cc.....cc========", " 34 ========================.",
        "no path leads from the convoy to the headquarters")]
    [InlineData("maps/gate.map", " 36 ............", " 36 ...........rr\n 37 ...........rr............\n#",
        "unit 301 blocks the convoy in section 1_3_3")]
    [InlineData("maps/legend.map", "turn=180 troop=21     # barracks", "turn=180 # barracks", "unit 4 needs a troop, not ''")]
    [InlineData("maps/legend.map", "unit=201", "unit=201 troop=21", "unit 201 can't have a troop")]
    [InlineData("maps/fuel_depot.map", "#   ....5", "Q  troop=103\n#   ....5", "sappers would clear the mines and drums of their own side")]
    [InlineData("maps/camp.map", "#   ....5", "S  troop=22\n#   ....5", "enemy 22 is new on its map: name it in new_enemy_ids")]
    [InlineData("tables/SJianZhulvData.tsv", "\n1_10 ", "\n1_11 ", "building 1 has no row for level 10")]
    [InlineData("tables/SSectionData.tsv", "event_lt_drop_prop=i2,i3", "event_lt_drop_prop=",
        "the old man on its map has nothing to give: fill event_lt_drop_prop")]
    [InlineData("tables/SSectionData.tsv", "\n6_2_3", "\n6_2_4", "the key must be 6_2_3")]
    [InlineData("tables/SStageData.tsv", "section_num=3", "section_num=4", "section_num is 4, but there are 3 sections")]
    [InlineData("tables/SSectionData.tsv", "map_gate ", "map_door ", "there is no map 'Static/Maps/map_door'")]
    [InlineData("tables/SSectionData.tsv", "3,1|5,1", "3,1|7,1", "the pick shows 2 perks, but only 1 in '3,1|7,1' are always available")]
    [InlineData("tables/SSectionData.tsv", "|85,1", "", "this perk is in no pool")]
    [InlineData("tables/SSectionData.tsv", "兵种碎片,8,0,10", "兵种碎片,8,10", "reward '兵种碎片,8,10': a reward has four fields: type,id,level,count")]
    [InlineData("tables/SStageData.tsv", "金钱,0,0,12", "钻石,0,0,12", "a stage may only give money, its sections the rest")]
    [InlineData("tables/SStageData.tsv", "开关,僵尸,0", "开关,疆尸,0", "unlock '开关,疆尸,0' does nothing: expected type,id,number with an existing id")]
    [InlineData("Jsons/Guide3s.json", "1_1_2|章节抵达", "1_1|章节抵达", "unknown condition '1_1|章节抵达'")]
    [InlineData("Jsons/Guide3s.json", "10|兵种可合成", "999|兵种可合成", "unknown condition '999|兵种可合成'")]
    [InlineData("Jsons/Guide3s.json", "1_2_1|章节已过", "", "script 3 has no skip, and would wait for a player who has left it behind")]
    [InlineData("Jsons/Guide3s.json", "\"next_id\": 3", "\"next_id\": 9", "script 9, which follows script 2, is missing")]
    [InlineData("Jsons/Guide3s.json", "Items-巡航导弹-upgrade", "【道具】升级按钮", "no screen that a player reaches has the widget '【道具】升级按钮'")]
    [InlineData("Jsons/Guide3s.json", "1_2_1|章节主界面", "", "script 3 has a click, so its first step must wait for a screen")]
    public void A_broken_campaign_is_found(string file, string from, string to, string fault)
    {
        using var game = TestGame.Start();
        var files = TestData.Shipped();
        string text = files.Text(file);
        // Replace does nothing when the text is absent, so an edit of the shipped file that
        // outdates a case shows up here and not as a missing fault.
        Assert.Contains(from, text);
        files[file] = text.Replace(from, to);
        // Must come before the check, so that whatever is loaded through Resources sees the broken
        // file too.
        Resources.Source = files;
        // One break may cause further faults; the expected one only has to be among them.
        Assert.Contains(Tables.Read(files).Check().Faults, found => found.EndsWith($": error: {fault}"));
    }
}
