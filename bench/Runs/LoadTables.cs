/*
 * Measures table loading from generated files held in memory. Prepare fills one file for each row
 * type, and each Step reads them into a new XStaticMgr.
 */
using System.Globalization;

namespace Convoy.Bench;

/// <summary>Reading all tables at the start, with several times the rows that the game needs.</summary>
sealed class LoadTables : IMeasuredRun
{
    /// <summary>
    /// Row numbers serve as column values, so more than 255 rows would overflow a byte column in
    /// Convert.ChangeType.
    /// </summary>
    const uint rowsInEach = 250;

    public int Steps => 50;

    public void Prepare()
    {
        var files = new OverlaySource();
        Resources.Source = files;
        files["Jsons/Guide3s.json"] = files["Jsons/Guide3Conds.json"] = "[]";
        foreach (var row in XStaticMgr.RowTypes) files.Lay($"Static/Client/{TableFileAttribute.NameOf(row)}.bytes", Fill(TableColumn.Of(row)));
    }

    public void Step() => new XStaticMgr().Init();

    static byte[] Fill(TableColumn[] columns)
    {
        var buffer = new ByteBuffer();
        buffer.WriteUInt(rowsInEach);
        // Text is padded to half the column's width, at most 60 characters: width 40 turns row 7
        // into "7" and 19 times x.
        for (uint row = 1; row <= rowsInEach; row++)
            foreach (var column in columns)
                column.Write(buffer, column.Type == typeof(string)
                    ? row.ToString(CultureInfo.InvariantCulture).PadRight(Math.Min(column.Width / 2, 60), 'x')
                    : Convert.ChangeType(row, column.Type, CultureInfo.InvariantCulture));
        return buffer.Written();
    }
}
