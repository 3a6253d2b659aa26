/*
 * Checks the points for PvP battles and the list of keys under which records are saved.
 */
namespace Convoy.Tests;

public sealed class ConstantTests
{
    /// <summary>
    /// Within 399 points of each other both sides count as equal; from 400 on, a win over the
    /// stronger enemy brings 10 more and one over the weaker 10 less.
    /// </summary>
    [Theory]
    [InlineData(1000, 13, -12)]
    [InlineData(1399, 13, -12)]
    [InlineData(601, 13, -12)]
    [InlineData(1400, 23, -2)]
    [InlineData(600, 3, -22)]
    public void Points_of_a_PvP_battle(long enemy, long won, long lost) =>
        Assert.Equal((won, lost), (XShuZhi.GetPvpFightPoint(1000, enemy, true), XShuZhi.GetPvpFightPoint(1000, enemy, false)));

    [Fact]
    public void Every_record_that_is_saved_has_its_key_in_the_list()
    {
        string[] keys = XGameConsts.k_pp_key_all.Split(',');
        Assert.Equal(keys.Length, keys.Distinct().Count());
        var items = XStaticIdS.k_all_item_s.Concat(XStaticIdS.k_zaiju_item_ids).Select(id => XGameConsts.k_pp_key_item + id);
        Assert.All(items.Concat(XGameConsts.k_turn_on_save_s), key => Assert.Contains(key, keys));
    }
}
