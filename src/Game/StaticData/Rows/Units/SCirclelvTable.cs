namespace Convoy.Game;

/// <summary>An aura at one level.</summary>
public sealed class SCirclelvTable : ITableLoad
{
    [Width(32)] public string id = "";      // aura id_lv
    [Width(32)] public string dot_id = "";  // SDotTable
    public int lv;
    public int effect_1;                    // a percentage whose meaning depends on the aura
    public int effect_2;                    // extra rounds, or a second percentage
}
