namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What the player sees and uses in a battle of the zombie mode.</summary>
public sealed class XZombieFightUi : XFightBaseUi
{
    /// <summary>None while the screen is closed.</summary>
    public static XZombieFightUi? instance { get; private set; }

    public override int k_good_man_max_num => 0;

    public static void Open() => XUIManager.Open<XZombieFightUi>(XGameConsts.k_zombie_fight_ui);

    protected override IEnumerable<string> LineUp() => [];
    protected override void Deploy(string id, int count) { }
    protected override void RefrshGameTimer() { }
    protected override void RefrshGameSlider() { }
}
