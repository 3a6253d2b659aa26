using System.Numerics;

namespace Convoy.Engine;

/// <summary>Cuts a model part into boxes that sleep in their places until a <see cref="Blast"/> wakes them.</summary>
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
        foreach (var box in Boxes(mesh.Bounds, pieces)) AddPiece(root, part, mesh, box);
        return root;
    }

    static void AddPiece(Node root, SolidModel part, SolidMesh mesh, Bounds box)
    {
        var piece = new Node("piece", root) { LocalPosition = box.Center };
        var model = piece.Add<SolidModel>();
        var solid = mesh.Solids[NearestSolid(mesh, box.Center)];
        model.Mesh = new SolidMesh([new Solid(SolidShape.Box, new Vector3(0, -box.Size.Y / 2, 0), box.Size, solid.Colour, solid.Slot, Vector2.One, default, 0)]);
        (model.Accent, model.Cloth) = (part.Accent, part.Cloth);
        piece.Add<RigidBody>().Asleep = true;
    }

    /// <summary>Halves the largest box, not quite in the middle, until there are enough.</summary>
    static List<Bounds> Boxes(Bounds whole, int count)
    {
        var boxes = new List<Bounds> { whole };
        while (boxes.Count < count)
        {
            var box = boxes.MaxBy(one => one.Size.X * one.Size.Y * one.Size.Z);
            var axis = box.Size.X >= box.Size.Y && box.Size.X >= box.Size.Z ? Vector3.UnitX : box.Size.Y >= box.Size.Z ? Vector3.UnitY : Vector3.UnitZ;
            var cut = box.Size * axis * (.35f + .3f * Device.Random.NextSingle());
            boxes.Remove(box);
            boxes.Add(Between(box.Min, box.Max - box.Size * axis + cut));
            boxes.Add(Between(box.Min + cut, box.Max));
        }
        return boxes;
    }

    static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    /// <summary>The solid that gives a piece its colour.</summary>
    static int NearestSolid(SolidMesh mesh, Vector3 point)
    {
        int nearest = 0;
        float least = float.MaxValue;
        for (int i = 0; i < mesh.Corners.Count; i++)
        {
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (var corner in mesh.Corners[i]) (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
            float distance = Vector3.Distance(Between(min, max).Nearest(point), point);
            if (distance < least) (least, nearest) = (distance, i);
        }
        return nearest;
    }
}
