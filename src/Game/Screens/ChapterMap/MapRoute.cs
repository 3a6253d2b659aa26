namespace Convoy.Game;

/// <summary>Where the convoy is on the chapter map, and where it heads.</summary>
/// <param name="Next">Null at the end of the campaign.</param>
/// <param name="IsWon">The whole campaign is won: the convoy stays on its last stage, which is taken too.</param>
public readonly record struct MapRoute(MapStage Current, MapStage? Next, bool IsWon = false)
{
    static XPlayerChapter Campaign => XDataMgr.instance.playerChapter!;
    static bool IsCampaignWon => Campaign.chapter_state == (int)XPlayerChapter.STATE.OVER;

    public bool IsTaken(MapStage at) => IsWon || (at.Chapter, at.Stage).CompareTo((Current.Chapter, Current.Stage)) < 0;

    /// <summary>On the stage that is to be fought.</summary>
    public static MapRoute Now()
    {
        var at = new MapStage(Campaign.chapter, Campaign.stage);
        if (at.Stage < XStaticMgr.instance.GetChapterTable(at.Chapter)?.stage_num) return new(at, at with { Stage = at.Stage + 1 });
        return XStaticMgr.instance.GetChapterTable(at.Chapter + 1) is null ? new(at, null, IsCampaignWon) : new(at, new(at.Chapter + 1, 1));
    }

    /// <summary>On the stage that was just passed, before its flag is taken. Null when there is no such stage.</summary>
    public static MapRoute? BeforePass()
    {
        var at = new MapStage(Campaign.chapter, Campaign.stage);
        if (IsCampaignWon) return new(at, null);
        if (at.Stage > 1) return new(at with { Stage = at.Stage - 1 }, at);
        if (XStaticMgr.instance.GetChapterTable(at.Chapter - 1) is { } previous) return new(new(at.Chapter - 1, previous.stage_num), at);
        Log.Info(at.Chapter == 1 ? "当前1_1, 不应显示过关动画" : "章节表不存在");
        return null;
    }
}
