namespace Convoy.Engine;

/// <summary>Named clips from one file of keyframes, shared by everything whose parts bear the same names.</summary>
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

    /// <summary>Whether a clip changes the part's alpha; else that is free for the game.</summary>
    internal bool Fades(int part)
    {
        foreach (var clip in Clips)
            if (clip.Motions[part] is { Fades: true }) return true;
        return false;
    }
}
