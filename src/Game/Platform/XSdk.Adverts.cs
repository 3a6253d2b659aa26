namespace Convoy.Game;

// Adverts. Each request ends in one of its outcomes; a newer request of the same kind takes the place of the older one.
public sealed partial class XSdk
{
    /// <summary>What a request may end in: reward (or just the end), closed without a reward, nothing to show.</summary>
    sealed class Request
    {
        public Action? cb, fail_cb, load_fail_cb;

        public void Begin(Action? cb, Action? fail_cb, Action? load_fail_cb) =>
            (this.cb, this.fail_cb, this.load_fail_cb) = (cb, fail_cb, load_fail_cb);
    }

    readonly Request guanggao = new(), guanggao_two = new(), guanggao_fullscreen = new();
    bool isGuangGaoBannerShow;

    public bool GuangGaoCached => Asked.IsRewardAdLoaded;
    public bool GuangGaoCached_two => Asked.IsRewardAdLoaded_two;

    /// <param name="open_ad">Runs before the adapter is asked.</param>
    public void GuangGaoReward(Action? cb, Action? fail_cb, Action? load_fail_cb, Action? open_ad, string position)
    {
        guanggao.Begin(cb, fail_cb, load_fail_cb);
        if (platform == null) { AnswerLater(OnGuangGao); return; }
        Engine.Log.Info("XSdk GuangGao");
        open_ad?.Invoke();
        platform.GuangGaoReward(position);
    }

    public void OnGuangGao() => End("OnGuangGao", guanggao, request => request.cb);
    public void OnGuangGaoFail() => End("OnGuangGaoFail", guanggao, request => request.fail_cb);
    public void OnGuangGaoLoadFail() => End("OnGuangGaoLoadFail", guanggao, request => request.load_fail_cb);

    /// <summary>The same on a second channel.</summary>
    /// <param name="open_ad">Does not run here.</param>
    public void GuangGaoReward_two(Action? cb, Action? fail_cb, Action? load_fail_cb, Action? open_ad)
    {
        guanggao_two.Begin(cb, fail_cb, load_fail_cb);
        if (platform == null) { AnswerLater(OnGuangGao_two); return; }
        Engine.Log.Info("XSdk GuangGao_two");
        platform.GuangGaoReward_two();
    }

    public void OnGuangGao_two() => End("OnGuangGao_two", guanggao_two, request => request.cb);
    public void OnGuangGaoFail_two() => End("OnGuangGaoFail_two", guanggao_two, request => request.fail_cb);
    public void OnGuangGaoLoadFail_two() => End("OnGuangGaoLoadFail_two", guanggao_two, request => request.load_fail_cb);

    public void GuangGaoFullScreen(Action? close_cb, Action? load_fail_cb, string position)
    {
        guanggao_fullscreen.Begin(close_cb, null, load_fail_cb);
        if (platform == null) { AnswerLater(OnGuangGaoFullScreenClosed); return; }
        Engine.Log.Info("XSdk GuangGaoFullScreen");
        platform.GuangGaoFullScreen(position);
    }

    public void OnGuangGaoFullScreenClosed() => End("OnGuangGaoFullScreenClosed", guanggao_fullscreen, request => request.cb);
    public void OnGuangGaoFullScreenLoadFail() => End("OnGuangGaoFullScreenLoadFail", guanggao_fullscreen, request => request.load_fail_cb);

    public void GuangGaoBannerShow()
    {
        if (platform == null) return;
        platform.GuangGaoBannerShow();
        isGuangGaoBannerShow = true;
    }

    public void GuangGaoBannerClose()
    {
        if (platform == null) return;
        platform.GuangGaoBannerClose();
        isGuangGaoBannerShow = false;
    }

    public bool IsGuangGaoBannerShow() => isGuangGaoBannerShow;

    void End(string outcome, Request request, Func<Request, Action?> chosen) => QueueOnMainThread(() =>
    {
        Engine.Log.Info("XSdk " + outcome);
        var cb = chosen(request);
        request.Begin(null, null, null);                            // before the callback: it may ask for the next advert
        cb?.Invoke();
    });
}
