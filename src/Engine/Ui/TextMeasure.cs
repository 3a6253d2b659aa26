using System.Text;

namespace Convoy.Engine;

/// <summary>
/// Metrics of the game's font, so that labels wrap and fit alike with and without a window. All lengths are fractions of the font size.
/// </summary>
public sealed class TextMeasure : ITextMeasure
{
    /// <summary>From one base line to the next.</summary>
    public const float LineHeight = 1.25f;

    /// <summary>From the top of a line to its base line: it centres a Chinese character.</summary>
    public const float Ascent = 1.005f;

    // Thousandths, from the space to '~', measured once from Noto Sans CJK SC.
    static readonly ushort[] regular =
    [
        224, 323, 474, 555, 555, 921, 680, 278, 338, 338, 467, 555, 278, 347, 278, 392, 555, 555, 555, 555, 555, 555, 555, 555,
        555, 555, 278, 278, 555, 555, 555, 474, 946, 608, 657, 638, 688, 589, 552, 689, 728, 293, 535, 646, 543, 812, 723, 742,
        633, 742, 635, 596, 599, 721, 575, 878, 573, 531, 603, 338, 392, 338, 555, 559, 606, 563, 618, 510, 620, 554, 325, 564,
        607, 275, 275, 552, 284, 926, 610, 606, 620, 620, 388, 468, 377, 607, 521, 802, 498, 521, 475, 338, 270, 338, 555,
    ];

    static readonly ushort[] bold =
    [
        227, 370, 574, 590, 590, 963, 740, 325, 378, 378, 507, 590, 325, 370, 325, 387, 590, 590, 590, 590, 590, 590, 590, 590,
        590, 590, 325, 325, 590, 590, 590, 514, 1007, 641, 681, 656, 714, 615, 585, 717, 757, 330, 568, 686, 578, 853, 749, 770,
        667, 770, 682, 624, 625, 748, 619, 915, 627, 580, 613, 378, 387, 378, 590, 567, 626, 591, 644, 527, 644, 581, 372, 597,
        640, 304, 306, 604, 315, 964, 641, 626, 644, 644, 436, 495, 421, 637, 576, 863, 562, 574, 511, 378, 296, 378, 590,
    ];

    /// <summary>The metrics in use. A window that must draw with another font sets its own before any text is laid out.</summary>
    public static ITextMeasure Current { get; set; } = new TextMeasure();

    public float Advance(Rune character, bool heavy)
    {
        int code = character.Value;
        if (code is >= ' ' and <= '~') return (heavy ? bold : regular)[code - ' '] / 1000f;
        return code switch
        {
            < ' ' => 0,
            '\u00a0' => Advance(new Rune(' '), heavy),
            '·' or '×' or '÷' or '±' => 1,
            '–' => .54f,
            '—' => .9f,
            '€' or '¥' => Advance(new Rune('0'), heavy),
            < 0x2000 => heavy ? .64f : .6f,                         // accented Latin, Greek, Cyrillic
            >= 0xff61 and <= 0xffdc => .5f,                         // half-width forms
            _ => 1,
        };
    }
}
