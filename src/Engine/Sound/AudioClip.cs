namespace Convoy.Engine;

/// <summary>A sound effect or a piece of music as notes for a synthesiser; the desktop layer turns it into samples.</summary>
public sealed class AudioClip
{
    public required string Path { get; init; }

    /// <summary>Seconds. Known without a sound device.</summary>
    public float Length { get; set; }

    /// <summary>The tail beyond the end is mixed into the beginning, so that the clip loops seamlessly.</summary>
    public bool Wraps { get; set; }

    /// <summary>Peak level, 0 to 1, to which the clip is normalised.</summary>
    public float Level { get; set; } = .8f;

    /// <summary>Amount of soft-clipping distortion; 0 turns it off.</summary>
    public float Drive { get; set; }

    /// <summary>Amount of reverb.</summary>
    public float Room { get; set; }

    public List<Note> Notes { get; } = [];

    /// <summary>A sound file that is played instead of the notes.</summary>
    public Recording? Recording { get; init; }
}
