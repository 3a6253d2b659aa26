namespace Convoy.Game;

/// <summary>
/// The game's start-up sequence, on an object of the first scene: services, tables, the player's records, the battle scene, the lobby.
/// Each step begins when the one before calls back, and the last ones run after that scene is unloaded.
/// </summary>
public sealed class XMain : Component
{
    // Build settings, set by the scene.
    public bool isGM;                                           // the GM console can be opened
    public bool isguide = true;                                 // enables the tutorial
    public bool isshow_fps = true;
    public bool is_tip_clear_player_prefs;                      // ask first whether to wipe all saves
    public bool is_clear_player_prefs;                          // wipe all saves
    public int default_resolution_lv;                           // 0 is the sharpest
    public bool is_adapt_resolution = true;                     // lower it while the frame rate is low
    public bool is_enable_sdk = true;                           // use the platform's services
    public bool is_upload_error = true;                         // read only by CreateErrorReports, which nothing calls
    public bool is_use_server_save;                             // keep a copy of the saves on the backend
    public string server_host = "";                             // the backend's address, "https://host"; empty for no backend
    public XSdkHelper.ABChoose set_AorB;
    public XLanguage.LanguageChoose set_language;

    // How often the platform may show an advert between two battles; -1 leaves it to the platform.
    public int delayBeforeFirstInterstitial = -1, delayBetweenInterstitials = -1, maxLevelsBetweenInterstitials = -1,
        delayBetweenRewardedVideoAndInterstitial = -1;

    /// <summary>Asks whether to wipe all saves: its first child is the wipe button, its second the keep button.</summary>
    public Node IsClearNote;

    // These outlive the first scene.
    static XLoadingUi? loadingUi;
    static bool isInitedGameData;

    const int k_first_guide = 1;

    protected override void Awake() => Device.ScreenSleeps = false;

    protected override void Start()
    {
        XMainGame.instance.isInitLoading = true;
        Device.AskPermission("android.permission.POST_NOTIFICATIONS");
        IsClearNote.Active = is_tip_clear_player_prefs;
        if (!is_tip_clear_player_prefs)
        {
            Begin();
            return;
        }
        IsClearNote.Child(0)!.Need<Button>().Clicked += () => Answer(true);
        IsClearNote.Child(1)!.Need<Button>().Clicked += () => Answer(false);
    }

    void Answer(bool wipe)
    {
        is_clear_player_prefs = wipe;
        IsClearNote.Active = false;
        Begin();
    }

    /// <summary>Starts to report the first error of the run.</summary>
    public void CreateErrorReports()
    {
        if (is_upload_error) new Node(nameof(XEngineLogEvent)).Add<XEngineLogEvent>().OnlyOnce = true;
    }

    /// <summary>Passes the player's ids to the error reports, once the platform knows them.</summary>
    public static void InitErrorReports() =>
        XEngineLogEvent.instance.Alive()?.Init(XGameConsts.game, XGameConsts.version, XSdkHelper.GetUserUniqueID(), XSdkHelper.GetDeviceID());

    /// <summary>Gives the languages their tables, right after those are loaded.</summary>
    public static void InitLanguage() => XLanguage.InitLaguage(
        (key, language) => XStaticMgr.instance.GetLangugeImage(key) is { } row ? Column(language, row.chinese, row.english) : "",
        (key, language) => XStaticMgr.instance.GetLangugeText(key) is { } row ? Column(language, row.chinese, row.english) : "");

    static string Column(XLanguage.LanguageChoose language, string chinese, string english) => language switch
    {
        XLanguage.LanguageChoose.cn => chinese,
        XLanguage.LanguageChoose.en => english,
        _ => "",
    };

    // The start-up steps, in order.

