/*
 * Turns one queued shot into projectiles. ReleaseShot takes the next entry of pendingShots,
 * settles muzzle and aim point, and hands a Shot to CreateProjectiles, which picks the projectile
 * by sdata.zidan_id. For bullets and explosives, FireBullet or Blast first writes a scatter radius
 * into a copy of the shot, worked out from accuracy and the size of the target or the blast.
 * Talents add pellets, grenades or bounces, some of them on a rhythm counted by shootCount.
 */
using System.Numerics;
using static Convoy.Game.XShuZhi;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

// The moment at which a shot leaves the weapon: which projectile, how many, and how far they stray.
public abstract partial class XBaseObject
{
    /// <summary>A target nearer than the first distance is aimed at the second one further on, so that the shot has a direction.</summary>
    const float k_point_blank = 1.5f, k_point_blank_push = 2;

    public static bool near(Vector3 org, Vector3 tar) => Vector3.Distance(org, tar) < k_point_blank;

    void ReleaseShot()
    {
        if (!pendingShots.TryDequeue(out var pending)) return;
        if (sdata.is_shoot_sound_loop == 0) OnceShootSound();
        // The muzzle may be gone by the time the shot is released; the unit's own node then stands
        // in for it.
        var muzzle = pending.Muzzle.Alive() ?? Node;
        var (from, rotation) = (muzzle.Position, muzzle.Rotation);
        CreateProjectiles(new Shot(pending.IsGood, from, AimPoint(from, pending.Target), atk, pending.AtkPer, this), pending.TargetType);
        if (fire_eff_name != "")
        {
            bool isFreezing = TalentOf(k_obj_id_bu_man, k_talent_21_yedanzidan).IsActive;
            if (ShowEffectAt(isFreezing ? XGameConsts.k_shoot_eff_yedan : sdata.shoot_eff, from) is { } flash) flash.Rotation = rotation;
        }
        OnRealShoot();
    }

    /// <summary>
    /// At 1.5 or more from the muzzle the target is used as it is. Nearer, it is pushed 2 further
    /// along the line of fire: with the muzzle at x = 0 and the target at x = 1, the shot is aimed
    /// at x = 3.
    /// </summary>
    Vector3 AimPoint(Vector3 muzzle, Vector3 target)
    {
        if (!near(muzzle, target)) return target;
        bool isFromBody = sdata.zidan_id
            is k_penhuo_zidan_id or k_liudan_zidan_id or k_liudan_zidan_small_id or k_huojian_zidan_id or k_tanke_zidan_id;
        // The five projectiles listed above take their direction from the unit's position instead
        // of the muzzle, which at this range may already be level with the target or past it.
        var delta = target - (isFromBody ? Node.Position : muzzle);
        // Normalizing a zero vector gives NaN, so a target on the very origin is returned
        // unpushed.
        return delta.Length() > 1e-5f ? target + Vector3.Normalize(delta) * k_point_blank_push : target;
    }

    void CreateProjectiles(in Shot shot, int targetType)
    {
        float accuracy = sdata_accuracy;
        string id = sdata.zidan_id;
        switch (id)
        {
            case k_liudan_zidan_id:
                ThrowGrenades(Blast(shot, k_liudan_bobm_zidan_id, accuracy));
                break;
            case k_liudan_zidan_small_id:
                ThrowBouncingGrenades(Blast(shot, k_liudan_bobm_zidan_small_id, accuracy));
                break;
            case k_xiandan_zidan_id:
                for (int pellets = Pellets(); pellets > 0; pellets--)
                    FireBullet(shot, XGameConsts.k_default_xiandan_width, XGameConsts.k_default_xiandan_height, accuracy);
                break;
            case k_penhuo_zidan_id:
                // The last argument is the ratio of the improved range to the row's own, so range
                // talents scale the projectile: 12 against 10 gives 1.2.
                penHuoZiDan = XPenHuoZiDan.Create(shot, sdata_attack_cd, sdata_attack_distance / sdata.attack_distance);
                break;
            case k_tanke_zidan_id:
                // Against target type 0 the talents and debuffs in sdata_accuracy are ignored and
                // the scatter is worked out with an accuracy of 1.
                XGuiLeiLineZiDanObject.Create(id, Blast(shot, k_tanke_bomb_zidan_id, targetType == 0 ? 1 : accuracy));
                XGameCameraShake.ShowPosShack(Node, XGameConsts.small_shake_dt, XGameConsts.small_shake_power);
                break;
            case k_guilei_zidan_id:
                XGuiLeiLineZiDanObject.Create(id, Blast(shot, k_guilei_bomb_zidan_id, accuracy));
                break;
            case k_huojian_zidan_id:
                if (targetType is XStaticEnum.k_obj_type_car or XStaticEnum.k_obj_type_build)
                    accuracy += TalentOf(k_obj_id_huojian_man, k_talent_23_jianzhupohuaizhe).Per;
                XHuoJianLineZiDanObject.Create(id, Blast(shot, k_huojian_bobm_zidan_id, accuracy));
                break;
            case k_zombie_zidan_guntou_id:
                // This projectile has no separate blast row: its own row supplies the radius.
                XHuoJianLineZiDanObject.Create(id, Blast(shot, id, accuracy));
                break;
            case k_zombie_zidan_suolian_id:
                // Starts at the unit and takes plain atk, so the muzzle, the aim point and AtkPer
                // of the shot play no part.
                XZombieSuoLianZiDan.Create(Node.Position, atk, this);
                break;
            default:
                FireBullet(shot, XGameConsts.k_default_soldier_width, XGameConsts.k_default_soldier_height, accuracy);
                break;
        }
    }

