using System.Numerics;

namespace Convoy.Engine;

/// <summary>An axis-aligned rectangle by its lower left and upper right corner.</summary>
public readonly record struct UiBox(Vector2 Min, Vector2 Max)
{
    public Vector2 Size => Max - Min;
    public Vector2 Middle => (Min + Max) / 2;
    public bool Empty => Max.X <= Min.X || Max.Y <= Min.Y;

    public bool Contains(Vector2 point) => point.X >= Min.X && point.X < Max.X && point.Y >= Min.Y && point.Y < Max.Y;

    /// <summary>The intersection; empty when they don't touch.</summary>
    public UiBox Cut(UiBox other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The axis-aligned bounds of this box after a transform.</summary>
    public UiBox Through(Matrix3x2 matrix)
    {
        var middle = Vector2.Transform(Middle, matrix);
        var half = Size / 2;
        var reach = new Vector2(MathF.Abs(half.X * matrix.M11) + MathF.Abs(half.Y * matrix.M21),
            MathF.Abs(half.X * matrix.M12) + MathF.Abs(half.Y * matrix.M22));
        return new UiBox(middle - reach, middle + reach);
    }
}
