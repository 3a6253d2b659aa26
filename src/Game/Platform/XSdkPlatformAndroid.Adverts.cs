/*
 * Serves rewarded adverts with two separate states: loadStateRewardAd follows the advert service,
 * showStateRewardAd follows the player's request. InitAdMediation leads to OnAdMediationInited,
 * which starts listening and loads the first advert. GuangGaoReward only notes the need and starts
 * a time limit; OnNeedShowGuangGaoReward shows the advert once both states allow it. Closing, a
 * display failure or the time limit then frees the show state and reports the outcome to
 * XSdk.instance.
 */
namespace Convoy.Game;

// Rewarded adverts: one is kept loaded in advance, and shown when the player asks for it.
public sealed partial class XSdkPlatformAndroid : IRewardedAdsListener
{
    public enum AdLoadState { unload = -1, loading, loaded }

    /// <summary>Asked for counts as needed until the advert is on the screen.</summary>
    public enum AdShowState { unShow = -1, needShow, onShow }

    const string TAG = "-RewardVideoAd-";
    const string REWARD_VIDEO_CODE = "5c0a71e39d24b86f";

    /// <summary>Failed loads in a row after which the wait for the next one stops doubling.</summary>
    const int k_most_doublings = 6;

    /// <summary>
    /// Counts failed loads in a row; a successful load sets it back to 0.
    /// </summary>
    int retryAttempt;
    /// <summary>
    /// Set explicitly because the enum's zero value is loading, with which LoadRewardedAd would
    /// return at once and no first load would start.
    /// </summary>
    AdLoadState loadStateRewardAd = AdLoadState.unload;
    AdShowState showStateRewardAd = AdShowState.unShow;
    Routine? AdRewardTimeout;
    bool IsOnRewardVerify;

    /// <summary>A second request is ignored while the first one runs.</summary>
    public override void GuangGaoReward(string position)
    {
        if (showStateRewardAd != AdShowState.unShow) return;
        showStateRewardAd = AdShowState.needShow;
        // Clears what the previous advert left behind; otherwise closing this one early would
        // still count as watched.
        IsOnRewardVerify = false;
        AdRewardTimeout = StartRoutine(TimeOut(GuangGaoRewardOnTimeOut));
    }

    protected override void OnNeedShowGuangGaoReward()
    {
        // Requiring needShow, and not merely a state other than unShow, keeps a further call from
        // showing an advert while one is on the screen.
        if (showStateRewardAd == AdShowState.needShow && loadStateRewardAd == AdLoadState.loaded) ShowRewardAd();
    }

    protected override void GuangGaoRewardOnTimeOut()
    {
        AdRewardTimeout = null;
        // Freed before the report, so that a new request made in response is not ignored.
        showStateRewardAd = AdShowState.unShow;
        XSdk.instance.OnGuangGaoLoadFail();
    }

    public void OnRewardedAdLoadedEvent()
    {
        XSdkHelper.Log_send(XSdkHelper.k_ad_code_loaded);
        retryAttempt = 0;
        loadStateRewardAd = AdLoadState.loaded;
    }

    public void OnRewardedAdLoadFailedEvent(AdvertFault code, string message)
    {
        retryAttempt++;
        this.Later(LoadRewardedAd, 1 << Math.Min(retryAttempt, k_most_doublings));
        Engine.Log.Info($"{TAG} load failed: {code} {message}");
        XSdkHelper.Log_send(code.ToString());
        loadStateRewardAd = AdLoadState.unload;
        LoadRewardedAd();
    }

    public void OnRewardedAdFailedToDisplayEvent(AdvertFault code, string message)
    {
        Engine.Log.Info($"{TAG} display failed: {code} {message}");
        // Takes the same path as the time limit: the request ends as a load failure. ShowRewardAd
        // has stopped the timer by then, so the failure is not reported a second time.
        GuangGaoRewardOnTimeOut();
        loadStateRewardAd = AdLoadState.unload;
        LoadRewardedAd();
    }

    /// <summary>Only what is reported before the advert is gone counts.</summary>
    public void OnRewardedAdReceivedRewardEvent(int amount, string label)
    {
        Engine.Log.Info($"{TAG} reward: {amount} {label}");
        IsOnRewardVerify = true;
    }

    public void OnRewardedAdHiddenEvent() => OnCloseRewardAd();
    public void OnRewardedAdDisplayedEvent() => Engine.Log.Info(TAG + " displayed");
    public void OnRewardedAdClickedEvent() => Engine.Log.Info(TAG + " clicked");
    public void OnRewardedAdRevenuePaidEvent() => Engine.Log.Info(TAG + " revenue paid");

    void InitAdMediation() => DeviceServices.Ads.Initialise(OnAdMediationInited);

    void OnAdMediationInited()
    {
        if (this == null) return;                                   // a restart came first
        Engine.Log.Info(TAG + " service is ready");
        isAdMediationInited = true;
        // Listening comes before the first load, so that its result finds a receiver.
        DeviceServices.Ads.Listen(this);
        LoadRewardedAd();
    }

    void LoadRewardedAd()
    {
        if (loadStateRewardAd == AdLoadState.loaded) { Engine.Log.Error("广告已经加载"); return; }
        if (loadStateRewardAd == AdLoadState.loading) { Engine.Log.Info("广告正在加载中..."); return; }
        XSdkHelper.Log_request();
        // Set before Load is called, so that a result reported during the call would not be
        // overwritten with loading.
        loadStateRewardAd = AdLoadState.loading;
        DeviceServices.Ads.Load(REWARD_VIDEO_CODE);
    }

    void ShowRewardAd()
    {
        if (!DeviceServices.Ads.IsReady(REWARD_VIDEO_CODE)) return;     // the player's wait goes on, and ends
        // Without this the time limit could run out during the advert and report a load failure to
        // a player who is watching.
        AdRewardTimeout?.Stop();
        AdRewardTimeout = null;
        showStateRewardAd = AdShowState.onShow;
        DeviceServices.Ads.Show(REWARD_VIDEO_CODE);
    }

    void OnCloseRewardAd()
    {
        // Both states are reset before the outcome is reported: the next load can start at once,
        // and a callback that asks for another advert is not turned away by the old request.
        loadStateRewardAd = AdLoadState.unload;
        showStateRewardAd = AdShowState.unShow;
        LoadRewardedAd();
        Engine.Log.Info(IsOnRewardVerify ? "OnShowRewardAd succ" : "OnShowRewardAd fail");
        if (IsOnRewardVerify) XSdk.instance.OnGuangGao();
        else XSdk.instance.OnGuangGaoFail();
    }
}
