/*
 * Settles a match from the opponent's table row: Start books the point change, grants the award
 * that the row holds for a win or a loss, then shows both. Two timers bring the buttons on one
 * after the other. Both ways out end in Back, which runs the caller's callback before it reopens
 * the main screen and the lobby; the advert first grants the same list once more.
 */
namespace Convoy.Game;

/// <summary>The result of a match. It books the points and the reward as it opens.</summary>
public sealed class XPvpJieSuanUi : GameScreen<XPvpJieSuanUi, PvpJieSuanUi>
{
    const float k_buttons_seconds = .2f, k_back_seconds = .33f;

    bool iswin;
    List<Reward> rewards = [];

    public static XPvpJieSuanUi? instance => self;

    public static Node Open(bool iswin, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pvp_jiesuan_ui, back_cb);
        // Start chooses the award and the points by this, so it must be set before Start runs.
        screen.iswin = iswin;
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Back, XGameConsts.k_back);
        Bind(ui.adBtn, Double, XGameConsts.k_small_clcik);
        ui.backBtn.Interactable = ui.adBtn.Interactable = false;
        this.Later(ShowButtons, k_buttons_seconds, is_realtime: true);
        (ui.winGo.Active, ui.loseGo.Active) = (iswin, !iswin);
        // Without a row nothing is booked, but the timer above already runs, so the player can
        // still leave.
        if (XDataMgr.instance.GetPvpEnemyRow() is not { } opponent) return;
        BookPoints(XDataMgr.instance.pvp!, opponent);
        rewards = Reward.ParseAll(iswin ? opponent.win_award : opponent.lose_award);
        Grant();
        ShowRewards();
    }

    void ShowButtons()
    {
        ui.btns.Active = ui.adBtn.Interactable = true;
        this.Later(() => ui.backBtn.Interactable = true, k_back_seconds, is_realtime: true);
    }

    void BookPoints(XPvp xpvp, SPvpEnemyTable opponent)
    {
        // Read before actionAddPoint changes the total, since ShowChange needs both ends.
        long before = xpvp.point, delta = XShuZhi.GetPvpFightPoint(before, opponent.point, iswin);
        XPvpController.actionAddPoint(delta);
        ui.point.ShowChange(xpvp.lv, before, xpvp.point);
        if (iswin) XPvpController.actionPvpOver();
        XPvpController.actionUpdataPoint();
        XSdkHelper.Log_PVP_Match(opponent.id, (int)XGame.instance!.pvp.point, (int)xpvp.point, iswin ? "胜利" : "失败");
    }

    void Grant() => XPlayerController.actionAddRewardsByRewardString(Reward.Join(rewards), isBigSave: true);

    void ShowRewards()
    {
        foreach (var reward in rewards)
        {
            var row = rewards.Count == 1 ? ui.item_ui : Cells.Add<ZiChanItemUi>(ui.item, ui.itemTrans);
            row.Node.Active = true;
            row.Show(reward.Type, reward.Count);
        }
    }

    void Double() => PvpAdvert.Show(ui.adBtn, XSdkHelper.k_position_jiesuan_double_pvp, XSdkHelper.k_position_type_jiesuan, () =>
    {
        // Comes before Back, which does nothing if the player left during the advert. An award of
        // 50 makes 100 in all.
        Grant();
        Back();
    });

    void Back()
    {
        if (IsClosed) return;
        CloseThenCallBack();
        XMainUi.Open(XMainUi.junying);
        XPvpMainUi.Open(null, null);
    }
}
