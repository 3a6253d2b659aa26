/*
 * Plays the equipment tab, the melting mode and the dialog of a piece with taps, then compares
 * both the page and Data. Pieces are added and put on through the controller by Give and Wear,
 * after which OpenEquipment shows the list and TapPiece opens or picks a row. In a kind such as
 * e32 the first digit goes with the slot and the second with the quality, and the expected orders
 * and costs rest on that.
 */
namespace Convoy.Tests;

/// <summary>The list of equipment, melting, and the dialog of a piece.</summary>
public sealed class EquipmentScreenTests : ArmyTest
{
    public EquipmentScreenTests() => Data.GetBing(rifleman)!.lv = 4;       // opens slots 1 and 2

    /// <summary>
    /// Searched anew on each use, since sorting and melting change the rows.
    /// </summary>
    static List<XArmyBingEquipUi> List => Page.equip_item_trans.GetAllBelow<XArmyBingEquipUi>();

    void OpenEquipment()
    {
        OpenTroop(rifleman);
        Tap("equip_tog");
    }

    void TapPiece(XEquip piece)
    {
        // Tap finds objects by name, so the row is first named after its piece. Single also fails
        // if the piece is missing or listed twice.
        List.Single(row => row.GetId == piece.id).Node.Name = piece.id;
        Tap(piece.id);
    }

    [Fact]
    public void Pieces_are_listed_by_quality_then_by_level_and_a_worn_one_counts_a_level_more()
    {
        XEquip low = Give("e11"), three = Give("e12", 3), four = Give("e22", 4), worn = Wear(rifleman, Give("e12", 4)), best = Give("e44");
        OpenEquipment();
        // The worn e12 of level 4 counts as 5 and so precedes the e22 of level 4 in the same
        // quality.
        Assert.Equal([best.id, worn.id, four.id, three.id, low.id], List.Select(row => row.GetId));
        Tap("equip_quality_low");
        // Only the order of the qualities turns round. Within quality 2 the higher level still
        // comes first.
        Assert.Equal([low.id, worn.id, four.id, three.id, best.id], List.Select(row => row.GetId));
    }

    [Fact]
    public void Melting_takes_what_is_picked_but_nothing_worn_and_no_best_piece_unasked()
    {
        XEquip worn = Wear(rifleman, Give("e12")), best = Give("e14"), other = Give("e11"), byHand = Give("e33"), wornLater = Give("e22");
        Give("e12");
        Give("e32");
        long money = Data.player!.money;
        OpenEquipment();
        Tap("quick_melt_btn");
        TapPiece(other);
        // The quality 2 button picks the spare e12, e22 and e32 but not the worn e12, and the
        // quality 4 button leaves e14 alone. With e33 added by hand that makes 4, as e11 was
        // dropped.
        Tap("euqip_quality2", "euqip_quality4");                    // these replace what was picked by hand
        TapPiece(byHand);
        Assert.Equal("Scrap 4", Page.start_melt_text.Content);

        Wear(rifleman, wornLater);
        // Clicked directly, because Tap would let frames pass. The piece put on just before is
        // still among those picked, so melting itself has to leave it out.
        Page.start_melt_btn.Click();                                // in the same frame
        Assert.Equal([worn, best, other, wornLater], Data.equip!.equips.Values);
        // The spare e12 gives the 10 parts of slot 1, while e32 and e33 together give the 25 of
        // slot 3.
        Assert.Equal((money + 140, 10, 25), (Data.player.money, Data.equip.equips_pos_token[1], Data.equip.equips_pos_token[3]));
        Assert.Equal((4, false), (List.Count, XArmyBingUi.self!.IsSellEquipUI()));
        Assert.NotNull(XGetAwardUi.self);
    }

    [Fact]
    public void Every_quick_click_on_the_upgrade_button_counts()
    {
        var piece = Give("e14");
        (Data.player!.money, Data.equip!.equips_pos_token[1]) = (1_000_000, 100_000);
        OpenEquipment();
        TapPiece(piece);
        var upgrade = UiLocator.PressPoint("lvupBtn");
        // The clicks come 0.05 seconds apart without the waiting that Tap does, and all four must
        // count: level 1 + 4 = 5.
        for (int i = 0; i < 4; i++) game.Click(upgrade, .05f);
        Assert.Equal(5, piece.lv);
    }

    [Fact]
    public void Melting_nothing_only_leaves_the_mode()
    {
        Give("e11");
        OpenEquipment();
        // The second tap on the same quality takes back the first, so nothing is picked when
        // melting starts.
        Tap("quick_melt_btn", "euqip_quality", "euqip_quality", "start_melt_btn");
        Assert.Single(Data.equip!.equips);
        Assert.True(XGetAwardUi.self == null && Page.equipsGo.Active);
    }

