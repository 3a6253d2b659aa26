namespace Convoy.Game;

/// <summary>Widgets of a flight of coins.</summary>
public sealed class FlyeffUi : Component
{
    // Templates of the icons.
    public Node money, zuanshi;

    // Moved to where the flight begins and ends.
    public Node start_go, end_go;

    /// <summary>Lets the effect catch touches.</summary>
    public UiRaycaster gr;
}
