using System.Numerics;

namespace Convoy.Engine;

/// <summary>Scales a canvas of a reference size to the screen.</summary>
public sealed class CanvasScaler : UiPart
{
    Vector2 reference = new(1080, 1920);
    float match;

    public Vector2 Reference
    {
        get => reference;
        set { reference = value; Rect.Changed(); }
    }

    /// <summary>0 fits the width, 1 the height.</summary>
    public float Match
    {
        get => match;
        set { match = value; Rect.Changed(); }
    }

    /// <summary>Screen units for one unit of the canvas.</summary>
    internal float Factor
    {
        get
        {
            var factors = Screen.Size / Vector2.Max(reference, Vector2.One);
            return match <= 0 ? factors.X : match >= 1 ? factors.Y : MathF.Pow(factors.X, 1 - match) * MathF.Pow(factors.Y, match);
        }
    }

    internal override void Joining()
    {
        base.Joining();
        Rect.Scaler = this;
        Rect.Changed();
    }

    internal override void Unregister() => Rect.Changed();
}
