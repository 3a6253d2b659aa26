namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The rewards of the PvP ranks.</summary>
public sealed class XPvpAwardUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XPvpAwardUi>(XGameConsts.k_pvp_award_ui);
}
