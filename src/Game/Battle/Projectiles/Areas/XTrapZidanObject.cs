using System.Numerics;

namespace Convoy.Game;

/// <summary>The trap that a rocket leaves. An enemy soldier who steps on it sets off an electric field.</summary>
public sealed class XTrapZidanObject : Projectile
{
    string zidan_id;

    /// <summary>A trap has no row: the caller names its template.</summary>
    public static XTrapZidanObject? Create(Vector3 to, string zidan_id, string zidan_res, bool isGood, in Shooter source)
    {
        if (Take<XTrapZidanObject>(zidan_res, isGood, to) is not { } trap) return null;
        (trap.zidan_id, trap.source) = (zidan_id, source);
        return trap;
    }

    protected override void Fly()
    {
        if (XMainGame.instance.GameIsOverOrIng) DestroyMySelf();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Victim(other, []) is not { } victim || !CheckTrapTrigger(victim)) return;
        XGuiLeiZiDan.Create(isGood, Node.Position, 0, 0, needExplode: true, XGameConsts.k_mine_mabi_atk_effect, source);
        DestroyMySelf();
    }

    bool CheckTrapTrigger(XBaseObject victim) => zidan_id == XStaticIdS.k_obj_id_mine_mabi && victim.IsPerson && victim.isGood != isGood;
}
