namespace Convoy.Game;

/// <summary>The army: troops, items and vehicles.</summary>
public sealed partial class XArmyUi : Component
{
    public static Node? Open(Action? back_cb) => XUIManager.Open<XArmyUi>(XGameConsts.k_army_ui);
}
