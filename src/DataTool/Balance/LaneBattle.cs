using System.Numerics;

namespace Convoy.DataTool;

/// <summary>
/// A coarse battle of one section: everybody walks along the lane, shoots the first enemy in reach and hits as often as his
/// accuracy says. Walls hide nobody and stop nobody, and talents, equipment and most debuffs are left out on both sides.
/// </summary>
sealed partial class LaneBattle
{
    const float step = .2f;                             // seconds
    const float goalBefore = 12;                        // how far the convoy stops before the headquarters
    const float driveAfter = 2;                         // seconds without an enemy
    const float entry = 3;                              // seconds that a soldier takes to leave his vehicle or building

    /// <summary>Soldiers pass these by: nobody aims at them.</summary>
    static readonly string[] ignored = [XStaticIdS.k_obj_id_weiqiang, XStaticIdS.k_obj_id_youtong, XStaticIdS.k_obj_id_mine];

    readonly Expedition convoy;
    readonly SSectionTable section;
    readonly Random dice;
    readonly List<Fighter> ours, theirs = [], buildings = [], mines = [], roadBlocks = [];
    readonly Fighter baseCar;
    readonly Fighter? headquarters;
    readonly float carSpeed;

    float now;
    float carRests;                                     // seconds until the convoy drives on

    static XStaticMgr Tables => XStaticMgr.instance;

    public readonly record struct Result(bool IsWon, float Seconds, float FullSeconds);

    /// <summary>Called for everyone who falls, with the killer.</summary>
    public Action<Fighter, Fighter>? Killed;

    public LaneBattle(Expedition convoy, SSectionTable section, Random dice)
    {
        (this.convoy, this.section, this.dice) = (convoy, section, dice);
        var chapter = Tables.GetChapterTable(section.chapter)!;
        var road = CarWay.Of(chapter);
        carSpeed = (road[^1].Y - road[0].Y) / Resources.Template(chapter.carpath)!.Get<WayPath>()!.Duration;
        baseCar = convoy.BaseCar!;
        (baseCar.X, baseCar.Z) = (road[0].X, CarWay.Start.Y);
        if (convoy.SecondCar is { } second) (second.X, second.Z) = (road[0].X, CarWay.Start.Y + goalBefore);

        ours = convoy.Soldiers;
        foreach (var soldier in ours) (soldier.Z, soldier.Target) = (CarWay.Start.Y + dice.Next(-4, 5), null);
        foreach (var placed in XMapFile.LoadMapFile(section.map_file)!.data.datas) Place(placed, road);
        headquarters = buildings.Find(building => building.Unit.id == XStaticIdS.k_obj_id_base_build);
    }

    /// <summary>Power of what waits here, and of what the enemy sends out in the first minute.</summary>
    public float EnemyPower =>
        buildings.Concat(theirs).Sum(one => one.Power)
        + buildings.Where(one => one.NextWave > 0).Sum(one => new Fighter(one.Trains, one.TrainsLv, false, 0, 0).Power * Tables.GetSbingzhongTable(one.Trains)!.num * 60 / one.NextWave);

    public Result Fight()
    {
        float full = 0;
        while (now < XShuZhi.k_game_max_timer && baseCar.IsAlive && headquarters!.IsAlive)
        {
            now += step;
            if (convoy.Energy >= MaxEnergy) full += step;
            Supply();
            Train();
            UseItems();
            foreach (var man in ours) Act(man);
            foreach (var man in theirs) Act(man);
            foreach (var building in buildings) Act(building);
            Drive();
            Heal();
            StepOnMines();
            ours.RemoveAll(man => !man.IsAlive);
            theirs.RemoveAll(man => !man.IsAlive);
            buildings.RemoveAll(building => !building.IsAlive);
            roadBlocks.RemoveAll(building => !building.IsAlive);
        }
        return new(!headquarters!.IsAlive, now, full);
    }

    void Place(XData.XObj placed, IReadOnlyList<Vector2> road)
    {
        var unit = Tables.GetSattributeTabl(placed.obj_id)!;
        if (unit.type != XStaticEnum.k_obj_type_build) return;
        var (left, near, right, far) = placed.Area(unit);
        var building = new Fighter(unit.id, section.EnemyLevel, false, (left + right) / 2, (near + far) / 2) { Trains = placed.bing };
        if (unit.id == XStaticIdS.k_obj_id_mine) mines.Add(building);
        else if (!ignored.Contains(unit.id)) buildings.Add(building);

        float roadX = road.MinBy(point => Math.Abs(point.Y - building.Z)).X;
        if (Math.Abs(roadX - building.X) < CarWay.HalfWidth + (right - left) / 2 && building.Z < road[^1].Y + goalBefore / 2) roadBlocks.Add(building);

        if (unit.id == XStaticIdS.k_obj_shabao_id)
            for (int man = -1; man <= 1; man++)
                theirs.Add(new(placed.bing, building.TrainsLv, false, building.X + man, building.Z + 1) { IsPosted = true });
        else if (placed.bing != "") building.NextWave = Tables.GetSbingzhongTable(placed.bing)!.build_cd;
    }

    /// <summary>The convoy drives on while nothing is in its reach, and 2 seconds after that.</summary>
    void Drive()
    {
        bool isBusy = CarShoots(baseCar) | (convoy.SecondCar is { IsAlive: true } second && CarShoots(second));
        carRests = isBusy ? driveAfter : carRests - step;
        if (carRests > 0) return;
        baseCar.Z = Math.Min(baseCar.Z + carSpeed * step, headquarters!.Z - goalBefore);
        if (convoy.SecondCar is { } ahead) ahead.Z = baseCar.Z + goalBefore;
    }

    bool CarShoots(Fighter car)
    {
        car.Wait -= step;
        float range = Tables.GetSattributeTabl(XStaticIdS.k_obj_id_base_car)!.attack_distance;
        var target = FirstWithin(theirs, car, range) ?? FirstWithin(buildings, car, range) ?? FirstWithin(roadBlocks, car, range);
        if (target != null) Shoot(car, target);
        return target != null;
    }

    void StepOnMines()
    {
        for (int i = mines.Count - 1; i >= 0; i--)
        {
            var mine = mines[i];
            if (!ours.Exists(man => man.Unit.id != XStaticIdS.k_obj_id_saolei_man && man.DistanceTo(mine) < 1)) continue;
            mines.RemoveAt(i);
            float reach = Tables.GetZiDan(XStaticIdS.k_obj_id_mine)!.zidan_radius;
            foreach (var man in ours.Concat(theirs))
                if (man.DistanceTo(mine) < reach) Hit(mine, man, mine.Damage, XStaticTypeS.k_zidan_type_bomb);
        }
    }
}
