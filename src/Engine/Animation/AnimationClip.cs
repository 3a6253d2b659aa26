namespace Convoy.Engine;

public sealed class AnimationClip
{
    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public float Length { get; init; }

    public bool Loops { get; init; }

    /// <summary>The curves of each part of the set; null for parts that this clip does not animate.</summary>
    internal PartMotion?[] Motions { get; set; } = [];
}
