/*
 * Shows a tank shell's explosion with the default grenade sound, then creates the blast, credited
 * to the tank's id whatever id the source carried.
 */
using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The explosion of a tank's shell.</summary>
public static class XTankZiDan
{
    public static XZidanAoeObject? Create(bool isGood, Vector3 to, int damage, float damage_per, in Shooter source)
    {
        Impact.Explode(to, XGameConsts.k_tank_atk_effect);
        return XZidanAoeObject.Create(k_tanke_bomb_zidan_id, isGood, to, damage, damage_per, Impact.Named(k_obj_id_tank_car, source));
    }
}
