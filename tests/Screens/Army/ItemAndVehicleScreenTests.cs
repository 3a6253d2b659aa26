/*
 * Drives the item and vehicle tabs and the large troop and item pages by tapping named nodes, then
 * compares the player's data with what the cards and rows show. Tests set levels, pieces and money
 * before opening a screen, so that a raise is affordable and its outcome known. The model tests
 * share one helper, which checks that a posed model stays apart from the main camera's layer and
 * from movement.
 */
namespace Convoy.Tests;

/// <summary>The tabs of items and vehicles, the two large pages, and models on screens.</summary>
public sealed class ItemAndVehicleScreenTests : ArmyTest
{
    [Fact]
    public void Item_cards_show_their_own_item_after_a_level_has_sorted_them_again()
    {
        (Data.GetItem("i2")!.lv, Data.GetItem("i3")!.lv, Data.playerItemS!.suipian, Data.player!.money) = (2, 3, 999, 99999);
        ArmyPreviews.ArmyItems();
        string[] Cards() => [.. XArmyUi.self!.ui.itemGo.GetAllBelow<ItemCardPropUi>().Select(card => card.lv_text.Content)];
        Assert.Equal(["Smoke\nLv. 3", "Missile\nLv. 2", "", "", ""], Cards());
        // Smoke leads at first with level 3 against 2. This raise makes it 3 against 3 and Missile
        // moves to the front, so both cards must now show, and act on, another item than before.
        Tap("item_i2/actions/below_top/lvupBtn", "ok_btn");
        Assert.Equal(["Missile\nLv. 3", "Smoke\nLv. 3", "", "", ""], Cards());
    }

    [Fact]
    public void An_item_page_keeps_no_row_of_the_item_before()
    {
        ArmyPreviews.ItemPage();
        var tab = XArmyUi.self!.ui.itemGo;
        Assert.Contains("Paratrooper level 1", Rows(tab));
        Assert.Equal("3-4 unlocks this", TextOf("locked/lock_text"));
        Tap("showcase/back", "item_i2/btn");
        Assert.Equal(["Cooldown", "Damage"], Rows(tab).Select(row => row.Split(' ')[0]));
    }

    [Fact]
    public void Vehicle_cards_follow_their_vehicle_up_to_the_top_level()
    {
        SamplePlayer.Late.Enter();
        var tank = Data.GetZaiju("25")!;
        // Both vehicles start one level below the highest in the table, so a single raise brings
        // the tank to the top while the car stays one short and keeps its marker off.
        tank.lv = Data.GetZaiju("24")!.lv = Tables.szaijulvTable!.Rows.Max(row => row.level) - 1;
        (tank.suipian, Data.player!.money) = (999, 999999);
        ArmyPreviews.ArmyVehicles();
        Tap("vehicle_25/actions/below_top/lvupBtn", "ok_btn");
        Assert.Equal([($"Tank\nLv. {tank.lv}", true), ($"Assault Car\nLv. {tank.lv - 1}", false)],
            XArmyUi.self!.Node.GetAllBelow<ZaiJuCardUi>().Select(card => (card.lvText.Content, card.maxlvGo.Active)));
        Tap("vehicle_25/btn");
        Assert.True(Shows("unlocked/top_level") && !Shows("raise"));
    }

    [Fact]
    public void The_large_troop_page_selects_what_a_card_shows_after_a_recruit_has_moved_it()
    {
        foreach (string id in new[] { medic, "110" }) XBingController.actionUnlock(id);
        // Ten fragments are the price of recruiting the medic, so the recruit below can go
        // through.
        Data.GetBing(medic)!.suipian = 10;
        bool isBack = false;
        XBigBingZhongUi.Open(() => isBack = true);
        game.Run(.2f);
        Tap("troop_9/btn", "card_hecheng_btn");
        game.Run(2.2f);
        // The recruit has changed the medic's group and so the order of the cards. The title must
        // belong to the troop named on the tapped card, not to whichever one held that place
        // earlier.
        Tap("back_btn", "troop_110/btn");
        Assert.Equal((1, "Surgeon"), (Data.GetBing(medic)!.isActivated, TextOf("card_title_text")));
        Tap("close_btn");
        Assert.True(isBack);
    }

    [Theory]
    [InlineData(riotGuard, 1, .18f, 165)]
    [InlineData("22", .9f, 0, 0)]
    public void The_large_troop_page_poses_a_model_for_its_troop(string id, float scale, float x, float turn)
    {
        XBingController.actionUnlock(id);
        XBigBingZhongUi.Open(null);
        game.Run(.2f);
        Tap($"troop_{id}/btn");
        var model = XBigBingZhongUi.self!.ShowModel(Tables.GetSattributeTabl(id)!.res, animation: 5)!;
        AssertStaysOutOfTheCamp(model);
        Assert.Equal(("run", scale, x), (model.Need<Animator>().State, model.LocalScale.Y, model.LocalPosition.X));
        Assert.Equal(turn, model.LocalEuler.Y, tolerance: .01f);
    }

    [Fact]
    public void The_reveal_takes_a_model_and_ends_it_on_closing()
    {
        ArmyPreviews.TroopReveal();
        var model = XBingZhongHeChengUi.self!.ShowModel(Tables.GetSattributeTabl(medic)!.res)!;
        AssertStaysOutOfTheCamp(model);
        game.Run(2);
        Tap("back_btn");
        // The variable is not reassigned, so this holds only because comparing a node with null
        // reports whether it has ended. Assert.Null would look at the bare reference and fail.
        Assert.True(model == null);
    }

    void AssertStaysOutOfTheCamp(Node model)
    {
        // Half a second passes first, so that a component which switches itself on late is caught
        // too.
        game.Run(.5f);
        Assert.Equal("card_3d_trans", model.Parent!.Name);
        Assert.All(model.GetAllBelow<SolidModel>(), part => Assert.NotEqual(Camera.Main!.Node.Layer, part.Node.Layer));
        Assert.False(model.Need<PathAgent>().Enabled || model.Need<CharacterCapsule>().Enabled);
    }

    [Fact]
    public void The_large_item_page_raises_an_item_and_shows_the_lock_of_another()
    {
        (Data.playerItemS!.suipian, Data.player!.money) = (999, 99999);
        XBigPropUi.Open(null);
        game.Run(.2f);
        // The raise comes before a card is tapped, so it also shows that the page opens with i2
        // selected.
        Tap("card_lvup_btn", "ok_btn", "item_i1/btn");
        Assert.Equal((2, "2-2 unlocks this"), (Data.GetItem("i2")!.lv, TextOf("card_need_lock")));
    }
}
