namespace Convoy.Engine;

/// <summary>Named clips from one keyframe file, shared by all models with the same part names.</summary>
public sealed class AnimationSet
{
    public required string Path { get; init; }
    public IReadOnlyList<AnimationClip> Clips { get; init; } = [];

    /// <summary>Names of the objects that the clips move, or their paths below the animator.</summary>
    public IReadOnlyList<string> Parts { get; init; } = [];

    public AnimationClip? Find(string name)
    {
        for (int i = 0; i < Clips.Count; i++)
            if (Clips[i].Name == name) return Clips[i];
        return null;
    }

    /// <summary>Whether any clip animates the part's alpha. If not, game code may set it.</summary>
    internal bool Fades(int part)
    {
        foreach (var clip in Clips)
            if (clip.Motions[part] is { Fades: true }) return true;
        return false;
    }
}
