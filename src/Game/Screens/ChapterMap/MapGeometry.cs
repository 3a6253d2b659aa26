using System.Numerics;

namespace Convoy.Game;

/// <summary>Places and headings on the chapter maps.</summary>
static class MapGeometry
{
    /// <summary>Adds up local positions, so that it also works while a screen opens from scale 0. Nothing in between may be scaled.</summary>
    public static Vector3 PositionIn(this Node node, Node ancestor)
    {
        var position = Vector3.Zero;
        for (; node != ancestor; node = node.Parent!) position += node.LocalPosition;
        return position;
    }

    /// <summary>Turns a picture so that its top points along the direction; a zero direction leaves it as it is.</summary>
    public static void Head(this Node picture, Vector3 direction)
    {
        if (direction.LengthSquared() > .01f)
            picture.LocalEuler = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(-direction.X, direction.Y)));
    }
}
