namespace Convoy.Engine;

/// <summary>Named clips from one file of keyframes.</summary>
public sealed class AnimationSet
{
    public required string Path { get; init; }
    public IReadOnlyList<AnimationClip> Clips { get; init; } = [];

    public AnimationClip? Find(string name) => Clips.FirstOrDefault(clip => clip.Name == name);
}

public sealed class AnimationClip
{
    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; init; }

    public bool Loops { get; init; }
}
