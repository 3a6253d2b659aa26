namespace Convoy.Game;

/// <summary>A service that loads and shows rewarded adverts. Its callbacks run on the main thread, and never synchronously.</summary>
public interface IRewardedAds
{
    void Initialise(Action done);

    /// <summary>Sets the listener for advert events; null removes it.</summary>
    void Listen(IRewardedAdsListener? listener);

    void Load(string unit);

    /// <summary>An advert is loaded and can be shown at once.</summary>
    bool IsReady(string unit);

    void Show(string unit);
}
