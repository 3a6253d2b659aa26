namespace Convoy.Game;

// An adapter that shows adverts notes in GuangGaoReward that one is wanted, and shows it from the operation of each frame
// once it is loaded. One that doesn't rewards the player at once.
public partial class XSdkPlatformBase
{
    /// <summary>Seconds of real time that the player waits for an advert.</summary>
    protected const float ad_wait_timeout_time = 3;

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

    public virtual void GuangGaoFullScreen(string position) { }
    protected virtual void OnNeedShowGuangGaoFullScreen() { }
    protected virtual void GuangGaoFullScreenOnTimeOut() { }

    public virtual void SetFSDisplayConditions(int delayBeforeFirstInterstitial, int delayBetweenInterstitials, int maxLevelsBetweenInterstitials,
        int delayBetweenRewardedVideoAndInterstitial) { }

    /// <summary>Steps of a routine that runs the callback when the player has waited long enough. Whoever stops it cancels that.</summary>
    protected static IEnumerator<Wait> TimeOut(Action? timeoutCB)
    {
        yield return Wait.RealSeconds(ad_wait_timeout_time);
        timeoutCB?.Invoke();
    }
}
