namespace Convoy.Game;

/// <summary>An adapter to one platform. What it does not override does nothing; a request that blocks touch fails.</summary>
public class XSdkPlatformBase : Component
{
    /// <summary>Seconds of real time before waiting for an advert times out.</summary>
    protected const float ad_wait_timeout_time = 3;

    /// <summary>Starts the platform's services; the adapter reports <see cref="XSdk.OnInit"/> when they are ready.</summary>
    public virtual void Init() { }

    protected virtual void MyAwake() { }

    /// <summary>Each frame.</summary>
    protected virtual void MyUpdate()
    {
        OnNeedShowGuangGaoReward();
        OnNeedShowGuangGaoReward_two();
        OnNeedShowGuangGaoFullScreen();
    }

    protected virtual void MyOnDestroy() { }

    protected sealed override void Awake() => MyAwake();
    protected sealed override void Update() => MyUpdate();
    protected sealed override void OnDestroy() => MyOnDestroy();

    // Pages.
    public virtual void OpenUserProtocol() { }
    public virtual void OpenPrivacyProtocol() { }
    public virtual void OpenIdentifyProtocol() { }
    public virtual void SetPersonalPrivacySettingOnClose(Action? cb) { }
    public virtual void SetPersonalPrivacySettingOnShow(Action? cb) { }
    public virtual void OpenPersonalPrivacySettingsWindow() { }
    public virtual string FetchAgeLimitTips() => "";
    public virtual void OpenUserCenter() { }
    public virtual void OpenUserFeedback(string[] args) { }

    // Ids and analytics.
    public virtual void SetUserUniqueID() { }
    public virtual string GetUserUniqueID() => "";
    public virtual string GetDeviceID() => "";

    /// <param name="parameters">Strings, ints and floats.</param>
    public virtual void Log(string name, Dictionary<string, object> parameters) { }

    /// <summary>The platform's own name for an analytics event.</summary>
    public virtual string GetLogEventStr(string name) => name;

    public virtual string GetADRitId(string type) => "";

    // Accounts.
    public virtual void VisitorLogin() { }
    public virtual void NormalLogin() { }
    public virtual void SwitchAccount() { }
    public virtual void VisitorBindAccount() { }
    public virtual bool IsVisitor() => false;
    public virtual void QueryAccountInfo() { }
    public virtual void UpdateNickname() { }
    public virtual void Logout() { }
    public virtual void CloseAccount() { }
    public virtual void Unbind() { }
    public virtual void SetRoleInfo(string roleId, string roleName, string roleLevel) { }

    // Gift codes: one of the two callbacks gets the reply, or a code and a string.
    public virtual void Redeem(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) => Unsupported(failCB);
    public virtual void ConfirmCode(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) => Unsupported(failCB);

    public virtual void IOS_RequireIDFA(Action<bool, string>? cb) { }
    public virtual void IOS_InAppRating() { }

    // An adapter with adverts records the request in GuangGaoReward and shows the advert from its per-frame update once it is loaded.
    // An adapter without adverts rewards the player at once.

    public virtual bool IsRewardAdLoaded => true;
    public virtual bool IsRewardAdLoaded_two => true;

    public virtual void GuangGaoReward(string position) => XSdk.instance.OnGuangGao();
    protected virtual void OnNeedShowGuangGaoReward() { }
    protected virtual void GuangGaoRewardOnTimeOut() { }

    public virtual void GuangGaoReward_two() => XSdk.instance.OnGuangGao_two();
    protected virtual void OnNeedShowGuangGaoReward_two() { }
    protected virtual void GuangGaoRewardOnTimeOut_two() { }

    public virtual void GuangGaoBannerShow() { }
    public virtual void GuangGaoBannerClose() { }

    public virtual void GuangGaoFullScreen(string position) => XSdk.instance.OnGuangGaoFullScreenLoadFail();
    protected virtual void OnNeedShowGuangGaoFullScreen() { }
    protected virtual void GuangGaoFullScreenOnTimeOut() { }

    public virtual void SetFSDisplayConditions(int delayBeforeFirstInterstitial, int delayBetweenInterstitials, int maxLevelsBetweenInterstitials,
        int delayBetweenRewardedVideoAndInterstitial) { }

    /// <summary>A coroutine that runs the callback when the wait for an advert times out. Stop it to cancel the timeout.</summary>
    protected static IEnumerator<Wait> TimeOut(Action? timeoutCB)
    {
        yield return Wait.RealSeconds(ad_wait_timeout_time);
        timeoutCB?.Invoke();
    }

    static void Unsupported(Action<int, string>? failCB) => XSdk.instance.QueueOnMainThread(() => failCB?.Invoke(-1, ""));
}
