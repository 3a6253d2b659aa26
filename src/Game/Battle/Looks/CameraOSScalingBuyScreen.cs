namespace Convoy.Game;

/// <summary>Makes the view of the flat camera below it as high as the screen is wide.</summary>
public sealed class CameraOSScalingBuyScreen : Component
{
    const float k_pixels_per_unit = 100;

    Camera? ca;

    protected override void Start() => ca = Node.GetBelow<Camera>();

    protected override void Update()
    {
        if (ca != null) ca.OrthographicSize = Screen.Width / k_pixels_per_unit / 2;
    }
}
