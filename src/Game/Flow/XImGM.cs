namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The console for builds that are being tried out.</summary>
public sealed class XImGM : Component
{
    public static void Open() => XUIManager.Open<XImGM>(XGameConsts.k_gmd_cmd_ui);
}
