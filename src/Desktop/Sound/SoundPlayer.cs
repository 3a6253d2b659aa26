/*
 * Keeps the mixer's voices in step with the engine's playing sources. Once a frame, Update
 * collects finished samples, then under the mixer's lock releases outdated voices and gives
 * playing sources a voice or refreshes the one they have. The device pulls the mix through Fill on
 * its own thread, so the voices are shared state. Without a device, ready stays false and Update
 * and Dispose return at once.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Makes the engine's sources audible. Without a sound device it does nothing, and the game plays on.</summary>
public sealed unsafe class SoundPlayer : IDisposable
{
    // A short sound whose samples came this late still starts at its beginning.
    const float lateSeconds = .25f;

    static readonly Mixer mixer = new();                    // the device's thread can only call a static method

    readonly SampleBank bank = new();
    readonly AudioStream stream;
    readonly bool ready;

    public SoundPlayer()
    {
        AlsaMessages.Silence();
        Raylib.InitAudioDevice();
        ready = Raylib.IsAudioDeviceReady();
        if (!ready)
        {
            Log.Info("no sound device: the game is silent");
            return;
        }
        stream = Raylib.LoadAudioStream(Samples.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        Device.Paused += Hold;
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (!ready) return;
        bank.TakeFinished();
        var camera = Camera.Main;
        var listener = camera == null ? null : camera!.Node;
        var playing = AudioSources.Playing;
        lock (mixer.Gate)
        {
            // Checking comes first: a restarted source loses its old voice here, so VoiceOf finds
            // none and Follow starts the new playback.
            foreach (var voice in mixer.Voices) Check(voice);
            for (int i = 0; i < playing.Count; i++) Follow(playing[i], listener);
        }
    }

    public void Dispose()
    {
        if (!ready) return;
        Device.Paused -= Hold;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Releases a sound that its source no longer plays: one that ended by itself may ring out.</summary>
    static void Check(MixerVoice voice)
    {
        if (voice.Source is not { } source || source.Playing && source.PlaybackId == voice.PlaybackId) return;
        if (source.RanOut && source.PlaybackId == voice.PlaybackId) voice.Source = null;
        else voice.Cut();
    }

    void Follow(AudioSource source, Node? listener)
    {
        var (volume, side) = source.HeardFrom(listener);
        var voice = VoiceOf(source);
        if (voice is null)
        {
            // Samples still being made, or no voice quiet enough to take over, leave the source
            // unheard for now; the next frame tries again.
            if (bank.Get(source.Clip!) is not { } samples || mixer.Claim(volume) is not { } free) return;
            voice = free;
            voice.Source = source;
            voice.PlaybackId = source.PlaybackId;
            // A one-shot first heard at .1 s starts from 0 with its attack; at .4 s it starts
            // there, and the voice fades in.
            voice.Start(samples, source.Loop || source.Position > lateSeconds ? source.Position : 0);
        }
        voice.Loops = source.Loop;
        voice.Speed = source.Pitch;
        // Only the far channel is lowered: side .5 gives left .5 and right 1 times the volume.
        voice.Left = volume * Math.Min(1, 1 - side);
        voice.Right = volume * Math.Min(1, 1 + side);
    }

    static MixerVoice? VoiceOf(AudioSource source)
    {
        foreach (var voice in mixer.Voices)
            if (ReferenceEquals(voice.Source, source)) return voice;
        return null;
    }

    static void Hold(bool paused)
    {
        lock (mixer.Gate) mixer.Held = paused;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames) => mixer.Mix(new Span<float>(buffer, (int)frames * 2));
}
