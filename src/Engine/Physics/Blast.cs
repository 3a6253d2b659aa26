using System.Numerics;

namespace Convoy.Engine;

/// <summary>Blows up the model that it belongs to: its parent and all below.</summary>
public sealed class Blast : Component
{
    /// <summary>Bodies beyond it are woken, but only fall.</summary>
    public float Range = 1;

    /// <summary>Speed in units per second given to a body of mass 1 at the centre; it falls off with distance.</summary>
    public float Strength = 1;

    public void SetOff()
    {
        var model = Node.Parent == null ? Node : Node.Parent;
        for (int i = 0; i < RigidBodies.Count; i++)
        {
            var body = RigidBodies.At(i);
            if (!Holds(model, body.Node)) continue;
            body.Asleep = false;
            float near = 1 - Vector3.Distance(body.Middle, Node.Position) / Range;
            if (near > 0) body.Throw(Strength * near / body.Mass, Node.Position);
        }
    }

    static bool Holds(Node model, Node? part)
    {
        while (part != null && part != model) part = part.Parent;
        return part != null;
    }
}
