namespace Convoy.Game;

/// <summary>Which units are being supplied, and which hold extra hit points from a surgeon.</summary>
public sealed class XTeXingMgr
{
    public readonly Dictionary<XBaseObject, XBujiData> buji_fightS = [];
    public readonly Dictionary<XBaseObject, int> junyi_fightS = [];

    public void AddBujiFight(XBaseObject unit, XBujiData data) => buji_fightS.TryAdd(unit, data);
    public void RemoveBujiFight(XBaseObject unit) => buji_fightS.Remove(unit);

    public bool IsFightCanDanJiaBuJi(XBaseObject unit) => buji_fightS.ContainsKey(unit);
    public bool IsFightCanZhuangDanBuJi(XBaseObject unit) => buji_fightS.ContainsKey(unit);

    /// <summary>The clip size with the unit's supply.</summary>
    public int AddFightDanJiaJi(int value, XBaseObject unit) =>
        buji_fightS.TryGetValue(unit, out var data) ? Round.Up((1 + data.add_danjia_per) * value) : value;

    /// <summary>The supply's reload bonus, or <paramref name="value"/> for a unit without supply.</summary>
    public float AddFightZhuangDanBuJi(float value, XBaseObject unit) =>
        buji_fightS.TryGetValue(unit, out var data) ? data.add_zhuangdan_per : value;

    public void AddJunYiFight(XBaseObject unit, float per)
    {
        int bonus = Round.Up((1 + per) * unit.TotalHp);
        if (junyi_fightS.TryAdd(unit, bonus)) unit.AddHp(bonus, isshow_life: true);
    }

    public void RemoveJunYiFight(XBaseObject unit)
    {
        if (junyi_fightS.Remove(unit, out int bonus)) unit.TakeBackHp(bonus);
    }
}
