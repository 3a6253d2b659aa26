using System.Numerics;

namespace Convoy.Engine;

/// <summary>Distance of a part from its rest pose.</summary>
struct PartPose
{
    public Vector3 At, Scale;
    public Quaternion Turn;

    public static readonly PartPose Rest = new() { Scale = Vector3.One, Turn = Quaternion.Identity };

    public static PartPose Mix(in PartPose a, in PartPose b, float part) => new()
    {
        At = Vector3.Lerp(a.At, b.At, part),
        Scale = Vector3.Lerp(a.Scale, b.Scale, part),
        Turn = Quaternion.Slerp(a.Turn, b.Turn, part),
    };
}

/// <summary>The curves of one part in one clip, each for one axis; none where it rests.</summary>
sealed class PartMotion
{
    public readonly Curve?[] At = new Curve?[3], Turn = new Curve?[3], Scale = new Curve?[3];

    public PartPose Sample(float time) => new()
    {
        At = Sample(At, time, 0),
        Turn = Turn[0] is null && Turn[1] is null && Turn[2] is null ? Quaternion.Identity : Angles.FromEuler(Sample(Turn, time, 0)),
        Scale = Sample(Scale, time, 1),
    };

    static Vector3 Sample(Curve?[] axes, float time, float rest) =>
        new(axes[0] is { } x ? x.Sample(time) : rest, axes[1] is { } y ? y.Sample(time) : rest, axes[2] is { } z ? z.Sample(time) : rest);
}
