namespace Convoy.Game;

/// <summary>A building at one level.</summary>
public sealed class SJianZhulvTable : ITableLoad
{
    [Width(64)] public string id = "";          // jianzhu_id_lv
    [Width(16)] public string jianzhu_id = "";  // SJianZhuTable
    public int lv;
    [Width(16)] public string res_id = "";      // SJianZhuResTable
    public int life;                            // hit points
    public int damage;                          // of its shots, or of the charge it leaves when it is destroyed
    public int soldier_lv;                      // level of the soldiers it releases
    public float zaobingjiasu;                  // percent by which it releases them faster
    public float shabaojianshang;               // damage reduction of sandbag cover
    public float fangkongpaocd;                 // seconds between two anti-aircraft shots
    [Width(16)] public string circle_id = "";   // SCircleTable; empty: none
    public int circle_lv;
}
