namespace Convoy.Game;

/// <summary>
/// The HUD of a battle, whatever its mode. It owns what the player manages: battle energy, the count of deployed soldiers
/// and the item stock. A mode adds its troop cap, its clock and its progress line.
/// </summary>
public abstract partial class XFightBaseUi : Component
{
    /// <summary>Colour tags for the cost on a troop button.</summary>
    public const string blue = "<color=#72DFFF>", green = "<color=#90C634>", red_color = "<color=#CF0000>", mColorBackText = "</color>";

    const float k_energy_bar_seconds = .125f;

    public FightUi ui { get; private set; }
    public XMainFightItemAwardUi xfightItemAwardUi { get; private set; }

    /// <summary>The troop buttons, from left to right.</summary>
    public IReadOnlyList<XBingZhongUi> TroopButtons => troopButtons;

    /// <summary>Seconds left in the section.</summary>
    [Live] public float game_timer = XShuZhi.k_game_max_timer;

    [Live] public int cur_game_tili = XShuZhi.k_game_tili;

    /// <summary>Deployed soldiers that count against the troop cap.</summary>
    [Live] public int cur_go_bing_num;

    /// <summary>Revives left in this section.</summary>
    [Live] public int revive_car_num = XShuZhi.k_revive_car_num, revive_time_num = XShuZhi.k_revive_time_num;

    readonly List<XBingZhongUi> troopButtons = [];
    XMainAniUi xMainAni;
    Tween? tili_tween;
    float tili_timer;
    LastShown<bool> slidIn;
    LastShown<int> shownSeconds;
    LastShown<(int, int)> shownEnergy, shownTroops;

    public int Game_Tili => cur_game_tili;
    public int game_max_tili => Battle.rouGe.GetRouGeAdd(XShuZhi.k_game_max_tili, XStaticIdS.k_rouge_id_shenshangxiansu, true);

    /// <summary>The troop cap.</summary>
    public abstract int k_good_man_max_num { get; }

