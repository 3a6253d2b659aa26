using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Walks its object over the scene's <see cref="WalkArea"/>, around obstacles and past others of its kind. Turns the
/// object along its way and keeps its height. Switched off, others walk through it.
/// </summary>
public sealed partial class PathAgent : Component
{
    /// <summary>Half the width of a walking body.</summary>
    internal const float Radius = .4f;

    /// <summary>Room that its middle keeps from cuts: a gap of one unit can just be passed.</summary>
    internal const float Clearance = .24f;

    [Live] public bool CanMove;

    /// <summary>Units a second.</summary>
    public float MaxSpeed = 1;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed = 360;

    public float EndReachedDistance = .2f;

    /// <summary>Seconds between two searches for the same destination.</summary>
    public float RepathSeconds = .5f;

    /// <summary>Off, it walks as if it were alone.</summary>
    public bool AvoidsOthers = true;

    /// <summary>Off, it keeps to the middles of the cells.</summary>
    public bool SmoothsWay = true;

    Vector3 destination;
    bool hasDestination;

    [Live]
    public Vector3 Destination
    {
        get => destination;
        set
        {
            if (!float.IsFinite(value.X + value.Z)) { Log.Error($"{this} was sent to {value}"); return; }
            if (hasDestination && destination == value)
            {
                settled = settled && IsGoalTaken();                 // sent there again: perhaps there is room by now
                return;
            }
            destination = value;
            hasDestination = true;
            planned = goalKnown = settled = SearchFailed = false;
        }
    }

    /// <summary>
    /// Always about the destination that was set last. Where others already stand on it, beside them is close enough.
    /// </summary>
    public bool Reached => hasDestination && (settled || Vector2.Distance(Ground, Goal) <= EndReachedDistance);

    /// <summary>Along the way; the straight distance until a way is found.</summary>
    public float RemainingDistance => hasDestination ? WayLength(Ground) : 0;

    /// <summary>No way exists at all; a blocked destination alone is replaced by the nearest free point.</summary>
    public bool SearchFailed { get; private set; }

    /// <summary>Where it stands, seen from above.</summary>
    internal Vector2 Ground { get { var at = Node.Position; return new Vector2(at.X, at.Z); } }

    protected internal override void OnEnable() => PathAgents.Add(this);

    protected internal override void OnDisable() => PathAgents.Remove(this);
}
