namespace Convoy.Game;

/// <summary>A level of the troop boxes: how many fragments of each rarity they hold.</summary>
public sealed class SShopBoxLvTable : ITableLoad
{
    public int lv;
    public long exp;             // spent on reaching this level
    public long cur_exp;
    public int Common_Rare;      // common box: fragments of quality 1
    public int Common_Epic;      // quality 2
    public int Common_Legend;    // quality 3
    public int Advanced_Rare;    // advanced box: fragments of quality 1
    public int Advanced_Epic;    // quality 2
    public int Advanced_Legend;  // quality 3
}
