using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The strafing run of the air strike: one wide bullet that hits everything along the lane.</summary>
public static class XPlaneZiDan
{
    static readonly Vector3 k_half_run = new(0, 0, XShuZhi.k_item_plane_attack_distance / 2);

    public static XZidanObject? Create(Vector3 target, int damage)
    {
        var shot = new Shot(isGood: true, target - k_half_run, target + k_half_run, damage, Impact.ZombieBonus(k_zombie_entry_b_7), null);
        var run = XZidanObject.Create(k_plane_zidan, shot, k_obj_id_item_plane, isOnlyOnce: false, Impact.AreItemsNeutral);
        if (run != null) Impact.Show(XGameConsts.k_plane_effect, target);
        return run;
    }
}
