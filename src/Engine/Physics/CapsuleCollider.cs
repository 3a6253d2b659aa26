/*
 * Describes a capsule along its object's own Y axis.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>Upright capsule.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector3 Center { get; set => Set(ref field, value); }
    public float Radius { get; set => Set(ref field, value); } = .5f;
    public float Height { get; set => Set(ref field, value); } = 2;
    /// <summary>
    /// Height includes the caps: unscaled, radius .5 and height 2 leave a core from -.5 to .5
    /// around the centre.
    /// </summary>
    private protected override Extent Extent => new(Center, new Vector3(Radius, Height / 2, Radius), Round: true);
}
