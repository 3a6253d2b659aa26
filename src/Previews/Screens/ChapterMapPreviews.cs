namespace Convoy.Previews;

public static class ChapterMapPreviews
{
    [Preview] public static void ChapterMap() => XMapUiNew.Open(false, null);
    [Preview] public static void ChapterMapPass() => XMapUiNew.Open(true, null);
    [Preview] public static void ChapterReward() => XChapterAwardUi.Open(null);
    [Preview] public static void FixedChapterMap() => XMapUi.Open(true, null);
    [Preview] public static void BareChapterMap() => XChapterMapUi.Open(null);

    /// <summary>Wins the current stage, so that the lobby brings up the map and what follows it by itself.</summary>
    [Preview]
    public static void StagePassed()
    {
        var at = XDataMgr.instance.playerChapter!;
        XChapterController.actionAttackStage();
        for (int left = XStaticMgr.instance.GetStageTable(at.chapter, at.stage)!.section_num; left > 0; left--)
            XChapterController.actionPassSection();
    }
}
