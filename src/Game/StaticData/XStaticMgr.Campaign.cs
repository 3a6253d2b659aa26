namespace Convoy.Game;

// Chapters, stages, sections, tutorial.
public sealed partial class XStaticMgr
{
    public SChapterTable? GetChapterTable(int index) => chapterTable?.FindRecord(index);
    public SStageTable? GetStageTable(int chapter, int stage) => Find(stageTable, $"{chapter}_{stage}");
    public SSectionTable? GetSectionTable(int chapter, int stage, int section) => Find(sectionTable, $"{chapter}_{stage}_{section}");
    public List<SChapterTable> GetChapterTableS() => [.. Rows(chapterTable)];

    /// <param name="chapter">From 1.</param>
    /// <param name="byStatic">True: only the existing rows. False: one for each stage that the chapter counts, null where its row is
    /// missing.</param>
    public List<SStageTable?> GetStageTables(int chapter, bool byStatic) => byStatic
        ? [.. Rows(stageTable).Where(row => row.chapter == chapter)]
        : [.. From1To(GetChapterTable(chapter)?.stage_num).Select(stage => GetStageTable(chapter, stage))];

    /// <inheritdoc cref="GetStageTables"/>
    public List<SSectionTable?> GetScetionTables(int chapter, int stage, bool byStatic) => byStatic
        ? [.. Rows(sectionTable).Where(row => row.chapter == chapter && row.stage == stage)]
        : [.. From1To(GetStageTable(chapter, stage)?.section_num).Select(section => GetSectionTable(chapter, stage, section))];

    public SGuide3? GetGuide(int id) => guide3s.GetValueOrDefault(id);
    public SGuide3Cond? GetGuideCond(int id) => openGuide3conds.GetValueOrDefault(id);
    public OrderedMap<int, SGuide3Cond> GetAllGuideConds() => openGuide3conds;

    /// <summary>Leaves out the scripts that this player has finished. A restart may bring another player.</summary>
    public void Guide3CondsAfterLoad(List<int> finishIds)
    {
        openGuide3conds.Clear();
        foreach (var (id, script) in guide3conds)
            if (!finishIds.Contains(id)) openGuide3conds.Add(id, script);
    }

    static IEnumerable<int> From1To(int? last) => Enumerable.Range(1, Math.Max(0, last ?? 0));
}
