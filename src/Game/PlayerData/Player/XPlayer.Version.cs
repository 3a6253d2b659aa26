namespace Convoy.Game;

// The format in which the records are saved. Fields that it brought stand at the end of their record.
public sealed partial class XPlayer
{
    public static void SavePpVersion() => XSave.instance.SavePpVersion(XGameConsts.k_pp_version_key, XGameConsts.k_pp_version_value);

    /// <summary>An unknown version counts as the oldest.</summary>
    public static bool IsPpVersionOld(string version, string need_version) => GetSaveVerInt(version, 0) < GetSaveVerInt(need_version, 0);

    public static int GetSaveVerInt(string version, int default_value) => XGameConsts.k_pp_version_map.GetValueOrDefault(version, default_value);
}
