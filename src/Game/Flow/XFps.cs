namespace Convoy.Game;

/// <summary>Counts the frames a second, and shows them where the build wants it. A scene may hold one.</summary>
public sealed class XFps : Component
{
    /// <summary>The counter of the present scene, or null.</summary>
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
