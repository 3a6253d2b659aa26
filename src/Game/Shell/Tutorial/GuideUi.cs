namespace Convoy.Game;

/// <summary>Widgets of a click step of the tutorial.</summary>
public sealed class GuideUi : Component
{
    /// <summary>The shade on the four sides of the awaited widget.</summary>
    public Image up, down, left, right;

    /// <summary>The corners of the frame.</summary>
    public Node tl, bl, tr, br;

    /// <summary>The bubble with the hint, and its rows.</summary>
    public Node cat, cat_container_top, cat_container_center, cat_container_bottom;

    public Text content;

    /// <summary>A hidden copy of a long hint without its markup, by which a template may size the bubble.</summary>
    public Text content_air;

    /// <summary>The frame with its bubble; the frame alone; what is shown instead while a screen is still opening.</summary>
    public Node total_container, click_container, loading;
}
