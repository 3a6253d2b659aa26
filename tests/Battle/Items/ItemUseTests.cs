/*
 * Drops items from the HUD onto an almost empty battlefield and checks strikes, smoke, focus
 * marks, paratroopers, tank shells and anti-aircraft guns. A test calls Start first, places
 * enemies with Dummy or guns with Gun, uses an item with Drop or AimItem, and lets time pass with
 * game.Run. Drop tells whether the item was accepted; AimItem leaves it held, so that the test can
 * act in mid-drag. Expected damage, times and numbers come from the item table through Level.
 */
using System.Numerics;
using static Convoy.Previews.Staging;

namespace Convoy.Tests;

/// <summary>Items are used as a player does it: with the pointer, through the HUD of a real battle.</summary>
public sealed class ItemUseTests : IDisposable
{
    const float x = 12.5f, z = 82;

    /// <summary>
    /// xUnit builds a new instance for each test and each row of data, so this starts a fresh game
    /// every time and Dispose ends it.
    /// </summary>
    readonly TestGame game = TestGame.Enter();

    static XGame Battle => XGame.instance!;

    public void Dispose() => game.Dispose();

    static void Start(string vehicle = "24")
    {
        SamplePlayer.Late.Enter();
        EmptyBattle(vehicle, chapter: 1);                           // neither perks nor free items there: the stock is the test's own
    }

    /// <summary>
    /// An enemy without AI stays where it is put. Its 100,000 health outlasts the strikes, so the
    /// damage can be read as an exact difference.
    /// </summary>
    static XFightObject Dummy(float atX = x, float atZ = z)
    {
        var dummy = Soldier("21", false, atX, atZ);
        dummy.DestroyAi();
        Hand.Wait(.02f);
        dummy.hp = dummy.totalHp = 100_000;
        return dummy;
    }

    /// <summary>
    /// Reads the row for the level the player's item has now, so expectations follow the sample
    /// player.
    /// </summary>
    static SItemlvTable Level(string id) => XStaticMgr.instance.GetSItemlvTable(id, XDataMgr.instance.GetItem(id)!.lv)!;

    /// <returns>Whether the item was spent.</returns>
    static bool Drop(string id, float atX = x, float atZ = z)
    {
        // An unchanged stock counts as spent because DropItem supplies the piece it uses: 0 rises
        // to 1 and falls back to 0. A refused item stays and leaves the stock one higher.
        int stock = Battle.Hud!.item_ids.Get(id, 0);
        DropItem(id, atX, atZ);
        return Battle.Hud.item_ids.Get(id, 0) == stock;
    }

    [Theory]
    [InlineData("i1", 2)]
    [InlineData("i2", 2.445f)]
    public void A_strike_lands_after_its_delay_unless_the_battle_is_over(string id, float delay)
    {
        Start();
        var enemy = Dummy();
        Assert.True(Drop(id));
        // The check 0.1 s before the impact pins the delay from below; the following second lets
        // the strike land exactly once.
        game.Run(delay - .1f);
        Assert.Equal(100_000, enemy.hp);
        game.Run(1);
        Assert.Equal(100_000 - Level(id).damage, enemy.hp);

        Drop(id);
        // The battle ends while the second strike is on its way, so the health must stay where the
        // first left it.
        Battle.isOver = true;
        game.Run(4);
        Assert.Equal(100_000 - Level(id).damage, enemy.hp);
    }

    [Fact]
    public void Smoke_lasts_its_time_and_leaves_nothing_behind()
    {
        Start();
        // The enemy stands 6 beside the mark, so this also tests the reach of the cloud.
        var enemy = Dummy(x + 6);
        Drop("i3");
        game.Run(Level("i3").item_time);
        Assert.True(enemy.IsAnyDebuff());
        game.Run(2);
        Assert.False(enemy.IsAnyDebuff());
        Assert.Null(Node.FindActive("smoke_cloud"));
    }

