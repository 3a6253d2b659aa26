/*
 * Decodes a recording in memory with raylib and converts it to 16-bit stereo at the mixer's rate.
 * The samples are copied to a managed array before the native wave is unloaded, which happens on
 * failure too.
 */
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Turns a sound file into samples at the mixer's rate.</summary>
static class RecordingDecoder
{
    const int bits = 16, channels = 2;

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static unsafe Samples Decode(Recording recording)
    {
        var wave = Raylib.LoadWaveFromMemory(recording.Extension, recording.File);
        try
        {
            if (!Raylib.IsWaveValid(wave)) throw new InvalidDataException("the sound file can't be decoded");
            Raylib.WaveFormat(ref wave, Samples.Rate, bits, channels);
            if (wave is not { SampleSize: bits, Channels: channels }) throw new InvalidDataException("the sound file can't be converted");
            // SampleCount is per channel here, hence the factor; checked throws on overflow
            // instead of wrapping.
            return new Samples(new ReadOnlySpan<short>(wave.Data, checked((int)wave.SampleCount * channels)).ToArray(), channels);
        }
        finally { Raylib.UnloadWave(wave); }
    }
}
