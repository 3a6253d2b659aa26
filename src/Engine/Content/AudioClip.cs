namespace Convoy.Engine;

/// <summary>A sound recipe or a music pattern; the window's side turns it into samples.</summary>
public sealed class AudioClip
{
    public required string Path { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; init; }
}
