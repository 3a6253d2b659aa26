using System.Numerics;

namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The battle of the campaign: one controller for each loaded battle scene, from the parked convoy to the result.</summary>
public sealed partial class XGame : BattleController
{
    /// <summary>None while no battle scene is loaded.</summary>
    public static XGame? instance { get; private set; }

    public XGameMono mn;
    public XGamePvp pvp;
    public XGame4X x4x;

    /// <summary>The base car is always there; the second one is the vehicle of the line-up.</summary>
    public XCarObject? baseCar, secondCar;

    /// <summary>Knows what stands in the base car's way.</summary>
    public XPathColBuildsObject? baseCarPathCol;

    /// <summary>The cells of the section on which nothing stands, as x and z.</summary>
    public readonly List<Vector2> emptyPosS = [];

    /// <summary>The enemy that the assault vehicle is told to shoot.</summary>
    public XBaseObject? tuJiCarJiHuoObj;

    /// <summary>The point of the ground that the tank is told to shoot.</summary>
    public Node? tankJihuoObj;

    /// <summary>Root of the next piece of the map.</summary>
    public Node next_container;

    public override bool isOver => HostsPvp ? pvp.isOver : base.isOver;
    public override bool isOverIng => HostsPvp ? pvp.isOverIng : base.isOverIng;
    public override Node camshake => HostsPvp ? pvp.mn.camshake : mn.camshake;
    public override XFightBaseUi? Hud => XMainFightUi.instance;

    protected override bool HostsPvp => pvp != null && pvp.isOnPvp;

    public override List<PersonUnit> Soldiers(bool isGood) => !HostsPvp ? base.Soldiers(isGood) : isGood ? pvp.goodManS : pvp.badManS;
    public override bool IsScenery(Collider collider) => collider == mn.floor || mn.colliderS.Contains(collider);

    /// <summary>How far up the lane the start area stands: maps end at the same line, whatever their length.</summary>
    public Vector3 map_offset { get; set; }

    /// <summary>From the present piece of the map to the next one.</summary>
    public Vector3 zOff => mn.next_floor.Node.Position - mn.floor.Node.Position;

    protected override void Awake()
    {
        base.Awake();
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

    /// <summary>The calm music of the camp.</summary>
    public void StartPlayBgm() => music.PlayCalm();

    /// <summary>Ends the second track of the music.</summary>
    public void StopPlayBgm() => music.StopLayer();
}
