namespace Convoy.Game;

/// <summary>Lets a flat camera show the same width on a screen of any shape.</summary>
public sealed class XOrthogonalCamAdapt : OrthogonalAdapter
{
    public float standard_height;

    protected override float Ratio => Screen.Height / Screen.Width / (standard_height / standard_width);
}
