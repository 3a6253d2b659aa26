using System.Numerics;

namespace Convoy.Game;

/// <summary>Moves a bubble sideways when it is shown, so that it does not reach beyond the edge of the screen.</summary>
public sealed class KeepOnScreen : Component
{
    const float k_margin = 16;

    protected override void LateUpdate()
    {
        var rect = Node.Need<UiRect>();
        float left = Node.Position.X - rect.Width * rect.Pivot.X;
        float shift = MathF.Max(0, k_margin - left) + MathF.Min(0, Screen.Width - k_margin - left - rect.Width);
        if (MathF.Abs(shift) > 1) Node.Position += new Vector3(shift, 0, 0);
    }
}
