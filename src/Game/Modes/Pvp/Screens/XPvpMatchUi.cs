namespace Convoy.Game;

/// <summary>Both line-ups before a match. The player may change his until he is ready or the countdown ends.</summary>
public sealed class XPvpMatchUi : GameScreen<XPvpMatchUi, PvpMatchUi>
{
    string sid = "";
    LineUpSlots playerList;

    /// <summary>The line-up picker, while it is open.</summary>
    Node? zhenrong;

    /// <param name="sid">The opponent.</param>
    public static Node Open(string sid, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_pvp_match_ui, back_cb);
        screen.sid = sid;
        return screen.Node;
    }

    /// <summary>Puts both sides on the field and goes on to the support pick. Only the first call counts.</summary>
    public void StartMatch()
    {
        if (IsClosed) return;
        var match = XGame.instance!.pvp;
        match.ReadyToPvp();
        if (zhenrong != null) zhenrong.Destroy();
        CloseAfter(null);
        XMainUi.self.Alive()?.HideAndClose();
        XPvpRouGeUi.Open(() =>
        {
            match.StartPvp();
            XPvpFighthUi.Open(null);
        });
    }

    protected override void Start()
    {
        ui.countdown.Begin(XShuZhi.k_pvp_match_timer, StartMatch);
        Bind(ui.matchBtn, StartMatch, XGameConsts.k_small_clcik);
        XGuide.instance.regClickKey("【pvp阵容界面】准备就绪按钮", ui.matchBtn);
        playerList = new(ModeLineUp.Pvp, ui.item, ui.playerTrans, OpenPicker);
        if (XStaticMgr.instance.GetSPvpEnemyTable(sid) is { } opponent) ShowOpponent(opponent);
    }

    void ShowOpponent(SPvpEnemyTable opponent)
    {
        ui.enemyState.Content = OpponentName.Of(opponent.name);
        var troops = opponent.Troops();
        for (int i = 0; i < XShuZhi.k_pvp_zhenrong_slot; i++)
        {
            var card = LineUpCard.AddPick(ui.item, ui.enemyTrans, null, null);
            card.ui.bingzhong_go.Active = i < troops.Count;
            if (i < troops.Count && int.TryParse(troops[i].lv, out int lv)) card.Show(troops[i].id, lv);
        }
    }

    void OpenPicker(int slot)
    {
        if (!IsClosed && zhenrong == null) zhenrong = XPickZhenRongUi.Open(XPickZhenRongUi.k_pvp, slot, "", () => playerList.Show());
    }
}
