namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What the player sees and uses in a battle of the zombie mode.</summary>
public sealed class XZombieFightUi : XFightBaseUi
{
    /// <summary>None while the screen is closed.</summary>
    public static XZombieFightUi? instance { get; private set; }

    public static void Open() => XUIManager.Open<XZombieFightUi>(XGameConsts.k_zombie_fight_ui);
}
