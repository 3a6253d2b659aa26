namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The army: troops, items and vehicles.</summary>
public sealed class XArmyUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XArmyUi>(XGameConsts.k_army_ui);
}
