/*
 * Tests how perk cards are drawn from a list and how the pick screen behaves. PerkDraw is checked
 * alone first, then XRouGeUi with its layouts, chained picks and adverts. An open pick holds
 * Time.Scale at 0 until its last callback has run, which several tests rely on.
 */
using static Convoy.Tests.HudFixture;

namespace Convoy.Tests;

public sealed class PerkPickTests
{
    /// <summary>
    /// Lists consist of id,copies pairs separated by |. These seven perks give three cards and
    /// leave four others for a redraw.
    /// </summary>
    const string k_many = "7,1|8,1|9,1|13,1|14,1|17,1|19,1";

    static XRouGeUi Screen => XRouGeUi.self!;

    /// <summary>
    /// If there are more entries than cards, the draw does not repeat a perk: ten entries of 7 and
    /// 9 give two cards, not three. Malformed entries such as oops or 8,1,1 are left out. In the
    /// row with the unknown 999, the 8 behind it is expected to be missing too.
    /// </summary>
    [Theory]
    [InlineData("7,2|9,1", "7 7 9")]                                // exactly as many entries as cards: no draw
    [InlineData("7,5|9,5", "7 9")]
    [InlineData("7,1|19,1|oops|8,1,1", "7")]                        // 19 is held at its highest level
    [InlineData("7,1|999,1|8,1", "7")]
    [InlineData("7,1|38,1", "7")]                                   // 38 belongs to a troop outside the line-up
    public void The_pool_leaves_out_what_cannot_be_offered(string list, string cards)
    {
        using var game = TestGame.Enter();
        Perks.rouGeS[19] = 3;
        Assert.Equal(cards, string.Join(' ', new PerkDraw(list, 3, Perks, ["21"], []).rougeS.Order()));
    }

    [Fact]
    public void A_redraw_is_complete_and_brings_something_new()
    {
        using var game = TestGame.Enter();
        // The draw is random, hence fifty rounds. The cards shown before were 7, 8 and 9, so 13 is
        // the only new one and must always be there, although it has one entry against 27.
        for (int i = 0; i < 50; i++)
        {
            var cards = new PerkDraw("7,9|8,9|9,9|13,1", 3, Perks, ["21"], [7, 8, 9]).rougeS;
            Assert.Equal(3, cards.Distinct().Count());
            Assert.Contains(13, cards);
        }
    }

    [Theory]
    [InlineData(1, 0, 1, false, "zhanqian_buji change_btn shouxia_btn")]
    [InlineData(1, 1, 1, false, "zhanzhong_buji ad_one_change_btn ad_allin_btn cards")]
    [InlineData(2, 0, 1, false, "zhanzhong_buji ad_one_change_btn ad_allin_btn cards")]
    [InlineData(2, 0, 3, false, "zhanqian_buji change_btn shouxia_btn")]
    [InlineData(3, 0, 1, false, "dazhan_buji shouxia_btn")]
    [InlineData(3, 0, 1, true, "zhanqian_buji change_btn shouxia_btn")]
    public void The_layout_follows_the_section(int section, int step, int select, bool airDrop, string shown)
    {
        using var game = TestGame.Enter();
        XDataMgr.instance.playerChapter!.section = section;
        XRouGeUi.Open(3, select, k_many, step, null, airDrop);
        game.Run(.5f);
        var ui = Screen.ui;
        // All siblings of the button are included, so one that shows up unexpectedly fails the
        // test as well.
        Node[] parts = [ui.zhanqian_buji, ui.zhanzhong_buji, ui.dazhan_buji, .. ui.shouxia_btn.Node.Parent!.Children];
        string cards = ui.item_trans.Child(0)!.Need<RouGeItemUi>().btn.Enabled ? " cards" : "";
        Assert.Equal(shown, string.Join(' ', parts.Where(part => part.Active).Select(part => part.Name)) + cards);
    }

    [Fact]
    public void A_chain_of_two_picks_keeps_the_game_stopped_and_calls_back_once()
    {
        using var game = TestGame.Enter();
        int done = 0;
        // The first pick's callback opens the second. Between them the game must not start
        // running, and done may rise only after the second.
        XRouGeUi.Open(2, 1, "7,1|8,1", 0, () => XRouGeUi.Open(3, 1, "9,1|13,1|14,1", 1, () => done++, false), false);
        game.Run(.5f);
        game.Tap("shouxia_btn");
        game.Run(1.2f);
        Assert.Equal((0, 0f), (done, Time.Scale));

        // Three entries for three cards are not drawn but kept in order, so card_1 is perk 13.
        // After that choice the other card can no longer be tapped, and Tap throws.
        game.Tap("card_1");
        Assert.Throws<InvalidOperationException>(() => game.Tap("card_0"));
        game.Run(1);
        Assert.Equal([7, 8, 13], Perks.rouGeS.Keys);
        Assert.Equal((1, 1f), (done, Time.Scale));
    }

    /// <summary>
    /// Nothing can be offered when no cards are asked for, the list is empty, or its only perk is
    /// unknown. The callback still has to run once, or the battle would wait for a choice that
    /// cannot be made.
    /// </summary>
    [Theory]
    [InlineData(0, "7,1")]
    [InlineData(3, "")]
    [InlineData(3, "999,1")]
    public void A_pick_without_cards_passes_on(int show, string list)
    {
        using var game = TestGame.Enter();
        int done = 0;
        XRouGeUi.Open(show, 1, list, 1, () => done++, false);
        game.Run(.1f);
        Assert.Equal((1, 1f, true), (done, Time.Scale, XRouGeUi.self == null));
        Assert.False(XUIManager.IsAnyPopUpOn());
    }

    [Fact]
    public void A_redraw_is_spent_when_watched_and_a_take_all_when_asked_for()
    {
        using var game = TestGame.Enter();
        XRouGeUi.Open(3, 1, k_many, 1, null, false);
        game.Run(.5f);
        // The cards are copied into an array, so that the comparison after the redraw still has
        // the old ones.
        int[] first = [.. Screen.rougeS];
        game.Tap("ad_one_change_btn");
        game.Advert(watched: false);
        Assert.Equal("(3/3 left)", Screen.ui.refrsh_text2.Content);

        game.Tap("ad_one_change_btn");
        game.Advert(watched: true);
        // A given-up advert left the counter at 3/3; the watched one lowers it and blocks another
        // redraw in this pick.
        Assert.NotEmpty(Screen.rougeS.Except(first));
        Assert.Equal(("(2/3 left)", false), (Screen.ui.refrsh_text2.Content, Screen.ui.ad_one_change_btn.Interactable));

        game.Tap("ad_allin_btn");
        game.Advert(watched: false);
        // Taking all is counted as soon as it is asked for: giving up the advert uses the one
        // chance, grants no perk and keeps the game stopped.
        Assert.Equal(("(0/1 left)", false, 0f), (Screen.ui.allin_text.Content, Screen.ui.ad_allin_btn.Interactable, Time.Scale));
        Assert.Empty(Perks.rouGeS);
    }
}
