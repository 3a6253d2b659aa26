namespace Convoy.Desktop;

/// <summary>A finished sound: one or two channels, interleaved.</summary>
sealed class Samples(short[] data, int channels)
{
    public const int Rate = 44100;

    public short[] Data => data;
    public int Channels => channels;

    /// <summary>Samples of each channel.</summary>
    public int Count { get; } = data.Length / channels;
}
