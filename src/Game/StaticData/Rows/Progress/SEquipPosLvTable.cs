namespace Convoy.Game;

/// <summary>What upgrading the equipment in a slot costs.</summary>
public sealed class SEquipPosLvTable : ITableLoad
{
    [Width(32)] public string id = "";  // pos_id_lv
    public int pos_id;                  // SEquipPosTable
    public int lv;                      // the level being upgraded from
    public long money;
    public long pos_token;              // slot tokens
}
