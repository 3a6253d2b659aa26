using System.Numerics;

namespace Convoy.Engine;

/// <summary>The ground on which <see cref="PathAgent"/>s walk: a rectangle of cells around the object.</summary>
public sealed class WalkArea : Component
{
    /// <summary>Extent along x and z.</summary>
    public Vector2 Size = new(25, 120);

    public float CellSize = .5f;
}

/// <summary>Cuts a rectangle around its object out of the walkable ground; follows the object when it moves.</summary>
public sealed class WalkCut : Component
{
    /// <summary>Extent along x and z.</summary>
    public Vector2 Size = Vector2.One;
}
