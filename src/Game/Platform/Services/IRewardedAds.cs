namespace Convoy.Game;

/// <summary>A service that loads and shows rewarded adverts. All its answers come on the main thread, and never inside the call.</summary>
public interface IRewardedAds
{
    void Initialise(Action done);

    /// <summary>The listener for advert events from now on; null for nobody.</summary>
    void Listen(IRewardedAdsListener? listener);

    void Load(string unit);

    /// <summary>An advert is loaded and can be shown at once.</summary>
    bool IsReady(string unit);

    void Show(string unit);
}

public enum AdvertFault { SwitchedOff, NotLoaded }
