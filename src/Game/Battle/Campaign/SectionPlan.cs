namespace Convoy.Game;

/// <summary>What the tables say about the section that is fought now, be it of the campaign or of a region of the territory map.</summary>
/// <param name="isFirst">The convoy starts fresh, not from a snapshot.</param>
public sealed record SectionPlan(string scene, string map_file, int build_lv, float lv_add_per, float event_kongtou_time,
    string event_lt_drop_prop, bool isFirst)
{
    static readonly SectionPlan missing = new("", "", 1, 0, 0, "", true);

    /// <summary>An empty plan where the player is on no row.</summary>
    public static SectionPlan Current => X4XController.On4XPve ? OfRegion(XDataMgr.instance.x4x!) : OfCampaign(XDataMgr.instance.playerChapter!);

    /// <summary>No section follows this one.</summary>
    public static bool isEnd =>
        (X4XController.On4XPve ? X4XController.actionIsFinalSection() : XChapterController.actionIsFinalSection()) is { ret: 0, isFinal: true };

    /// <summary>The convoy as it left the section before; null at a first section.</summary>
    public static XPlayerChapter.FightSaveData? Snapshot =>
        Current.isFirst ? null : X4XController.On4XPve ? X4XController.actionLoadFightData() : XChapterController.actionLoadFightData();

    static XStaticMgr Tables => XStaticMgr.instance;

    static SectionPlan OfCampaign(XPlayerChapter at) =>
        Tables.GetSectionTable(at.chapter, at.stage, at.section) is { } row && Tables.GetChapterTable(at.chapter) is { } chapter
            ? new(chapter.scene, row.map_file, row.build_lv, row.lv_add_per, row.event_kongtou_time, row.event_lt_drop_prop, at.section == 1)
            : missing;

    static SectionPlan OfRegion(X4X map) =>
        Tables.Get4XSectionTable(map.x4x_pve_section) is { } row && Tables.Get4XRegionTable(map.x4x_pve_region) is { } region
            ? new(region.scene, row.map_file, row.build_lv, row.lv_add_per, row.event_kongtou_time, row.event_lt_drop_prop,
                region.section == row.id)
            : missing;
}
