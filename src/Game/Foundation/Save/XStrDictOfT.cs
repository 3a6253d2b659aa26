/*
 * Converts a dictionary to and from two text layouts that must not be mixed: ReadKv and WriteKv
 * put all keys before all values, while Read and Write keep each key beside its value. Reading
 * either layout ends in the ReadKv that takes keys and values apart, which refills dict and
 * returns it, so a later read on the same instance clears an earlier result.
 */
namespace Convoy.Game;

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

    /// <summary>
    /// "3,7|10,20" gives 3 the value 10 and 7 the value 20. Text without exactly one big separator
    /// gives an empty dictionary.
    /// </summary>
    public OrderedMap<K, V?> ReadKv(string str)
    {
        dict.Clear();
        string[] halves = str.Split(separator_big[0]);
        return halves.Length == 2 ? ReadKv(halves[0], halves[1]) : dict;
    }

    public string WriteKv() => XStrDict.WriteKv(dict, separator, separator_big);

    public OrderedMap<K, V?> Read(string str)
    {
        // Drops a piece that is not exactly one key and one value, then regroups the rest for
        // ReadKv: "3,10|7|8,20" becomes the keys "3,8" and the values "10,20".
        var pairs = str.Split(separator_big[0]).Select(pair => pair.Split(separator[0])).Where(pair => pair.Length == 2).ToList();
        return ReadKv(string.Join(separator, pairs.Select(pair => pair[0])), string.Join(separator, pairs.Select(pair => pair[1])));
    }

    public string Write() => XStrDict.Write(dict, separator, separator_big);

    public string DebugStr() =>
        ItemText.Debug(string.Join("| ", dict.Select(pair => $"{ItemText.Write(pair.Key)}, {ItemText.Write(pair.Value)}")));
}
