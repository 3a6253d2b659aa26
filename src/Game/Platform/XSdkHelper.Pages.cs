namespace Convoy.Game;

// Platform start-up, platform pages and the player's identity.
public static partial class XSdkHelper
{
    const string k_idfa_opened = "IOS_IDFA_UIOpened";
    const string k_idfa_authorized = "IOS_IDFA_hasAuthorized";

    /// <summary>The platform's setting for the GM console: 1 on, 0 and above 1 off, below 0 unset.</summary>
    public static int usegm = -1;

    /// <summary>Registers the platform's adapter and starts its services.</summary>
    public static void Reg(Action? initDoneCb)
    {
        XSdk.instance.Reg<XSdkPlatformAndroid>();
        XSdk.instance.Init(() =>
        {
            Log.Info("XSdk 初始");
            initDoneCb?.Invoke();
        });
    }

    /// <summary>Sends the player's identity to the platform, once the player's data are loaded.</summary>
    public static void SetRoleInfoToSDK()
    {
        if (XDataMgr.instance.player is { } player) XSdk.instance.SetRoleInfo(GetUserUniqueID(), player.name, player.lv.ToString());
    }

    public static void SetFSDisplayConditions(int delayBeforeFirstInterstitial, int delayBetweenInterstitials, int maxLevelsBetweenInterstitials,
        int delayBetweenRewardedVideoAndInterstitial) =>
        XSdk.instance.SetFSDisplayConditions(delayBeforeFirstInterstitial, delayBetweenInterstitials, maxLevelsBetweenInterstitials,
            delayBetweenRewardedVideoAndInterstitial);

    public static void OpenUserCenter() => XSdk.instance.OpenUserCenter();
    public static void OpenUserFeedback(string[] args) => XSdk.instance.OpenUserFeedback(args);
    public static void SetFangchenmiCallback(Action? cb) => XSdk.instance.FangChenMiCB = cb;
    public static void Logout() => XSdk.instance.Logout();

    /// <summary>Asks what a gift code contains; <see cref="XSdkRedeem"/> reads the reply.</summary>
    public static void InquireRedeem(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) =>
        Redeem(XSdk.instance.InquireRedeem, redeemCode, succCB, failCB);

    /// <summary>Marks a gift code as used.</summary>
    public static void ConfirmCode(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) =>
        Redeem(XSdk.instance.ConfirmCode, redeemCode, succCB, failCB);

    public static void IOS_InAppRating() => XSdk.instance.IOS_InAppRating();
    public static void IOS_RequireIDFA() => XSdk.instance.IOS_RequireIDFA(null);
    public static bool IOS_IDFA_UIOpened() => Prefs.GetInt(k_idfa_opened) != 0;
    public static bool IOS_IDFA_hasAuthorized() => Prefs.GetInt(k_idfa_authorized) != 0;
    public static void Save_IOS_IDFA_Opened(bool isOpened) => Prefs.Set(k_idfa_opened, isOpened ? 1 : 0);
    public static void Save_IOS_IDFA_hasAuthorized(bool isAgree) => Prefs.Set(k_idfa_authorized, isAgree ? 1 : 0);

    static void Redeem(Action<string, Action<string>?, Action<int, string>?> ask, string redeemCode,
        Action<string>? succCB, Action<int, string>? failCB)
    {
        var loadui = XLoadingUiSmall.Open();
        ask(redeemCode, reply =>
        {
            loadui.Close();
            succCB?.Invoke(reply);
        }, (code, text) =>
        {
            loadui.Close();
            failCB?.Invoke(code, text);
        });
    }
}
