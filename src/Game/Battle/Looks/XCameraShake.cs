using System.Numerics;

namespace Convoy.Game;

/// <summary>Shakes of the camera. Battle code uses <see cref="XGameCameraShake"/>, which asks the player's setting first.</summary>
public static class XCameraShake
{
    public static bool is_shake;

    /// <summary>Shakes the camera's holder, which belongs at the origin. Does nothing, and never calls back, for a cause out of view.</summary>
    public static void ShowPosShack(Node? holder, Camera? camera, Node? cause, float seconds, float strength, Action? cb = null)
    {
        if (holder == null || !IsCameraVisible(camera, cause)) return;
        is_shake = true;
        Tween.ShakePosition(holder, seconds, new Vector3(strength)).OnDone(() =>
        {
            holder.Position = Vector3.Zero;
            EndShake(cb);
        });
    }

    /// <param name="strength">Degrees about each axis.</param>
    public static void ShowRotShack(Node camera, float seconds, float strength, Action? cb = null)
    {
        var before = camera.Rotation;
        is_shake = true;
        Tween.ShakeRotation(camera, seconds, new Vector3(strength)).OnDone(() =>
        {
            camera.Rotation = before;
            EndShake(cb);
        });
    }

    public static bool IsCameraVisible(Camera? camera, Node? target)
    {
        if (camera == null || target == null) return false;
        var point = camera.WorldToViewport(target.Position);
        return point is { X: > 0 and < 1, Y: > 0 and < 1 } && point.Z >= camera.Near && point.Z <= camera.Far;
    }

    /// <summary>A hook for device vibration; a desktop has none.</summary>
    public static void IShake() { }

    static void EndShake(Action? cb)
    {
        is_shake = false;
        cb?.Invoke();
    }
}
