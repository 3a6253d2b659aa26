using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The frame of the lobby: the bar with its tabs, each of which opens a screen of its own. While it is open, it also runs the timed
/// refreshes: top-ups, the store, duels, the zombie week, tasks.
/// </summary>
public sealed class XMainUi : GameScreen<XMainUi, MainUi>
{
    // The tabs.
    public const int bingzhong = 0, junying = 1, guanka = 2, activity = 3, store = 4;

    XMainAniUi xMainAni;

    /// <summary>The screen of the current tab; the activity tab has none.</summary>
    Node? cur_ui;

    int cur_option_idx = -1, option_idx;
    bool isInitShowUi;

    /// <summary>Entry of XShuZhi.k_base_unlock_stages for the barracks.</summary>
    const string k_barracks = "1";
    /// <summary>Chapter and stage.</summary>
    static readonly List<int> barracksStage = XStrAry.Read<int>(XShuZhi.k_base_unlock_stages[k_barracks], "_");

    readonly bool[] isGreyS = new bool[tabs.Length];

    const float k_rise_seconds = .5f;
    const float k_bing_rise = 100, k_bing_wait = .5f, k_bing_fade = .3f;

    const float k_icon_big = 1.2f, k_icon_seconds = .15f;

    /// <param name="TurnOn">Feature switch that opens the tab, and the stage that turns it on.</param>
    readonly record struct Tab(string TurnOn, string Stage, Func<bool, Node?> Open);

    static readonly Tab[] tabs =
    [
        new("", "", _ => XArmyUi.Open(null)),
        new(XGameConsts.k_turn_on_junying, XShuZhi.junying_unlock, _ => XJunYingUi.Open()),
        new("", "", XMainStartUi.Open),
        new(XGameConsts.k_turn_on_activity, XShuZhi.shop_activity, _ => null),
        new(XGameConsts.k_turn_on_shop, XShuZhi.shop_unlock, _ => XStoreUi.Open(null)),
    ];

    /// <param name="option_idx">The tab to show; a frame that is open keeps its own.</param>
    public static void Open(int option_idx)
    {
        if (self == null) Create(XGameConsts.k_main_ui);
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
        Node.GetOrAdd<UiGroup>().CatchesPointer = false;            // a perk pick may stop the time half-way out
        if (isInitShowUi) xMainAni.ShowAni(false, Close);
        else
        {
            isInitShowUi = true;
            Close();
        }
    }

    /// <summary>Ends the frame and the screen of its tab.</summary>
    public static new void Close()
    {
        if (self == null) return;
        if (self.cur_ui != null) self.cur_ui.Destroy();
        self.CloseAfter(null);
    }

    public bool HasTabScreen => cur_ui != null;

    /// <summary>Closes the screen of the tab and keeps the frame, which uncovers the scene. Another tab opens its screen as usual.</summary>
    public void CloseTabScreen()
    {
        if (cur_ui != null) cur_ui.Destroy();
        cur_ui = null;
    }

    /// <summary>Whether a dialog is open.</summary>
    public bool UpdateDialog() => XDialogMgr.Instance.isAnyDialogOn();

    /// <summary>Shows or hides the frame together with the screen of its tab.</summary>
    public void UpdateSelfShow(bool isShow)
    {
        ui.this_go.Active = isShow;
        if (cur_ui != null) cur_ui.Active = isShow;
    }

    protected override void Awake()
    {
        base.Awake();
        XRedPoint.instance.Init();
    }

    protected override void Start()
    {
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
        if (!AdvertBracket.IsTaken) RefreshTasks();                 // midnight must not take the tasks that an advert is about to double
        UpdateGreys();
    }

    /// <summary>Draws new tasks for each set whose period is over.</summary>
    internal static void RefreshTasks()
    {
        XTaskManager.instance.randsome_check_fresh(XTaskStaticS.tag_daily);
        XTaskManager.instance.randsome_check_fresh(XTaskStaticS.tag_weekly);
        XTaskManager.instance.randsome_check_fresh(XTaskStaticS.tag_achievement);
    }

    // The tabs' badges and locks.

    void UpdateBadges()
    {
        bool bing = IsRed(XRedPoint.k_maim_bigbing), prop = IsRed(XRedPoint.k_maim_bigprop);
        ui.rp_bing.Active = bing;
        ui.rp_bing_lvup.Active = !bing && IsRed(XRedPoint.k_maim_bigbing_lvup);
        ui.rp_prop.Active = prop;
        ui.rp_prop_lvup.Active = !prop && IsRed(XRedPoint.k_maim_bigprop_lvup);
        ui.rp_store.Active = IsTurnedOn(XGameConsts.k_turn_on_shop) && IsRed(XRedPoint.k_mian_store);
        ui.rp_junying.Active = IsTurnedOn(XGameConsts.k_turn_on_junying) && IsRed(XRedPoint.k_main_junying);
    }

