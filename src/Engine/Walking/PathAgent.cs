using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Walks its object over the scene's <see cref="WalkArea"/>, around obstacles and past other agents. Faces the direction of travel and
/// keeps its height. When disabled, others walk through it.
/// </summary>
public sealed partial class PathAgent : Component
{
    /// <summary>Half the width of a walking body.</summary>
    internal const float Radius = .4f;

    /// <summary>Distance that its centre keeps from obstacles: a gap of one unit is just passable.</summary>
    internal const float Clearance = .24f;

    [Live] public bool CanMove;

    /// <summary>Units a second.</summary>
    public float MaxSpeed = 1;

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed = 360;

    public float EndReachedDistance = .2f;

    /// <summary>Seconds between two searches for the same destination.</summary>
    public float RepathSeconds = .5f;

    /// <summary>When false, it ignores other agents.</summary>
    public bool AvoidsOthers = true;

    /// <summary>When false, the path goes through the cell centres.</summary>
    public bool SmoothsPath = true;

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
                settled = settled && IsGoalTaken();                 // same destination again: there may be room by now
                return;
            }
            destination = value;
            hasDestination = true;
            planned = goalKnown = settled = SearchFailed = false;
        }
    }

    /// <summary>Refers to the latest destination. If other agents occupy it, arriving next to them counts.</summary>
    public bool Reached => hasDestination && (settled || Vector2.Distance(Ground, Goal) <= EndReachedDistance);

    /// <summary>Along the path; the straight distance until a path is found.</summary>
    public float RemainingDistance => hasDestination ? PathLength(Ground) : 0;

    /// <summary>No path exists at all; a blocked destination alone is replaced by the nearest free point.</summary>
    public bool SearchFailed { get; private set; }

    /// <summary>Its position on the ground plane.</summary>
    internal Vector2 Ground { get { var at = Node.Position; return new Vector2(at.X, at.Z); } }

    protected internal override void OnEnable() => PathAgents.Add(this);

    protected internal override void OnDisable() => PathAgents.Remove(this);
}
