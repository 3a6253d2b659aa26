/*
 * Cuts a text to its first letters for a given progress, where tags count as no letters. The
 * constructor counts the letters, and At rebuilds the prefix from the start whenever that number
 * changes.
 */
using System.Text;

namespace Convoy.Engine;

/// <summary>The typewriter effect: a prefix of a string, with every colour tag complete and closed.</summary>
sealed class TypedText
{
    const string opening = "<color=", closing = "</color>";

    readonly string text;
    readonly int letters;
    readonly StringBuilder build = new();
    int shown = -1;
    string now = "";

    public TypedText(string text)
    {
        this.text = text;
        for (int at = 0; at < text.Length; at += Math.Max(1, TagLength(at)))
            if (TagLength(at) == 0) letters++;
    }

    /// <summary>Allocates a new string only when another letter appears.</summary>
    public string At(float part)
    {
        int wanted = (int)(part * letters);
        if (part >= 1) return text;
        if (wanted == shown) return now;
        shown = wanted;
        build.Clear();
        int open = 0;
        // Stops right after the last wanted letter, so a tag that follows it is left out. Half of
        // "<color=red>Hi</color>" is one letter: the opening tag and H are copied, open is 1, and
        // one closing tag is added.
        for (int at = 0; wanted > 0;)
        {
            int length = TagLength(at);
            if (length == 0) wanted--;
            else open += text[at + 1] == '/' ? -1 : 1;
            build.Append(text, at, Math.Max(1, length));
            at += Math.Max(1, length);
        }
        for (; open > 0; open--) build.Append(closing);
        return now = build.ToString();
    }

    /// <summary>
    /// Length of the tag that begins here, or 0 for a letter. An opening tag without '&gt;' also
    /// gives 0, as IndexOf returns -1, so it is typed as plain text.
    /// </summary>
    int TagLength(int at)
    {
        if (text[at] != '<') return 0;
        var rest = text.AsSpan(at);
        if (rest.StartsWith(closing)) return closing.Length;
        return rest.StartsWith(opening) ? rest.IndexOf('>') + 1 : 0;
    }
}
