namespace Convoy.Game;

/// <summary>An opponent of the PvP ladder.</summary>
public sealed class SPvpEnemyTable : ITableLoad
{
    [Width(8)] public string id = "";
    [Width(32)] public string name = "";
    public int lv;
    public long point;                                 // its ladder points
    [Width(32)] public string bings = "";              // its troops and their levels: 21,3|8,2
    [Width(128)] public string equips_1 = "";          // equipment of the first troop and its levels: 1,3|2,1
    [Width(128)] public string equips_1_deputy = "";   // deputy attributes of each piece and their levels: 1_2,4_1|2_1
    [Width(128)] public string equips_2 = "";
    [Width(128)] public string equips_2_deputy = "";
    [Width(128)] public string equips_3 = "";
    [Width(128)] public string equips_3_deputy = "";
    [Width(128)] public string equips_4 = "";
    [Width(128)] public string equips_4_deputy = "";
    public int rouge_show_num;                         // number of perks it draws
    [Width(32)] public string rouge_id_weight_s = "";  // weighted id list: 7,10|8,5
    [Width(64)] public string win_award = "";          // reward string
    [Width(64)] public string lose_award = "";         // reward string

    /// <summary>The entries of <see cref="bings"/>, up to the first that is too short to be one.</summary>
    public List<(string id, string lv)> Troops() =>
    [
        .. bings.Split('|').TakeWhile(entry => entry.Length > 1).Select(entry => entry.Split(','))
            .Select(fields => (fields[0], fields.ElementAtOrDefault(1) ?? "")),
    ];
}
