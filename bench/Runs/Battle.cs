namespace Convoy.Bench;

/// <summary>The largest fight, for as long as a section can last, played through the HUD. The goals: 0.6 ms and 1 KB a step.</summary>
public sealed class Battle : IMeasuredRun
{
    readonly LargestFight fight = new();
    double drawn;

    /// <summary>The armies have met by then.</summary>
    public int WarmUp => 25 * Time.TargetFrameRate;

    public int Steps => (int)XShuZhi.k_game_max_timer * Time.TargetFrameRate;

    public void Prepare()
    {
        Device.Seed(1);
        Scenes.Load(XGameConsts.k_loading_scene);
        fight.Prepare();
    }

    /// <summary>A frame, and the questions that a window asks to draw it.</summary>
    public void Step()
    {
        fight.Act();
        World.Step(1f / Time.TargetFrameRate);
        foreach (var item in UiOrder.Items)
            if (item.Graphic is Text text) drawn += text.Glyphs.Length;
        for (int i = 0; i < SolidModel.Shown.Length; i++) drawn += SolidModel.Shown[i].Node.ToWorld.M41;
    }
}
