using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// Spatial questions about the running battle. <c>isGood</c> is always the side that is looked for, not the caller's.
/// This file has the target search and the collider lookups.
/// </summary>
public static partial class XMapFinder
{
    /// <summary>Radius of the casts along a line of fire.</summary>
    const float k_cast_radius = .1f;

    static readonly List<CastHit> hits = [];

    /// <summary>Null unless the campaign's scene is running.</summary>
    public static XGame? game => Battle() as XGame;

    /// <summary>Null unless the zombie scene is running.</summary>
    public static BattleController? gameZombie => IsZombie ? Battle() : null;

    static bool IsZombie => XMainGame.instance.IsGameZombie;
    static BattleController? Battle() => XMainGame.instance.IsGameMain || IsZombie ? BattleController.Current.Alive() : null;

    /// <summary>The first unit of a side that can be shot from here: soldiers, then buildings, events or vehicles.</summary>
    /// <param name="expectS">Units to skip.</param>
    public static XBaseObject? findBaseObject(bool isGood, Collider? myCollider, Vector3 from, float distance, List<XBaseObject>? expectS) =>
        IsZombie
            ? findBaseObjectOnZombieGame(isGood, myCollider, from, distance, expectS)
            : findBaseObjectOnMainGame(isGood, myCollider, from, distance, expectS);

    public static XBaseObject? findBaseObjectOnMainGame(
        bool isGood, Collider? myCollider, Vector3 from, float distance, List<XBaseObject>? expectS)
    {
        if (Battle() is not { } battle) return null;
        if (findBaseObjectInAry(myCollider, from, distance, battle.Soldiers(isGood), expectS) is { } soldier) return soldier;
        if (!isGood)
        {
            if (findBaseObjectInAry(myCollider, from, distance, battle.buildS, expectS) is { } building) return building;
            return findBaseObjectInAry(myCollider, from, distance, battle.eventObjS, expectS);
        }
        if (battle.Alive() is not XGame campaign) return null;
        if (IsTarget(campaign.baseCar, myCollider, from, distance, expectS)) return campaign.baseCar;
        return IsTarget(campaign.secondCar, myCollider, from, distance, expectS) ? campaign.secondCar : null;
    }

    public static XBaseObject? findBaseObjectOnZombieGame(
        bool isGood, Collider? myCollider, Vector3 from, float distance, List<XBaseObject>? expectS)
    {
        if (Battle() is not { } battle) return null;
        if (findBaseObjectInAry(myCollider, from, distance, battle.Soldiers(isGood), expectS) is { } soldier) return soldier;
        return isGood ? findBaseObjectInAry(myCollider, from, distance, battle.buildS, expectS) : null;
    }

    /// <summary>The first unit of the list that is in range and in sight, which need not be the nearest.</summary>
    public static T? findBaseObjectInAry<T>(Collider? myCollider, Vector3 from, float distance, List<T> ary, List<XBaseObject>? expectS)
        where T : XBaseObject
    {
        for (int i = 0; i < ary.Count; i++)
            if (IsTarget(ary[i], myCollider, from, distance, expectS)) return ary[i];
        return null;
    }

    /// <summary>Whether an obstacle of the battle is in the way. Units never are.</summary>
    public static bool isRayCollider(Vector3 from, Vector3 target, float distance, Collider? myCollider, Collider? otherCollider)
    {
        if (Battle() is not { } battle) return false;
        Casts.Ball(new Ray(from, target - from), k_cast_radius, distance, hits);
        for (int i = 0; i < hits.Count; i++)
        {
            var collider = hits[i].Collider;
            if (collider != myCollider && collider != otherCollider && battle.colliderS.Contains(collider)) return true;
        }
        return false;
    }

    /// <summary>How many soldiers of a side stand in the line of fire. The zombie scene counts zombies for either side.</summary>
    public static int getRayPersonNum(bool isGood, Collider? myCollider, Vector3 from, Vector3 target) =>
        IsZombie ? getRayPersonNumOnZombieGame(myCollider, from, target) : getRayPersonNumOnMainGame(isGood, myCollider, from, target);

    public static int getRayPersonNumOnMainGame(bool isGood, Collider? myCollider, Vector3 from, Vector3 target)
    {
        if (Battle() is not { } battle) return 0;
        var delta = AtCastHeight(target) - AtCastHeight(from);
        Casts.Ball(new Ray(AtCastHeight(from), delta), k_cast_radius, delta.Length(), hits);
        int count = 0;
        for (int i = 0; i < hits.Count; i++)
            if (hits[i].Collider != myCollider && GetBaseObjectByColliderInAry(hits[i].Collider, battle.Soldiers(isGood)) != null) count++;
        return count;
    }

