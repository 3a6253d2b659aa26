using System.Globalization;
using System.Runtime.CompilerServices;

namespace Convoy.Game;

/// <summary>
/// A key of several parts, <c>$"{id}_{lv}"</c>, joined in a pooled buffer. The default handler boxes each number until the runtime has
/// optimised it: 24 bytes for each look-up, in an open screen some thousand a second.
/// </summary>
[InterpolatedStringHandler]
public ref struct RowKey(int literalLength, int formattedCount)
{
    const int k_longest_integer = 11;

    DefaultInterpolatedStringHandler parts = new(literalLength, formattedCount);

    public ReadOnlySpan<char> Text => parts.Text;

    public void AppendLiteral(string text) => parts.AppendLiteral(text);
    public void AppendFormatted(string? text) => parts.AppendFormatted(text);

    public void AppendFormatted(int number)
    {
        Span<char> digits = stackalloc char[k_longest_integer];
        number.TryFormat(digits, out int length, provider: CultureInfo.InvariantCulture);
        parts.AppendFormatted(digits[..length]);
    }

    /// <summary>Returns the buffer to the pool.</summary>
    public void Clear() => parts.Clear();
}
