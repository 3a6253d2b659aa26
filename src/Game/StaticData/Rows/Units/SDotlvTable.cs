namespace Convoy.Game;

/// <summary>Damage over time at one level.</summary>
public sealed class SDotlvTable : ITableLoad
{
    [Width(32)] public string id = "";      // dot_id_lv
    [Width(16)] public string dot_id = "";  // SDotTable
    public int lv;
    public float time;                      // seconds it lasts
    public float interval;                  // seconds between two ticks
    public int damage;                      // of one tick
}
