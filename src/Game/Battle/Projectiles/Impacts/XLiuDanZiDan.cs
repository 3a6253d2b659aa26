/*
 * Shows a grenade's explosion with the caller's effect and creates the blast, leaving the source
 * as given.
 */
using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The explosion of a grenade.</summary>
public static class XLiuDanZiDan
{
    public static XZidanAoeObject? Create(
        string zidan_id, bool isGood, Vector3 to, int damage, float damage_per, in Shooter source, string eff)
    {
        Impact.Explode(to, eff);
        // Any id but the small grenade's gets the normal blast.
        string blast = zidan_id == k_liudan_zidan_small_id ? k_liudan_bobm_zidan_small_id : k_liudan_bobm_zidan_id;
        return XZidanAoeObject.Create(blast, isGood, to, damage, damage_per, source);
    }
}
