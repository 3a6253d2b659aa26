/*
 * Runs the start as a chain of callbacks: Begin sets up services, LoadTables and LoadPlayer bring
 * in the data, OnPlayerLoaded starts the systems that use it, and EnterGame opens the main scene.
 * Two flags hold saving back: isInitedGameData turns true once the records are loaded and
 * corrected, and isInitLoading turns false when ToMain reports back. Until both have changed,
 * SaveAll does nothing.
 */
namespace Convoy.Game;

// The steps of the start, in their order.
public sealed partial class XMain
{
    /// <summary>
    /// Becomes guide_id_default if isguide is set; otherwise that id is 0 and guide_cond_use is
    /// false.
    /// </summary>
    const int k_first_guide = 1;

    void Begin()
    {
        XGameConsts.server_host = server_host;
        XMainGameWeb.Server_InitUrl();
        XPlayer.InitUuid();
        XSdkHelper.SetABTestDefault(set_AorB);
        XLanguage.languageChoose = set_language;
        XSceneLoader.SetEmpty(XGameConsts.k_empty_scene);
        loadingUi = XLoadingUi.Open();
        // With the SDK on, the tables wait until Reg calls back.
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
        // Can be registered before anything is loaded, because SaveAll itself turns early calls
        // away.
        XOnApp.RegSave(SaveAll);
        XSave.instance.LoadAndCreate(is_clear_player_prefs, XGameConsts.k_pp_version_key, XGameConsts.k_pp_version_value, XGameConsts.k_pp_key_all,
            XPlayerController.actionLoad, () => XPlayerController.actionCreate(), ClearSave, OnPlayerLoaded);
    }

    /// <summary>The player's id may have gone with the rest.</summary>
    static void ClearSave(Action next) => XSave.instance.DeleteAll(() =>
    {
        // Comes before next, so that the steps after the wipe find an id again.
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
            // The start ends here with the loading screen still up. isInitedGameData stays false,
            // so SaveAll cannot write over the stored records.
            Log.Warning("初始化游戏失败，请检查网络后，重启游戏重试");
            return;
        }
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value;
        XTurnOn.instance.Load(XGameConsts.k_turn_on_save_s);
        XTaskManager.instance.Init();
        XGuide.instance.Init();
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
        // A negative usegm leaves the choice to the scene's isGM; otherwise 1 turns it on and 0
        // off.
        game.isGM = XSdkHelper.usegm < 0 ? isGM : XSdkHelper.usegm == 1;
        game.isshwo_fps = isshow_fps;
        game.is_enable_sdk = is_enable_sdk;
        game.SetSound();
        game.ToMain(() =>
        {
            loadingUi!.Close(OnLoadingOver);
            game.isInitLoading = false;
        }, false, XMainUi.guanka);
    }

    /// <summary>
    /// Static, because this component may have gone with the first scene; it needs just the static
    /// loadingUi.
    /// </summary>
    static void OnLoadingOver()
    {
        XSdkHelper.Log_init(1, "loading关闭", 0, "", XTools.GetNetworkType());
        loadingUi!.RealClose();
        XMainGame.instance.OnEnter();
    }
}
