/*
 * Opens the task screen through XUIManager, returning its node.
 */
namespace Convoy.Game;

/// <summary>The player's tasks.</summary>
public sealed partial class XTaskUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XTaskUi>(XGameConsts.k_task_ui);
}
