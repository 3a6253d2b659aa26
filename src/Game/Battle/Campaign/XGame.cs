using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The battle of the campaign: one controller for each loaded battle scene, from the parked convoy to the result. This file
/// has what is on the field; the others follow the stage through Camp, Section, Advance and Result.
/// </summary>
public sealed partial class XGame : BattleController
{
    /// <summary>Null while no battle scene is loaded.</summary>
    public static XGame? instance { get; private set; }

    public XGameMono mn;
    public XGamePvp pvp;
    public XGame4X x4x;

    /// <summary>Null once destroyed. The second car is the vehicle of the line-up, if there is one.</summary>
    public XCarObject? baseCar, secondCar;

    /// <summary>Lists what blocks the base car's path.</summary>
    public XPathColBuildsObject? baseCarPathCol;

    /// <summary>The section's empty cells, as x and z.</summary>
    public readonly List<Vector2> emptyPosS = [];

    /// <summary>The enemy that the assault vehicle is told to shoot.</summary>
    public XBaseObject? tuJiCarJiHuoObj;

    /// <summary>The point of the ground that the tank is told to shoot.</summary>
    public Node? tankJihuoObj;

    /// <summary>Root of the next piece of the map.</summary>
    public Node next_container;

    /// <summary>Kept in the camp, where the player may change the line-up's vehicle, and after the base car's death, for a revive.</summary>
    XMapMgr? map;

    public override bool isOver => HostsPvp ? pvp.isOver : base.isOver;
    public override bool isOverIng => HostsPvp ? pvp.isOverIng : base.isOverIng;
    public override Node camshake => HostsPvp ? pvp.mn.camshake : mn.camshake;
    public override XFightBaseUi? Hud => XMainFightUi.instance;

    /// <summary>How far up the lane the start area is: maps end at the same line, whatever their length.</summary>
    public Vector3 map_offset { get; set; }

    /// <summary>From the current piece of the map to the next one.</summary>
    public Vector3 zOff => mn.next_floor.Node.Position - mn.floor.Node.Position;

    protected override bool HostsPvp => pvp != null && pvp.isOnPvp;

    static XPlayerChapter Campaign => XDataMgr.instance.playerChapter!;

    /// <summary>The paths of the base car and of the second car.</summary>
    static (string first, string second) CarPaths =>
        XStaticMgr.instance.GetChapterTable(Campaign.chapter) is { } row ? (row.carpath, row.carpath_2) : ("", "");

    public override List<PersonUnit> Soldiers(bool isGood) => !HostsPvp ? base.Soldiers(isGood) : isGood ? pvp.goodManS : pvp.badManS;
    public override IEnumerable<string> LineUp() => XDataMgr.instance.player_shangzhen_bing_s
        .Where(slot => slot.Value.isShangZhen == 1).OrderBy(slot => slot.Key).Select(slot => slot.Value.sid);

    public override bool IsScenery(Collider collider) => collider == mn.floor || mn.colliderS.Contains(collider);

    protected override void Awake()
    {
        base.Awake();
        instance = this;
        mn = Node.Need<XGameMono>();
        isOver = true;
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    /// <summary>The calm music of the camp.</summary>
    public void StartPlayBgm() => music.PlayCalm();

    /// <summary>Ends the second track of the music.</summary>
    public void StopPlayBgm() => music.StopLayer();

    public override void RemoveFightObjet(PersonUnit? man)
    {
        base.RemoveFightObjet(man);
        if (!HostsPvp && man.Alive() is XFightObject { isGood: true, isCountBingNum: true }) XMainFightUi.instance.Alive()?.BingDeth();
    }

    public XBuildObject? CreateBuildObject(string id, float x, float z, int lv, bool isGood, float angle, bool addToBuildS)
    {
        var build = XBuildObject.Create(id, x, z, angle, lv, "", isGood);
        if (addToBuildS) AddBuildObject(build);
        return build;
    }

    public void RemoveCarObject(XCarObject car)
    {
        if (car == baseCar)
        {
            baseCar = null;
            map = new XMapMgr();
            map.BakBaseCar(car);
        }
        else if (car == secondCar) SetCars(baseCar, null);
    }

    /// <summary>The second car, while it lives and can be given targets.</summary>
    public XCarObject? GetTuJiCar() =>
        secondCar != null && !secondCar.IsDead() && secondCar.sdata.id is XStaticIdS.k_obj_id_tuji_car or XStaticIdS.k_obj_id_tank_car
            ? secondCar
            : null;

    /// <summary>Sends soldiers out of the base car, if there still is one.</summary>
    /// <param name="bing_lv">0 for the player's level of the troop.</param>
    /// <param name="count_bing_num">They count against the troop cap.</param>
    public void OnCmdCreatePerson(string id, int num, int bing_lv, bool count_bing_num)
    {
        Log.Info($"OnCmdCreatePerson : {id}, {num}, {bing_lv}, {count_bing_num}");
        baseCar.Alive()?.CreatePerson(this, id, num, bing_lv, count_bing_num);
    }

    void SetCars(XCarObject? first, XCarObject? second)
    {
        (baseCar, secondCar) = (first, second);
        if (baseCar != null) baseCar.frontCar = secondCar;
    }
}
