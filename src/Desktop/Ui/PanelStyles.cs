using System.Numerics;

namespace Convoy.Desktop;

/// <summary>The panel styles in use, laid out for the shader.</summary>
sealed class PanelStyles
{
    public const int Most = 60, Rows = 6;

    readonly List<PanelStyle> known = [];

    public Vector4[] Values { get; } = new Vector4[Most * Rows];

    /// <summary>The values have changed since they were last sent to the shader.</summary>
    public bool Changed { get; set; }

    /// <summary>False when the shader has no room for another style.</summary>
    public bool Find(PanelStyle style, out byte number)
    {
        for (number = 0; number < known.Count; number++)
            if (ReferenceEquals(known[number], style)) return true;
        if (number == Most) return false;
        Write(style, number * Rows);
        known.Add(style);
        return true;
    }

    public void Clear() => known.Clear();

    void Write(PanelStyle style, int at)
    {
        Values[at] = Premultiplied(style.Top);
        Values[at + 1] = Premultiplied(style.Bottom);
        Values[at + 2] = Premultiplied(style.EdgeColour);
        Values[at + 3] = Premultiplied(style.LipColour);
        Values[at + 4] = new(style.Radius, style.Edge, style.Lip, style.Shadow);
        Values[at + 5] = new(style.Gloss, style.Shine, style.Flat switch { PanelSide.Top => 1, PanelSide.Bottom => -1, _ => 0 }, 0);
        Changed = true;
    }

    static Vector4 Premultiplied(Colour c) => new(c.R * c.A, c.G * c.A, c.B * c.A, c.A);
}
