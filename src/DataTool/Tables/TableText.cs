/*
 * Turns the text of one authored table into record objects and a list of faults, all within the
 * constructor. One pass over the lines does most of it: a header sets which column each following
 * cell belongs to, and a data line finds or creates the row of its key and fills those columns.
 * FillGaps runs after the last line, since until then a later header may still supply a row's
 * missing columns. Faults in the text are collected under the current line number, and Tables.Add
 * turns them into build errors.
 */
using System.Globalization;
using System.Text;

namespace Convoy.DataTool;

/// <summary>
/// Reads an authored table into rows of its record class.
/// <code>
/// # a comment
/// id    name       type    crit=0       the header; crit=0: what an empty cell means
/// 21    bing_21    1
/// 22    bing_22    1       0.2
///
/// id    damage                          another header adds columns to the same rows
/// 21    10
/// 22    45
/// </code>
/// Tabs separate the cells. Spaces around a cell don't count, unless the cell is in quotes.
/// </summary>
sealed class TableText
{
    sealed class Row(object record, int line, int columns)
    {
        public readonly object Record = record;
        public readonly int Line = line;
        public readonly int[] SetOn = new int[columns];             // line of each value, 0 without one
    }

    readonly TableColumn[] columns;
    readonly Type rowType;
    /// <summary>
    /// Kept as text, and only once Parse has accepted it for its column; with null, an empty number
    /// cell is a fault.
    /// </summary>
    readonly string?[] defaults;
    readonly bool[] named;                                          // columns that are in a header
    readonly OrderedDictionary<object, Row> rows = [];
    readonly SortedList<int, List<string>> faults = [];

    int[] header = [];                                              // column of each cell, -1 for an unknown one
    int line;

    public TableText(Type rowType, string text)
    {
        this.rowType = rowType;
        columns = TableColumn.Of(rowType);
        defaults = new string?[columns.Length];
        named = new bool[columns.Length];

        foreach (string content in text.Split('\n'))
        {
            line++;
            if (content.StartsWith('#') || string.IsNullOrWhiteSpace(content)) continue;
            string[] cells = Array.ConvertAll(content.Split('\t'), Unwrap);
            if (cells[0] == columns[0].Name) ReadHeader(cells);
            else if (header.Length == 0) Fault($"a header with {columns[0].Name} must come before the rows");
            else ReadRow(cells);
        }
        FillGaps();
    }

    /// <summary>In the order of the file, each with its line.</summary>
    public IEnumerable<(object Record, int Line)> Rows => rows.Values.Select(row => (row.Record, row.Line));

    public IEnumerable<(int Line, string Text)> Faults => from entry in faults from text in entry.Value select (entry.Key, text);

    void ReadHeader(string[] cells)
    {
        header = new int[cells.Length];
        for (int i = 0; i < cells.Length; i++)
        {
            string[] parts = cells[i].Split('=', 2);
            int column = header[i] = Array.FindIndex(columns, column => column.Name == parts[0]);
            // The -1 stays in the header, so ReadRow skips the cells below it and the fault
            // appears once, not on each row.
            if (column < 0) Fault($"{rowType.Name} has no column '{parts[0]}'");
            else if (i > 0 && named[column]) Fault($"column {parts[0]} appears twice in a header");
            else
            {
                named[column] = true;
                if (parts.Length == 2 && Parse(columns[column], parts[1]) != null) defaults[column] = parts[1];
            }
        }
    }

    void ReadRow(string[] cells)
    {
        if (cells.Length > header.Length) Fault($"{cells.Length} cells under {header.Length} columns");
        if (Parse(columns[0], cells[0]) is not { } key) return;
        if (key is "" or "0" or 0 or 0u)
        {
            Fault("the row has no key");
            return;
        }
        // A key seen under an earlier header continues its row: in the table above, 21 gets its
        // name on one line and its damage on a later one.
        if (!rows.TryGetValue(key, out var row)) rows[key] = row = new Row(Activator.CreateInstance(rowType)!, line, columns.Length);
        columns[0].Set(row.Record, key);

        for (int i = 1; i < header.Length; i++)
        {
            if (header[i] is var column && column < 0) continue;
            if (row.SetOn[column] > 0)
            {
                Fault($"key {key} is already defined on line {row.SetOn[column]}");
                return;
            }
            // Marked before the value is parsed, so that a faulty cell is reported once and
            // FillGaps doesn't take it for a gap.
            row.SetOn[column] = line;
            // A row may end early: 21 in the table above has three cells under four columns, so
            // crit reads as empty and becomes 0.
            string cell = i < cells.Length ? cells[i] : "";
            if (Parse(columns[column], cell == "" ? defaults[column] ?? "" : cell) is { } value) columns[column].Set(row.Record, value);
        }
    }

    /// <summary>Gives a header's default values to the rows that are not listed under it.</summary>
    void FillGaps()
    {
        line = 1;
        for (int i = 0; i < columns.Length; i++)
            if (!named[i]) Fault($"column {columns[i].Name} is missing");

        foreach (var (key, row) in rows)
        {
            line = row.Line;
            for (int i = 1; i < columns.Length; i++)
            {
                if (row.SetOn[i] > 0 || !named[i]) continue;
                // A row not listed under the header needs an explicit default even for a string,
                // whereas an empty string cell under it is accepted.
                if (defaults[i] is { } value) columns[i].Set(row.Record, Parse(columns[i], value)!);
                else Fault($"{key} has no {columns[i].Name}");
            }
        }
    }

    /// <summary>The value of a cell; null when it has a fault.</summary>
    object? Parse(TableColumn column, string cell)
    {
        if (column.Type == typeof(string))
        {
            int bytes = Encoding.UTF8.GetByteCount(cell);
            if (bytes <= column.Width) return cell;
            Fault($"{column.Name} '{cell}' takes {bytes} bytes, the limit is {column.Width}");
            return null;
        }
        bool whole = column.Type != typeof(float);
        object? number = whole ? Whole(column.Type, cell) : Real(cell);
        string expected = whole ? "integer" : "number";
        if (number == null)
            Fault(cell == "" ? $"{column.Name} is empty" : $"{column.Name} '{cell}' is not a valid {expected} for this column");
        return number;
    }

    /// <summary>
    /// The decimal sign is a point on every machine; 1e40 parses to infinity, which IsFinite
    /// refuses.
    /// </summary>
    static object? Real(string cell) =>
        float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number) ? number : null;

    static object? Whole(Type type, string cell)
    {
        // 1.5 fails here already; -1 for a uint or 3000000000 for an int fits a long, but
        // overflows in ChangeType and becomes null.
        if (!long.TryParse(cell, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)) return null;
        try
        {
            return Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
        }
        catch (OverflowException)
        {
            return null;
        }
    }

    static string Unwrap(string cell)
    {
        // Spaces go before the quotes do, so those inside quotes stay; trimming \r as well allows
        // Windows line ends.
        cell = cell.Trim(' ', '\r');
        return cell.Length > 1 && cell[0] == '"' && cell[^1] == '"' ? cell[1..^1] : cell;
    }

    void Fault(string text)
    {
        if (!faults.TryGetValue(line, out var texts)) faults[line] = texts = [];
        texts.Add(text);
    }
}
