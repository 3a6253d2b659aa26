namespace Convoy.Game;

/// <summary>Changes of the patrol record.</summary>
public static partial class XPatrolController
{
    public static int actionCreatePatrol()
    {
        var record = new XPatrol();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadPatrol()
    {
        XPatrol.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        XDataMgr.instance.patrol?.Save();
        return 0;
    }
}
