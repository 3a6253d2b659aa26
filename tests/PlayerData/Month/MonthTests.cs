namespace Convoy.Tests;

/// <summary>
/// A month of one player, day by day: he plays in the morning, at noon and in the evening, and does what there is to do.
/// Whatever the rules promise must hold at every step, and at the end of each day nothing may be missing or lost.
/// </summary>
public sealed partial class MonthTests : IDisposable
{
    const int k_days = 36;                                          // beyond the end of a PvP season
    static readonly DateTime first_day = new(2024, 3, 7);           // a Thursday

    readonly MemoryPrefs saved = new();
    readonly Random mood = new(7);                                  // the simulated player's choices; the game has its own generator
    TestGame game = TestGame.Start();

    static XDataMgr Data => XDataMgr.instance;
    static XPlayer Player => XDataMgr.instance.player!;
    static XStaticMgr Tables => XStaticMgr.instance;

    public void Dispose()
    {
        game.Dispose();
    }

    [Fact]
    public void A_month_of_play_breaks_no_rule()
    {
        for (int day = 0; day < k_days; day++)
        {
            if (day is 12 or 13) continue;                          // away, with an offer that he has not seen
            foreach (double hour in new[] { 7.8, 12.5, 20.25 })
            {
                Open(first_day.AddDays(day).AddHours(hour));
                Play();
                if (day == 11 && hour > 18) XPlayerController.actionAddReward($"商城礼包,{Tables.GetAllSPurchasesTypeTables("猎杀礼包")[0].id},0,1");
                CheckRules();
                Close();
                CheckSaves();
            }
        }
        CheckTheMonthWasFull();
    }

    void Play()
    {
        Lobby();
        TopUp();
        SignIn();
        CollectPatrol();
        VisitStore();
        for (int battle = 0; battle < 2; battle++)
        {
            PlayStage();
            RaiseArmy();
            Lobby();
        }
        if (XTurnOn.instance.IsOn("军营")) PlayPvp();
        if (XTurnOn.instance.IsOn("僵尸")) PlayZombies();
        ClaimEventGifts();
        CollectTasks();
        Overspend();
        Lobby();
    }

    /// <summary>A new process on what was saved.</summary>
    void Open(DateTime time)
    {
        game.Dispose();
        game = TestGame.Start(seed: (int)(time.Ticks / TimeSpan.TicksPerMinute));
        Device.Now = time;
        Prefs.Store = saved;

        XMainGame.instance.isInitLoading = true;
        XPlayer.InitUuid();
        XSave.instance.Init(XSdkHelper.GetUserUniqueID, XGameConsts.k_key_save_dt, false, XGameConsts.k_pp_key_all);
        XSave.instance.LoadAndCreate(false, XGameConsts.k_pp_version_key, XGameConsts.k_pp_version_value, XGameConsts.k_pp_key_all,
            XPlayerController.actionLoad, () => XPlayerController.actionCreate(), done => XSave.instance.DeleteAll(done), Assert.True);
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value;
        XTurnOn.instance.Load(XGameConsts.k_turn_on_save_s);
        XTaskManager.instance.Init();
        XRedPoint.instance.Init();
        XMainGame.instance.isInitLoading = false;
    }

    void Close()
    {
        Assert.Equal(0, XPlayerController.actionBigSave());
    }
}
