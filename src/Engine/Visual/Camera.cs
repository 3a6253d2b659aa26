using System.Numerics;

namespace Convoy.Engine;

/// <summary>A perspective view along the object's +z. Screen points are in the interface's units.</summary>
public sealed class Camera : Component
{
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView = 35;

    public float Near = .3f, Far = 300;

    /// <summary>The first active camera, or none.</summary>
    public static Camera? Main => Scenes.Find<Camera>();

    /// <summary>x and y on the screen, z the depth in front of the camera (below 0 behind it).</summary>
    public Vector3 WorldToScreen(Vector3 world) => default;

    /// <summary>The same with x and y from 0 to 1.</summary>
    public Vector3 WorldToViewport(Vector3 world) => default;

    public Ray ScreenRay(Vector2 screenPoint) => default;
}
