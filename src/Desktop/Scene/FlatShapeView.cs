/*
 * Gathers the visible shapes of the frame, sorts them, and turns them into one list of triangles
 * for a single draw call. Add appends one shape's corners, with colour and pattern stored in each
 * corner, so that shapes of different materials can share the call.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Convoy.Desktop;

/// <summary>Draws all lines and areas of the scene in one call, by their order.</summary>
sealed class FlatShapeView : IDisposable
{
    readonly GpuProgram program = new(SceneShaders.SpriteVertex, SceneShaders.FlatFragment);
    readonly StreamedTriangles triangles = new();
    /// <summary>
    /// The lists are kept between frames to reuse their memory; Draw clears them before it fills
    /// them.
    /// </summary>
    readonly List<(int Order, int Index)> sorted = [];
    readonly List<FlatVertex> ofShape = [];
    readonly List<StreamedTriangles.Corner> corners = [];

    public void Draw(ViewProjection viewProjection)
    {
        var shapes = FlatShape.Shown;
        sorted.Clear();
        for (int i = 0; i < shapes.Length; i++)
            if (viewProjection.Draws(shapes[i])) sorted.Add((shapes[i].Order, i));
        // Tuples compare by Order and then by Index, so shapes of equal order keep their sequence
        // although Sort itself isn't stable.
        sorted.Sort();

        corners.Clear();
        foreach (var (_, index) in sorted) Add(shapes[index], viewProjection.Forward);
        if (corners.Count == 0) return;
        program.Use();
        viewProjection.SetUniforms(program);
        triangles.Draw(CollectionsMarshal.AsSpan(corners));
    }

    public void Dispose()
    {
        triangles.Dispose();
        program.Dispose();
    }

    void Add(FlatShape shape, Vector3 view)
    {
        Colour own = shape.Colour, tint = shape.Material?["_Color"] ?? Colour.White;
        uint colour = Pack.Bytes(new Colour(own.R * tint.R, own.G * tint.G, own.B * tint.B, own.A * tint.A));
        // The number travels in the third value of Within; shapes without one of these shaders get
        // 0.
        float pattern = shape.Material?.Shader switch { Material.Dashes => 1, Material.Arrows => 2, Material.Border => 3, _ => 0 };
        ofShape.Clear();
        shape.Triangulate(view, ofShape);
        foreach (var vertex in ofShape)
            corners.Add(new() { Position = vertex.Position, Within = new(vertex.Along, vertex.Across, pattern, 0), Colour = colour });
    }
}
