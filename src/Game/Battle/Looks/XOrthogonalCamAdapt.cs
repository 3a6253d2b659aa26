namespace Convoy.Game;

/// <summary>Makes an orthographic camera show the same width at any aspect ratio.</summary>
public sealed class XOrthogonalCamAdapt : OrthogonalAdapter
{
    public float standard_height;

    protected override float Ratio => Screen.Height / Screen.Width / (standard_height / standard_width);
}
