/*
 * Shows the earnings of a settled patrol as cards, supplies first and then the fragments of each
 * troop.
 */
namespace Convoy.Game;

/// <summary>Lists what was collected from the patrol.</summary>
public sealed class XXunLuoAwardUi : GameScreen<XXunLuoAwardUi, XunLuoAwardUi>
{
    const float k_button_delay = .5f;

    XPatrolController.dataReward dataReward = new();

    public static Node Open(XPatrolController.dataReward dataReward, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_xunluo_award_ui, back_cb);
        // Start reads this field, so it must be set before Start runs; until then it holds an
        // empty reward.
        screen.dataReward = dataReward;
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack);
        // Keeps the list from being closed by this button during k_button_delay.
        ui.back_btn.Node.Active = false;
        XUIManager.PlaySound(XGameConsts.k_xunluo_award_open);
        this.Later(() => ui.back_btn.Node.Active = true, k_button_delay);
        foreach (var gain in PatrolGain.Supplies(dataReward).Concat(PatrolGain.FragmentsByTroop(dataReward)))
            XunLuoItemUi.Add(ui.item_go, ui.item_trans).Show(gain);
    }
}
