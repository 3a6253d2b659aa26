namespace Convoy.Game;

/// <summary>
/// The loading screen, which survives the first scene loads. Its bar runs almost to the end by itself and waits there for
/// <see cref="Close"/>. No table is loaded yet when it opens.
/// </summary>
public sealed class XLoadingUi : Component
{
    /// <summary>The bar's duration in seconds, the fill at which it waits, and its final fill.</summary>
    const float laod_dt = 1, laod_max_v = .99f, laod_full = 1;

    /// <summary>Seconds of real time for which the full bar is shown.</summary>
    const float k_last_moment = .02f;

    LoadingUi ui;
    XLoadingUiBase? alpha;
    Tween run;
    int percent = -1;
    bool isclose;
    Action? load_cb;

    public static XLoadingUi Open() => XTools.Clone(XGameConsts.k_loading_ui)!.Add<XLoadingUi>();

    /// <summary>Lets the bar finish.</summary>
    /// <param name="cb">Runs once the bar is full.</param>
    public void Close(Action? cb)
    {
        load_cb = cb;
        isclose = true;
    }

    public void RealClose()
    {
        alpha?.Close();
        Node.Destroy();
    }

    protected override void Start()
    {
        ui = Node.Need<LoadingUi>();
        bool chinese = XLanguage.GetSystemLanguage();
        ui.shiling.Active = ui.title_cn.Active = chinese;
        ui.title_en.Active = !chinese;
        ui.shiling_btn.Clicked += OpenAgeAdvice;
        ui.shiling_back_btn.Clicked += () => ui.shiling_bg.Active = false;
        run = Tween.Fill(ui.slider, laod_max_v, laod_dt).With(Ease.InOutSine);
        Node.Persist();
        alpha = XLoadingUiAlpha.Open(0, false);
        alpha.flag = nameof(XLoadingUi);
        ShowProgress();
    }

    protected override void Update()
    {
        if (isclose && ui.slider.Fill >= laod_max_v)
        {
            isclose = false;
            run.Kill();
            ui.slider.Fill = laod_full;
            StartRoutine(Finish());
        }
        ShowProgress();
    }

    protected override void OnDestroy() => alpha?.Close();

    IEnumerator<Wait> Finish()
    {
        yield return Wait.RealSeconds(k_last_moment);
        load_cb?.Invoke();
    }

    void ShowProgress()
    {
        int now = (int)(ui.slider.Fill * 100);
        if (now == percent) return;
        percent = now;
        ui.slider_text.Content = $"{now}%";
    }

    void OpenAgeAdvice()
    {
        string notice = XSdk.instance.FetchAgeLimitTips();
        Log.Info("FetchAgeLimitTips " + notice);
        ui.shiling_bg.Active = true;
        ui.shiling_text.Content = notice;
    }
}
