namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The map of the chapters.</summary>
public sealed class XMapUiNew : Component
{
    /// <param name="needShowPass">Shows how the stage that was just passed is taken.</param>
    public static Node? Open(bool needShowPass, Action? back_cb) => XUIManager.Open<XMapUiNew>(XGameConsts.k_chapter_map_ui_new);
}
