/*
 * Builds a black strip with a text label along the bottom edge when the component is added; Open
 * creates its node and Close destroys it.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A banner along the lower edge.</summary>
public sealed class XAdUiBottomDemo : Component
{
    const float k_screen_width = 1080;
    const float hight = 180;
    const int k_order = 100;

    public static XAdUiBottomDemo Open() => new Node("XAdUiBottomDemo").Add<XAdUiBottomDemo>();

    /// <summary>
    /// Ends this instance for good; the next banner needs a new Open.
    /// </summary>
    public void Close() => Node.Destroy();

    protected override void Awake()
    {
        AdScreen.Make(Node, k_order, new Vector2(k_screen_width), coversGame: false);
        var textTrans = AdScreen.Layer("bg", Node);
        textTrans.Add<XFitSafeArea>();
        var banner = AdScreen.Box("closeBtn", textTrans, AdScreen.Bottom, k_screen_width, hight);
        banner.Add<Image>().Colour = Colour.Black;
        AdScreen.Label(AdScreen.Layer("timer_text", banner), "广告条", "title", 50);
    }
}
