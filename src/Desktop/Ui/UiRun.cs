namespace Convoy.Desktop;

/// <summary>Triangles that follow one another and are painted alike.</summary>
struct UiRun
{
    public UiPaint Paint;
    public int From, Count;
}
