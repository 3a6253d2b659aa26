using Convoy.Desktop;

namespace Convoy.Tests;

public sealed class SceneSharpnessTests
{
    [Fact]
    public void The_scene_gets_coarser_while_most_frames_are_late_and_a_new_setting_starts_afresh()
    {
        using var game = TestGame.Start();
        Device.GraphicsName = "llvmpipe";
        Screen.RenderScale = 1;
        var sharpness = new SceneSharpness();
        float After(int frames, Func<int, float> seconds)
        {
            for (int i = 0; i < frames; i++)
            {
                game.Step(seconds(i));
                sharpness.Watch();
            }
            return sharpness.Share;
        }
        Assert.Equal(1, After(300, i => i % 3 == 0 ? .05f : .016f));
        Assert.True(After(60, _ => .03f) < 1);
        float lowest = After(300, _ => .03f);
        Assert.True(lowest >= .5f, "too coarse to play");
        Assert.Equal(lowest, After(600, _ => .016f));
        Assert.Equal(1, After(6000, _ => .016f));

        Screen.RenderScale = .67f;
        Assert.Equal(.67f, After(1, _ => .016f));

        Screen.RenderScale = .5f;
        Assert.Equal(.5f, After(300, _ => .03f));
    }
}
