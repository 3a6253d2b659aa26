namespace Convoy.Game;

/// <summary>The gifts of the running event.</summary>
public sealed partial class XActionGiftUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XActionGiftUi>(XGameConsts.k_action_gift_ui);
}
