namespace Convoy.Game;

// Ids, analytics, pages and accounts: passed on within the call.
public sealed partial class XSdk
{
    /// <summary>Stands in where there is no adapter: texts are empty, and nothing happens.</summary>
    static readonly XSdkPlatformBase inert = new();

    Action? _fangchenmiCB;

    XSdkPlatformBase Asked => platform == null ? inert : platform;

    /// <summary>Runs when the platform says that a young player has played enough.</summary>
    public Action? FangChenMiCB { set => _fangchenmiCB = value; }

    public void OnFangChenMiCallback() => QueueOnMainThread(() => _fangchenmiCB?.Invoke());

    /// <summary>Hands an analytics event over.</summary>
    /// <param name="parameters">Texts, ints and floats.</param>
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

    /// <summary>Asks what a gift code holds.</summary>
    /// <param name="succCB">Gets the reply for <see cref="XSdkRedeem"/>.</param>
    /// <param name="failCB">Gets a code and a text; -1 where the platform knows no gift codes.</param>
    public void InquireRedeem(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) =>
        Redeem("查询兑换码", adapter => adapter.Redeem(redeemCode, succCB, failCB), failCB);

    /// <summary>Uses a gift code up.</summary>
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
