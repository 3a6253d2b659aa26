/*
 * Feeds frame times to SceneSharpness and checks when it gives up smoothing and resolution and
 * when it takes them back. After runs a number of frames of chosen length and returns the state
 * that follows; calls within a test build on each other, so their order matters. Each test gets a
 * fresh instance of the class and so begins at full quality.
 */
using Convoy.Desktop;

namespace Convoy.Tests;

public sealed class SceneSharpnessTests : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly SceneSharpness sharpness;

    public SceneSharpnessTests()
    {
        // The name has to be set before SceneSharpness is created; llvmpipe is Mesa's renderer in
        // software.
        Device.GraphicsName = "llvmpipe";
        sharpness = new SceneSharpness();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Late_frames_cost_the_smoothing_first_and_pixels_then_and_good_frames_bring_both_back()
    {
        // One late frame in three costs nothing. After that, 1.8 seconds of late frames take the
        // smoothing, and 9 more take a quarter of the width: 540 * .75 = 405.
        Assert.Equal((540, true), After(300, i => i % 3 == 0 ? .05f : .016f));
        Assert.Equal((540, false), After(60, _ => .03f));
        Assert.Equal((405, false), After(300, _ => .03f));
        Assert.Equal((405, false), After(600, _ => .016f));
        Assert.Equal((540, true), After(6000, _ => .016f));
    }

    [Fact]
    public void Busy_moments_far_apart_do_not_make_the_recovery_ever_slower()
    {
        for (int moment = 0; moment < 4; moment++)
        {
            Assert.Equal((540, false), After(60, _ => .03f));
            // 1260 frames of .016 are about 20 seconds. That must suffice in each of the four
            // rounds, so the wait may not grow with earlier setbacks.
            Assert.Equal((540, true), After(1260, _ => .016f));
            After(1200, _ => .016f);
        }
    }

    [Fact]
    public void Frames_without_the_focus_do_not_count()
    {
        Device.NotifyFocus(false);
        Assert.Equal((540, true), After(300, _ => .03f));
    }

    /// <summary>
    /// The finest width is the smaller one of level and window. The coarsest is three quarters of
    /// it, yet not below 400, unless the finest itself is smaller: 450 gives 400 instead of 337,
    /// and 360 stays 360.
    /// </summary>
    [Theory]
    [InlineData(1080, 540, 540, 405)]
    [InlineData(540, 540, 540, 405)]
    [InlineData(720, 1080, 720, 540)]
    [InlineData(540, 450, 450, 400)]
    [InlineData(540, 360, 360, 360)]
    public void The_level_limits_the_width_in_pixels(int level, int window, int finest, int coarsest)
    {
        Screen.RenderWidth = level;
        Assert.Equal(finest, sharpness.WidthFor(window));
        After(300, _ => .03f);
        Assert.Equal(coarsest, sharpness.WidthFor(window));
    }

    (int Width, bool Smooth) After(int frames, Func<int, float> seconds)
    {
        for (int i = 0; i < frames; i++)
        {
            game.Step(seconds(i));
            sharpness.Watch();
        }
        return (sharpness.WidthFor(540), sharpness.SmoothsEdges);
    }
}
