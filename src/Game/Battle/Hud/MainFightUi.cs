namespace Convoy.Game;

/// <summary>Widgets of the HUD of a chapter battle.</summary>
public sealed class MainFightUi : FightUi;
