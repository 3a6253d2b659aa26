using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Json.Nodes;

namespace Convoy.Game;

/// <summary>
/// The save store: an in-memory cache of strings by key, backed by the device's preferences and, if enabled, a copy on the backend.
/// Setting a value writes nothing; <see cref="Save"/> and the timed saves do.
/// </summary>
public sealed class XSave
{
    bool useServerSave;
    readonly List<Action> deferredWrites = [];
    XSaveSys? sys;
    XSaveServer? server;

    /// <summary>Brings all values up to date, so that a timed save does not mix old and new ones.</summary>
    public Action? beforeTimedSave;

    /// <summary>Tells the player that the game could not be saved. False when he can't see it: then the next failure tries again.</summary>
    public Func<bool>? tellSaveFailed;

    public static XSave instance { get; private set; } = new();

    /// <summary>Every access first runs the deferred writes, so readers never see a stale value.</summary>
    OrderedMap<string, string?> keyAndValueS
    {
        get
        {
            while (deferredWrites is [var write, ..])
            {
                deferredWrites.RemoveAt(0);
                write();
            }
            return field;
        }
        set
        {
            deferredWrites.Clear();
            field = value;
        }
    } = [];

    /// <summary>
    /// The save format version: the stored one while old records are being read, then the current one. Records choose their parser by
    /// it.
    /// </summary>
    public string curVerOnLoad { get; set; } = "";

    /// <param name="saveDTKey">The key that holds the time of the last save.</param>
    /// <param name="useServerSave">Keep a copy on the backend; ignored without a backend address.</param>
    /// <param name="saveKeys">All save keys, joined by ",".</param>
    public void Init(GetUIDFunc getUIDFunc, string saveDTKey, bool useServerSave, string saveKeys)
    {
        keyAndValueS = [];
        this.useServerSave = useServerSave && XWTools.HasServer;
        server = new XSaveServer();
        server.Init(getUIDFunc, [saveDTKey, saveKeys]);
        sys = new XSaveSys();
        sys.Init(getUIDFunc, [saveDTKey]);
    }

    /// <summary>Values missing from the backend's copy are read from this device.</summary>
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

    /// <summary>
    /// For data that change far more often than the store is used: <paramref name="write"/> sets their values once, just before
    /// the next read, write or save.
    /// </summary>
    public void Defer(Action write)
    {
        if (!deferredWrites.Contains(write)) deferredWrites.Add(write);
    }

    public int GetInt(string key, int defaultValue) =>
        int.TryParse(GetString(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : defaultValue;

    public void SetInt(string key, int v) => SetString(key, v.ToString(CultureInfo.InvariantCulture));

    public long GetLong(string key, long defaultValue) =>
        long.TryParse(GetString(key, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out long value) ? value : defaultValue;

    public void SetLong(string key, long v) => SetString(key, v.ToString(CultureInfo.InvariantCulture));

    /// <summary>Null when nothing was saved.</summary>
    public List<T?>? GetList<T>(string name) => GetString(name, null) is { } text ? XStrAry.Read<T>(text) : null;

    public void SetList<T>(string name, IReadOnlyList<T> list) => SetString(name, XStrAry.Write(list));

    /// <summary>Null when nothing was saved, or the value is not a dictionary.</summary>
    public OrderedMap<K, V?>? GetDict<K, V>(string name) where K : notnull =>
        GetString(name, null)?.Split('|') is [var keys, var values] ? XStrDict.ReadKv<K, V>(keys, values) : null;

    public void SetDict<K, V>(string name, IReadOnlyDictionary<K, V> dict) where K : notnull => SetString(name, XStrDict.WriteKv(dict));

    /// <summary>Writes everything, and restarts the periods of the timed saves.</summary>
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

    // Export and import of the store, for debugging.

    public void SaveJson(string filePath)
    {
        var copy = new JsonObject();
        foreach (var (key, value) in keyAndValueS) copy[key] = value;
        File.WriteAllText(filePath, copy.ToJsonString());
    }

    /// <summary>Imports all values from an exported file.</summary>
    /// <returns>-1 when there is no file.</returns>
    public int LoadJson(string filePath)
    {
        if (!File.Exists(filePath)) return -1;
        foreach (var (key, value) in JsonNode.Parse(File.ReadAllText(filePath))!.AsObject()) SetString(key, value?.ToString() ?? "");
        return 0;
    }

    /// <summary>Loads the player's data, or creates them, and starts the timed saves.</summary>
    /// <param name="isClear">Wipe first, with <paramref name="clearFunc"/>.</param>
    /// <param name="onInited">False when the data exist but could not be read: nothing may be saved then.</param>
    public void LoadAndCreate(bool isClear, string versionKey, string curVersion, string allSaveKeyS, delLoadFunc loadFunc,
        delCreateFunc createFunc, delClearFunc clearFunc, Action<bool>? onInited)
    {
        keyAndValueS = [];
        if (isClear)
        {
            if (server is not null) server.onDelAllFailed = () => Complete(loaded: false, failed: true);
            clearFunc(() => Complete(loaded: false, failed: false));
        }
        else if (useServerSave)
            XMainGameWeb.Server_Load(allSaveKeyS, (values, times) => { Merge(values, times); Load(); }, () => Complete(loaded: false, failed: true));
        else Load();

        void Load()
        {
            bool loaded = false, failed = false;
            try
            {
                CheckPpVersion(versionKey, curVersion);
                loaded = loadFunc() == 0;
            }
            catch (Exception fault)
            {
                failed = true;
                Log.Error("loading the player's data", fault);
            }
            Complete(loaded, failed);
        }

        void Complete(bool loaded, bool failed)
        {
            if (server is not null) server.onDelAllFailed = null;
            if (failed)
            {
                Log.Warning("LoadAndCreate all save error");
                onInited?.Invoke(false);
                return;
            }
            if (!loaded)
            {
                Log.Warning("LoadAndCreate no save invoke create");
                createFunc();
                sys?.Save();
                if (useServerSave) server?.Save();
            }
            sys?.BeginIntervalSave();
            if (useServerSave) server?.BeginIntervalSave();
            onInited?.Invoke(true);
        }
    }

    /// <summary>Remembers the version of the stored data.</summary>
    /// <returns>-1 when it differs from the current one.</returns>
    public int CheckPpVersion(string version_key, string client_version)
    {
        string stored = GetString(version_key, "");
        curVerOnLoad = stored == "" ? client_version : stored;
        return curVerOnLoad == client_version ? 0 : -1;
    }

    public void SavePpVersion(string version_key, string version) => SetString(version_key, version);

    /// <summary>For each value on the backend, keeps the newer of the remote and the local version.</summary>
    void Merge(Dictionary<string, string> values, Dictionary<string, string> times)
    {
        foreach (var (key, value) in values)
        {
            long backendTime = value != "" && times.TryGetValue(key, out string? time) && long.TryParse(time, out long written) ? written : 0;
            if (sys!.GetSaveDtOne(key) < backendTime)
            {
                SetString(key, value);
                continue;
            }
            Log.Warning($"use sys save key: {key}value:{value}");
            Log.Warning("cur sys use uid: " + XTools.MaskId(XSdkHelper.GetUserUniqueID()));
            SetString(key, sys.GetString(key, ""));
        }
        server!.SetCacheToLastSaveData(values);                     // a newer local value was cut off when the game ended: it is sent again
    }
}
