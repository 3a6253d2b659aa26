namespace Convoy.Engine;

/// <summary>Strings and integers that persist between runs. <see cref="Flush"/> writes them.</summary>
public static class Prefs
{
    /// <summary>Where the values are kept; in memory until the program names a file.</summary>
    public static IPrefsStore Store { get; set; } = new MemoryPrefs();

    public static bool Has(string key) => Store.Has(key);

    /// <summary>An integer under the key reads as the empty string.</summary>
    public static string GetText(string key, string missing = "") => Store.Get(key) switch { string text => text, null => missing, _ => "" };

    /// <summary>A string under the key reads as <paramref name="missing"/>.</summary>
    public static int GetInt(string key, int missing = 0) => Store.Get(key) is int number ? number : missing;

    public static void Set(string key, string value) => Store.Set(key, value);
    public static void Set(string key, int value) => Store.Set(key, value);
    public static void Delete(string key) => Store.Delete(key);
    public static void DeleteAll() => Store.DeleteAll();

    /// <summary>False when the values could not be written; the log says why, and the last good file stays.</summary>
    public static bool Flush() => Store.Flush();

    internal static void Reset() => Store = new MemoryPrefs();
}
