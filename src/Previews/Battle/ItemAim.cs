using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Previews;

/// <summary>Where a sensible player drops each item. He judges by the units that are on the screen, and spares his own.</summary>
sealed class ItemAim
{
    // Half the width and half the depth of the ground that an item covers.
    static readonly Vector2 blast = new(3.5f), strafe = new(1.8f, 9), smoke = new(7.5f, 2.5f);

    /// <summary>The room that he leaves around his own units, who walk on while the item is on its way.</summary>
    const float safety_gap = 1.5f;

    /// <summary>He aims this far beyond an enemy to keep an area off his own front line.</summary>
    const float blast_lead = 1.5f, strafe_lead = 7, smoke_lead = 1.8f;

    /// <summary>An area item is kept until it would hit more than a single soldier.</summary>
    const float least_area_score = 2;

    /// <summary>Focus fire is kept until this many soldiers can follow it.</summary>
    const int least_squad = 4;

    readonly List<XBaseObject> enemies = [], friends = [];

    /// <summary>The screen point to drag the item to; null while it is better kept.</summary>
    public Vector2? PointFor(string item, BattleController battle)
    {
        Look(battle);
        Vector2? best = null;
        float bestScore = 0;
        foreach (var enemy in enemies)
        {
            var (place, score) = Rate(item, enemy, battle);
            if (score > bestScore && !IsShotDown(item, place) && OnField(place) is { } point) (best, bestScore) = (point, score);
        }
        return best;
    }

    /// <summary>The screen point of a place, unless that is out of view or under the interface.</summary>
    public static Vector2? OnField(Vector3 place) =>
        OnScreen(place) is { } point && !XTouch.IsPointerOverUiObject(point.X, point.Y) ? point : null;

    static Vector2? OnScreen(Vector3 place) =>
        Camera.Main!.WorldToScreen(place) is { Z: > 0, X: > 0, Y: > 0 } point && point.X < Screen.Width && point.Y < Screen.Height
            ? new Vector2(point.X, point.Y)
            : null;

    void Look(BattleController battle)
    {
        enemies.Clear();
        friends.Clear();
        foreach (var man in battle.badManS)
            if (man.IsAlive() && !man.IsStealth && OnScreen(man.Node.Position) != null) enemies.Add(man);
        foreach (var building in battle.buildS)
            if (building.IsAlive() && !building.isGood && building.mn.isTarget && OnScreen(building.Node.Position) != null)
                enemies.Add(building);
        foreach (var man in battle.goodManS)
            if (man.IsAlive()) friends.Add(man);
        if (battle.Alive() is not XGame campaign) return;
        if (campaign.baseCar.IsAlive()) friends.Add(campaign.baseCar);
        if (campaign.secondCar.IsAlive()) friends.Add(campaign.secondCar);
    }

    /// <summary>Where the item would go if it were meant for this enemy, and how much good it would do there.</summary>
    (Vector3 Place, float Score) Rate(string item, XBaseObject enemy, BattleController battle)
    {
        var at = enemy.Node.Position with { Y = 0 };
        switch (item)
        {
            case k_obj_id_item_daodan: return RateArea(at + blast_lead * Vector3.UnitZ, blast, isSmoke: false);
            case k_obj_id_item_plane: return RateArea(at + strafe_lead * Vector3.UnitZ, strafe, isSmoke: false);
            case k_obj_id_item_yanwudan: return RateArea(at + smoke_lead * Vector3.UnitZ, smoke, isSmoke: true);
            case k_obj_id_item_army: return (at - enemy.sdata.attack_distance * Vector3.UnitZ, 1 / (1 + GapToFriends(enemy)));
            case k_obj_id_item_tank_jihuo: return (at, IsInTankRange(at) ? Threat(enemy) : 0);
            case k_obj_id_item_jihuo when battle.goodManS.Count < least_squad: return (at, 0);
            default: return (at, Threat(enemy) > 1 ? Threat(enemy) / (1 + GapToFriends(enemy)) : 0);
        }
    }

    (Vector3, float) RateArea(Vector3 place, Vector2 reach, bool isSmoke)
    {
        foreach (var friend in friends)
            if (IsInside(friend, place, reach + new Vector2(safety_gap))) return (place, 0);
        float score = 0;
        foreach (var enemy in enemies)
            if (IsInside(enemy, place, reach) && (!isSmoke || IsWorthChoking(enemy))) score += Threat(enemy);
        return (place, score >= least_area_score ? score : 0);
    }

    /// <summary>Smoke only helps against those who cough, and who are about to fight.</summary>
    bool IsWorthChoking(XBaseObject enemy) => (enemy.IsPerson || enemy.Is(k_obj_id_diaobao) || enemy.Is(k_obj_id_jujishaota))
        && GapToFriends(enemy) <= MathF.Max(enemy.sdata.attack_distance, 2 * smoke.Y) + smoke.Y;

    /// <summary>In soldiers: a gun counts for more than a building that only sends men, and a wall for nothing.</summary>
    static float Threat(XBaseObject enemy) => enemy.IsPerson ? 1
        : enemy.sdata.attack_distance > 0 ? 3
        : enemy.Is(k_obj_id_base_build) || enemy.Is(k_obj_id_zhangpeng) ? 2
        : 0;

    float GapToFriends(XBaseObject enemy)
    {
        float gap = float.MaxValue;
        foreach (var friend in friends) gap = MathF.Min(gap, Vector3.Distance(friend.Node.Position, enemy.Node.Position));
        return gap;
    }

    static bool IsInside(XBaseObject unit, Vector3 place, Vector2 reach) =>
        MathF.Abs(unit.Node.Position.X - place.X) <= reach.X && MathF.Abs(unit.Node.Position.Z - place.Z) <= reach.Y;

    static bool IsInTankRange(Vector3 place) => XGame.instance.Alive()?.secondCar.Alive() is { } tank
        && Vector3.Distance(tank.Node.Position, place)
            is > XShuZhi.k_item_tank_to_car_distance_min and < XShuZhi.k_item_tank_to_car_distance_max;

    /// <summary>A flak gun that is ready shows its ring as soon as an aircraft is dragged.</summary>
    static bool IsShotDown(string item, Vector3 place) => item is k_obj_id_item_plane or k_obj_id_item_army
        && XMapFinder.GetNearestFangKongPao(place, XShuZhi.k_fangkongpao_fanwei) != null;
}
