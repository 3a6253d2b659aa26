namespace Convoy.Game;

/// <summary>A section of a stage: one battlefield.</summary>
public sealed class SSectionTable : ITableLoad
{
    [Width(16)] public string id = "";                           // chapter_stage_section
    public int chapter;
    public int stage;
    public int section;                                          // from 1
    [Width(64)] public string map_file = "";                     // path of the map text
    public int build_lv;                                         // see EnemyLevel
    public float lv_add_per;                                     // fraction added to it
    [Width(128)] public string reward = "";                      // reward string
    public int rouge_show_num;                                   // perk pick before the section: number of offers
    public int rouge_select_num;                                 // number that the player takes
    [Width(512)] public string rouge_id_weight_s = "";           // weighted id list: 7,10|8,5
    public int rouge_show_num_2;                                 // second pick: number of offers
    public int rouge_select_num_2;
    [Width(512)] public string rouge_id_weight_s_2 = "";
    public float event_kongtou_time;                             // air drop: seconds until it appears
    public int event_kt_rouge_show_num;                          // perk pick of the air drop
    public int event_kt_rouge_select_num;
    [Width(512)] public string event_kt_rouge_id_weight_s = "";
    [Width(256)] public string event_lt_drop_prop = "";          // items of which the old man drops one: i1,i2
    [Width(8)] public string new_enemy_ids = "";                 // troops met here for the first time: 101,102

    /// <summary>The level of the units that the map places.</summary>
    public int EnemyLevel => EnemyLevelOf(build_lv, lv_add_per);

    /// <summary>In single precision: 10 and 0.1 give 11, which doubles would round up to 12.</summary>
    public static int EnemyLevelOf(int build_lv, float lv_add_per) => (int)MathF.Ceiling((1 + lv_add_per) * build_lv);
}
