using System.Numerics;

namespace Convoy.Engine;

/// <summary>The curves of one part in one clip, each for one axis; null where it is not animated.</summary>
sealed class PartMotion
{
    public readonly Curve?[] At = new Curve?[3], Turn = new Curve?[3], Scale = new Curve?[3], Alpha = new Curve?[1];

    public bool Fades => Alpha[0] is not null;

    public PartPose Sample(float time) => new()
    {
        At = Sample(At, time, 0),
        Turn = Turn[0] is null && Turn[1] is null && Turn[2] is null ? Quaternion.Identity : Angles.FromEuler(Sample(Turn, time, 0)),
        Scale = Sample(Scale, time, 1),
        Alpha = Alpha[0] is { } alpha ? alpha.Sample(time) : 1,
    };

    static Vector3 Sample(Curve?[] axes, float time, float rest) =>
        new(axes[0] is { } x ? x.Sample(time) : rest, axes[1] is { } y ? y.Sample(time) : rest, axes[2] is { } z ? z.Sample(time) : rest);
}
