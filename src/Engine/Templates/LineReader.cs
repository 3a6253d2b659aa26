/*
 * Read cuts a file at line feeds and gives each remaining line its own reader, whose position the
 * parsing methods share. Items, Value and Element descend from the line to single elements, and
 * Element calls Items again for braces, so groups can nest. Each leaves the position just behind
 * what it took. A FormatException from any depth drops that one line and goes to the Faults, and
 * reading continues.
 */
using System.Text;

namespace Convoy.Engine;

/// <summary>
/// Splits authored text into lines and items. All data files share this syntax: two spaces per indentation level, "# " begins a
/// comment, strings with spaces are quoted, and a value continues after a comma or a semicolon.
/// </summary>
sealed class LineReader
{
    readonly string text;
    int at;

    LineReader(string text) => this.text = text;

    public static List<AuthoredLine> Read(string file, Faults faults)
    {
        var lines = new List<AuthoredLine>();
        int number = 0;
        foreach (string raw in file.TrimStart('\uFEFF').Split('\n'))
        {
            // Counted before blank lines and comments are skipped, so that faults show the line
            // number of the file.
            number++;
            string line = raw.TrimEnd();
            int spaces = line.Length - line.TrimStart(' ').Length;
            if (spaces == line.Length || line[spaces] == '#') continue;
            if (line[spaces] == '\t') { faults.Add(number, "a tab before the first word; indent by two spaces per level"); continue; }
            // Reported, but the line is still read with its depth rounded down: three spaces give
            // depth 1.
            if (spaces % 2 != 0) faults.Add(number, $"{spaces} spaces before the first word; indent by two spaces per level");
            try
            {
                lines.Add(new AuthoredLine(number, spaces / 2, new LineReader(line) { at = spaces }.Items(inBraces: false)));
            }
            catch (FormatException fault) { faults.Add(number, fault.Message); }
        }
        return lines;
    }

    char Next => at < text.Length ? text[at] : '\0';

    List<Item> Items(bool inBraces)
    {
        var items = new List<Item>();
        while (true)
        {
            SkipSpaces();
            if (Next == '}' && inBraces) { at++; return items; }
            // Within a line, '#' needs a space or the line's end behind it to begin a comment;
            // otherwise a colour such as #d2c2a0 would be lost.
            if (Next == '\0' || Next == '#' && (at + 1 == text.Length || text[at + 1] == ' '))
                return inBraces ? throw new FormatException("a '{' without its '}'") : items;
            // A key is first read as a value, since only the '=' behind it, spaces allowed, shows
            // what it is.
            var value = Value();
            int end = at;
            SkipSpaces();
            if (Next == '=' && value.Word is { } key)
            {
                at++;
                SkipSpaces();
                items.Add(new Item(key, Value()));
            }
            else
            {
                at = end;
                items.Add(new Item(null, value));
            }
        }
    }

    Value Value()
    {
        List<IReadOnlyList<Element>> rows = [];
        List<Element> row = [Element()];
        while (true)
        {
            int end = at;
            SkipSpaces();
            if (Next is not (',' or ';')) { at = end; break; }
            // A comma extends the row and a semicolon starts the next, so "1,2;3" gives the rows
            // [1,2] and [3]. Either must be followed by an element, so "1," throws.
            if (text[at++] == ';') { rows.Add(row); row = []; }
            SkipSpaces();
            row.Add(Element());
        }
        rows.Add(row);
        return new Value(rows);
    }

    Element Element()
    {
        if (Next == '"') return new Element(Quoted(), Quoted: true);
        if (Next == '{') { at++; return new Element("", Group: Items(inBraces: true)); }
        int start = at;
        while (Next is not ('\0' or ' ' or ',' or ';' or '=' or '"' or '{' or '}')) at++;
        if (at > start) return new Element(text[start..at]);
        throw new FormatException(at == text.Length ? "a value is missing at the end of the line" : $"'{Next}' where a value should be");
    }

    string Quoted()
    {
        var content = new StringBuilder();
        // The first step passes the opening quote. After a backslash the position moves once more,
        // so an escaped quote is added to the content and does not end the string.
        for (at++; Next != '"'; at++)
        {
            if (Next == '\0') throw new FormatException("a string without its closing quote");
            if (Next != '\\') { content.Append(Next); continue; }
            at++;
            content.Append(Next switch
            {
                'n' => '\n',
                '"' => '"',
                '\\' => '\\',
                _ => throw new FormatException("'\\' must be followed by n for a line feed, a quote, or a second '\\'"),
            });
        }
        at++;
        return content.ToString();
    }

    void SkipSpaces()
    {
        while (Next is ' ' or '\t') at++;
    }
}
