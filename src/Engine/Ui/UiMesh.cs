using System.Numerics;

namespace Convoy.Engine;

/// <summary>Triangles for an <see cref="Image"/>: points around the pivot, and their texture coordinates from 0 to 1.</summary>
public sealed class UiMesh
{
    public List<Vector2> Points { get; } = [];
    public List<Vector2> Places { get; } = [];
    public List<int> Triangles { get; } = [];

    /// <summary>Points along an outer edge, anticlockwise: without a sprite, this edge is anti-aliased.</summary>
    public List<int> Outline { get; } = [];
}
