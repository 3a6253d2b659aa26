/*
 * Measures how much of a line and of a strip stays visible around a cube, seen along z from the
 * negative side. Both run from x = -3 to 3 and the strip is 1 high, so one number serves as length
 * and as area. The full 6 shrinks to 4 where the cube covers 2.
 */
using System.Numerics;
using Convoy.DataTool;

namespace Convoy.Tests;

public sealed class FigureTests
{
    /// <summary>A cube from -1 to 1 along x and z, and from 0 to 2 upwards.</summary>
    static readonly FigureSolid cube = new(
        new Solid(SolidShape.Box, Vector3.Zero, new Vector3(2), Colour.White, ColourSlot.Own, Vector2.One, Vector3.Zero, 0), Matrix4x4.Identity);

    [Theory]
    [InlineData(1, -2, 6)]                                          // in front of it
    [InlineData(1, 0, 4)]                                           // through it
    [InlineData(1, 5, 4)]                                           // behind it
    [InlineData(3, 5, 6)]                                           // behind and above it
    public void A_solid_hides_what_lies_in_it_or_behind_it(float y, float z, float visible)
    {
        var edges = cube.Uncovered([new(-3, y, z), new(3, y, z)]);
        Assert.Equal(visible, edges.Sum(edge => Vector3.Distance(edge[0], edge[1])), .01f);

        var faces = cube.Uncovered([new(-3, y - .5f, z), new(3, y - .5f, z), new(3, y + .5f, z), new(-3, y + .5f, z)]);
        Assert.Equal(visible, faces.Sum(Area), .01f);
    }

    /// <summary>
    /// Half the sum of the cross products of neighbouring corners, the last paired with the first;
    /// Abs accepts either winding.
    /// </summary>
    static float Area(Vector3[] corners) =>
        MathF.Abs(corners.Select((corner, i) => Vector3.Cross(corner, corners[(i + 1) % corners.Length]).Z).Sum()) / 2;
}
