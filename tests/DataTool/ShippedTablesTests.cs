/*
 * Breaks a single row of a shipped table per case, then runs the full check and looks for the
 * message. A row is found by its key, and is either blanked or changed by a small replacement
 * written as old>new. Many cases break an agreement between two tables, so the fault may be
 * reported for another row or table than the one that was changed. The change lives in the overlay
 * of TestData.Shipped, and the files on disk stay as they are.
 */
using Convoy.DataTool;

namespace Convoy.Tests;

/// <summary>The shipped tables with one thing broken: the build must say so.</summary>
public sealed class ShippedTablesTests
{
    /// <summary>
    /// Each case gives table, key, change and message. A null change removes the row. The table is
    /// a file name without its ending, so a table spread over several files needs the suffix, as in
    /// SattributeData.scenery. Agreement between a text and its number is tested from both sides:
    /// perk_19_2 changes the text from 18% to 20% while the value stays 18, and row 3 of SSignData
    /// changes the number to 40 while the text stays.
    /// </summary>
    [Theory]
    [InlineData("SJianZhulvData", "1_1", null, "1_1 is missing")]
    [InlineData("SBingZhonglvData", "21_3", null, "21_3 is missing")]
    [InlineData("SZiDanData", "sniper", null, "zidan_id 'sniper' has no row in SZiDanData")]
    [InlineData("SRouGeLvData", "19_3", null, "level 3 has no row in SRouGeLvData")]
    [InlineData("SLangugeTextData.units", "bing_21_texing", null, "texing_desc 'bing_21_texing' has no text")]
    [InlineData("SLangugeTextData.units", "perk_19_2", "18%>20%", "the text 'perk_19_2' does not contain its value 18")]
    [InlineData("SLangugeTextData.units", "talent_21_5_desc", "{0}>{1}", "the text 'talent_21_5_desc' has the placeholder {1}, but there are 1 numbers")]
    [InlineData("SLangugeTextData.units", "bing_111_texing", "rages>vexes", "'x' must appear here once in both languages")]
    [InlineData("SZiDanData", "gun", "子弹>子单", "'子单' is not a damage type")]
    [InlineData("SBingZhongData", "21", "21 >20 ",
        "this id is missing from the save's key list in src/Game/StaticData/Constants/XGameConsts.SaveKeys.cs")]
    [InlineData("STalentData", "111_4", "10>0", "value must be above 0")]
    [InlineData("SChapterData", "1", "钻石>载具碎片,24,0,10|钻石", "'载具碎片,24,0,10' would be refused: the vehicle unlocks after stage 2_3")]
    [InlineData("SChapterData", "2", "chapter_map/chapter_2>chapter_map/chapter_1", "stage_num is 4, but its map has 3 stages")]
    [InlineData("SStageData", "4_1", "兵种,107>兵种,106", "it must unlock '兵种,107,0', as the game tells the player")]
    [InlineData("SDotlvData", "burn_jiaotu_15", null, "it needs 15 levels, like the troop that leaves it behind")]
    [InlineData("SEquipAttrLvData", "2_3_5", null, "the key must be 2_3_5")]
    [InlineData("SEquipData", "e14", "2,3,5>2,3,x", "unlock_pool 'x' has no row in SEquipDeputyAttrData")]
    [InlineData("STaskTypeData", "6", "前哨站>前线", "the game never reports '摧毁【数量】座前线'")]
    [InlineData("STaskData", "0_7", "3,4>x,4", "condis: there is no 'x'")]
    [InlineData("STaskData", "2_6", "6_2>6_3", "condis: '6_3' can't be reached")]
    [InlineData("SLangugeTextData.progress", "task_5_2", "3000名>三千名", "the text 'task_5_2' does not contain its number 3000")]
    [InlineData("SShopLotterySetData", "arms_1", "12|12>12", "each prize needs a positive integer as its chance")]
    [InlineData("SShopData", "box_equip_2", "arms_2>arms_1", "the box promises equipment of quality 4, but holds none")]
    [InlineData("SBingZhongData", "110", "\t4 >\t10 ", "no troop of quality 3 is unlocked when the store opens")]
    [InlineData("SSectionData", "1_2_1", "7,1|>9,1|", "perk 9 is offered, but no enemy in the rest of the stage deals '穿透'")]
    [InlineData("STaskData", "0_1", "\t9 >\t13 ", "a player late in the game could not finish this task again and again")]
    [InlineData("SShopCabinetGoodsData", "gift_1", "免费>赠送", "'赠送' is not a valid currency here")]
    [InlineData("SPvpEnemyData", "p20", "|21,>|8,", "bings: at most 4 troops, each once")]
    [InlineData("SZombieStageData", "7", ";zz>;xx", "'xx1_4,15' is not a valid zombie_level,count")]
    [InlineData("SZombieWeekData", "w05", "w06>w02", "no other week leads to this one")]
    [InlineData("SSignData", "3", "30>40", "the text 'sign_3_desc' does not contain its number 40")]
    [InlineData("SPvplvData", "2", "box_bing_1>supply_box_1", "otherreward '宝箱钥匙,supply_box_1,0,1': no key opens 'supply_box_1'")]
    [InlineData("SActionGiftData", "event_4", "兵种碎片>兵种", "reward '兵种,111,0,12': a player who owns the troop would get nothing: only the sign-in turns it into fragments")]
    [InlineData("SLevelData", "5", "160>0", "cur_exp must be 160")]
    [InlineData("SattributeData.buildings", "15", "buildings/tower>obstacles/rock", "res: 'prefabs/obstacles/rock' has no part 'rotate/dead'")]
    [InlineData("SattributeData.scenery", "301", "obstacles/rock>obstacles/ruin", "res: 'prefabs/obstacles/ruin' is larger than 2 x 2 cells")]
    [InlineData("SLangugeImageData", "军械库", null, "the game shows '军械库', which has no picture")]
    [InlineData("S4XRegionData", "007", null, "region 007 has no row in S4XRegionData")]
    [InlineData("S4XConfigData", "1", "3,014>3,019", "two countries start in region '019'")]
    [InlineData("S4XOutpostData", "1", "o8>o9", "the map has no outpost position 'o9'")]
    [InlineData("S4XSectionData", "72", "73>71", "its sections form a cycle")]
    [InlineData("S4XSectionData", "11", "map_camp>map_gone", "there is no map 'Static/Maps/map_gone'")]
    [InlineData("SBasisLvData", "1_10", "36>100", "cd_per leaves no time for a troop")]
    public void A_broken_row_is_found(string table, string line, string? instead, string fault)
    {
        using var game = TestGame.Start();                          // some rules load templates into the world
        var files = TestData.Shipped();
        string path = $"tables/{table}.tsv";
        string[] lines = files.Text(path).Split('\n');
        // Cells are padded with spaces, so these are removed before comparing. The tab ends the
        // key: "1" finds row 1 but not row 10 or 1_1. Single fails when the key is missing or
        // occurs twice, so a case can't change the wrong row.
        int at = Assert.Single(Enumerable.Range(0, lines.Length), i => lines[i].Replace(" ", "").StartsWith(line + "\t", StringComparison.Ordinal));
        // A removed row leaves an empty line, so the lines below keep their numbers. The part
        // before > is replaced wherever it occurs in the row, so it needs enough context: "\t4
        // >\t10 " begins with the tab and thus meets only a cell that starts with 4. Neither part
        // can contain a > itself.
        lines[at] = instead == null ? "" : lines[at].Replace(instead.Split('>')[0], instead.Split('>')[1]);
        files[path] = string.Join('\n', lines);
        // Only the end is compared, so a case need not know the file and line in front of the
        // message.
        Assert.Contains(Tables.Read(files).Check().Faults, text => text.EndsWith($": error: {fault}"));
    }
}
