using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A grenade. One with a cluster bounces on, so that its explosions march away from the thrower.</summary>
public sealed class XLiuDanLineZiDanObject : ArcProjectile
{
    // Where a child starts: this far beyond its parent's explosion, and this high.
    const float k_son_gap = .5f, k_son_height = 2;

    Cluster cluster;

    /// <summary>It explodes when it touches an enemy.</summary>
    bool col_bomb;

    /// <param name="is_son">It is the child of another grenade, and flies at the cluster's speed.</param>
    public static XLiuDanLineZiDanObject? Create(string zidan_id, in Shot shot, Cluster cluster, bool col_bomb, bool is_son = false)
    {
        if (Spawn<XLiuDanLineZiDanObject>(zidan_id, shot.isGood, shot.from) is not { } grenade) return null;
        (grenade.cluster, grenade.col_bomb) = (cluster, col_bomb);
        grenade.Shoot(shot, is_son ? cluster.son_speed : grenade.sdata.bullet_flying_speed);
        return grenade;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (col_bomb && Victim(other, []) != null) DestroyMySelf();
    }

    protected override void Explode()
    {
        string effect = sdata.id == k_liudan_zidan_small_id ? XGameConsts.k_liudan_atk_effect_small : XGameConsts.k_liudan_atk_effect;
        var blast = XLiuDanZiDan.Create(sdata.id, isGood, Node.Position, atk, atk_per, source, effect);
        Widen(blast, k_obj_id_liudan_man, k_talent_10_qingliechongji);
        if (cluster.son_num > 0 && source.fromObj != null) ThrowChild(source.fromObj);
    }

    void ThrowChild(XBaseObject thrower)
    {
        var away = (Node.Position - thrower.Node.Position) with { Y = 0 };
        away = away.Length() > .00001f ? Vector3.Normalize(away) : Vector3.Zero;
        var from = (Node.Position + away * k_son_gap) with { Y = k_son_height };
        float bonus = atk_per + source.TalentOf(k_obj_id_zhidao_man, k_talent_113_qianglitantiao).Per;
        var shot = new Shot(isGood, from, from + away * cluster.son_dist, atk, bonus, thrower);
        Create(sdata.id, shot, cluster with { son_num = cluster.son_num - 1 }, col_bomb, is_son: true);
    }
}
