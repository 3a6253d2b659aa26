namespace Convoy.Game;

/// <summary>
/// A storage backend of the save store. Operations return 0 on success; any other result aborts the current save, and the next one
/// writes the values again.
/// </summary>
public abstract class XSaveBase
{
    readonly List<string> delKeyS = [];

    protected string k_key_save_dt = "save_dt";
    protected GetUIDFunc getUIDFunc = () => "";

    /// <param name="args">First the name of the key that holds the time of a save.</param>
    public virtual void Init(GetUIDFunc getUIDFunc, string[] args)
    {
        this.getUIDFunc = getUIDFunc;
        k_key_save_dt = args[0];
    }

    /// <summary>A save has been completed.</summary>
    protected virtual void OnSave() { }

    /// <summary>Writes a value if this storage considers it changed.</summary>
    protected virtual int SysSetOneChange(string k, string? v) => SysSetOne(k, v);

    public virtual int SysSetOne(string k, string? v) => 0;

    public virtual int SysGetOne(string k, out string? v)
    {
        v = null;
        return 0;
    }

    public virtual int SysDelOne(string k) => 0;
    protected virtual int SysDelAll(Action? onDelAll) => 0;

    /// <summary>Makes what was written durable.</summary>
    protected virtual int SysSave() => 0;

    public virtual void Clear() => delKeyS.Clear();

    /// <summary>Writes the store's values, carries out pending deletions and notes the time.</summary>
    public void Save()
    {
        foreach (var (key, value) in XSave.instance.GetKeyAndValueS())
            if (key != k_key_save_dt && SysSetOneChange(key, value) != 0) return;       // the time follows below
        foreach (string key in delKeyS)
            if (SysDelOne(key) != 0) return;
        if (SysSetOneChange(k_key_save_dt, XTime.TimeStampMs.ToString()) != 0 || SysSave() != 0) return;
        delKeyS.Clear();
        OnSave();
    }

    public void DeleteAll(Action? onDelAll)
    {
        delKeyS.Clear();
        SysDelAll(onDelAll);
    }

    /// <summary>Deletes the key at the next save.</summary>
    public void DeleteKey(string key)
    {
        if (!delKeyS.Contains(key)) delKeyS.Add(key);
    }

    public void CancelDeleteKey(string key) => delKeyS.Remove(key);

    public string GetString(string key, string defaultValue)
    {
        SysGetOne(key, out string? value);
        return value ?? defaultValue;
    }

    /// <summary>When the last save was completed, 0 before the first.</summary>
    public long GetSaveDt() => TimeIn(k_key_save_dt);

    /// <summary>When the key was last written, or 0 if never.</summary>
    public long GetSaveDtOne(string k) => TimeIn(k + "_" + k_key_save_dt);

    long TimeIn(string key) => long.TryParse(GetString(key, ""), out long time) ? time : 0;
}
