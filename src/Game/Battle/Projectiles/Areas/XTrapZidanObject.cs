using System.Numerics;

namespace Convoy.Game;

/// <summary>The trap that a rocket leaves. An enemy soldier who steps on it sets off an electric field.</summary>
public sealed class XTrapZidanObject : Projectile
{
    string zidan_id;

    bool IsParalysing => zidan_id == XStaticIdS.k_obj_id_mine_mabi;

    /// <summary>A trap has no row: the caller names its template.</summary>
    public static XTrapZidanObject? Create(Vector3 to, string zidan_id, string zidan_res, bool isGood, in Shooter source)
    {
        if (XTools.Clone(zidan_res) is not { } model) return null;
        model.Position = to;
        var trap = model.Add<XTrapZidanObject>();
        (trap.zidan_id, trap.isGood, trap.source, trap.isFlyIng) = (zidan_id, isGood, source, true);
        return trap;
    }

    /// <summary>Springs the trap.</summary>
    public override void DestroyMySelf()
    {
        if (isFlyIng && IsParalysing)
            XGuiLeiZiDan.Create(isGood, Node.Position, 0, 0, needExplode: true, XGameConsts.k_mine_mabi_atk_effect, source);
        base.DestroyMySelf();
    }

    protected override void Fly()
    {
        if (XMainGame.instance.GameIsOverOrIng) base.DestroyMySelf();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Victim(other, []) is { } victim && CheckTrapTrigger(victim)) DestroyMySelf();
    }

    bool CheckTrapTrigger(XBaseObject victim) => IsParalysing && victim.IsPerson && victim.isGood != isGood;
}
