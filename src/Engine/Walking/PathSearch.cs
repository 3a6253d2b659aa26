/*
 * Finds a walkable path between two points on a WalkGrid and writes the points to walk through
 * into the caller's list. Find picks the start and goal cells, makes sure they share a region and
 * lets Spread search; it then reads the route backwards from the goal through the links in from.
 * For a smooth path, Straighten reduces that chain of cells to corners, which Tighten then nudges.
 * The steps share the buffers, so an instance handles one search at a time. Work adds up over all
 * instances, and PathAgents checks it against a per-frame budget.
 */
using System.Numerics;

namespace Convoy.Engine;

/// <summary>A* search over the free cells of a grid. All buffers are reused between searches.</summary>
sealed class PathSearch(WalkGrid grid)
{
    const float diagonal = 1.41421356f;

    /// <summary>A shortcut may cost this much more than the cells that it replaces.</summary>
    const float slack = .2f;

    readonly float[] costs = new float[grid.Count];
    readonly int[] from = new int[grid.Count], reached = new int[grid.Count];       // reached: in which search
    readonly PriorityQueue<int, float> open = new(grid.Count);
    readonly List<int> cells = [];
    /// <summary>
    /// Stamped into reached: a cell's entries in costs and from count only if its stamp equals this
    /// number, so a new search clears no arrays.
    /// </summary>
    int search;

    /// <summary>Total cells visited by all searches, used to spread the work over frames.</summary>
    public static long Work { get; private set; }

    /// <summary>Fills in the corners of the path, the end included; false when there is none.</summary>
    public bool Find(Vector2 start, Vector2 end, bool smooth, List<Vector2> corners)
    {
        corners.Clear();
        int first = grid.CellOf(start), last = grid.CellOf(end);
        if (!grid.IsFree(last)) return false;
        // A start in a blocked cell moves to the nearest free one, but only within the goal's
        // region, as others cannot lead there.
        if (!grid.IsFree(first)) first = grid.NearestFree(start, grid.RegionOf(last));
        // Equal regions guarantee that the search reaches the goal. Otherwise the walk back below
        // would follow links left by earlier searches.
        if (first < 0 || grid.RegionOf(first) != grid.RegionOf(last)) return false;

        Spread(first, last);
        cells.Clear();
        for (int cell = last; cell != first; cell = from[cell]) cells.Add(cell);
        cells.Add(first);
        if (smooth) Straighten(start, end, corners);
        else for (int i = cells.Count - 1; i > 0; i--) corners.Add(grid.Middle(cells[i]));
        corners.Add(end);
        return true;
    }

    void Spread(int first, int last)
    {
        search++;
        open.Clear();
        Reach(first, first, 0, last);
        while (open.TryDequeue(out int cell, out float total))
        {
            // The goal counts when it is taken from the queue, not when first reached, as a
            // cheaper way to it may still turn up.
            if (cell == last) return;
            if (total > costs[cell] + Heuristic(cell, last) + 1e-3f) continue;          // stale entry: a shorter path was found since
            Work++;
            int x = cell % grid.Columns, y = cell / grid.Columns;
            bool left = x > 0 && grid.IsFree(cell - 1), right = x < grid.Columns - 1 && grid.IsFree(cell + 1);
            bool below = y > 0 && grid.IsFree(cell - grid.Columns), above = y < grid.Rows - 1 && grid.IsFree(cell + grid.Columns);
            if (left) Reach(cell - 1, cell, 1, last);
            if (right) Reach(cell + 1, cell, 1, last);
            if (below) Reach(cell - grid.Columns, cell, 1, last);
            if (above) Reach(cell + grid.Columns, cell, 1, last);
            // A diagonal step needs both side cells free, so paths never cut a blocked corner.
            if (left && below) Reach(cell - 1 - grid.Columns, cell, diagonal, last);
            if (right && below) Reach(cell + 1 - grid.Columns, cell, diagonal, last);
            if (left && above) Reach(cell - 1 + grid.Columns, cell, diagonal, last);
            if (right && above) Reach(cell + 1 + grid.Columns, cell, diagonal, last);
        }
    }

    void Reach(int cell, int before, float step, int last)
    {
        if (!grid.IsFree(cell)) return;
        // Extra cost scales with the step: a diagonal into a cell with Extra 3 costs 1.414 * 4,
        // about 5.66.
        float cost = step == 0 ? 0 : costs[before] + step * (1 + grid.Extra(cell));
        if (reached[cell] == search && costs[cell] <= cost) return;
        reached[cell] = search;
        costs[cell] = cost;
        from[cell] = before;
        open.Enqueue(cell, cost + Heuristic(cell, last));
    }

    /// <summary>The heuristic, slightly inflated to break ties between equally short paths.</summary>
    float Heuristic(int cell, int last)
    {
        int x = Math.Abs(cell % grid.Columns - last % grid.Columns), y = Math.Abs(cell / grid.Columns - last / grid.Columns);
        // Diagonals cover the shorter axis, straight steps the rest: 3 by 1 cells give 3.414,
        // times 1.01 about 3.45.
        return (Math.Max(x, y) + (diagonal - 1) * Math.Min(x, y)) * 1.01f;
    }

    /// <summary>String pulling: keeps only the cells where the path must turn, and pulls it as tight as the obstacles allow.</summary>
    void Straighten(Vector2 start, Vector2 end, List<Vector2> corners)
    {
        var at = start;
        float cost = 0;
        for (int i = cells.Count - 2; i >= 0; i--)
        {
            bool straight = Math.Abs(cells[i] - cells[i + 1]) is 1 || cells[i] % grid.Columns == cells[i + 1] % grid.Columns;
            float extra = grid.Extra(cells[i]) * (straight ? 1 : diagonal);
            cost += extra;
            // The line may stretch while it costs at most slack more than the cells since the last
            // corner. A blocked line costs float.MaxValue, so the previous cell becomes a corner.
            if (grid.LineCost(at, i == 0 ? end : grid.Middle(cells[i])) <= cost + slack) continue;
            at = grid.Middle(cells[i + 1]);
            corners.Add(at);
            cost = extra;
        }
        for (int round = 0; round < 8; round++)
        {
            bool tighter = false;
            for (int i = 0; i < corners.Count; i++)
                tighter |= Tighten(i == 0 ? start : corners[i - 1], i == corners.Count - 1 ? end : corners[i + 1], corners, i);
            if (!tighter) break;
        }
    }

    bool Tighten(Vector2 before, Vector2 after, List<Vector2> corners, int index)
    {
        var corner = corners[index];
        var best = corner;
        // A move must gain a little length, or rounding could keep the rounds going.
        float shortest = Vector2.Distance(before, corner) + Vector2.Distance(corner, after) - 1e-3f;
        // Neither leg may cost more than now, so a shorter path is not bought by crossing costlier
        // cells.
        float first = grid.LineCost(before, corner), second = grid.LineCost(corner, after);
        for (int x = -1; x <= 1; x++)
            for (int y = -1; y <= 1; y++)
            {
                var other = corner + new Vector2(x, y) * grid.CellSize;
                float length = Vector2.Distance(before, other) + Vector2.Distance(other, after);
                if (length >= shortest || grid.LineCost(before, other) > first || grid.LineCost(other, after) > second) continue;
                (shortest, best) = (length, other);
            }
        corners[index] = best;
        return best != corner;
    }
}
