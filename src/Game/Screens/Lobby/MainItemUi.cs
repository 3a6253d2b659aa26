namespace Convoy.Game;

/// <summary>Widgets of a number that floats up.</summary>
public sealed class MainItemUi : Component
{
    public Text numtext;
}
