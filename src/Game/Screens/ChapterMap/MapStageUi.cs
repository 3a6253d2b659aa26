namespace Convoy.Game;

/// <summary>Where things stand on the map of a stage.</summary>
public sealed class MapStageUi : Component
{
    /// <summary>Receives the flag.</summary>
    public Node point;

    /// <summary>The stage's land while the enemy holds it, and once it is taken.</summary>
    public Node red_mask, blue_mask;

    public Node car_pos;
}
