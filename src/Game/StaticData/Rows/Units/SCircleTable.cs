namespace Convoy.Game;

/// <summary>An aura: a bonus that a unit or a building gives to nearby allies.</summary>
public sealed class SCircleTable : ITableLoad
{
    [Width(32)] public string id = "";       // XStaticTypeS.k_circle_...
    [Width(32)] public string name = "";     // language key
    public int radius;
    public int num;                          // maximum number of units affected at once
    [Width(8)] public string types = "";     // unit kinds that can have it: 1,4
    [Width(64)] public string res = "";      // template of the aura
    [Width(64)] public string eff_res = "";  // effect on those who have it
}
