namespace Convoy.DataTool;

/// <summary>A battle ends with the headquarters. The road of the convoy ends in front of it, and begins below the last row.</summary>
sealed class MapsHaveTheirHeadquarters : IDataCheck
{
    const int column = 11, row = 7, firstRow = 6, lastRow = 68;

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var map in tables.Maps.Values)
        {
            var bases = map.data.datas.FindAll(placed => placed.obj_id == XStaticIdS.k_obj_id_base_build);
            if (bases.Count != 1) report(map, $"the map has {bases.Count} headquarters, it needs one");
            else if (bases[0] is { grid_pos_x: not column } or { grid_pos_y: not row })
                report(bases[0], $"the headquarters must be at column {column}, row {row}");

            foreach (var placed in map.data.datas)
                if (placed.grid_pos_y is < firstRow or > lastRow)
                    report(placed, $"row {placed.grid_pos_y} is outside the battlefield, which goes from {firstRow} to {lastRow}");
        }
    }
}
