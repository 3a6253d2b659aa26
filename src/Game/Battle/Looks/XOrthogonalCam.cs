namespace Convoy.Game;

/// <summary>Keeps the size of a flat camera at a wanted size times a factor for the screen's shape.</summary>
public sealed class XOrthogonalCam : Component
{
    Camera? cam;
    float cur_size, adapt_per = 1;
    Tween? iT;

    /// <summary>The size with which the camera was built.</summary>
    public float org_size { get; private set; }

    protected override void Awake()
    {
        cam = Node.Get<Camera>();
        if (cam != null) org_size = cur_size = cam.OrthographicSize;
    }

    protected override void Update() => UpdateSize();

    public void UpdateSize()
    {
        if (cam != null) cam.OrthographicSize = cur_size * adapt_per;
    }

    public void SetSize(float size)
    {
        DOKill();
        cur_size = size;
        UpdateSize();
    }

    public void SetAdaptPer(float factor)
    {
        adapt_per = factor;
        UpdateSize();
    }

    /// <param name="seconds">Real time.</param>
    public void DOOrthoSize(float size, float seconds, Action? cb)
    {
        DOKill();
        iT = Tween.Value(this, () => cur_size, value => cur_size = value, size, seconds).With(Ease.Linear).OnRealTime().OnDone(() =>
        {
            iT = null;
            cb?.Invoke();
        });
    }

    public void DOKill()
    {
        iT?.Kill();
        iT = null;
    }
}
