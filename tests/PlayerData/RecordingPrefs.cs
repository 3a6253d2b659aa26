namespace Convoy.Tests;

/// <summary>A disk that remembers each of its states.</summary>
public sealed class RecordingPrefs : IPrefsStore
{
    readonly Dictionary<string, object> values = [];

    /// <summary>For each flush, what a game would find if the process ended just after it.</summary>
    public List<MemoryPrefs> Writes { get; } = [];

    /// <summary>Nothing can be written.</summary>
    public bool IsFull { get; set; }

    public bool Has(string key) => values.ContainsKey(key);
    public object? Get(string key) => values.GetValueOrDefault(key);
    public void Set(string key, object value) => values[key] = value;
    public void Delete(string key) => values.Remove(key);
    public void DeleteAll() => values.Clear();

    public bool Flush()
    {
        if (IsFull) return false;
        var copy = new MemoryPrefs();
        foreach (var (key, value) in values) copy.Set(key, value);
        Writes.Add(copy);
        return true;
    }
}
