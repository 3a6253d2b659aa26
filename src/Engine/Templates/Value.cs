namespace Convoy.Engine;

/// <summary>Comma-separated elements in semicolon-separated rows; usually just one element.</summary>
sealed record Value(IReadOnlyList<IReadOnlyList<Element>> Rows)
{
    public Element? Single => Rows.Count == 1 && Rows[0].Count == 1 ? Rows[0][0] : null;

    /// <summary>The text of a single element without quotes.</summary>
    public string? Word => Single is { Quoted: false, Group: null } single ? single.Text : null;

    public override string ToString() => string.Join("; ", Rows.Select(row => string.Join(",", row)));
}
