namespace Convoy.Game;

/// <summary>The best of the PvP ladder, with the player's own row below them.</summary>
public sealed class XPvpRankUi : GameScreen<XPvpRankUi, PvpRankUi>
{
    public static Node Open(Action? back_cb) => Create(XGameConsts.k_pvp_rank_ui, back_cb).Node;

    /// <summary>Appends a plain row to the list's content, outside its recycling.</summary>
    public PvpRankItemUi CreatItem(int idx)
    {
        var row = Cells.Add<PvpRankItemUi>(ui.item, ui.itemTrans);
        row.ShowPlace(idx + 1);
        return row;
    }

    protected override void Start()
    {
        var data = XPvpController.actionGetRankS();
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        ShowMyRank(data.player_rank);
        if (data.ret != 0) return;
        ui.InitScroll<XPvpRankItemUi>(XGameConsts.k_pvp_rank_item_ui, data.rank_ids.Count, (row, idx) =>
        {
            row.rank_ids = data.rank_ids;
            row.ScrollCellIndex(idx);
        });
    }

    void ShowMyRank(int place) => ui.myself.Node.Add<XPvpRankItemUi>().Show(XGameConsts.k_pvp_player_id, place);
}
