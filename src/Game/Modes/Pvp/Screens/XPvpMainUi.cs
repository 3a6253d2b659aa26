namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The way into the duels, with the player's rank.</summary>
public sealed class XPvpMainUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XPvpMainUi? self { get; private set; }

    public static Node? Open(Action? pick_cb, Action? back_cb) => XUIManager.Open<XPvpMainUi>(XGameConsts.k_pvp_main_ui);
}
