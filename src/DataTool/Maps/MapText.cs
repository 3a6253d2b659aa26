using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// Reads a battlefield drawn in letters.
/// <code>
/// # a comment
/// Q  unit=4 turn=180 troop=21          what Q means; 180 looks at the player
///
///  22  .....QQQ.................       row 22, counted from the far end; rows left out are free
///  23  .....QQQ.................
///  24  .....QQQ.................       an object covers all cells on which it stands
/// </code>
/// </summary>
sealed class MapText
{
    public const int Columns = 25;

    /// <summary>The scenes and the ways of the convoy are made for this depth.</summary>
    public const int Rows = 120;

    const char free = '.';

    readonly Action<int, string> report;
    readonly OrderedDictionary<char, MapLetter> letters;
    readonly char[,] cells = new char[Rows + 1, Columns + 1];       // from 1; 0 for an empty cell
    readonly int[] lines = new int[Rows + 1];                       // of each row

    /// <param name="shared">Letters that all maps know; this text may change them for itself.</param>
    /// <param name="report">Receives an error's line and message.</param>
    public MapText(string text, IReadOnlyDictionary<char, MapLetter> shared, Action<int, string> report)
    {
        this.report = report;
        letters = new(shared);
        int line = 0;
        foreach (string content in text.Split('\n'))
        {
            line++;
            string[] words = content.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length == 0 || words[0].StartsWith('#')) continue;
            if (char.IsAsciiDigit(words[0][0])) ReadRow(words, line);
            else ReadLetter(words, line);
        }
    }

    public IReadOnlyDictionary<char, MapLetter> Letters => letters;

    /// <summary>What is on the map with its line, in the order of the letters: soldiers attack the first one that they see.</summary>
    /// <param name="unit">Finds a unit by its id.</param>
    public IEnumerable<(XData.XObj Object, int Line)> Objects(Func<string, SattributeTable?> unit) =>
        from thing in RowByRow(unit).ToList() orderby letters.IndexOf(thing.Letter) select (thing.Object, thing.Line);

    IEnumerable<(XData.XObj Object, char Letter, int Line)> RowByRow(Func<string, SattributeTable?> unit)
    {
        for (int row = 1; row <= Rows; row++)
            for (int column = 1; column <= Columns; column++)
            {
                if (cells[row, column] is var letter && letter == 0) continue;
                if (!letters.TryGetValue(letter, out var meaning)) report(lines[row], $"unknown letter '{letter}'");
                else if (unit(meaning.Unit) is not { } type) report(lines[row], $"'{letter}' means unit '{meaning.Unit}', which does not exist");
                else
                {
                    var placed = new XData.XObj
                    {
                        obj_id = meaning.Unit, grid_pos_x = column, grid_pos_y = row, rot = meaning.TurnAt(column, row), bing = meaning.Troop,
                    };
                    var (width, depth) = placed.Footprint(type);
                    if (!Take(row, column, width, depth)) report(lines[row], $"'{letter}' at column {column} must cover {width} x {depth} cells");
                    yield return (placed, letter, lines[row]);
                }
                cells[row, column] = '\0';
            }
    }

    /// <summary>Clears the cells of one object. False when some of them don't have its letter.</summary>
    bool Take(int row, int column, int width, int depth)
    {
        char letter = cells[row, column];
        int found = 0;
        for (int y = row; y < row + depth && y <= Rows; y++)
            for (int x = column; x < column + width && x <= Columns; x++)
            {
                if (cells[y, x] != letter) continue;
                cells[y, x] = '\0';
                found++;
            }
        return found == width * depth;
    }

    void ReadRow(string[] words, int line)
    {
        if (!int.TryParse(words[0], NumberStyles.None, CultureInfo.InvariantCulture, out int row) || row is < 1 or > Rows)
            report(line, $"'{words[0]}' is not a row from 1 to {Rows}");
        else if (lines[row] > 0) report(line, $"row {row} is already defined on line {lines[row]}");
        else if (words.Length != 2 || words[1].Length != Columns)
            report(line, $"row {row} needs {Columns} letters without a gap, '{free}' where it is free");
        else
        {
            lines[row] = line;
            for (int column = 1; column <= Columns; column++)
                if (words[1][column - 1] is var letter && letter != free) cells[row, column] = letter;
        }
    }

    void ReadLetter(string[] words, int line)
    {
        if (words[0].Length != 1)
        {
            report(line, $"'{words[0]}' is neither a row nor a letter");
            return;
        }
        var meaning = letters.GetValueOrDefault(words[0][0]) ?? new MapLetter();
        foreach (string word in words.Skip(1).TakeWhile(word => !word.StartsWith('#')))
        {
            if (meaning.With(word) is { } changed) meaning = changed;
            else report(line, $"'{word}' is not understood: unit=, troop=, or turn= with 0, 90, 180, 270 or any");
        }
        letters[words[0][0]] = meaning;
    }
}
