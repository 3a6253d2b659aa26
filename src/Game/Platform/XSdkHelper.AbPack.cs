namespace Convoy.Game;

// The A/B pack: which variant of the tables this install plays. The first choice that is written is permanent.
public static partial class XSdkHelper
{
    public const string ABtest_Astr = "Aslow";
    public const string ABtest_Bstr = "Bfast";
    public const string ABtest_use_config = "use_config";
    public const string ABConfig_Save_Key = "abconfig";

    public enum ABChoose { sdk_config, a, b }

    /// <summary>Empty until it is chosen at start-up.</summary>
    public static string ABtest_config = "";

    public static bool UseAPack => ABtest_config == ABtest_Astr;
    public static bool UseBPack => ABtest_config == ABtest_Bstr;
    public static bool Force_AB => UseAPack || UseBPack;

    public static string SDK_Set_ABtest_config
    {
        set { if (SaveABConfig(value)) ABtest_config = value; }
    }

    /// <summary>Chooses the pack, before any table is loaded. A stored choice overrides the setting.</summary>
    public static void SetABTestDefault(ABChoose choice)
    {
        string stored = Prefs.GetText(ABConfig_Save_Key);
        if (stored != "")
        {
            ABtest_config = stored;
            Log.Info($"ABConfig use Prefs save:{stored}");
            return;
        }
        ABtest_config = choice switch { ABChoose.a => ABtest_Astr, ABChoose.b => ABtest_Bstr, _ => ABtest_use_config };
        if (Force_AB) SaveABConfig(ABtest_config);
    }

    /// <summary>False when a pack is stored already.</summary>
    public static bool SaveABConfig(string abstr)
    {
        if (Prefs.GetText(ABConfig_Save_Key) != "") return false;
        Prefs.Set(ABConfig_Save_Key, abstr);
        Log.Info($"ABConfig Save:  {abstr}");
        return true;
    }
}
