/*
 * Tests the formulas of row rules on their own, then whole rules that must give either the exact
 * text of a table or a fault. Formula.Value takes variables through a lookup function.
 * RowRule.Make returns the text, or null after it has passed line and message to the callback.
 */
using Convoy.DataTool;

namespace Convoy.Tests;

public sealed class RowRuleTests
{
    /// <summary>
    /// Both values are strings, so lv &gt;= 3 also shows that text is read as a number. A name not
    /// in here gives null.
    /// </summary>
    static readonly Dictionary<string, string> values = new() { ["lv"] = "3", ["id"] = "21" };

    /// <summary>
    /// Halves round up: 3 + round(2.5) + 3 is 9. pick counts from 1, so lv = 3 takes "c".
    /// </summary>
    [Theory]
    [InlineData("2 + 3 * 2 ^ 2 - -1", "15")]
    [InlineData("up(100 * 1.1 ^ 1)", "110")]                        // 110.00000000000001 must not become 111
    [InlineData("down(7 / 2) + round(2.5) + 7 % 4", "9")]
    [InlineData("if(lv >= 3, max(lv, 2), 0)", "3")]
    [InlineData("\"{id}_{lv + 1}|{pick(lv, \"a\", \"b\", \"c\")}\"", "21_4|c")]
    [InlineData("id == \"21\"", "1")]
    public void Formulas_evaluate_correctly(string formula, string value) =>
        Assert.Equal(value, Formula.Value(formula, values.GetValueOrDefault));

    [Fact]
    public void A_rule_makes_a_row_for_each_combination()
    {
        // Two ids times two levels give four rows. gas overrides the default interval, start only
        // feeds damage (4 + 1 = 5), and time, equal in all rows, moves into the header.
        string? text = RowRule.Make(typeof(SDotlvTable), "SDotlvData", """
            # fires
            each id     start  interval=1
                 burn   4                   # of a flame thrower
                 gas    10     interval=2
            each lv = 1..2
            dot_id = id
            id     = "{id}_{lv}"
            time   = 3
            damage = start + lv
            """, (line, fault) => Assert.Fail($"{line}: {fault}"));
        Assert.Equal("""
            # Made by SDotlvData.rule: change that and remake the rows.

            id    	dot_id	lv	interval	damage	time=3
            burn_1	burn  	1 	1       	5
            burn_2	burn  	2 	1       	6
            gas_1 	gas   	1 	2       	11
            gas_2 	gas   	2 	2       	12

            """, text);
    }

    [Theory]
    [InlineData("each lv = 1..2\ndamage = lv +", 2, "a value is missing before ''")]
    [InlineData("each lv = 1..2\ndamage = power * 2", 2, "unknown variable 'power'")]
    [InlineData("each lv = 1..2\nid = lv\ndamge = 3", 3, "SDotlvTable has no column 'damge', and no line uses it")]
    [InlineData("each id lv\n     burn", 2, "1 values for 2 names")]
    public void An_error_is_reported_with_its_line(string rule, int line, string fault)
    {
        // Collects all faults, since one mistake must not cause a second message.
        var faults = new List<(int, string)>();
        Assert.Null(RowRule.Make(typeof(SDotlvTable), "SDotlvData", rule, (at, what) => faults.Add((at, what))));
        Assert.Equal([(line, fault)], faults);
    }
}
