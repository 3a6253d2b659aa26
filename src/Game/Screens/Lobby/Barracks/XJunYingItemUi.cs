namespace Convoy.Game;

/// <summary>Marks a building of the barracks. It has no behaviour: <see cref="XJunYingUi"/> fills the buildings itself.</summary>
public sealed class XJunYingItemUi : Component;
