/*
 * Checks how a map file becomes a section and how buildings, cars and events behave when hardly
 * anything fights. Most tests first call StartQuietSection, then add the one unit they are about
 * and let time run, so that the counts in the battle's lists come from that unit alone. The
 * builder test instead parses a small map of its own and never adds it to the battle.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>What a section places, and what its buildings, vehicles and events do apart from fighting.</summary>
public sealed class FieldTests : CampaignTest
{
    /// <summary>A running section in which only the main base is left, and sends nobody.</summary>
    void StartQuietSection()
    {
        SamplePlayer.At(2, 1).Enter();
        SampleBattle.Start();
        XGameDebug.instance.is_car_no_move = true;
        // Without its AI the main base sends no soldiers, which would upset the exact counts in
        // the tests.
        Battle.baseBuild!.AI!.Destroy();
        // The list is copied because destroying units may change the battle's own lists during the
        // loop.
        foreach (var unit in Battle.badManS.Concat<XBaseObject>(Battle.buildS).Concat(Battle.eventObjS).ToList())
            if (unit != Battle.baseBuild) unit.SimDestroy();
        game.Run(1);
    }

    static XMapFile Map(params (string id, int x, int y, int rot)[] objects) => XMapFile.ParseMapFile("""{"id":"t","sizeX":25,"sizeY":120}|["""
        + string.Join(',', objects.Select(one =>
            $$"""{"obj_id":"{{one.id}}","grid_pos_x":{{one.x}},"grid_pos_y":{{one.y}},"rot":{{one.rot}},"level":1,"bing":"21"}""")) + "]")!;

    [Fact]
    public void The_builder_sorts_what_it_places_and_frees_no_cell_under_it()
    {
        var map = new XMapMgr();
        map.Init(Map(("3", 5, 10, 180), ("5", 20, 20, 270), ("201", 2, 30, 0), ("16", 9, 30, 0), ("301", 15, 30, 0), ("e1", 1, 40, 0), ("21", 3, 40, 0)),
            Battle.mn.beginTrans.Position, "prefabs/carpath/carpath_1", "new_xinchangjing", 10, .1f);
        // Only buildings land in buildS: "e1" goes to the events, while the rock "301" and the
        // soldier "21" appear in neither list.
        Assert.Equal(["3", "5", "201", "16"], map.buildS.Select(build => build.sdata.id));
        // The map gives each object level 1 and Init is handed 10, which makes 11.
        Assert.All(map.buildS, build => Assert.Equal(11, build.lv));
        Assert.IsType<XFangKongPaoObject>(map.buildS[3]);
        Assert.IsType<XEventLaoTou>(Assert.Single(map.eventObjS));
        Assert.Equal(4, map.colliderS.Count);                       // all but the mine, and the rock
        // The map has 3000 cells and the seven objects cover 29 of them, in the order in which
        // they are laid, so 2971 stay free.
        Assert.Equal(25 * 120 - (9 + 4 + 1 + 9 + 4 + 1 + 1), map.emptyPosS.Count);
        Assert.DoesNotContain(new Vector2(7, 109), map.emptyPosS);
        Assert.DoesNotContain(new Vector2(20, 98), map.emptyPosS);
        Assert.Contains(new Vector2(7, 112), map.emptyPosS);
        // Columns count like those of a spreadsheet: A is 1 and B is 2, so AB is 1 * 26 + 2 = 28.
        Assert.Equal((28, 3), XMapMgr.XlsToXy("AB3"));
    }

    [Fact]
    public void The_probe_lists_the_obstacles_on_the_road_in_order()
    {
        // The far obstacle is built first, so the expected order can't come from the order of
        // building. The object "201" on the road and the building at x = 4 beside it must not be
        // listed.
        var (far, near) = (Build("5", 12.5f, 90), Build("7", 12.5f, 70));
        Build("201", 12.5f, 80);
        Build("5", 4, 75);
        var probe = XPathColBuildsObject.Create("prefabs/cars/base_car", "prefabs/carpath/carpath_1", new Vector3(12.5f, 0, 48), Quaternion.Identity);
        game.Run(2);
        // The list stays null until the probe has finished its way, so a reader has to expect
        // null.
        Assert.Null(probe.CBS);
        game.Run(1.5f);
        Assert.Equal([near, far], probe.CBS);
    }

    static XBuildObject Build(string id, float x, float z)
    {
        var build = XBuildObject.Create(id, x, z, 180, 1, "21", false)!;
        Battle.AddBuildObject(build);
        return build;
    }

    [Fact]
    public void Three_soldiers_hold_the_sandbags_and_a_destroyed_building_leaves_its_ruin()
    {
        StartQuietSection();
        var bags = Build("6", 8, 90);
        game.Run(3);
        // The first man takes the middle at x = 8, the next stands one to the right and the third
        // one to the left.
        Assert.Equal([8, 9, 7], Battle.badManS.Select(man => MathF.Round(man.Node.Position.X, 1)));
        Assert.All(Battle.badManS, man => Assert.Equal(90, man.Node.Position.Z, .05f));
        Assert.Equal(2.25f, bags.myCollider.Bounds.Size.Y, .001f);

        // The ruin is fetched before the building dies, since it can't be looked up through a
        // destroyed one.
        var ruin = bags.Node.Find("rotate/dead")!;
        bags.SimDead();
        game.Run(3);
        Assert.True(bags == null && ruin != null && ruin.ActiveInTree);
        Assert.Single(Battle.buildS);
    }

    [Fact]
    public void With_thirty_enemies_on_the_field_only_uncounted_ones_still_come()
    {
        var barracks = Build("4", 8, 100);
        // Of 35 counted soldiers the last five are refused. The uncounted one still gets in, and
        // adding him twice lists him once: 30 + 1 = 31.
        for (int i = 0; i < 35; i++) Battle.AddFightObject(barracks.SpawnFightObj("21", 0, true));
        Assert.Equal(30, Battle.badManS.Count);
        var summoned = barracks.SpawnFightObj("21", 0, false);
        Battle.AddFightObject(summoned);
        Battle.AddFightObject(summoned);
        Assert.Equal(31, Battle.badManS.Count);
    }

    [Fact]
    public void Soldiers_leave_the_car_in_turn_and_wait_inside_while_nothing_fights()
    {
        StartQuietSection();
        Battle.OnCmdCreatePerson("21", 5, 0, true);
        game.Run(1);
        Assert.Equal(2, Battle.goodManS.Count);
        // Two of five are out when the battle is marked as over. The other three must wait, not
        // vanish, and follow once the mark is taken back.
        Battle.isOver = true;
        game.Run(4);
        Assert.Equal(2, Battle.goodManS.Count);
        Battle.isOver = false;
        game.Run(2);
        Assert.Equal(5, Battle.goodManS.Count);
        Assert.All(Battle.goodManS, man => Assert.Equal(XDataMgr.instance.GetBing("21")!.lv, man.lv));
    }

    [Fact]
    public void Only_counted_soldiers_free_a_place_be_it_on_the_field_or_in_the_wreck()
    {
        StartQuietSection();
        Hud.cur_go_bing_num = 3;
        Battle.OnCmdCreatePerson("21", 3, 0, true);
        // These three are not counted, so their deaths must not lower the number.
        Battle.OnCmdCreatePerson("21", 3, 1, false);
        game.Run(.3f);
        foreach (var man in Battle.goodManS.ToList()) man.SimDead();
        // One counted soldier was outside and died, so 3 becomes 2. The other two are still in the
        // car and free their places when it is destroyed, which gives 0; an order to the wreck
        // then brings nobody.
        Assert.Equal(2, Hud.cur_go_bing_num);
        Battle.baseCar!.SimDead();
        Battle.OnCmdCreatePerson("21", 1, 0, true);
        game.Run(2);
        Assert.Equal((0, 0), (Hud.cur_go_bing_num, Battle.goodManS.Count));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_old_man_s_gift_reaches_the_stock_and_its_light_goes_out(bool sectionEnds)
    {
        StartQuietSection();
        var man = XEventLaoTou.Create(10, 62)!;
        Battle.AddEventObject(man);
        game.Step();
        // The sum over all kinds is compared, so it does not matter which item the old man gives.
        int items = Hud.item_ids.Values.Sum();
        man.SimDead();
        game.Run(2.5f);
        Assert.NotNull(Node.FindActive("effects_diaoluo_A"));
        Assert.Empty(Battle.eventObjS);
        // In the second case the section ends while the gift is on its way, and it must arrive all
        // the same.
        Battle.isOver = sectionEnds;
        game.Run(6);
        Assert.Equal(items + 1, Hud.item_ids.Values.Sum());
        Assert.Null(Node.FindActive("effects_diaoluo_A"));
    }

    [Fact]
    public void An_air_drop_opens_once_and_only_after_it_has_landed()
    {
        StartQuietSection();
        var drop = XEventKongTou.Create(10, 62)!;
        // Kept apart from drop because the crate has to outlast it, as the last check shows.
        var crate = drop.Node.Child(0)!;
        game.Run(SectionPlan.Current.event_kongtou_time - 1);
        Assert.False(crate.Active);
        // This is 3.5 s after the planned time: the crate can be seen but is still falling, so the
        // tap must open nothing. One second later it has landed.
        game.Run(4.5f);
        Tap();
        Assert.True(crate.Active && XRouGeUi.self == null);
        game.Run(1);
        Tap();
        Assert.Single(Scenes.FindAll<XRouGeUi>());
        new AutoPlayer().PlayUntil(() => XRouGeUi.self == null);
        game.Run(3);
        Assert.True(drop == null && crate != null && Time.Scale == 1);

        void Tap()
        {
            // Worked out anew for each tap, because the drop moves between the two.
            var point = Camera.Main!.WorldToScreen(drop.myTargetV3);
            Hand.Press(new Vector2(point.X, point.Y));
            Hand.Release();
        }
    }
}
