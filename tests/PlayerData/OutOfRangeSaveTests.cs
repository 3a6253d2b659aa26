/*
 * Spoils saved records and checks what the game makes of them on the next load. The theory runs
 * two games on one MemoryPrefs: the first writes a complete save and damages one field, the second
 * loads it and saves again, so the assertion reads corrected text from the store. The territory
 * test feeds cut texts straight to X4X.Load.
 */
namespace Convoy.Tests;

/// <summary>Saved numbers that the shipped tables don't know are corrected when they are read.</summary>
public sealed class OutOfRangeSaveTests
{
    /// <summary>
    /// A row holds the key, the index of the field between the bars, the damaged text and the text
    /// saved afterwards; where no number fits, as in field 0 of playerzaijus, the field becomes
    /// empty.
    /// </summary>
    [Theory]
    [InlineData("playerchapter", 0, "7", "6")]
    [InlineData("playerchapter", 1, "99", "3")]
    [InlineData("playerchapter", 2, "-4", "1")]
    [InlineData("playerbings", 1, "2000000000", "4")]
    [InlineData("playerzaijus", 1, "2000000000", "1")]
    [InlineData("bing21", 1, "999", "15")]
    [InlineData("itemi2", 1, "0", "1")]
    [InlineData("pvp", 0, "2000000000", null)]
    [InlineData("player", 2, "2000000000", "30")]
    [InlineData("player", 3, "-5", "0")]
    [InlineData("player", 4, "9223372036854775807", "1000000000000000")]
    [InlineData("playerchapter", 8, "7", "")]
    [InlineData("playerchapter", 21, "-1", "1")]
    [InlineData("playerzaijus", 0, "7", "")]
    [InlineData("bing21", 2, "-1", "0")]
    [InlineData("bing21", 6, "99", "0")]
    public void The_game_starts_with_the_nearest_value_that_exists(string key, int field, string damaged, string? expected)
    {
        var saves = new MemoryPrefs();
        using (TestGame.Enter(saves))
        {
            XPlayerController.actionBigSave();
            string[] fields = XSave.instance.GetString(key, "").Split('|');
            fields[field] = damaged;
            XSave.instance.SetString(key, string.Join('|', fields));
            XSave.instance.Save();
        }
        using var game = TestGame.Enter(saves);
        XPlayerController.actionBigSave();
        // A null expectation means the last rank, counted here because the tables can only be
        // asked while a game runs.
        expected ??= $"{XStaticMgr.instance.GetSPvpLvTables().Count}";
        Assert.Equal(expected, XSave.instance.GetString(key, "").Split('|')[field]);
    }

    [Fact]
    public void A_cut_territory_record_has_its_four_bases_and_a_default_queue()
    {
        using var game = TestGame.Start();
        for (int length = 1; length < TerritoryRecordTests.k_full.Length; length++)
        {
            XSave.instance.SetString("4x", TerritoryRecordTests.k_full[..length]);
            var record = X4X.Load();
            Assert.Equal(["1", "2", "3", "4"], record.bases.Keys.Order());
            Assert.Contains(record.queues, queue => queue.isdefault == 1);
        }
    }
}
