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
        XStrAry.Write([.. dict.Keys], separator) + ItemText.Separator(separator_big, k_default_separator_big) + XStrAry.Write([.. dict.Values], separator);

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

/// <summary>Reads and writes a dictionary of one key and value type.</summary>
public sealed class XStrDict<K, V>(string? separator = XStrDict.k_default_separator,
    string? separator_big = XStrDict.k_default_separator_big) where K : notnull
{
    readonly string separator = ItemText.Separator(separator, XStrDict.k_default_separator);
    readonly string separator_big = ItemText.Separator(separator_big, XStrDict.k_default_separator_big);

    public OrderedMap<K, V?> dict = [];

    public OrderedMap<K, V?> ReadKv(string? strKey, string? strValue, string? separator_2 = null)
    {
        dict.Clear();
        if (string.IsNullOrEmpty(strKey) || string.IsNullOrEmpty(strValue)) return dict;
        var keys = XStrAry.Read<K>(strKey, separator);
        var values = XStrAry.Read<V>(strValue, string.IsNullOrEmpty(separator_2) ? separator : separator_2);
        if (keys.Count != values.Count) return dict;
        // For a repeated key the first value wins.
        for (int i = 0; i < keys.Count; i++) dict.TryAdd(keys[i] ?? (K)(object)"", values[i]);
        return dict;
    }

    public OrderedMap<K, V?> ReadKv(string str)
    {
        dict.Clear();
        string[] halves = str.Split(separator_big[0]);
        return halves.Length == 2 ? ReadKv(halves[0], halves[1]) : dict;
    }

    public string WriteKv() => XStrDict.WriteKv(dict, separator, separator_big);

    public OrderedMap<K, V?> Read(string str)
    {
        var pairs = str.Split(separator_big[0]).Select(pair => pair.Split(separator[0])).Where(pair => pair.Length == 2).ToList();
        return ReadKv(string.Join(separator, pairs.Select(pair => pair[0])), string.Join(separator, pairs.Select(pair => pair[1])));
    }

    public string Write() => XStrDict.Write(dict, separator, separator_big);

    public string DebugStr() =>
        ItemText.Debug(string.Join("| ", dict.Select(pair => $"{ItemText.Write(pair.Key)}, {ItemText.Write(pair.Value)}")));
}
