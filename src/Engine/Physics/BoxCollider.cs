/*
 * Turns a local centre and full size into the half-size extent that the world shape is built from.
 */
using System.Numerics;

namespace Convoy.Engine;

public sealed class BoxCollider : Collider
{
    public Vector3 Center { get; set => Set(ref field, value); }
    public Vector3 Size { get; set => Set(ref field, value); } = Vector3.One;
    private protected override Extent Extent => new(Center, Size / 2);
}
