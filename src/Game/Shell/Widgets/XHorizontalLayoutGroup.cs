/*
 * Start collects the children's rectangles once; Update then skips null ones, sums the widths and
 * sets each local X, leaving Y and Z alone.
 */
namespace Convoy.Game;

/// <summary>Keeps its initial children in a centred row, whatever their widths.</summary>
public sealed class XHorizontalLayoutGroup : Component
{
    /// <summary>Gap between two children.</summary>
    public float offset;

    readonly List<UiRect> rt_s = [];

    protected override void Start()
    {
        foreach (var child in Node.Children)
            if (child.Get<UiRect>() is { } rect) rt_s.Add(rect);
    }

    protected override void Update()
    {
        // Starting at minus one gap cancels the surplus gap that the loop adds. Widths 100 and 50
        // with offset 10 total 160, so the centres land at -30 and 55.
        float width = -offset;
        for (int i = 0; i < rt_s.Count; i++)
            if (rt_s[i] != null) width += rt_s[i].Width + offset;
        float start = -width / 2;
        for (int i = 0; i < rt_s.Count; i++)
        {
            var rect = rt_s[i];
            if (rect == null) continue;
            var place = rect.Node.LocalPosition;
            place.X = start + rect.Width / 2;
            rect.Node.LocalPosition = place;
            start += rect.Width + offset;
        }
    }
}
