/*
 * Checks how the picture adapts to the device: the resolution to the speed of the frames, and the
 * layout to the shape of the screen and its safe area. The resolution tests run frames of a given
 * length and read the stored level and the width in use. The layout tests set a screen size or
 * safe area by hand, build the few nodes they need and compare positions after a short run.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class FittingTests
{
    /// <summary>
    /// Limited to 1080, so a larger render width reads as the finest level.
    /// </summary>
    static int RenderWidth => Math.Min(1080, Engine.Screen.RenderWidth);

    /// <summary>Frames of equal length, as long as the game is played.</summary>
    static int LevelAfter(TestGame game, float framesASecond, float seconds)
    {
        // The check has to be started before the frames run, as only frames after this call are
        // meant to be judged.
        XSetResolution.instance.StartCheck();
        for (float time = 0; time < seconds; time += 1 / framesASecond) game.Step(1 / framesASecond);
        return Prefs.GetInt("XSetResolution");
    }

    [Theory]
    [InlineData(60, 20, 0, 1080)]
    [InlineData(30, 4.3f, 1, 720)]
    [InlineData(15, 6.3f, 2, 540)]
    public void The_scene_gets_coarser_while_frames_come_late(float framesASecond, float seconds, int level, int width)
    {
        using var game = TestGame.Start();
        XSetResolution.InitSet1080();
        // Ten very slow frames, about five seconds in all, pass before the check starts. They must
        // not count, or the case with 60 frames a second would not end at level 0.
        for (int i = 0; i < 10; i++) game.Step(.51f * 60 / 61);
        Assert.Equal((level, width), (LevelAfter(game, framesASecond, seconds), RenderWidth));
    }

    /// <summary>
    /// A stored 2 starts as 1, which is 720 wide, and a stored 1 as 0. Level 0 has nothing finer
    /// above it, and -1 stands for nothing stored.
    /// </summary>
    [Theory]
    [InlineData(-1, 1080)]
    [InlineData(0, 1080)]
    [InlineData(1, 1080)]
    [InlineData(2, 720)]
    public void Each_start_tries_one_level_finer(int stored, int width)
    {
        using var game = TestGame.Start();
        if (stored >= 0) Prefs.Set("XSetResolution", stored);
        XSetResolution.InitSet1080();
        XSetResolution.instance.StartCheck();
        Assert.Equal(width, RenderWidth);
    }

    [Fact]
    public void Edge_widgets_move_to_the_edge_of_a_tall_screen_and_a_wide_screen_fits_by_height()
    {
        using var game = TestGame.Start();
        Engine.Screen.Size = new Vector2(1080, 2400);
        var scale = new Node("scale").Add<XUiScale>();
        var top = new Node("top", scale.Node);
        top.LocalPosition = new Vector3(0, 900, 0);
        scale.AddTop(top);
        var camera = new Node("camera").Add<Camera>();
        var canvas = new Node("canvas").Add<Canvas>();
        var scaler = canvas.Node.Add<CanvasScaler>();
        canvas.Node.Add<XUiAdaptForPad>();
        game.Run(.1f);
        // The screen is 480 higher than the usual 1920, and half of that goes to the top: 900 +
        // 240 = 1140.
        Assert.Equal((1140, 0), (top.LocalPosition.Y, scaler.Match));
        var ahead = camera.WorldToScreen(Vector3.UnitZ);
        // Heights count from the bottom: the middle is 1200, less a third of 2400, which gives
        // 400.
        Assert.Equal(400, ahead.Y, .1f);                            // a third of the screen below its middle
        // The way back must agree: a ray through that point leads straight ahead again.
        Assert.Equal(1, camera.ScreenRay(ahead.AsVector2()).Direction.Z, .0001f);
        // At 3 : 4 this screen is wider than 9 : 16, so the scaler switches from width to height.
        Engine.Screen.Size = new Vector2(1536, 2048);
        game.Step();
        Assert.Equal(1, scaler.Match);
    }

    [Fact]
    public void An_object_leaves_the_safe_area_only_at_the_top()
    {
        using var game = TestGame.Start();
        // Leaves a strip of 100 free at the top of a screen that is 1920 high.
        Engine.Screen.SafeArea = new UiBox(Vector2.Zero, new Vector2(1080, 1820));
        var root = new Node("screen");
        root.Add<Canvas>();
        var panel = new Node("panel", root);
        panel.Add<UiRect>().SizeDelta = default;
        var back = new Node("back", panel);
        back.Add<UiRect>().SizeDelta = default;
        back.Add<XFitSafeAreaAnti>();
        panel.Add<XFitSafeArea>();
        game.Run(.1f);
        Assert.Equal(1820, panel.Get<UiRect>()!.Height, .01f);
        // Middle plus half the height is the upper edge: the background reaches the full 1920,
        // while its parent stays within 1820.
        Assert.Equal(1920, back.Position.Y + back.Get<UiRect>()!.Height / 2, .01f);
    }
}
