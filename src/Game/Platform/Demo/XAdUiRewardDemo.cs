using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A rewarded advert: a film and a clock. Watched to the end it can be closed with the reward; before that the close button
/// holds the clock and asks whether to give up. It runs on real time, as the game is paused below it.
/// </summary>
public sealed partial class XAdUiRewardDemo : Component
{
    const float k_screen_width = 1080, k_screen_height = 1920;
    const int k_order = 20002;

    const string desc = "激励广告";

    /// <summary>Seconds of the advert, and what is left of them.</summary>
    float target_dt = 30, dt;

    int shown = -1;
    bool isTips, isover;
    Action<bool>? closeCb;

    /// <param name="closeCb">True when the advert was watched to its end.</param>
    /// <param name="seconds">Its length, where it differs from the usual one.</param>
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
        Node.DestroyNow();                                          // with its dispatcher, before anyone hears of it
        closeCb?.Invoke(watched);
    }
}
