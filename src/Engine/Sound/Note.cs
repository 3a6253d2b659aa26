namespace Convoy.Engine;

/// <summary>Layers that sound together from one moment on.</summary>
/// <param name="At">Seconds.</param>
/// <param name="Pitch">Multiplies the pitch of the layers.</param>
/// <param name="Hold">Seconds for which the layers that are <see cref="SoundLayer.Held"/> are sustained.</param>
/// <param name="Pan">-1 left, 1 right.</param>
public readonly record struct Note(IReadOnlyList<SoundLayer> Layers, float At, float Pitch, float Hold, float Level, float Pan);
