namespace Convoy.Tests;

/// <summary>A player on tables that hold only what a test lays into them.</summary>
public abstract class PlayerTest : IDisposable
{
    protected readonly TestGame game = TestGame.Start();

    protected PlayerTest()
    {
        XStaticMgr.instance = new();
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value;
    }

    public void Dispose() => game.Dispose();

    protected static XDataMgr Data => XDataMgr.instance;

    protected internal static void Lay<T>(params T[] rows) where T : class, ITableLoad, new()
    {
        TestGame.UnshareTables();
        var table = new ConfigTableBase<T>();
        table.Load(TableReaderTests.File(rows));
        typeof(XStaticMgr).GetFields().Single(field => field.FieldType == typeof(ConfigTableBase<T>)).SetValue(XStaticMgr.instance, table);
    }

    /// <summary>The troops, vehicle, item and perk that the tests' battle snapshots name.</summary>
    protected static void LayConvoy()
    {
        Lay(new SBingZhongTable { id = "21", type = 1 }, new SBingZhongTable { id = "8", type = 1 });
        Lay([.. new[] { "21_1", "21_3", "8_1", "8_2" }.Select(id => new SBingZhonglvTable { id = id })]);
        Lay(new SZaiJulvTable { id = "24_2" });
        Lay(new SItemTable { id = "i1" });
        Lay(new SRouGeLvTable { id = "7_3" });
    }

    /// <summary>The first start of the game.</summary>
    protected static void Begin() => Assert.Equal(0, XPlayerController.actionLoad());

    /// <summary>Saves everything and starts the game again.</summary>
    protected static void Restart()
    {
        Assert.Equal(0, XPlayerController.actionBigSave());
        Data.Clear();
        Begin();
    }

    protected static string Saved(string key) => XSave.instance.GetString(key, "");
}
