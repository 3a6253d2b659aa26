namespace Convoy.Game;

/// <summary>Changes of the campaign record.</summary>
public static partial class XChapterController
{
    public static int actionCreateChapter()
    {
        var record = new XPlayerChapter();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadChapter()
    {
        XPlayerChapter.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.playerChapter?.Save();
        return 0;
    }
}
