namespace Convoy.Desktop;

/// <summary>
/// Chooses the scene's resolution and edge smoothing. While most frames are late it steps down: first the smoothing goes, then
/// pixels. Whatever kept the machine busy may end, so after some good seconds it tries the finer step again, less often after
/// each failure.
/// </summary>
sealed class SceneSharpness
{
    const int watchedFrames = 60;
    const float lateSeconds = .02f;

    /// <summary>Pixels. Below this soldiers lose their faces, and little time is won.</summary>
    const int minWidth = 400;

    /// <summary>Good measuring periods needed before a higher quality is tried. It doubles with each step down.</summary>
    const int firstPatience = 10;

    /// <summary>A screenshot may take its time: it is drawn this many times as wide and scaled down.</summary>
    public const int ScreenshotScale = 2;

    static readonly (float Scale, bool Smooth)[] inSoftware = [(1, true), (1, false), (.75f, false)];
    static readonly (float Scale, bool Smooth)[] onCard = [(2, true), (1.5f, true), .. inSoftware];

    readonly (float Scale, bool Smooth)[] steps =
        Device.GraphicsName.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) ? inSoftware : onCard;

    int step, frames, late, good, patience = firstPatience;

    public bool SmoothsEdges => steps[step].Smooth;

    /// <summary>The width in pixels at which the scene is drawn for a view of that width.</summary>
    public int WidthFor(int viewWidth)
    {
        float scale = steps[step].Scale;
        float width = MathF.Min(viewWidth * scale, Screen.RenderWidth * MathF.Min(1, scale));
        return Math.Max((int)MathF.Ceiling(width), Math.Min(viewWidth, minWidth));
    }

    public void Watch()
    {
        if (!Device.HasFocus) return;
        frames++;
        if (Time.RealDelta > lateSeconds) late++;
        if (frames == watchedFrames) Judge();
    }

    void Judge()
    {
        if (late > watchedFrames / 2)
        {
            good = 0;
            if (step < steps.Length - 1)
            {
                step++;
                patience *= 2;
            }
        }
        else if (late < watchedFrames / 10 && ++good >= patience)
        {
            if (step > 0) step--;
            else patience = firstPatience;                  // the finest step holds, so the old failures no longer count
            good = 0;
        }
        frames = late = 0;
    }
}
