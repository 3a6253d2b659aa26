/*
 * Shows a rocket's explosion, then creates its blast under the rocket soldier's id, keeping the
 * shooter's side and level; the effect plays even if the blast comes back null.
 */
using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The explosion of a rocket.</summary>
public static class XHuoJianZiDan
{
    public static XZidanAoeObject? Create(bool isGood, Vector3 to, int damage, float damage_per, in Shooter source)
    {
        Impact.Explode(to, XGameConsts.k_huojian_atk_effect, XGameConsts.k_bobm_huojian);
        return XZidanAoeObject.Create(k_huojian_bobm_zidan_id, isGood, to, damage, damage_per, Impact.Named(k_obj_id_huojian_man, source));
    }
}
