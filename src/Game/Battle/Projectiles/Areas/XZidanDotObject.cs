/*
 * Spawns burning ground whose lifetime comes from its row, then strikes from trigger contacts
 * while Fly only watches the clock. Both share flyTime, the ground's age, which also stamps each
 * victim's last burn.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>Burning ground that hits each enemy on it at a fixed interval.</summary>
public sealed class XZidanDotObject : Projectile
{
    /// <summary>The ground's age when it last burnt each unit.</summary>
    readonly Dictionary<XBaseObject, float> hitSDot = [];

    float interval;

    public static XZidanDotObject? Create(
        string zidan_id, bool isGood, Vector3 to, int damage, float damage_per, float interval, in Shooter source)
    {
        if (Spawn<XZidanDotObject>(zidan_id, isGood, to) is not { } ground) return null;
        (ground.atk, ground.atk_per, ground.interval, ground.source) = (damage, damage_per, interval, source);
        ground.bullet_flying_time = ground.sdata.bomb_time;
        return ground;
    }

    /// <summary>
    /// A reused object's age restarts at 0, so old stamps would spare a unit until the new age
    /// caught up.
    /// </summary>
    protected override void ZidanReset() => hitSDot.Clear();

    protected override void Fly()
    {
        if (IsTimeUp) DestroyMySelf();
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (Victim(other, k_mines) is not { } victim) return;
        // With an interval of 0.5, a unit burnt at age 2 is skipped at 2.4 and struck at 2.5;
        // leaving the ground does not clear its stamp.
        if (hitSDot.TryGetValue(victim, out float burntAt) && flyTime - burntAt < interval) return;
        hitSDot[victim] = flyTime;
        Strike(victim, victim.Node.Position, XStaticTypeS.k_zidan_type_fire);
    }
}
