namespace Convoy.Game;

/// <summary>A stage of the zombie mode.</summary>
public sealed class SZombieStageTable : ITableLoad
{
    [Width(16)] public string id = "";
    public int stage;                                   // place on the ladder
    public int num;                                     // 0: no perk pick before the stage
    [Width(2048)] public string wave = "";              // zombie wave string
    [Width(64)] public string stage_initially = "";     // reward string for the first victory
    [Width(128)] public string stage_reward = "";       // reward string shown on the ladder
    [Width(128)] public string win_reward = "";         // reward string
    [Width(128)] public string lose_reward = "";        // reward string
    public int rouge_show_num;                          // perk pick before the stage: number of offers
    public int rouge_select_num;                        // number that the player takes
    [Width(512)] public string rouge_id_weight_s = "";  // weighted id list: 7,10|8,5
}
