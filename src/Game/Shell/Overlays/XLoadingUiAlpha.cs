/*
 * Builds the overlay entirely in code, without a template. Open creates the object, sets its
 * options and wraps it in an XLoadingUiBase, whose constructor registers it with XLoadingMgr and
 * so bans touch. Awake prepares the canvas, Start builds the background and, if wanted, the ring
 * of dots, and Update turns that ring. The caller must close the returned handle, since nothing
 * here ends the overlay by itself.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A full-screen overlay that catches every touch.</summary>
public sealed class XLoadingUiAlpha : Component
{
    const int k_order = 1000;
    const float k_screen_width = 1080;

    /// <summary>Degrees per second.</summary>
    const float speed = 100;

    /// <summary>Each dot of the ring is 1 larger than the one before, up to the largest size.</summary>
    const float scale = 20, circleScale = 30.6f;

    /// <summary>Opacity of the first dot, and the increase for each next one.</summary>
    const float a = .08f;

    static readonly Vector2[] k_dots =
    [
        new(0, 92.3f), new(46.3f, 79.9f), new(81.191f, 44.881f), new(92.2f, 0), new(81.191f, -44.881f), new(46.3f, -79.9f),
        new(0, -92.3f), new(-46.3f, -79.9f), new(-81.191f, -44.881f), new(-90.7f, 0), new(-46.3f, 79.9f), new(-81.191f, 44.881f),
    ];

    /// <summary>Opacity of the black background.</summary>
    public float alphaValue;

    /// <summary>Shows a spinner.</summary>
    public bool iszhuangQuan;

    public string flag = "";

    /// <summary>
    /// Stays null without a spinner, which leaves Update nothing to do.
    /// </summary>
    Node? circleBg;

    public static XLoadingUiBase Open(float alphaValue, bool iszhuangQuan)
    {
        var overlay = new Node("XLoadingUiAlpha").Add<XLoadingUiAlpha>();
        // The options must be set before Start runs, as it reads them only once.
        overlay.alphaValue = alphaValue;
        overlay.iszhuangQuan = iszhuangQuan;
        return new XLoadingUiBase(overlay);
    }

    protected override void Awake()
    {
        Node.GetOrAdd<Canvas>().Order = k_order;
        Node.GetOrAdd<UiRaycaster>();
        var scaler = Node.GetOrAdd<CanvasScaler>();
        scaler.Reference = new Vector2(k_screen_width);
        // Matches the shorter side, so that it measures 1080 units in both orientations.
        scaler.Match = Screen.Width > Screen.Height ? 1 : 0;
    }

    protected override void Start()
    {
        var background = new Node("bg", Node);
        var image = background.Add<Image>();
        image.Colour = Colour.Black.WithAlpha(alphaValue);
        // The screen's size in canvas units: 1440 x 2560 pixels give 1080 x 1920.
        image.Rect.SizeDelta = Screen.Size * k_screen_width / MathF.Min(Screen.Width, Screen.Height);
        background.Add<XFitSafeAreaAnti>();
        if (!iszhuangQuan) return;

        circleBg = new Node("loadBox", background);
        circleBg.Add<UiRect>().SizeDelta = new Vector2(300);
        for (int i = 0; i < k_dots.Length; i++)
        {
            var dot = new Node("circle", circleBg).Add<XCircleImage>();
            // With 12 dots the opacity climbs from .08 to .96.
            dot.Colour = Colour.White.WithAlpha(a * (i + 1));
            dot.Rect.AnchoredPosition = k_dots[i];
            // Sizes run from 21 to 30 for the first ten dots; the last two would be 31 and 32 and
            // are held at 30.6.
            dot.Rect.SizeDelta = new Vector2(MathF.Min(circleScale, scale + i + 1));
        }
    }

    protected override void Update()
    {
        // Real time keeps the ring turning in a pause; one turn takes 3.6 seconds.
        if (circleBg != null) circleBg.LocalEuler = new Vector3(0, 0, circleBg.LocalEuler.Z - speed * Time.RealDelta);
    }
}
