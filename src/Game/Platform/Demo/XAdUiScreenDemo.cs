/*
 * Shows a full-screen advert whose close button stays locked until a countdown in real time runs
 * out. Awake builds the screen with the button disabled, Update counts down and unlocks it, and
 * Close destroys the node and then runs the callback given to Open.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>An interstitial advert, which can be closed after a few seconds.</summary>
public sealed class XAdUiScreenDemo : Component
{
    const float k_screen_width = 1080;
    const int k_order = 20001;

    const string desc = "插屏广告";

    /// <summary>Seconds until it can be closed.</summary>
    float dt = 5;

    Button close_btn;
    Text timerText;
    Action? closeCb;

    /// <summary>
    /// The callback is assigned after the component exists, so Awake must not rely on it.
    /// </summary>
    public static void Open(Action? closeCb) => AdScreen.Open<XAdUiScreenDemo>().closeCb = closeCb;

    protected override void Awake()
    {
        AdScreen.Make(Node, k_order, new Vector2(k_screen_width), coversGame: true);
        AdScreen.Film("Panel", Node);
        var textTrans = AdScreen.Layer("bg", Node);
        textTrans.Add<XFitSafeArea>();
        AdScreen.Caption(textTrans, desc);
        var corner = AdScreen.Box("closeBtn", textTrans, AdScreen.TopRight, 150, 96, -30, -24);
        close_btn = AdScreen.Press(corner, "button_green", Close);
        close_btn.Interactable = false;
        timerText = AdScreen.Label(AdScreen.Layer("timer_text", corner), "", "head", 44);
    }

    protected override void Update()
    {
        // The button's own state marks the end of the countdown, so no separate flag is needed.
        if (close_btn.Interactable) return;
        dt -= Time.RealDelta;
        close_btn.Interactable = dt <= 0;
        // The cast drops the fraction: 4.9 seconds left count as 4, and the last second as 0 until
        // the X appears.
        timerText.Content = dt > 0 ? XTools.str00((int)dt, 2) : "X";
    }

    void Close()
    {
        Node.DestroyNow();                                          // its dispatcher must be gone before the callback runs
        closeCb?.Invoke();
    }
}
