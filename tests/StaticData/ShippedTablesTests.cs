/*
 * Proves that the check of the shipped tables notices damage. Each case wraps the real data folder
 * in Broken, which alters one line of one table on its way to Tables.Read, and then expects a
 * certain fault from Check. The files on disk stay as they are.
 */
using System.Text;
using Convoy.DataTool;

namespace Convoy.Tests;

/// <summary>The shipped tables with one thing broken: the build must say so.</summary>
public sealed class ShippedTablesTests
{
    /// <summary>The data folder, with one line of a table left out or changed. Rules are left out: they would only say that rows differ.</summary>
    sealed class Broken(DataFolder data, string table, string line, string? instead) : IResourceSource
    {
        /// <summary>
        /// Spaces are removed only for finding the line. The tab after the key makes it match the
        /// whole first column, so "1_1" does not hit "1_10". Assert.Single stops the test if the
        /// key is absent or occurs twice.
        /// </summary>
        public byte[]? Read(string path)
        {
            if (path != $"tables/{table}.tsv") return data.Read(path);
            string[] lines = Encoding.UTF8.GetString(data.Read(path)!).Split('\n');
            int at = Assert.Single(Enumerable.Range(0, lines.Length), i => lines[i].Replace(" ", "").StartsWith(line + "\t", StringComparison.Ordinal));
            // A null blanks the line instead of removing it, so the lines below keep their
            // numbers. Otherwise "old>new" replaces each occurrence of the old text in that line.
            lines[at] = instead == null ? "" : lines[at].Replace(instead.Split('>')[0], instead.Split('>')[1]);
            return Encoding.UTF8.GetBytes(string.Join('\n', lines));
        }

        public IEnumerable<string> List(string folder) => data.List(folder).Where(file => !file.EndsWith(".rule"));
    }

    /// <summary>
    /// "{0}&gt;{1}", for example, turns the only place in the text into {1}, which one number
    /// cannot fill.
    /// </summary>
    [Theory]
    [InlineData("SJianZhulvData", "1_1", null, "1_1 is missing")]
    [InlineData("SBingZhonglvData", "21_3", null, "21_3 is missing")]
    [InlineData("SZiDanData", "sniper", null, "zidan_id 'sniper' has no row in SZiDanData")]
    [InlineData("SRouGeLvData", "19_3", null, "level 3 has no row in SRouGeLvData")]
    [InlineData("SLangugeTextData.units", "bing_21_texing", null, "texing_desc 'bing_21_texing' has no text")]
    [InlineData("SLangugeTextData.units", "perk_19_2", "18%>20%", "the text 'perk_19_2' does not name its value 18")]
    [InlineData("SLangugeTextData.units", "talent_21_5_desc", "{0}>{1}", "the text 'talent_21_5_desc' has the place {1}, but there are 1 numbers")]
    [InlineData("SLangugeTextData.units", "bing_111_texing", "rages>vexes", "'x' must stand here once in both languages")]
    [InlineData("SZiDanData", "gun", "子弹>子单", "'子单' is no kind of damage")]
    [InlineData("SBingZhongData", "21", "21 >20 ", "saves don't know this id")]
    public void A_broken_row_is_found(string table, string line, string? instead, string fault)
    {
        var data = new DataFolder(DataFolder.Find()!);
        var tables = Tables.Read(new Broken(data, table, line, instead)).Check();
        // The start of a fault's text is left open, and other faults may stand beside the expected
        // one.
        Assert.Contains(tables.Faults, text => text.EndsWith($": error: {fault}"));
    }
}
