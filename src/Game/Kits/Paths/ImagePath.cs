/*
 * Gives each pair of neighbouring points a child with a UiRect and an Image, which DrawImage
 * places, sizes and colours.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A polyline on a screen, made of plain images.</summary>
public sealed class ImagePath() : PolylineDisplay(defaultWidth: 5)
{
    public Colour Color = Colour.FromBytes(255, 0, 0);

    public Node lineTrans => Node;

    protected override object Look => Color;

    /// <summary>
    /// Builds even when nothing has changed, and leaves length and the remembered points to
    /// Rebuild.
    /// </summary>
    public void SetImagePath() => BuildSegments();

    public void DrawImage(Image image, Vector2 start, Vector2 end)
    {
        image.Node.Need<UiRect>().SizeDelta = Place(image.Node, start, end);
        image.Colour = Color;
    }

    protected override void AddSegment(Vector2 start, Vector2 end)
    {
        var segment = new Node("imgPre", Node);
        segment.Add<UiRect>();
        DrawImage(segment.Add<Image>(), start, end);
    }
}
