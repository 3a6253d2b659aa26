namespace Convoy.Game;

/// <summary>
/// The start of the game, on an object of the first scene: services, tables, the player's records, the battle scene, the lobby.
/// Each step begins when the one before reports back, and the last ones run when that scene is gone.
/// </summary>
public sealed partial class XMain : Component
{
    // How this game is built; the scene sets it.
    public bool isGM;                                           // the GM console can be opened
    public bool isguide = true;                                 // there is a tutorial
    public bool isshow_fps = true;
    public bool is_tip_clear_player_prefs;                      // ask first whether to wipe all saves
    public bool is_clear_player_prefs;                          // wipe all saves
    public int default_resolution_lv;                           // 0 is the sharpest
    public bool is_adapt_resolution = true;                     // lower it while the frame rate is low
    public bool is_enable_sdk = true;                           // use the platform's services
    public bool is_use_server_save;                             // keep a copy of the saves on the backend
    public string server_host = "";                             // the backend's address, "https://host"; empty: there is none
    public XSdkHelper.ABChoose set_AorB;
    public XLanguage.LanguageChoose set_language;

    // How often the platform may show an advert between two battles; -1 leaves it to the platform.
    public int delayBeforeFirstInterstitial = -1, delayBetweenInterstitials = -1, maxLevelsBetweenInterstitials = -1,
        delayBetweenRewardedVideoAndInterstitial = -1;

    /// <summary>Asks whether to wipe all saves: its first child is the button that does, its second the one that keeps them.</summary>
    public Node IsClearNote;

    // These outlive the first scene.
    static XLoadingUi? loadingUi;
    static bool isInitedGameData;

    static XMain() => World.Ended += () => (loadingUi, isInitedGameData) = (null, false);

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
}
