namespace Convoy.Game;

/// <summary>Where resource packs and loose table files would be: in the installation, or among the user's files after an update.</summary>
public sealed class IOPath
{
    const string k_file_scheme = "file:///";

    public bool IsHotUpdate;
    public string PersistentDataPath = FilePrefs.GameFolder;

    public static IOPath Instance => field ??= new();

    public string NowPlatformName => "Android";
    public string NowPlatformPath => IsHotUpdate ? PersistentDataPath + "/" : AppContext.BaseDirectory + "!assets/";
    public string NowPlatformRootPath => NowPlatformPath + NowPlatformName + "/";
    public string NowPlatformUrl => k_file_scheme + NowPlatformPath;
    public string NowPlatformRootUrl => k_file_scheme + NowPlatformRootPath;
}
