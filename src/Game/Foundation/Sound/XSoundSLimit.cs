namespace Convoy.Game;

/// <summary>Lets each sound play at most twice at once, so that fifty rifles don't drown everything else.</summary>
public sealed class XSoundSLimit
{
    public const int k_limit_num = 2;

    /// <summary>
    /// The voices of each sound. One that has ended is played again instead of making a new one for every shot, and one that a scene
    /// load has destroyed frees its slot.
    /// </summary>
    readonly Dictionary<string, XSound?[]> limitS = [];

    public static XSoundSLimit instance { get; private set; } = new();

    public void Play(string name)
    {
        if (!XSound.isOn || !TryFindFree(name, out var voices, out int free)) return;
        if (voices[free].Alive() is { } voice) voice.Replay();
        else voices[free] = XSound.PlayNoDestroy(name, 1, loop: false);
    }

    /// <summary>Loops until <see cref="Destroy"/>. Null when it is refused.</summary>
    public XSound? PlayNoDestroy(string name)
    {
        if (!TryFindFree(name, out var voices, out int free)) return null;
        voices[free].Alive()?.ToDestroy();
        return voices[free] = XSound.PlayNoDestroy(name, 1, loop: true);
    }

    public void Destroy(XSound? sound, string name)
    {
        if (sound == null) return;
        if (limitS.TryGetValue(name, out var voices) && Array.IndexOf(voices, sound) is var at and >= 0) voices[at] = null;
        sound.ToDestroy();
    }

    bool TryFindFree(string name, out XSound?[] voices, out int free)
    {
        if (!limitS.TryGetValue(name, out voices!)) limitS[name] = voices = new XSound?[k_limit_num];
        free = Array.FindIndex(voices, static voice => voice == null || voice.HasEnded);
        return free >= 0;
    }
}
