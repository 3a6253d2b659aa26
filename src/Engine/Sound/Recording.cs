using System.Buffers.Binary;

namespace Convoy.Engine;

/// <summary>A sound file from outside the game. Only its length is read here; the desktop layer decodes it.</summary>
/// <param name="Extension">".wav" or ".mp3".</param>
public sealed record Recording(byte[] File, string Extension)
{
    /// <summary>Decoded, a clip of this length takes about 100 MB.</summary>
    const float longestSeconds = 600;

    // MPEG layer III, by the indexes in a frame's header. Version 2 halves the sample rate, and version 2.5 halves it again.
    static readonly int[] sampleRates = [44100, 48000, 32000, 0];
    static readonly int[] kilobitsVersion1 = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320, 0];
    static readonly int[] kilobitsVersion2 = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160, 0];

    /// <summary>Null when the bytes are not a WAV file.</summary>
    public static AudioClip? FromWav(string name, byte[] file) => Clip(name, new(file, ".wav"), WavSeconds(file));

    /// <summary>Null when the bytes are not an MP3 file.</summary>
    public static AudioClip? FromMpeg(string name, byte[] file) => Clip(name, new(file, ".mp3"), MpegSeconds(file));

    static AudioClip? Clip(string name, Recording recording, float seconds) =>
        seconds is > 0 and <= longestSeconds ? new AudioClip { Path = name, Length = seconds, Recording = recording } : null;

    static float WavSeconds(ReadOnlySpan<byte> file)
    {
        if (file.Length < 12 || !file.StartsWith("RIFF"u8) || !file[8..].StartsWith("WAVE"u8)) return 0;
        uint bytesPerSecond = 0;
        for (var chunk = file[12..]; chunk.Length >= 8;)
        {
            int size = (int)Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(chunk[4..]), chunk.Length - 8);
            if (chunk.StartsWith("fmt "u8) && size >= 16) bytesPerSecond = BinaryPrimitives.ReadUInt32LittleEndian(chunk[16..]);
            if (chunk.StartsWith("data"u8)) return bytesPerSecond == 0 ? 0 : (float)size / bytesPerSecond;
            chunk = chunk[Math.Min(8 + size + size % 2, chunk.Length)..];
        }
        return 0;
    }

    /// <summary>Adds up the frames, from the end of the leading tag to the first thing that is not a frame.</summary>
    static float MpegSeconds(ReadOnlySpan<byte> file)
    {
        int at = file.Length >= 10 && file.StartsWith("ID3"u8) ? 10 + (file[6] << 21 | file[7] << 14 | file[8] << 7 | file[9]) : 0;
        double seconds = 0;
        while (at + 4 <= file.Length && file[at] == 0xFF && (file[at + 1] & 0xE6) == 0xE2)      // the sync bits, and layer III
        {
            int version = file[at + 1] >> 3 & 3, rates = file[at + 2];
            bool isVersion1 = version == 3;
            int sampleRate = sampleRates[rates >> 2 & 3] / (isVersion1 ? 1 : version == 2 ? 2 : 4);
            int bitRate = (isVersion1 ? kilobitsVersion1 : kilobitsVersion2)[rates >> 4] * 1000, samples = isVersion1 ? 1152 : 576;
            if (sampleRate == 0 || bitRate == 0) break;
            seconds += (double)samples / sampleRate;
            at += samples / 8 * bitRate / sampleRate + (rates >> 1 & 1);
        }
        return (float)seconds;
    }
}
