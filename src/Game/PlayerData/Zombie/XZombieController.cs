namespace Convoy.Game;

/// <summary>Changes of the zombie week.</summary>
public static partial class XZombieController
{
    public static int actionCreateCorpse()
    {
        var record = new XZombie();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoadCorpse()
    {
        XZombie.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.corpse is not { } record) return -1;
        record.Save();
        return 0;
    }

    public static OrderedMap<int, string>? GetShangZhenBingS() => null;
}
