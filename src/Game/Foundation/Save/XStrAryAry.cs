/*
 * Turns text into a grid of strings and back, with XStrAry splitting at both levels: first into
 * rows, then each row into items. The static methods work on a fresh instance for each call. An
 * instance keeps its rows in aryary, which Read refills and Write joins.
 */
namespace Convoy.Game;

/// <summary>Serialises rows of strings as "a,b|c,d". Rows whose length differs from the first are dropped.</summary>
public sealed class XStrAryAry(string? separator = XStrAryAry.k_default_separator,
    string? separator_big = XStrAryAry.k_default_separator_big)
{
    public const string k_default_separator = XStrDict.k_default_separator, k_default_separator_big = XStrDict.k_default_separator_big;

    readonly string separator = ItemText.Separator(separator, k_default_separator);
    readonly string separator_big = ItemText.Separator(separator_big, k_default_separator_big);

    public List<List<string?>> aryary = [];

    public static List<List<string?>> Read(string str, string? separator, string? separator_big) =>
        new XStrAryAry(separator, separator_big).Read(str);

    public static string Write<T>(IEnumerable<IReadOnlyList<T>> aryary, string? separator, string? separator_big) =>
        new XStrAryAry(separator, separator_big)
        {
            aryary = [.. aryary.Select(row => row.Select(item => (string?)item?.ToString()).ToList())],
        }.Write();

    /// <summary>
    /// Returns aryary itself, so another read on this instance empties the list handed out before.
    /// </summary>
    public List<List<string?>> Read(string str)
    {
        aryary.Clear();
        foreach (string? row in XStrAry.Read(str.Replace("\n", ""), separator_big))
        {
            var items = XStrAry.Read(row, separator);
            // The first row sets the width: "a,b|c|d,e" keeps a,b and d,e. An empty first row has
            // no items, so "|a,b" yields one empty row and loses a,b.
            if (aryary.Count == 0 || items.Count == aryary[0].Count) aryary.Add(items);
        }
        return aryary;
    }

    public string Write() => string.Join(separator_big, aryary.Select(row => XStrAry.Write(row, separator)));

    public string DebugStr() => ItemText.Debug(string.Join("| ", aryary.Select(row => string.Join(", ", row))));
}
