namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The player's tasks.</summary>
public sealed class XTaskUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XTaskUi>(XGameConsts.k_task_ui);
}
