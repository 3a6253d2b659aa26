/*
 * Tests what happens around the button that sends out a troop: extra soldiers, the price, the
 * waiting time and items that come along. Most scenes go through a helper that presses the first
 * button and returns what was ordered. The same button is set up anew for a different troop at
 * each press, so what it shows belongs to the last one. Perk values are written into the table
 * before the pick.
 */
namespace Convoy.Tests;

/// <summary>The talents and perks that act when the player deploys a troop.</summary>
public sealed class TroopButtonRuleTests
{
    [Fact]
    public void A_perk_or_a_talent_adds_a_soldier_to_its_own_troop_only()
    {
        using var arena = new Arena();
        (string troop, int perk, int talent, float value)[] cases =
            [("8", 23, 0, 100), ("9", 26, 0, 100), ("10", 31, 0, 100), ("22", 38, 0, 100), ("23", 42, 0, 100), ("8", 0, 5, 100), ("21", 0, 2, 1)];
        Assert.All(cases, one =>
        {
            // Learned talents and perks outlast a case, so both are dropped first; a zero in the
            // case means that this kind isn't used.
            arena.Forget();
            arena.Perks.ClearRouge();
            if (one.perk > 0) Pick(arena, one.perk, one.value);
            else arena.Learn(one.troop, one.talent, one.value);
            Assert.Equal((1, 0), (Press(arena, one.troop).extra, Press(arena, "101").extra));
        });
    }

    [Fact]
    public void A_support_soldier_on_the_field_makes_other_troops_cheaper()
    {
        using var arena = new Arena();
        arena.Learn("104", 4, 25);
        Assert.Equal(100, Press(arena, "21").cost);
        var support = arena.Own("104");
        // The supporter's own troop keeps its price of 100. Troop 21 has to be pressed last,
        // because the next line reads its price from the button.
        Assert.Equal((100, 75), (Press(arena, "104").cost, Press(arena, "21").cost));
        Assert.Contains(">75<", arena.Hud.TroopButtons[0].ui.need_tili_text.Content);
        Arena.Kill(support);
        Assert.Equal(100, Press(arena, "21").cost);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(100, 1)]
    public void A_supply_soldier_may_bring_an_item(float chance, int items)
    {
        using var arena = new Arena();
        arena.Learn("106", 4, chance);
        // All items are added up, because the test doesn't care which one the soldier brings.
        int before = arena.Hud.item_ids.Values.Sum();
        arena.Hud.GoBing(Arena.Tables.GetSbingzhongTable("106")!, 1, 0);
        arena.Run(3);
        Assert.Equal(before + items, arena.Hud.item_ids.Values.Sum());
    }

    [Theory]
    [InlineData("114", .75f)]
    [InlineData("21", 0)]
    public void The_commander_s_perk_gives_his_button_a_head_start(string troop, float fill)
    {
        using var arena = new Arena();
        Pick(arena, 84, 75);
        Press(arena, troop);
        arena.Game.Step();
        var button = arena.Hud.TroopButtons[0];
        Assert.Equal(fill, button.ui.cd_slider.Fill, .02f);
        // With .75 filled, a quarter of the wait remains. The two runs end .1 seconds before and
        // after that moment, which leaves room for the frame already stepped.
        arena.Run((1 - fill) * button.cur_sBing_car_cd - .1f);
        Assert.False(button.IsReady);
        arena.Run(.2f);
        Assert.True(button.IsReady);
    }

    [Fact]
    public void Each_pick_of_the_item_perk_shortens_the_wait_by_its_first_level()
    {
        using var arena = new Arena();
        float before = arena.Hud.xfightItemAwardUi.fight_radomn_item_dt;
        Pick(arena, 86, 50);
        Pick(arena, 86, 50);
        // Each pick halves the wait, which makes a quarter. Only the first level's row holds 50,
        // so the second pick must use that row too.
        Assert.Equal(before / 4, arena.Hud.xfightItemAwardUi.fight_radomn_item_dt);
    }

    static void Pick(Arena arena, int perk, float value)
    {
        Arena.Tables.GetRouGeLvTable(perk, 1)!.value = value;
        arena.Perks.AddRouGe(perk);
    }

    /// <returns>The soldiers beyond the troop's usual number, and the energy that they cost.</returns>
    static (int extra, int cost) Press(Arena arena, string troop)
    {
        var (button, row) = (arena.Hud.TroopButtons[0], Arena.Tables.GetSbingzhongTable(troop)!);
        (int, int) ordered = (-1, -1);
        // Plenty of energy, so that a press can't fail for its price.
        arena.Hud.cur_game_tili = 1000;
        button.Begin(row, (count, cost) => ordered = (count - row.num, cost));
        arena.Run(.1f);
        button.ClickGoBtn();
        // If the click was refused, the callback didn't run and -1 comes back, which matches no
        // expected value.
        return ordered;
    }
}
