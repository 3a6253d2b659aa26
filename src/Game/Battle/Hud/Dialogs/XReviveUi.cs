namespace Convoy.Game;

/// <summary>Offers, for a few seconds, to continue a lost section for an advert: with more time, or with a repaired base car.</summary>
public sealed class XReviveUi : GameScreen<XReviveUi, ReviveUi>
{
    /// <summary>The kinds of revive.</summary>
    public const string timer = "timer", car = "car";

    Action? yes_cb, no_cb;
    string type = "";
    float curTime = XShuZhi.k_revive_timer;
    bool iscd = true, isplay;
    LastShown<int> shownSeconds;

    string AdPosition => type == timer ? XSdkHelper.k_position_fight_revive_time : XSdkHelper.k_position_fight_revive_car;

    public static void Open(string type, Action? yes_cb, Action? no_cb)
    {
        if (!IsOpen(type))
        {
            no_cb?.Invoke();
            return;
        }
        var screen = Create(XGameConsts.k_revive_ui);
        (screen.type, screen.yes_cb, screen.no_cb) = (type, yes_cb, no_cb);
        XUpdate.GameSpeed(0);
    }

    /// <summary>Whether the section has a revive of this kind left. Asking spends it.</summary>
    public static bool IsOpen(string type) =>
        XMainFightUi.instance.Alive() is { } hud && (type == timer ? hud.IsTimeRevive() : hud.IsCarRevive());

    protected override void Start()
    {
        Bind(ui.yes_btn, OnClickYes);
        Bind(ui.no_btn, () => Answer(no_cb));
        ui.num_ani.Enabled = true;
        ui.num_ani.Play("idle");
        ui.car_go.Active = type == car;
        ui.timer_go.Active = type == timer;
        ui.desc_text.Content = type == timer
            ? XLanguage.Fill(XGameTexts.k_revive_game_time, $"{XShuZhi.k_revive_add_time / 60}min")
            : XLanguage.GetText(XGameTexts.k_revive_game_car);
        XSdkHelper.Log_button_show(AdPosition, XSdkHelper.k_position_type_fight_revive, XSdkHelper.k_scene_describe_unkown);
    }

    protected override void Update()
    {
        if (!iscd) return;
        curTime -= Time.RealDelta;
        if (curTime <= 0)
        {
            Answer(no_cb);
            return;
        }
        int seconds = (int)curTime;
        if (seconds <= XShuZhi.k_revive_time_min && !isplay)
        {
            isplay = true;
            ui.num_ani.Play("revive_ui_timer_go");
        }
        if (shownSeconds.Changed(seconds)) ui.timer_text.Content = seconds.ToString();
        ui.timer_slider.Fill = curTime / XShuZhi.k_revive_timer;
    }

    void OnClickYes()
    {
        iscd = false;
        XSdkHelper.GuangGaoReward(() => Answer(yes_cb), AdPosition, XSdkHelper.k_position_type_fight_revive,
            fail_cb: ResumeCountdown, load_fail_cb: ResumeCountdown);
    }

    void ResumeCountdown() => iscd = true;

    /// <summary>The speed is restored first, because the callback may set one of its own.</summary>
    void Answer(Action? callback)
    {
        if (IsClosed) return;
        XUpdate.GameSpeed(1);
        CloseAfter(callback);
    }
}
