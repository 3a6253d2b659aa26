/*
 * Lists the rivals, with the player's own row apart from them. Start only binds the buttons; the
 * rows come from Update, which calls ShowRanks when the rivals' update mark or the player's best
 * stage or time has changed. Each list row fetches its entry from the controller by index.
 */
namespace Convoy.Game;

/// <summary>The week's ranking. It follows the rivals' hourly progress while it is open.</summary>
public sealed class XZombieRankUi : GameScreen<XZombieRankUi, ZombieRankUi>
{
    LastShown<(int RivalsUpdated, int Stage, float Time)> shown;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_zombie_rank_ui, back_cb).Node;

    protected override void Start()
    {
        Bind(ui.backBtn, Close, XGameConsts.k_back);
        Bind(ui.awardBtn, OnClickAward, XGameConsts.k_small_clcik);
    }

    protected override void Update()
    {
        if (XDataMgr.instance.corpse is { } xzombie && shown.Changed((xzombie.rank_temp, xzombie.best_stage, xzombie.best_time)))
            ShowRanks(xzombie);
    }

    void ShowRanks(XZombie xzombie)
    {
        var ranks = XZombieController.actionGetRanks()!;
        ui.InitScroll<XZombieRankItemUi>(XGameConsts.k_zombie_rank_item_ui, ranks.Count, (row, index) => row.ScrollCellIndex(index));
        var player = new XZombieRank { id = XStaticIdS.k_player_rank_id, stage = xzombie.best_stage, best_time = xzombie.best_time };
        // FindIndex gives -1 for a player who is not listed, so adding 1 yields 0, which Show
        // takes as unlisted; index 0 becomes place 1.
        ui.player_item.GetOrAdd<XZombieRankItemUi>().Show(ranks.FindIndex(rank => rank.id == player.id) + 1, player);
    }

    void OnClickAward()
    {
        // Hidden rather than closed, so the award screen's callback can bring it back.
        Node.Active = false;
        XZombieRankAwardUi.Open(() => Node.Active = true);
    }
}
