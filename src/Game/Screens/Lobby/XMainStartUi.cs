namespace Convoy.Game;

/// <summary>
/// The battle tab of the lobby, over the waiting convoy: the campaign progress, the start button, and the entries to everything between
/// battles.
/// </summary>
public sealed partial class XMainStartUi : GameScreen<XMainStartUi, MainStartUi>
{
    /// <summary>Null while the tab is closed.</summary>
    public static XMainStartUi? instance => self;

    /// <summary>The bar with the player's resources.</summary>
    public XPropertyUi xpropertyUi;
    public XPropertyUi XPropertyUi => xpropertyUi;

    XMainAniUi xMainAni;
    bool isInitShowUi;

    /// <summary>Opened together with the lobby's frame: it waits with its entrance until the player is in the game.</summary>
    bool isinit;

    /// <summary>Start was pressed, and the tab is sliding out.</summary>
    bool isStarted;

    /// <summary>The game time at which the tab has slid in. No pop-up opens earlier, least of all behind the loading screen.</summary>
    double popUpsFrom;

    /// <summary>Opened from here. They make room when the bar leads to the store.</summary>
    Node? taskGo, qiandapGo;

    /// <summary>A battle has been started; the tab is only still sliding out.</summary>
    public bool IsLeaving => isStarted;

    static XDataMgr Data => XDataMgr.instance;

    public static Node Open(bool isinit)
    {
        var tab = Create(XGameConsts.k_main_start_ui);
        tab.isinit = isinit;
        return tab.Node;
    }

    /// <summary>Where coins start that fly into the bar; null while the tab is closed.</summary>
    public static Node? GetMoneyStarUITrans() => instance == null ? null : instance!.ui.air_start_trans;

    /// <summary>Into which the chapter map folds.</summary>
    public Node GetChapterTrans() => ui.chapter_box;

    /// <summary>Whether a dialog is open.</summary>
    public bool UpdateDialog() => XDialogMgr.Instance.isAnyDialogOn();

    public void UpdateSelfShow(bool isShow) => ui.this_go.Active = isShow;

    /// <summary>Ends the flights of coins.</summary>
    public void CloseFlyAwrad() => XMainGame.instance.CloseFlyAward();

    protected override void Start()
    {
        if (isinit) CloseFlyAwrad();                                // what was in flight ended with its scene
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
            popUpsFrom = Time.Now + XMainAniUi.k_seconds;
        }
        UpdateEntries();
        if (Data.player is null || XMainGame.instance.fly_award || isStarted || XUIManager.IsAnyPopUpOn()) return;
        ShowPlayer();
        bool isTutorialWaiting = XTouch.checkBanCb is not null || XNewHandTalkUi.self != null;      // nothing may cover a lesson
        if (isInitShowUi && Time.Now >= popUpsFrom && !isTutorialWaiting) PopUp();
    }

    void MakeRoom()
    {
        if (taskGo != null) taskGo.Destroy();
        if (qiandapGo != null) qiandapGo.Destroy();
    }
}
