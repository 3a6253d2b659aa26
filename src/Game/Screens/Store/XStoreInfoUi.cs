namespace Convoy.Game;

/// <summary>Marks the pop-up of <see cref="StoreInfoUi"/>. It has no behaviour, and nothing opens it.</summary>
public sealed class XStoreInfoUi : Component;
