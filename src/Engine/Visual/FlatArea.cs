using System.Numerics;

namespace Convoy.Engine;

/// <summary>A filled polygon. It is drawn as a fan, so every corner must be visible from the object's position.</summary>
public sealed class FlatArea : FlatShape
{
    public override void Triangulate(Vector3 view, List<FlatVertex> vertices)
    {
        for (int i = 0; i < Points.Count; i++)
        {
            vertices.Add(new(Node.Position));
            vertices.Add(new(WorldPoint(i)));
            vertices.Add(new(WorldPoint((i + 1) % Points.Count)));
        }
    }
}
