/*
 * Describes a sphere whose changes pass through Set and whose extent is a round, equal-sided box.
 */
using System.Numerics;

namespace Convoy.Engine;

public sealed class SphereCollider : Collider
{
    public Vector3 Center { get; set => Set(ref field, value); }
    public float Radius { get; set => Set(ref field, value); } = .5f;
    private protected override Extent Extent => new(Center, new Vector3(Radius), Round: true);
}
