namespace Convoy.Game;

public interface IRewardedAdsListener
{
    void OnRewardedAdLoadedEvent();
    void OnRewardedAdLoadFailedEvent(AdvertFault code, string message);
    void OnRewardedAdDisplayedEvent();
    void OnRewardedAdClickedEvent();
    void OnRewardedAdRevenuePaidEvent();

    /// <summary>The advert is gone from the screen; a reward was reported before.</summary>
    void OnRewardedAdHiddenEvent();

    void OnRewardedAdFailedToDisplayEvent(AdvertFault code, string message);
    void OnRewardedAdReceivedRewardEvent(int amount, string label);
}
