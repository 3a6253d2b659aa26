namespace Convoy.Game;

/// <summary>Lets a flat camera that shows models on a screen grow with the screen's width.</summary>
public sealed class XOrthogonalCamAdaptOnUI3D : OrthogonalAdapter
{
    protected override float Ratio => Screen.Width / standard_width;
}
