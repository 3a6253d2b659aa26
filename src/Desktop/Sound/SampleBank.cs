/*
 * Get starts a clip's rendering on its first request and returns null until TakeFinished has moved
 * the result into the dictionary. Workers touch only the queue, so the dictionary needs no lock as
 * long as one thread calls both methods.
 */
using System.Collections.Concurrent;

namespace Convoy.Desktop;

/// <summary>Caches the samples of every clip played. They are synthesised on worker threads.</summary>
sealed class SampleBank
{
    readonly Dictionary<AudioClip, Samples?> known = [];
    readonly ConcurrentQueue<(AudioClip Clip, Samples? Made, Exception? Fault)> finished = [];

    /// <summary>Null while they are being made.</summary>
    public Samples? Get(AudioClip clip)
    {
        if (known.TryGetValue(clip, out var samples)) return samples;
        // The null entry prevents a second render; after a fault it stays, so the clip remains
        // silent.
        known[clip] = null;
        Make(clip);
        return null;
    }

    public void TakeFinished()
    {
        while (finished.TryDequeue(out var result))
        {
            known[result.Clip] = result.Made;
            if (result.Fault is { } fault) Log.Error($"sound '{result.Clip.Path}'", fault);
        }
    }

    void Make(AudioClip clip) => Task.Run(() =>
    {
        try { finished.Enqueue((clip, clip.Recording is { } file ? RecordingDecoder.Decode(file) : Synth.Render(clip), null)); }
        catch (Exception fault) { finished.Enqueue((clip, null, fault)); }
    });
}
