namespace Convoy.Game;

/// <summary>Changes of the store record.</summary>
public static partial class XShopController
{
    public static int actionCreateShop()
    {
        var record = new XShop();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadShop()
    {
        XShop.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.shop?.Save();
        return 0;
    }

    /// <summary>The daily and timed upkeep of the store.</summary>
    public static int actionUpdateShopGoodsTimes() => -1;

    public static int actionAddBoxKey(string box_id, int count) => -1;
    public static int actionAddBingBoxExp(long exp) => -1;
    public static int actionGetQualityBoxAward(string id) => -1;
    public static int actionAddGift(string purchases_id) => -1;
    public static int actionAddStageGift(int chapter, int stage) => -1;
    public static int actionAddChapterAward(int chapter) => -1;
}
