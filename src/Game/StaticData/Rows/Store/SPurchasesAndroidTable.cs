namespace Convoy.Game;

/// <summary>A gift pack that the store sells.</summary>
public sealed class SPurchasesAndroidTable : SPurchasesTable;
