using System.Numerics;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>An aura: it keeps choosing the strongest units of one side in its circle. The units work out what it does to them.</summary>
[Live]
public abstract class XCircleBaseObject : MonoForChild
{
    static readonly List<PersonUnit> persons = [];
    static readonly List<XBuildObject> buildings = [];

    /// <summary>The side whose units it affects.</summary>
    public bool isGood;

    public string circle_id = "";
    public int lv;

    /// <summary>The units that have its effect now.</summary>
    public readonly List<XBaseObject> xFightObjects = [];

    readonly List<XBaseObject> olds = [];
    SCircleTable row;
    bool takesPersons, takesBuildings;
    float cur_timer;

    public bool isstop { get; private set; }

    /// <summary>Null when the table has no row for the aura's level.</summary>
    public SCirclelvTable? Level { get; private set; }

    protected bool IsRunning => !isstop && !XBaseObject.BattleIsOver;

    /// <summary>Null without a row or a template.</summary>
    protected static T? base_create<T>(bool isGood, string circle_id, int lv) where T : XCircleBaseObject, new()
    {
        if (XStaticMgr.instance.GetCircleTable(circle_id) is not { } row || XTools.Clone(row.res) is not { } node) return null;
        var circle = node.Add<T>();
        (circle.isGood, circle.circle_id, circle.lv, circle.row) = (isGood, circle_id, lv, row);
        circle.Level = XStaticMgr.instance.GetCirclelvTable(circle_id, lv);
        var kinds = XStrAry.Read<int>(row.types, ",");
        circle.takesPersons = kinds.Contains(XStaticEnum.k_obj_type_person);
        circle.takesBuildings = kinds.Contains(XStaticEnum.k_obj_type_build);
        return circle;
    }

    public void Close()
    {
        Stop();
        Node.Destroy();
    }

    public void RemoveEffect(List<XBaseObject> units)
    {
        foreach (var unit in units)
            if (unit != null) unit.RemoveCircleEffect(this);
    }

    protected override void MyUpdate()
    {
        if (!IsRunning || (cur_timer += Time.Delta) < XShuZhi.circle_cd) return;
        cur_timer = 0;
        olds.AddRange(xFightObjects);
        AddEffect();
        foreach (var unit in xFightObjects) olds.Remove(unit);
        RemoveEffect(olds);
        olds.Clear();
    }

    /// <summary>An aura that is destroyed with its piece of the map must not leave its effect on the soldiers who drive on.</summary>
    protected override void MyOnDestroy() => Stop();

    protected virtual float OnAddEffectSetRadius(float radius) => radius;

    /// <summary>How many units it holds at most; 0 or less for any number.</summary>
    protected virtual int OnAddEffectSetTotalum(int limit) => limit;

    /// <summary>False for a unit that it passes over.</summary>
    protected virtual bool OnAddEffectCheckSelf(XBaseObject unit) => true;

    void Stop()
    {
        isstop = true;
        RemoveEffect(xFightObjects);
        xFightObjects.Clear();
    }

    void AddEffect()
    {
        xFightObjects.Clear();
        float radius = OnAddEffectSetRadius(row.radius);
        Node.LocalScale = new Vector3(radius / row.radius, 1, radius / row.radius);
        int limit = OnAddEffectSetTotalum(row.num > 0 ? row.num : 999999);
        if (limit <= 0) limit = int.MaxValue;
        if (takesPersons) Take(XMapFinder.GetNearPersonS(isGood, Node.Position, radius, null, persons), limit);
        if (takesBuildings) Take(XMapFinder.GetNearBuildS(Node.Position, radius, [], buildings), limit);
    }

    void Take<T>(List<T> candidates, int limit) where T : XBaseObject
    {
        bool isForFighters = k_circle_follow_owner.Contains(circle_id) || k_circle_area.Contains(circle_id);
        candidates.SortBy(isForFighters ? static unit => -unit.Atk : static unit => -unit.Hp);
        foreach (var unit in candidates)
        {
            if (xFightObjects.Count >= limit) return;
            if (isForFighters && unit.Atk <= 0 || !OnAddEffectCheckSelf(unit) || unit.MyCircle.Alive()?.circle_id == circle_id) continue;
            if (unit.AddCircleEffect(this) || unit.IsMyCircle(this)) xFightObjects.Add(unit);
        }
    }
}
