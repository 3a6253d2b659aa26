namespace Convoy.Game;

/// <summary>The positions of things on the map of a stage.</summary>
public sealed class MapStageUi : Component
{
    /// <summary>Receives the flag.</summary>
    public Node point;

    /// <summary>The stage's land while the enemy holds it, and once it is taken.</summary>
    public Node red_mask, blue_mask;

    public Node car_pos;

    /// <summary>Planted on first use.</summary>
    public MapFlagUi Flag => (point.Child(0) ?? Cells.Add(Resources.Template(XGameConsts.k_map_flag)!, point)).Need<MapFlagUi>();

    public void ShowLand(bool isTaken) => (red_mask.Active, blue_mask.Active) = (!isTaken, isTaken);
}
