using System.Numerics;

namespace Convoy.Engine;

/// <summary>Breaks a model part into pieces that sleep in their places until a <see cref="Blast"/> wakes them.</summary>
public static class Fracture
{
    /// <summary>
    /// Makes an object beside the part, at the same pose, whose children are the pieces. The part itself stays as it is;
    /// hide it when the pieces take its place.
    /// </summary>
    public static Node Cut(SolidModel part, int pieces)
    {
        var root = new Node($"{part.Node.Name}_pieces", part.Node.Parent)
        {
            LocalPosition = part.Node.LocalPosition,
            LocalRotation = part.Node.LocalRotation,
            LocalScale = part.Node.LocalScale,
        };
        if (part.Mesh is not { Solids.Count: > 0 } mesh) return root;
        foreach (var solid in Pieces(mesh, pieces)) AddPiece(root, part, solid);
        return root;
    }

    /// <summary>Each piece turns about its centre, so its object is placed there.</summary>
    static void AddPiece(Node root, SolidModel part, in Solid solid)
    {
        var piece = new Node("piece", root)
        {
            LocalPosition = solid.At + Turned(solid, new Vector3(0, solid.Size.Y / 2, 0)),
            LocalEuler = solid.Turn,
        };
        var model = piece.Add<SolidModel>();
        model.Mesh = new SolidMesh([solid with { At = new Vector3(0, -solid.Size.Y / 2, 0), Turn = default, Open = false }]);
        (model.Accent, model.Cloth) = (part.Accent, part.Cloth);
        piece.Add<RigidBody>().Asleep = true;
    }

    /// <summary>Takes the part's largest solids, up to half the count, then splits the largest piece until there are enough.</summary>
    static List<Solid> Pieces(SolidMesh mesh, int count)
    {
        var pieces = mesh.Solids.OrderByDescending(Volume).Take((count + 1) / 2).ToList();
        while (pieces.Count < count)
        {
            var largest = pieces.MaxBy(Volume);
            pieces.Remove(largest);
            Halve(largest, pieces);
        }
        return pieces;
    }

    /// <summary>Across the longest side, not quite in the middle. The halves are boxes, a little crooked like rubble.</summary>
    static void Halve(in Solid solid, List<Solid> into)
    {
        var size = solid.Size;
        var side = size.X >= size.Y && size.X >= size.Z ? Vector3.UnitX : size.Y >= size.Z ? Vector3.UnitY : Vector3.UnitZ;
        float share = Random(.35f, .65f);
        var first = size * (Vector3.One - side * (1 - share));
        var second = size * (Vector3.One - side * share);
        // A solid's origin is the centre of its base, so in a vertical split only the upper half moves.
        bool upwards = side == Vector3.UnitY;
        into.Add(Half(solid, first, upwards ? Vector3.Zero : (first - size) * side / 2));
        into.Add(Half(solid, second, upwards ? first * side : (size - second) * side / 2));
    }

    static Solid Half(in Solid solid, Vector3 size, Vector3 offset) => solid with
    {
        Shape = SolidShape.Box,
        At = solid.At + Turned(solid, offset),
        Size = size,
        Taper = new Vector2(Random(.75f, 1), Random(.75f, 1)),
        Bevel = 0,
    };

    static Vector3 Turned(in Solid solid, Vector3 offset) => Vector3.Transform(offset, Angles.FromEuler(solid.Turn));

    static float Volume(Solid solid) => solid.Size.X * solid.Size.Y * solid.Size.Z;

    static float Random(float from, float to) => from + (to - from) * Device.Random.NextSingle();
}
