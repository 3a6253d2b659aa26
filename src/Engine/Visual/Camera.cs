using System.Numerics;

namespace Convoy.Engine;

/// <summary>A perspective view along the object's +z, of all that is on the object's layer. Screen points are in UI units.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> shown = [];

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView = 35;

    public float Near = .3f, Far = 300;

    /// <summary>
    /// Moves the view without turning it, in widths and heights of the viewport: with a positive y the scene appears lower.
    /// </summary>
    public Vector2 LensShift;

    /// <summary>For the components that fit an orthographic view to the screen. The window always draws in perspective.</summary>
    public bool Orthographic;

    /// <summary>Half the height of an orthographic view, in units of the scene.</summary>
    public float OrthographicSize = 5;

    /// <summary>A plain colour behind everything, instead of ground and sky.</summary>
    public Colour? Backdrop;

    /// <summary>Outlines keep their width on the screen up to this width in world units.</summary>
    public float WidestOutline = .06f;

    /// <summary>The first active camera, or null.</summary>
    public static Camera? Main => shown.Count > 0 ? shown[0] : null;

    /// <summary>World to camera space: x right, y up, z into the picture. For row vectors.</summary>
    public Matrix4x4 ToView
    {
        get
        {
            var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.Rotation));
            return Matrix4x4.CreateTranslation(-Node.Position) * turn;
        }
    }

    /// <summary>x and y on the screen, z the depth in front of the camera (below 0 behind it).</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var point = WorldToViewport(world);
        return new Vector3(point.X * Screen.Width, point.Y * Screen.Height, point.Z);
    }

    /// <summary>The same with x and y from 0 to 1.</summary>
    public Vector3 WorldToViewport(Vector3 world)
    {
        var local = Node.DirectionToLocal(world - Node.Position);
        var reach = Reach * (MathF.Abs(local.Z) < 1e-5f ? 1e-5f : local.Z);
        return new Vector3(local.X / reach.X / 2 + .5f - LensShift.X, local.Y / reach.Y / 2 + .5f - LensShift.Y, local.Z);
    }

    public Ray ScreenRay(Vector2 screenPoint)
    {
        var part = ((screenPoint / Screen.Size + LensShift) * 2 - Vector2.One) * Reach;
        return new Ray(Node.Position, Vector3.Normalize(Node.DirectionToWorld(new Vector3(part, 1))));
    }

    /// <summary>Half the width and height of the view frustum at a depth of 1.</summary>
    public Vector2 Reach
    {
        get
        {
            float up = MathF.Tan(FieldOfView * MathF.PI / 360);
            return new Vector2(up * Screen.Width / Screen.Height, up);
        }
    }

    protected internal override void OnEnable() => shown.Add(this);
    protected internal override void OnDisable() => shown.Remove(this);
}
