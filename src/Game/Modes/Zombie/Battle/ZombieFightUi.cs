namespace Convoy.Game;

/// <summary>Widgets of the HUD of the zombie mode.</summary>
public sealed class ZombieFightUi : FightUi;
