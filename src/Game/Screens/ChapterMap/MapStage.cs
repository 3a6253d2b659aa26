namespace Convoy.Game;

/// <summary>A stage of the campaign. Both numbers count from 1.</summary>
public readonly record struct MapStage(int Chapter, int Stage)
{
    /// <summary>"3-2".</summary>
    public override string ToString() => $"{Chapter}-{Stage}";
}
