namespace Convoy.Game;

// The advert API for screens. The game is saved, then paused and muted until one of the callbacks runs.
public static partial class XSdkHelper
{
    /// <summary>Offers a reward for watching an advert. Exactly one of the three callbacks runs, never synchronously.</summary>
    /// <param name="cb">It was watched to the end: grant the reward.</param>
    /// <param name="position">What it is for, one of the k_position labels; its type names the kind of screen.</param>
    /// <param name="fail_cb">It was closed too early. The player sees a toast.</param>
    /// <param name="load_fail_cb">There was none to show. The player sees a toast.</param>
    public static void GuangGaoReward(Action? cb, string position, string position_type, string scene_describe = k_scene_describe_unkown,
        Action? fail_cb = null, Action? load_fail_cb = null) =>
        Reward("GuangGao", (won, closed, failed) => XSdk.instance.GuangGaoReward(won, closed, failed, null, position),
            cb, position, position_type, scene_describe, fail_cb, load_fail_cb);

    /// <summary>The same on the platform's second channel.</summary>
    public static void GuangGaoReward_two(Action? cb, string position, string position_type, string scene_describe = k_scene_describe_unkown,
        Action? fail_cb = null, Action? load_fail_cb = null) =>
        Reward("GuangGao_two", (won, closed, failed) => XSdk.instance.GuangGaoReward_two(won, closed, failed, null),
            cb, position, position_type, scene_describe, fail_cb, load_fail_cb);

    /// <summary>An interstitial advert, without a reward.</summary>
    public static void GuangGaoFullScreen(Action? close_cb, string position, string position_type, Action? load_fail_cb = null)
    {
        if (Refused(load_fail_cb)) return;
        var bracket = new AdvertBracket();
        bracket.BlockTouch();
        XSdk.instance.GuangGaoFullScreen(() =>
        {
            Log.Info("XSdkHelper.FSGuangGaoClose");
            bracket.End();
            close_cb?.Invoke();
        }, () =>
        {
            Log.Info("XSdkHelper.FSGuangGaoLoadFail");
            bracket.End();
            XNewTipsUi.Tip(XGameTexts.k_ad_load_shibai);
            load_fail_cb?.Invoke();
        }, position);
    }

    public static void GuangGaoBannerShow() => XSdk.instance.GuangGaoBannerShow();
    public static void GuangGaoBannerClose() => XSdk.instance.GuangGaoBannerClose();
    public static bool IsGuangGaoBannerShow() => XSdk.instance.IsGuangGaoBannerShow();

    static void Reward(string name, Action<Action, Action, Action> ask,
        Action? cb, string position, string position_type, string scene_describe, Action? fail_cb, Action? load_fail_cb)
    {
        if (Refused(load_fail_cb)) return;
        var bracket = new AdvertBracket();
        Log_button_click(position, position_type, scene_describe);
        Log_show(position, position_type, scene_describe);
        bracket.BlockTouch();
        ask(() =>
        {
            End("succ");
            cb?.Invoke();
            XPlayerController.actionBigSave();                      // what the advert cost was saved when it began
            Report("成功");
        }, () =>
        {
            End("close noreward");
            fail_cb?.Invoke();
            XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_ad_load_yichnag));
            Report("无奖励关闭");
        }, () =>
        {
            End("load fail");
            XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_ad_load_shibai));
            load_fail_cb?.Invoke();
            Report("加载失败");
        });

        void End(string outcome)
        {
            Log.Info($"XSdkHelper.{name} {outcome}");
            bracket.End();
        }

        void Report(string result) => Log_show_end(position, position_type, scene_describe, result);
    }

    /// <summary>While an advert runs, touch is blocked; code that asks for another one anyway gets a load failure.</summary>
    static bool Refused(Action? load_fail_cb)
    {
        if (!AdvertBracket.IsTaken) return false;
        Log.Warning("an advert runs already");
        XSdk.instance.QueueOnMainThread(load_fail_cb);
        return true;
    }
}
