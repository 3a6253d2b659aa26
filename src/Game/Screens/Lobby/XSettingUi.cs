/*
 * Opens the settings screen through XUIManager and returns its node.
 */
namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The settings.</summary>
public sealed class XSettingUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XSettingUi>(XGameConsts.k_setting_ui);
}
