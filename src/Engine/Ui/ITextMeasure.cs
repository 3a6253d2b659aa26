using System.Text;

namespace Convoy.Engine;

/// <summary>Widths of characters. Layout asks only this, so it is the same with and without a window.</summary>
public interface ITextMeasure
{
    /// <summary>The advance width of a character, as a fraction of the font size.</summary>
    float Advance(Rune character, bool bold);
}
