namespace Convoy.Game;

/// <summary>Scales a flat camera by how far the screen differs from the one for which the camera was built.</summary>
public abstract class OrthogonalAdapter : Component
{
    public float standard_width;

    XOrthogonalCam oc;
    bool orthographic;
    float last_ratio = 1;

    /// <summary>1 on the standard screen. Not finite, or not above 0, while the standard size is unset.</summary>
    protected abstract float Ratio { get; }

    protected override void Awake()
    {
        orthographic = Node.Get<Camera>() is { Orthographic: true };
        oc = Node.GetOrAdd<XOrthogonalCam>();
    }

    protected override void Update()
    {
        float ratio = Ratio;
        if (!orthographic || !float.IsFinite(ratio) || ratio <= 0 || ratio == last_ratio) return;
        last_ratio = ratio;
        oc.SetAdaptPer(ratio);
    }

    public float GetOrthoSize(float offset) => oc.org_size + offset;
}
