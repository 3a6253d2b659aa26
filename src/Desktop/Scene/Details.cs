namespace Convoy.Desktop;

static class Details
{
    /// <summary>The minimum diagonal for a solid to be drawn in each pass.</summary>
    public const float Outlined = .2f, Shading = .4f;
}
