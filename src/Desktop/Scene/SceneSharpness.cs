namespace Convoy.Desktop;

/// <summary>
/// How finely the scene is drawn, as a share of the window's resolution. A graphics card draws it larger than it is
/// shown, which smooths every edge; where frames are late, the picture gets coarser step by step. What kept the machine busy
/// may have ended: after some good seconds it tries the finer picture again, less often after each time that it was too much.
/// </summary>
sealed class SceneSharpness
{
    const int watched = 60;
    const float lateSeconds = .02f;

    /// <summary>Coarser than this only by the settings: soldiers would lose their faces, and little time is won.</summary>
    const float coarsest = .5f;

    /// <summary>Good stretches of watched frames before a finer try. It doubles with each step down.</summary>
    const int firstPatience = 10;

    static readonly float[] onCard = [2, 1.5f, 1, .75f], inSoftware = [1, .75f];

    readonly float[] steps = Device.GraphicsName.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) ? inSoftware : onCard;
    int step, frames, late, good, patience = firstPatience;
    float asked;

    /// <summary>Asked for by the settings, as far as this machine keeps up.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>For a picture that may take its time.</summary>
    public static float Still => 2;

    public void Watch()
    {
        if (asked != Screen.RenderScale)
        {
            asked = Screen.RenderScale;
            step = frames = late = good = 0;
            patience = firstPatience;
        }
        frames++;
        if (Time.RealDelta > lateSeconds) late++;
        if (frames == watched) Judge();
        Share = Math.Max(asked * steps[step], Math.Min(asked, coarsest));
    }

    void Judge()
    {
        if (late > watched / 2)
        {
            good = 0;
            if (step < steps.Length - 1)
            {
                step++;
                patience *= 2;
            }
        }
        else if (step > 0 && late < watched / 10 && ++good >= patience)
        {
            step--;
            good = 0;
        }
        frames = late = 0;
    }
}
