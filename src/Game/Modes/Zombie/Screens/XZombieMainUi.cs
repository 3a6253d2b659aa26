/*
 * Shows the player's record for the week and leads into a run. Start builds the cell lists before
 * its first Refresh, which fills them. After that Update polls: when the controller reports a
 * finished week, the lobby is redrawn and the week's result opens; otherwise a changed ticket_temp
 * redraws only the tickets. The play button reaches OnPlay directly or by way of an advert, and
 * OnPlay opens the match screen.
 */
namespace Convoy.Game;

/// <summary>
/// The lobby of the zombie mode: the week's milestones and rules, and the button that starts a run. A week ends only here.
/// </summary>
public sealed class XZombieMainUi : GameScreen<XZombieMainUi, ZombieMainUi>
{
    /// <summary>The bar shows one page of milestones at a time.</summary>
    const int k_page_cells = 5, k_page_stages = 25;

    CellList<XZombieStageAwardItemUi> stageitems;
    WeekRules entryitems;
    LastShown<int> lastticket_temp;

    /// <summary>
    /// Looked up on each use rather than kept, and taken to be non-null, so the record must exist
    /// before the lobby opens.
    /// </summary>
    static XZombie xcorpse => XDataMgr.instance.corpse!;

    public static Node Open(Action? backcb) => Create(XGameConsts.k_zombie_main_ui, backcb).Node;

    /// <summary>Does nothing: a run starts with <see cref="OcClickPlay"/>.</summary>
    public void OnClickStart() { }

    protected override void Awake()
    {
        base.Awake();
        XZombieController.actionOnFirst();
    }

    protected override void Start()
    {
        Bind(ui.playBtn, OcClickPlay, XGameConsts.k_small_clcik);
        Bind(ui.ranktBtn, OnClickRank, XGameConsts.k_small_clcik);
        Bind(ui.baktBtn, CloseThenCallBack, XGameConsts.k_back);
        XGuide.instance.regClickKey("【生化模式界面】开始挑战按钮", ui.playBtn);
        stageitems = new(ui.awardItem, ui.awardTrans, cell => cell.Add<XZombieStageAwardItemUi>());
        entryitems = new(ui.entryItem, ui.entryTrans);
        Refresh();
    }

    protected override void Update()
    {
        bool isRunDue = XZombieMatchUi.self != null || AdvertBracket.IsTaken;       // it counts for this week, which ends after it
        // The test short-circuits, so the season is not even updated while a match screen or an
        // advert is open.
        if (!isRunDue && XZombieController.actionUpdateSeason() is { ret: 0 } week)
        {
            Refresh();
            XZombieSaiJiJieSuanUi.Open(week.rank, week.saiji_enter_fight, null);
        }
        else if (lastticket_temp.Changed(xcorpse.ticket_temp)) ShowTickets();
    }

    void Refresh()
    {
        ShowStages();
        entryitems.ShowEntrys();
        ShowTickets();
    }

    void ShowStages()
    {
        var tables = XStaticMgr.instance;
        // Only stages with a reward become milestones; the paging below counts these, not all
        // stages.
        var milestones = tables.GetAllZombieStageTables().FindAll(id => tables.GetZombieStageTable(id)!.stage_reward != "");
        int best = xcorpse.best_stage;
        // The second page needs a best stage above 25 and the first five milestones claimed. At
        // stage 30 with one of them unclaimed the first page stays, so that it can still be
        // tapped.
        int page = best > k_page_stages && milestones.Take(k_page_cells).All(xcorpse.getted_stage_award.Contains) ? 1 : 0;
        var shown = milestones.Skip(page * k_page_cells).Take(k_page_cells).ToList();
        stageitems.Resize(shown.Count);
        for (int i = 0; i < shown.Count; i++) stageitems[i].Show(shown[i]);

        // On the second page stage 40 gives (40 - 25) / 25 = 0.6. On the first, stage 30 would
        // give 1.2 and is capped at 1.
        ui.slider.Fill = MathF.Min(1, (float)(best - page * k_page_stages) / k_page_stages);
        ui.bestGo.Active = best > 0;
        // The marker's offset is the fill times the bar's width, so the fill has to be set first.
        ui.bestTransRect.AnchoredPosition = ui.bestTransRect.AnchoredPosition with { X = ui.slider.Fill * ui.slider.Node.Need<UiRect>().Width };
        ui.bestText.Content = ZombieScore.Stage(best);
        ui.timeText.Content = ZombieScore.Time(xcorpse.best_time);
        foreach (var part in ui.loopTypeGos) part.Active = ZombieScore.IsEndless(best);
    }

    void ShowTickets()
    {
        var (free, afterAdvert) = (xcorpse.ticket, xcorpse.ticket_ad);
        ui.btnAd.Active = free <= 0 && afterAdvert > 0;
        // Advert tickets are counted only once the free ones are gone, over the same maximum.
        ui.numtext.Content = $"{(free > 0 ? free : afterAdvert)}/{XShuZhi.k_corpse_def_ticket}";
        ui.play_rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_zombie_ticket);
        UIGray.Set(ui.playBtn.Node, free <= 0 && afterAdvert <= 0);
    }

    static void OnClickRank() => XZombieRankUi.Open(null);

    void OcClickPlay()
    {
        // Free tickets go first. With only advert tickets left, OnPlay is handed over as the
        // advert's callback instead of being called here.
        if (xcorpse.ticket > 0) OnPlay();
        else if (xcorpse.ticket_ad > 0)
            XSdkHelper.GuangGaoReward(OnPlay, XSdkHelper.k_postion_type_corpse_ticket, XSdkHelper.k_postion_type_corpse);
        else XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_corpse_ticket_lock_tip));
    }

    static void OnPlay()
    {
        // A result other than 0 leaves the lobby as it is. The scene change is the match screen's
        // callback, so it waits for the countdown to finish.
        if (XZombieController.actionPlayGame() == 0) XZombieMatchUi.Open(() => XMainGame.instance.ToZombie(null));
    }
}