    /// <summary>The shot with the scatter that suits the blast of that projectile row.</summary>
    static Shot Blast(in Shot shot, string blast_id, float accuracy)
    {
        // A missing row counts as a blast of radius 0, and the shot is still fired.
        float radius = XStaticMgr.instance.GetZiDan(blast_id)?.zidan_radius ?? 0;
        return shot with { zidan_sanshe_radius = XAccuracyTool.GetSansheRadiusAoe(XGameConsts.k_default_solider_radius, radius, accuracy) };
    }

    void FireBullet(in Shot shot, float targetWidth, float targetHeight, float accuracy) => XZidanObject.Create(
        sdata.zidan_id, shot with { zidan_sanshe_radius = XAccuracyTool.GetSansheRadius(targetWidth, targetHeight, accuracy) }, sdata.id);

    int Pellets()
    {
        int pellets = PersonLevel?.bullet_num ?? 1;
        // Rounded up, so any positive share adds at least one pellet: 5 pellets with a Per of 0.25
        // give 5 + 2 = 7.
        pellets += Round.Up(pellets * TalentOf(k_obj_id_qianhao_man, k_talent_107_duofazidan).Per);
        var veteran = TalentOf(k_obj_id_qianhao_man, k_talent_107_bingpizi);
        return IsBonusShot(veteran) ? pellets + Round.Up(veteran.Value2) : pellets;
    }

    void ThrowGrenades(in Shot shot)
    {
        XLiuDanLineZiDanObject.Create(sdata.zidan_id, shot, Cluster.None, col_bomb: true);
        // The second grenade copies the aim and scatter of the first and differs only in damage, a
        // share of atk: 0.5 of 50 makes 25.
        float second = TalentOf(k_obj_id_liudan_man, k_talent_10_lianfa).Per;
        if (second > 0)
            XLiuDanLineZiDanObject.Create(sdata.zidan_id, shot with { damage = Round.Up(second * atk) }, Cluster.None, col_bomb: true);
    }

    void ThrowBouncingGrenades(in Shot shot)
    {
        if (!Is(k_obj_id_zhidao_man))
        {
            XLiuDanLineZiDanObject.Create(sdata.zidan_id, shot, Cluster.None, col_bomb: false);
            return;
        }
        // Rolled once, before either grenade is made, so that both grenades of a bonus shot bounce
        // equally often.
        int bounces = k_zhidao_son_num + (TalentOf(k_obj_id_zhidao_man, k_talent_113_tantiaodan).Roll() ? 1 : 0);
        var cluster = new Cluster(bounces, bounces, k_zhidao_son_dist, k_zhidao_son_speed);
        var volley = TalentOf(k_obj_id_zhidao_man, k_talent_113_baolitantiao);
        if (IsBonusShot(volley))
        {
            // The reduction is rounded down in favour of the thrower: atk 50 with a Per2 of 0.25
            // loses 12 and leaves 38. A Per2 above 1 stops at 0 instead of going negative.
            var weaker = shot with { damage = Math.Max(0, atk - Round.Down(atk * volley.Per2)) };
            XLiuDanLineZiDanObject.Create(sdata.zidan_id, weaker, cluster, col_bomb: true);
        }
        XLiuDanLineZiDanObject.Create(sdata.zidan_id, shot, cluster, col_bomb: true);
    }

    /// <summary>Whether this shot is the one that follows the talent's number of plain ones.</summary>
    bool IsBonusShot(Talent talent)
    {
        int plainShots = Round.Up(talent.Value);
        // shootCount + 1 is the number of the current shot, so the count must not include it yet.
        // With 3 plain shots the bonus falls on shots 4, 8 and 12. The first test is needed
        // because a value of 0 would make the remainder 0 for every shot.
        return plainShots >= 1 && (shootCount + 1) % (plainShots + 1) == 0;
    }
}
