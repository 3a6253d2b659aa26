namespace Convoy.Game;

/// <summary>Scales an orthographic camera for UI models with the screen's width.</summary>
public sealed class XOrthogonalCamAdaptOnUI3D : OrthogonalAdapter
{
    protected override float Ratio => Screen.Width / standard_width;
}
