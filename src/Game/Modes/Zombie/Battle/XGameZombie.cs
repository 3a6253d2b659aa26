namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The running battle of the zombie mode.</summary>
public sealed class XGameZombie : BattleController
{
    public XGameZombieMono mn;

    /// <summary>Null outside the mode.</summary>
    public static XGameZombie? instance { get; private set; }

    /// <summary>The average level of the line-up when the run began.</summary>
    public int ZhenRongAverageLv => XDataMgr.instance.zombieRunAverageLv;

    public override Node camshake => mn.camshake;
    public override XFightBaseUi? Hud => XZombieFightUi.instance;

    protected override void Awake()
    {
        base.Awake();
        instance = this;
        mn = Node.Get<XGameZombieMono>()!;
        isOver = true;
        XDataMgr.instance.zombieRunAverageLv = XZombieController.GetZhenRongAverageLv();
    }

    protected override void OnDestroy()
    {
        if (instance != this) return;
        instance = null;
        XDataMgr.instance.zombieRunAverageLv = 0;
    }
}
