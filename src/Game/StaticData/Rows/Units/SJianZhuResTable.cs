namespace Convoy.Game;

/// <summary>The model of a building from one level on.</summary>
public sealed class SJianZhuResTable : ITableLoad
{
    [Width(16)] public string id = "";          // an id of its own, or jianzhu_id_lv
    [Width(16)] public string jianzhu_id = "";  // SJianZhuTable
    public int lv;
    [Width(64)] public string res = "";         // template of the model
}
