namespace Convoy.DataTool;

/// <summary>Where the cells of a map lie in the scene: columns along x, rows from the far end towards the convoy.</summary>
static class MapGrid
{
    /// <summary>Cells along x and along z. A quarter turn swaps them.</summary>
    public static (int Width, int Depth) Footprint(this XData.XObj placed, SattributeTable unit) =>
        placed.rot / 90 % 2 == 1 ? (unit.height, unit.width) : (unit.width, unit.height);

    /// <summary>In units of the scene.</summary>
    public static (float Left, float Near, float Right, float Far) Area(this XData.XObj placed, SattributeTable unit)
    {
        var (width, depth) = placed.Footprint(unit);
        float left = placed.grid_pos_x - 1, far = MapText.Rows + 1 - placed.grid_pos_y;
        return (left, far - depth, left + width, far);
    }
}
