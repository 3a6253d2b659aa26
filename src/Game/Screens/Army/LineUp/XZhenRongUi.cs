namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The line-up that goes into battle.</summary>
public sealed class XZhenRongUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XZhenRongUi? self { get; private set; }

    public static Node? Open(Action? back_cb) => XUIManager.Open<XZhenRongUi>(XGameConsts.k_zhenrong_ui);
}
