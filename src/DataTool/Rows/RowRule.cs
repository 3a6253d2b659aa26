using System.Text;
using System.Text.RegularExpressions;

namespace Convoy.DataTool;

/// <summary>
/// Makes the rows of a table that follow a formula: data/tables/SItemlvData.rule makes SItemlvData.tsv.
/// <code>
/// # a comment
/// each id    damage  num=0         a row for each of these,
///      i1    200                   # air strike
///      i6    0       num=3
/// each lv = 1..10                  at each of these levels
///
/// item_id = id                     a column of the table, or a name for the lines below
/// id      = "{id}_{lv}"
/// damage  = up(damage * 1.1 ^ (lv - 1))
/// </code>
/// </summary>
sealed partial class RowRule
{
    sealed class Loop(string[] names)
    {
        public readonly string[] Names = names;
        public readonly List<string[]> Rows = [];
        public string? From, To;                        // of a range
        public int Line;
    }

    readonly Type rowType;
    readonly Action<int, string> fault;
    readonly List<Loop> loops = [];
    readonly List<(string Name, string Text, int Line)> formulas = [];
    readonly Dictionary<string, string> values = [];
    readonly HashSet<string> used = [];
    readonly List<Dictionary<string, string>> made = [];

    RowRule(Type rowType, Action<int, string> fault)
    {
        this.rowType = rowType;
        this.fault = fault;
    }

    /// <returns>The text of the table; null when the rule has a fault.</returns>
    public static string? Make(Type rowType, string name, string text, Action<int, string> fault)
    {
        int faults = 0;
        var rule = new RowRule(rowType, (line, what) =>
        {
            if (faults++ == 0) fault(line, what);       // the same line fails for each row: once is enough
        });
        rule.Read(text);
        if (faults == 0) rule.Run(0);
        if (faults == 0) rule.FindUnused();
        return faults == 0 ? rule.Write(name) : null;
    }

    void Read(string text)
    {
        int line = 0;
        foreach (string raw in text.Split('\n'))
        {
            line++;
            string content = Comment().Replace(raw, "$1").TrimEnd();
            if (content == "") continue;
            if (content.StartsWith("each ")) ReadLoop(content["each ".Length..], line);
            else if (content[0] == ' ') ReadValues(content, line);
            else if (content.Split('=', 2) is [var name, var formula]) formulas.Add((name.Trim(), formula.Trim(), line));
            else fault(line, $"'{content}' is not a formula");
        }
    }

    void ReadLoop(string content, int line)
    {
        if (content.Split("..") is [var start, var to] && start.Split('=') is [var name, var from])
            loops.Add(new Loop([name.Trim()]) { From = from, To = to, Line = line });
        else
            loops.Add(new Loop(Words(content)) { Line = line });
    }

    /// <summary>Values in the order of the names; those with a default follow as name=value where they differ.</summary>
    void ReadValues(string content, int line)
    {
        if (loops.Count == 0 || loops[^1].From != null)
        {
            fault(line, "'each' with the names of these values must come before them");
            return;
        }
        string[] names = loops[^1].Names;
        string[] row = Array.ConvertAll(names, name => name.Contains('=') ? name.Split('=', 2)[1] : "");
        string[] cells = Words(content);
        int plain = names.Count(name => !name.Contains('='));
        if (cells.Length < plain) fault(line, $"{cells.Length} values for {plain} names");
        for (int i = 0; i < cells.Length; i++)
        {
            if (i < plain) row[i] = cells[i];
            else if (cells[i].Split('=', 2) is [var name, var value]
                && Array.FindIndex(names, known => known.StartsWith(name + "=")) is >= 0 and var at) row[at] = value;
            else fault(line, $"'{cells[i]}' does not match a variable with a default");
        }
        loops[^1].Rows.Add(row);
    }

    void Run(int depth)
    {
        if (depth == loops.Count)
        {
            MakeRow();
            return;
        }
        var loop = loops[depth];
        if (loop.From != null)
        {
            var (from, to) = (Work(loop.From, loop.Line), Work(loop.To!, loop.Line));
            if (from == null || to == null) return;
            for (int i = (int)Formula.Number(from); i <= (int)Formula.Number(to); i++)
            {
                values[loop.Names[0]] = $"{i}";
                Run(depth + 1);
            }
        }
        foreach (string[] row in loop.Rows)
        {
            for (int i = 0; i < row.Length; i++) values[loop.Names[i].Split('=')[0]] = row[i];
            Run(depth + 1);
        }
    }

    void MakeRow()
    {
        var outside = new Dictionary<string, string>(values);
        foreach (var (name, text, line) in formulas)
            if (Work(text, line) is { } value) values[name] = value;
        made.Add(new(values));
        values.Clear();
        foreach (var (name, value) in outside) values[name] = value;
    }

    string? Work(string formula, int line)
    {
        try
        {
            return Formula.Value(formula, Look);
        }
        catch (FormatException problem)
        {
            fault(line, problem.Message);
            return null;
        }
    }

    string? Look(string name)
    {
        used.Add(name);
        return values.GetValueOrDefault(name);
    }

    /// <summary>Otherwise a misspelt column would silently become a variable.</summary>
    void FindUnused()
    {
        foreach (var (name, _, line) in formulas)
            if (!used.Contains(name) && !IsColumn(name)) fault(line, $"{rowType.Name} has no column '{name}', and no line uses it");
    }

    bool IsColumn(string name) => TableColumn.Of(rowType).Any(column => column.Name == name);

    /// <summary>A column with the same value everywhere appears in the header only.</summary>
    string Write(string name)
    {
        string key = TableColumn.Of(rowType)[0].Name;
        string[] columns = [.. TableColumn.Of(rowType).Select(column => column.Name).Where(column => made.Count > 0 && made[0].ContainsKey(column))];
        var same = columns.Where(column => column != key && made.All(row => row[column] == made[0][column])).ToHashSet();
        var lines = new List<string[]> { columns.Where(column => !same.Contains(column)).ToArray() };
        lines.AddRange(made.Select(row => Array.ConvertAll(lines[0], column => Cell(row[column]))));

        var text = new StringBuilder($"# Made by {name}.rule: change that and remake the rows.\n\n");
        int[] widths = [.. lines[0].Select((_, i) => lines.Max(line => Width(line[i])))];
        foreach (string[] line in lines)
        {
            for (int i = 0; i < line.Length; i++)
                text.Append(i > 0 ? "\t" : "").Append(line[i])
                    .Append(' ', i < line.Length - 1 || line == lines[0] && same.Count > 0 ? widths[i] - Width(line[i]) : 0);
            if (line == lines[0])
                foreach (string column in columns.Where(same.Contains)) text.Append($"\t{column}={made[0][column]}");
            text.Append('\n');
        }
        return text.ToString();
    }

    /// <summary>A value with spaces is quoted.</summary>
    static string[] Words(string content) => [.. Word().Matches(content).Select(word => word.Value.Replace("\"", ""))];

    [GeneratedRegex("""(?:"[^"]*"|[^\s"])+""")]
    private static partial Regex Word();

    /// <summary>A # begins a comment, but not within quotes.</summary>
    [GeneratedRegex("""^((?:[^"#]|"[^"]*")*)#.*""")]
    private static partial Regex Comment();

    static string Cell(string value) => value != value.Trim() ? $"\"{value}\"" : value;

    /// <summary>The display width: a Chinese character takes two columns.</summary>
    static int Width(string cell) => cell.Sum(letter => letter >= '\u2e80' ? 2 : 1);
}
