namespace Convoy.Game;

/// <summary>What a supply soldier gives to the units around him.</summary>
public sealed class XBujiData
{
    public int add_people_num;

    /// <summary>Fractions added to the clip size and to the reload speed.</summary>
    public float add_danjia_per, add_zhuangdan_per;
}
