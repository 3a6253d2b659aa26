namespace Convoy.Game;

/// <summary>
/// The battle tab of the lobby, over the waiting convoy: where the player stands, the way into the battle, and the doors to
/// everything that he does between battles.
/// </summary>
public sealed partial class XMainStartUi : Component
{
    /// <summary>None while the tab is closed.</summary>
    public static XMainStartUi? instance { get; private set; }

    /// <summary>The bar with the player's resources.</summary>
    public XPropertyUi xpropertyUi;

    MainStartUi ui;
    XMainAniUi xMainAni;
    bool isInitShowUi;

    /// <summary>Opened together with the lobby's frame: it waits with its entrance until the player is in the game.</summary>
    bool isinit;

    /// <summary>The player has given the order; the tab is on its way out.</summary>
    bool isStarted;

    /// <summary>Opened from here. They make room when the bar leads to the store.</summary>
    Node? taskGo, qiandapGo;

    static XDataMgr Data => XDataMgr.instance;

    public static Node Open(bool isinit)
    {
        var tab = XTools.Clone(XGameConsts.k_main_start_ui)!.Add<XMainStartUi>();
        tab.isinit = isinit;
        return tab.Node;
    }

    /// <summary>Where coins start that fly into the bar; none while the tab is closed.</summary>
    public static Node? GetMoneyStarUITrans() => instance == null ? null : instance!.ui.air_start_trans;

    /// <summary>Into which the chapter map folds.</summary>
    public Node GetChapterTrans() => ui.chapter_box;

    public void Close() => Node.Destroy();

    protected override void Awake()
    {
        if (instance == null) instance = this;
        ui = Node.Need<MainStartUi>();
    }

    protected override void Start()
    {
        if (isinit) XMainGame.instance.CloseFlyAward();             // what was in flight ended with its scene
        BindButtons();
        ui.buzhen_tips_text.Content = XLanguage.GetText(XGameTexts.k_main_shangzhen_tips);
        xMainAni = Node.Add<XMainAniUi>();
        xMainAni.ani = ui.this_ani;
        xpropertyUi = ui.property_ui.Add<XPropertyUi>();
        xpropertyUi.diamondClickCb += MakeRoom;
        xpropertyUi.moenyClickCb += MakeRoom;
        ui.lv_slider.Fill = XMainUi.GetLvPer();
        ShowPlayer();
        UpdateEntries();
        XGuide.instance.regClickKey("【主界面】布阵按钮", ui.buzhen_btn);
        XGuide.instance.regClickKey("【主界面】开始战斗", ui.star_btn);
        XGuide.instance.regClickKey("任务", ui.task_btn);
        if (isinit) return;
        isInitShowUi = true;
        xMainAni.ShowThis(true);
    }

    protected override void Update()
    {
        if (!isInitShowUi && XMainGame.instance.isEnter)
        {
            isInitShowUi = true;
            xMainAni.ShowAni(true, null);
        }
        UpdateEntries();
        if (Data.player is null || XMainGame.instance.fly_award || isStarted || XUIManager.IsAnyPopUpOn()) return;
        ShowPlayer();
        if (XTouch.checkBanCb is null) PopUp();                     // the tutorial waits for one click: nothing may cover it
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    void MakeRoom()
    {
        if (taskGo != null) taskGo.Destroy();
        if (qiandapGo != null) qiandapGo.Destroy();
    }
}
