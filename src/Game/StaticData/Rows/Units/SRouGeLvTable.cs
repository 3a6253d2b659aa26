namespace Convoy.Game;

/// <summary>A perk at one level.</summary>
public sealed class SRouGeLvTable : ITableLoad
{
    [Width(64)] public string id = "";      // rouge_id_lv
    public int rouge_id;                    // SRouGeTable
    public int lv;
    [Width(128)] public string intro = "";  // language key
    public float value;
    public float value2;
}
