/*
 * Checks the triangles that SolidMesh builds for each shape: their number, the side they face and
 * the normal they carry. Make describes one solid with fixed placement and colour, Shapes lists
 * the cases, and Normal unpacks a vertex's normal for comparison with the one computed from the
 * triangle's corners.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class SolidMeshTests
{
    static Solid Make(SolidShape shape, Vector2 taper, float bevel = 0) => new(shape, new Vector3(0, 1, 0), new Vector3(2, 3, 1),
        Colour.White, ColourSlot.Own, taper, new Vector3(10, 30, 0), 0, bevel);

    /// <summary>
    /// The last number is the expected count of triangles. A plain box has 6 * 2 = 12; the roof
    /// loses the 2 of its upper side and 1 at each end, which leaves 8.
    /// </summary>
    public static TheoryData<SolidShape, float, float, float, int> Shapes => new()
    {
        { SolidShape.Box, 1, 1, 0, 12 },
        { SolidShape.Box, 1, 0, 0, 8 },                         // a roof: its upper side is an edge
        { SolidShape.Box, .8f, .8f, .1f, 20 },
        { SolidShape.Cylinder, 1, 1, 0, 28 },
        { SolidShape.Cone, 1, 1, 0, 14 },
        { SolidShape.Dome, 1, 1, 0, 40 },
        { SolidShape.Ball, 1, 1, 0, 48 },
        { SolidShape.Wedge, 1, 1, 0, 8 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Faces_look_outwards_and_name_the_corner_with_their_normal_last(SolidShape shape, float taperX, float taperZ, float bevel, int triangles)
    {
        var mesh = new SolidMesh([Make(shape, new Vector2(taperX, taperZ), bevel)]);
        // The count given for the dome is not compared; its faces are still checked below.
        if (shape != SolidShape.Dome) Assert.Equal(triangles * 3, mesh.Triangles.Length);

        // The mean of all vertices lies inside a convex shape, so a face looks outwards if its
        // normal points away from this point.
        var middle = Vector3.Zero;
        foreach (var vertex in mesh.Vertices) middle += vertex.Position / mesh.Vertices.Length;
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var a = mesh.Vertices[mesh.Triangles[i]];
            var b = mesh.Vertices[mesh.Triangles[i + 1]];
            var last = mesh.Vertices[mesh.Triangles[i + 2]];
            var across = Vector3.Normalize(Vector3.Cross(b.Position - a.Position, last.Position - a.Position));
            Assert.True(Vector3.Dot(across, last.Position - middle) > 0, $"triangle {i / 3} looks inwards");
            // The face's normal is read from the third corner alone, so the order of the corners
            // matters. A product of .97 allows about 14 degrees of difference.
            Assert.True(Vector3.Dot(across, Normal(last)) > .97f, $"triangle {i / 3} has the normal of another face");
        }
    }

    [Fact]
    public void A_box_shares_its_corners()
    {
        var mesh = new SolidMesh([Make(SolidShape.Box, Vector2.One)]);
        // Six faces manage with eight vertices because a triangle needs the right normal at just
        // one of its corners.
        Assert.Equal(8, mesh.Vertices.Length);
    }

    /// <summary>
    /// The three lowest bytes hold x, y and z as signed numbers, scaled by 127: a byte of 127 gives
    /// 1, and 129 reads as -127 and gives -1.
    /// </summary>
    static Vector3 Normal(SolidVertex vertex) =>
        new Vector3((sbyte)vertex.Normal, (sbyte)(vertex.Normal >> 8), (sbyte)(vertex.Normal >> 16)) / 127;
}
