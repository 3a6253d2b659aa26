namespace Convoy.Game;

/// <summary>
/// Serialises lists: items are joined by a separator, which no item may contain. Reading never fails: an unreadable item becomes the
/// type's default, and an empty string item becomes null.
/// </summary>
public static class XStrAry
{
    public const string k_default_separator = ",";

    /// <summary>Splits a table cell or a saved list of strings.</summary>
    public static List<string?> Read(string? str, string? separator = k_default_separator) => Read<string>(str, separator);

    public static List<T?> Read<T>(string? str, string? separator = k_default_separator) => new XStrAry<T>(separator).Read(str);

    public static string Write<T>(IReadOnlyList<T> ary, string? separator = k_default_separator) =>
        new XStrAry<T>(separator) { ary = [.. ary] }.Write();

    /// <summary>
    /// Puts the pieces of <paramref name="vaule"/> into the placeholders "{0}" to "{3}" of the template. A placeholder without a piece
    /// stays empty; "{{" and "}}" are single braces.
    /// </summary>
    public static string ReadValue(string? vaule, string? desc, string separator)
    {
        const int k_places = 4;
        string[] pieces = (vaule ?? "").Split(separator);
        var text = new System.Text.StringBuilder();
        string template = desc ?? "";
        for (int i = 0; i < template.Length; i++)
        {
            int end = template[i] == '{' ? template.IndexOf('}', i) : -1;
            if (template[i] is '{' or '}' && i + 1 < template.Length && template[i + 1] == template[i]) text.Append(template[i++]);
            else if (end > 0 && int.TryParse(template.AsSpan(i + 1, end - i - 1), out int place))
            {
                if (place >= 0 && place < Math.Min(pieces.Length, k_places)) text.Append(pieces[place]);
                i = end;
            }
            else text.Append(template[i]);
        }
        return text.ToString();
    }
}
