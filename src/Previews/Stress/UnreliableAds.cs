namespace Convoy.Previews;

/// <summary>The game's own adverts, of which one in four fails to load and one in four fails to show.</summary>
public sealed class UnreliableAds(int seed) : IRewardedAds
{
    readonly HouseAds ads = new();
    readonly Random dice = new(seed);
    IRewardedAdsListener? listener;

    public void Initialise(Action done) => ads.Initialise(done);
    public void Listen(IRewardedAdsListener? listener) => ads.Listen(this.listener = listener);
    public bool IsReady(string unit) => ads.IsReady(unit);

    public void Load(string unit)
    {
        if (dice.Next(4) > 0) ads.Load(unit);
        else Later(() => listener?.OnRewardedAdLoadFailedEvent(AdvertFault.NotLoaded, "no advert came"));
    }

    public void Show(string unit)
    {
        if (dice.Next(4) > 0) ads.Show(unit);
        else Later(() => listener?.OnRewardedAdFailedToDisplayEvent(AdvertFault.NotLoaded, "the advert broke"));
    }

    void Later(Action answer) => XInstance.StartInvokeAfter(answer, 3 * dice.NextSingle(), true);
}
