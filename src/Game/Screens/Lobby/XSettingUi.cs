namespace Convoy.Game;

/// <summary>The settings.</summary>
public sealed partial class XSettingUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XSettingUi>(XGameConsts.k_setting_ui);
}
