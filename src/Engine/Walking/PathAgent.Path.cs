using System.Numerics;

namespace Convoy.Engine;

public sealed partial class PathAgent
{
    /// <summary>
    /// A new path must be this much shorter to replace the current one, so that agents don't turn round for a small gain.
    /// </summary>
    const float worthwhile = .8f;

    const float returnSeconds = .2f;

    List<Vector2> corners = new(32), others = new(32);
    int next;                                                       // index into the corners; past the end means no path yet
    Vector2 goal;
    WalkGrid? grid, goalGrid;
    int planVersion, goalVersion;
    bool planned, goalKnown;
    double plannedAt, returnedAt;

    /// <summary>The destination, or the free point that takes its place.</summary>
    Vector2 Goal
    {
        get
        {
            var ground = WalkAreas.At(Ground);
            if (goalKnown && ReferenceEquals(ground, goalGrid) && (ground is null || ground.Version == goalVersion)) return goal;
            goalKnown = true;
            goalGrid = ground;
            goalVersion = ground?.Version ?? 0;
            goal = new Vector2(destination.X, destination.Z);
            if (ground is null || ground.IsFree(goal)) return goal;
            int own = ground.NearestFree(Ground);
            int cell = own < 0 ? own : ground.NearestFree(goal, ground.RegionOf(own));
            if (cell >= 0) goal = ground.Middle(cell);
            return goal;
        }
    }

    /// <summary>Keeps the path up to date and returns the point to walk to now.</summary>
    internal Vector2 SteeringTarget()
    {
        grid = WalkAreas.At(position);
        var goal = Goal;
        if (!planned || grid is not null && plannedAt + RepathSeconds <= Time.Now && (SearchFailed || grid.Version != planVersion)) Plan(goal);
        else if (IsLost && returnedAt + returnSeconds <= Time.Now) Return();
        if (next >= corners.Count) return position;
        while (next < corners.Count - 1 && IsPast(corners[next], corners[next + 1])) next++;
        return corners[next];
    }

    /// <summary>
    /// A corner is passed once the next one can be reached directly. A distant corner is skipped only with good clearance from
    /// obstacles.
    /// </summary>
    bool IsPast(Vector2 corner, Vector2 after)
    {
        float cost = grid is null ? 0 : grid.LineCost(position, after);
        if (cost == 0 || cost == float.MaxValue) return cost == 0;
        return Vector2.DistanceSquared(position, corner) < 1 || Vector2.Dot(position - corner, after - corner) > 0;
    }

    bool IsLost => next < corners.Count && grid is not null && !grid.IsClear(position, corners[next]);

    void Plan(Vector2 goal)
    {
        if (grid is null || grid.LineCost(position, goal) == 0)
        {
            AcceptPath(goal);
            return;
        }
        if (Follows(goal) || !PathAgents.MaySearch) return;         // otherwise retried in a later frame
        bool found = grid.Search.Find(position, goal, SmoothsPath, others);
        bool keep = planned && found && IsPathClear() && Length(others, 0) > Length(corners, next) * worthwhile;
        if (!keep) (corners, others, next) = (others, corners, 0);
        Planned(found);
    }

    /// <summary>For a moving destination, only the end of the path is adjusted until the next search is due.</summary>
    bool Follows(Vector2 goal)
    {
        if (planned || next >= corners.Count || plannedAt + RepathSeconds <= Time.Now || Vector2.Distance(goal, corners[^1]) > 1) return false;
        corners[^1] = goal;
        return planned = true;
    }

    /// <summary>When pushed off its path, the agent returns to it instead of searching for one round the other side.</summary>
    void Return()
    {
        returnedAt = Time.Now;
        if (!PathAgents.MaySearch || !grid!.Search.Find(position, corners[next], SmoothsPath, others)) return;
        for (int i = next + 1; i < corners.Count; i++) others.Add(corners[i]);
        (corners, others, next) = (others, corners, 0);
    }

    void AcceptPath(Vector2 goal)
    {
        corners.Clear();
        corners.Add(goal);
        next = 0;
        Planned(found: true);
    }

    void Planned(bool found)
    {
        planned = true;
        SearchFailed = !found;
        plannedAt = Time.Now;
        planVersion = grid?.Version ?? 0;
    }

    /// <summary>The rest of the path is still clear.</summary>
    bool IsPathClear()
    {
        var at = position;
        for (int i = next; i < corners.Count; i++)
        {
            if (!grid!.IsClear(at, corners[i])) return false;
            at = corners[i];
        }
        return next < corners.Count;
    }

    float PathLength(Vector2 from) =>
        planned && next < corners.Count ? Vector2.Distance(from, corners[next]) + Rest(corners, next) : Vector2.Distance(from, Goal);

    float Length(List<Vector2> path, int first) => Vector2.Distance(position, path[first]) + Rest(path, first);

    static float Rest(List<Vector2> path, int first)
    {
        float length = 0;
        for (int i = first + 1; i < path.Count; i++) length += Vector2.Distance(path[i - 1], path[i]);
        return length;
    }
}
