/*
 * Checks the battle camera, the flat map's camera, the shakes and the width adapters by letting
 * short stretches of game time pass and comparing positions. Battlefield loads the real battle
 * scene and returns the control of its main camera; the flat cameras are built on bare nodes. Drag
 * makes one whole gesture, from press to release, with the offset given in screen units.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>The cameras of the battle and of flat maps, and the shakes.</summary>
public sealed class BattleCameraTests : IDisposable
{
    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    XCameraControl Battlefield()
    {
        Scenes.Load("new_xinchangjing");
        game.Run(.2f);
        new Node("events").Add<UiDispatcher>();
        return Camera.Main!.Node.Need<XCameraControl>();
    }

    void Drag(float x, float y)
    {
        Hand.Press(new Vector2(500, 1000));
        game.Move(new Vector2(500 + x, 1000 + y));
        Hand.Release();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void A_flight_ends_at_the_limit(float seconds)
    {
        var camera = Battlefield();
        // The goal of z 300 lies past max_posZ, so the flight has to stop there, also when it is
        // given no time.
        camera.MoveToPos(seconds, 12, 0, 300, 8);
        game.Run(1.5f);
        Assert.Equal(camera.max_posZ, camera.Node.Position.Z, 1.1f);
        Assert.Equal(17, camera.Node.Position.Y, .01f);
    }

    [Theory]
    [InlineData(1, false, 10.5)]
    [InlineData(.5, false, 11.5)]
    [InlineData(0, false, 12.5)]
    [InlineData(1, true, 12.5)]
    public void A_drag_pans_at_the_speed_of_the_game(float speed, bool banned, float x)
    {
        // The camera starts at x 12.5 and moves against the drag. At full speed 200 screen units
        // shift it by 2, at half speed by 1, and in a stopped game not at all.
        var camera = Battlefield();
        camera.isBanMove = banned;
        XUpdate.GameSpeed(speed);
        Drag(200, 0);
        Assert.Equal(x, camera.Node.Position.X, .01f);
    }

    [Fact]
    public void A_drag_that_a_ban_interrupted_is_not_continued_by_a_press_elsewhere()
    {
        var camera = Battlefield();
        var place = camera.Node.Position;
        // The release happens under the ban. If the camera kept the first point, lifting the ban
        // would make it jump by the 600 units to the second press.
        Hand.Press(new Vector2(200, 600));
        camera.isBanMove = true;
        Hand.Release();
        Hand.Press(new Vector2(800, 1400));
        camera.isBanMove = false;
        game.Step();
        Assert.Equal(place, camera.Node.Position);
    }

    [Theory]
    [InlineData(true, 56, true)]
    [InlineData(true, 0, false)]                                    // behind the camera
    [InlineData(false, 56, false)]
    public void A_shake_needs_the_setting_and_a_cause_in_view(bool setting, float z, bool shakes)
    {
        var holder = Battlefield().Node.Parent!;
        XSettingSave.SetShake(setting);
        bool over = false;
        XGameCameraShake.ShowPosShack(holder, Camera.Main, new Node("cause") { Position = new Vector3(12, 0, z) }, .5f, .7f, () => over = true);
        game.Run(.1f);
        Assert.Equal(shakes, holder.Position != Vector3.Zero);
        game.Run(.5f);
        // The holder is back at zero after the half second, and the callback comes only if there
        // was a shake.
        Assert.Equal((shakes, Vector3.Zero), (over, holder.Position));
    }

    [Fact]
    public void A_turning_shake_leaves_the_tilt()
    {
        var camera = Battlefield().Node;
        float tilt = camera.Euler.X;
        XGameCameraShake.ShowRotShack(camera, .3f, 5);
        game.Run(.1f);
        Assert.NotEqual(tilt, camera.Euler.X, .001f);
        game.Run(.4f);
        Assert.Equal(tilt, camera.Euler.X, .001f);
    }

    [Fact]
    public void The_flat_map_is_dragged_with_the_mouse_except_during_a_move()
    {
        var camera = new Node("camera") { Position = new Vector3(20, 0, -10) }.Add<XCameraControlTo2D>();
        // Ten screen units make one unit of the map, and the camera moves the opposite way.
        Drag(100, -300);
        Assert.Equal(new Vector3(10, 30, -10), camera.Node.Position);

        int arrivals = 0;
        camera.MoveToPos(99, 5, 50, () => arrivals++, 1);
        // While the first move runs, a second one and a drag are both ignored: the callback that
        // adds 10 is not called, and the first move ends at x 25 although 99 was asked for.
        camera.MoveToPos(0, 0, 0, () => arrivals += 10, 1);
        Drag(100, 0);
        game.Run(1);
        Assert.Equal((1, new Vector3(25, 5, -10)), (arrivals, camera.Node.Position));
    }

    [Theory]
    [InlineData(1080, 960, 10)]
    [InlineData(0, 960, 5)]
    [InlineData(1080, 0, 5)]
    public void A_flat_camera_keeps_its_width_unless_the_standard_size_is_unset(float width, float height, float size)
    {
        // Without a standard width or height the size stays at 5; with 1080 by 960 it becomes 10.
        var camera = new Node("camera").Add<Camera>();
        camera.Orthographic = true;
        var adapter = camera.Node.Add<XOrthogonalCamAdapt>();
        (adapter.standard_width, adapter.standard_height) = (width, height);
        // These have no Camera on their node and only need to get through the run.
        new Node("no camera").Add<XOrthogonalCamAdaptOnUI3D>().Node.Add<CameraOSScalingBuyScreen>();
        game.Run(.1f);
        Assert.Equal(size, camera.OrthographicSize, .001f);
    }
}
