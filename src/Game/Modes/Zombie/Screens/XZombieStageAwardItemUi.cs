/*
 * Runs one milestone cell of the lobby. Awake finds the widgets and wires the taps; Show then
 * loads the table row, which the state properties depend on, and draws the cell. Claim asks the
 * controller first, and only on success redraws the cell, grants the reward and opens the award
 * screen.
 */
namespace Convoy.Game;

/// <summary>A milestone of the week. A tap shows its rewards until it is reached, and then claims them.</summary>
public sealed class XZombieStageAwardItemUi : Component
{
    CellList<SmallItemUi> awardItems;
    SZombieStageTable table;

    public ZombieStageAwardItemUi ui { get; private set; }

    static XZombie Record => XDataMgr.instance.corpse!;

    bool IsClaimed => Record.getted_stage_award.Contains(table.id);
    /// <summary>
    /// The three states exclude one another: for a milestone at stage 10, a best of 9 is isdef and
    /// 10 is islingqu, until the claim is recorded.
    /// </summary>
    bool islingqu => !IsClaimed && Record.best_stage >= table.stage;
    bool isdef => !IsClaimed && Record.best_stage < table.stage;

    /// <param name="id">A row of the stage table.</param>
    public void Show(string id)
    {
        table = XStaticMgr.instance.GetZombieStageTable(id)!;
        Node.Name = $"milestone_{id}";
        (ui.defGo.Active, ui.lingquingGo.Active, ui.gettedGo.Active) = (isdef, islingqu, IsClaimed);
        ui.numtext.Content = $"{table.stage}";
        SmallItemUi.ShowAll(awardItems, table.stage_reward);
        ui.rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_zombie_stage_award, $"{table.stage}");
    }

    protected override void Awake()
    {
        ui = Node.Need<ZombieStageAwardItemUi>();
        awardItems = new(ui.descAwardItem, ui.descAwardTrans);
        XTouch.OnClick(ui.btn, Claim);
        // The tap opens the bubble only while the milestone is not reached; in the other states it
        // sets the bubble inactive.
        DescBubble.HideOnPress(ui.btn.Node, ui.descGo).PointClick = () => ui.descGo.Active = isdef;
    }

    void Claim()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        // A cell that is not claimable stops before the controller is called, and a result other
        // than 0 stops before anything is granted.
        if (!islingqu || XZombieController.actionGetStageAward(table.id) != 0) return;
        Show(table.id);
        XPlayerController.actionAddRewardsByRewardString(table.stage_reward, isBigSave: true);     // saves the claim with its rewards
        XGetAwardUi.Open(table.stage_reward, null);
    }
}
