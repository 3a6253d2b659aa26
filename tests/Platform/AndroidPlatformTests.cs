namespace Convoy.Tests;

/// <summary>The adapter against services that behave as real ones may.</summary>
public sealed class AndroidPlatformTests : IDisposable
{
    /// <summary>
    /// Answers nothing by itself: it stores the callback and the listener and counts calls, so an
    /// advert stays loading or on screen until a test raises an event.
    /// </summary>
    sealed class Ads : IRewardedAds
    {
        public IRewardedAdsListener Listener = null!;
        public bool Ready = true;
        public int Loads, Shows;
        public Action? Initialised;
        public void Initialise(Action done) => Initialised = done;
        public void Listen(IRewardedAdsListener? listener) => Listener = listener!;
        public void Load(string unit) => Loads++;
        public bool IsReady(string unit) => Ready;
        public void Show(string unit) => Shows++;
    }

    /// <summary>
    /// Becomes available after the given number of repairs. With 1, the first check fails, one
    /// repair brings the count to 0, and the next check succeeds. All callbacks run at once, inside
    /// the call.
    /// </summary>
    sealed class Push(int repairs) : IPushMessaging
    {
        public void CheckDependencies(Action<PushStatus> done) => done(repairs <= 0 ? PushStatus.Available : PushStatus.Unavailable);
        public void FixDependencies(Action done) { repairs--; done(); }
        public void Start(Action<string> tokenReceived, Action<string> messageReceived) => tokenReceived("address");
    }

    readonly TestGame game = TestGame.Start();
    readonly Ads ads = new();
    readonly List<string> outcomes = [];
    bool ready;

    public AndroidPlatformTests() => DeviceServices.Ads = ads;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Reg comes first because Initialised is null until then. Afterwards one load has been
    /// counted, which the tests include in their totals.
    /// </summary>
    void Begin()
    {
        XSdkHelper.Reg(() => ready = true);
        ads.Initialised!();
        ads.Listener.OnRewardedAdLoadedEvent();
        game.Run(.3f);
        Assert.True(ready);
    }

    void Ask() => XSdkHelper.GuangGaoReward(() => outcomes.Add("won"), "for", "on", "0", () => outcomes.Add("closed"), () => outcomes.Add("none"));

    /// <summary>
    /// Readiness waits for the adverts alone. One repair is enough to get the push address; a
    /// service that needs two leaves it empty, and the platform gets ready all the same.
    /// </summary>
    [Theory]
    [InlineData(0, true), InlineData(1, true), InlineData(2, false)]
    public void The_platform_is_ready_with_its_adverts_whatever_push_messages_do(int repairs, bool push)
    {
        DeviceServices.Push = new Push(repairs);
        XSdkHelper.Reg(() => ready = true);
        game.Run(5);
        Assert.False(ready);
        ads.Initialised!();
        game.Run(.3f);
        Assert.True(ready);
        Assert.Equal(push ? "address" : "", Prefs.GetText("push_token"));
    }

    [Fact]
    public void An_advert_that_is_never_ready_ends_the_wait()
    {
        Begin();
        ads.Ready = false;
        Ask();
        game.Run(3.2f);
        Assert.Equal(["none"], outcomes);
        Assert.False(XUpdate.IsPause());

        ads.Ready = true;                                           // it is still there for the next request
        Ask();
        game.Run(10);
        // The second advert is shown but never ended, so the only outcome is still the "none" of
        // the first request.
        Assert.Equal((1, 1), (ads.Shows, outcomes.Count));
    }

    [Fact]
    public void Only_a_reward_before_the_end_counts()
    {
        Begin();
        Ask();
        game.Run(.1f);
        ads.Listener.OnRewardedAdHiddenEvent();
        // Comes after the first advert has ended, so it may neither pay that request nor be saved
        // up for the next one.
        ads.Listener.OnRewardedAdReceivedRewardEvent(1, "late");
        game.Run(.1f);
        ads.Listener.OnRewardedAdLoadedEvent();
        Ask();
        game.Run(.1f);
        ads.Listener.OnRewardedAdHiddenEvent();
        game.Run(.1f);
        Assert.Equal(["closed", "closed"], outcomes);
        // Three loads: one from Begin and one after each advert that ended.
        Assert.Equal((2, 3), (ads.Shows, ads.Loads));
    }

    [Fact]
    public void An_advert_that_cannot_be_shown_counts_as_unavailable()
    {
        Begin();
        Ask();
        game.Run(.1f);
        ads.Listener.OnRewardedAdFailedToDisplayEvent(AdvertFault.NotLoaded, "");
        game.Run(.1f);
        Assert.Equal(["none"], outcomes);
        Assert.Equal(2, ads.Loads);
    }

    [Fact]
    public void A_load_that_succeeds_before_its_retry_is_due_logs_no_error()
    {
        Begin();
        ads.Listener.OnRewardedAdLoadFailedEvent(AdvertFault.NotLoaded, "");
        ads.Listener.OnRewardedAdLoadedEvent();
        game.Run(5);
        // The first load and one retry. A third would mean that a retry was still pending after
        // the load had succeeded.
        Assert.Equal(2, ads.Loads);
    }

    [Fact]
    public void A_failed_load_is_tried_again_and_serves_a_player_who_waits()
    {
        XSdkHelper.Reg(null);
        ads.Initialised!();
        ads.Listener.OnRewardedAdLoadFailedEvent(AdvertFault.SwitchedOff, "");
        Assert.Equal(2, ads.Loads);
        Ask();
        game.Run(2);
        // Ready is true all along, so it is the missing loaded event that holds the advert back.
        // Two seconds are still within the wait, and the advert is shown once the event comes.
        Assert.Equal(0, ads.Shows);
        ads.Listener.OnRewardedAdLoadedEvent();
        game.Run(10);
        Assert.Equal((1, 0), (ads.Shows, outcomes.Count));
    }

    [Fact]
    public void A_restart_ends_the_adapter_and_its_waits()
    {
        XSdkHelper.Reg(() => ready = true);
        XSdk.instance.Node.DestroyNow();
        // This answer arrives after the adapter's node is gone and must not report readiness.
        // Begin then shows that a new registration works.
        ads.Initialised!();
        game.Run(5);
        Assert.False(ready);
        Begin();
        Assert.Empty(game.Errors);
    }
}
