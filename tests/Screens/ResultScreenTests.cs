/*
 * Plays the two screens that present rewards: the result of a stage, and the pop-up for received
 * rewards. Each test opens a screen with a reward text, runs the game for a chosen time and
 * inspects cards, currency cells and panels at that moment. The timing matters because the cards
 * appear and light up in steps. The callbacks given to the screens write into one list, which
 * shows which of them ran and in what order.
 */
namespace Convoy.Tests;

/// <summary>The result of a stage, and the pop-up of received rewards.</summary>
public sealed class ResultScreenTests : IDisposable
{
    /// <summary>
    /// Holds two money entries (100 + 50 = 150), two entries for the fragments of troop 21 (3 + 2 =
    /// 5) that differ in their third field, one malformed entry and an empty one after the last
    /// separator.
    /// </summary>
    const string rewards = "金钱,0,0,100|兵种碎片,21,0,3|道具设计图,0,0,4|broken|金钱,0,0,50|兵种碎片,21,1,2|";

    readonly TestGame game = TestGame.Enter();
    readonly List<string> heard = [];

    public ResultScreenTests() => game.Run(1);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Reads the count from whichever component a child carries, so it serves both the cards and
    /// the currency cells, in the order of the children.
    /// </summary>
    static string Counts(Node parent) => string.Join(' ', parent.Children.Select(child =>
        (child.Get<JiesuanAwardItemUi>()?.num_text ?? child.Need<ZiChanItemUi>().num_text).Content));

    JieSuanNewUi Open(bool won, string rews, string unlock = "") =>
        XJieSuanNewUi.Open(won, rews, unlock, 2, 1, 2, () => heard.Add("back"), () => heard.Add("double")).Need<JieSuanNewUi>();

    [Fact]
    public void The_result_merges_equal_rewards_and_lights_all_cards_before_it_names_them()
    {
        var ui = Open(true, rewards);
        game.Run(1.1f);
        var cards = ui.award_card_trans.GetAllBelow<JiesuanAwardItemUi>();
        // The two fragment entries merge to x5 despite their different third field, and the
        // drawing's x4 comes first although it is later in the text. The summed money is also
        // handed to the main game as fly_money.
        Assert.Equal(("x4 x5", "x150", 150), (Counts(ui.award_card_trans), Counts(ui.award_property_trans), XMainGame.instance.fly_money));
        // After 1.1 seconds only the first card is lit and neither shows its name yet; the names
        // come together, once the last card has been lit.
        Assert.Equal([(true, false), (false, false)], cards.Select(card => (card.icon_light.Node.Active, card.award_info.Active)));
        Assert.False(ui.btns.Active);
        game.Run(.4f);
        Assert.True(cards.All(card => card.award_info.Active) && ui.zichan.Active);
        // Different positions prove that the cards were laid out and do not lie on top of each
        // other.
        Assert.NotEqual(cards[0].Node.Position, cards[1].Node.Position);
        game.Tap("back_btn");
        Assert.Equal(["back"], heard);
    }

    /// <summary>
    /// Four unlock entries lead to only two notes, so not every kind of entry gets one.
    /// </summary>
    [Theory]
    [InlineData(true, "兵种,22,0,1|开关,商城,0,1|上阵载具上限,0,0,1|基地,1,0,1", 2)]
    [InlineData(false, "", 0)]
    public void Without_cards_the_panel_fits_the_outcome_and_money_and_unlocks_still_show(bool won, string unlock, int notes)
    {
        var ui = Open(won, "金钱,0,0,100", unlock);
        game.Run(2);
        Assert.Equal((won, !won, won, !won), (ui.win.Active, ui.lose.Active, ui.ad_award_btn.Node.Active, ui.section_go.Active));
        Assert.Equal((true, notes), (ui.zichan.Active, ui.unlock_trans.GetAllBelow<LvUpItemUi>().Count));
        if (!won) Assert.Equal("Sections won: 2/3", ui.section_text.Content);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_defeat_advises_chests_only_once_the_store_is_open(bool isStoreOpen)
    {
        // The store has to be turned on before the screen opens, since the advice on chests
        // depends on it.
        if (isStoreOpen) XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_shop, false);
        var ui = Open(false, "");
        game.Run(2);
        Assert.Equal((true, isStoreOpen), (ui.lose.Active, ui.chest_advice.Active));
    }

    [Theory]
    [InlineData("e11", "worth_green", XGameColors.k_jeisuan_com)]
    [InlineData("e12", "worth_blue", XGameColors.k_jeisuan_blue)]
    [InlineData("e13", "worth_violet", XGameColors.k_jeisuan_purple)]
    [InlineData("e14", "worth_gold", XGameColors.k_jeisuan_yellow)]
    public void The_name_of_equipment_has_the_quality_of_its_frame(string id, string frame, string colour)
    {
        var ui = XGetAwardUi.Open($"装备,{id},0,1", null).Need<GetAwardUi>();
        game.Run(1);
        var card = Assert.Single(ui.award_card_trans.GetAllBelow<JiesuanAwardItemUi>());
        Assert.Same(Resources.Style.Panel(frame), card.bg_icon.Panel);
        // The colour stands as markup in front of the name, so the start of the text is what tells
        // the quality.
        Assert.StartsWith(colour, card.name_text.Content);
    }

    [Fact]
    public void The_reward_is_doubled_only_after_a_whole_advert()
    {
        Open(true, rewards);
        game.Run(2);
        // The first advert is closed after two seconds and then given up, which must pay nothing.
        // The second runs for 20 seconds and still pays only when its close button is tapped.
        foreach (var (button, seconds) in new[] { ("ad_award_btn", 2), ("closeBtn", 1), ("fangqiBtn", 1), ("ad_award_btn", 20) })
        {
            game.Tap(button);
            game.Run(seconds);
        }
        Assert.Empty(heard);
        game.Tap("closeBtn");
        game.Run(1);
        // Nobody taps the back button here: the finished advert doubles the reward first, and then
        // closes the screen by itself.
        Assert.Equal(["double", "back"], heard);
        Assert.Null(XJieSuanNewUi.self);
    }

    [Fact]
    public void The_pop_up_sums_currencies_but_keeps_a_card_for_each_entry()
    {
        var ui = XGetAwardUi.Open(rewards.Replace("broken|", ""), () => heard.Add("back")).Need<GetAwardUi>();
        game.Run(.27f);
        // The cards come one after another, so after .27 seconds only the first of three is
        // active.
        Assert.Equal([true, false, false], ui.award_card_trans.Children.Select(card => card.Active));
        game.Run(.5f);
        // Unlike the result screen, this one leaves the two fragment entries apart and keeps the
        // order of the text, while the money is still summed.
        Assert.Equal(("x3 x4 x2", "x150"), (Counts(ui.award_card_trans), Counts(ui.award_property_trans)));
        game.Tap("back_btn");
        Assert.Equal(["back"], heard);
    }
}
