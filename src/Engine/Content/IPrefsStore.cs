namespace Convoy.Engine;

/// <summary>Keeps texts and whole numbers.</summary>
public interface IPrefsStore
{
    bool Has(string key);

    /// <summary>A string, an int, or null.</summary>
    object? Get(string key);

    void Set(string key, object value);
    void Delete(string key);
    void DeleteAll();
    bool Flush();
}

/// <summary>Forgets everything with the process.</summary>
public sealed class MemoryPrefs : IPrefsStore
{
    readonly Dictionary<string, object> values = new(StringComparer.Ordinal);

    public bool Has(string key) => values.ContainsKey(key);
    public object? Get(string key) => values.GetValueOrDefault(key);
    public void Set(string key, object value) => values[key] = value;
    public void Delete(string key) => values.Remove(key);
    public void DeleteAll() => values.Clear();
    public bool Flush() => true;
}
