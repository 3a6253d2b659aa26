/*
 * Holds a sampled pose that Animator combines with a part's rest pose, and blends two for
 * cross-fades.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>Distance of a part from its rest pose.</summary>
struct PartPose
{
    public Vector3 At, Scale;
    public Quaternion Turn;
    public float Alpha;

    public static readonly PartPose Rest = new() { Scale = Vector3.One, Turn = Quaternion.Identity, Alpha = 1 };

    /// <summary>
    /// A part of 0 gives a, 1 gives b; alpha 1 to 0 at .25 gives .75.
    /// </summary>
    public static PartPose Mix(in PartPose a, in PartPose b, float part) => new()
    {
        At = Vector3.Lerp(a.At, b.At, part),
        Scale = Vector3.Lerp(a.Scale, b.Scale, part),
        Turn = Quaternion.Slerp(a.Turn, b.Turn, part),
        Alpha = a.Alpha + (b.Alpha - a.Alpha) * part,
    };
}
