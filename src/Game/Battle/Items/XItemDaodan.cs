/*
 * Shows one effect at the drop point and, after a delay, a second one together with the damage,
 * unless the battle has ended.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The missile.</summary>
public static class XItemDaodan
{
    public static void Create(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use || use.Show(use.row.res3d_b) == null) return;
        XSound.Play(XGameConsts.k_daodan_fly);
        ItemUse.After(XGameConsts.k_daodan_fly_dt - XGameConsts.k_daodan_boom_dt, () =>
        {
            // Without the second effect there is no damage.
            if (use.Show(use.row.res3d_c) != null) XDaoDanZiDan.Create(target_pos, use.level.damage);
        });
    }
}