    public static int getRayPersonNumOnZombieGame(Collider? myCollider, Vector3 from, Vector3 target) =>
        getRayPersonNumOnMainGame(isGood: false, myCollider, from, target);

    /// <summary>The unit of a side that owns the collider, dead or alive.</summary>
    /// <param name="expect_idS">Buildings that count for the player's side too, as neutral ones do.</param>
    public static XBaseObject? GetBaseObjectByCollider(bool isGood, Collider aCollider, string[] expect_idS) =>
        IsZombie ? GetBaseObjectByColliderOnZombieGame(isGood, aCollider) : GetBaseObjectByColliderOnMainGame(isGood, aCollider, expect_idS);

    public static XBaseObject? GetBaseObjectByColliderOnMainGame(bool isGood, Collider aCollider, string[] expect_idS)
    {
        if (Battle() is not { } battle) return null;
        if (GetBaseObjectByColliderInAry(aCollider, battle.Soldiers(isGood)) is { } soldier) return soldier;
        if (isGood && battle.Alive() is XGame campaign)
        {
            if (Owns(campaign.baseCar, aCollider)) return campaign.baseCar;
            if (Owns(campaign.secondCar, aCollider)) return campaign.secondCar;
        }
        if (GetBaseObjectByColliderInAry(aCollider, battle.buildS) is { } building
            && (!isGood || building.mn.isZhongLi || expect_idS.Contains(building.sdata.id))) return building;
        return isGood ? null : SolidEvent(battle, aCollider);
    }

    public static XBaseObject? GetBaseObjectByColliderOnZombieGame(bool isGood, Collider aCollider) =>
        isGood ? GetZombieFightObjByCollider(aCollider) : GetZombieByCollider(aCollider);

    public static XBaseObject? GetZombieFightObjByCollider(Collider aCollider)
    {
        if (Battle() is not { } battle) return null;
        if (GetBaseObjectByColliderInAry(aCollider, battle.goodManS) is { } soldier) return soldier;
        return Owns(battle.baseBuild, aCollider) ? battle.baseBuild : SolidEvent(battle, aCollider);
    }

    public static XBaseObject? GetZombieByCollider(Collider aCollider) =>
        Battle() is { } battle ? GetBaseObjectByColliderInAry(aCollider, battle.badManS) : null;

    public static T? GetBaseObjectByColliderInAry<T>(Collider aCollider, List<T> ary) where T : XBaseObject
    {
        for (int i = 0; i < ary.Count; i++)
            if (Owns(ary[i], aCollider)) return ary[i];
        return null;
    }

    /// <summary>Whether the collider is the ground or a fixed obstacle of the scene.</summary>
    public static bool IsMnColliderByCollider(Collider aCollider) => Battle() is { } battle && battle.IsScenery(aCollider);

    // The cast comes last: it costs more than all other tests together.
    static bool IsTarget(XBaseObject? unit, Collider? myCollider, Vector3 from, float range, List<XBaseObject>? expectS)
    {
        if (!unit.IsAlive() || unit.isStealth) return false;
        if (unit.Alive() is XBuildObject { mn.isTarget: false } or XEventObject { mn.isCollider: false }) return false;
        if (expectS is not null && expectS.Contains(unit)) return false;
        if (unit.IsBuilding || unit.IsCar)
        {
            var size = unit.myCollider.Bounds.Size;
            range += MathF.Max(size.X, size.Z) / 2;
        }
        Vector3 eye = AtCastHeight(from), target = AtCastHeight(unit.Node.Position);
        float distance = Vector3.Distance(eye, target);
        return (range <= 0 || distance <= range) && !isRayCollider(eye, target, distance, myCollider, unit.myCollider);
    }

    static Vector3 AtCastHeight(Vector3 point) => point with { Y = XGameConsts.k_obj_collider_height };

    static bool Owns(XBaseObject? unit, Collider collider) => unit != null && ReferenceEquals(unit.myCollider, collider);

    static XEventObject? SolidEvent(BattleController battle, Collider collider) =>
        GetBaseObjectByColliderInAry(collider, battle.eventObjS) is { mn.isCollider: true } found ? found : null;
}
