using System.Numerics;

namespace Convoy.Game;

/// <summary>A grenade, rocket or shell: it flies under gravity to a point on the ground and explodes there.</summary>
public abstract class ArcProjectile : Projectile
{
    /// <summary>Gravity.</summary>
    protected float g;

    protected Vector3 speed;

    protected override void ZidanReset() => (g, speed) = (XGameConsts.k_liudan_g, Vector3.Zero);

    protected sealed override void OnEnd()
    {
        Explode();
        Impact.Shake(Node);
    }

    protected abstract void Explode();

    protected override void Fly()
    {
        if (IsTimeUp) DestroyMySelf();
        else PaoWuMove();
    }

    void PaoWuMove()
    {
        speed.Y -= g * Time.Delta;
        Node.LookAlong(speed * Time.Delta);
        Node.Position += speed * Time.Delta;
    }

    /// <summary>Aims at the ground under the shot's target.</summary>
    protected void Shoot(in Shot shot, float horizontalSpeed)
    {
        Load(shot);
        var landing = shot.to with { Y = 0 };
        Node.LookAt(landing);
        if (shot.zidan_sanshe_radius > 0)
        {
            var offset = InsideUnitDisc() * shot.zidan_sanshe_radius;
            landing += new Vector3(offset.X, 0, offset.Y);
        }
        var delta = (landing - shot.from) with { Y = 0 };
        bullet_flying_time = delta.Length() / horizontalSpeed;
        if (bullet_flying_time <= 0) return;
        speed = delta / bullet_flying_time;
        PaoWu(shot.from.Y, delta.Length());
    }

    /// <summary>Sets gravity and upward speed so that the flight ends on the ground. Longer throws fly flatter.</summary>
    protected virtual void PaoWu(float height, float distance)
    {
        if (source.fromObj != null) g *= MathF.Pow(XGameConsts.k_liudan_g_param, distance - source.fromObj.sdata_attack_distance);
        speed.Y = (g / 2 * bullet_flying_time * bullet_flying_time - height) / bullet_flying_time;
    }

    /// <summary>Widens a blast by a troop's talent and, for the player's soldiers, by the zombie week's bonus.</summary>
    protected void Widen(XZidanAoeObject? blast, string troopId, int talent)
    {
        if (blast == null) return;
        float scale = 1 + source.TalentOf(troopId, talent).Per;
        if (source.fromObjIsGood && source.IsPerson) scale *= 1 + Impact.ZombieBonus(XStaticIdS.k_zombie_entry_b_3);
        blast.Node.LocalScale = new Vector3(scale);
    }
}
