namespace Convoy.Game;

/// <summary>
/// The frame of the lobby: the bar with its tabs, each of which opens a screen of its own. While it is there, it also keeps the
/// player's day going: top-ups, the store, duels, the zombie week, tasks.
/// </summary>
public sealed partial class XMainUi : Component
{
    // The tabs.
    public const int bingzhong = 0, junying = 1, guanka = 2, activity = 3, store = 4;

    /// <summary>None while there is no lobby.</summary>
    public static XMainUi? self { get; private set; }

    MainUi ui;
    XMainAniUi xMainAni;

    /// <summary>The screen of the present tab; the activity tab has none.</summary>
    Node? cur_ui;

    int cur_option_idx = -1, option_idx;
    bool isInitShowUi;

    /// <param name="option_idx">The tab to show; a frame that is open keeps its own.</param>
    public static void Open(int option_idx)
    {
        if (self == null) XTools.Clone(XGameConsts.k_main_ui)!.Add<XMainUi>();
        self!.option_idx = option_idx;
    }

    /// <summary>Goes to a tab as if the player had pressed it.</summary>
    public static void Show(int option_idx)
    {
        var frame = self!;
        frame.SwitchTo(option_idx, isInit: false);
        if (frame.cur_option_idx == option_idx) frame.ui.togS[option_idx].On = true;
    }

    /// <summary>Slides the frame out and ends it.</summary>
    public void HideAndClose()
    {
        if (isInitShowUi) xMainAni.ShowAni(false, Close);
        else
        {
            isInitShowUi = true;
            Close();
        }
    }

    /// <summary>Ends the frame and the screen of its tab.</summary>
    public static void Close()
    {
        if (self == null) return;
        if (self.cur_ui != null) self.cur_ui.Destroy();
        self.Node.Destroy();
    }

    protected override void Awake()
    {
        XRedPoint.instance.Init();
        self = this;
    }

    protected override void Start()
    {
        ui = Node.Need<MainUi>();
        InitTabs();
        xMainAni = Node.Add<XMainAniUi>();
        xMainAni.ani = ui.this_ani;
        XGuide.instance.regClickKey("【主界面】战斗按钮", ui.togS[guanka]);
        XGuide.instance.regClickKey("【主界面】军营按钮", ui.togS[junying]);
        XGuide.instance.regClickKey("Army", ui.togS[bingzhong]);
    }

    protected override void Update()
    {
        if (!isInitShowUi && XMainGame.instance.isEnter)
        {
            isInitShowUi = true;
            xMainAni.ShowAni(true, null);
        }
        XPlayerController.actionUpdateFreeRes();
        XShopController.actionUpdateShopGoodsTimes();
        XShopController.UpdateStoreGift();
        XPvpController.actionLvUp();
        XZombieController.actionUpdateFreeRes();
        UpdateBadges();
        XTaskManager.instance.randsome_check_fresh(XTaskStaticS.tag_daily);
        XTaskManager.instance.randsome_check_fresh(XTaskStaticS.tag_weekly);
        XTaskManager.instance.randsome_check_fresh(XTaskStaticS.tag_achievement);
        UpdateGreys();
    }

    protected override void OnDestroy()
    {
        if (self == this) self = null;
    }
}
