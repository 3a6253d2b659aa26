namespace Convoy.Engine;

/// <summary>Tempo and metre of a piece of music.</summary>
sealed class Beat
{
    /// <summary>Beats a minute.</summary>
    public float Tempo = 100;

    /// <summary>Steps a beat, and steps a bar.</summary>
    public int Steps = 2, Bar = 8;

    public float StepSeconds => 60 / Tempo / Steps;
}
