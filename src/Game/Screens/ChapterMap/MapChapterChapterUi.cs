namespace Convoy.Game;

/// <summary>One of the chapter map's three panels. It can show any chapter.</summary>
public sealed class MapChapterChapterUi : Component
{
    /// <summary>The ground, and the river at the lower edge that joins it to the chapter before.</summary>
    public Image bg_img, trans_img;

    /// <summary>Receives the chapter's map.</summary>
    public Node stage_trans;

    int? shownChapter;

    /// <summary>Null before the first chapter and after the last.</summary>
    public MapChapterUi? Map { get; private set; }

    public void Show(int chapter, MapRoute route)
    {
        if (shownChapter != chapter) Load(chapter);
        if (Map != null) Map.ShowStages(chapter, route);
    }

    void Load(int chapter)
    {
        shownChapter = chapter;
        Cells.Clear(stage_trans);
        var tables = XStaticMgr.instance;
        var row = tables.GetChapterTable(chapter);
        Map = row is not null && Resources.Template(row.map_style) is { } template ? Cells.Add<MapChapterUi>(template, stage_trans) : null;
        trans_img.Node.Active = row is not null;

        // Beyond the campaign, the ground of the neighbouring chapter continues.
        string scene = (row ?? tables.GetChapterTable(chapter + 1) ?? tables.GetChapterTable(chapter - 1))?.scene ?? "";
        XUIManager.ShowIcon(bg_img, XGameConsts.scene_chapter_map_res.GetValueOrDefault(scene, ""));
    }
}
