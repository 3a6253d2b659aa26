/*
 * Backs Prefs with one dictionary until another Store is set, and again after Prefs.Reset.
 */
namespace Convoy.Engine;

/// <summary>Keeps the values in memory only.</summary>
public sealed class MemoryPrefs : IPrefsStore
{
    readonly Dictionary<string, object> values = new(StringComparer.Ordinal);

    public bool Has(string key) => values.ContainsKey(key);
    public object? Get(string key) => values.GetValueOrDefault(key);
    public void Set(string key, object value) => values[key] = value;
    public void Delete(string key) => values.Remove(key);
    public void DeleteAll() => values.Clear();
    /// <summary>
    /// Reports success because there is nothing to write.
    /// </summary>
    public bool Flush() => true;
}
