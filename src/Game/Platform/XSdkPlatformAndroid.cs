namespace Convoy.Game;

/// <summary>
/// The adapter that the game registers: rewarded adverts, push messages and analytics, over the services of
/// <see cref="DeviceServices"/>. It is ready as soon as adverts are; everything else keeps the base's defaults.
/// </summary>
public sealed partial class XSdkPlatformAndroid : XSdkPlatformBase
{
    const string k_push_token = "push_token";
    const float k_ready_check_seconds = .2f;

    bool isAdMediationInited;
    Routine? sdkInitRoutine;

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
        yield return Wait.NextFrame;                                // our own adverts are ready by then, and the player waits for this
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
}
