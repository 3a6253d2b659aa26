namespace Convoy.DataTool;

/// <summary>Soldiers can walk from the convoy to the headquarters without breaking a wall. Two cells side by side let them through.</summary>
sealed class SoldiersFindAWay : IDataCheck
{
    const int start = 70;                                           // row

    static readonly (int X, int Y)[] steps = [(0, -1), (0, 1), (-1, 0), (1, 0)];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var map in tables.Maps.Values)
        {
            var taken = new bool[MapText.Columns + 2, MapText.Rows + 2];
            foreach (var placed in map.data.datas)
            {
                if (placed.obj_id == XStaticIdS.k_obj_id_mine || tables.Find<SattributeTable>(placed.obj_id) is not { } unit) continue;
                var (width, depth) = placed.Footprint(unit);
                for (int x = placed.grid_pos_x; x < placed.grid_pos_x + width && x <= MapText.Columns; x++)
                    for (int y = placed.grid_pos_y; y < placed.grid_pos_y + depth && y <= MapText.Rows; y++) taken[x, y] = true;
            }
            if (!Reaches(taken)) report(map, "no path leads from the convoy to the headquarters");
        }
    }

    /// <summary>Flood-fills the map with a square of two by two cells.</summary>
    static bool Reaches(bool[,] taken)
    {
        const int behindTheLines = 12;                              // row: nothing is between it and the headquarters
        var seen = new HashSet<(int X, int Y)>();
        var next = new Queue<(int X, int Y)>();
        next.Enqueue((MapText.Columns / 2, start));
        while (next.TryDequeue(out var at))
        {
            if (at.Y <= behindTheLines) return true;
            if (!seen.Add(at)) continue;
            foreach (var (x, y) in steps)
                if (at.X + x is >= 1 and < MapText.Columns && at.Y + y <= start && Fits(taken, at.X + x, at.Y + y))
                    next.Enqueue((at.X + x, at.Y + y));
        }
        return false;
    }

    static bool Fits(bool[,] taken, int x, int y) => !taken[x, y] && !taken[x + 1, y] && !taken[x, y + 1] && !taken[x + 1, y + 1];
}
