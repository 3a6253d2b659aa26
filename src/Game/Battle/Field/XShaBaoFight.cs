using System.Numerics;

namespace Convoy.Game;

/// <summary>Makes the enemy soldiers that hold a row of sandbags and never leave it.</summary>
public static class XShaBaoFight
{
    /// <param name="center_pos">In the current container.</param>
    /// <param name="x_offset">How far to his own right he stands.</param>
    public static XFightObject? Create(Quaternion rot, Vector3 center_pos, float x_offset, int lv, string soldier_id)
    {
        var at = center_pos + Vector3.Transform(Vector3.UnitX, rot) * x_offset;
        var man = XFightObject.Create(null, soldier_id, false, at.X, at.Z, rot, lv, true, false);
        if (man == null) return null;
        man.myAStar.Alive()?.SetRunSpeed(0);
        BattleController.Current.Alive()?.AddFightObject(man);
        return man;
    }
}
