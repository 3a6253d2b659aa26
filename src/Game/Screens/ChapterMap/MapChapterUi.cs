namespace Convoy.Game;

/// <summary>The map of one chapter, 1200 units high: the maps of all chapters lie one above the other.</summary>
public sealed class MapChapterUi : Component
{
    /// <summary>In the order in which they are fought; the last one is the chapter's stronghold.</summary>
    public MapStageUi[] stage_uis;

    public Node mid_point;
}
