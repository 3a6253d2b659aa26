namespace Convoy.Engine;

/// <summary>Keeps strings and integers.</summary>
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
