namespace Convoy.Game;

/// <summary>The game flow: which mode is running, scene changes, and what happens between them.</summary>
public sealed partial class XMainGame : Component
{
    static XMainGame? self;

    /// <summary>True from start-up until the battle scene is loaded and the lobby is open. The records are incomplete until then.</summary>
    public bool isInitLoading
    {
        get => XDataMgr.instance.isLoading;
        set => XDataMgr.instance.isLoading = value;
    }

    /// <summary>The loading screen has closed; the lobby's entrance animation waits for this.</summary>
    public bool isEnter;

    // Settings copied from the start scene.
    public bool isGM, isshwo_fps, is_enable_sdk = true;

    /// <summary>Flags for one-time pop-ups.</summary>
    public bool[] once_pop = [];

    /// <summary>The frame-rate counter of the current scene.</summary>
    XFps? FPS;

    const int k_icons = 8;

    /// <summary>Radius of the burst, then seconds: between two icons, of the burst, of the flight.</summary>
    const float k_spread = 50, k_interval = .025f, k_spread_time = .1f, k_fly_time = .8f;

    /// <summary>Gained, but not yet flown in.</summary>
    public long fly_money, fly_diamond;

    /// <summary>A currency is in flight: the lobby delays its pop-ups and counter updates.</summary>
    public bool fly_award;

    /// <summary>Currency types in flight. The bar keeps the old number of each until it arrives.</summary>
    public readonly List<string> flyawardTypeS = [];

    readonly List<Node> flyawardS = [];

    /// <summary>XStaticTypeS.k_game_type_...</summary>
    public int curGameType;

    const float k_online_every = 60, k_fps_every = 180;

    double startCheckTime, fpsStartLogTime;

    public static XMainGame instance => self == null ? self = XInstance.getInstance<XMainGame>("XMainGame", true)! : self;

    protected override void Update()
    {
        if (isInitLoading) return;
        if (FPS == null && XFps.instance != null)
        {
            FPS = XFps.instance;
            FPS.text.Node.Active = isshwo_fps;
        }
        XPlayerController.actionOnline();
        UpdateCheck();
    }

    /// <summary>The checks that run in every frame.</summary>
    public void UpdateCheck() => UpdateCheckStartPatrol();

    /// <summary>Starts the idle patrol once it is unlocked.</summary>
    public void UpdateCheckStartPatrol()
    {
        if (XPatrolController.actionIsOnPatrol()) XPatrolController.actionStart(false);
    }

    // Entering the game.

    /// <summary>Stores the build settings and applies the sound settings.</summary>
    public void Begin(bool isGM, bool isshow_fps, bool is_enable_sdk)
    {
        (this.isGM, isshwo_fps, this.is_enable_sdk) = (isGM, isshow_fps, is_enable_sdk);
        SetSound();
    }

    /// <summary>Reads and clears a flag of <see cref="once_pop"/>. False for an index out of range.</summary>
    public bool NeedPop(int index)
    {
        if (!once_pop.ElementAtOrDefault(index)) return false;
        once_pop[index] = false;
        return true;
    }

    /// <summary>Applies the player's settings to music and sound.</summary>
    public void SetSound()
    {
        bool sound = XSettingSave.GetSoundPlay();
        XMusic.ban = XSettingSave.GetBGMPlay() ? 0 : 1;
        XSound.isOn = sound;
        XSound.PauseAllSound(!sound);
        XSettingSave.SetSoundPlay(sound);
    }

    /// <summary>Called when the loading screen has closed: begins the tutorial, or offers to resume an interrupted battle.</summary>
    public void OnEnter()
    {
        // The overlay delays a lobby lesson: it must not start under this dialog, because "yes" leaves the lobby.
        bool isInterrupted = X4XController.On4XPve || XDataMgr.instance.playerChapter is { stage_attacking: not 0 };
        var overlay = isInterrupted ? XLoadingUiAlpha.Open(0, false) : null;
        XGuide.instance.Start();
        XGuide.instance.CheckCondS();
        overlay?.Close();

        if (XFightBaseUi.IsTutorial) PlayGame();
        else if (X4XController.On4XPve) XContinueGameUi.Open(false, PlayGame, GiveUpRegion);
        else if (XDataMgr.instance.playerChapter is { stage_attacking: not 0 } campaign)
        {
            int section = campaign.section;
            XContinueGameUi.Open(true, PlayGame, () => GiveUpStage(section));
        }
        isEnter = true;
    }

    /// <summary>Starts the battle of the loaded scene, if the battle tab is open.</summary>
    public static void PlayGame()
    {
        if (XMainStartUi.instance != null) XMainStartUi.instance.PlayGame();
    }

