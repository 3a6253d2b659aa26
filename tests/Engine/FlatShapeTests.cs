/*
 * Starts a test game for each case, builds a small node tree and checks line geometry from
 * Triangulate and layers set through XTools.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class FlatShapeTests
{
    [Fact]
    public void A_line_keeps_its_width_around_a_corner_and_stretches_its_texture()
    {
        using var game = TestGame.Start();
        var line = new Node { Position = new(10, 0, 0) }.Add<LineRenderer>();
        line.Points = [new(0, 0, 0), new(3, 0, 0), new(3, 1, 0)];
        line.Width = 2;
        line.Material = new Material(Material.Arrows) { TextureScale = new(8, 1), TextureOffset = new(7.5f, 0) }.Copy();
        List<FlatVertex> vertices = [];
        line.Triangulate(Vector3.UnitZ, vertices);

        var leftEdge = vertices.Where(vertex => vertex.Across > 0).Distinct()
            .Select(vertex => (MathF.Round(vertex.Position.X, 3), MathF.Round(vertex.Position.Y, 3), vertex.Along));
        // The length of 4 stretches the texture over 8, so start, corner and end get 0, 6 and 8,
        // plus .5 from the offset 7.5. On this inner side corner and end fall on the same point.
        Assert.Equal([(10, 1, .5f), (12, 1, 6.5f), (12, 1, 8.5f)], leftEdge);
    }

    [Fact]
    public void A_layer_is_set_on_the_whole_tree_and_kept_by_clones()
    {
        using var game = TestGame.Start();
        var root = new Node("root");
        var leaf = new Node("leaf", new Node("branch", root) { Active = false });
        XTools.ChangeLayer(root, "4X");
        // An unknown name must leave the layer set before.
        XTools.ChangeLayer(root, "no such layer");
        Assert.NotEqual(Layers.Default, leaf.Layer);
        Assert.Equal(Layers.Find("4X"), Node.Clone(root, null).Find("branch/leaf")!.Layer);
    }
}
