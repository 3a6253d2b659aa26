namespace Convoy.Game;

/// <summary>The daily and weekly tasks and the achievements, on three tabs.</summary>
public sealed class XTaskUi : GameScreen<XTaskUi, TaskUi>
{
    /// <summary>The tabs.</summary>
    public const int richang = 0, zhouchang = 1, lichengbei = 2;

    const float k_first_tab_seconds = .1f, k_row_gap = 14;

    static readonly string[] tags = [XTaskStaticS.tag_daily, XTaskStaticS.tag_weekly, XTaskStaticS.tag_achievement];

    /// <summary>Every row that was ever made, also those that are out of view.</summary>
    readonly List<XTaskItemUi> task_items = [];

    RecyclingList? ls;
    int cur_item_idx = -1;

    public static XTaskUi? instance => self;

    /// <summary>The ids of the current tab. The task set keeps sorting this list.</summary>
    public List<string>? task_idS { get; private set; }

    /// <summary>The tag of the current tab.</summary>
    public string task_type { get; private set; } = "";

    public XPropertyUi xpropertyUi { get; private set; }

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_task_ui, back_cb).Node;

    public new void Close() => CloseThenCallBack();

    public Node GetMoneyObj() => ui.moneyTrans;

    /// <summary>Claims every finished task of the tab that has a row.</summary>
    /// <param name="flyStartGo">Where currencies take off.</param>
    /// <param name="rate">1, or 2 after an advert.</param>
    public void OnClickTaskItemLingQu(Node flyStartGo, string tag, int rate)
    {
        List<string> claimed = [];
        foreach (var item in task_items)
        {
            if (item.task_type != tag || !item.isdone) continue;
            if (XTaskManager.instance.dofin_task_randsome(tag, item.task_id, "").fin_and_getreward)
                claimed.Add(XStaticMgr.instance.GetTask(item.task_id)!.reward);
        }
        string once = XPlayerController.JoinRewardsStrs([.. claimed]);
        if (once == "") return;
        if (rate == 2) XPlayerController.actionAddRewardsByRewardString(once, true);
        ShowAward(rate == 2 ? XPlayerController.JoinRewardsStrs([once, once]) : once, flyStartGo);
    }

    /// <summary>The screen steps aside for a reward pop-up, and its list is blocked while currencies fly.</summary>
    internal void ShowAward(string rews, Node flyStartGo) =>
        XUIManager.OpenAward(rews, show => SetActive(ui.self, show), isFlying => SetActive(ui.maskGo, isFlying), flyStartGo);

    protected override void Start()
    {
        XMainUi.RefreshTasks();
        Bind(ui.back_btn, Close, XGameConsts.k_back);
        XTouch.onValueChanged(ui.ruchang_tog, on => SelectTab(on, richang));
        XTouch.onValueChanged(ui.zhouchang_tog, on => SelectTab(on, zhouchang));
        XTouch.onValueChanged(ui.lichengbei_tog, on => SelectTab(on, lichengbei));
        xpropertyUi = ui.property_ui.Add<XPropertyUi>();
        xpropertyUi.moenyClickCb = xpropertyUi.diamondClickCb = Close;
        this.Later(() =>
        {
            ui.ruchang_tog.On = true;
            SelectTab(true, richang);                               // the toggle's own event is dropped while touch is banned
        }, k_first_tab_seconds);
    }

    protected override void Update()
    {
        ui.rp_richang.Active = XRedPoint.instance.IsRed(XRedPoint.k_task_richang);
        ui.rp_zhouchang.Active = XRedPoint.instance.IsRed(XRedPoint.k_task_zhouchang);
        ui.rp_lichengbei.Active = XRedPoint.instance.IsRed(XRedPoint.k_task_lichengbei);
    }

    void SelectTab(bool on, int tab)
    {
        if (!on || tab == cur_item_idx) return;
        cur_item_idx = tab;
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        for (int i = 0; i < ui.togS.Length; i++) ui.togS[i].Active = i == tab;
        PutAwayFixedRows();
        if (XTaskManager.instance.get_randsome_tasks(tags[tab], true) is not { } ids) return;
        (task_idS, task_type) = (ids, tags[tab]);

        if (ls == null)
        {
            ls = ui.scroll_go.Add<RecyclingList>();
            (ls.RowTemplate, ls.Spacing, ls.FillRow) = (XGameConsts.k_task_item_ui, k_row_gap, FillRow);
        }
        ls.Count = ids.Count;
        ls.ShowFrom(0);
    }

    void FillRow(Node row, int index)
    {
        var item = row.GetOrAdd<XTaskItemUi>();
        if (!task_items.Contains(item)) task_items.Add(item);
        item.ScrollCellIndex(index);
    }

    static void SetActive(Node node, bool active)
    {
        if (node != null) node.Active = active;
    }

    // The list without recycling: one row for each task. The tabs don't use it.

    public void RefrshTask()
    {
        for (int i = 0; i < task_idS?.Count; i++) CreateTask(i);
    }

    /// <summary>Makes the row of that index, or reuses the one that is there.</summary>
    public void CreateTask(int index) => FillRow(ui.task_trans.Child(index) ?? Cells.Add(ui.task_go, ui.task_trans), index);

    void PutAwayFixedRows()
    {
        foreach (var row in ui.task_trans.ChildrenNow)
        {
            row.SetParent(Node.FindActive("ResourceManager") ?? Node);
            row.Active = false;
        }
    }

    /// <summary>Nothing to do: the rows follow the task set by themselves when a chain moves on.</summary>
    public void ChangeNextTask() { }

    /// <summary>Nothing to do: the task set sorts the list.</summary>
    public void SortItem() { }
}
