using System.Numerics;

namespace Convoy.Game;

/// <summary>A strip of ground that gives enemies on it a debuff or a burn, such as the fire that a flamethrower leaves.</summary>
public sealed class XZidanAddDebuffObject : Projectile
{
    string debuff_id;
    SDotlvTable? values;

    /// <param name="size_plus">Stretches the strip along its length.</param>
    /// <param name="dotValues">Time, damage and interval of a damage over time; null for a debuff.</param>
    public static XZidanAddDebuffObject? Create(
        string zidan_id, bool isGood, Vector3 from, Vector3 to, float flyTime, float size_plus, string debuff_id, SDotlvTable? dotValues,
        bool isZhongLi = false)
    {
        if (Spawn<XZidanAddDebuffObject>(zidan_id, isGood, from, flyTime) is not { } strip) return null;
        (strip.debuff_id, strip.values, strip.isZhongLi) = (debuff_id, dotValues, isZhongLi);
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
        if (values is null) victim.AddDebuff(debuff_id, 0, 0);
        else if (sdata.id == XStaticIdS.k_penhuo_jiaotu_zidan_id)
            victim.AddDot(debuff_id, 1, values.time, values.damage, values.interval);
    }
}
