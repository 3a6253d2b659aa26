namespace Convoy.Game;

/// <summary>A battlefield of the territory map. From <c>map_file</c> on the columns are those of <see cref="SSectionTable"/>.</summary>
public sealed class S4XSectionTable : ITableLoad
{
    public int id;
    public int next;                                             // the section that follows; 0 or less: none
    public int show_num;                                         // number shown to the player
    [Width(64)] public string map_file = "";
    public int build_lv;
    public float lv_add_per;
    [Width(128)] public string reward = "";
    public int rouge_show_num;
    public int rouge_select_num;
    [Width(512)] public string rouge_id_weight_s = "";
    public int rouge_show_num_2;
    public int rouge_select_num_2;
    [Width(512)] public string rouge_id_weight_s_2 = "";
    public float event_kongtou_time;
    public int event_kt_rouge_show_num;
    public int event_kt_rouge_select_num;
    [Width(512)] public string event_kt_rouge_id_weight_s = "";
    [Width(256)] public string event_lt_drop_prop = "";
    [Width(8)] public string new_enemy_ids = "";
}
