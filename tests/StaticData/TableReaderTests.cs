/*
 * Pins down the binary table format and the way ConfigTableBase keeps its rows. Most tests write
 * rows to bytes with File, load them and look them up again. File uses the program's own column
 * writers, so one test spells out the bytes by hand to check the layout independently. The order
 * of the rows matters as well, because lists that are not sorted show it to their callers.
 */
using System.Text;

namespace Convoy.Tests;

public sealed class TableReaderTests
{
    /// <summary>
    /// Rows are listed by the hash of their key and not as they stand in the file: 1 to 5 come out
    /// as 5 to 1. A change to hashing or to the handling of collisions shows up here.
    /// </summary>
    [Theory]
    [InlineData("1 2 3 4 5", "5 4 3 2 1")]
    [InlineData("10 20 30 40", "20 40 10 30")]
    [InlineData("101 102 103 104 105", "104 103 102 101 105")]
    [InlineData("5 6 12", "6 5 12")]                                                    // 12 meets 5 and goes on to an earlier place
    [InlineData("1001 1002 1003 1004 1005 1006", "1002 1001 1006 1005 1004 1003")]
    [InlineData("1 2 3 4 5 6 7 8 9 10 11 12 13", "13 12 11 10 9 8 7 6 5 4 3 2 1")]
    public void Rows_come_in_the_order_of_their_hashes(string inFile, string listed)
    {
        var table = new ConfigTableBase<SLevelTable>();
        table.Load(File(inFile.Split(' ').Select(key => new SLevelTable { lv = int.Parse(key) })));
        Assert.Equal(listed, string.Join(' ', table.Rows.Select(row => row.lv)));
        Assert.Equal(listed, string.Join(' ', table.GetIDList()));
        // Each listed row must also be found by its key, as the very same object, even after a
        // collision.
        Assert.All(table.Rows, row => Assert.Same(row, table.FindRecord(row.lv)));
    }

    [Fact]
    public void Text_keys_have_a_hash_of_their_own_that_never_changes()
    {
        // The built-in string hash of .NET differs from one process to the next, which would
        // reorder the rows at each start. These fixed numbers guard against falling back on it.
        Assert.Equal((371857150, 1099313834), (RowMap<SDotTable>.HashOf(""), RowMap<SDotTable>.HashOf("abc")));

        var table = new ConfigTableBase<SDotTable>();
        table.Load(File("12345".Select(key => new SDotTable { id = key.ToString() })));
        Assert.Equal("23514", string.Concat(table.Rows.Select(row => row.id)));
    }

    [Fact]
    public void Keys_of_another_kind_find_nothing()
    {
        var byUint = new ConfigTableBase<ExampleTable>();
        byUint.Load(File([new ExampleTable { Id = 5 }, new ExampleTable { Id = 3_000_000_000 }]));
        // The type of the key counts as well as its value: Id is a uint, so neither the int 5 nor
        // the text "5" finds the row, and only 5u does.
        Assert.Null(byUint.FindRecord(5));
        Assert.Null(byUint.FindRecord("5"));
        Assert.Equal(5u, byUint.FindRecord(5u)!.Id);
        Assert.Equal([5u, 3_000_000_000u], byUint.GetIDList().Order());

        var byInt = new ConfigTableBase<SLevelTable>();
        byInt.Load(File([new SLevelTable { lv = 5 }]));
        Assert.Null(byInt.FindRecord(5u));
        Assert.Null(byInt.FindRecord("5"));
        Assert.Null(byInt.FindRecord(null));
    }

    [Fact]
    public void Rows_without_a_key_are_skipped_and_the_first_of_duplicate_keys_wins()
    {
        using var game = TestGame.Start();
        var table = new ConfigTableBase<SDotTable>();
        // Five rows leave two. The one without an id is skipped silently, and the second and third
        // "a" each log an error and are dropped.
        table.Load(File([new() { id = "a", name = "first" }, new() { name = "no key" }, new() { id = "a", name = "second" },
            new() { id = "b" }, new SDotTable { id = "a" }]));
        Assert.Equal(2, table.RecordCount);
        Assert.Equal("first", table.FindRecord("a")!.name);
        Assert.Equal(["表格有重复ID，表格： SDotTableID: a", "表格有重复ID，表格： SDotTableID: a"], game.TakeErrors());
    }

    [Fact]
    public void Columns_are_packed_in_field_order()
    {
        // Numbers lie with the lowest byte first and without gaps: 01 00 00 80 is the key
        // 0x80000001, and fe ff is -2 as a short but 65534 as a ushort. Texts fill a fixed width
        // of 64 or 128 bytes.
        byte[] row =
        [
            1, 0, 0, 0,                                        // one row
            0x01, 0x00, 0x00, 0x80, 0xff, 0xfe, 0xff, 0xfe, 0xff, 0x2a, 0, 0, 0, 0x07, 0, 0, 0, 0x00, 0x00, 0x20, 0x40,
            .. Text("伞兵", 64), .. Text(new string('x', 128), 128),
        ];
        var table = new ConfigTableBase<ExampleTable>();
        table.Load(row);
        var read = table.FindRecord(0x80000001)!;
        Assert.Equal((255, -2, 65534, 42, 7u, 2.5f, "伞兵"),
            (read.byteName, read.shortName, read.ushortName, read.intName, read.uintName, read.floatName, read.stringName));
        // This text takes up all 128 bytes, so no zero byte ends it and reading must stop at the
        // width of the column.
        Assert.Equal(128, read.arrayName.Length);
        Assert.Equal(row, File([read]));
    }

    [Fact]
    public void A_string_ends_at_its_first_zero_byte_whatever_follows()
    {
        Assert.Equal("abc", new ByteBuffer([.. "abc\0def"u8]).ReadString(7));
        // 0xe4 begins a character of three bytes, but a zero follows. The broken character becomes
        // U+FFFD and does not throw.
        Assert.Equal("a\uFFFD", new ByteBuffer([(byte)'a', 0xe4, 0, 0]).ReadString(4));
    }

    /// <summary>
    /// Writes the number of rows, then row after row with its columns in the order of
    /// TableColumn.Of. The rows are asked for twice, to count and to write, so the sequence must
    /// give the same ones both times.
    /// </summary>
    internal static byte[] File<T>(IEnumerable<T> rows) where T : class
    {
        var buffer = new ByteBuffer();
        buffer.WriteUInt((uint)rows.Count());
        foreach (var row in rows)
            foreach (var column in TableColumn.Of(typeof(T))) column.Write(buffer, column.Get(row));
        return buffer.Written();
    }

    /// <summary>
    /// Pads with zeros up to the width, counted in UTF-8 bytes and not in characters: "伞兵" takes 6
    /// bytes and gets 58 zeros. A text wider than its column throws.
    /// </summary>
    static byte[] Text(string text, int width) => [.. Encoding.UTF8.GetBytes(text), .. new byte[width - Encoding.UTF8.GetByteCount(text)]];
}
