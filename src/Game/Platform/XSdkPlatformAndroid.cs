using System.Globalization;

namespace Convoy.Game;

/// <summary>
/// The adapter that the game registers: rewarded adverts, push messages and analytics, over the services of
/// <see cref="DeviceServices"/>. It is ready as soon as adverts are; everything else keeps the base's defaults.
/// </summary>
public sealed class XSdkPlatformAndroid : XSdkPlatformBase, IRewardedAdsListener
{
    const string k_push_token = "push_token";
    const float k_ready_check_seconds = .2f;

    bool isAdMediationInited;
    Routine? sdkInitRoutine;

    public enum AdLoadState { unload = -1, loading, loaded }

    /// <summary>A requested advert counts as needed until it is on the screen.</summary>
    public enum AdShowState { unShow = -1, needShow, onShow }

    const string TAG = "-RewardVideoAd-";
    const string REWARD_VIDEO_CODE = "5c0a71e39d24b86f";

    /// <summary>The number of consecutive failed loads after which the retry delay stops doubling.</summary>
    const int k_most_doublings = 6;

    int retryAttempt;
    AdLoadState loadStateRewardAd = AdLoadState.unload;
    AdShowState showStateRewardAd = AdShowState.unShow;
    Routine? AdRewardTimeout;
    bool IsOnRewardVerify;

    public bool IsSdkInited() => isAdMediationInited;

    public override void Init()
    {
        Engine.Log.Info("XSdkPlatformAndroid Init");
        InitAdMediation();
        InitializePush();
        sdkInitRoutine = StartRoutine(ReportReady());
    }

    protected override void MyOnDestroy()
    {
        base.MyOnDestroy();
        sdkInitRoutine?.Stop();
        AdRewardTimeout?.Stop();
        sdkInitRoutine = AdRewardTimeout = null;
        if (isAdMediationInited) DeviceServices.Ads.Listen(null);
    }

    IEnumerator<Wait> ReportReady()
    {
        if (!isAdMediationInited) yield return Wait.NextFrame;      // the house adverts are ready by then, and start-up is waiting
        while (!isAdMediationInited) yield return Wait.Seconds(k_ready_check_seconds);
        Engine.Log.Info("XSdkPlatformAndroid ready");
        XSdk.instance.OnInit();
    }

    void InitializePush() => DeviceServices.Push.CheckDependencies(status =>
    {
        if (status == PushStatus.Available) OnPushInitialized();
        else
        {
            Engine.Log.Info($"push messages: {status}");
            TryFixDependencies();
        }
    });

    void TryFixDependencies() => DeviceServices.Push.FixDependencies(() => DeviceServices.Push.CheckDependencies(status =>
    {
        if (status == PushStatus.Available) OnPushInitialized();
        else Engine.Log.Info($"push messages stay off: {status}");           // as on every desktop
    }));

    void OnPushInitialized()
    {
        Engine.Log.Info("push messages are on");
        DeviceServices.Push.Start(OnTokenReceived, OnMessageReceived);
    }

    static void OnTokenReceived(string token) => Prefs.Set(k_push_token, token);
    static void OnMessageReceived(string sender) => Engine.Log.Info("push message from " + sender);

    // Rewarded adverts: one is kept loaded in advance, and shown when the player asks for it.

    /// <summary>A second request is ignored while the first one runs.</summary>
    public override void GuangGaoReward(string position)
    {
        if (showStateRewardAd != AdShowState.unShow) return;
        showStateRewardAd = AdShowState.needShow;
        IsOnRewardVerify = false;
        AdRewardTimeout = StartRoutine(TimeOut(GuangGaoRewardOnTimeOut));
    }

    protected override void OnNeedShowGuangGaoReward()
    {
        if (showStateRewardAd == AdShowState.needShow && loadStateRewardAd == AdLoadState.loaded) ShowRewardAd();
    }

    protected override void GuangGaoRewardOnTimeOut()
    {
        AdRewardTimeout = null;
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
        this.Later(RetryLoad, 1 << Math.Min(retryAttempt, k_most_doublings));
        Engine.Log.Info($"{TAG} load failed: {code} {message}");
        XSdkHelper.Log_send(code.ToString());
        loadStateRewardAd = AdLoadState.unload;
        LoadRewardedAd();
    }

    public void OnRewardedAdFailedToDisplayEvent(AdvertFault code, string message)
    {
        Engine.Log.Info($"{TAG} display failed: {code} {message}");
        GuangGaoRewardOnTimeOut();
        loadStateRewardAd = AdLoadState.unload;
        LoadRewardedAd();
    }

