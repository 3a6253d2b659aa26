/*
 * Marks the drop point at once, and brings the damage and the aircraft together after a delay.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The air strike.</summary>
public static class XItemPlane
{
    public static void Create(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use) return;
        XSound.Play(XGameConsts.k_plane_fly);
        use.Show(XGameConsts.k_plane_mark);
        // Nothing more happens if the battle ends during this delay.
        ItemUse.After(XGameConsts.k_plane_zidan_dt, () =>
        {
            XPlaneZiDan.Create(target_pos, use.level.damage);
            use.Show(XGameConsts.k_sky_plane);
        });
    }
}
