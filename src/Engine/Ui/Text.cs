using System.Numerics;

namespace Convoy.Engine;

/// <summary>Text with line feeds and nested colour tags, which take no width.</summary>
public sealed class Text : Graphic
{
    string content = "";
    TextStyle? style;
    float? size, outline;
    bool? bold;
    TextAlign align = TextAlign.Center;
    bool wrap, fit;

    TextGlyph[] glyphs = [];
    int glyphCount;
    bool placed;
    UiBox placedIn;
    Colour placedColour;
    float drawnSize;
    Vector2 end;

    public string Content
    {
        get => content;
        set
        {
            if (content == value) return;
            content = value ?? "";
            Changed();
        }
    }

    /// <summary>Size, weight, colour and outline from the style sheet; what is set here overrides it.</summary>
    public TextStyle? Style { get => style; set { style = value; Changed(); } }

    public float Size { get => size ?? style?.Size ?? 32; set { size = value; Changed(); } }
    public bool Bold { get => bold ?? style?.Bold ?? false; set { bold = value; Changed(); } }
    public TextAlign Align { get => align; set { align = value; Changed(); } }

    /// <summary>Width of the outline in units; 0 for none.</summary>
    public float Outline { get => outline ?? style?.Outline ?? 0; set { outline = value; Changed(); } }

    public Colour OutlineColour { get; set; } = Colour.FromBytes(0x16, 0x1a, 0x2c);

    /// <summary>Wraps lines at the rectangle's width. Centred lines get similar lengths.</summary>
    public bool Wrap { get => wrap; set { wrap = value; Changed(); } }

    /// <summary>Shrinks the size until the text fits, down to half.</summary>
    public bool Fit { get => fit; set { fit = value; Changed(); } }

    /// <summary>Width of the unwrapped text, and height of its lines as they are wrapped now.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            if (content.Length == 0) return new Vector2(0, TextMeasure.LineHeight * Size);
            float wide = Rect.Width;                                // first, as a layout may measure other texts for it
            ReadLetters();
            TextLines.Break(float.PositiveInfinity);
            float width = TextLines.Width;
            if (wrap) TextLines.Break(wide / Size);
            return new Vector2(width, TextLines.Lines.Length * TextMeasure.LineHeight) * Size;
        }
    }

    /// <summary>Centre of the place where the next character of the last line would go, in the rectangle's coordinates.</summary>
    internal Vector2 End { get { Place(); return end; } }

    /// <summary>The actual font size, after <see cref="Fit"/>.</summary>
    public float DrawnSize { get { Place(); return drawnSize; } }
    public float DrawnOutline => Size > 0 ? Outline * DrawnSize / Size : 0;

    /// <summary>The characters to draw, placed. Valid until the text changes; reading it allocates nothing.</summary>
    public ReadOnlySpan<TextGlyph> Glyphs { get { Place(); return glyphs.AsSpan(0, glyphCount); } }

    private protected override Colour OwnColour => style?.Colour ?? Colour.White;

    bool IsCentred => (int)align % 3 == 1;

    /// <summary>Properties that were never set keep following the style.</summary>
    internal override void CopyState(Component source)
    {
        base.CopyState(source);
        var other = (Text)source;
        (size, bold, outline) = (other.size, other.bold, other.outline);
    }

    void Changed()
    {
        placed = false;
        ContentChanged();
    }

    /// <summary>An outline grows into the spaces from both sides, and would join the words.</summary>
    void ReadLetters() => TextLines.Read(content, Bold, widerSpaces: Size > 0 ? Outline / Size * .75f : 0);

    void Place()
    {
        var box = Rect.Box;
        if (!placed || box != placedIn)
        {
            (placed, placedIn, placedColour) = (true, box, Colour);
            ReadLetters();
            drawnSize = fit ? FittingSize(box.Size) : Size;
            if (wrap && IsCentred) TextLines.BreakEvenly(box.Size.X / drawnSize);
            else TextLines.Break(wrap ? box.Size.X / drawnSize : float.PositiveInfinity);
            PlaceLines(box);
        }
        else if (Colour != placedColour) Paint(Colour);
    }

    /// <summary>Rounded to integers, so that similar labels share a few font sizes.</summary>
    float FittingSize(Vector2 room)
    {
        float step = MathF.Max(1, MathF.Round(Size / 20)), now = Size;
        for (; now > Size / 2; now -= step)
        {
            TextLines.Break(wrap ? room.X / now : float.PositiveInfinity);
            if (TextLines.CutsWord) continue;
            if (TextLines.Width * now <= room.X + .5f && TextLines.Lines.Length * TextMeasure.LineHeight * now <= room.Y + .5f) return now;
        }
        return Size / 2;
    }

    void PlaceLines(UiBox box)
    {
        var letters = TextLines.Letters;
        var lines = TextLines.Lines;
        if (glyphs.Length < letters.Length) glyphs = new TextGlyph[Math.Max(letters.Length, glyphs.Length * 2)];
        glyphCount = 0;
        float column = (int)align % 3 / 2f, row = (int)align / 3 / 2f;
        float height = lines.Length * TextMeasure.LineHeight * drawnSize;
        float top = box.Max.Y - (box.Size.Y - height) * row;
        for (int i = 0; i < lines.Length; i++)
        {
            float x = box.Min.X + (box.Size.X - lines[i].Width * drawnSize) * column;
            float y = top - (i * TextMeasure.LineHeight + TextMeasure.Ascent) * drawnSize;
            for (int at = lines[i].From; at < lines[i].To; at++)
            {
                ref readonly var letter = ref letters[at];
                if (letter.Character.Value > ' ')
                    glyphs[glyphCount++] = new TextGlyph
                    {
                        Character = letter.Character,
                        Pen = new Vector2(x, y),
                        Tagged = letter.Tagged,
                        Colour = letter.Tagged ? letter.Colour.WithAlpha(placedColour.A) : placedColour,
                    };
                x += letter.Advance * drawnSize;
            }
            end = new Vector2(x, top - (i + .5f) * TextMeasure.LineHeight * drawnSize);
        }
    }

    /// <summary>Only the colour has changed, as in a fade.</summary>
    void Paint(Colour colour)
    {
        placedColour = colour;
        for (int i = 0; i < glyphCount; i++)
            glyphs[i].Colour = glyphs[i].Tagged ? glyphs[i].Colour.WithAlpha(colour.A) : colour;
    }
}