    [Theory]
    [InlineData("i4")]
    [InlineData("i5")]
    public void A_focus_item_needs_an_enemy_nearby_and_a_second_one_restarts_the_time(string id)
    {
        Start();
        XFightObject left = Dummy(x - 1), right = Dummy(x + 1);
        XBaseObject? Focus() => id == "i4" ? Battle.jiHuoObj : Battle.tuJiCarJiHuoObj;
        float seconds = Level(id).item_time;

        // The nearest enemy is 3.2 away, too far, so the item is kept. At x - .5 the left one is
        // .5 away and the right one 1.5, so the left is chosen.
        Assert.False(Drop(id, x + 4.2f));
        Assert.True(Drop(id, x - .5f));
        Assert.Same(left, Focus());
        game.Run(seconds - 1);
        Assert.Equal(id == "i5", left.hp < 100_000);                // far beyond the assault car's own range
        Assert.True(id == "i4" ? Drop(id, x + .5f) : XItemZaiJuJiHuo.Create(right.Node.Position, id));
        // Both runs together last longer than one item time, so a focus that still stands shows
        // that the second mark restarted the clock. It ends 0.1 s after its own full time.
        game.Run(seconds - 1);
        Assert.Same(right, Focus());
        game.Run(1.1f);
        Assert.Null(Focus());
    }

    [Fact]
    public void Paratroopers_land_near_the_mark_at_the_items_level_and_march_off()
    {
        Start();
        const float beside = x + 7;                                 // the main base, around which they would have to walk
        Drop("i6", beside, 72);
        game.Run(4);
        Assert.Empty(Battle.goodManS);
        // Nobody may be down after 4 s, and the whole squad must be within the next 3.1 s.
        Hand.WaitUntil(() => Battle.goodManS.Count == Level("i6").num, 3.1f);
        Assert.All(Battle.goodManS, soldier =>
        {
            Assert.Equal((Level("i6").lv, 0, Battle.cur_container), (soldier.lv, soldier.Node.Position.Y, soldier.Node.Parent));
            Assert.InRange(soldier.Node.Position.X, beside - 4, beside + 4);
        });
        for (int i = 0; i < Battle.goodManS.Count; i++)             // in single file, so that none has to walk around another
            Battle.goodManS[i].Node.Position = Battle.goodManS[i].Node.Position with { Z = 66 + 2 * i };
        float[] landedAtX = [.. Battle.goodManS.Select(soldier => soldier.Node.Position.X)];
        game.Run(6);
        // Marching may shift a soldier sideways by less than 1.5 from his landing place.
        Assert.Equal(landedAtX, Battle.goodManS.Select(soldier => soldier.Node.Position.X), (a, b) => MathF.Abs(a - b) < 1.5f);
        Assert.Empty(Scenes.FindAll<XKongJiangObject>());
        Assert.All(Battle.goodManS, soldier => Assert.True(soldier.Node.Position.Z > 79));
    }

    [Fact]
    public void The_tank_fires_one_shell_at_a_point_within_its_band()
    {
        Start("25");
        var tank = Battle.secondCar!;
        float tankZ = tank.Node.Position.Z;
        // 2.5 ahead of the tank is too near and 15.5 too far; 14 is accepted below.
        Assert.False(Drop("i7", atZ: tankZ + 2.5f));
        Assert.False(Drop("i7", atZ: tankZ + 15.5f));
        var enemy = Dummy(x + 4, tankZ + 14);
        Assert.True(Drop("i7", x + 4, tankZ + 14));
        game.Run(8);
        Assert.Equal(1, tank.shootCount);
        Assert.True(enemy.hp < 100_000 && Battle.tankJihuoObj == null);
    }

    [Theory]
    [InlineData("24", "i5")]
    [InlineData("25", "i7")]
    public void A_lost_vehicle_takes_its_item_along_even_while_that_is_aimed(string vehicle, string item)
    {
        Start(vehicle);
        var car = Battle.secondCar!;
        float aim = car.Node.Position.Z + 8;
        // The enemy gives the focus item a valid target. Without it, the release could be refused
        // for that reason and the test would prove nothing about the vehicle.
        Dummy(x, aim);
        AimItem(item, x, aim);
        int stock = Battle.Hud!.item_ids[item];
        car.SimDead();
        Hand.Release();
        // The count itself stays as it was; what disappears is the button.
        Assert.Equal(stock, Battle.Hud.item_ids.Get(item, 0));
        Assert.Null(Node.FindActive("item_" + item));
    }

