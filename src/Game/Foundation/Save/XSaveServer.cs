namespace Convoy.Game;

/// <summary>
/// A copy of the values on the game's backend. A value counts as saved only when the backend has acknowledged it; until then every save
/// sends it again.
/// </summary>
public sealed class XSaveServer : AutosavedStorage
{
    readonly Dictionary<string, string?> lastSaveDataS = [];
    string save_key_s = "";

    protected override float k_save_invoke_time => 500;

    /// <summary>Runs when the backend could not wipe its copy.</summary>
    public Action? onDelAllFailed;

    /// <param name="args">The time key's name, then all save keys joined by ",".</param>
    public override void Init(GetUIDFunc getUIDFunc, string[] args)
    {
        base.Init(getUIDFunc, args);
        save_key_s = args[1];
    }

    /// <summary>Marks these values as already on the backend, so they are not sent until they change.</summary>
    public void SetCacheToLastSaveData(IReadOnlyDictionary<string, string> keyValues)
    {
        lastSaveDataS.Clear();
        foreach (var (key, value) in keyValues) lastSaveDataS[key] = value;
    }

    protected override int SysSetOneChange(string k, string? v)
    {
        if (lastSaveDataS.TryGetValue(k, out string? last) && last == v) return 0;
        return SysSetOneWithCB(k, v, ret => { if (ret == 0) lastSaveDataS[k] = v; });
    }

    public override int SysSetOne(string k, string? v) => SysSetOneWithCB(k, v, null);

    public int SysSetOneWithCB(string k, string? v, Action<int>? cb)
    {
        string uid = getUIDFunc();
        Log.Warning($"XSaveServer save uid:{XTools.MaskId(uid)} k:{k} v:{v}");
        XMainGameWeb.Server_Save(uid, k, v ?? "", cb);
        return 0;
    }

    public override int SysDelOne(string k)
    {
        Log.Error("XSaveServer SysDelOne k:" + k);
        return 0;
    }

    protected override int SysDelAll(Action? onDelAll)
    {
        Log.Info("XSaveServer SysDelAll");
        XMainGameWeb.Server_Del_All(save_key_s, () =>
        {
            Log.Info("XSaveServer success");
            onDelAll?.Invoke();
        }, () =>
        {
            Log.Info("XSaveServer failed");
            onDelAllFailed?.Invoke();
        });
        return 0;
    }

    public override void Clear()
    {
        base.Clear();
        lastSaveDataS.Clear();
    }
}
