/*
 * Creates the missile's blast for the player's side, credited to the item at level 1 with no unit
 * behind it.
 */
using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The explosion of the missile item.</summary>
public static class XDaoDanZiDan
{
    public static XZidanAoeObject? Create(Vector3 target, int damage)
    {
        var blast = XZidanAoeObject.Create(k_obj_id_item_daodan, isGood: true, target, damage,
            Impact.ZombieBonus(k_zombie_entry_b_6), Impact.Named(k_obj_id_item_daodan, null), Impact.AreItemsNeutral);
        // Without a blast there is no effect or sound either.
        if (blast != null) Impact.Explode(target, sound: XGameConsts.k_daodan_boom);
        return blast;
    }
}
