/*
 * Exercises XSdk, its platform adapters and the main-thread queue through callbacks that append to
 * the shared list heard, whose content and order the tests then compare. A test registers an
 * adapter, or none to get the fallback, makes a request and advances the game clock with Step or
 * Run until the answer is due. Requests that block touch are also checked to release it through
 * XLoadingMgr.
 */
namespace Convoy.Tests;

public sealed class SdkTests : IDisposable
{
    sealed class Recorder : XSdkPlatformBase
    {
        public readonly List<string> Calls = [];
        public override void SetRoleInfo(string roleId, string roleName, string roleLevel) => Calls.Add($"{roleId} {roleName} {roleLevel}");
        public override void Redeem(string redeemCode, Action<string>? succCB, Action<int, string>? failCB) => succCB?.Invoke("reply to " + redeemCode);
    }

    readonly TestGame game = TestGame.Start();
    readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void Answers_from_any_thread_run_in_their_order_and_one_that_fails_stops_no_other()
    {
        var queue = new MainThreadQueue();
        var thread = new Thread(() =>
        {
            // Each action writes the list's length at the moment it runs, so the numbers 0 to 998
            // come out gapless only if the 999 working actions run in order; action 500 throws and
            // adds nothing.
            for (int i = 0; i < 1000; i++) queue.QueueOnMainThread(i == 500 ? () => throw new InvalidOperationException() : () => heard.Add($"{heard.Count}"));
        });
        thread.Start();
        // Joining first makes sure that all thousand actions are queued before the single update
        // below.
        thread.Join();
        queue.QueueOnMainThread(null);
        // An action queued while the queue is being worked off waits for the next update, which
        // keeps one update from running without end.
        queue.QueueOnMainThread(() => queue.QueueOnMainThread(() => heard.Add("next")));
        queue.UpdateDoActions();
        Assert.Equal(Enumerable.Range(0, 999).Select(i => $"{i}"), heard);
        queue.UpdateDoActions();
        Assert.Equal("next", heard[^1]);
        // One error for the throwing action, so the null entry was ignored without a report.
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void Only_the_first_outcome_of_a_request_counts()
    {
        XSdk.instance.Reg<XSdkPlatformDemo>();
        XSdk.instance.GuangGaoReward(() => heard.Add("won"), () => heard.Add("closed"), null, () => heard.Add("open"), "");
        XSdk.instance.OnGuangGao();
        // The failure arrives after the success and must call neither "closed" nor a second
        // outcome.
        XSdk.instance.OnGuangGaoFail();
        game.Step();
        Assert.Equal(["open", "won"], heard);
    }

    [Fact]
    public void The_start_waits_a_second_where_there_is_no_platform_also_in_a_pause()
    {
        // The wait has to run on time that the pause does not stop; 0.9 s is too early and 1.1 s
        // is enough.
        XUpdate.Pause();
        XSdk.instance.Init(() => heard.Add("ready"));
        game.Run(.9f);
        Assert.Empty(heard);
        game.Run(.2f);
        Assert.Equal(["ready"], heard);
    }

    [Fact]
    public void The_platform_learns_who_plays_once_the_record_is_loaded()
    {
        XSdk.instance.Reg<Recorder>();
        var adapter = XSdk.instance.Node.Get<Recorder>()!;
        XPlayer.id = "me";
        // Without a player record there is no name or level to send, so this call must leave no
        // entry in adapter.Calls.
        XSdkHelper.SetRoleInfoToSDK();
        XDataMgr.instance.player = new XPlayer { name = "Aria", lv = 18 };
        XSdkHelper.SetRoleInfoToSDK();
        XPlayer.id = "";
        Assert.Equal(["me Aria 18"], adapter.Calls);
    }

    [Fact]
    public void A_gift_code_blocks_touch_until_it_is_answered()
    {
        void Answered(string text)
        {
            heard.Add(text);
            // Checked inside the callback: touch must be free before the answer is handed over,
            // since the caller may open something at once.
            Assert.False(XLoadingMgr.Instance.isAnyLoadingOn());
        }
        XSdkHelper.InquireRedeem("A1", null, (code, text) => Answered($"{code}{text}"));
        Assert.True(XLoadingMgr.Instance.isAnyLoadingOn());
        // Without an adapter the failure comes only after a delay, with code -1 and no text, hence
        // the bare "-1" below.
        game.Run(1.1f);
        XSdk.instance.Reg<Recorder>();
        XSdkHelper.InquireRedeem("A1", Answered, null);
        Assert.Equal(["-1", "reply to A1"], heard);
    }

    [Theory]
    [InlineData("""{"tools":[{"name":"Gold","key":"money","count":"500"},{"name":"Gem","key":"diamond","count":9000000000}]}""",
        "Gold money 500, Gem diamond 9000000000")]
    [InlineData("""{"tools":[]}""", "")]
    [InlineData("""{"tools":null}""", null)]
    [InlineData("[]", null)]
    [InlineData("<html>", null)]
    public void Rewards_of_a_gift_code(string reply, string? rewards)
    {
        var list = XSdkRedeem.ParseRedeemRewards(reply);
        Assert.Equal(rewards, list is null ? null : string.Join(", ", list.Select(reward => $"{reward.name} {reward.key} {reward.num}")));
    }

    [Fact]
    public void The_demo_platform_shows_a_banner_and_adverts_between_screens()
    {
        XSdk.instance.Reg<XSdkPlatformDemo>();
        // Closing with no banner open has to be harmless, and showing twice must leave a single
        // banner.
        XSdkHelper.GuangGaoBannerClose();
        XSdkHelper.GuangGaoBannerShow();
        XSdkHelper.GuangGaoBannerShow();
        game.Step();
        Assert.Single(Scenes.FindAll<XAdUiBottomDemo>());

        XSdkHelper.GuangGaoFullScreen(() => heard.Add("closed"), "", "");
        game.Run(4.8f);
        // The close button has no effect at 4.8 s but works at 5.1 s, so the advert cannot be
        // skipped early.
        game.Tap("closeBtn");
        Assert.Empty(heard);
        game.Run(.3f);
        game.Tap("closeBtn");
        game.Run(.1f);
        Assert.Equal(["closed"], heard);
        // The advert must not leave the game paused after closing.
        Assert.False(XUpdate.IsPause());
        XSdkHelper.GuangGaoBannerClose();
        game.Step();
        Assert.Null(Scenes.Find<XAdUiBottomDemo>());
    }

    [Fact]
    public void What_the_adapter_does_not_offer_fails_and_gives_touch_back()
    {
        XSdk.instance.Reg<XSdkPlatformAndroid>();
        int failures = 0;
        XSdkHelper.InquireRedeem("code", null, (_, _) => failures++);
        XSdkHelper.ConfirmCode("code", null, (_, _) => failures++);
        XSdkHelper.GuangGaoFullScreen(null, "", "", () => failures++);
        game.Run(1);
        // Each request has to call its failure callback exactly once; a missing call would leave
        // the caller waiting.
        Assert.Equal(3, failures);
        Assert.False(XLoadingMgr.Instance.isAnyLoadingOn());
    }
}
