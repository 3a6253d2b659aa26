using System.Numerics;

namespace Convoy.Engine;

/// <summary>One visible graphic, with all that has to be known to draw it.</summary>
public struct UiItem
{
    /// <summary>An <see cref="Image"/> or a <see cref="Text"/>.</summary>
    public Graphic Graphic;

    /// <summary>Corners of the rectangle in its own coordinates, the pivot at zero.</summary>
    public UiBox Box;

    /// <summary>From the rectangle's own coordinates to screen units, y up. It holds the sinking of a pressed button too.</summary>
    public Matrix3x2 ToScreen;

    /// <summary>What the masks above leave visible, on the screen.</summary>
    public UiBox Clip;

    /// <summary>Product of all groups above; the graphic's own colour comes on top.</summary>
    public float Alpha;

    /// <summary>Drawn without colour: the widget is disabled, or its material says so.</summary>
    public bool Grey;

    /// <summary>The pointer can get here.</summary>
    internal bool Reachable;
}

/// <summary>An upright rectangle by its lower left and upper right corner.</summary>
public readonly record struct UiBox(Vector2 Min, Vector2 Max)
{
    public Vector2 Size => Max - Min;
    public Vector2 Middle => (Min + Max) / 2;
    public bool Empty => Max.X <= Min.X || Max.Y <= Min.Y;

    public bool Contains(Vector2 point) => point.X >= Min.X && point.X < Max.X && point.Y >= Min.Y && point.Y < Max.Y;

    /// <summary>What both have in common; empty when they don't touch.</summary>
    public UiBox Cut(UiBox other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

    /// <summary>The upright rectangle around this one after a move or turn.</summary>
    public UiBox Through(Matrix3x2 matrix)
    {
        var middle = Vector2.Transform(Middle, matrix);
        var half = Size / 2;
        var reach = new Vector2(MathF.Abs(half.X * matrix.M11) + MathF.Abs(half.Y * matrix.M21),
            MathF.Abs(half.X * matrix.M12) + MathF.Abs(half.Y * matrix.M22));
        return new UiBox(middle - reach, middle + reach);
    }
}
