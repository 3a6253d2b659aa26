namespace Convoy.Game;

/// <summary>One file for each value.</summary>
public sealed class XSaveBak : XSaveBase
{
    const string k_bak_path = "save_bak";
    const string k_bak_extension = ".sb";

    string path = "";

    protected override float k_save_invoke_time => 300;

    /// <param name="args">The time key's name, and optionally a parent folder to use instead of the saved game's.</param>
    public override void Init(Func<string> getUIDFunc, string[] args)
    {
        base.Init(getUIDFunc, args);
        path = Path.Combine(args is [_, var folder, ..] ? folder : FilePrefs.GameFolder, k_bak_path);
        Directory.CreateDirectory(path);
    }

    public override int SysSetOne(string k, string? v) => Try("write", () => File.WriteAllText(FileOf(k), v));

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
