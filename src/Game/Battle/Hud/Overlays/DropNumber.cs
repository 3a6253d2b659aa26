using System.Numerics;

namespace Convoy.Game;

/// <summary>A number that floats up from a unit.</summary>
public abstract class DropNumber : Component
{
    protected const float k_ui_width = 1080, up_y = 40;

    protected int cur_num;

    /// <summary>Where the unit stood when the number was opened: a killed unit is gone by the first frame.</summary>
    protected Vector3 origin;

    public Vector2 screenPos { get; private set; }

    /// <summary>Moves a rectangle that sticks out at the left or right back onto the screen; true when it was inside already.</summary>
    public bool JudgmentUiInScreen(UiRect rect)
    {
        float left = rect.Node.Position.X - rect.Width / 2, right = left + rect.Width;
        if (left >= 0 && right <= k_ui_width) return true;
        rect.Node.LocalPosition += new Vector3(right > k_ui_width ? k_ui_width - right : -left, 0, 0);
        screenPos = new Vector2(rect.Node.LocalPosition.X, rect.Node.LocalPosition.Y);
        return false;
    }

    /// <summary>Moves the number upwards, leaning in the direction in which it drifts.</summary>
    protected static Tween Rise(Node number, float drift, float seconds)
    {
        number.LocalEuler = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(-drift, up_y)));
        return Tween.MoveLocal(number, number.LocalPosition + new Vector3(drift, up_y, 0), seconds);
    }
}
