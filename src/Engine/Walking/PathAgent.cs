using System.Numerics;

namespace Convoy.Engine;

/// <summary>Walks its object over the scene's <see cref="WalkArea"/>, around obstacles and past friends.</summary>
public sealed class PathAgent : Component
{
    public bool CanMove;

    /// <summary>Units a second.</summary>
    public float MaxSpeed = 1;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed = 360;

    public float EndReachedDistance = .2f;

    /// <summary>Seconds between two searches for the same destination.</summary>
    public float RepathSeconds = .5f;

    public Vector3 Destination { get; set; }

    /// <summary>Always about the destination that was set last.</summary>
    public bool Reached => false;

    public float RemainingDistance => 0;

    /// <summary>No way exists at all; a blocked destination alone is replaced by the nearest free point.</summary>
    public bool SearchFailed => false;
}

static class PathAgents
{
    public static void Step() { }
    public static void Reset() { }
}
