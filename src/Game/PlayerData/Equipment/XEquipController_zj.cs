namespace Convoy.Game;

/// <summary>Changes of the equipment record.</summary>
public static partial class XEquipController_zj
{
    public static int actionCreateEquip()
    {
        var record = new XPlayerEquip_zj();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadEquip()
    {
        XPlayerEquip_zj.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.equip?.Save();
        return 0;
    }

    /// <summary>What sets of these pieces add, by the attribute.</summary>
    public static OrderedMap<string, float> AvtivePvpEquipSuitEntrys(List<XEquip> equips) => [];

    public static int actionAddEquip(string equip_id) => -1;
    public static int actionPosDaiBi(int pos, long amount, bool isSave) => -1;
}
