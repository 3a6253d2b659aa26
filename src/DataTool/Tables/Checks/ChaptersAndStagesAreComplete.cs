/*
 * Cross-checks the campaign in three passes: chapters against their stages, stages against their
 * sections, and sections against their stage and map. Rows refer to each other by number, so
 * declared counts are compared with the rows that carry those numbers. The later passes also look
 * up the parent, so a row without one is reported on the row itself.
 */
namespace Convoy.DataTool;

/// <summary>
/// A chapter and its map have as many stages as it says, a stage has as many sections, and the roads and battlefields that they name
/// exist.
/// </summary>
sealed class ChaptersAndStagesAreComplete : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var chapter in tables.Rows<SChapterTable>())
        {
            int stages = tables.Rows<SStageTable>().Count(stage => stage.chapter == chapter.index);
            if (stages != chapter.stage_num) report(chapter, $"stage_num is {chapter.stage_num}, but there are {stages} stages");
            // Each chapter asks only for the one before it, so chapter 3 needs 2 and 2 needs 1.
            // Chapter 1 has none to ask for.
            if (chapter.index > 1 && tables.Find<SChapterTable>(chapter.index - 1) == null)
                report(chapter, $"chapter {chapter.index - 1} is missing");
            foreach (string path in new[] { chapter.carpath, chapter.carpath_2 })
                if (Resources.Template(path)?.Get<WayPath>() == null) report(chapter, $"there is no path '{path}'");
            // A missing template and one without a MapChapterUi both end here, so the stage count
            // below is compared only when there is a map to read.
            if (Resources.Template(chapter.map_style)?.Get<MapChapterUi>() is not { } map) report(chapter, $"there is no map '{chapter.map_style}'");
            else if (map.stage_uis.Length != chapter.stage_num)
                report(chapter, $"stage_num is {chapter.stage_num}, but its map has {map.stage_uis.Length} stages");
            if (Resources.Template($"scenes/{chapter.scene}") == null) report(chapter, $"there is no scene '{chapter.scene}'");
        }
        foreach (var stage in tables.Rows<SStageTable>())
        {
            int sections = tables.Rows<SSectionTable>().Count(section => section.chapter == stage.chapter && section.stage == stage.stage);
            if (sections != stage.section_num) report(stage, $"section_num is {stage.section_num}, but there are {sections} sections");
            if (tables.Find<SChapterTable>(stage.chapter) == null) report(stage, $"there is no chapter {stage.chapter}");
        }
        foreach (var section in tables.Rows<SSectionTable>())
        {
            if (!tables.Maps.ContainsKey(section.map_file)) report(section, $"there is no map '{section.map_file}'");
            // The key of a stage joins both numbers, so a section of chapter 2, stage 3 looks for
            // '2_3'.
            if (tables.Find<SStageTable>($"{section.chapter}_{section.stage}") == null)
                report(section, $"there is no stage {section.chapter}_{section.stage}");
        }
    }
}
