using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>The cone of a flamethrower. It burns whoever is in it once a second, and ends with its owner.</summary>
public sealed class XPenHuoZiDan : Projectile
{
    /// <summary>Seconds for which the flames are still seen after they have stopped burning.</summary>
    const float k_fade_time = 1;

    const float k_strip_height = .1f;

    /// <summary>Who is inside, and where the flame first touched them.</summary>
    readonly List<(XBaseObject unit, Vector3 point)> hitS = [];

    Collider myCollider;
    Vector3 to;
    int burnCount;

    /// <param name="time">Seconds for which it burns.</param>
    /// <param name="size_plus">Stretches the cone along its length.</param>
    public static XPenHuoZiDan? Create(in Shot shot, float time, float size_plus)
    {
        if (Spawn<XPenHuoZiDan>(k_penhuo_zidan_id, shot.isGood, shot.from, time) is not { } cone) return null;
        cone.Load(shot);
        cone.to = shot.to with { Y = shot.from.Y };
        cone.Node.LookAt(cone.to);
        cone.Node.LocalScale = new Vector3(1, 1, size_plus);
        return cone;
    }

    protected override void Awake() => myCollider = Node.Need<Collider>();

    protected override void ZidanReset()
    {
        (burnCount, myCollider.Enabled) = (0, true);
        hitS.Clear();
    }

    protected override void OnEnd()
    {
        // Its owner must not put it out again: by then it may be another soldier's.
        if (source.fromObj != null && source.fromObj.penHuoZiDan == this) source.fromObj.penHuoZiDan = null;
        LeaveBurningGround();
    }

    protected override void Fly()
    {
        if (!source.fromObj.IsAlive() || flyTime > bullet_flying_time + k_fade_time)
        {
            DestroyMySelf();
            return;
        }
        // A last, shorter interval burns too: otherwise a higher fire rate, which shortens the cone, would lower the damage.
        const float interval = XShuZhi.k_zidan_penhuo_damage_interval;
        float burntUntil = burnCount * interval;
        if (burntUntil < bullet_flying_time && flyTime >= MathF.Min(burntUntil + interval, bullet_flying_time)) Burn();
        if (!IsTimeUp) return;
        myCollider.Enabled = false;
        hitS.Clear();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Victim(other, []) is { } victim && IndexOf(victim) < 0) hitS.Add((victim, other.NearestOnBounds(Node.Position)));
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (Victim(other, []) is { } victim && IndexOf(victim) is >= 0 and var index) hitS.RemoveAt(index);
    }

    int IndexOf(XBaseObject victim)
    {
        for (int i = 0; i < hitS.Count; i++)
            if (hitS[i].unit == victim) return i;
        return -1;
    }

    void Burn()
    {
        burnCount++;
        foreach (var (victim, point) in hitS)
        {
            if (!victim.IsAlive()) continue;
            Strike(victim, point, XStaticTypeS.k_zidan_type_fire);
            Ignite(victim);
        }
    }

    void LeaveBurningGround()
    {
        var talent = source.TalentOf(k_obj_id_penhuo_man, k_talent_102_yanxin);
        if (!talent.IsActive || XStaticMgr.instance.GetDotlvTable(k_dot_jiaotu_burn, source.fromObjLv) is not { } burn) return;
        XZidanAddDebuffObject.Create(k_penhuo_jiaotu_zidan_id, source.fromObjIsGood, Node.Position with { Y = k_strip_height },
            to with { Y = k_strip_height }, talent.Value, Node.LocalScale.Z, k_dot_jiaotu_burn, burn);
    }
}
