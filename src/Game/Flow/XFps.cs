namespace Convoy.Game;

/// <summary>Measures the frame rate and shows it if the build's settings ask for it. At most one per scene.</summary>
public sealed class XFps : Component
{
    /// <summary>The counter of the current scene, or null.</summary>
    public static XFps? instance { get; private set; }

    public Text text;

    public int Fps => (int)Time.FrameRate;

    protected override void Awake() => instance = this;

    protected override void Update()
    {
        if (text.Node.Active) XTools.SetText(text, Fps.ToString());
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
