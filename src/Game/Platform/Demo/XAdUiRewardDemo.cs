using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A rewarded advert: a video and a countdown. Once it has ended, closing it grants the reward; before that, the close button stops the
/// countdown and asks for confirmation. It runs on real time, as the game is paused.
/// </summary>
public sealed class XAdUiRewardDemo : Component
{
    const float k_screen_width = 1080, k_screen_height = 1920;
    const int k_order = 20002;

    const string desc = "激励广告";

    /// <summary>The advert's length and the time left, in seconds.</summary>
    float target_dt = 30, dt;

    int shown = -1;
    bool isTips, isover;
    Action<bool>? closeCb;

    Node textTrans, popupTrans;
    Button closeBtn;
    Text jiliText, timerText;

    /// <param name="closeCb">True when the advert was watched to its end.</param>
    /// <param name="seconds">Its length, if not the default.</param>
    public static XAdUiRewardDemo Open(Action<bool>? closeCb, float? seconds = null)
    {
        var screen = AdScreen.Open<XAdUiRewardDemo>();
        screen.closeCb = closeCb;
        screen.dt = screen.target_dt = seconds ?? screen.target_dt;
        return screen;
    }

    protected override void Awake()
    {
        dt = target_dt;
        Build();
    }

    protected override void Update()
    {
        if (isTips || isover) return;
        if (dt > 0)
        {
            dt -= Time.RealDelta;
            ShowSeconds((int)dt);
            return;
        }
        isover = true;
        ShowOver();
    }

    void Close()
    {
        if (isover) End(true);
        else Ask(true);
    }

    void FangQiEvent() => End(false);
    void JiXuEvent() => Ask(false);

    void Ask(bool ask)
    {
        isTips = ask;
        popupTrans.Active = ask;
        jiliText.Node.Active = !ask;
    }

    void End(bool watched)
    {
        Node.DestroyNow();                                          // its dispatcher must be gone before the callback runs
        closeCb?.Invoke(watched);
    }

    void Build()
    {
        AdScreen.Make(Node, k_order, new Vector2(k_screen_width, k_screen_height), coversGame: true);
        AdScreen.Film("bg", Node);

        textTrans = AdScreen.Layer("Panel", Node);
        textTrans.Add<XFitSafeArea>();
        jiliText = AdScreen.Caption(textTrans, desc);

        var corner = AdScreen.Box("closeBtn", textTrans, AdScreen.TopRight, 150, 96, -30, -24);
        closeBtn = AdScreen.Press(corner, "tag", Close);
        timerText = AdScreen.Label(AdScreen.Layer("timer_text", corner), "", "head", 44);
        BuildPopup();
    }

    void BuildPopup()
    {
        popupTrans = AdScreen.Box("PopupImg", textTrans, AdScreen.Middle, 860, 480);
        AdScreen.Panel(popupTrans, "card");
        var title = AdScreen.Label(AdScreen.Box("PopupTitle", popupTrans, AdScreen.Top, 760, 220, 0, -30), "中途停止广告，将会放弃奖励。", "strong", 52);
        title.Wrap = title.Fit = true;

        var fangqi = AdScreen.Box("fangqiBtn", popupTrans, AdScreen.BottomLeft, 370, 150, 45, 50);
        AdScreen.Press(fangqi, "button_red", FangQiEvent);
        ButtonText("fangqiText", fangqi, "放弃");
        var jixu = AdScreen.Box("jixuBtn", popupTrans, AdScreen.BottomRight, 370, 150, -45, 50);
        AdScreen.Press(jixu, "button_green", JiXuEvent);
        ButtonText("jixuText", jixu, "继续");
        popupTrans.Active = false;
    }

    static void ButtonText(string name, Node button, string key)
    {
        var layer = AdScreen.Layer(name, button);
        layer.Need<UiRect>().OffsetMin = new Vector2(0, 14);        // above the button's lip
        AdScreen.Label(layer, key, "button", 48);
    }

    void ShowSeconds(int left)
    {
        if (left == shown) return;
        shown = left;
        timerText.Content = XTools.str00(left, 2) + " X";
    }

    /// <summary>Replaces the countdown by a highlighted close button.</summary>
    void ShowOver()
    {
        timerText.Content = "X";
        jiliText.Content = XLanguage.GetText("看完了，关闭即可领奖");
        AdScreen.Panel(closeBtn.Node, "button_green");
    }
}
