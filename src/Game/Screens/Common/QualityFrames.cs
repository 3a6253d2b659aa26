namespace Convoy.Game;

/// <summary>The coloured frames that show the quality of a troop or a vehicle.</summary>
public static class QualityFrames
{
    static readonly string[] panels = ["worth_grey", "worth_blue", "worth_violet", "worth_gold"];

    /// <param name="quality">1 to 3; 0 gives the grey frame of what the player does not have yet.</param>
    public static void Show(Image frame, int quality) =>
        frame.Panel = Resources.Style.Panel(panels[Math.Clamp(quality, 0, panels.Length - 1)]);
}
