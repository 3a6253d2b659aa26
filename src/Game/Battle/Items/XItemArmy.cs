using System.Numerics;

namespace Convoy.Game;

/// <summary>The paratroopers.</summary>
public static class XItemArmy
{
    // They land on free cells up to this far from the drop point, across and along the lane.
    const int k_spread_x = 3, k_spread_z = 6;

    /// <summary>Degrees by which a paratrooper may face off the lane.</summary>
    const int k_max_heading = 15;

    // Those of a shot-down aircraft: how many fall, the seconds between them, and how long each is seen.
    const int k_dead_num = 5;
    const float k_dead_interval = .3f, k_dead_life = 5, k_ragdoll_time = 10;

    /// <summary>Where they start to fall, from their cells, and the point from which they are thrown.</summary>
    static readonly Vector3 k_dead_start = new(0, 20, -10), k_dead_blast = new(0, 0, -10);

    public static bool Create(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use) return false;
        use.Show(XGameConsts.k_army_mark);
        ItemUse.After(XGameConsts.k_plane_zidan_dt, () =>
        {
            use.Show(XGameConsts.k_sky_plane);
            CreateKongJiangS(target_pos, use.level);
        });
        return true;
    }

    /// <summary>The aircraft was hit: its soldiers fall dead from the sky.</summary>
    public static void CreateDie(Vector3 target_pos, string id)
    {
        if (ItemUse.At(target_pos, id) is not { } use) return;
        ItemUse.After(XGameConsts.k_plane_zidan_dt, () => use.Show(XGameConsts.k_sky_plane));
        ItemUse.After(XGameConsts.k_kongjiang_dt, () => CreateKongJiangSDie(target_pos, XStaticIdS.k_obj_id_tuji_man));
    }

    static void CreateKongJiangS(Vector3 around, SItemlvTable level)
    {
        foreach (var cell in XMapFinder.GetNoBuildPosS(around, k_spread_x, k_spread_z, level.num))
        {
            int heading = XShaiZi.Range(-k_max_heading, k_max_heading);
            XKongJiangObject.Create(true, XStaticIdS.k_obj_id_tuji_man, level.lv, cell.X, cell.Z, heading);
        }
    }

    static void CreateKongJiangSDie(Vector3 around, string sid)
    {
        if (XStaticMgr.instance.GetSattributeTabl(sid) is not { type: XStaticEnum.k_obj_type_person } row) return;
        float delay = 0;
        foreach (var cell in XMapFinder.GetNoBuildPosS(around, k_spread_x, k_spread_z, k_dead_num))
        {
            if (XTools.Clone(row.res) is not { } body) return;
            body.SetParent(XMainGame.instance.GameCurContainer, keepWorldPose: false);
            body.LocalPosition = cell + k_dead_start;
            XKongJiangObject.SwitchSoldier(body, on: false);
            body.Later(() => Throw(body.Need<XFightObjectMono>().modelBoom), delay);
            body.Later(body.Destroy, delay + k_dead_life);
            delay += k_dead_interval;
        }
    }

    static void Throw(XRagdollBoom? ragdoll)
    {
        if (ragdoll == null) return;
        ragdoll.after_destroy_time = k_ragdoll_time;
        ragdoll.v3ExplosionPosition = k_dead_blast;
        ragdoll.Explode();
    }
}
