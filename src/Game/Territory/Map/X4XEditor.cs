namespace Convoy.Game;

/// <summary>Guide lines for whoever edits the map's template. The game never draws them; the preview TerritoryGuides does.</summary>
public sealed class X4XEditor : Component
{
    const float k_width = .3f;
    const int k_order = 1000;
    static readonly Colour k_outline = new(1, .92156863f, .015686275f), k_region = new(1, 0, 0);

    /// <summary>Its children are the corners of the map's outline, in order.</summary>
    public Node outter;

    public Node regions_parent;

    public void DrawGuides()
    {
        foreach (var region in regions_parent.GetAllBelow<X4XRegionMono>()) DrawRing(region.boundaryPointS, k_region);
        DrawRing(outter.Children, k_outline);
    }

    void DrawRing(IEnumerable<Node> corners, Colour colour)
    {
        var line = new Node("guide", Node) { Layer = Node.Layer }.Add<LineRenderer>();
        line.Points.AddRange(corners.Select(corner => corner.Position));
        (line.InWorld, line.Loop, line.Width, line.Order, line.Colour) = (true, true, k_width, k_order, colour);
    }
}
