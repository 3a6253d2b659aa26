using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A shot that flies straight.</summary>
public sealed class XZidanObject : Projectile
{
    /// <summary>Victims of a bullet that flies on; it hits each of them once.</summary>
    readonly List<XBaseObject> hitS = [];

    XZidanChange change;

    /// <summary>It ends at its first victim and at the scenery.</summary>
    bool isOnlyOnce;

    /// <summary>It has pierced a soldier, which it does only once.</summary>
    bool chuantouHit;

    /// <summary>It has flown its full range, and waits for the contacts of the last stretch.</summary>
    bool isSpent;

    public static XZidanObject? Create(string zidan_id, in Shot shot, string fromObjId, bool isOnlyOnce = true, bool isZhongLi = false)
    {
        var source = Impact.Named(fromObjId, shot.fromObj);
        string? template = source.TalentOf(k_obj_id_bu_man, k_talent_21_yedanzidan).IsActive ? XGameConsts.k_zidan_res_zidan_yedan : null;
        if (Spawn<XZidanObject>(zidan_id, shot.isGood, shot.from, template: template) is not { } bullet) return null;
        (bullet.source, bullet.isOnlyOnce, bullet.isZhongLi) = (source, isOnlyOnce, isZhongLi);
        bullet.Shoot(shot);
        return bullet;
    }

    protected override void Awake() => change = Node.Add<XZidanChange>();

    protected override void ZidanReset()
    {
        isSpent = chuantouHit = false;
        hitS.Clear();
        change.Reset();
    }

    protected override void Fly()
    {
        if (isSpent)
        {
            DestroyMySelf();
            return;
        }
        // The last stretch ends exactly at the bullet's reach, so that the reach does not depend on the frame rate.
        isSpent = IsTimeUp;
        float seconds = Time.Delta - MathF.Max(0, flyTime - bullet_flying_time);
        Node.Position += Node.Forward * (sdata.bullet_flying_speed * seconds);
        change.Stretch();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        var victim = Victim(other, []);
        if (victim == null || hitS.Contains(victim))
        {
            if (isOnlyOnce && XMapFinder.IsMnColliderByCollider(other)) DestroyMySelf();
            return;
        }
        if (PassesOver(victim)) return;

        bool isSandbag = victim.Is(k_obj_shabao_id);
        var point = other.NearestOnBounds(Node.Position);
        // A sandbag's collider is far higher than its model.
        if (isSandbag) point.Y *= XGameConsts.shaobao_default_height / XGameConsts.shaobao_wanna_height;
        StealLife(victim, Strike(victim, point, sdata.type));

        if (isOnlyOnce && isSandbag) PassSandbag(victim);
        else if (sdata.type == XStaticTypeS.k_zidan_type_chuantou && victim.IsPerson && !chuantouHit) Pierce();
        else if (isOnlyOnce) DestroyMySelf();
        else hitS.Add(victim);
    }

    /// <summary>The aim point, moved within a disc across the line of fire.</summary>
    static Vector3 SanShe(in Shot shot)
    {
        if (shot.zidan_sanshe_radius <= 0) return shot.to;
        var offset = new Vector3(InsideUnitDisc() * shot.zidan_sanshe_radius, 0);
        return shot.to + Vector3.Transform(offset, Angles.Look(shot.to - shot.from) ?? Quaternion.Identity);
    }

    void Shoot(in Shot shot)
    {
        (atk, atk_per) = (shot.damage, shot.damage_per);
        var aim = SanShe(shot);
        Node.LookAt(aim);
        float reach = Vector3.Distance(shot.from, aim);
        if (shot.fromObj != null) reach = MathF.Max(reach, shot.fromObj.sdata_attack_distance) + XGameConsts.k_zidan_distance_add;
        bullet_flying_time = reach / sdata.bullet_flying_speed;
    }

    /// <summary>Mines are hit only by items, and by those who were told to fire at them.</summary>
    bool PassesOver(XBaseObject victim)
    {
        if (!victim.Is(k_obj_id_mine) && !victim.Is(k_obj_id_mine_mabi) || source.fromObjId.Contains('i')) return false;
        if (victim == XMainGame.instance.GameJiHuoObj) return false;
        return source.fromObjId != k_obj_id_tuji_car || victim != XMapFinder.game.Alive()?.tuJiCarJiHuoObj;
    }

    void PassSandbag(XBaseObject sandbag)
    {
        float absorbed = (XStaticMgr.instance.GetJianZhuLv(k_obj_shabao_id, sandbag.lv)?.shabaojianshang ?? 0) / 100;
        atk = Math.Max(1, (int)((1 - absorbed) * atk));
    }

    void Pierce()
    {
        chuantouHit = true;
        float share = source.TalentOf(k_obj_id_juji_man, k_talent_22_qianglizidan).Per;
        atk = Math.Max(1, (int)MathF.Round((share > 0 ? share : XShuZhi.k_juji_chuantou_per) * atk));
    }
}
