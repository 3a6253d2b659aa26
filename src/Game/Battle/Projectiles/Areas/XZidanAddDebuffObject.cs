using System.Numerics;

namespace Convoy.Game;

/// <summary>A strip of ground that gives enemies on it a debuff or a burn, such as the fire that a flamethrower leaves.</summary>
public sealed class XZidanAddDebuffObject : Projectile
{
    string debuff_id;
    SDotlvTable? dot;

    /// <param name="size_plus">Stretches the strip along its length.</param>
    /// <param name="dot">Time, damage and interval when <paramref name="debuff_id"/> is a damage over time; null for a debuff.</param>
    public static XZidanAddDebuffObject? Create(
        string zidan_id, bool isGood, Vector3 from, Vector3 to, float flyTime, float size_plus, string debuff_id, SDotlvTable? dot)
    {
        if (Spawn<XZidanAddDebuffObject>(zidan_id, isGood, from, flyTime) is not { } strip) return null;
        (strip.debuff_id, strip.dot) = (debuff_id, dot);
        strip.Node.LookAt(to);
        strip.Node.LocalScale = new Vector3(1, 1, size_plus);
        return strip;
    }

    protected override void Fly()
    {
        if (IsTimeUp) DestroyMySelf();
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (Victim(other, k_mines) is not { } victim) return;
        if (dot is null) victim.AddDebuff(debuff_id, 0, 0);
        else if (sdata.id == XStaticIdS.k_penhuo_jiaotu_zidan_id) victim.AddDot(debuff_id, 1, dot.time, dot.damage, dot.interval);
    }
}
