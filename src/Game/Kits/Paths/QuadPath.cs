/*
 * Gives each pair of neighbouring points a child that shows the one shared box mesh, stretched to
 * the segment by its scale.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A polyline in space, made of thin boxes.</summary>
public sealed class QuadPath() : PolylineDisplay(defaultWidth: 1)
{
    const float k_thickness = .02f;

    public Material? material;

    readonly SolidMesh quad = new(
        [new Solid(SolidShape.Box, new(0, -.5f, 0), new(1, 1, k_thickness), Colour.White, ColourSlot.Own, Vector2.One, Vector3.Zero, 0)]);

    protected override object? Look => material;

    public void SetQuadPath() => BuildSegments();
    /// <summary>
    /// The scale multiplies the mesh's own size: a span of 3 with width 1 gives (4, 1, 1), so the
    /// depth stays k_thickness.
    /// </summary>
    public void DrawQuad(Node segment, Vector2 start, Vector2 end) => segment.LocalScale = new Vector3(Place(segment, start, end), 1);

    protected override void AddSegment(Vector2 start, Vector2 end)
    {
        var model = new Node("Quad", Node).Add<SolidModel>();
        (model.Mesh, model.Material) = (quad, material);
        DrawQuad(model.Node, start, end);
    }
}
