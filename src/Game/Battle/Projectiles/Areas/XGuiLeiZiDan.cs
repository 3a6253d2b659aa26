using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The electric field of a shell gun's shell or a sprung trap. It paralyses the soldiers of both sides.</summary>
public sealed class XGuiLeiZiDan : DebuffArea
{
    const float k_effect_height = .1f;

    protected override string Debuff => XStaticTypeS.k_debuff_type_mabi;

    /// <param name="isGood">The side of the blast that comes with the field when there is damage to deal.</param>
    public static XGuiLeiZiDan? Create(
        bool isGood, Vector3 to, int damage, float damage_per, bool needExplode, string explodeRes, in Shooter source)
    {
        if (Spawn<XGuiLeiZiDan>(k_guilei_dianci_zidan_id, isGood: true, to) is not { } area) return null;
        (area.isZhongLi, area.bullet_flying_time) = (true, area.sdata.bomb_time);
        Impact.Explode(to with { Y = k_effect_height }, XGameConsts.k_guilei_atk_effect, XGameConsts.k_dianci);
        if (!needExplode) return area;
        Impact.Explode(to, explodeRes);
        if (damage > 0)
            XZidanAoeObject.Create(k_guilei_bomb_zidan_id, isGood, to, damage, damage_per, Impact.Named(k_obj_id_guileipao, source));
        return area;
    }

    protected override bool Affects(XBaseObject unit) => unit.IsPerson;
}
