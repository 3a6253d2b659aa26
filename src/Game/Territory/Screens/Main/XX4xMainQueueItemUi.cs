/*
 * Draws one row of the queue list and turns its taps into actions. XX4xMainUi either calls
 * ShowAsAddRow once, or calls Show in each frame with the queue that now stands at this position.
 * Show picks the panel from the queue's state and from the march that belongs to it. The add and
 * speed-up buttons open a pop-out, whose own button runs an advert through PlayAdvert and applies
 * the reward in its callback. The done button passes the arrived march to the view.
 */
namespace Convoy.Game;

/// <summary>Shows one march queue, or offers one more. Rows go by position, so the queue of a row can change in any frame.</summary>
public sealed class XX4xMainQueueItemUi : Component
{
    X4xMainQueueItemUi ui;

    /// <summary>Null for the row that adds a queue.</summary>
    X4XQueue? xQueue;

    /// <summary>The done button is registered with the tutorial.</summary>
    bool iskey;

    /// <summary>
    /// These remember what was last written, so that a text or the grey state is set again only
    /// when the whole second or the flag changes.
    /// </summary>
    LastShown<int> freeSeconds, workSeconds;
    LastShown<bool> isAddGrey;

    static X4X Record => XDataMgr.instance.x4x!;
    static bool HasAllQueues => Record.queues.Count >= XShuZhi.k_4x_map_queue_mam_num;

    /// <summary>
    /// Looked up anew at each access, so it follows the queue that the row has at that moment.
    /// </summary>
    X4XJourney? March => xQueue is null ? null : Record.Player?.FindJourney(xQueue.ID);

    protected override void Awake()
    {
        ui = Node.Need<X4xMainQueueItemUi>();
        Bind(ui.add_btn, () => OpenOffer(ui.to_add_btn), XGameConsts.k_page);
        Bind(ui.speed_up_btn, () => OpenOffer(ui.to_speedup_btn), XGameConsts.k_page);
        Bind(ui.to_add_btn, AddQueue, XGameConsts.k_small_clcik);
        Bind(ui.to_speedup_btn, SpeedUp, XGameConsts.k_small_clcik);
        Bind(ui.doneBtn, HandOver, XGameConsts.k_small_clcik);
        // A press elsewhere closes the pop-out; a press on either offer button leaves it open, so
        // that the click can still reach the button.
        ui.desc.Add<XIPointCom>().Input_down_cb = () => ui.desc.Active = XTools.IsPointerOn(ui.to_add_btn.Node, ui.to_speedup_btn.Node);
        ui.desctext.Content = $"{XLanguage.GetText(XGameTexts.k_queue_desc_speedup)} {(int)(XShuZhi.k_4x_map_queue_speedup_per * 100)}%";
    }

    protected override void Update()
    {
        // Tested only while the button shows, so a change that happens while it is hidden is
        // applied once the pop-out opens.
        if (ui.to_add_btn.IsOn && isAddGrey.Changed(HasAllQueues)) UIGray.Set(ui.to_add_btn.Node, HasAllQueues);
    }

    /// <summary>
    /// Awake must have run: it sets ui, and the speed-up text that is replaced here.
    /// </summary>
    public void ShowAsAddRow()
    {
        ui.desctext.Content = XLanguage.GetText(XGameTexts.k_queue_desc_add);
        ui.line.Active = ui.work.Active = false;
        ui.add.Active = true;
    }

    public void Show(X4XQueue queue, int index)
    {
        xQueue = queue;
        // Show runs in each frame, so the flag limits this to one registration until HandOver
        // clears it.
        if (!iskey) XGuide.instance.regClickKey("【车】battle按钮", ui.doneBtn);
        iskey = true;

        var march = March;
        bool hasArrived = march is { HasArrived: true };
        ui.free.Active = queue.IsIdle;
        ui.work.Active = !queue.IsIdle && !hasArrived;
        ui.doneBtn.Node.Active = hasArrived;
        ui.rp_free.Active = ui.rp_free2.Active = XRedPoint.instance.IsRed(XRedPoint.k_4x_null_queue, index.ToString());
        // The speed-up offer ends with the march. The add row never gets here, so its own pop-out
        // stays open.
        if (!ui.work.Active) ui.desc.Active = false;
        if (hasArrived) X4XView.ShowArrivalKind(march!, ui.arrive, ui.battle, ui.claim);
        else if (queue.IsIdle) ShowIdle(queue);
        else ShowMarching(queue, march?.DurationMs ?? 0);
    }

    void ShowIdle(X4XQueue queue)
    {
        ui.freetimeGo.Active = queue.isdefault != 1;
        int left = queue.freeworkTime - XTime.TimeStamp;
        // At zero or below the text keeps its last value.
        if (left > 0 && freeSeconds.Changed(left)) ui.free_time_text.Content = XTime.SecFormat(left, true);
    }

    void ShowMarching(X4XQueue queue, long durationMs)
    {
        long leftMs = Math.Max(0, X4XController.actionGetQueueArriveTime(queue) - XTime.TimeStampMs);
        if (workSeconds.Changed((int)(leftMs / 1000))) ui.work_time_text.Content = TerritoryTexts.MarchTime(leftMs);
        // The bar drains: 30,000 ms left of 120,000 gives .25. A queue without a march has
        // duration 0 and gets an empty bar instead of a division by zero.
        ui.slider.Fill = durationMs > 0 ? leftMs / (float)durationMs : 0;
        ui.def.Active = queue.behave_type == XStaticIdS.k_4x_queue_type_march;
        ui.lost.Active = !ui.def.Active;
    }

    void OpenOffer(Button offer)
    {
        ui.desc.Active = true;
        ui.to_add_btn.Node.Active = offer == ui.to_add_btn;
        ui.to_speedup_btn.Node.Active = offer == ui.to_speedup_btn;
    }

    void AddQueue()
    {
        if (!HasAllQueues) PlayAdvert(ui.to_add_btn, XSdkHelper.k_postion_type_4xmap_add_queue, () => X4XController.actionCreateQueue());
    }

    /// <summary>The march is taken now: when the advert ends, this row may show another queue.</summary>
    void SpeedUp()
    {
        if (March is not { } march) return;
        PlayAdvert(ui.to_speedup_btn, XSdkHelper.k_postion_type_4xmap_speed_up, () =>
        {
            if (march is X4XMarch) X4XController.actionMarchSpeedUp(march.ID, XShuZhi.k_4x_map_queue_speedup_per);
            else X4XController.actionMarchOutpostSpeedUp(march.ID, XShuZhi.k_4x_map_queue_speedup_per);
        });
    }

    void HandOver()
    {
        if (March is { } march) XGame.instance!.x4x.mn.x4xview.Resolve(march);
        iskey = false;
    }

    /// <summary>
    /// The button is locked while the advert runs, against a second tap. Release is passed for the
    /// other two outcomes as well, so each callback unlocks it.
    /// </summary>
    void PlayAdvert(Button button, string position, Action reward)
    {
        button.Interactable = false;
        XSdkHelper.GuangGaoReward(() =>
        {
            ui.desc.Active = false;
            reward();
            Release();
        }, position, XSdkHelper.k_postion_type_4xmap, "0", Release, Release);

        void Release()
        {
            // UpdateRows may have destroyed this row while the advert ran.
            if (button != null) button.Interactable = true;
        }
    }

    static void Bind(Button button, Action onClick, string sound) => XTouch.OnClick(button, () =>
    {
        XUIManager.PlaySound(sound);
        onClick();
    });
}
