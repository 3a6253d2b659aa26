using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The transition between two scenes. It blocks all touch until its opener closes it, and runs on real time, so it plays during a
/// pause.
/// </summary>
public sealed class XCutSceneUi : Component
{
    /// <summary>The transitions: fade in from black, iris onto a target, fade to black.</summary>
    public const int enter = 0, out_circle = 1, out_fade_black = 2;

    // Seconds, and sizes of the ring.
    const float enterani_dt = 1, enter_wait_dt = .1f, out_fade_black_dt = 1;
    const float out_bg_dt = .45f, out_bg_stop_dt = .3f, out_small_suanquan_dt = .3f, show_mask_dt = .1f;
    const float out_big_scale = .7f, out_small_scale = .36f;

    CutSceneUi ui;
    XLoadingUiBase? loading;
    int uitype;
    Node? target_trans;
    Action? cb;

    /// <param name="target_trans">What the ring closes in on.</param>
    /// <param name="cb">Runs when the change is complete.</param>
    public static XCutSceneUi Open(int uitype, Node? target_trans, Action? cb)
    {
        var screen = XTools.Clone(XGameConsts.k_cutscene_ui)!.Add<XCutSceneUi>();
        (screen.uitype, screen.target_trans, screen.cb) = (uitype, target_trans, cb);
        return screen;
    }

    /// <summary>Runs the completion callback again.</summary>
    public void Back() => cb?.Invoke();

    public void Close()
    {
        loading?.Close();
        Node.Destroy();
    }

    protected override void Awake()
    {
        loading = XLoadingUiAlpha.Open(0, false);
        loading.flag = nameof(XCutSceneUi);
        ui = Node.Need<CutSceneUi>();
    }

    protected override void Start()
    {
        Node.Persist();
        ui.out_circle_bg.Active = uitype == out_circle;
        ui.out_fade_black_bg.Active = uitype != out_circle;
        if (uitype == enter) Tween.Alpha(ui.enter_img, 0, enterani_dt).After(enter_wait_dt).With(Ease.Linear).OnRealTime().OnDone(cb);
        else if (uitype == out_fade_black)
        {
            SetAlpha(ui.out_fade_black_img, 0);
            Tween.Alpha(ui.out_fade_black_img, 1, out_fade_black_dt).With(Ease.Linear).OnRealTime().OnDone(cb);
        }
        else CloseIn();
    }

    protected override void OnDestroy() => loading?.Close();

    void CloseIn()
    {
        if (target_trans != null) ui.circle_img.Rect.AnchoredPosition = XTools.Get3DToUIPos(target_trans.Position);
        SetAlpha(ui.out_circle_img, 0);
        SetAlpha(ui.circle_mask, 0);
        var ring = ui.circle_img.Node;
        float closing = out_bg_dt + out_bg_stop_dt;
        Tween.Alpha(ui.out_circle_img, 1, out_bg_dt).OnRealTime();
        Tween.Scale(ring, new Vector3(out_big_scale), out_bg_dt).OnRealTime();
        Tween.Scale(ring, new Vector3(out_small_scale), out_small_suanquan_dt).After(closing).OnRealTime();
        Tween.Alpha(ui.circle_mask, 1, out_small_suanquan_dt - show_mask_dt).After(closing + show_mask_dt).OnRealTime().OnDone(cb);
    }

    static void SetAlpha(Image image, float alpha) => image.Colour = image.Colour.WithAlpha(alpha);
}
