namespace Convoy.Game;

/// <summary>A stage of a chapter.</summary>
public sealed class SStageTable : ITableLoad
{
    [Width(16)] public string id = "";                   // chapter_stage
    public int chapter;
    public int stage;                                    // from 1
    public int section_num;                              // number of sections
    [Width(128)] public string reward = "";              // reward string, paid after a defeat too
    public int fail_num;                                 // defeats after which the stage gift is offered; 0: never
    [Width(64)] public string purchases_id = "";         // SPurchasesTable: the stage pack
    [Width(64)] public string arrive_purchases_id = "";  // SPurchasesTable: the gift on arrival or defeat
    [Width(128)] public string unlock = "";              // unlock string, applied after the victory
    [Width(32)] public string name = "";                 // language key
    [Width(256)] public string desc = "";                // language key
    public long patrol_money;                            // idle patrol: per full ten minutes
    public long patrol_exp;                              // per full ten minutes
    public float patrol_qiyou;                           // petrol per hour
    public float patrol_weaponpiece;                     // blueprints every ten minutes
    public float patrol_armspiece_num;                   // troop fragments per hour
    [Width(128)] public string patrol_armspieces = "";   // troops whose fragments it brings: 21,8
}
