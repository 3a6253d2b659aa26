namespace Convoy.Game;

/// <summary>A bubble at the edge of the territory map's screen.</summary>
public sealed class X4xMainQiPaoItemUi : Component
{
    /// <summary>What it points at: the main city, the target of a march, or an outpost.</summary>
    public Node main, def, find;

    /// <summary>The march has arrived: at a region, at one that an AI country holds, at an outpost.</summary>
    public Node arrive, battle, cliam;

    /// <summary>All that is visible while the target is out of view.</summary>
    public Node go;

    public Button btn;

    /// <summary>The arrow; unrotated it points down.</summary>
    public Node way;
}
