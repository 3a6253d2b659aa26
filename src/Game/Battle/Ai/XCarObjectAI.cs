using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>
/// Drives a vehicle of the convoy along its path and stops it to fire: at the point that the player has marked for the tank,
/// else at enemies, else at buildings in its way.
/// </summary>
public sealed class XCarObjectAI : UnitAI
{
    /// <summary>Seconds that a vehicle waits before it drives on.</summary>
    const float shootLateMoveTime = 2;

    /// <summary>The target kind of a shot at a marked point.</summary>
    const int k_point_target = 0;

    XCarObject car;
    LookAtTarget iLookAt;

    /// <summary>The base car's row: every vehicle has its range, so that the convoy stops together.</summary>
    SattributeTable tab;

    Node? shootPosObj;
    XBaseObject? shootBuilding;
    bool isShootPos, isShootBuilding, isShootJiHuo, isShootLookAt, isTooNearFrountCar;

    /// <summary>The vehicle drives, or the delayed call <see cref="moveLate"/> is about to start it.</summary>
    bool onMove;
    int moveLate;
    float moveLateTime;
    Action? startMove;

    bool IsTank => car.Is(k_obj_id_tank_car);

    protected override void Awake()
    {
        car = Node.Need<XCarObject>();
        tab = XStaticMgr.instance.GetSattributeTabl(k_obj_id_base_car) ?? car.sdata;
        iLookAt = car.mn.ren.Add<LookAtTarget>();
        if (IsTank) iLookAt.rot_speed = XShuZhi.k_zaiju_tank_rot_speed;
    }

    protected override void Start()
    {
        car.AnimIdle();
        car.AnimRenIdle();
    }

    protected override void Update()
    {
        if (BattleController.Current.Alive() is not { } battle) return;
        if (battle.isOverOrIng || BattleController.IsOnPvp)
        {
            CancelAll();
            if (battle.isOver) moveLateTime = 0;
            return;
        }
        if (forceDebuffS.Count > 0 || car.IsDead()) return;
        CheckTuJiCancel();
        CheckShootPos();
        CheckShootObject();
        CheckShootBuilding();
        CheckFrontCar();
        CheckMove();
    }

    protected override void OnDestroy()
    {
        XLater.Cancel(moveLate);
        iLookAt.Alive()?.Destroy();
    }

    public override void OnForceDebuffEnter(string type)
    {
        CancelAll();
        base.OnForceDebuffEnter(type);
    }

    /// <summary>The enemy that the player has marked for the assault car, if this is it.</summary>
    XBaseObject? GetJiHuoObj()
    {
        var focus = car.Is(k_obj_id_tuji_car) && game != null ? game.tuJiCarJiHuoObj : null;
        return focus.IsAlive() && DistanceTo(focus) <= XShuZhi.k_jihuo_atk_distance ? focus : null;
    }

    void CheckTuJiCancel()
    {
        if (GetJiHuoObj() is { } focus)
        {
            if (shootObject != focus) CancelShootObject();
            CancelShootBuilding();
            CancelMove();
        }
        else if (isShootJiHuo) CancelShootObject();
    }

    void CheckShootPos()
    {
        if (!IsTank) return;
        if (!isShootPos)
        {
            if (game.Alive()?.tankJihuoObj.Alive() is not { } point) return;
            CancelShootObject();
            Aim(point);
            (shootPosObj, isShootPos) = (point, true);
        }
        else if (shootPosObj == null) CancelShootPos();
        else if (FacesTarget())
        {
            if (car.Shoot(true, car.mn.fire_point, shootPosObj.Position, k_point_target))
            {
                CancelShootPos();
                car.AnimRenShoot();
            }
            car.AddZidanNum();
        }
    }

    void CheckShootObject()
    {
        if (isShootPos) return;
        if (isShootObject)
        {
            if (shootObject.IsAlive()) Fire(shootObject);
            else CancelShootObject();
            return;
        }
        var target = GetJiHuoObj();
        isShootJiHuo = target != null;
        if (target == null) target = XMapFinder.findBaseObject(isGood: false, car.myCollider, Node.Position, tab.attack_distance, null);
        if (target == null) return;
        Aim(target.Node);
        (shootObject, isShootObject) = (target, true);
    }

    void CheckShootBuilding()
    {
        if (isShootPos || isShootObject) return;
        if (isShootBuilding)
        {
            if (shootBuilding.IsAlive()) Fire(shootBuilding);
            else CancelShootBuilding();
        }
        else if (XMapFinder.GetNearestBuilding(Node.Position, tab.attack_distance) is { } building)
        {
            Aim(building.Node);
            (shootBuilding, isShootBuilding) = (building, true);
        }
    }

    void CheckFrontCar()
    {
        isTooNearFrountCar = car.frontCar != null && DistanceTo(car.frontCar) < XShuZhi.front_car_dist;
        if (isTooNearFrountCar) CancelMove();
    }

    void CheckMove()
    {
        if (XGameDebug.instance.is_car_no_move) CancelMove();
        else if (!isShootPos && !isShootObject && !isShootBuilding && !isTooNearFrountCar && car.CanMove()) MoveOnPath();
    }

    /// <summary>The first drive of a section starts at once, later ones after a wait.</summary>
    void MoveOnPath()
    {
        if (onMove) return;
        onMove = true;
        moveLate = this.Later(startMove ??= () =>
        {
            moveLate = 0;
            car.StartMove();
        }, moveLateTime);
        moveLateTime = shootLateMoveTime;
    }

    /// <summary>Stops the vehicle and starts turning its gun to a new target.</summary>
    void Aim(Node target)
    {
        CancelShootBuilding();
        CancelMove();
        iLookAt.target = target;
        isShootLookAt = false;
        car.AnimRenLookAt();
    }

    bool FacesTarget() => isShootLookAt = isShootLookAt || iLookAt.IsLookAt();

    /// <summary>A gunner's animation runs for as long as he fires; the tank's turret recoils once for each shell.</summary>
    void Fire(XBaseObject target)
    {
        bool hadFaced = isShootLookAt;
        if (!FacesTarget()) return;
        bool fired = car.Shoot(true, car.mn.fire_point, target.myTargetV3, target.sdata.type);
        if (IsTank ? fired : !hadFaced) car.AnimRenShoot();
        car.AddZidanNum();
    }

    void CancelAll()
    {
        CancelShootPos();
        CancelShootObject();
        CancelShootBuilding();
        CancelMove();
    }

    void CancelShootPos()
    {
        if (!isShootPos) return;
        shootPosObj.Alive()?.Destroy();
        (shootPosObj, isShootPos) = (null, false);
        LowerGun();
    }

    void CancelShootObject()
    {
        if (!isShootObject) return;
        (shootObject, isShootObject, isShootJiHuo) = (null, false, false);
        LowerGun();
    }

    void CancelShootBuilding()
    {
        if (!isShootBuilding) return;
        (shootBuilding, isShootBuilding) = (null, false);
        LowerGun();
    }

    void LowerGun()
    {
        iLookAt.target = null;
        car.AnimRenIdle();
    }

    void CancelMove()
    {
        if (!onMove) return;
        XLater.Cancel(moveLate);
        (onMove, moveLate) = (false, 0);
        car.PauseMove(null);
    }
}
