namespace Convoy.Game;

/// <summary>
/// The facade for the device's platform. It survives scene loads and forwards the game's requests to the registered adapter. Without an
/// adapter it answers them itself, so the game stays playable. The platform may call back on any thread; the game gets the result in
/// the next frame.
/// </summary>
public sealed class XSdk : Component
{
    const string k_object_name = "Sdk";

    /// <summary>Seconds of real time after which a request without an adapter is answered.</summary>
    const float k_own_answer = 1;

    static XSdk? found;

    readonly MainThreadQueue queue = new();

    public XSdkPlatformBase? platform;

    Action? init_cb;

    /// <summary>Created on first use, and again after a full restart.</summary>
    public static XSdk instance
    {
        get
        {
            if (found != null) return found;
            var host = Node.FindActive(k_object_name);
            if (host == null)
            {
                host = new Node(k_object_name);
                host.Persist();
            }
            return found = host.GetOrAdd<XSdk>();
        }
    }

    /// <summary>The null object used when there is no adapter: it returns empty strings and does nothing.</summary>
    static readonly XSdkPlatformBase inert = new();

    Action? _fangchenmiCB;

    /// <summary>Creates the platform's adapter, once.</summary>
    public void Reg<T>() where T : XSdkPlatformBase, new()
    {
        if (Node.Get<T>() == null) platform = Node.Add<T>();
    }

    /// <param name="cb">Runs once the platform is ready.</param>
    public void Init(Action? cb)
    {
        init_cb = cb;
        if (platform == null) { AnswerLater(OnInit); return; }
        Engine.Log.Info("XSdk Init");
        platform.Init();
    }

    public void OnInit() => QueueOnMainThread(() =>
    {
        Engine.Log.Info("XSdk OnInit");
        var cb = init_cb;
        init_cb = null;
        cb?.Invoke();
    });

    /// <summary>Runs the callback once after the wait, also across a scene load.</summary>
    public Routine StartInvokeAfter(Action? cb, float time, bool is_realtime) => XInstance.StartInvokeAfter(cb, time, is_realtime);

    internal void QueueOnMainThread(Action? action) => queue.QueueOnMainThread(action);

    protected override void Update() => queue.UpdateDoActions();

    void AnswerLater(Action answer) => StartInvokeAfter(answer, k_own_answer, true);

    // Adverts. Each request ends in one of its outcomes; a newer request of the same kind replaces the older one.

    /// <summary>The callbacks of a request: rewarded (or simply finished), closed without a reward, nothing to show.</summary>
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

    // Ids, analytics, pages and accounts: forwarded synchronously.

    XSdkPlatformBase Asked => platform == null ? inert : platform;

    /// <summary>Runs when the platform reports that a minor has reached the play-time limit.</summary>
    public Action? FangChenMiCB { set => _fangchenmiCB = value; }

    public void OnFangChenMiCallback() => QueueOnMainThread(() => _fangchenmiCB?.Invoke());

    /// <summary>Sends an analytics event.</summary>
    /// <param name="parameters">Strings, ints and floats.</param>
    public void Log(string name, Dictionary<string, object> parameters) => Asked.Log(GetLogEventStr(name), parameters);

    public string GetLogEventStr(string name) => Asked.GetLogEventStr(name);

    /// <summary>The slot under which the platform counts adverts of a type.</summary>
    public string GetADRitId(string type) => Asked.GetADRitId(type);

    public string GetUserUniqueID() => Asked.GetUserUniqueID();
    public void SetUserUniqueID() => Asked.SetUserUniqueID();
    public string GetDeviceID() => Noted("GetDeviceID").GetDeviceID();

    public void SetRoleInfo(string roleId, string roleName, string roleLevel) => Asked.SetRoleInfo(roleId, roleName, roleLevel);
    public void Logout() => Asked.Logout();

    public string FetchAgeLimitTips() => Noted("FetchAgeLimitTips").FetchAgeLimitTips();
    public void OpenUserProtocol() => Noted("OpenUserProtocol").OpenUserProtocol();
    public void OpenPrivacyProtocol() => Noted("OpenPrivacyProtocol").OpenPrivacyProtocol();
    public void OpenIdentifyProtocol() => Noted("OpenIdentifyProtocol").OpenIdentifyProtocol();
    public void OpenPersonalPrivacySettingsWindow() => Noted("OpenPersonalPrivacySettingsWindow").OpenPersonalPrivacySettingsWindow();
    public void SetPersonalPrivacySettingOnClose(Action? cb) => Noted("SetPersonalPrivacySettingOnClose").SetPersonalPrivacySettingOnClose(cb);
    public void SetPersonalPrivacySettingOnShow(Action? cb) => Noted("SetPersonalPrivacySettingOnShow").SetPersonalPrivacySettingOnShow(cb);
    public void OpenUserCenter() => Asked.OpenUserCenter();
    public void OpenUserFeedback(string[] args) => Asked.OpenUserFeedback(args);

    public void SetFSDisplayConditions(int delayBeforeFirstInterstitial, int delayBetweenInterstitials, int maxLevelsBetweenInterstitials,
        int delayBetweenRewardedVideoAndInterstitial) =>
        Asked.SetFSDisplayConditions(delayBeforeFirstInterstitial, delayBetweenInterstitials, maxLevelsBetweenInterstitials,
            delayBetweenRewardedVideoAndInterstitial);

    public void IOS_RequireIDFA(Action<bool, string>? cb) => Asked.IOS_RequireIDFA(cb);
    public void IOS_InAppRating() => Asked.IOS_InAppRating();

    /// <summary>Asks what a gift code contains.</summary>
    /// <param name="succCB">Gets the reply for <see cref="XSdkRedeem"/>.</param>
    /// <param name="failCB">Gets a code and a string; -1 where the platform knows no gift codes.</param>
    public void InquireRedeem(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) =>
        Redeem("查询兑换码", adapter => adapter.Redeem(redeemCode, succCB, failCB), failCB);

    /// <summary>Marks a gift code as used.</summary>
    public void ConfirmCode(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) =>
        Redeem("使用兑换码", adapter => adapter.ConfirmCode(redeemCode, succCB, failCB), failCB);

    void Redeem(string deed, Action<XSdkPlatformBase> ask, Action<int, string>? failCB)
    {
        if (platform == null) { AnswerLater(() => failCB?.Invoke(-1, "")); return; }
        Engine.Log.Info("XSdk " + deed);
        ask(platform);
    }

    XSdkPlatformBase Noted(string operation)
    {
        Engine.Log.Info("XSdk " + operation);
        return Asked;
    }
}
