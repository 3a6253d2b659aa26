/*
 * Waits at the shot's start until its time is up, then shakes the camera and returns to its pool.
 * Only the one template id that Fly checks also explodes, handing the shot's damage and source to
 * a separate blast.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The timed charge that a dying grenadier leaves behind.</summary>
public sealed class XDingShiZiDanObject : Projectile
{
    Vector3 to;

    /// <param name="dingshiTime">Seconds until it explodes.</param>
    public static XDingShiZiDanObject? Create(string zidan_id, in Shot shot, float dingshiTime)
    {
        if (Spawn<XDingShiZiDanObject>(zidan_id, shot.isGood, shot.from, dingshiTime) is not { } charge) return null;
        charge.Load(shot);
        charge.to = shot.to with { Y = 0 };
        charge.Node.LookAt(charge.to);
        return charge;
    }

    protected override void Fly()
    {
        if (!IsTimeUp) return;
        if (sdata.id == XStaticIdS.k_liuan_yichan_zidan_id)
        {
            // The blast goes off at the shot's target on the ground, not where the charge itself
            // stands.
            Impact.Explode(to, XGameConsts.k_liudan_yichan_effect);
            XZidanAoeObject.Create(XStaticIdS.k_liudan_yichan_bobm_zidan_id, isGood, to, atk, atk_per, source);
        }
        Impact.Shake(Node);
        DestroyMySelf();
    }
}
