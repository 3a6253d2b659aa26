/*
 * Writes small tables as text, reads them with Tables and compares the rows or the exact list of
 * faults. Read starts from empty tables and replaces the named ones, so a test shows just the
 * content that matters to it. Reading collects faults instead of stopping, Check adds the rules
 * about content, and Pack gives the bytes that the game's own table class can load.
 */
using Convoy.DataTool;

namespace Convoy.Tests;

public sealed class AuthoredTableTests : IDisposable
{
    readonly TestGame game = TestGame.Start();                      // some rules load templates into the world

    public void Dispose() => game.Dispose();

    /// <summary>These table files, or null where there is no content; all others are empty.</summary>
    static Tables Read(params (string Name, string? Content)[] tables)
    {
        var files = TestData.EmptyTables();
        foreach (var (name, content) in tables) files[$"tables/{name}.tsv"] = content;
        return Tables.Read(files);
    }

    [Fact]
    public void Rows_take_their_columns_from_several_headers_and_defaults()
    {
        // A row may continue under a second header, as gas does. Its blank name takes the default
        // 'aura', while damage gets num 4 although it has no line under the header that sets this
        // default.
        var tables = Read(("SCircleData", """
            # auras
            id    	name=aura	radius	types
            damage	加伤害   	6     	"1, "
            gas   	         	-2

            id    	num=4	res=	eff_res=
            gas   	1
            """));
        Assert.Empty(tables.Faults);
        Assert.Equal(
            [("damage", "加伤害", 6, "1, ", 4), ("gas", "aura", -2, "", 1)],
            tables.Rows<SCircleTable>().Select(row => (row.id, row.name, row.radius, row.types, row.num)));
        Assert.Equal(6, tables.Find<SCircleTable>("damage")!.radius);

        // The packed bytes are loaded by the game's class to show that the quoted text keeps its
        // trailing space all the way.
        var packed = new ConfigTableBase<SCircleTable>();
        packed.Load(tables.Pack().Single(file => file.Path == "Static/Client/SCircleData.bytes").Content);
        Assert.Equal("1, ", packed.FindRecord("damage")!.types);
    }

    [Fact]
    public void All_errors_are_reported_in_one_run_with_their_lines()
    {
        var tables = Read(("SDotlvData", """
            id	dot_id	lv	time	interval	speed
            a_1	a	1.5	fast	1	0
            a_2	一二三四五六	2	3	1e99	0
            a_1	a	1	3	1	0
            	a	3	3	1	0
            a_4	a	3	3		0	0
            id	damage
            a_2	99999999999
            """));
        // A missing damage is only certain once the whole file is read, yet it is listed with the
        // line where the row began.
        Assert.Equal(
            """
            data/tables/SDotlvData.tsv(1): error: SDotlvTable has no column 'speed'
            data/tables/SDotlvData.tsv(2): error: lv '1.5' is not a valid integer for this column
            data/tables/SDotlvData.tsv(2): error: time 'fast' is not a valid number for this column
            data/tables/SDotlvData.tsv(2): error: a_1 has no damage
            data/tables/SDotlvData.tsv(3): error: dot_id '一二三四五六' takes 18 bytes, the limit is 16
            data/tables/SDotlvData.tsv(3): error: interval '1e99' is not a valid number for this column
            data/tables/SDotlvData.tsv(4): error: key a_1 is already defined on line 2
            data/tables/SDotlvData.tsv(5): error: the row has no key
            data/tables/SDotlvData.tsv(6): error: 7 cells under 6 columns
            data/tables/SDotlvData.tsv(6): error: interval is empty
            data/tables/SDotlvData.tsv(6): error: a_4 has no damage
            data/tables/SDotlvData.tsv(8): error: damage '99999999999' is not a valid integer for this column
            """, string.Join('\n', tables.Faults));
    }

    [Fact]
    public void A_table_may_be_split_by_topic_but_has_each_key_once()
    {
        // The parts are enough without a file under the plain name. The second burn is refused,
        // and the fault names the place of the first.
        var tables = Read(("SDotData", null), ("SDotData.fire", "id\tname\nburn\tk_burn"), ("SDotData.gas", "id\tname\ngas\tk_gas\nburn\tk_burn"));
        Assert.Equal(["burn", "gas"], tables.Rows<SDotTable>().Select(row => row.id));
        Assert.Equal(["data/tables/SDotData.gas.tsv(3): error: key burn is already defined in data/tables/SDotData.fire.tsv(2)"], tables.Faults);
    }

    [Fact]
    public void A_table_under_a_wrong_name_is_missing()
    {
        // The names differ in one capital letter. That gives two faults, one for the absent table
        // and one for the file that nobody asks for.
        var tables = Read(("SZaijuData", null), ("SZaiJuData", "id"));
        Assert.Equal(
            ["data/tables/SZaijuData.tsv: error: the table is missing", "data/tables/SZaiJuData.tsv: error: no table has this name; names are case-sensitive"],
            tables.Faults);
    }

    [Fact]
    public void Texts_must_agree_in_both_languages()
    {
        // The first text passes with one '&' in each language, the second lacks it in English, and
        // the third has no English at all.
        var tables = Read(("SLangugeTextData", """
            id	chinese	english
            1	还有&天	& days left
            2	还有&天	Soon
            3	只有中文
            """)).Check();
        // With three texts alone in the table, faults about texts that the game shows are left out
        // of the comparison.
        Assert.Equal(
            ["data/tables/SLangugeTextData.tsv(3): error: '2' has the placeholders '&' in Chinese and '' in English",
             "data/tables/SLangugeTextData.tsv(4): error: '3' is missing in one language"],
            tables.Faults.Where(fault => fault.StartsWith("data/tables/", StringComparison.Ordinal) && !fault.Contains("the game shows")));
    }
}
