namespace Convoy.Engine;

/// <summary>One line of an authored file that is not blank or a comment.</summary> <param name="Depth">Indentation level, two spaces
/// each.</param>
sealed record AuthoredLine(int Number, int Depth, IReadOnlyList<Item> Items);

/// <summary>A value without a key, or one with its key: "fill", "at=0,20".</summary>
sealed record Item(string? Key, Value Value)
{
    /// <summary>The item is this bare word.</summary>
    public bool Is(string word) => Key is null && Value.Word == word;
}

/// <summary>Comma-separated elements in semicolon-separated rows; usually just one element.</summary>
sealed record Value(IReadOnlyList<IReadOnlyList<Element>> Rows)
{
    public Element? Single => Rows.Count == 1 && Rows[0].Count == 1 ? Rows[0][0] : null;

    /// <summary>The text of a single element without quotes.</summary>
    public string? Word => Single is { Quoted: false, Group: null } single ? single.Text : null;

    public override string ToString() => string.Join("; ", Rows.Select(row => string.Join(",", row)));
}

/// <summary>A word, a quoted string, or items in braces.</summary>
sealed record Element(string Text, bool Quoted = false, IReadOnlyList<Item>? Group = null)
{
    public override string ToString() => Group is null ? Text : "{...}";
}