    void Begin()
    {
        XGameConsts.server_host = server_host;
        XMainGameWeb.Server_InitUrl();
        XPlayer.InitUuid();
        XSdkHelper.SetABTestDefault(set_AorB);
        XLanguage.languageChoose = set_language;
        XSceneLoader.SetEmpty(XGameConsts.k_empty_scene);
        ZezEru39.SetGame(XGameConsts.game);
        loadingUi = XLoadingUi.Open();
        if (!is_enable_sdk) LoadTables();
        else XSdkHelper.Reg(() =>
        {
            XSdkHelper.SetFSDisplayConditions(delayBeforeFirstInterstitial, delayBetweenInterstitials, maxLevelsBetweenInterstitials,
                delayBetweenRewardedVideoAndInterstitial);
            LoadTables();
        });
    }

    void LoadTables()
    {
        XSdkHelper.Log_init(0, "sdk初始化完成", 0, "", XTools.GetNetworkType());
        (XStaticIdS.guide_id_default, XStaticIdS.guide_cond_use) = isguide ? (k_first_guide, true) : (0, false);
        XStaticMgr.instance.Init();
        InitLanguage();
        LoadPlayer();
    }

    void LoadPlayer()
    {
        XSave.instance.Init(XSdkHelper.GetUserUniqueID, XGameConsts.k_key_save_dt, is_use_server_save, XGameConsts.k_pp_key_all);
        XSave.instance.beforeTimedSave = XPlayerController.StoreRecords;
        XSave.instance.tellSaveFailed = TellSaveFailed;
        XOnApp.RegSave(SaveAll);
        XSave.instance.LoadAndCreate(is_clear_player_prefs, XGameConsts.k_pp_version_key, XGameConsts.k_pp_version_value, XGameConsts.k_pp_key_all,
            XPlayerController.actionLoad, () => XPlayerController.actionCreate(), ClearSave, OnPlayerLoaded);
    }

    /// <summary>Leaving the window and starting an advert save too, but then nobody would see the toast.</summary>
    static bool TellSaveFailed()
    {
        if (!Device.HasFocus || AdvertBracket.IsTaken) return false;
        // Saves run between frames. A toast created there would be drawn once before it has its text.
        FrameQueue.Post(() => XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_save_failed)));
        return true;
    }

    /// <summary>Wiping may also have deleted the player's id.</summary>
    static void ClearSave(Action next) => XSave.instance.DeleteAll(() =>
    {
        XPlayer.InitUuid();
        next();
    });

    /// <summary>Before the records are complete, a save would write half of them.</summary>
    static void SaveAll()
    {
        if (!isInitedGameData || XMainGame.instance.isInitLoading) return;
        Log.Warning("XPlayerController.actionBigSave");
        XPlayerController.actionBigSave();
    }

    void OnPlayerLoaded(bool loaded)
    {
        if (!loaded)
        {
            Log.Warning("初始化游戏失败，请检查网络后，重启游戏重试");
            return;
        }
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value;
        XTurnOn.instance.Load(XGameConsts.k_turn_on_save_s);
        XTaskManager.instance.Init();
        XGuide.instance.Init(XGameConsts.k_is_debug_guide_click_rect);
        XImGuide.Init();
        XPlayerController.actionFixData();
        X4XController.actionBackOnline();
        isInitedGameData = true;
        XSdkHelper.SetRoleInfoToSDK();
        EnterGame();
    }

    void EnterGame()
    {
        (XSetResolution.default_lv, XSetResolution.use_set) = (default_resolution_lv, is_adapt_resolution);
        XSetResolution.InitSet1080();
        var game = XMainGame.instance;
        game.Begin(XSdkHelper.usegm < 0 ? isGM : XSdkHelper.usegm == 1, isshow_fps, is_enable_sdk);
        game.ToMain(() =>
        {
            loadingUi!.Close(OnLoadingOver);
            game.isInitLoading = false;
        }, false, XMainUi.guanka);
    }

    static void OnLoadingOver()
    {
        XSdkHelper.Log_init(1, "loading关闭", 0, "", XTools.GetNetworkType());
        loadingUi!.RealClose();
        XMainGame.instance.OnEnter();
    }
}
