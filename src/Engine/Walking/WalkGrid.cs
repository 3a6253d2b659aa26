using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// Which cells of an area can be walked on, and at what cost. Obstacles are inflated by an agent's radius, so an agent that keeps to
/// free cells touches nothing.
/// </summary>
sealed class WalkGrid
{
    /// <summary>Paths keep this distance from obstacles where there is room.</summary>
    const float margin = .8f;

    /// <summary>Extra cost of a cell beside a cut, and of one where a unit stands; walking itself costs 1.</summary>
    const float marginCost = .4f, unitCost = 3;

    readonly ushort[] cuts, margins, units;                         // how many cover the cell
    readonly int[] regions, open;
    int regionsOf = -1;

    public WalkGrid(Vector2 corner, Vector2 size, float cellSize)
    {
        Corner = corner;
        Size = size;
        CellSize = cellSize;
        Columns = Math.Max(1, (int)MathF.Round(size.X / cellSize));
        Rows = Math.Max(1, (int)MathF.Round(size.Y / cellSize));
        cuts = new ushort[Count];
        margins = new ushort[Count];
        units = new ushort[Count];
        regions = new int[Count];
        open = new int[Count];
        Search = new PathSearch(this);
    }

    public Vector2 Corner { get; }
    public Vector2 Size { get; }
    public float CellSize { get; }

    /// <inheritdoc cref="WalkArea.KeepRightBias"/>
    public float KeepRightBias;
    public int Columns { get; }
    public int Rows { get; }
    public int Count => Columns * Rows;
    public PathSearch Search { get; }

    /// <summary>Incremented whenever a cell opens or closes.</summary>
    public int Version { get; private set; }

    public bool IsFree(int cell) => cuts[cell] == 0;

    /// <summary>A cell's cost in addition to the distance.</summary>
    public float Extra(int cell) => (margins[cell] != 0 ? marginCost : 0) + (units[cell] != 0 ? unitCost : 0);

    public bool Contains(Vector2 point)
    {
        var (x, y) = Place(point);
        return x >= 0 && y >= 0 && x < Columns && y < Rows;
    }

    public bool IsFree(Vector2 point)
    {
        var (x, y) = Place(point);
        return IsFree(x, y);
    }

    /// <summary>The cell of a point; points outside are clamped to the edge.</summary>
    public int CellOf(Vector2 point)
    {
        var (x, y) = Place(point);
        return Math.Clamp(y, 0, Rows - 1) * Columns + Math.Clamp(x, 0, Columns - 1);
    }

    public Vector2 Middle(int index) => Corner + new Vector2(index % Columns + .5f, index / Columns + .5f) * CellSize;

    /// <summary>Adds a cut (<paramref name="by"/> 1) or removes it (-1).</summary>
    public void Change(in Footprint cut, bool isUnit, int by)
    {
        float room = isUnit ? 0 : PathAgent.Clearance, around = isUnit ? 0 : room + margin;
        var reach = cut.Reach + new Vector2(around);
        var (fromX, fromY) = Place(cut.Center - reach);
        var (toX, toY) = Place(cut.Center + reach);
        for (int y = Math.Max(fromY, 0); y <= toY && y < Rows; y++)
            for (int x = Math.Max(fromX, 0); x <= toX && x < Columns; x++)
            {
                int index = y * Columns + x;
                float distance = cut.DistanceTo(Middle(index));
                if (distance > around) continue;
                if (isUnit) units[index] = (ushort)(units[index] + by);
                else margins[index] = (ushort)(margins[index] + by);
                if (isUnit || distance > room) continue;
                cuts[index] = (ushort)(cuts[index] + by);
                if (cuts[index] == (by > 0 ? 1 : 0)) Version++;
            }
    }

    /// <summary>Whether one can walk straight from one point to the other: every cell on the line is free.</summary>
    public bool IsClear(Vector2 from, Vector2 to) => LineCost(from, to) < float.MaxValue;

    /// <summary>How far one can go along an axis before a cell that is not free, up to the given distance.</summary>
    public float FreeAlong(Vector2 from, Vector2 axis, float maxDistance)
    {
        for (float offset = 0; ; offset += CellSize)
        {
            var cell = Middle(CellOf(from + axis * offset));
            float edge = Vector2.Dot(cell - from, axis) + CellSize / 2;             // where the next cell begins
            if (edge >= maxDistance) return maxDistance;
            if (!IsFree(from + axis * (edge + CellSize / 2))) return edge;
        }
    }

