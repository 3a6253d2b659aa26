using System.Numerics;

namespace Convoy.Engine;

/// <summary>Triangles for an <see cref="Image"/>: points around the pivot, and their places in the picture from 0 to 1.</summary>
public sealed class UiMesh
{
    public List<Vector2> Points { get; } = [];
    public List<Vector2> Places { get; } = [];
    public List<int> Triangles { get; } = [];

    /// <summary>Points along an outer edge, anticlockwise: where there is no picture, it is drawn softly.</summary>
    public List<int> Outline { get; } = [];
}
