namespace Convoy.Game;

/// <summary>A troop at one level. A missing next row means that the troop is at its maximum level.</summary>
public sealed class SBingZhonglvTable : ITableLoad
{
    [Width(64)] public string id = "";            // bingzhong_id_lv
    [Width(16)] public string bingzhong_id = "";  // SBingZhongTable
    public int lv;
    public long money;                            // price of reaching this level
    public int suipian;                           // fragments for reaching it
    public int life;                              // hit points
    public int shield;
    public int damage;
    public int bullet_num;                        // pellets of one shotgun shot
    public float sight_distance_plus;             // fraction of the base range
    public float attack_distance_plus;            // fraction of the base range
    public int yiliaoliang;                       // hit points that a medic heals
    public float zhenchafanwei;                   // scouting range
    [Width(16)] public string dot_id = "";        // SDotTable: damage over time from its hits; may be empty
    public int dot_lv;
    [Width(16)] public string circle_id = "";     // SCircleTable: the aura it carries; empty: none
    public int circle_lv;
    public float crit;                            // chance, 0 to 1
    public float crit_damage;                     // extra damage of a critical hit: 0.5 means 150 %
}
