/*
 * Receives the results of loading and showing rewarded adverts, once registered through the
 * service's Listen.
 */
namespace Convoy.Game;

public interface IRewardedAdsListener
{
    void OnRewardedAdLoadedEvent();
    void OnRewardedAdLoadFailedEvent(AdvertFault code, string message);
    void OnRewardedAdDisplayedEvent();
    void OnRewardedAdClickedEvent();
    void OnRewardedAdRevenuePaidEvent();

    /// <summary>The advert has closed. Any reward is reported before this.</summary>
    void OnRewardedAdHiddenEvent();

    void OnRewardedAdFailedToDisplayEvent(AdvertFault code, string message);
    /// <summary>
    /// HouseAds sends this when the video was watched to its end, not when it was abandoned.
    /// </summary>
    void OnRewardedAdReceivedRewardEvent(int amount, string label);
}
