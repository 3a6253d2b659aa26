using System.Numerics;
using System.Text.RegularExpressions;

namespace Convoy.Game;

/// <summary>Shows a click step: a frame and a hand on the awaited widget, and a hint. It catches no input; XGuide filters that.</summary>
public sealed partial class XGuideUi : GameScreen<XGuideUi, GuideUi>
{
    /// <summary>Seconds of real time for which input stays blocked after the awaited click.</summary>
    const float k_close_block = .2f;

    /// <summary>Characters of a short hint, and the spaces around the copy of a longer one.</summary>
    const int k_short_text = 15, k_air = 10;

    SGuideClick sdata;
    bool isDebug;
    XLoadingUiBase? loading;
    Node? curTrans;
    float text_default_y;

    public static XGuideUi? instance => self;

    public static void Open(SGuideClick sdata, bool isDebug)
    {
        var screen = Create(XGameConsts.k_guide_ui_name);
        (screen.sdata, screen.isDebug) = (sdata, isDebug);
    }

    public static new void Close()
    {
        if (self == null) return;
        self.Node.DestroyNow();
        var overlay = XLoadingUiAlpha.Open(0, false);
        overlay.flag = "XGuideUi.Close";
        XInstance.StartInvokeAfter(overlay.Close, k_close_block, true);     // the click may have started a scene load
    }

    /// <summary>The middle of a widget, or a world object's position plus the offset, in UI units from the screen's centre.</summary>
    public static Vector2 MakePos(Node target, Vector3 offset = default)
    {
        if (target.Get<UiRect>() is not { } rect) return XTools.Get3DToUIPos(target.Position + offset);
        bool isOnCanvas = target.Parent != null && target.Parent.GetAbove<Canvas>() != null;
        var point = isOnCanvas ? rect.WorldRect().Middle : Vector2.Zero;
        return XUiScale.ToUiPoint(point - new Vector2((int)Screen.Width / 2, (int)Screen.Height / 2));
    }

    /// <summary>Zero for a world object.</summary>
    public static Vector2 MakeSize(Node target) => target.Get<UiRect>() is { } rect ? rect.CanvasRect() : Vector2.Zero;

    /// <summary>Finds the widget and writes the hint.</summary>
    public void Refresh()
    {
        InitFrame();
        InitBubble();
    }

    protected override void Awake()
    {
        base.Awake();
        loading = XLoadingUiAlpha.Open(0, false);
    }

    protected override void Start()
    {
        loading?.Close();
        text_default_y = ui.cat.LocalPosition.Y;
        Show(false);
    }

    protected override void LateUpdate()
    {
        if (ui.loading.Active)
        {
            if (XLoadingMgr.Instance.isAnyLoadingOn()) return;
            Show(true);
            Refresh();
        }
        if (curTrans == null) curTrans = XGuide.instance.getClickShowTrans(sdata.key);      // a list may rebuild its cards
        ui.click_container.Active = curTrans != null;
        if (curTrans != null) PlaceFrame(curTrans);
        PlaceBubble();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        loading?.Close();
    }

    void Show(bool isReady) => (ui.loading.Active, ui.total_container.Active, ui.click_container.Active) = (!isReady, isReady, isReady);

    void InitFrame()
    {
        curTrans = XGuide.instance.getClickShowTrans(sdata.key);
        if (curTrans == null) Log.Error($"Guide error : Click key \"{sdata.key}\" can not find trans.");
        else if (isDebug) ui.up.Colour = ui.down.Colour = ui.left.Colour = ui.right.Colour = Colour.FromBytes(255, 0, 0).WithAlpha(.5f);
    }

    void InitBubble()
    {
        ui.cat.Active = sdata.text != "";
        if (!ui.cat.Active) return;
        string hint = ui.content.Content = XLanguage.GetText(sdata.text), air = new(' ', k_air);
        if (hint.Length > k_short_text) ui.content_air.Content = air + Markup().Replace(hint, "") + air;
    }

    void PlaceFrame(Node target)
    {
        Place(ui.click_container, MakePos(target));
        var size = new Vector2(sdata.click_w, sdata.click_h);
        if (size == Vector2.Zero) size = MakeSize(target);
        var (w, h) = (size.X / 2, size.Y / 2);
        Place(ui.up.Node, new(0, h));
        Place(ui.down.Node, new(0, -h));
        Place(ui.left.Node, new(-w, 0));
        Place(ui.right.Node, new(w, 0));
        ui.left.Rect.SizeDelta = ui.left.Rect.SizeDelta with { Y = size.Y };
        ui.right.Rect.SizeDelta = ui.right.Rect.SizeDelta with { Y = size.Y };
        Place(ui.tl, new(-w, h));
        Place(ui.tr, new(w, h));
        Place(ui.bl, new(-w, -h));
        Place(ui.br, new(w, -h));
    }

    /// <summary>Towards the middle of the screen from the frame, unless the step gives an offset.</summary>
    void PlaceBubble()
    {
        float y = ui.click_container.LocalPosition.Y;
        float offset = sdata.text_offset != 0 ? sdata.text_offset : y > 0 ? -text_default_y : text_default_y;
        Place(ui.cat, new(0, y + offset));
    }

    static void Place(Node node, Vector2 point) => node.LocalPosition = new Vector3(point, 0);

    [GeneratedRegex("<[^>]*>?")]
    private static partial Regex Markup();
}
