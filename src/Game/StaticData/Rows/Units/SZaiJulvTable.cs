namespace Convoy.Game;

/// <summary>A vehicle at one level.</summary>
public sealed class SZaiJulvTable : ITableLoad
{
    [Width(64)] public string id = "";        // zaiju_id_level
    [Width(16)] public string zaiju_id = "";  // SZaiJuTable
    public int level;
    public long money;                        // price of reaching this level
    public int suipian;                       // fragments for reaching it
    public int life;                          // hit points
    public int damage;
}