    [Fact]
    public void The_marker_stays_on_the_field_and_pans_the_camera_at_the_edge_of_the_screen()
    {
        Start();
        float carZ = Battle.baseCar!.Node.Position.Z;
        AimItem("i6", x, carZ - 3);
        var marker = Assert.Single(Scenes.FindAll<XItemObject>()).Node;
        // The aim was 3 behind the vehicle, but the marker is held at least 4 ahead of it.
        Assert.Equal(carZ + 4, marker.Position.Z, .01f);

        var camera = Battle.mn.cameraControl;
        float from = camera.GetPos().Z;
        game.Move(new Vector2(540, 1800));
        game.Run(1);
        Assert.Equal(from + 10, camera.GetPos().Z, .5f);            // the game runs at half speed meanwhile
        game.Run(5);
        // Panning goes on for as long as the pointer stays at the edge, yet the marker stops at
        // 90, the far end of the field.
        Assert.Equal(90, marker.Position.Z);
        game.Release();
        Assert.True(marker == null && !camera.isBanMove);
    }

    [Fact]
    public void The_nearest_ready_gun_shoots_an_aircraft_down_and_then_cools_down()
    {
        Start();
        var enemy = Dummy();
        // The guns stand 12, 10 and 15.5 from the mark; the last is out of range.
        XFangKongPaoObject far = Gun(x - 12), near = Gun(x + 10), outOfReach = Gun(x, z + 15.5f);

        Assert.True(Drop("i1"));
        Assert.Equal((true, false), (far.isReady, near.isReady));
        // The near gun is still cooling down, so the far one has to bring down this second
        // aircraft. An item counts as spent even if its aircraft is shot down.
        Assert.True(Drop("i6"));
        game.Run(10);
        Assert.Equal((100_000, 0), (enemy.hp, Battle.goodManS.Count));

        // Both guns in range are now used up, so this strike gets through although the third gun
        // is ready.
        Drop("i1");
        game.Run(3);
        Assert.True(enemy.hp < 100_000 && outOfReach.isReady && !near.isReady);
        game.Run(5);
        Assert.True(near.isReady);
        Assert.Null(Node.FindActive("effects_fangkongpao_A"));      // the range ring shows only during a drag
        AimItem("i1", x, z);
        game.Run(.1f);
        Assert.NotNull(Node.FindActive("effects_fangkongpao_A"));
    }

    [Fact]
    public void A_gun_keeps_its_barrels_raised_idles_anywhere_and_takes_its_signs_with_it()
    {
        Start();
        XFangKongPaoObject gun = Gun(x), cornered = Gun(12, 4);
        // The targets lie on the ground, yet the barrels stay raised: 30 degrees at distance 14
        // and 60 at distance 1. The angle is measured from straight up, hence 90 - degrees.
        foreach (var (distance, degrees) in new[] { (14f, 30f), (1, 60) })
        {
            gun.SetFangKongTarget(new Vector3(x + distance, 0, z), isTarget: true);
            game.Run(2);
            Assert.Equal(90 - degrees, Angles.Between(gun.Node.Need<XFangKongPaoMono>().pao.Forward, Vector3.UnitY), .5f);
        }
        game.Run(2);                                                // the cornered gun finds no direction to idle in
        // Shooting at its own position gives the gun no direction to turn to. One gun then dies
        // and the other is destroyed directly, and both ways must remove their FangKongPaoUi.
        gun.StartFangKongShoot(gun.Node.Position);
        gun.SimDead();
        cornered.Node.Destroy();
        game.Run(4);
        Assert.Empty(Scenes.FindAll<FangKongPaoUi>());
    }

    static XFangKongPaoObject Gun(float atX, float atZ = z) => (XFangKongPaoObject)Building("16", atX, atZ);
}
