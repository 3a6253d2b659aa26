namespace Convoy.Game;

/// <summary>Widgets of the barracks tab.</summary>
public sealed class JunYingUi : Component
{
    /// <summary>Receives the resource bar.</summary>
    public Node property_ui;

    /// <summary>The buildings, in the order of <see cref="XGameTexts.k_junying_nameS"/>.</summary>
    public JunYingItemUi[] itemS = [];

    public Node rp_pvp, rp_zombie;
}
