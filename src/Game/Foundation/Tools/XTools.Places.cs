using System.Numerics;

namespace Convoy.Game;

/// <summary>Conversions between world, screen and UI coordinates.</summary>
public static partial class XTools
{
    const float k_reference_width = 1080;

    /// <summary>The UI position of a world point: its offset from the screen's centre, for a screen 1080 wide.</summary>
    public static Vector2 Get3DToUIPos(Vector3 worldPoint)
    {
        var camera = Camera.Main;
        if (camera == null) return Vector2.Zero;
        var point = camera.WorldToScreen(worldPoint);
        return new Vector2(point.X - (int)Screen.Width / 2, point.Y - (int)Screen.Height / 2) * (k_reference_width / (int)Screen.Width);
    }

    /// <summary>The point of the rectangle's plane that covers a world point.</summary>
    /// <param name="uiCamera">The camera through which a rectangle in the scene is seen; null for a screen overlay.</param>
    public static Vector3 Get3DToUIPos(UiRect rect, Vector3 worldPoint, Camera? uiCamera = null)
    {
        var camera = Camera.Main != null ? Camera.Main : Node.FindActive("Main_Camera")?.Get<Camera>();
        if (camera == null) return rect.Node.Position;
        var point = camera.WorldToScreen(worldPoint).AsVector2();
        if (uiCamera == null) return ScreenPointToUIPoint(rect, point);
        var ray = uiCamera.ScreenRay(point);
        float approach = Vector3.Dot(ray.Direction, rect.Node.Forward);
        if (approach == 0) return rect.Node.Position;
        return ray.Origin + ray.Direction * (Vector3.Dot(rect.Node.Position - ray.Origin, rect.Node.Forward) / approach);
    }

    /// <summary>The point of the rectangle's plane under a screen point.</summary>
    public static Vector3 ScreenPointToUIPoint(UiRect rect, Vector2 screenPoint) =>
        rect.Node.PointToWorld(new Vector3(rect.ScreenToLocal(screenPoint), 0));

    /// <summary>A world point in the coordinates of the canvas.</summary>
    public static Vector2 WorldToCanvasPoint(Canvas canvas, Vector3 worldPoint)
    {
        var point = Camera.Main!.WorldToScreen(worldPoint);
        return canvas.Node.Need<UiRect>().ScreenToLocal(new Vector2(point.X, point.Y));
    }

    public static Vector3 GetLocalPositionInContainer(Node trans, Node container) => container.PointToLocal(trans.Position);
    public static Vector3 localPostionByContainer(Node trans, Node container) => container.PointToLocal(trans.Position);

    /// <summary>The world's Euler angles, transformed into the container's space as if they were a direction.</summary>
    public static Vector3 GetLocalEulerAnglesInContainer(Node trans, Node container) => container.DirectionToLocal(trans.Euler);

    public static Quaternion GetLocalRotationInContainer(Node trans, Node container) =>
        Angles.FromEuler(GetLocalEulerAnglesInContainer(trans, container));

    /// <summary>The middle of the rectangle, wherever its pivot is.</summary>
    public static Vector3 ConvertLocalPosToWorldPos(UiRect rect)
    {
        var middle = rect.Node.LocalPosition + new Vector3((new Vector2(.5f) - rect.Pivot) * rect.Size, 0);
        return rect.Node.Parent == null ? middle : rect.Node.Parent.PointToWorld(middle);
    }
}
