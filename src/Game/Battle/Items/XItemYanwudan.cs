/*
 * Shows the cans at once and, after a delay, a cloud over each, with a single XYanWuDanZiDan at
 * the drop point for all three.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The smoke screen: three cans across the lane, whose smoke makes both sides cough.</summary>
public static class XItemYanwudan
{
    /// <summary>Where the cans fall, beside the drop point.</summary>
    static readonly float[] k_can_offsets = [0, -5, 5];

    public static void Create(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use) return;
        foreach (float offset in k_can_offsets)
            if (use.Show(use.row.res3d_b, offset) == null) return;
        XSound.Play(XGameConsts.k_yanwudan_ground);
        ItemUse.After(XGameConsts.k_yanwudan_stay_dt, () => Smoke(use));
    }

    static void Smoke(ItemUse use)
    {
        // The bonus is a fraction: 0.2 would turn 10 seconds into 12.
        float seconds = use.level.item_time * (1 + Impact.ZombieBonus(XStaticIdS.k_zombie_entry_b_8));
        float thinsOutAt = seconds - XGameConsts.k_yanwudan_dis_dt;
        foreach (float offset in k_can_offsets)
        {
            if (use.Show(use.row.res3d_c, offset) is not { } cloud) return;
            // Both delays count from now, not from each other, so the cloud is stopped
            // k_yanwudan_dis_dt before the time is up and destroyed k_yanwudan_des_dt after that
            // stop.
            cloud.Later(() => XTools.StopEffect(cloud), thinsOutAt);
            cloud.Later(cloud.Destroy, thinsOutAt + XGameConsts.k_yanwudan_des_dt);
        }
        XSound.Play(XGameConsts.k_yanwudan_boom);
        XYanWuDanZiDan.Create(use.point, use.point + Vector3.UnitZ, seconds, XStaticIdS.k_yanwudan_zidan, isGood: true, isZhongLi: true);
    }
}
