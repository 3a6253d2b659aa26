/*
 * Covers how XStaticMgr loads its tables and guide scripts and how its lookups answer. The
 * constructor puts an overlay of empty files in place of the resources. A test then lays the
 * tables it needs, calls Init, and asks the manager for rows. Laying has to come before Init,
 * because a second Init reads nothing. The log lines and the errors kept by the game show what was
 * loaded and what failed.
 */
namespace Convoy.Tests;

public sealed class StaticMgrTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so the game has started by the time the
    /// body replaces Resources.Source.
    /// </summary>
    readonly TestGame game = TestGame.Start();
    readonly OverlaySource files = new();
    readonly XStaticMgr mgr = new();
    readonly List<string> lines = [];

    public StaticMgrTests()
    {
        Resources.Source = files;
        // Four zero bytes are a row count of 0, which makes a valid table without rows. Every row
        // type gets one, so that a test sees errors only from what it changes itself.
        foreach (var row in XStaticMgr.RowTypes) files.Lay($"Static/Client/{TableFileAttribute.NameOf(row)}.bytes", new byte[4]);
        files["Jsons/Guide3s.json"] = files["Jsons/Guide3Conds.json"] = "[]";
        Log.Written += (_, line, _) => lines.Add(line);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Replaces the empty file of T with one that holds these rows. Called without rows, it lays an
    /// empty table again.
    /// </summary>
    void Lay<T>(params T[] rows) where T : class => files.Lay($"Static/Client/{TableFileAttribute.NameOf(typeof(T))}.bytes", TableReaderTests.File(rows));

    [Fact]
    public void Everything_is_loaded_once()
    {
        Lay(new SZaiJuTable { id = "24" });
        mgr.Init();
        Assert.Empty(game.Errors);
        // One line is logged for each row type, and one for each of the two script files.
        int loads = XStaticMgr.RowTypes.Count() + 2;                         // and the scripts
        Assert.Equal(loads, lines.Count);
        Assert.Equal("ExampleData  config default use A data", lines[0]);
        Assert.All(typeof(XStaticMgr).GetFields(), table => Assert.NotNull(table.GetValue(mgr)));

        // The table is emptied before the second Init. Row 24 is still found and no line is added,
        // so the first load stands.
        Lay<SZaiJuTable>();
        mgr.Init();
        Assert.Equal(loads, lines.Count);
        Assert.NotNull(mgr.GetZaiJuTable("24"));
    }

    [Fact]
    public void A_missing_or_truncated_table_logs_one_error_and_nothing_else()
    {
        Lay(new SItemTable { id = "i1" });
        // A null in the overlay stands for a file that does not exist.
        files["Static/Client/SZaijuData.bytes"] = null;
        // Only the last byte is cut off, yet the row is not offered afterwards: a table that ends
        // too early counts as not loaded.
        files.Lay("Static/Client/SShopData.bytes", TableReaderTests.File([new SShopTable { id = "a" }])[..^1]);
        mgr.Init();
        Assert.Equal(["XStaticMgr load table error : SZaijuData", "XStaticMgr load table error : SShopData: the file ends at byte 723"],
            game.TakeErrors());
        // Lookups in a table that failed give null or an empty list and log nothing more. The item
        // table beside them still works, and a null key finds nothing.
        Assert.Null(mgr.GetZaiJuTable("24"));
        Assert.Null(mgr.GetZaiJuLv("24", 1));
        Assert.Empty(mgr.GetAllZaijuS());
        Assert.Empty(mgr.GetAllShopTypeTable(""));
        Assert.NotNull(mgr.GetSitemTable("i1"));
        Assert.Null(mgr.GetSitemTable(null));
    }

    [Fact]
    public void Pack_B_has_tables_of_its_own()
    {
        // The pack is chosen when a table is loaded, so it must be set before LoadTable. The file
        // comes from Client_b, and the log line names B.
        XSdkHelper.ABtest_config = XSdkHelper.ABtest_Bstr;
        files.Lay("Static/Client_b/SItemData.bytes", TableReaderTests.File([new SItemTable { id = "b" }]));
        Assert.NotNull(XStaticMgr.LoadTable<SItemTable>("SItemData")!.FindRecord("b"));
        Assert.Equal(["SItemData use B data"], lines);
    }

    [Fact]
    public void Rows_are_found_by_the_parts_of_their_key()
    {
        // A key of several parts is one text joined by "_", such as "1001" and 3 for "1001_3". A
        // negative part keeps its sign.
        Lay(new SBingZhonglvTable { id = "1001_3" });
        Lay(new SSectionTable { id = "2_4_1" });
        Lay(new SattributeSceneTable { id = "haitan_31" });
        Lay(new SEquipAttrLvTable { id = "1_2_-3" });
        mgr.Init();
        Assert.NotNull(mgr.GetSBingZhonglvTable("1001", 3));
        Assert.Null(mgr.GetSBingZhonglvTable("1001", 4));
        Assert.NotNull(mgr.GetSectionTable(2, 4, 1));
        Assert.NotNull(mgr.GetSattributeSceneTable("haitan", "31"));
        Assert.NotNull(mgr.GetEquipAttrLvTable("1", 2, -3));
        // A null part still takes its place between the separators, and no parts at all give an
        // empty key.
        Assert.Equal(("a_b_c", "a__c", ""), (mgr.GetKey(["a", "b", "c"]), mgr.GetKey(["a", null, "c"]), mgr.GetKey([])));
    }

    [Fact]
    public void Lists_are_sorted_stably_and_else_in_the_order_of_the_table()
    {
        // The level is the highest one whose points are reached: 350 lies between 300 and 600 and
        // gives 3, exactly 1000 gives 5, and 20 is below the first step of 50 and gives -1.
        Lay([.. new[] { 50, 100, 300, 600, 1000 }.Select((point, i) => new SPvpLvTable { lv = i + 1, point = point })]);
        Lay([.. "12345".Select(id => new SShopTable { id = id.ToString(), type = id == '4' ? "safe" : "box", order = id == '3' ? 0 : 1 })]);
        Lay<SZombieWeekTable>(new() { id = "1" }, new() { id = "2" }, new() { id = "10" });
        Lay<SShopCabinetsTable>(new() { id = "10" }, new() { id = "x" }, new() { id = "9" });
        Lay<SRouGeTable>(new() { id = 1, is_pvp = 1 }, new() { id = 2 }, new() { id = 3, is_pvp = 1, soldier_id = "8" },
            new() { id = 4, is_pvp = 1, soldier_id = "9" });
        mgr.Init();
        Assert.Equal([3, 5, -1], new long[] { 350, 1000, 20 }.Select(mgr.GetSPvpPointLv));
        // The table lists these ids as 2, 3, 5, 1, 4. Id 4 is of another type and 3 has the lowest
        // order. The rest are equal in order and keep the table's sequence, hence 3, 2, 5, 1.
        Assert.Equal("3251", string.Concat(mgr.GetAllShopTypeTable("box").Select(row => row.id)));
        Assert.Equal(["1", "10", "2"], mgr.GetAllZombieWeekTables().Select(row => row.id));
        // Cabinets are sorted by the number in their id, so 9 comes before 10. An id that is no
        // number goes last and logs one error.
        Assert.Equal(["9", "10", "x"], mgr.GetAllShopCabinetTable().Select(row => row.id));
        Assert.Equal(["SShopCabinetsTable: id x is not an integer, it goes last"], game.TakeErrors());
        // Row 2 is not for pvp and row 4 names soldier 9. Row 1 names no soldier and is included
        // too. The result does not follow the order in the file.
        Assert.Equal([3, 1], mgr.GetBingRouGeS("8"));
    }

    [Fact]
    public void Faulty_scripts_are_left_out_and_the_others_stay()
    {
        const string Head = """ "name": "", "desc": "", "next_id": 2, "datas": [], "ends": [] """;
        // Of the two scripts with id 1 the first stays. The id "2" is a text and is refused,
        // though it looks like a number. Script 3 comes after both faults and must still be there.
        files["Jsons/Guide3s.json"] = $$"""[{ "id": 1, {{Head}} }, { "id": 1, {{Head}} }, { "id": "2", {{Head}} }, { "id": 3, {{Head}} }]""";
        files["Jsons/Guide3Conds.json"] = "{}";
        mgr.Init();
        Assert.Equal(
            ["Jsons/Guide3s: script 1 is defined twice, the first one is kept",
             "Jsons/Guide3s: a script was left out: \"id\" is \"2\", not an integer",
             "Jsons/Guide3Conds: the scripts are not a list"],
            game.TakeErrors());
        Assert.NotNull(mgr.GetGuide(3));
        // Even a script file that is no list at all does not keep Init from finishing.
        Assert.True(mgr.isInited);
    }

    [Fact]
    public void Each_player_has_the_scripts_that_he_has_not_finished()
    {
        files["Jsons/Guide3Conds.json"] = $"[{string.Join(',', new[] { 5, 6, 7 }.Select(Script))}]";
        mgr.Init();
        Assert.Equal([5, 6, 7], mgr.GetAllGuideConds().Keys);
        // Finished scripts are taken out by id, and an id that no script has, like 99, is ignored.
        mgr.Guide3CondsAfterLoad([6, 99]);
        Assert.Equal([5, 7], mgr.GetAllGuideConds().Keys);
        Assert.Null(mgr.GetGuideCond(6));
        mgr.Guide3CondsAfterLoad([]);                               // a new player, without a new start of the program
        // Script 6 is back, so each call starts from all loaded scripts and not from what the last
        // call left.
        Assert.Equal([5, 6, 7], mgr.GetAllGuideConds().Keys);

        static string Script(int id) =>
            $$"""{ "id": {{id}}, "name": "", "desc": "", "next_id": 0, "conds": "", "values": "", "datas": [], "ends": [] }""";
    }

    [Fact]
    public void The_shipped_tables_load_without_an_error()
    {
        Resources.Source = new DataFolder(DataFolder.Find()!);
        mgr.Init();
        Assert.Empty(game.Errors);
        // Reading one known text proves that rows arrived, which an empty error list alone would
        // not.
        Assert.Equal("Diamonds", mgr.GetLangugeText(XStaticTypeS.k_t_diamond)!.english);
    }

    [Fact]
    public void The_languages_read_their_tables()
    {
        Lay(new SLangugeTextTable { id = "1", chinese = "等级", english = "Lv." });
        Lay(new SLangugeImageTable { id = "1", chinese = "icons/zh", english = "icons/en" });
        // InitLanguage is passed no manager, so the shared instance has to be this one first.
        // Image 2 has no row and gives an empty text instead of null.
        XStaticMgr.instance = mgr;
        mgr.Init();
        XMain.InitLanguage();
        Assert.Equal(("Lv.", "icons/en", ""), (XLanguage.GetText("1"), XLanguage.GetImage("1"), XLanguage.GetImage("2")));
    }
}
