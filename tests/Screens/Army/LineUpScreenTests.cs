/*
 * Exercises the line-up screen: slots, the drawer of cards, the picture that flies into a slot,
 * long presses and the vehicle's place. Taps go through the screen, and the results are read from
 * the player's data and from the models in the camp, which have to agree.
 */
namespace Convoy.Tests;

public sealed class LineUpScreenTests : ArmyTest
{
    /// <summary>
    /// Writes the four slots as ids with "-" for an empty one, so "21 9 - -" is the rifleman and
    /// the medic.
    /// </summary>
    static string LineUp => string.Join(' ', Enumerable.Range(0, 4).Select(slot => Data.GetShangzhenBing(slot)?.sid ?? "-"));

    void OpenWithRecruits()
    {
        // Troop 8 is unlocked but not activated, which is why the drawer offers three cards and
        // not four.
        foreach (string id in new[] { medic, grenadier, "8" }) XBingController.actionUnlock(id);
        foreach (string id in new[] { medic, grenadier }) XBingController.actionActivate(id, isForce: true);
        ArmyPreviews.LineUp();
    }

    [Fact]
    public void A_slot_is_acted_on_only_while_the_drawer_is_open_and_the_camp_follows()
    {
        OpenWithRecruits();
        Tap("slot_0");
        Assert.Equal(["troop_21", "troop_9", "troop_10"], XZhenRongUi.self!.ui.all_item_trans.Children.Select(card => card.Name));
        // The steps build on each other, so their order matters. Once the drawer is closed, the
        // first tap on slot_0 merely opens it again and the second one removes the troop. A null
        // toast means that none is checked.
        foreach (var (tap, lineUp, toast) in new[]
        {
            ("slot_0", "21 - - -", "At least one troop must stay in the line-up"),
            ("slot_2", "21 - - -", "Clear 2-1 to unlock this slot"),
            ("troop_9", "21 9 - -", null),
            ("troop_10", "21 9 - -", "No free slot in the line-up"),
            ("items_back_btn", "21 9 - -", null),
            ("slot_0", "21 9 - -", null),
            ("slot_0", "- 9 - -", null),
            ("troop_10", "10 9 - -", null),
        })
        {
            Tap(tap);
            Assert.Equal(lineUp, LineUp);
            if (toast is not null) Assert.Equal(toast, Toast());
        }
        Assert.Equal([medic, grenadier], new[] { rifleman, medic, grenadier }.Where(id => XGame.instance!.GetSoldierForPose(id) != null));
        // The ids are sorted as strings, so "10" comes before "9".
        Assert.Equal([grenadier, medic], Scenes.FindAll<XFightModelObj>().Select(model => model.sid).Order());
        Tap("items_back_btn", "shangzhen_back_btn");
        Assert.True(Shows("star_btn"));
    }

    [Fact]
    public void A_troop_flies_into_its_slot_even_when_the_last_flight_was_cut_short()
    {
        OpenWithRecruits();
        Tap("slot_0");
        var picture = UiLocator.Find("slot_1").Need<ZhenRongBingZhongUi>().bingzhong_go;
        // Taken before the first flight. A flight that took its goal from wherever the previous
        // one was cut off would end beside this point.
        var home = picture.Position;
        // Puts troop 9 in, takes it out and puts troop 10 in, without a pause for the flights to
        // land.
        foreach (string card in new[] { "troop_9", "troop_9", "troop_10" }) game.Tap(card);
        Assert.True(picture.Position.Y < home.Y - 500);
        game.Run(.3f);
        Assert.Equal(home, picture.Position);
        Assert.False(picture.Need<Canvas>().OwnOrder);
    }

    [Theory]
    [InlineData("slot_0", "troop_21", .1f, 0, false, "tap")]
    [InlineData("slot_0", "troop_21", .1f, 11, false, "nothing")]
    [InlineData("slot_0", "troop_21", .6f, 0, false, "info")]
    [InlineData("slot_0", "troop_21", .6f, 0, true, "tap")]
    [InlineData("zaiju_item_go", "vehicle_24", .1f, 0, false, "tap")]
    [InlineData("zaiju_item_go", "vehicle_24", .6f, 11, false, "nothing")]
    [InlineData("zaiju_item_go", "vehicle_24", .6f, 0, false, "info")]
    [InlineData("zaiju_item_go", "vehicle_24", .6f, 0, true, "tap")]
    public void Cards_distinguish_a_tap_from_a_long_press(string slot, string card, float seconds, float moved, bool isInfoBanned, string result)
    {
        SamplePlayer.Middle.Enter();
        if (isInfoBanned) XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_ban_intro_desc, false);
        ArmyPreviews.LineUp();
        Tap(slot);
        var point = game.Press(card);
        game.Move(point with { X = point.X + moved });
        game.Run(seconds);
        game.Release();
        // Both flags are 1 at the start, so a sum below 2 means that the tapped troop or vehicle
        // has left. For "nothing", neither this nor the info panel may be true.
        bool isRemoved = Data.GetBing(rifleman)!.isShangZhen + Data.GetZaiju("24")!.isShangZhen < 2;
        Assert.Equal((result == "tap", result == "info"), (isRemoved, Shows("attr_info_go")));
    }

    [Fact]
    public void A_second_vehicle_gets_in_only_after_the_first_has_left()
    {
        SamplePlayer.Late.Enter();
        ArmyPreviews.LineUpVehicles();
        Tap("vehicle_25");
        Assert.Equal("24", Data.GetShangzhenZaiju(0)!.sid);
        Tap("zaiju_item_go", "vehicle_25");
        // The data and the car standing in the camp must both have changed to the new vehicle.
        Assert.Equal(("25", "25"), (Data.GetShangzhenZaiju(0)!.sid, XGame.instance!.secondCar!.sdata.id));
    }
}
