namespace Convoy.Bench;

/// <summary>A fight without a window, played through the HUD.</summary>
/// <param name="seconds">For how long it is measured.</param>
public abstract class FightRun(IStagedFight fight, int seconds) : IMeasuredRun
{
    double drawn;

    /// <summary>The armies have met by then.</summary>
    public int WarmUp => 25 * Time.TargetFrameRate;

    public int Steps => seconds * Time.TargetFrameRate;

    public void Prepare()
    {
        Device.Seed(1);
        GameStart.Load();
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