    /// <summary>What the line costs beyond its length, in cells; float.MaxValue when one of its cells is not free.</summary>
    public float LineCost(Vector2 from, Vector2 to)
    {
        from = (from - Corner) / CellSize;
        to = (to - Corner) / CellSize;
        int x = (int)MathF.Floor(from.X), y = (int)MathF.Floor(from.Y);
        int endX = (int)MathF.Floor(to.X), endY = (int)MathF.Floor(to.Y);
        if (!IsFree(endX, endY)) return float.MaxValue;
        var offset = to - from;
        int stepX = offset.X < 0 ? -1 : 1, stepY = offset.Y < 0 ? -1 : 1;
        float growX = offset.X == 0 ? float.MaxValue : MathF.Abs(1 / offset.X);
        float growY = offset.Y == 0 ? float.MaxValue : MathF.Abs(1 / offset.Y);
        float nextX = offset.X == 0 ? float.MaxValue : (stepX > 0 ? x + 1 - from.X : from.X - x) * growX;
        float nextY = offset.Y == 0 ? float.MaxValue : (stepY > 0 ? y + 1 - from.Y : from.Y - y) * growY;
        float cost = 0, part = 0;                                   // fraction of the line, up to the current cell
        for (int left = Math.Abs(endX - x) + Math.Abs(endY - y); ; left--)
        {
            if (!IsFree(x, y)) return float.MaxValue;
            float leaves = left <= 0 ? 1 : MathF.Min(nextX, nextY);
            cost += Extra(y * Columns + x) * (leaves - part);
            if (left <= 0) return cost * offset.Length();
            part = leaves;
            if (nextX < nextY) (x, nextX) = (x + stepX, nextX + growX);
            else (y, nextY) = (y + stepY, nextY + growY);
        }
    }

    /// <summary>Free cells with the same number are connected.</summary>
    public int RegionOf(int index)
    {
        if (regionsOf != Version) FindRegions();
        return regions[index];
    }

    /// <summary>The free cell nearest to the point, of one region only where one is given; -1 when there is none.</summary>
    public int NearestFree(Vector2 point, int region = 0)
    {
        var (x, y) = Place(point);
        x = Math.Clamp(x, 0, Columns - 1);
        y = Math.Clamp(y, 0, Rows - 1);
        int nearest = -1;
        float best = float.MaxValue;
        for (int ring = 0; ring <= Math.Max(Columns, Rows); ring++)
        {
            // A lower bound on the distance of this ring's cells: stop once it can't beat the best so far.
            float closest = (ring - 1) * CellSize;
            if (nearest >= 0 && closest > 0 && closest * closest > best) break;
            for (int side = -ring; side <= ring; side++)
            {
                Try(x + side, y - ring);
                Try(x + side, y + ring);
                Try(x - ring, y + side);
                Try(x + ring, y + side);
            }
        }
        return nearest;

        void Try(int atX, int atY)
        {
            if (!IsFree(atX, atY)) return;
            int index = atY * Columns + atX;
            if (region != 0 && RegionOf(index) != region) return;
            float distance = Vector2.DistanceSquared(Middle(index), point);
            if (distance < best) (best, nearest) = (distance, index);
        }
    }

    bool IsFree(int x, int y) => x >= 0 && y >= 0 && x < Columns && y < Rows && cuts[y * Columns + x] == 0;

    (int X, int Y) Place(Vector2 point)
    {
        var place = (point - Corner) / CellSize;
        return ((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));
    }

    /// <summary>Flood-fills a region number from each unnumbered free cell; cells connect through their sides.</summary>
    void FindRegions()
    {
        regionsOf = Version;
        Array.Clear(regions);
        int last = 0;
        for (int start = 0; start < Count; start++)
        {
            if (regions[start] != 0 || cuts[start] != 0) continue;
            int waiting = 0;
            regions[start] = ++last;
            open[waiting++] = start;
            while (waiting > 0)
            {
                int index = open[--waiting], x = index % Columns;
                if (x > 0) Spread(index - 1);
                if (x < Columns - 1) Spread(index + 1);
                if (index >= Columns) Spread(index - Columns);
                if (index < Count - Columns) Spread(index + Columns);
            }

            void Spread(int next)
            {
                if (regions[next] != 0 || cuts[next] != 0) return;
                regions[next] = last;
                open[waiting++] = next;
            }
        }
    }
}
