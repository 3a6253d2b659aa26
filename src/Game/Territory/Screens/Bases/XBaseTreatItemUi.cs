/*
 * Drives one troop row of the hospital screen. XBaseTreatUi calls Init right after adding the row,
 * since Update needs the fields that Init sets. Update reports a treatment whose time is up, tells
 * the screen when the hospital is finished, and otherwise switches the row between picker and
 * countdown.
 */
namespace Convoy.Game;

/// <summary>The wounded of one troop type: how many of them to treat, or how long their treatment still takes.</summary>
public sealed class XBaseTreatItemUi : Component
{
    BaseTreatItemUi ui;
    X4XBase xbase;
    SBasisTable sbasis;
    SBasisLvTable sbasislv;
    AmountPicker picker;
    Action? autoBackCb;
    LastShown<int> shownSeconds;

    public int GetPickNum => picker.Amount;
    public string BaseId => xbase.id;
    public string BingSid { get; private set; } = "";

    /// <param name="autoBackCb">Runs when the hospital has finished all treatments.</param>
    public void Init(string base_id, string bingsid, int count, Action? autoBackCb)
    {
        (BingSid, this.autoBackCb) = (bingsid, autoBackCb);
        (xbase, sbasis, sbasislv) = BaseScreens.Find(base_id);
        ui = Node.Need<BaseTreatItemUi>();
        if (XStaticMgr.instance.GetSbingzhongTable(bingsid) is { } troop)
        {
            XUIManager.ShowIcon(ui.icon, troop.medium_icon);
            ui.nameText.Content = XLanguage.GetText(troop.name);
        }
        // Starts with all the wounded picked; 0 is allowed, so that a type can be left out.
        picker = new AmountPicker(ui.slider, ui.addBtn, ui.decBtn, 0, count, count, amount => ui.numText.Content = $"{amount}");
        Update();
    }

    public void OnOverBack() => autoBackCb?.Invoke();

    protected override void Update()
    {
        int end = X4XBasis.GetTrainCd(BingSid, BaseId);
        // Only a positive end time counts, so a value of 0 is not mistaken for a treatment that
        // ended long ago.
        if (end > 0 && XTime.TimeStamp >= end) X4XController.actionBasisBuildDone(BaseId, BingSid);
        if (xbase.trainIng == X4XBase.k_finished)
        {
            OnOverBack();
            return;
        }
        bool isRunning = xbase.trainIng == X4XBase.k_running;
        ui.trainGo.Active = !isRunning;
        ui.speedUpGo.Active = isRunning;
        if (isRunning) ShowRunning(end - XTime.TimeStamp);
        // While a treatment runs, only types with an entry in cd_timestamp are visible; otherwise
        // only those without one.
        Node.Active = xbase.cd_timestamp.ContainsKey(BingSid) == isRunning;
    }

    void ShowRunning(int secondsLeft)
    {
        // Changed comes last because it should see only values that are really drawn: a pass that
        // stops at the earlier checks leaves the remembered seconds alone.
        if (secondsLeft < 0 || !xbase.train_bings.TryGetValue(BingSid, out int count) || !shownSeconds.Changed(secondsLeft)) return;
        ui.numText.Content = $"{count}";
        ui.sp_timeText.Content = XTime.SecFormat(secondsLeft, false);
        ui.sp_slider.Fill = BaseScreens.ShareLeft(secondsLeft, X4XBasis.GetBuildTotalTime(sbasis, sbasislv, count));
    }
}
