namespace Convoy.Game;

/// <summary>One file for each value.</summary>
public sealed class XSaveBak : XSaveBase
{
    const string k_bak_path = "save_bak";
    const string k_bak_extension = ".sb";

    /// <summary>Seconds of real time between two backups.</summary>
    const float k_bak_save_invoke_time = 300;

    string path = "";
    bool isBeginIntervalSaveBak;

    /// <param name="args">The time key's name, and optionally a parent folder to use instead of the saved game's.</param>
    public override void Init(GetUIDFunc getUIDFunc, string[] args)
    {
        base.Init(getUIDFunc, args);
        path = Path.Combine(args is [_, var folder, ..] ? folder : FilePrefs.GameFolder, k_bak_path);
        Directory.CreateDirectory(path);
    }

    /// <summary>Starts the timed backups. Other saves don't postpone them.</summary>
    public void BeginIntervalSave()
    {
        if (isBeginIntervalSaveBak) return;
        isBeginIntervalSaveBak = true;
        XInstance.StartInvokeAfter(OnBeginIntervalSaveBak, k_bak_save_invoke_time, true);
    }

    /// <summary>Null is a deleted value, which must not come back as an empty string.</summary>
    public override int SysSetOne(string k, string? v) => v is null ? SysDelOne(k) : Try("write", () => File.WriteAllText(FileOf(k), v));

    public override int SysGetOne(string k, out string? v)
    {
        string? text = null;
        int ret = File.Exists(FileOf(k)) ? Try("read", () => text = File.ReadAllText(FileOf(k))) : 0;
        v = text;
        return ret;
    }

    public override int SysDelOne(string k) => Try("delete", () => File.Delete(FileOf(k)));

    protected override int SysDelAll(Action? onDelAll)
    {
        foreach (string file in Directory.GetFiles(path)) SysDelOne(Path.GetFileNameWithoutExtension(file));
        return 0;
    }

    void OnBeginIntervalSaveBak()
    {
        isBeginIntervalSaveBak = false;
        Save();
        BeginIntervalSave();
    }

    string FileOf(string k) => Path.Combine(path, k + k_bak_extension);

    static int Try(string operation, Action action)
    {
        try
        {
            action();
            return 0;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"BakSave {operation} error : {fault.Message}");
            return -1;
        }
    }
}
