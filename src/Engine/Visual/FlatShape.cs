using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Engine;

/// <summary>An unlit shape in the scene, made from a list of points. Solids hide it; among flat shapes the order decides.</summary>
public abstract class FlatShape : Component
{
    static readonly List<FlatShape> shown = [];

    /// <summary>In the object's own space, unless <see cref="InWorld"/> is set.</summary>
    public List<Vector3> Points = [];

    public bool InWorld;

    /// <summary>Higher orders are drawn later. With equal orders, so is the shape that was shown later.</summary>
    public int Order;

    /// <summary>Multiplied by the material's "_Color".</summary>
    public Colour Colour = Colour.White;

    /// <summary>Shared with the shape's clones: assign a copy before changing it. Null draws the plain colour.</summary>
    public Material? Material;

    public static ReadOnlySpan<FlatShape> Shown => CollectionsMarshal.AsSpan(shown);

    public Vector3 WorldPoint(int index) => InWorld ? Points[index] : Node.PointToWorld(Points[index]);

    /// <summary>Appends three vertices for each triangle.</summary>
    /// <param name="view">The direction in which the camera looks.</param>
    public abstract void Triangulate(Vector3 view, List<FlatVertex> vertices);

    protected internal override void OnEnable() => shown.Add(this);
    protected internal override void OnDisable() => shown.Remove(this);
}
