namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The way into the zombie week.</summary>
public sealed class XZombieMainUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XZombieMainUi? self { get; private set; }

    public static Node? Open(Action? back_cb) => XUIManager.Open<XZombieMainUi>(XGameConsts.k_zombie_main_ui);
}
