namespace Convoy.Tests;

/// <summary>The smallest sound files that are still valid.</summary>
public static class SoundFiles
{
    /// <summary>Mono, 8000 samples of 16 bits a second, all of one value.</summary>
    public static byte[] Wav(int samples, short value)
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(36 + samples * 2);
        writer.Write("WAVEfmt "u8);
        foreach (int word in new[] { 16, 0x1_0001, 8000, 16000, 0x10_0002 }) writer.Write(word);
        writer.Write("data"u8);
        writer.Write(samples * 2);
        for (int i = 0; i < samples; i++) writer.Write(value);
        return file.ToArray();
    }

    /// <summary>Silence at 48 kHz: 24 ms a frame.</summary>
    public static byte[] Mpeg(int frames)
    {
        byte[] frame = [0xFF, 0xFB, 0x94, 0, .. new byte[380]];
        return [.. Enumerable.Repeat(frame, frames).SelectMany(bytes => bytes)];
    }
}
