/*
 * Compares the width of each sample character, regular and bold, in the layout's own measure and
 * in the drawn font, because text would overflow or leave gaps where the two differ.
 */
using Convoy.Desktop;

namespace Convoy.Tests;

public sealed class FaceMeasureTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Layout_uses_the_glyph_widths_of_the_font_that_is_drawn(bool bold)
    {
        var (known, drawn) = (new TextMeasure(), new FaceMeasure());
        foreach (var character in "Convoy 0123456789 +-.,:/%()!? WMil 军营×·—，。！（）".EnumerateRunes())
            Assert.True(MathF.Abs(known.Advance(character, bold) - drawn.Advance(character, bold)) < .01f,
                $"'{character}' measures {known.Advance(character, bold)}, but is drawn {drawn.Advance(character, bold)} wide");
    }
}
