/*
 * Holds a colour as four floats and makes new ones from bytes, hex text or two others; nothing
 * clamps the components to 0 to 1.
 */
using System.Globalization;

namespace Convoy.Engine;

/// <summary>Red, green, blue and alpha from 0 to 1, not premultiplied.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    public static Colour FromBytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    public Colour WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// Blends alpha like the other channels; a part outside 0 to 1 extrapolates.
    /// </summary>
    public static Colour Mix(Colour a, Colour b, float part) =>
        new(a.R + (b.R - a.R) * part, a.G + (b.G - a.G) * part, a.B + (b.B - a.B) * part, a.A + (b.A - a.A) * part);

    /// <summary>"#rgb", "#rrggbb" or "#rrggbbaa".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        // Callers get white when parsing fails.
        colour = White;
        if (text.Length is not (4 or 7 or 9) || text[0] != '#') return false;
        if (!uint.TryParse(text[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits)) return false;
        // Doubles each digit: "#f80" is read as 0xf80 and becomes 0xff8800.
        if (text.Length == 4) bits = (bits >> 8) * 0x110000 | (bits >> 4 & 15) * 0x1100 | (bits & 15) * 0x11;
        // Without alpha digits, makes room for an opaque 255, so 0xff8800 becomes 0xff8800ff.
        if (text.Length < 9) bits = bits << 8 | 255;
        colour = FromBytes((int)(bits >> 24), (int)(bits >> 16 & 255), (int)(bits >> 8 & 255), (int)(bits & 255));
        return true;
    }
}
