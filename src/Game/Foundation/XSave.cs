using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Convoy.Game;

/// <summary>
/// The one save store: texts by key in memory, in front of the device's preferences and, where it is on, a copy on the
/// backend. Setting a value writes nothing; <see cref="Save"/> and the timed saves do.
/// </summary>
public sealed partial class XSave
{
    bool useServerSave;
    OrderedMap<string, string?> keyAndValueS = [];
    XSaveSys? sys;
    XSaveServer? server;

    static XSave() => World.Ended += () => instance = new();

    public static XSave instance { get; private set; } = new();

    /// <param name="getUIDFunc">Whose values they are.</param>
    /// <param name="saveDTKey">The key that holds the time of the last save.</param>
    /// <param name="useServerSave">Keep a copy on the backend; without a backend address there is none.</param>
    /// <param name="saveKeys">All save keys, joined by ",".</param>
    public void Init(Func<string> getUIDFunc, string saveDTKey, bool useServerSave, string saveKeys)
    {
        keyAndValueS = [];
        this.useServerSave = useServerSave && XWTools.HasServer;
        server = new XSaveServer();
        server.Init(getUIDFunc, [saveDTKey, saveKeys]);
        sys = new XSaveSys();
        sys.Init(getUIDFunc, [saveDTKey]);
    }

    /// <summary>What the backend's copy lacks is read from this device.</summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public string? GetString(string key, string? defaultValue)
    {
        if (!keyAndValueS.TryGetValue(key, out string? value) && sys is not null)
        {
            sys.SysGetOne(key, out value);
            if (value is not null) keyAndValueS[key] = value;
        }
        return value ?? defaultValue;
    }

    public void SetString(string key, string v)
    {
        keyAndValueS[key] = v;
        sys?.CancelDeleteKey(key);
        if (useServerSave) server?.CancelDeleteKey(key);
    }

    public int GetInt(string key, int defaultValue) =>
        int.TryParse(GetString(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public void SetInt(string key, int v) => SetString(key, v.ToString(CultureInfo.InvariantCulture));

    public long GetLong(string key, long defaultValue) =>
        long.TryParse(GetString(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : defaultValue;

    public void SetLong(string key, long v) => SetString(key, v.ToString(CultureInfo.InvariantCulture));

    /// <summary>None when nothing was saved.</summary>
    public List<T?>? GetList<T>(string name) => GetString(name, null) is { } text ? XStrAry.Read<T>(text) : null;

    public void SetList<T>(string name, IReadOnlyList<T> list) => SetString(name, XStrAry.Write(list));

    /// <summary>None when nothing was saved, or something else than a map.</summary>
    public OrderedMap<K, V?>? GetDict<K, V>(string name) where K : notnull =>
        GetString(name, null)?.Split('|') is [var keys, var values] ? XStrDict.ReadKv<K, V>(keys, values) : null;

    public void SetDict<K, V>(string name, IReadOnlyDictionary<K, V> dict) where K : notnull => SetString(name, XStrDict.WriteKv(dict));

    /// <summary>Writes everything, and starts the periods of the timed saves anew.</summary>
    public void Save()
    {
        sys?.Save();
        sys?.ReBeginIntervalSave();
        if (!useServerSave) return;
        server?.Save();
        server?.ReBeginIntervalSave();
    }

    /// <summary>Wipes everything. With a copy on the backend, the callback waits until that is wiped too.</summary>
    public void DeleteAll(Action? onClear)
    {
        keyAndValueS.Clear();
        sys?.DeleteAll(null);
        if (useServerSave) server?.DeleteAll(onClear);
        else onClear?.Invoke();
    }

    /// <summary>Deletes one key at the next save.</summary>
    public void DeleteKey(string key)
    {
        if (keyAndValueS.ContainsKey(key)) keyAndValueS[key] = null;
        sys?.DeleteKey(key);
        if (useServerSave) server?.DeleteKey(key);
    }

    /// <summary>Forgets everything in memory without writing it. <see cref="Init"/> comes next.</summary>
    public void Clear()
    {
        keyAndValueS.Clear();
        sys?.Clear();
        server?.Clear();
        sys = null;
        server = null;
    }

    public OrderedMap<string, string?> GetKeyAndValueS() => keyAndValueS;
}
