namespace Convoy.Game;

/// <summary>The end of a PvP season: first the rank that the player held, then the one that he starts with.</summary>
public sealed class XPvpSaiJiUi : GameScreen<XPvpSaiJiUi, PvpSaiJiUi>
{
    const float k_old_rank_seconds = 2;

    int lastLv, lv;

    public static Node Open(int lastLv, int lv, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pvp_saiji_ui, back_cb);
        (screen.lastLv, screen.lv) = (lastLv, lv);
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        Bind(ui.nextBtn, Next, XGameConsts.k_small_clcik);
        (ui.oldSaiji.Active, ui.newSaiji.Active) = (true, false);
        PvpShowPointUI.ShowRank(lastLv, ui.oldTitleImg, ui.oldTitleText);
        PvpShowPointUI.ShowRank(lv, ui.newTitleImg, ui.newTitleText);
        this.Later(Next, k_old_rank_seconds, is_realtime: true);
    }

    void Next() => (ui.oldSaiji.Active, ui.newSaiji.Active) = (false, true);
}