    /// <summary>Back to the first section; from a later one the battlefield has to change too.</summary>
    void GiveUpStage(int section)
    {
        XChapterController.actionResetSection();
        if (section >= 2) ToMain(null, true, XMainUi.guanka);
    }

    /// <summary>The troops go home, and the campaign's battlefield comes back.</summary>
    void GiveUpRegion()
    {
        foreach (var (id, count) in XDataMgr.instance.x4x!.x4x_pve_bings) X4XController.actionAddFreeBing(id, count);
        X4XController.actionResetPveData(true);
        ToMain(null, true, XMainUi.guanka);
    }

    // Currency icons flying into the bar at the top of the lobby.

    public long FlyMoney { get => fly_money; set => fly_money = value; }
    public long FlyDiamond { get => fly_diamond; set => fly_diamond = value; }
    public bool FlyAward { get => fly_award; set => fly_award = value; }

    /// <summary>Plays the fly-in for the money gained.</summary>
    public void FlyZiChan()
    {
        if (fly_money <= 0) return;
        fly_award = FlyZiChan(XFlyeffUi.fly_money, () => fly_award = false);
        fly_money = 0;
    }

    /// <param name="award_type">Kind of icon, or currency type.</param>
    /// <returns>False when the lobby is not open; then the callback never runs.</returns>
    public bool FlyZiChan(string award_type, Action? cbOver)
    {
        if (XMainStartUi.GetMoneyStarUITrans() is not { } from || XMainStartUi.instance!.xpropertyUi.GetAirUIObj(award_type) is not { } to)
            return false;
        flyawardS.Add(XFlyeffUi.Open(award_type, from, to, null, k_icons, 0, null, () =>
        {
            cbOver?.Invoke();
            XSound.Play(XGameConsts.k_fly_money);
        }, k_spread, k_interval, k_spread_time, k_fly_time, k_interval, canthrough: true));
        return true;
    }

    /// <summary>Ends every flight that began here.</summary>
    public void CloseFlyAward()
    {
        fly_award = false;
        foreach (var flight in flyawardS) flight.Destroy();
        flyawardS.Clear();
    }

    // The running mode. BattleController describes each of these values.

    public bool IsGameMain => curGameType == XStaticTypeS.k_game_type_main;
    public bool IsGameZombie => curGameType == XStaticTypeS.k_game_type_zombie;

    public bool GameIsOver => Battle != null && Battle.isOver;
    public bool GameIsOverOrIng => Battle != null && Battle.isOverOrIng;
    public bool GameIsOnPvp => BattleController.IsOnPvp;
    public XRouGeMgr? GameRouGe => Battle.Alive()?.rouGe;
    public int GameRouGeRefeshNum => Battle.Alive()?.rouGeRefeshNum ?? 0;
    public int GameRouGeAllInNum => Battle.Alive()?.rouGeAllInNum ?? 0;
    public Node? GameCamshake => Battle.Alive()?.camshake;
    public Node? GameCurContainer => Battle.Alive()?.cur_container;
    public XFightBaseUi? MainFightUi => Battle.Alive()?.Hud;

    public XBaseObject? GameJiHuoObj
    {
        get => Battle.Alive()?.jiHuoObj;
        set
        {
            if (Battle != null) Battle.jiHuoObj = value;
        }
    }

    static BattleController? Battle => BattleController.Current;

    // Periodic reports to the analytics. Times are seconds of real time.

    /// <summary>Adverts may be offered twice in a row.</summary>
    public bool IsNeedTwiceAD => XTurnOn.instance.IsOn(XGameConsts.k_turn_on_twice_guanggao) && XSdkHelper.UseBPack;

    public void StartCheckLogTotalOnlineTime() => startCheckTime = Time.RealNow;
    public void StartLogFPS() => fpsStartLogTime = Time.RealNow;

    /// <summary>Reports the time played, once a minute.</summary>
    public void UpdateCheckLogTotalOnlineTime()
    {
        if (Time.RealNow - startCheckTime <= k_online_every) return;
        XPlayerController.actionLogOnlineTime();
        StartCheckLogTotalOnlineTime();
    }

    /// <summary>Reports the frame rate and the machine, every three minutes.</summary>
    public void UpdateLogFPS()
    {
        if (FPS == null || Time.RealNow - fpsStartLogTime <= k_fps_every || XDataMgr.instance.playerChapter is not { } at) return;
        var (width, height, rate) = Device.Displays[0];
        XSdkHelper.Log_fps(at.chapter, at.stage, at.section.ToString(), "", FPS.Fps, "", Device.ProcessorName, Device.GraphicsName,
            $"{width} x {height} @ {rate}Hz", (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20), 0, 0, 0);
        StartLogFPS();
    }
}
