namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The gifts of the running event.</summary>
public sealed class XActionGiftUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XActionGiftUi>(XGameConsts.k_action_gift_ui);
}
