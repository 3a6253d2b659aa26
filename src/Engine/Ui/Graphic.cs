using System.Numerics;

namespace Convoy.Engine;

/// <summary>Anything that is drawn in a rectangle.</summary>
public abstract class Graphic : UiPart
{
    Material? material;

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether it stops the pointer, transparent or not.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>None is the standard one; <see cref="Material.Grey"/> greys the graphic out.</summary>
    public Material? Material
    {
        get => material;
        set { material = value; UiOrder.Changed(); }
    }
}

public enum FillWay { Whole, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise }

/// <summary>A picture, a panel of the style sheet, or a plain rectangle.</summary>
public sealed class Image : Graphic
{
    float fill = 1;

    public Sprite? Sprite { get; set; }

    /// <summary>A rounded panel instead of a picture.</summary>
    public PanelStyle? Panel { get; set; }

    public FillWay FillWay { get; set; }

    /// <summary>Visible share, 0 to 1.</summary>
    public float Fill { get => fill; set => fill = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1); }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepShape { get; set; }

    /// <summary>Own triangles in place of the rectangle, in its coordinates.</summary>
    public UiMesh? Mesh { get; set; }

    /// <summary>Gives the rectangle the size of the picture.</summary>
    public void UseNativeSize() { }
}

/// <summary>Triangles for an <see cref="Image"/>: points around the pivot, and their places in the picture from 0 to 1.</summary>
public sealed class UiMesh
{
    public List<Vector2> Points { get; } = [];
    public List<Vector2> Places { get; } = [];
    public List<int> Triangles { get; } = [];
}

public enum TextAlign { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

/// <summary>Text with line feeds and nested colour tags, which take no width.</summary>
public sealed class Text : Graphic
{
    public string Content { get; set; } = "";

    /// <summary>Size, weight and outline from the style sheet; the fields below override it where they are set.</summary>
    public TextStyle? Style { get; set; }

    public float Size { get; set; } = 32;
    public bool Bold { get; set; }
    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Width of the outline in units; 0 for none.</summary>
    public float Outline { get; set; }

    public Colour OutlineColour { get; set; } = Colour.FromBytes(0x16, 0x1a, 0x2c);

    /// <summary>Breaks lines at the rectangle's width.</summary>
    public bool Wrap { get; set; }

    /// <summary>Shrinks the size until the text fits, down to half.</summary>
    public bool Fit { get; set; }

    /// <summary>What the text needs at its size.</summary>
    public Vector2 PreferredSize => default;

    /// <summary>Size, weight and outline in force, after style and <see cref="Fit"/>.</summary>
    public float DrawnSize => Size;
    public bool DrawnBold => Bold;
    public float DrawnOutline => Outline;

    /// <summary>The characters to draw, placed. Valid until the text changes; reading it allocates nothing.</summary>
    public ReadOnlySpan<TextGlyph> Glyphs => default;
}

/// <summary>Clips what lies below it to its rectangle.</summary>
public sealed class Mask : UiPart;
