using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>Smoke or sand. Soldiers and the crews of vehicles, bunkers and towers cough in it; a flamethrower wears a mask.</summary>
public sealed class XYanWuDanZiDan : DebuffArea
{
    protected override string Debuff => XStaticTypeS.k_debuff_type_kesou;

    public static XYanWuDanZiDan? Create(Vector3 from, Vector3 to, float time, string zidan_id, bool isGood, bool isZhongLi)
    {
        if (Spawn<XYanWuDanZiDan>(zidan_id, isGood, from, time) is not { } cloud) return null;
        cloud.isZhongLi = isZhongLi;
        cloud.Node.LookAt(to);
        return cloud;
    }

    protected override bool Affects(XBaseObject unit) =>
        unit.IsPerson && !unit.Is(k_obj_id_penhuo_man) || unit.IsCar || unit.Is(k_obj_id_diaobao) || unit.Is(k_obj_id_jujishaota);
}
