namespace Convoy.Game;

/// <summary>Changes of the territory record.</summary>
public static partial class X4XController
{
    public static int actionCreate4X()
    {
        var record = new X4X();
        record.Create();
        record.Save();
        return 0;
    }

    public static int actionLoad4X()
    {
        X4X.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.x4x is not { } record) return -1;
        record.Save();
        return 0;
    }

    /// <summary>0 when the next level of a base can be paid.</summary>
    public static int actionCheckLvupBasis(string id) => -1;
}
