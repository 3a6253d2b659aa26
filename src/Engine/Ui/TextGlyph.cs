using System.Numerics;
using System.Text;

namespace Convoy.Engine;

/// <summary>One character of a <see cref="Text"/> where it is drawn. Spaces and line feeds have none.</summary>
public struct TextGlyph
{
    public Rune Character;

    /// <summary>Left end of the character on its base line, in the rectangle's coordinates.</summary>
    public Vector2 Pen;

    /// <summary>From the innermost colour tag, or the text's own; alpha included.</summary>
    public Colour Colour;
    public bool Tagged;
}
