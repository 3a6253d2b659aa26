namespace Convoy.Game;

/// <summary>House adverts, as a desktop has no advert network: a short video about the game.</summary>
public sealed class HouseAds : IRewardedAds
{
    const float k_film_seconds = 15;

    /// <summary>Seconds of real time until a load that can't succeed reports its failure.</summary>
    const float k_fail_after = 5;

    IRewardedAdsListener? listener;
    bool loaded;

    /// <summary>Set from the command line: there are no adverts, and every load fails.</summary>
    public static bool Off { get; set; }

    public void Initialise(Action done) => Later(done);

    public void Listen(IRewardedAdsListener? listener) => this.listener = listener;

    public void Load(string unit)
    {
        if (Off) Later(() => listener?.OnRewardedAdLoadFailedEvent(AdvertFault.SwitchedOff, "adverts are switched off"), k_fail_after);
        else Later(() =>
        {
            loaded = true;
            listener?.OnRewardedAdLoadedEvent();
        });
    }

    public bool IsReady(string unit) => loaded;

    public void Show(string unit)
    {
        if (!loaded)
        {
            Later(() => listener?.OnRewardedAdFailedToDisplayEvent(AdvertFault.NotLoaded, "nothing is loaded"));
            return;
        }
        loaded = false;
        XAdUiRewardDemo.Open(watched =>
        {
            if (watched) listener?.OnRewardedAdReceivedRewardEvent(1, "reward");
            listener?.OnRewardedAdHiddenEvent();
        }, k_film_seconds);
        listener?.OnRewardedAdDisplayedEvent();
    }

    /// <summary>In the next frame, or after seconds of real time.</summary>
    static void Later(Action answer, float seconds = 0) => XInstance.StartInvokeAfter(answer, seconds, true);
}
