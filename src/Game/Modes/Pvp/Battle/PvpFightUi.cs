namespace Convoy.Game;

/// <summary>Widgets of the HUD of a match.</summary>
public sealed class PvpFightUi : Component
{
    public Text timeText, enemyName, playerName;
}
