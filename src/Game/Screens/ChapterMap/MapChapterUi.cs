namespace Convoy.Game;

/// <summary>The map of one chapter, 1200 units high: the maps of all chapters lie one above the other.</summary>
public sealed class MapChapterUi : Component
{
    /// <summary>In the order in which they are fought; the last one is the chapter's stronghold.</summary>
    public MapStageUi[] stage_uis;

    public Node mid_point;

    /// <param name="stage">Counted from 1.</param>
    public MapStageUi? Stage(int stage) => stage >= 1 && stage <= stage_uis.Length ? stage_uis[stage - 1] : null;

    /// <summary>Shows which stages of this chapter are taken, and where the convoy is.</summary>
    public void ShowStages(int chapter, MapRoute route)
    {
        for (int i = 0; i < stage_uis.Length; i++)
        {
            var at = new MapStage(chapter, i + 1);
            bool isTaken = route.IsTaken(at);
            stage_uis[i].ShowLand(isTaken);
            var flag = stage_uis[i].Flag;
            flag.Show(isBoss: i == stage_uis.Length - 1, isTaken);
            flag.quan.Active = at == route.Current && !isTaken;
            flag.title_text.Content = at.ToString();
        }
    }
}
