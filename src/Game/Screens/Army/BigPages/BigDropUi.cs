namespace Convoy.Game;

/// <summary>Widgets of a large drop, shown as an upgrade card.</summary>
public sealed class BigDropUi : Component
{
    public CommonCultivateUi commui;
}
