/*
 * Runs the training of one barracks. Open collects a finished batch and fills the fields, Start
 * decides once between the order view and the running view, and Update keeps the chosen view
 * current. Training, speeding up and the end of a running batch all close the screen, so it never
 * switches from one view to the other.
 */
namespace Convoy.Game;

/// <summary>A barracks: starts a batch of troops, or shows the running one and offers to speed it up.</summary>
public sealed class XBaseTrainUi : GameScreen<XBaseTrainUi, BaseTrainUi>
{
    X4XBase xbase;
    SBasisTable sbasis;
    SBasisLvTable sbasislv;
    AmountPicker picker;

    /// <summary>No batch was running when the screen opened.</summary>
    bool is_cantrain;

    LastShown<(int troops, long money, bool hasTopUp)> shownOrder;
    LastShown<int> shownSeconds;

    /// <summary>
    /// The cast makes the multiplication run in long, so a large batch cannot overflow int.
    /// </summary>
    long Cost => (long)sbasis.build_price * picker.Amount;
    /// <summary>
    /// Zero or negative once the end time is reached, which Update takes as the end of a running
    /// batch.
    /// </summary>
    int SecondsLeft => X4XBasis.GetTrainCd("", xbase.id) - XTime.TimeStamp;

    /// <summary>Collects a finished batch first.</summary>
    /// <returns>Null for a building that is not built.</returns>
    public static Node? Open(string sid, Action? backCb)
    {
        if (!BaseScreens.Visit(sid)) return null;
        // Start reads the fields assigned below, so it must not run before Open has set them.
        var screen = Create(XGameConsts.k_base_train_ui, backCb);
        (screen.xbase, screen.sbasis, screen.sbasislv) = BaseScreens.Find(sid);
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Close);
        Bind(ui.trainBtn, () => BaseScreens.Afford(Cost, XSdkHelper.k_position_zhudong_base_bingying_money, Train));
        Bind(ui.sp_btn, () => BaseScreens.PlaySpeedUpAdvert(ui.sp_btn, XSdkHelper.k_postion_base_build_speedup, SpeedUp));
        XGuide.instance.regClickKey("【训练弹窗】训练按钮", ui.trainBtn);
        // The range is 1 to the level's bing_num, and it starts at the top: a level with 20 troops
        // opens at 20.
        picker = new AmountPicker(ui.train_num_slider, ui.addBtn, ui.fallBtn, 1, sbasislv.bing_num, sbasislv.bing_num,
            amount => ui.train_num_text.Content = $"{amount}");

        is_cantrain = X4XBasis.GetTrainCd(sbasis.bing_id, xbase.id) < XTime.TimeStamp;
        ui.train.Active = is_cantrain;
        ui.speedUp.Active = !is_cantrain;
        ui.lvText.Content = $"{xbase.lv}";
        var troop = XStaticMgr.instance.GetSbingzhongTable(sbasis.bing_id)!;
        XUIManager.ShowIcon(ui.icon, troop.bigger_icon);
        ui.titleText.Content = XLanguage.GetText(troop.name);
        ui.sp_train_title.Content = $"{XLanguage.GetText(XGameTexts.k_base_train)} {ui.titleText.Content}";
    }

    protected override void Update()
    {
        // A batch ends in two ways: it is already marked finished, or it is marked running and its
        // time is up. An idle barracks matches neither and goes on to the order view.
        if (xbase.trainIng == X4XBase.k_finished || xbase.trainIng == X4XBase.k_running && SecondsLeft <= 0)
        {
            X4XController.actionBasisBuildDone(xbase.id, "");
            CloseAfter(null);
        }
        else if (is_cantrain) ShowOrder();
        else ShowRunning();
    }

    void ShowOrder()
    {
        // The price and time depend on the picked amount, the colour and the grey state on money
        // and top-ups, so a change in any of them redraws.
        if (!shownOrder.Changed((picker.Amount, BaseScreens.Money, BaseScreens.HasTopUp))) return;
        bool isShort = BaseScreens.Money < Cost;
        ui.train_need_money.Content = BaseScreens.OrderPrice(Cost, isShort);
        ui.train_need_time.Content = XTime.SecFormat(X4XBasis.GetBuildTotalTime(sbasis, sbasislv, picker.Amount), true);
        UIGray.Set(ui.trainBtn.Node, isShort && !BaseScreens.HasTopUp);
    }

    void ShowRunning()
    {
        int left = SecondsLeft;
        if (!shownSeconds.Changed(left)) return;
        ui.sp_time_text.Content = XTime.SecFormat(left, true);
        ui.sp_time_slider.Fill = BaseScreens.ShareLeft(left, X4XBasis.GetBuildTotalTime(sbasis, sbasislv, 0));
        ui.sp_down_time.Content = $"{X4XBasis.GetSpeedUpCd(sbasis)}";
    }

    void Train()
    {
        // A result of 0 means that the order was accepted. With any other result the screen stays
        // open and keeps the picked amount.
        if (X4XController.actionBasisBuild(xbase.id, picker.Amount, "") == 0) CloseAfter(null);
    }

    void SpeedUp() => CloseAfter(() => X4XController.actionBasisBuildSpeedUp(xbase.id, ""));
}
