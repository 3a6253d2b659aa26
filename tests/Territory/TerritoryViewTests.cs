/*
 * Plays the territory map through its screen: taps, drags and adverts go in, and visible objects,
 * the camera and the records are checked. Tests that need the map shown start it with
 * TerritoryVisit.Begin, or with a TerritoryPreviews scene that already holds marches, bases or
 * arrivals. After a direct change to the camera a test runs a frame before it taps, while Skip
 * passes the long waits. Time limits are compared with XTime.TimeStampMs, since taps and adverts
 * use up time themselves.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class TerritoryViewTests : TerritoryMapTest
{
    [Fact]
    public void The_map_takes_the_camera_only_while_it_is_shown()
    {
        var battleCamera = Camera.Main!;
        Assert.Equal((false, 0, 0), (Map.mn.Node.Active, Record.countries.Count, FlatShape.Shown.Length));
        TerritoryVisit.Begin();
        // Both positions are kept, because the drag has to move the map's camera and leave that of
        // the battle where it was.
        var (battlePosition, mapPosition) = (battleCamera.Node.Position, Map.mn.camera_4x.Node.Position);
        var label = View.RegionViewMsgS["012"];
        var before = label.Node.Position;
        game.Drag("012/btn", 100, -200);
        Assert.Equal(Map.mn.camera_4x, Camera.Main);
        Assert.InRange(Vector3.Distance(before + new Vector3(100, -200, 0), label.Node.Position), 0, 3);      // the land follows the pointer
        Assert.False(label.country_ui.Active);
        Assert.NotEqual(mapPosition, Map.mn.camera_4x.Node.Position);
        Tap("tabs/store");
        Assert.Equal((battleCamera, battlePosition, 0), (Camera.Main, battleCamera.Node.Position, FlatShape.Shown.Length));
    }

    [Fact]
    public void Each_piece_of_a_country_has_an_outline_and_so_has_a_hole_in_it()
    {
        TerritoryVisit.Begin();
        foreach (string region in new[] { "005", "006", "008", "009", "010", "012", "013" }) View.SetRegionOwner(region, "0", true);
        // Outlines sorts by piece and then by number of points, so the expected pairs don't depend
        // on the order of drawing.
        Assert.Equal([(1, 38), (2, 14)], Outlines());               // seven regions around 009, and the main city
        View.SetRegionOwner("009", "Unoccupied", true);
        // The hole adds a line of 12 points that carries the number of the piece around it, 1, and
        // the outer line keeps its 38 points.
        Assert.Equal([(1, 12), (1, 38), (2, 14)], Outlines());

        var thin = View.DrawLineParent.Children.Where(line => line.Name.StartsWith("l_nowoner_")).ToList();
        // The parts of a name are sorted before they are compared, so "l_nowoner_a_b" and
        // "l_nowoner_b_a" count as the same border, and a border drawn from both of its sides
        // fails the test.
        Assert.Distinct(thin.Select(line => string.Join(' ', line.Name.Split('_').Order())));

        // The piece is read from the last character of the line's name, which works for piece
        // numbers of one digit.
        static IEnumerable<(int Piece, int Points)> Outlines() => View.DrawLineParent.Children
            .Where(line => line.Name.StartsWith($"r_{Player.name}_"))
            .Select(line => (line.Name[^1] - '0', line.Need<LineRenderer>().Points.Count)).Order();
    }

    [Fact]
    public void Labels_open_a_pop_up_only_for_a_target_that_can_be_marched_on()
    {
        TerritoryPreviews.TerritoryMap();
        foreach (string region in new[] { "019", "015", "014" })    // the player's own, one that he marches on, a main city
        {
            View.ClickCountryMsg(region);
            Assert.False(IsVisible("country_ui"), region);
        }
        Tap("013/btn", "target");
        Assert.Equal((true, "12"), (IsVisible("country_ui"), View.RegionViewMsgS["013"].country_bing_text.Content));
        Tap("019/btn");
        Assert.False(IsVisible("country_ui"));

        // The march on 016 takes the last free queue, as the preview already has one under way.
        // The same button for 013 must then open no deployment window.
        Tap("016/btn", "country_ui_btn", "okBtn", "013/btn", "country_ui_btn");
        Assert.True(XX4XDeployUi.self == null, "both queues are busy");
    }

    [Fact]
    public void A_pop_up_at_the_edge_stays_on_the_screen_and_points_at_its_label()
    {
        TerritoryVisit.Begin();
        Tap("015/btn");
        var label = View.RegionViewMsgS["015"];
        // Being more than 20 units to the right of its label shows that the pop-up was pushed in
        // from the left edge. The pointer must stay at the label's own X, compared in whole units.
        Assert.True(label.country_ui.Position.X > label.Node.Position.X + 20, "the pop-up was moved inwards");
        Assert.Equal((true, MathF.Round(label.Node.Position.X)), (label.pointer.Active, MathF.Round(label.pointer.Position.X)));

        Map.mn.camera_4x.Node.Position += new Vector3(7, 0, 0);     // the label is just visible, and the pop-up far beside it
        game.Run(.1f);
        Tap("country_ui_btn");
        Assert.NotNull(XX4XDeployUi.self);
    }

    [Fact]
    public void A_battle_pauses_the_marches_also_during_a_frame_that_the_window_cut_short()
    {
        // The clock advances by 60 s while the frame counts for .1 s. The time left stays equal
        // only if the arrival is put off by the full 60,000 ms; a shift by the frame's length
        // would leave the march 59.9 s ahead.
        TerritoryPreviews.TerritoryMap();
        var march = Record.Player!.marches[0];
        long leftMs = march.arriveTimeMs - XTime.TimeStampMs;
        X4XController.actionDoPvePlayer("016", new() { ["8"] = 5 });
        World.Step(.1f, clockSeconds: 60);
        Assert.Equal(leftMs, march.arriveTimeMs - XTime.TimeStampMs);
    }

    [Fact]
    public void A_battle_ends_on_the_battle_tab_while_the_barracks_tab_is_locked()
    {
        // With this tab locked, the end of the battle has to lead to another one, and the main
        // screen must exist after the three seconds.
        XTurnOn.instance.TurnOff(XGameConsts.k_turn_on_junying, false);
        X4XController.actionDoPvePlayer("016", new() { ["8"] = 5 });
        Map.DoPveOver("016", false);
        game.Run(3);
        Assert.Equal((true, 5), (XMainStartUi.instance != null, Record.freebings["8"]));
    }

    [Fact]
    public void A_march_shows_its_progress_and_an_advert_halves_the_rest()
    {
        TerritoryPreviews.TerritoryMap();
        var march = Record.Player!.marches[0];
        var line = View.MarchViewS[march.ID];
        // A quarter of the duration is left, so the marker must stand at three quarters of the
        // way.
        march.arriveTimeMs = XTime.TimeStampMs + march.DurationMs / 4;
        View.UpdateMarchView();
        Assert.Equal(.75f, Progress(), .001f);

        march.arriveTimeMs = XTime.TimeStampMs + 1000_000;
        Tap("speed_up_btn", "to_speedup_btn");
        WatchAdvert();
        // Half of 1000 s is 500 s; the range lies a little lower because the clock runs on during
        // the taps and the advert.
        Assert.InRange(march.arriveTimeMs - XTime.TimeStampMs, 480_000, 495_000);
        // Less than 500 s were left, so the arrival time has passed. The marker still stops at .95
        // of the way and does not reach the target.
        Skip(500);
        Assert.Equal(.95f, Progress(), .001f);

        // The share is measured on the screen objects: the distance from the start of the line to
        // the marker, divided by the distance from there to the end of the part not yet covered.
        float Progress() =>
            Vector3.Distance(line.line.Points[0], line.show.Position) / Vector3.Distance(line.line.Points[0], line.line_no_pass.Points[1]);
    }

    [Fact]
    public void An_advert_adds_a_queue_until_it_expires()
    {
        TerritoryPreviews.TerritoryMap();
        game.Run(.5f);
        // A tap on a label elsewhere on the map closes the offer again without adding a queue.
        Tap("add_btn", "016/btn");
        Assert.False(IsVisible("to_add_btn"));
        Tap("add_btn", "to_add_btn");
        WatchAdvert();
        Assert.Equal((true, false), (IsVisible("queue_3"), IsVisible("add_queue")));
        // After 1800 s the temporary queues are gone, and the row that offers a new one is back.
        Skip(1800);
        Assert.Equal(["queue_1", "add_queue"], XX4xMainUi.instance!.ui.item_trans.Children.Select(row => row.Name));
    }

    [Fact]
    public void A_bubble_leads_to_its_target_and_survives_a_tap_during_another_move()
    {
        TerritoryPreviews.TerritoryMap();
        Map.mn.camera_4x.Node.Need<XCameraControlTo2D>().isBanLimit = true;
        Map.mn.camera_4x.Node.Position += new Vector3(0, 50, 0);
        game.Run(.1f);
        // Each tap lasts two frames of 1/60 s, so the second one comes while the camera is still
        // moving for the first. The 1.1 s afterwards let the movement end.
        game.Tap("bubble_home/go/btn");
        game.Tap("bubble_015/go/btn");
        game.Run(1.1f);
        Assert.Equal((true, true, false), (IsVisible("bubble_home"), IsVisible("bubble_015"), IsVisible("way")));
    }

    [Fact]
    public void A_weak_march_is_warned_and_missing_stamina_is_offered()
    {
        X4XController.actionAddFreeBing("8", 13);
        TerritoryVisit.Begin();
        // Adds the difference, positive or negative, that brings the stamina to 9, which is too
        // little for this march.
        XPlayerController.actionTiLi(9 - Player.tili.GetCur(), false);
        OrderedMap<string, int>? sent = null;
        XX4XDeployUi.Open(true, 13, 1000, troops => sent = troops, null);
        game.Run(.5f);
        // Six taps take the proposal from 13 down to 7, fewer than the 13 that are needed, which
        // brings up the warning.
        for (int i = 0; i < 6; i++) game.Tap("decBtn");
        Assert.Equal("7/13", XX4XDeployUi.self!.ui.people_num.Content);
        Tap("okBtn", "okBtn", "close");                             // march, march anyway, no advert
        // Declining the advert sends nothing, as the callback has not run, and leaves the window
        // open for the second attempt.
        Assert.Equal((true, null), (XX4XDeployUi.self.Node.Active, sent));
        Tap("okBtn", "okBtn", "get_ziyuan");
        WatchAdvert();
        Assert.Equal((7, 0), (sent?["8"], Player.tili.GetCur()));
    }

    [Fact]
    public void Base_screens_refuse_what_is_not_built_and_close_when_their_order_ends()
    {
        TerritoryPreviews.TerritoryMap();
        Assert.All([XBaseTrainUi.Open("3", null), XBaseLvUpUi.Open("3", null)], Assert.Null);
        Record.bases["3"].isactive = 0;
        bool isBuilt = false;
        // isBuilt changes in the callback alone, so it shows whether the order went through and
        // not just whether the window reacted.
        XBaseUnlockUi.Open("3", () => isBuilt = true, null);
        game.Run(.5f);
        Tap("confirm");
        Assert.False(isBuilt);

        TerritoryPreviews.BaseLevelUp();
        game.Run(.5f);
        Tap("confirm");
        Assert.Equal(4, Record.bases["1"].lv);

        TerritoryPreviews.BaseTraining();
        game.Run(.5f);
        Tap("sp_btn");
        WatchAdvert();
        Assert.InRange(X4XBasis.GetTrainCd("", "1") - XTime.TimeStamp, 240, 260);
        XBaseTrainUi.Open("1", null);
        TerritoryPreviews.BaseTreating();
        // Of the 240 to 260 s of training at least 110 are left after the first wait, so its
        // window is still there; the second wait brings the total to 260 s and ends the order.
        Skip(130);
        Assert.Equal((true, false, true), (IsVisible("troop_8"), IsVisible("troop_10"), XBaseTrainUi.self != null));
        Skip(130);
        Assert.Equal((false, false), (XBaseTreatUi.self != null, XBaseTrainUi.self != null));
    }

    [Fact]
    public void The_tutorial_starts_with_all_troops_at_home_and_full_stamina()
    {
        TerritoryPreviews.TerritoryArrivals();
        game.Run(.1f);
        // The switch is changed while the map is hidden, so that showing the map again is what
        // applies the tutorial's state.
        Map.Hide();
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_ban_4x_search_no_owner, false);
        Map.Show();
        game.Run(.1f);
        Assert.Equal((129, 1, 100), (Record.freebings.Total(), Record.queues.Count, Player.tili.GetCur()));
        Assert.Equal((0, 1), (View.ArriveViewS.Count, View.ArriveOutpostViewS.Count));
    }

    [Fact]
    public void A_skipped_battle_wins_the_region_without_leaving_the_map()
    {
        TerritoryPreviews.TerritoryArrivals();
        X4XController.gmSetSkipPve(true);
        game.Run(.5f);
        Tap("arrive_015/pop/btn");
        Assert.Equal((true, "0", "20"), (Map.IsOnline, View.RegionDataS["015"].owner, View.RegionViewMsgS["015"].bing_num.Content));
    }
}
