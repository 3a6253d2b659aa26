namespace Convoy.Game;

public sealed partial class XSave
{
    /// <summary>
    /// The version of the save format in force: the stored one while old records are read, then the current one. Records
    /// choose the reader of their text by it.
    /// </summary>
    public string curVerOnLoad { get; set; } = "";

    /// <summary>Loads the player's data, or creates them, and starts the timed saves.</summary>
    /// <param name="isClear">Wipe first, with <paramref name="clearFunc"/>.</param>
    /// <param name="loadFunc">0 when the data were loaded, anything else when nothing was saved.</param>
    /// <param name="createFunc">Puts fresh data into the store.</param>
    /// <param name="onInited">False when the data exist but could not be read: nothing may be saved then.</param>
    public void LoadAndCreate(bool isClear, string versionKey, string curVersion, string allSaveKeyS, Func<int> loadFunc,
        Action createFunc, Action<Action> clearFunc, Action<bool>? onInited)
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
    /// <returns>-1 when it is another than the current one.</returns>
    public int CheckPpVersion(string version_key, string client_version)
    {
        string stored = GetString(version_key, "");
        curVerOnLoad = stored == "" ? client_version : stored;
        return curVerOnLoad == client_version ? 0 : -1;
    }

    public void SavePpVersion(string version_key, string version) => SetString(version_key, version);

    /// <summary>Of each value that the backend holds, the one written last counts, here or there.</summary>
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
        server!.SetCacheToLastSaveData(keyAndValueS);
    }
}
