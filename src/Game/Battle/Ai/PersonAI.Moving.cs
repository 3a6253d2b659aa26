namespace Convoy.Game;

// Chasing an enemy in sight, and marching down the lane.
public abstract partial class PersonAI
{
    /// <summary>A chasing unit turns to any enemy within this fraction of its range.</summary>
    const float k_retarget_range = .7f;

    XBaseObject? runObject;
    bool isRunObject, isTargetToEnd;

    /// <summary>The distance at which the chase may stop.</summary>
    float shootDistanceRun;

    /// <summary>Seconds until the chase or march may be cancelled without force. It keeps units from stopping at every step.</summary>
    protected float runTime;

    // Kept, so that starting to walk allocates nothing.
    Action? onChaseArrived, onMarchArrived;

    public bool IsRunObject => isRunObject;
    public XBaseObject? RunObject => runObject;

    /// <summary>Where the unit marches to; it keeps its own x.</summary>
    protected virtual Node? LaneEnd => null;

    /// <summary>While true, the unit neither chases nor marches.</summary>
    protected virtual bool IsTooBusyToMove => isShootObject || !person.IsCanRun();

    /// <returns>Whether the unit is not chasing now.</returns>
    public bool CancelRunObject(bool isForce)
    {
        if (!CancelMove(ref isRunObject, isForce)) return false;
        runObject = null;
        return true;
    }

    /// <returns>Whether the unit is not marching now.</returns>
    public bool CancelTargetToEnd(bool isForce) => CancelMove(ref isTargetToEnd, isForce);

    public void InitRunTime(float min, float max) => runTime = XShaiZi.Range(min, max);
    public void UpdateRunTime() => runTime = MathF.Max(0, runTime - Time.Delta);

    protected void CheckRunObject()
    {
        if (IsTooBusyToMove) return;
        if (!isRunObject)
        {
            if (FindEnemy(person.sdata_sight_distance) is { } seen) BeginRunObject(seen);
        }
        else if (runObject.IsAlive() && DistanceTo(runObject) > shootDistanceRun)
        {
            if (runTime > 0 || FindEnemy(person.sdata_attack_distance * k_retarget_range) is not { } near) return;
            CancelRunObject(isForce: false);
            BeginShootObject(near);
        }
        else if (CancelRunObject(isForce: false)) LookAgain();
    }

    protected void CheckTargetToEnd()
    {
        if (IsTooBusyToMove || isRunObject || isTargetToEnd || LaneEnd.Alive() is not { } end) return;
        isTargetToEnd = true;
        InitRunTime(XGameConsts.k_person_run_time_min, XGameConsts.k_person_run_time_max);
        person.SetTargetToEnd(end, onMarchArrived ??= () => isTargetToEnd = false);
    }

    /// <summary>Ends the chase and the march, however short they were.</summary>
    protected void StopMoving()
    {
        CancelRunObject(isForce: true);
        CancelTargetToEnd(isForce: true);
    }

    /// <returns>Whether the activity is off now.</returns>
    protected bool CancelMove(ref bool isOn, bool isForce)
    {
        if (!isOn) return true;
        if (!isForce && runTime > 0) return false;
        isOn = false;
        person.ClearTarget(false);
        return true;
    }

    void BeginRunObject(XBaseObject target)
    {
        CancelTargetToEnd(isForce: true);
        (runObject, isRunObject) = (target, true);
        shootDistanceRun = person.sdata_attack_distance
            * XShaiZi.Range(XGameConsts.k_person_shoot_distance_run_min, XGameConsts.k_person_shoot_distance_run_max);
        InitRunTime(XGameConsts.k_person_run_time_min, XGameConsts.k_person_run_time_max);
        person.SetTarget(target.Node.Position, onChaseArrived ??= () => CancelRunObject(isForce: true));
    }
}
