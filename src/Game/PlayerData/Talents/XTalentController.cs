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
}
