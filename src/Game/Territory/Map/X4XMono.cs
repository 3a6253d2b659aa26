namespace Convoy.Game;

/// <summary>The parts of the territory map. The map lies in the x-y plane, and its camera looks along +z.</summary>
public sealed class X4XMono : Component
{
    /// <summary>Each child is a region or an outpost position, and is named by its id.</summary>
    public Node regions_parent, outposts_parent;

    public Camera camera_4x;
    public X4XView x4xview;

    /// <summary>Holds the labels and the arrival markers.</summary>
    public Canvas view_canvas;

    /// <summary>Its children are lines that follow the outline of the whole map: shallows, cliffs, beach.</summary>
    public Node coast;
}
