using System.Numerics;

namespace Convoy.Game;

/// <summary>Drives its object straight ahead while it turns towards a point, so that its track bends.</summary>
public sealed class TarMove : Component
{
    /// <summary>Units per second.</summary>
    public float moveSpeed;

    public float endReachedDistance = .2f;

    /// <summary>Seconds that the turn takes.</summary>
    public float rotToAheadTime = 1;

    Action? targetEd;
    Vector3 target, orgPos;
    Tween? rotTweener;

    public bool onMove { get; private set; }

    public float GetRunSpeed() => moveSpeed;
    public void SetRunSpeed(float speed) => moveSpeed = speed;
    public void SetRotToHeadTime(float seconds) => rotToAheadTime = seconds;

    /// <param name="targetEd">Runs on arrival.</param>
    public void SetTarget(Vector3 point, Action? targetEd)
    {
        rotTweener?.Kill();
        (onMove, orgPos, target, this.targetEd) = (true, Node.Position, point, targetEd);
        if (Angles.Look(target - orgPos) is { } facing) rotTweener = Tween.Rotate(Node, facing, rotToAheadTime);
    }

    /// <param name="aIsTargetEd">Runs the arrival callback, which may set a new target.</param>
    public void ClearTarget(bool aIsTargetEd)
    {
        rotTweener?.Kill();
        var arrived = aIsTargetEd ? targetEd : null;
        (onMove, targetEd) = (false, null);
        arrived?.Invoke();
    }

    protected override void Update()
    {
        if (!onMove) return;
        var position = Node.Position += Node.Forward * (moveSpeed * Time.Delta);
        bool hasPassed = Vector3.Distance(orgPos, position) >= Vector3.Distance(orgPos, target);
        if (hasPassed || Vector3.Distance(position, target) <= endReachedDistance) ClearTarget(true);
    }

    protected override void OnDestroy() => rotTweener?.Kill();
}