    void UpdateGreys()
    {
        SetGrey(store, !IsTurnedOn(XGameConsts.k_turn_on_shop));
        SetGrey(activity, !IsTurnedOn(XGameConsts.k_turn_on_activity));
        SetGrey(junying, !IsBarracksPassed());
    }

    void SetGrey(int tab, bool isGrey)
    {
        if (isGreyS[tab] == isGrey) return;
        isGreyS[tab] = isGrey;
        if (isGrey) UIGray.SetUIGray(ui.icons[tab]);
        else UIGray.Recovery(ui.icons[tab]);
    }

    /// <summary>The icon follows the campaign; the lock of the tab follows its switch.</summary>
    static bool IsBarracksPassed() =>
        XDataMgr.instance.playerChapter is { } at && (at.chapter, at.stage).CompareTo((barracksStage[0], barracksStage[1])) > 0;

    static bool IsRed(string key) => XRedPoint.instance.IsRed(key);
    static bool IsTurnedOn(string key) => XTurnOn.instance.IsOn(key);

    /// <summary>The player's progress to the next level, 0 to 1.</summary>
    public static float GetLvPer()
    {
        if (XDataMgr.instance.player is not { } player || XStaticMgr.instance.GetLvTable(player.lv + 1) is not { cur_exp: > 0 } next) return 1;
        long gained = player.exp - (XStaticMgr.instance.GetLvTable(player.lv)?.exp ?? 0);
        return Math.Clamp(gained / (float)next.cur_exp, 0, 1);
    }

    /// <summary>Shows a gain of troops as a rising number.</summary>
    public static void ShowBingNum(int n)
    {
        if (n <= 0) return;
        if (self != null)
        {
            var number = XTools.Clone(self.ui.numItem);
            number.SetParent(self.ui.numtrans, keepWorldPose: false);
            number.Need<MainItemUi>().numtext.Content = $"+{n}";
            Float(number, k_bing_rise, k_bing_wait, k_bing_fade);
        }
        if (XX4xMainUi.instance != null) XX4xMainUi.instance.PiaoBingLi(n);
    }

    /// <summary>Makes a number rise, fade and disappear, in real time.</summary>
    /// <param name="wait">Seconds until it fades.</param>
    internal static void Float(Node number, float height, float wait, float fade)
    {
        Tween.MoveLocal(number, number.LocalPosition with { Y = height }, k_rise_seconds).OnRealTime();
        Tween.Alpha(number.GetOrAdd<UiGroup>(), 0, fade).After(wait).OnRealTime().OnDone(number.Destroy);
    }

    void InitTabs()
    {
        if (Refusal(option_idx) != "") option_idx = guanka;
        ui.togS[option_idx].On = true;
        for (int i = 0; i < ui.togS.Length; i++)
        {
            int tab = i;
            XTouch.onValueChanged(ui.togS[i], on =>
            {
                if (on) SwitchTo(tab, isInit: false);
            });
        }
        SwitchTo(option_idx, isInit: true);
    }

    /// <param name="isInit">Together with the frame: no sound, and the screen waits for its entrance.</param>
    void SwitchTo(int tab, bool isInit)
    {
        if (tab == cur_option_idx) return;
        string refusal = Refusal(tab);
        if (refusal != "")
        {
            XNewTipsUi.Tip(refusal);
            ui.togS[cur_option_idx].On = true;
            return;
        }
        if (cur_ui != null) cur_ui.Destroy();
        cur_option_idx = tab;
        cur_ui = tabs[tab].Open(isInit);
        if (!isInit) XUIManager.PlaySound(XGameConsts.k_page);
        for (int i = 0; i < ui.icons.Length; i++)
            Tween.Scale(ui.icons[i].Node, new Vector3(i == tab ? k_icon_big : 1), k_icon_seconds).With(Ease.OutBack).OnRealTime();
    }

    /// <summary>Why the player can't go to a tab; empty when he can.</summary>
    static string Refusal(int tab)
    {
        var (turnOn, stage, _) = tabs[tab];
        return turnOn == "" || IsTurnedOn(turnOn) ? "" : XLanguage.Fill(XGameTexts.k_stage_unlock3, stage);
    }
}