    [Fact]
    public void A_piece_is_put_on_swapped_and_taken_off_and_the_page_follows()
    {
        XEquip first = Give("e11"), second = Give("e12"), vest = Give("e22"), tooEarly = Give("e32");
        OpenTroop(rifleman);
        // Kept to show later that taking both pieces off restores the attributes exactly.
        string[] bare = Rows(Page.attr_trans);
        Tap("sight");                                               // an empty slot leads to the list
        // The second piece replaces the first in slot 1, and e32 is turned down because slot 3 is
        // still locked at level 4.
        foreach (var (piece, button) in new[] { (first, "shangzhenBtn"), (second, "changeBtn"), (vest, "shangzhenBtn"), (tooEarly, "shangzhenBtn") })
        {
            TapPiece(piece);
            Tap(button);
        }
        Tap("close", "attrs_tog");
        Assert.Equal([second.id, vest.id], Data.GetBing(rifleman)!.equips.Values);
        Assert.Equal("2", TextOf("ranger/pieces"));
        Assert.NotEqual(bare, Rows(Page.attr_trans));

        Tap("sight", "xaixiaBtn", "vest", "xaixiaBtn");
        Assert.Equal(bare, Rows(Page.attr_trans));
        Assert.False(Shows("ranger"));
    }

    [Theory]
    [InlineData("e22", true)]
    [InlineData("e32", false)]
    public void A_spare_piece_puts_a_dot_on_the_tab_only_when_its_slot_is_unlocked(string kind, bool hasDot)
    {
        // Marks the piece as seen, so that a dot can only come from a spare piece fitting an open
        // slot.
        XRedPoint.instance.ClickNewBingEquip(Give(kind).id);
        OpenTroop(rifleman);
        Assert.Equal(hasDot, Page.rp_equip.Active);
    }

    [Fact]
    public void The_hints_of_both_dialogs_come_from_the_language_table()
    {
        Wear(rifleman, Give("e14"));
        OpenTroop(rifleman);
        Tap("sight");
        var lockedRow = Scenes.FindAll<ArmyBingEquipInfoItemUi>().Last();
        Assert.Equal(XLanguage.Fill(XGameTexts.k_deputy_attr_lock_desc, "5"), lockedRow.locktext.Content);
        Tap("resetBtn");
        Assert.Equal(XLanguage.Fill(XGameTexts.k_equip_reset_title, "80"), XArmyBingEquipResetUi.self!.ui.tipText.Content);
    }

    [Fact]
    public void A_piece_is_raised_while_the_costs_last_and_reset_once()
    {
        var piece = Wear(rifleman, Give("e11"));
        OpenTroop(rifleman);
        // The first resetBtn opens the reset dialog and the second confirms in it. At level 1 this
        // is refused and does not use up the one reset.
        Tap("sight", "resetBtn", "resetBtn");
        Assert.Equal(("Nothing to reset at Lv. 1", 1), (Toast(), piece.isreset));

        (Data.player!.money, Data.equip!.equips_pos_token[1]) = (150, 2);
        Tap("close", "lvupBtn", "lvupBtn");
        // The first upgrade takes 30 money and both parts, so the second fails for lack of parts
        // and costs nothing.
        Assert.Equal(("Not enough parts", 2, 120), (Toast(), piece.lv, Data.player.money));

        Tap("resetBtn");
        // Of the 30 money spent, 80 percent comes back: 24, which makes 120 + 24 = 144.
        Assert.Equal(("x24", "x2"), (TextOf("money/label"), TextOf("exchange/parts/label")));
        Tap("resetBtn", "resetBtn");
        Assert.Equal(("This piece cannot be reset again", 1, 144), (Toast(), piece.lv, Data.player.money));
    }

    [Fact]
    public void The_list_rolls_by_wheel_and_by_drag_without_opening_a_piece()
    {
        SamplePlayer.Max.Enter();
        OpenEquipment();
        var list = Page.eqyupscroll.Node.Need<ScrollView>();
        game.Drag("eqyupscroll", 0, 200);
        // Lets the roll die out, so that the wheel's movement is measured from a resting position.
        game.Run(3);
        float dragged = list.Normalised.Y;
        Pointer.FeedWheel(-3);
        game.Run(.5f);
        Assert.True(list.Normalised.Y < dragged && dragged < 1);
        // Over 200 rows make the list long enough to roll, and no open dialog means the drag was
        // not taken for a tap.
        Assert.True(List.Count > 200 && XArmyBingEquipInfoUi.self == null);
    }
}
