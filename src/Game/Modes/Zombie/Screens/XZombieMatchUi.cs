namespace Convoy.Game;

/// <summary>The last chance to change the line-up before a run that is paid for already. It stays until the scene changes.</summary>
public sealed class XZombieMatchUi : GameScreen<XZombieMatchUi, ZombieMatchUi>
{
    LineUpSlots slots;

    /// <summary>The line-up picker, while it is open.</summary>
    Node? zhenrong;

    /// <param name="backcb">Runs once: when the countdown ends, or when the player is ready.</param>
    public static Node Open(Action? backcb) => Create(XGameConsts.k_zombie_match_ui, backcb).Node;

    public void StartMatch() => ui.countdown.Finish();

    public void OnClose()
    {
        zhenrong.Alive()?.Destroy();
        CloseAfter(null);
    }

    protected override void Start()
    {
        Bind(ui.matchBtn, StartMatch, XGameConsts.k_small_clcik);
        ui.countdown.Begin(XShuZhi.k_corpse_pick_zhenrong_time, () => back_cb?.Invoke());
        slots = new(ModeLineUp.Zombie, ui.item, ui.playerTrans, OpenPicker);
        new WeekRules(ui.entryItem, ui.entryItemTrans).ShowEntrys();
    }

    void OpenPicker(int slot) => zhenrong = XPickZhenRongUi.Open(XPickZhenRongUi.k_zombie, slot, "", () => slots.Show());
}
