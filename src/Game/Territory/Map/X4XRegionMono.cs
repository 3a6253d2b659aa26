namespace Convoy.Game;

/// <summary>A region of the territory map. Its city is at the object's position.</summary>
public sealed class X4XRegionMono : Component
{
    /// <summary>The corners, counter-clockwise. Neighbours use the same two objects for the edge between them.</summary>
    public Node[] boundaryPointS = [];

    /// <summary>The colour of the land before its owner's colour is mixed in.</summary>
    public Colour ground = Colour.White;
}
