namespace Convoy.Engine;

/// <summary>A word, a quoted string, or items in braces.</summary>
sealed record Element(string Text, bool Quoted = false, IReadOnlyList<Item>? Group = null)
{
    public override string ToString() => Group is null ? Text : "{...}";
}
