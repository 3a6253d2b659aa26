using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Convoy.Game;

// Units by distance, id or position in the lane. Distances are 3-D and strict unless a summary says otherwise. A query that returns a
// list makes a new one; per-frame callers pass their own as "into", which is cleared first.
public static partial class XMapFinder
{
    static readonly List<PersonUnit> ahead_me_objs = [], noSoldiers = [];
    static readonly List<XBuildObject> noBuildings = [];

    /// <summary>The enemy's buildings. The zombie scene has only the player's base.</summary>
    static List<XBuildObject> Buildings => !IsZombie && Battle() is { } battle ? battle.buildS : noBuildings;

    static List<PersonUnit> Soldiers(bool isGood) => Battle() is { } battle ? battle.Soldiers(isGood) : noSoldiers;

    /// <summary>The first living building along the base car's path that is at most this far away.</summary>
    public static XBaseObject? GetNearestBuilding(Vector3 from, float distance)
    {
        if (game.Alive()?.baseCarPathCol.Alive()?.CBS is not { } onPath) return null;
        for (int i = 0; i < onPath.Count; i++)
            if (onPath[i].IsAlive() && Distance(onPath[i], from) <= distance) return onPath[i];
        return null;
    }

    public static List<PersonUnit> GetNearPersonS(
        bool isGood, Vector3 from, float radius, XBaseObject? self = null, List<PersonUnit>? into = null)
    {
        var found = Emptied(into);
        foreach (var soldier in Soldiers(isGood))
            if (soldier != self && IsNear(soldier, from, radius)) found.Add(soldier);
        return found;
    }

    /// <summary>The nearest anti-aircraft gun that is ready to fire.</summary>
    public static XFangKongPaoObject? GetNearestFangKongPao(Vector3 from, float radius)
    {
        XFangKongPaoObject? nearest = null;
        foreach (var building in Buildings)
            if (IsNear(building, from, radius) && building.Alive() is XFangKongPaoObject { isReady: true } gun)
                (nearest, radius) = (gun, Distance(gun, from));
        return nearest;
    }

    public static List<XBuildObject> GetAllBuildS(string id, List<XBuildObject>? into = null)
    {
        var found = Emptied(into);
        foreach (var building in Buildings)
            if (building.IsAlive() && building.Is(id)) found.Add(building);
        return found;
    }

    /// <param name="ids">Empty for buildings of any kind.</param>
    public static List<XBuildObject> GetNearBuildS(Vector3 from, float radius, string[] ids, List<XBuildObject>? into = null)
    {
        var found = Emptied(into);
        foreach (var building in Buildings)
            if (building != null && (ids.Length == 0 || ids.Contains(building.sdata.id)) && Distance(building, from) < radius)
                found.Add(building);
        return found;
    }

    /// <summary>The nearest enemy soldier or building. The soldiers of a PvP match do not count.</summary>
    public static XBaseObject? GetNearestEnemy(Vector3 from, float radius, bool checkStealth)
    {
        XBaseObject? nearest = null;
        foreach (var soldier in Battle() is { } battle ? battle.badManS : noSoldiers) Consider(soldier);
        foreach (var building in Buildings) Consider(building);
        return nearest;

        void Consider(XBaseObject unit)
        {
            if (IsNear(unit, from, radius, checkStealth)) (nearest, radius) = (unit, Distance(unit, from));
        }
    }

    /// <summary>The soldiers of a side and, outside PvP, its vehicles or buildings.</summary>
    public static List<XBaseObject> GetNearEnemyS(bool isGood, Vector3 from, float radius, bool checkStealth, List<XBaseObject>? into = null)
    {
        var found = Emptied(into);
        foreach (var soldier in Soldiers(isGood)) Consider(soldier);
        if (BattleController.IsOnPvp) return found;
        if (!isGood)
        {
            foreach (var building in Buildings) Consider(building);
        }
        else if (game != null)
        {
            Consider(game.baseCar);
            Consider(game.secondCar);
        }
        return found;

        void Consider(XBaseObject? unit)
        {
            if (IsNear(unit, from, radius, checkStealth)) found.Add(unit);
        }
    }

    /// <summary>The soldier of a side who has advanced furthest.</summary>
    /// <param name="expectIds">Troops to skip.</param>
    public static PersonUnit? GetForefrontObject(bool isGood, List<string>? expectIds)
    {
        PersonUnit? foremost = null;
        foreach (var soldier in Soldiers(isGood))
        {
            if (!soldier.IsAlive() || expectIds is not null && expectIds.Contains(soldier.sdata.id)) continue;
            if (foremost == null || IsAhead(isGood, soldier, foremost.Node.Position)) foremost = soldier;
        }
        return foremost;
    }

    /// <summary>The soldiers of a side who are nearer to their enemy's end of the lane. The next call overwrites the list.</summary>
    public static List<PersonUnit> GetAheadMeObject(bool isGood, Vector3 from)
    {
        ahead_me_objs.Clear();
        foreach (var soldier in Soldiers(isGood))
            if (soldier.IsAlive() && IsAhead(isGood, soldier, from)) ahead_me_objs.Add(soldier);
        return ahead_me_objs;
    }

    /// <param name="needOne">Stop at the first match.</param>
    public static List<PersonUnit> GetTypeEnemyS(bool isGood, string bing_id, bool needOne, List<PersonUnit>? into = null)
    {
        var found = Emptied(into);
        foreach (var soldier in Soldiers(isGood))
        {
            if (!soldier.IsAlive() || !soldier.Is(bing_id)) continue;
            found.Add(soldier);
            if (needOne) break;
        }
        return found;
    }

    public static bool GetTypeEnemyIsInScene(bool isGood, string bing_id) => FirstOfTroop(isGood, bing_id) != null;

    /// <summary>The level of the first living soldier of a troop, 0 without one.</summary>
    public static int GetEnemyLv(bool isGood, string bing_id) => FirstOfTroop(isGood, bing_id)?.lv ?? 0;

    /// <summary>At most <paramref name="num"/> free cells of the map in a rectangle around a point, edges included.</summary>
    public static List<Vector3> GetNoBuildPosS(Vector3 from, int radiusX, int radiusY, int num)
    {
        if (game == null) return [];
        float x = MathF.Round(from.X), z = MathF.Round(from.Z);
        var cells = game.emptyPosS
            .Where(cell => MathF.Abs(cell.X - x) <= radiusX && MathF.Abs(cell.Y - z) <= radiusY)
            .Select(cell => new Vector3(cell.X, 0, cell.Y))
            .ToList();
        return cells.Count > num ? XShaiZi.NoRepeatRandom(cells, num)! : cells;
    }

    static PersonUnit? FirstOfTroop(bool isGood, string bing_id)
    {
        foreach (var soldier in Soldiers(isGood))
            if (soldier.IsAlive() && soldier.Is(bing_id)) return soldier;
        return null;
    }

    static bool IsAhead(bool isGood, XBaseObject unit, Vector3 of) => isGood ? unit.Node.Position.Z > of.Z : unit.Node.Position.Z < of.Z;

    static bool IsNear([NotNullWhen(true)] XBaseObject? unit, Vector3 from, float radius, bool checkStealth = false) =>
        unit.IsAlive() && !(checkStealth && unit.isStealth) && Distance(unit, from) < radius;

    static float Distance(XBaseObject unit, Vector3 from) => Vector3.Distance(unit.Node.Position, from);

    static List<T> Emptied<T>(List<T>? list)
    {
        list?.Clear();
        return list ?? [];
    }
}
