/*
 * Turns one solid into points and faces, which it hands to a SolidBuilder. Make picks the routine
 * for the shape. Prisms and cones go through Stack, domes and balls through Round, and both get
 * their corners from Ring, while a wedge is built point by point. Points must be added before the
 * faces that use them, because a face is given by the indices that Point returned. Points are
 * relative to the centre of the solid's base; its position and turn are not applied here, but only
 * help decide whether an underside is needed.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>The points and faces of each shape. All but the wedge are rings of corners, one above the other.</summary>
static class SolidShapes
{
    /// <summary>
    /// Heights and widths are fractions of the solid's size, from the bottom up. The last width
    /// must stay 0, since Round adds no face on top.
    /// </summary>
    static readonly (float Height, float Width)[] dome = [(0, 1), (.6f, .8f), (1, 0)];
    static readonly (float Height, float Width)[] ball = [(0, 0), (.16f, .7f), (.5f, 1), (.84f, .7f), (1, 0)];

    public static void Make(in Solid solid, SolidBuilder to)
    {
        // Fewer than three sides enclose nothing, so such values, 0 included, give 8.
        int sides = solid.Sides >= 3 ? solid.Sides : 8;
        switch (solid.Shape)
        {
            case SolidShape.Box: Straight(solid, 4, to); break;
            case SolidShape.Cylinder: Straight(solid, sides, to); break;
            case SolidShape.Cone: Stack(solid, sides, [(0, Vector2.One), (1, Vector2.Zero)], to); break;
            case SolidShape.Dome: Round(solid, sides, dome, to); break;
            case SolidShape.Ball: Round(solid, sides, ball, to); break;
            case SolidShape.Wedge: Wedge(solid, to); break;
        }
    }

    static void Straight(in Solid solid, int sides, SolidBuilder to)
    {
        if (solid.Bevel <= 0)
        {
            Stack(solid, sides, [(0, Vector2.One), (1, solid.Taper)], to);
            return;
        }
        var size = new Vector2(solid.Size.X, solid.Size.Z);
        // The bevel is a length, so it is converted to fractions: size (2, 1, 1), bevel .1 and no
        // taper (1, 1) give a middle ring at height .9 with full width, and a top of (.9, .8),
        // which is .1 less on each side. A bevel higher than the solid starts its slope at the
        // base.
        float edge = 1 - Math.Min(solid.Bevel / solid.Size.Y, 1);
        var below = Vector2.Lerp(Vector2.One, solid.Taper, edge);
        var above = Vector2.Max(solid.Taper - new Vector2(solid.Bevel * 2) / size, Vector2.Zero);
        Stack(solid, sides, [(0, Vector2.One), (edge, below), (1, above)], to);
    }

    static void Stack(in Solid solid, int sides, ReadOnlySpan<(float Height, Vector2 Width)> rings, SolidBuilder to)
    {
        // A part that stands on the ground is never seen from below.
        bool floor = !solid.Open && (MathF.Abs(solid.At.Y) > .001f || solid.Turn != Vector3.Zero);
        Span<int> lower = stackalloc int[sides], upper = stackalloc int[sides];
        for (int r = 0; r < rings.Length; r++)
        {
            Ring(solid, rings[r].Height, rings[r].Width, sides, 0, upper, to);
            if (r == 0 && floor) to.Face(upper);
            for (int i = 0; r > 0 && i < sides; i++)
            {
                int next = (i + 1) % sides;
                to.Face(lower[i], lower[next], upper[next], upper[i]);
            }
            // The ring just made is the lower one of the next round; upper also keeps it, for the
            // closing face after the loop.
            upper.CopyTo(lower);
        }
        to.Face(upper);
    }

    /// <summary>Every other ring is turned by half a side: the facets become triangles, as on a cut stone.</summary>
    static void Round(in Solid solid, int sides, ReadOnlySpan<(float Height, float Width)> rings, SolidBuilder to)
    {
        Span<int> lower = stackalloc int[sides], upper = stackalloc int[sides];
        for (int r = 0; r < rings.Length; r++)
        {
            // Only a tipped dome shows its flat side.
            if (r == 1 && !solid.Open && solid.Turn != Vector3.Zero) to.Face(lower);
            // Taper grows with height: at .6 of a dome, a taper of .5 gives .8 * .7 = .56.
            var width = new Vector2(rings[r].Width) * Vector2.Lerp(Vector2.One, solid.Taper, rings[r].Height);
            Ring(solid, rings[r].Height, width, sides, r % 2 * .5f, upper, to);
            for (int i = 0; r > 0 && i < sides; i++)
            {
                int next = (i + 1) % sides;
                // Odd rings are the turned ones. There upper[i] sits midway between lower[i] and
                // lower[next]; on even rings upper[next] does, so the quad is split along its
                // other diagonal.
                if (r % 2 == 1)
                {
                    to.Face(lower[i], lower[next], upper[i]);
                    to.Face(lower[next], upper[next], upper[i]);
                }
                else
                {
                    to.Face(lower[i], lower[next], upper[next]);
                    to.Face(lower[i], upper[next], upper[i]);
                }
            }
            upper.CopyTo(lower);
        }
    }

    static void Ring(in Solid solid, float height, Vector2 width, int sides, float turned, Span<int> into, SolidBuilder to)
    {
        // A ring of four is a rectangle, so its corners lie outside the circle.
        float reach = sides == 4 ? MathF.Sqrt(.5f) : .5f;
        for (int i = 0; i < sides; i++)
        {
            // The half step puts a box's first corner at 45 degrees, where .707 * .707 = .5
            // reaches exactly half the size on both axes.
            float angle = (i + .5f + turned) * MathF.Tau / sides;
            var corner = new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * reach * width;
            into[i] = to.Point(new Vector3(corner.X * solid.Size.X, height * solid.Size.Y, corner.Y * solid.Size.Z));
        }
    }

    static void Wedge(in Solid solid, SolidBuilder to)
    {
        var half = solid.Size / 2;
        // Only the top edge at the back is tapered, and only by X; the front edge keeps the full
        // width.
        float top = half.X * solid.Taper.X;
        int backLeft = to.Point(new Vector3(-half.X, 0, -half.Z)), backRight = to.Point(new Vector3(half.X, 0, -half.Z));
        int frontLeft = to.Point(new Vector3(-half.X, 0, half.Z)), frontRight = to.Point(new Vector3(half.X, 0, half.Z));
        int topLeft = to.Point(new Vector3(-top, solid.Size.Y, -half.Z)), topRight = to.Point(new Vector3(top, solid.Size.Y, -half.Z));
        to.Face(backLeft, backRight, topRight, topLeft);
        to.Face(topLeft, topRight, frontRight, frontLeft);
        to.Face(backLeft, topLeft, frontLeft);
        to.Face(backRight, frontRight, topRight);
        to.Face(backLeft, frontLeft, frontRight, backRight);
    }
}
