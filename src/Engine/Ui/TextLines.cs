using System.Text;

namespace Convoy.Engine;

/// <summary>
/// Reads a string with colour tags and breaks it into lines. One instance is shared by all labels, so that none of them needs its own
/// scratch lists.
/// </summary>
static class TextLines
{
    public struct Letter
    {
        public Rune Character;

        /// <summary>As a fraction of the font size.</summary>
        public float Advance;
        public Colour Colour;

        /// <summary>It is in a colour tag.</summary>
        public bool Tagged;
    }

    public struct Line
    {
        public int From, To;
        public float Width;
    }

    const string opening = "<color=", closing = "</color>";
    const string neverFirst = "，。、；：？！）》」』】〉〕…—～％℃”’·,.;:?!)]}%";
    const string neverLast = "（《「『【〈〔“‘￥([{$¥";

    /// <summary>Lines that are exactly as wide as the text must not break for a rounding error.</summary>
    const float slack = .01f;

    static readonly Rune feed = new('\n'), space = new(' ');
    static readonly Stack<Colour> colours = new();
    static Letter[] letters = new Letter[256];
    static Line[] lines = new Line[16];
    static int letterCount, lineCount;

    public static ReadOnlySpan<Letter> Letters => letters.AsSpan(0, letterCount);
    public static ReadOnlySpan<Line> Lines => lines.AsSpan(0, lineCount);

    /// <summary>Width of the longest line.</summary>
    public static float Width
    {
        get
        {
            float width = 0;
            for (int i = 0; i < lineCount; i++) width = MathF.Max(width, lines[i].Width);
            return width;
        }
    }

    /// <summary>Whether the last <see cref="Break"/> had to cut through a word.</summary>
    public static bool CutsWord { get; private set; }

    /// <param name="widerSpaces">Added to every space, as a fraction of the font size.</param>
    public static void Read(string text, bool bold, float widerSpaces)
    {
        letterCount = 0;
        colours.Clear();
        var measure = TextMeasure.Current;
        for (int at = 0; at < text.Length;)
        {
            if (text[at] == '<' && ReadTag(text.AsSpan(at)) is var length and > 0)
            {
                at += length;
                continue;
            }
            if (Rune.DecodeFromUtf16(text.AsSpan(at), out var character, out int taken) != System.Buffers.OperationStatus.Done)
                character = Rune.ReplacementChar;
            at += taken;
            if (letterCount == letters.Length) Array.Resize(ref letters, letterCount * 2);
            letters[letterCount++] = new Letter
            {
                Character = character,
                Advance = measure.Advance(character, bold) + (character == space ? widerSpaces : 0),
                Colour = colours.Count > 0 ? colours.Peek() : default,
                Tagged = colours.Count > 0,
            };
        }
    }

    /// <summary>Breaks at line feeds, and before a line gets longer than the limit, both as multiples of the font size.</summary>
    public static void Break(float limit)
    {
        (lineCount, CutsWord) = (0, false);
        int from = 0, gap = 0;                                      // the last possible break; equal to the start when there is none
        float width = 0, gapWidth = 0;
        for (int i = 0; i < letterCount; i++)
        {
            var character = letters[i].Character;
            if (character == feed)
            {
                AddLine(from, i, width);
                from = gap = i + 1;
                width = 0;
                continue;
            }
            if (i > from && MayBreak(letters[i - 1].Character, character)) (gap, gapWidth) = (i, width);
            if (i > from && width + letters[i].Advance > limit + slack && character != space)
            {
                if (gap <= from) (gap, gapWidth, CutsWord) = (i, width, true);
                AddLine(from, gap, gapWidth - EndSpaces(from, gap));
                i = from = gap;
                width = 0;
            }
            width += letters[i].Advance;
        }
        AddLine(from, letterCount, width);
    }

    /// <summary>Breaks into as many lines as <see cref="Break"/>, but of similar length, so that the last is not a lone word.</summary>
    public static void BreakEvenly(float limit)
    {
        Break(limit);
        if (lineCount == 1 || CutsWord) return;
        int count = lineCount;
        float tooNarrow = 0, wideEnough = Width;
        while (wideEnough - tooNarrow > .25f)
        {
            float middle = (tooNarrow + wideEnough) / 2;
            Break(middle);
            if (lineCount > count || CutsWord) tooNarrow = middle;
            else wideEnough = middle;
        }
        Break(wideEnough);
    }

    static void AddLine(int from, int to, float width)
    {
        if (lineCount == lines.Length) Array.Resize(ref lines, lineCount * 2);
        lines[lineCount++] = new Line { From = from, To = to, Width = width };
    }

    static float EndSpaces(int from, int to)
    {
        float width = 0;
        for (int i = to - 1; i >= from && letters[i].Character == space; i--) width += letters[i].Advance;
        return width;
    }

    static bool MayBreak(Rune before, Rune after)
    {
        if (after == space) return false;                           // spaces stay at the end of their line
        if (before == space) return true;
        if (!IsWide(before) && !IsWide(after)) return false;
        return !Has(neverFirst, after) && !Has(neverLast, before);
    }

    /// <summary>Chinese, Japanese and full-width characters: a line may break between any two.</summary>
    static bool IsWide(Rune character) =>
        character.Value is >= 0x2e80 and <= 0xd7af or >= 0xf900 and <= 0xfaff or >= 0xfe30 and <= 0xfe4f or >= 0xff00 and <= 0xff60 or >= 0x1f000;

    static bool Has(string set, Rune character) => character.Value <= char.MaxValue && set.Contains((char)character.Value);

    /// <summary>Length of the colour tag at the start, 0 when there is none: then the text shows as it is.</summary>
    static int ReadTag(ReadOnlySpan<char> text)
    {
        if (text.StartsWith(closing))
        {
            colours.TryPop(out _);
            return closing.Length;
        }
        if (!text.StartsWith(opening)) return 0;
        int end = text.IndexOf('>');
        if (end < 0 || !Colour.TryParse(text[opening.Length..end], out var colour)) return 0;
        colours.Push(colour);
        return end + 1;
    }
}
