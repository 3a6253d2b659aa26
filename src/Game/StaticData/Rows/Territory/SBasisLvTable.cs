namespace Convoy.Game;

/// <summary>A building of the player's base at one level.</summary>
public sealed class SBasisLvTable : ITableLoad
{
    [Width(64)] public string id = "";        // basis_id_lv
    [Width(16)] public string basis_id = "";  // SBasisTable
    public int lv;
    public long cost;                         // cost of upgrading from this level; level 1's also builds it
    public int bing_num;                      // troops trained at once; beds of the hospital
    public int cd_per;                        // percent of build_cd that is saved
}
