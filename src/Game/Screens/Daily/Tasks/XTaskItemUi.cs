/*
 * Draws one task row and passes its claims on. ScrollCellIndex only sets the index; Refresh, run
 * again on each Update, looks up the id at that index in XTaskUi's list. A new id makes ShowTask
 * rebuild texts and rewards, while count and state are redrawn only when they change. Both claim
 * buttons end in XTaskUi.OnClickTaskItemLingQu, which claims the finished tasks of the whole tab,
 * not just this row's.
 */
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Game;

/// <summary>One row of the task list. It shows whichever task is at its index, so it follows the list when that is sorted again.</summary>
public sealed class XTaskItemUi : Component
{
    TaskItemUi ui;
    int idx = -1;
    STaskTable? row;

    /// <summary>The count at which the progress bar is full.</summary>
    long target;

    /// <summary>
    /// ShowTask resets this, or a new task with the same count and state as the old one would keep
    /// the old progress.
    /// </summary>
    LastShown<(long count, TASKSTATE state)> shown;

    public string task_id { get; private set; } = "";

    /// <summary>The tag of the task's set.</summary>
    public string task_type { get; private set; } = "";

    // Running; finished with its reward waiting; claimed.
    public bool isdoing => State == TASKSTATE.DOING;
    public bool isdone => State == TASKSTATE.FIN;
    public bool isgetted => State == TASKSTATE.GETTED;

    /// <summary>
    /// ERROR stands for a missing set or task; isdoing, isdone and isgetted are then all false.
    /// </summary>
    TASKSTATE State => XTaskManager.instance.get_randsome_states(task_type)?.Get(task_id, TASKSTATE.ERROR) ?? TASKSTATE.ERROR;

    /// <summary>Binds the row to a position in the list.</summary>
    public void ScrollCellIndex(int index)
    {
        idx = index;
        Refresh();
    }

    /// <summary>Shows rewards that were granted as coming from this row.</summary>
    public void ShowAward(string rews) => XTaskUi.instance.Alive()?.ShowAward(rews, ui.lingqu_go);

    protected override void Awake()
    {
        ui = Node.Need<TaskItemUi>();
        XTouch.OnClick(ui.lingqu_btn, OnClickClaim);
        XTouch.OnClick(ui.dou_lingqu_btn, OnClickClaimTwice);
    }

    protected override void Update() => Refresh();

    void Refresh()
    {
        // The list can be shorter than this row's index after a tab change; the row then keeps
        // what it last showed.
        if (XTaskUi.instance.Alive() is not { task_idS: { } ids } screen || idx < 0 || idx >= ids.Count) return;
        // Set before State is read below, since State looks in the set of this tag.
        task_type = screen.task_type;
        if (task_id != ids[idx]) ShowTask(ids[idx]);
        long count = XTaskManager.instance.get_randsome_curcounts(task_type)?.Get(task_id, 0) ?? 0;
        if (!shown.Changed((count, State))) return;
        ShowProgress(count, isFull: isdone || isgetted);
        ui.slider_go.Active = isdoing;
        ui.getted_go.Active = isgetted;
        ui.lingqu_go.Active = ui.dou_lingqu_go.Active = !isdoing && !isgetted;
    }

    void ShowTask(string id)
    {
        task_id = id;
        shown.Reset();
        Cells.Clear(ui.award_trans);
        row = XStaticMgr.instance.GetTask(id);
        if (row is null) return;
        XLanguage.ChangeText(ui.desc_text, row.name);
        ui.slider.Node.Active = row.isshownum == 1;
        // Takes the second number of condis, or the first if it is alone: 3 and 50 give 50, 50
        // alone gives 50, and none gives 0.
        target = XStrAry.Read<long>(row.condis).Take(2).LastOrDefault();
        // Stops at the first entry that can't be parsed, so entries after it are not shown either.
        foreach (string entry in row.reward.Split('|').TakeWhile(entry => Reward.Parse(entry) is not null))
            Cells.Add(ui.award_pre, ui.award_trans).Add<XTaskItemAwardUi>().Init(XUIManager.ShowAward(entry));
    }

    void ShowProgress(long count, bool isFull)
    {
        // Without the cast this would be a whole-number division, and 3 of 10 would show as 0
        // instead of 0.3.
        ui.slider.Value = (float)count / target;
        ui.full_slider.Active = isFull;
        ui.jindu_text.Content = isFull ? XLanguage.GetText(XGameTexts.k_task_done) : $" {count}/{target}";
    }

    void OnClickClaim()
    {
        if (!isdone) return;
        XUIManager.PlaySound(XGameConsts.k_getaward);
        Claim(ui.lingqu_go, 1);
    }

    void OnClickClaimTwice()
    {
        if (!isdone) return;
        XUIManager.PlaySound(XGameConsts.k_getaward);
        // Stays off while the advert is pending, so a second tap can't ask for another. Success,
        // failure and a failed load each switch it on again.
        ui.dou_lingqu_btn.Interactable = false;
        XSdkHelper.GuangGaoReward(() =>
        {
            Claim(ui.dou_lingqu_go, 2);
            Enable();
        }, XSdkHelper.k_position_jiesuan_double, XSdkHelper.k_position_type_jiesuan, fail_cb: Enable, load_fail_cb: Enable);

        void Enable() => ui.dou_lingqu_btn.Interactable = true;
    }

    void Claim(Node from, int rate) => XTaskUi.instance.Alive()?.OnClickTaskItemLingQu(from, task_type, rate);
}
