namespace Convoy.Desktop;

/// <summary>A colour, a picture of the atlas, or a panel worked out for each pixel. The later ones cost several times more.</summary>
enum UiPaint { Plain, Picture, Panel }

/// <summary>Triangles that follow one another and are painted alike.</summary>
struct UiRun
{
    public UiPaint Paint;
    public int From, Count;
}
