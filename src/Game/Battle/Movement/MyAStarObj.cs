using System.Numerics;

namespace Convoy.Game;

/// <summary>Sends its unit to a point with the <see cref="PathAgent"/> beside it. A unit that is stuck counts as arrived.</summary>
[Live]
public sealed class MyAStarObj : Component
{
    /// <summary>A unit is stuck after this many seconds within that distance.</summary>
    const float k_noMoveTime = 2, k_no_move_distance = .1f;

    /// <summary>Seconds into a walk after which avoidance is switched on again, whoever has switched it off.</summary>
    const float k_avoid_after = 2;

    /// <summary>Avoids others only while it walks, and is an obstacle while it stands. Otherwise both are left to the owner.</summary>
    public bool useCol;

    PathAgent ai;
    WalkCut? navCut;
    Action? targetEd;
    Vector3 lastV3;
    float noMoveTime, moveTime, noPathTime;

    /// <summary>It has a destination and has not reached it.</summary>
    public bool isTargetIng { get; private set; }

    bool HasArrived => ai.Reached || Vector3.Distance(Node.Position, ai.Destination) <= ai.EndReachedDistance;

    /// <summary>The callback of the destination before is dropped.</summary>
    public void SetTarget(Vector3 point, Action? targetEd = null)
    {
        (isTargetIng, ai.CanMove, ai.Destination) = (true, true, point);
        noMoveTime = moveTime = 0;
        this.targetEd = targetEd;
        SetWalking(true);
    }

    /// <param name="aIsTargetEd">Run the arrival callback. It runs last, so that it may set a new target.</param>
    public void ClearTarget(bool aIsTargetEd)
    {
        var arrived = aIsTargetEd ? targetEd : null;
        (isTargetIng, ai.CanMove, targetEd, noPathTime) = (false, false, null, 0);
        SetWalking(false);
        arrived?.Invoke();
    }

    /// <summary>Stops permanently: others walk through the unit, and no longer push it.</summary>
    public void Retire()
    {
        ClearTarget(false);
        Enabled = ai.Enabled = false;
    }

    public float GetTargetRemainingDistance() => ai.RemainingDistance;
    public float GetRunSpeed() => ai.MaxSpeed;
    public void SetRunSpeed(float speed) => ai.MaxSpeed = speed;
    public void SetRotSpeed(float degreesPerSecond) => ai.TurnSpeed = degreesPerSecond;

    protected override void Awake()
    {
        if (Node.Get<PathAgent>() == null) Log.Error($"'{Node.PathName}' has no PathAgent");
        ai = Node.GetOrAdd<PathAgent>();
        (ai.CanMove, ai.SmoothsPath) = (false, true);
        navCut = Node.Get<WalkCut>();
        if (navCut != null) navCut.Enabled = false;
    }

    protected override void Update()
    {
        if (Vector3.Distance(Node.LocalPosition, lastV3) > k_no_move_distance) (noMoveTime, lastV3) = (0, Node.LocalPosition);
        else noMoveTime += Time.Delta;

        if (isTargetIng && (HasArrived || noMoveTime >= k_noMoveTime)) ClearTarget(true);
        if (!isTargetIng) return;

        if (moveTime < k_avoid_after) moveTime += Time.Delta;
        else if (useCol) ai.AvoidsOthers = true;
        CheckPathError();
    }

    void SetWalking(bool isWalking)
    {
        if (!useCol) return;
        ai.AvoidsOthers = isWalking;
        if (navCut != null) navCut.Enabled = !isWalking;
    }

    /// <summary>Where no path is found, the unit walks straight on and keeps trying nearer destinations.</summary>
    void CheckPathError()
    {
        if (!ai.SearchFailed) return;
        noPathTime += Time.Delta;
        if (noPathTime <= ai.RepathSeconds)
        {
            Node.Position += Node.Forward * (ai.MaxSpeed * Time.Delta);
            return;
        }
        noPathTime = 0;
        Log.Info(nameof(SetMiddleTarget));
        SetMiddleTarget();
    }

    void SetMiddleTarget() => SetTarget(((Node.Position + ai.Destination) / 2) with { Y = ai.Destination.Y }, targetEd);
}
