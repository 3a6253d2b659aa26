namespace Convoy.Desktop;

/// <summary>
/// How finely the scene is drawn, as a share of the window's resolution. A graphics card draws it larger than it is
/// shown, which smooths every edge; where frames are late, the picture gets coarser step by step.
/// </summary>
sealed class SceneSharpness
{
    const int watched = 60;
    const float lateSeconds = .02f;

    static readonly float[] onCard = [2, 1.5f, 1, .75f], inSoftware = [1, .75f];

    readonly float[] steps = Device.GraphicsName.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) ? inSoftware : onCard;
    int step, frames, late;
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
            step = frames = late = 0;
        }
        frames++;
        if (Time.RealDelta > lateSeconds) late++;
        if (frames == watched)
        {
            if (late > watched / 2 && step < steps.Length - 1) step++;
            frames = late = 0;
        }
        Share = asked * steps[step];
    }
}
