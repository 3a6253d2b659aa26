namespace Convoy.Engine;

/// <summary>All sources that play.</summary>
public static class AudioSources
{
    static readonly List<AudioSource> playing = [];

    /// <summary>Read by the sound player once a frame.</summary>
    public static IReadOnlyList<AudioSource> Playing => playing;

    internal static void Add(AudioSource source)
    {
        if (!playing.Contains(source)) playing.Add(source);
    }

    internal static void Step()
    {
        foreach (var source in playing)
            if (source.Playing) source.Advance();
        playing.RemoveAll(static source => !source.Playing);
    }

    internal static void Reset() => playing.Clear();
}
