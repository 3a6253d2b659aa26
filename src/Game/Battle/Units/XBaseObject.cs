using System.Numerics;

namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What every unit of a battle has in common: its row, its side and its level.</summary>
public abstract class XBaseObject : MonoForChild
{
    public SattributeTable sdata = new();

    /// <summary>Fights for the player.</summary>
    public bool isGood;

    public int lv = 1;

    /// <summary>Puts the unit's model into the battle. None without a row or a model.</summary>
    protected static T? base_Create<T>(string sid, bool isGood, float x, float z, int lv) where T : XBaseObject, new()
    {
        if (XStaticMgr.instance.GetSattributeTabl(sid) is not { } row) return null;
        var model = XTools.Clone(row.res);
        if (model == null) return null;
        model.SetParent(BattleController.Current.Alive()?.cur_container, keepWorldPose: false);
        model.LocalPosition = new Vector3(x, 0, z);
        var unit = model.Add<T>();
        (unit.sdata, unit.lv, unit.isGood) = (row, lv, isGood);
        return unit;
    }
}
