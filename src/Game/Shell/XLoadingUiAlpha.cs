using System.Numerics;

namespace Convoy.Game;

/// <summary>A full-screen overlay that catches every touch.</summary>
public sealed class XLoadingUiAlpha : Component
{
    const int k_order = 1000;

    /// <summary>Opacity of the black background.</summary>
    public float alphaValue;

    public bool iszhuangQuan;
    public string flag = "";

    /// <param name="iszhuangQuan">Shows a turning ring.</param>
    public static XLoadingUiBase Open(float alphaValue, bool iszhuangQuan)
    {
        var overlay = new Node("XLoadingUiAlpha").Add<XLoadingUiAlpha>();
        overlay.alphaValue = alphaValue;
        overlay.iszhuangQuan = iszhuangQuan;
        return new XLoadingUiBase(overlay);
    }

    protected override void Awake()
    {
        Node.GetOrAdd<UiRect>();
        Node.GetOrAdd<Canvas>().Order = k_order;
        Node.Add<UiRaycaster>();
    }

    protected override void Start()
    {
        var background = new Node("bg", Node);
        var rect = background.Add<UiRect>();
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = Vector2.Zero;
        background.Add<Image>().Colour = Colour.Black.WithAlpha(alphaValue);
    }
}
