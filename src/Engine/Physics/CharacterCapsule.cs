using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// The capsule of a walking unit: a type of its own, so that it can be distinguished from the unit's other shapes. A clone copies only
/// what its own type declares, so the settings are declared here again.
/// </summary>
public sealed class CharacterCapsule : Collider
{
    public Vector3 Center { get; set => Set(ref field, value); }
    public float Radius { get; set => Set(ref field, value); } = .5f;
    public float Height { get; set => Set(ref field, value); } = 2;
    private protected override Extent Extent => new(Center, new Vector3(Radius, Height / 2, Radius), Round: true);
}
