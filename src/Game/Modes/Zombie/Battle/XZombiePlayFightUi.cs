namespace Convoy.Game;

/// <summary>The opening of a run. It has no buttons, and closes by itself.</summary>
public sealed class XZombiePlayFightUi : GameScreen<XZombiePlayFightUi, Canvas>
{
    const float k_seconds = 2;

    public static void Open(Action? backCb) => Create(XGameConsts.k_zombie_play_ui, backCb);

    protected override void Start()
    {
        XUIManager.PlaySound(XGameConsts.k_zombie_fight_start);
        this.Later(Close, k_seconds, is_realtime: true);
    }
}
