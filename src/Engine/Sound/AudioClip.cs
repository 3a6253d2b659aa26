namespace Convoy.Engine;

/// <summary>A sound effect or a piece of music as notes for a synthesiser; the window's side turns it into samples.</summary>
public sealed class AudioClip
{
    public required string Path { get; init; }

    /// <summary>Seconds. Known without a sound device.</summary>
    public float Length { get; set; }

    /// <summary>What sounds beyond the end goes on at the beginning, so that the clip repeats without a seam.</summary>
    public bool Wraps { get; set; }

    /// <summary>Loudest point, 0 to 1, whatever the notes add up to.</summary>
    public float Level { get; set; } = .8f;

    /// <summary>Bends loud parts round, for a rough and full sound; 0 for none.</summary>
    public float Drive { get; set; }

    /// <summary>Share of echo from the walls of a room.</summary>
    public float Room { get; set; }

    public List<Note> Notes { get; } = [];

    /// <summary>A sound file that is played instead of the notes.</summary>
    public Recording? Recording { get; init; }
}

/// <summary>Layers that sound together from one moment on.</summary>
/// <param name="At">Seconds.</param>
/// <param name="Pitch">Factor on the pitch of the layers.</param>
/// <param name="Hold">Seconds for which the layers that are <see cref="SoundLayer.Held"/> stay up.</param>
/// <param name="Pan">-1 left, 1 right.</param>
public readonly record struct Note(IReadOnlyList<SoundLayer> Layers, float At, float Pitch, float Hold, float Level, float Pan);
