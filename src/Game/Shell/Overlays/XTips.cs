/*
 * Builds a toast in code: a canvas that outlives scene loads, with an XTipsView that draws the
 * text. Tweens on real time raise and fade the view, and the end of the rise takes the canvas off
 * the shared list and schedules the toast's destruction. Toasts may overlap, as each call moves
 * the older ones down one layer.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A plain toast that needs no template.</summary>
public static class XTips
{
    const float k_screen_width = 1080, k_screen_height = 1920;
    const int k_sort_order = 16959, k_font_size = 40;
    const float k_circle_r = 20, k_minWidth = 360, k_y = 360, k_y_up = 450, k_t = 1.33f, k_last_moment = .02f, k_fade_part = .25f;

    /// <summary>The toasts that are still rising. A new one is drawn above them.</summary>
    static readonly List<Canvas> c_s = [];

    public static void Tip(string str)
    {
        // With three toasts up, the orders are 16957, 16958 and 16959, the newest on top.
        foreach (var older in c_s) older.Order--;
        var toast = new Node("XTips");
        toast.Persist();
        var canvas = toast.Add<Canvas>();
        canvas.Order = k_sort_order;
        bool upright = Screen.Width < Screen.Height;
        var scaler = toast.Add<CanvasScaler>();
        scaler.Reference = new Vector2(k_screen_width);
        scaler.Match = upright ? 0 : 1;
        c_s.Add(canvas);

        var view = new Node("XTipsView", toast).Add<XTipsView>();
        (view.str, view.fontSize, view.circle_r, view.minWidth) = (str, k_font_size, k_circle_r, k_minWidth);
        // Landscape shrinks the heights by .5625, so the toast rises from 202.5 to about 253
        // instead of from 360 to 450.
        float factor = upright ? 1 : k_screen_width / k_screen_height;
        view.Node.LocalPosition = new Vector3(0, k_y * factor, 0);
        view.Node.LocalScale = new Vector3(0, 1, 1);                // until it knows the width of its text
        XInstance.StartInvokeAfter(() => view.Node.LocalScale = Vector3.One, k_last_moment, true);

        Tween.MoveLocal(view.Node, new Vector3(0, k_y_up * factor, 0), k_t).With(Ease.InSine).OnRealTime().OnDone(() =>
        {
            // Must come before the destruction, or the next Tip would change the order of a
            // destroyed canvas.
            c_s.Remove(canvas);
            XInstance.StartInvokeAfter(toast.Destroy, k_last_moment, true);
        });
        // The fade waits about 1 second and takes the last third of a second, so it ends together
        // with the rise.
        Tween.Value(view, () => view.alpha, alpha => view.alpha = alpha, 0, k_t * k_fade_part).After(k_t * (1 - k_fade_part)).OnRealTime();
    }
}
