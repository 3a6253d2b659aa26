namespace Convoy.Game;

/// <summary>The console for builds that are being tried out.</summary>
public sealed partial class XImGM : Component
{
    public static void Open() => XUIManager.Open<XImGM>(XGameConsts.k_gmd_cmd_ui);
}
