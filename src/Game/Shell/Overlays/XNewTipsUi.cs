using System.Numerics;

namespace Convoy.Game;

/// <summary>A toast: a short message that rises and fades by itself, also in a pause and across a scene load.</summary>
public sealed class XNewTipsUi : Component
{
    const float k_y = 360, k_y_up = 450;

    /// <summary>Multiplies the heights on a landscape screen.</summary>
    const float k_wide = 1080f / 1920;

    /// <summary>Fraction of the screen's width that a long line may take.</summary>
    const float k_widest = .95f;

    const float k_fade_part = .25f, k_last_moment = .02f;
    const string k_margin = "     ";

    NewTipsUi ui;
    string tips_str = "";

    /// <param name="back_cb">Never runs.</param>
    public static void Tip(string tips_str, Action? back_cb = null)
    {
        var toast = XTools.Clone("XUIs/newtips_ui");
        if (toast == null)
        {
            Log.Error("no toast can show: " + tips_str);
            return;
        }
        toast.Persist();                                            // at once: the scene may end in this frame
        toast.Add<XNewTipsUi>().tips_str = tips_str;
    }

    protected override void Start()
    {
        ui = Node.Need<NewTipsUi>();
        string text = string.Join("\n", tips_str.Split('\n').Select(line => k_margin + line + k_margin));
        ui.tips_text.Content = text;
        ui.show_tips_text.Content = text;
        float fit = k_widest * Screen.Width / ui.tips_img_rect.Width;
        if (fit < 1) ui.tips_img.Node.LocalScale = new Vector3(fit);

        float time = XGameConsts.tips_show_dt, factor = Screen.Width < Screen.Height ? 1 : k_wide;
        ui.tips_go.LocalPosition = new Vector3(0, k_y * factor, 0);
        Tween.MoveLocal(ui.tips_go, new Vector3(0, k_y_up * factor, 0), time).With(Ease.InSine).OnRealTime()
            .OnDone(() => XInstance.StartInvokeAfter(Node.Destroy, k_last_moment, true));
        Tween.Alpha(ui.cg, 0, time * k_fade_part).After(time * (1 - k_fade_part)).OnRealTime();
    }
}
