namespace Convoy.Game;

/// <summary>A view holder without widgets: the confirm dialog's cells use <see cref="SmallItemUi"/>.</summary>
public sealed class StoreAwardItemUi : Component;
