namespace Convoy.Game;

/// <summary>How the screens of the zombie mode write how far somebody got.</summary>
public static class ZombieScore
{
    /// <summary>Whether the score is a time rather than a stage.</summary>
    public static bool IsEndless(int stage) => stage > XGameZombie.k_last_numbered_stage;

    /// <summary>The endless stage has no number of its own.</summary>
    public static string Stage(int stage) => $"{Math.Min(stage, XGameZombie.k_last_numbered_stage)}";

    /// <summary>"00h12m05s".</summary>
    public static string Time(float seconds) => XTime.SecFormatBig((int)seconds, "h", "m", "s", ishour: true);
}
