namespace Convoy.Game;

/// <summary>
/// Serialises dictionaries: all keys, "|", all values in the same order; an empty one is "|" alone. Keys and values that don't pair up
/// read as an empty dictionary.
/// </summary>
public static class XStrDict
{
    public const string k_default_separator = ",";
    public const string k_default_separator_big = "|";

    /// <param name="separator_2">The separator between values, if different.</param>
    public static OrderedMap<K, V?> ReadKv<K, V>(string? strKey, string? strValue, string? separator = k_default_separator,
        string? separator_2 = null) where K : notnull =>
        new XStrDict<K, V>(separator).ReadKv(strKey, strValue, separator_2);

    public static string WriteKv<K, V>(IReadOnlyDictionary<K, V> dict, string? separator = k_default_separator,
        string? separator_big = k_default_separator_big) where K : notnull =>
        XStrAry.Write([.. dict.Keys], separator)
        + ItemText.Separator(separator_big, k_default_separator_big)
        + XStrAry.Write([.. dict.Values], separator);

    /// <summary>Reads pairs: "3,10|7,20".</summary>
    public static OrderedMap<K, V?> Read<K, V>(string str, string? separator = k_default_separator,
        string? separator_big = k_default_separator_big) where K : notnull =>
        new XStrDict<K, V>(separator, separator_big).Read(str);

    /// <summary>Writes pairs: "3,10|7,20".</summary>
    public static string Write<K, V>(IReadOnlyDictionary<K, V> dict, string? separator = k_default_separator,
        string? separator_big = k_default_separator_big) where K : notnull =>
        string.Join(ItemText.Separator(separator_big, k_default_separator_big),
            dict.Select(pair => ItemText.Write(pair.Key) + ItemText.Separator(separator, k_default_separator) + ItemText.Write(pair.Value)));
}
