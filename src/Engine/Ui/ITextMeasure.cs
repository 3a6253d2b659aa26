using System.Text;

namespace Convoy.Engine;

/// <summary>Widths of characters. Layout asks only this, so it is the same with and without a window.</summary>
public interface ITextMeasure
{
    /// <summary>Way from one character to the next, as a share of the text size.</summary>
    float Advance(Rune character, bool bold);
}