    /// <summary>Only a reward reported before the advert closes counts.</summary>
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
        if (this == null) return;                                   // destroyed by a restart meanwhile
        Engine.Log.Info(TAG + " service is ready");
        isAdMediationInited = true;
        InitializeRewardedAds();
    }

    void InitializeRewardedAds()
    {
        DeviceServices.Ads.Listen(this);
        LoadRewardedAd();
    }

    void LoadRewardedAd()
    {
        if (loadStateRewardAd == AdLoadState.loaded) { Engine.Log.Error("广告已经加载"); return; }
        if (loadStateRewardAd == AdLoadState.loading) { Engine.Log.Info("广告正在加载中..."); return; }
        XSdkHelper.Log_request();
        loadStateRewardAd = AdLoadState.loading;
        DeviceServices.Ads.Load(REWARD_VIDEO_CODE);
    }

    /// <summary>The load that followed the failure at once may have succeeded meanwhile.</summary>
    void RetryLoad()
    {
        if (loadStateRewardAd != AdLoadState.loaded) LoadRewardedAd();
    }

    void ShowRewardAd()
    {
        if (!DeviceServices.Ads.IsReady(REWARD_VIDEO_CODE)) return;     // the pending request keeps waiting until it times out
        AdRewardTimeout?.Stop();
        AdRewardTimeout = null;
        showStateRewardAd = AdShowState.onShow;
        DeviceServices.Ads.Show(REWARD_VIDEO_CODE);
    }

    void OnCloseRewardAd()
    {
        loadStateRewardAd = AdLoadState.unload;
        showStateRewardAd = AdShowState.unShow;
        LoadRewardedAd();
        Engine.Log.Info(IsOnRewardVerify ? "OnShowRewardAd succ" : "OnShowRewardAd fail");
        if (IsOnRewardVerify) XSdk.instance.OnGuangGao();
        else XSdk.instance.OnGuangGaoFail();
    }

    // Analytics: an event becomes a key, and a key with a token in SEventAndroidTable is tracked. Its parameters are not sent.

    public override void Log(string name, Dictionary<string, object> parameters)
    {
        if (name == "") return;
        string token = XStaticMgr.instance.GetEventToken_Android(KeyOf(name, parameters));
        if (token != "") attribution_log_event(token);
    }

    /// <summary>A desktop has no attribution tracker, so the event is only logged.</summary>
    static void attribution_log_event(string token) => Engine.Log.Info($"attribution event {token}");

    internal static string KeyOf(string name, Dictionary<string, object> parameters)
    {
        return name switch
        {
            XSdkHelper.k_event_type_Battle => $"完成关卡_{P("chapter")}_{P("stage")}{(P("Battle_result") == "win" ? "" : "_0")}",
            XSdkHelper.k_event_type_Chapter_Gift => $"购买章节礼包_{P("chapter")}",
            XSdkHelper.k_event_type_equip_box => $"开启装备宝箱_{P("ID")}_{P("Opening_type")}_1",
            XSdkHelper.k_event_type_Equip_obtain => $"装备获得_{P("Equip_ID")}",
            XSdkHelper.k_event_type_Item_LevelUP => $"道具升级_{P("ID")}_{P("levelup_after")}",
            XSdkHelper.k_event_type_mission_claim => $"任务完成_{P("mission_id")}",
            XSdkHelper.k_event_type_pass_id => $"新手步骤_{P("pass_id")}",
            XSdkHelper.k_event_type_sign_fulfill => $"每日签到_{P("day")}",
            XSdkHelper.k_event_type_Soldiers_box => $"开启兵种宝箱_{P("ID")}_{P("Opening_type")}_{P("Box_Lv")}",
            XSdkHelper.k_event_type_Soldiers_talent => $"学习天赋_{P("ID")}_{P("Index")}",
            XSdkHelper.k_event_type_Soldiers_Unlock => $"兵种激活_{P("ID")}",
            XSdkHelper.k_event_type_Vehicle_LevelUP => $"载具升级_{P("ID")}_{P("levelup_after")}",

            // One key for the whole kind.
            XSdkHelper.k_event_type_Equip_Levelup or XSdkHelper.k_event_type_PVP_Match or XSdkHelper.k_event_type_Soldiers_deploy
                or XSdkHelper.k_event_type_Soldiers_LevelUP or XSdkHelper.k_event_type_Soldiers_remove => name,
            _ => "",
        };

        string P(string key) => Convert.ToString(parameters[key], CultureInfo.InvariantCulture)!;
    }
}
