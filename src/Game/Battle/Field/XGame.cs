using System.Numerics;

namespace Convoy.Game;

/// <summary>The battle of the campaign: one controller for each loaded battle scene, from the parked convoy to the result.</summary>
public sealed partial class XGame : Component
{
    /// <summary>None while no battle scene is loaded.</summary>
    public static XGame? instance { get; private set; }

    public XGameMono mn;
    public XGamePvp pvp;
    public XGame4X x4x;

    /// <summary>The base car is always there; the second one is the vehicle of the line-up.</summary>
    public XCarObject? baseCar, secondCar;

    /// <summary>The enemy on which the player has called all fire.</summary>
    public XBaseObject? jiHuoObj;

    /// <summary>Roots of the present piece of the map and of the next one.</summary>
    public Node cur_container, next_container;

    /// <summary>The perks of this battle.</summary>
    public XRouGeMgr rouGe = new();

    bool _isOver, _isOverIng;
    int rouGeRefeshNum, rouGeAllInNum;

    /// <summary>Nothing fights: before the start, between sections, after the end. A match has its own.</summary>
    public bool isOver
    {
        get => pvp != null && pvp.isOnPvp ? pvp.isOver : _isOver;
        set => _isOver = value;
    }

    /// <summary>The end of a section is being shown.</summary>
    public bool isOverIng
    {
        get => pvp != null && pvp.isOnPvp ? pvp.isOverIng : _isOverIng;
        set => _isOverIng = value;
    }

    public bool isOverOrIng => isOver || isOverIng;

    /// <summary>Redraws and take-alls that the perk picks of this stage may still offer.</summary>
    public int RouGeRefeshNum => rouGeRefeshNum;
    public int RouGeAllInNum => rouGeAllInNum;

    public Node camshake => pvp != null && pvp.isOnPvp ? pvp.mn.camshake : mn.camshake;

    /// <summary>How far up the lane the start area stands: maps end at the same line, whatever their length.</summary>
    public Vector3 map_offset { get; set; }

    /// <summary>From the present piece of the map to the next one.</summary>
    public Vector3 zOff => mn.next_floor.Node.Position - mn.floor.Node.Position;

    protected override void Awake()
    {
        instance = this;
        mn = Node.Need<XGameMono>();
    }

    protected override void Update()
    {
        if (pvp.isOnPvp) return;
        XGuide.instance.Update();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
