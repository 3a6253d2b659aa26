namespace Convoy.Game;

/// <summary>The running battle of the zombie mode.</summary>
public sealed partial class XGameZombie : Component
{
    public XGameZombieMono? mn;

    public bool isOver = true, isOverIng;
    public readonly XRouGeMgr rouGe = new();
    public int rouGeRefeshNum, rouGeAllInNum;
    public XBaseObject? jiHuoObj;
    public Node? cur_container;

    int zhenrong_average_lv;

    /// <summary>Null outside the mode.</summary>
    public static XGameZombie? instance { get; private set; }

    /// <summary>The mean level of the line-up when the run began.</summary>
    public int ZhenRongAverageLv => zhenrong_average_lv != 0 ? zhenrong_average_lv : zhenrong_average_lv = XZombieController.GetZhenRongAverageLv();

    public Node? camshake => mn != null ? mn.camshake : null;

    protected override void Awake()
    {
        instance = this;
        mn = Node.Get<XGameZombieMono>();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