    /// <summary>One of the two tutorial battles is being fought.</summary>
    public static bool IsTutorial =>
        XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_1_guide) || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_2_guide);

    protected static BattleController Battle => BattleController.Current!;

    /// <summary>Hands paid soldiers to the battle.</summary>
    protected abstract void Deploy(string id, int count);

    protected abstract void RefrshGameTimer();

    /// <summary>Writes the progress line, "Section 2/3".</summary>
    protected abstract void RefrshGameSlider();

    protected override void Awake()
    {
        ui = Node.Need<FightUi>();
        itemGame = Node.Add<XItemGame>();
    }

    protected override void Start()
    {
        InitUI();
        InitBingZhong();
        InitItem(StartItems());
        xMainAni.ShowThis(false);
    }

    protected override void Update()
    {
        if (BattleController.Current == null) return;
        UpdateShowSelf();
        if (Battle.isOverOrIng) return;
        CheckItemDarg();
        RefrshGameTimer();
        RefrshTiLliSlider();
        RefrshGoBingZhong();
        RefrshGameSlider();
        RefrshItemAward();
    }

    void InitUI()
    {
        ShowCancelBox(false);
        ui.pre.Active = ui.timer_go.Active = ui.red_light_go.Active = false;
        XTouch.OnClick(ui.back_btn, Back);
        XTouch.OnEnter(ui.cancel_btn, _ => isEnter_Cancel = true);
        XTouch.OnExit(ui.cancel_btn, _ => isEnter_Cancel = false);
        XTouch.OnClick(ui.cancel_btn, _ => CancelUseItem());
        ui.item_award_go.Active = true;
        xfightItemAwardUi = ui.item_award_go.Add<XMainFightItemAwardUi>();
        xMainAni = Node.Add<XMainAniUi>();
        xMainAni.ani = ui.this_ani;
    }

    void InitBingZhong()
    {
        foreach (string id in Battle.LineUp())
        {
            if (XStaticMgr.instance.GetSbingzhongTable(id) is not { } troop) continue;
            var button = Cells.Add(ui.bingzhong_pre, ui.bingzhong_trans).Add<XBingZhongUi>();
            button.Node.Name = $"troop_{id}";
            button.Begin(troop, (count, cost) => GoBing(troop, count, cost));
            troopButtons.Add(button);
        }
    }

    /// <summary>The HUD is on screen only while the battle runs. Leaving ends the use of an item.</summary>
    void UpdateShowSelf()
    {
        bool running = !Battle.isOverOrIng;
        if (!slidIn.Changed(running)) return;
        xMainAni.ShowAni(running, null);
        ui.dead_ani.Active = ui.add_ani.Active = false;
        ui.bing_icon.Active = true;
        if (!running) CancelUseItem();
    }

    /// <summary>Shows a time as "02m59s".</summary>
    protected void ShowTime(float seconds)
    {
        if (!shownSeconds.Changed((int)seconds)) return;
        string[] parts = XTime.SecFormat((int)seconds, false).Split(':');
        ui.red_timer_text.Content = ui.timer_text.Content =
            parts[0] + XLanguage.GetText(XGameTexts.k_time_m) + parts[1] + XLanguage.GetText(XGameTexts.k_time_s);
    }

    /// <summary>At most one grant a frame; what exceeds the second is dropped.</summary>
    void RefrshTiLliSlider()
    {
        tili_timer += Time.Delta;
        if (tili_timer >= 1)
        {
            tili_timer = 0;
            cur_game_tili += Battle.rouGe.GetRouGeAddPer(XShuZhi.k_tili_add_num, XStaticIdS.k_rouge_id_jinjizengyuan, true);
        }
        int cap = game_max_tili;
        cur_game_tili = Math.Min(cur_game_tili, cap);
        if (!shownEnergy.Changed((cur_game_tili, cap))) return;
        ui.tili_text.Content = cur_game_tili.ToString();
        tili_tween?.Kill();
        tili_tween = Tween.Fill(ui.tili_slider, (float)cur_game_tili / cap, k_energy_bar_seconds);
    }

    void RefrshGoBingZhong()
    {
        int cap = k_good_man_max_num;
        if (!shownTroops.Changed((cur_go_bing_num, cap))) return;
        ui.bingzhong_text.Content = $"{cur_go_bing_num}/{cap}";
        ui.bing_num_slider.Fill = (float)cur_go_bing_num / cap;
    }

    /// <summary>Free items come from stage 2-2 on. The hidden widget does not count down.</summary>
    void RefrshItemAward() => ui.item_award_go.Active =
        XDataMgr.instance.playerChapter is { chapter: > 2 } or { chapter: 2, stage: >= 2 }
        && !XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_1_guide);

    /// <summary>Shortens the wait for free items by a percentage. Repeated calls compound.</summary>
    public void SetItemAwardTime(float per) => xfightItemAwardUi.SetTimePer(per);

    // Energy and troops.

    /// <summary>The cap is applied in the next frame.</summary>
    public void AddTiLi(int n) => cur_game_tili += n;

    /// <returns>0 when the cost was paid, -1 when the energy is short.</returns>
    public int DrawTili(int cost, SBingZhongTable troop)
    {
        if (cur_game_tili < cost) return -1;
        cur_game_tili -= cost;
        return 0;
    }

    /// <summary>Free places below the troop cap; negative when extra soldiers overfill it.</summary>
    public int CanBingNum() => k_good_man_max_num - cur_go_bing_num;

    /// <summary>The soldiers count at once, although they leave the base one by one.</summary>
    public void GoBing(SBingZhongTable troop, int n, int cost)
    {
        if (DrawTili(cost, troop) == 0)
        {
            cur_go_bing_num += n;
            Deploy(troop.id, n);
            if (troop.id == XStaticIdS.k_obj_id_buji_man && XTalentTool.GetTalentProb100(troop.id, XStaticIdS.k_talent_106_cangku, true, 0))
                ActionAddOneItemRandom(needAnim: true);
        }
        ShowBingAni(isdead: false);
    }

    /// <summary>A counted soldier is gone.</summary>
    public void BingDeth()
    {
        cur_go_bing_num--;
        ShowBingAni(isdead: true);
    }

    void ShowBingAni(bool isdead)
    {
        ui.dead_ani.Active = ui.add_ani.Active = ui.bing_icon.Active = false;
        (isdead ? ui.dead_ani : ui.add_ani).Active = true;
    }

    // Sections and revives. Energy, items and soldiers carry over from section to section.

    public void ResetSection()
    {
        ResetTime();
        ResetReviveNum();
        xfightItemAwardUi.ResetAdUseNum();
    }

    public void ResetTime() => game_timer = XShuZhi.k_game_max_timer;
    public void AddGameTime() => game_timer = XShuZhi.k_revive_add_time;
    public void ResetReviveNum() => (revive_car_num, revive_time_num) = (XShuZhi.k_revive_car_num, XShuZhi.k_revive_time_num);

    /// <summary>Spends the revive if there is one left.</summary>
    public bool IsTimeRevive() => Spend(ref revive_time_num);

    /// <inheritdoc cref="IsTimeRevive"/>
    public bool IsCarRevive() => Spend(ref revive_car_num);

    static bool Spend(ref int allowance)
    {
        if (allowance <= 0) return false;
        allowance--;
        return true;
    }

    // Pause and tutorial.

    public virtual void Back()
    {
        if (RefuseInTutorial()) return;
        XUpdate.Pause();
        XPauseGameUi.Open(XUpdate.Resume, XUpdate.Resume, XUpdate.Resume);
    }

    /// <summary>A tutorial battle can be neither paused nor given up: tells the player so and returns true.</summary>
    public static bool RefuseInTutorial()
    {
        if (IsTutorial) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_fight_quit_newhand_tips));
        return IsTutorial;
    }

    /// <summary>The widget that the tutorial points at; null for an unknown key.</summary>
    public Node? GetTrans(string key) => key switch
    {
        "道具栏" => ui.item_trans,
        "引导点击的道具按钮" => ui.item_trans.Children.ElementAtOrDefault(1),         // the first child is the template
        "能量条" => ui.tili_slider.Node,
        "引导点击的造兵按钮" => ui.bingzhong_trans.Children.ElementAtOrDefault(0),
        "造兵上限" => ui.bing_num_slider.Node,
        "造兵按钮们" => ui.bingzhong_trans,
        "道具栏恢复" => ui.item_award_go.Child(0),
        _ => null,
    };
}
