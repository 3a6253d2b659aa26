namespace Convoy.Game;

/// <summary>A level of one piece of equipment. This build has no file of such rows.</summary>
public sealed class SEquipLvTable : ITableLoad
{
    [Width(32)] public string id = "";
    [Width(16)] public string equip_id = "";
    public int lv;
    public int money;
    public int cost;
    [Width(16)] public string attr_ids = "";
}
