using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A blast. It strikes everybody in its trigger with its full damage, one a frame in random order, and then ends.</summary>
public sealed class XZidanAoeObject : Projectile
{
    /// <summary>Units inside that have not been struck yet.</summary>
    readonly List<XBaseObject> hitS = [];

    public static XZidanAoeObject? Create(
        string zidan_id, bool isGood, Vector3 to, int damage, float damage_per, in Shooter source, bool isZhongLi = false)
    {
        if (Spawn<XZidanAoeObject>(zidan_id, isGood, to) is not { } area) return null;
        (area.atk, area.atk_per, area.source) = (damage, damage_per, source);
        area.isZhongLi = isZhongLi || source.fromObjId == k_obj_id_mine;
        area.bullet_flying_time = area.sdata.bomb_time;
        return area;
    }

    /// <summary>Strikes one victim.</summary>
    /// <returns>False when nobody was left.</returns>
    public bool Hit()
    {
        hitS.RemoveAll(static unit => unit == null);
        if (hitS.Count == 0) return false;
        int index = XShaiZi.Range(0, hitS.Count);
        var victim = hitS[index];
        hitS.RemoveAt(index);

        int damage = Strike(victim, Node.Position, sdata.type);
        if (source.fromObjId is k_obj_id_zhidao_man or k_obj_id_zombie_zz6) Ignite(victim);
        StealLife(victim, damage);
        if (victim.IsDead() && source.TalentOf(k_obj_id_liudan_man, k_talent_10_minjie).Value is > 0 and var seconds)
            source.fromObj.Alive()?.AddRougeBuff(k_rouge_id_minjie, seconds);
        return true;
    }

    protected override void ZidanReset() => hitS.Clear();

    protected override void Fly()
    {
        if (!IsFirstFrame && IsTimeUp && !Hit()) DestroyMySelf();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Victim(other, k_mines) is { } victim && !hitS.Contains(victim)) hitS.Add(victim);
    }
}
