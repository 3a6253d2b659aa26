namespace Convoy.Engine;

/// <summary>Outcome of a request: the reply's text, and an error where there was one.</summary>
public readonly record struct WebReply(string Text, string? Error)
{
    /// <summary>The body as it arrived, for downloads.</summary>
    public ReadOnlyMemory<byte> Bytes { get; init; }

    /// <summary>The HTTP status; 0 without an answer.</summary>
    public int Status { get; init; }
}
