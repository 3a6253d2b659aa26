namespace Convoy.Engine;

public sealed class AnimationClip
{
    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; init; }

    public bool Loops { get; init; }

    /// <summary>What happens to each part of the set; null for those that rest in this clip.</summary>
    internal PartMotion?[] Motions { get; set; } = [];
}
