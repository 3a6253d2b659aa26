namespace Convoy.Engine;

/// <summary>A value without a key, or one with its key: "fill", "at=0,20".</summary>
sealed record Item(string? Key, Value Value)
{
    /// <summary>The item is this bare word.</summary>
    public bool Is(string word) => Key is null && Value.Word == word;
}
