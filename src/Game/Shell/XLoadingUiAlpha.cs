/*
 * Covers the screen with a black image of a chosen opacity and, on request, a turning ring of
 * twelve dots. Open creates the node, fills in the fields and returns a wrapper around the
 * overlay. Awake sets up the canvas and raycaster, Start builds the picture from the fields, and
 * Update turns the ring if there is one.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A full-screen overlay that catches every touch.</summary>
public sealed class XLoadingUiAlpha : Component
{
    const int k_order = 1000;

    /// <summary>Degrees a second.</summary>
    const float speed = 100;

    /// <summary>Size of the first dot of the ring; each next one is 1 larger.</summary>
    const float scale = 21, circleScale = 30.6f;

    /// <summary>Opacity of the first dot, and what each next one has more.</summary>
    const float a = .08f;

    /// <summary>
    /// Clockwise from the top. Start makes later dots more opaque and Update turns the ring
    /// clockwise too, so the brightest dot leads.
    /// </summary>
    static readonly Vector2[] k_dots =
    [
        new(0, 92.3f), new(46.3f, 79.9f), new(81.191f, 44.881f), new(92.2f, 0), new(81.191f, -44.881f), new(46.3f, -79.9f),
        new(0, -92.3f), new(-46.3f, -79.9f), new(-81.191f, -44.881f), new(-90.7f, 0), new(-81.191f, 44.881f), new(-46.3f, 79.9f),
    ];

    static readonly PanelStyle k_dot = new() { Name = "dot", Radius = circleScale };

    /// <summary>Opacity of the black background.</summary>
    public float alphaValue;

    /// <summary>Shows a turning ring.</summary>
    public bool iszhuangQuan;

    public string flag = "";

    Node? circleBg;

    /// <summary>
    /// The fields must be set before Start, which reads them once; changing alphaValue or
    /// iszhuangQuan later does not alter the picture.
    /// </summary>
    public static XLoadingUiBase Open(float alphaValue, bool iszhuangQuan)
    {
        var overlay = new Node("XLoadingUiAlpha").Add<XLoadingUiAlpha>();
        overlay.alphaValue = alphaValue;
        overlay.iszhuangQuan = iszhuangQuan;
        return new XLoadingUiBase(overlay);
    }

    protected override void Awake()
    {
        Node.GetOrAdd<Canvas>().Order = k_order;
        Node.GetOrAdd<UiRaycaster>();
    }

    protected override void Start()
    {
        var background = new Node("bg", Node);
        var image = background.Add<Image>();
        image.Colour = Colour.Black.WithAlpha(alphaValue);
        (image.Rect.AnchorMin, image.Rect.AnchorMax, image.Rect.SizeDelta) = (Vector2.Zero, Vector2.One, Vector2.Zero);
        if (!iszhuangQuan) return;

        circleBg = new Node("loadBox", background);
        circleBg.Add<UiRect>();
        for (int i = 0; i < k_dots.Length; i++)
        {
            var dot = new Node("circle", circleBg).Add<Image>();
            dot.Panel = k_dot;
            dot.Colour = Colour.White.WithAlpha(a * (i + 1));
            dot.Rect.AnchoredPosition = k_dots[i];
            // Sizes run from 21 to 30 for the first ten dots; the last two would be 31 and 32 and
            // are held at 30.6.
            dot.Rect.SizeDelta = new Vector2(MathF.Min(circleScale, scale + i));
        }
    }

    protected override void Update()
    {
        // Real time keeps the ring turning while Time.Scale is 0. At 100 degrees a second a full
        // turn takes 3.6 seconds.
        if (circleBg != null) circleBg.LocalEuler = new Vector3(0, 0, circleBg.LocalEuler.Z - speed * Time.RealDelta);
    }
}
