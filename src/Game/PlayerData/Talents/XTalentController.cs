namespace Convoy.Game;

/// <summary>Changes of the talent record.</summary>
public static partial class XTalentController
{
    public static int actionCreateTalent()
    {
        var record = new XTalent();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadTalent()
    {
        XTalent.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.talent?.Save();
        return 0;
    }

    public static int actionTalentStone(long amount) => -1;
    public static int actionTalentStone2(long amount) => -1;
    public static int actionTalentStone3(long amount) => -1;
    public static int actionIsUnlockTalent(string id) => -1;
    public static List<string> GetBingTalentTable(string bing_id) => [];
}
