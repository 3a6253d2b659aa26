using System.Numerics;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// The cool-down, the clip, and the attack bonus that a shot carries.
public abstract partial class XBaseObject
{
    /// <summary>A shot between the trigger and the moment at which the animation lets it go.</summary>
    readonly record struct PendingShot(bool IsGood, Node? Muzzle, Vector3 Target, int TargetType, float AtkPer);

    /// <summary>Seconds left of the cool-down and of the reload.</summary>
    public float shootTime, addZidanNumTime;

    /// <summary>Rounds in the clip.</summary>
    public int zidanNum;

    /// <summary>Shots that have left the weapon.</summary>
    public int shootCount;

    /// <summary>The muzzle flash shows only while this is not empty.</summary>
    public string fire_eff_name = "";

    public XPenHuoZiDan? penHuoZiDan;

    readonly Queue<PendingShot> pendingShots = [];
    Action? releaseShot;                                            // made once, so that shooting makes no garbage
    int iT_zidan;
    XSound? shootSound;

    /// <summary>The speed at which the attack animation fits the cool-down.</summary>
    public float atkSpeedPer => sdata.atk_ani_time > 0 ? sdata.atk_ani_time / sdata_attack_cd : 1;

    public bool isShootIng => shootTime > 0;

    /// <summary>The unit is reloading.</summary>
    public bool isAddZidanNum => addZidanNumTime > 0;

    /// <summary>While a howler lives, the rest of the horde is faster and hits harder.</summary>
    protected bool IsDrivenByHowler => !isGood && !Is(k_obj_id_zombie_zz5) && XMapFinder.GetTypeEnemyIsInScene(false, k_obj_id_zombie_zz5);

    /// <summary>Pulls the trigger; the projectile leaves a moment later. False during the cool-down and with an empty clip.</summary>
    /// <param name="targetType">The target's unit kind; 0 for a point.</param>
    public bool Shoot(bool isGood, Node? fireTrans, Vector3 targetV3, int targetType)
    {
        if (isShootIng || zidanNum <= 0 || !XGameDebug.instance.MayShoot(this)) return false;
        if (sdata.is_shoot_sound_loop != 0) StartShootSound();
        pendingShots.Enqueue(new PendingShot(isGood, fireTrans, targetV3, targetType, GetShootAtkAddPer() - GetShootAtkDecPer()));
        iT_zidan = this.Later(releaseShot ??= ReleaseShot, sdata.atk_ani_shoot_time / atkSpeedPer);
        shootTime = sdata_attack_cd;
        if (!norbuff.Is(k_normalbuff_type_kuangbao)) zidanNum--;
        return true;
    }

    /// <summary>Starts to reload when the clip is empty and the last shot is over.</summary>
    public void AddZidanNum()
    {
        if (isAddZidanNum || isShootIng || zidanNum > 0) return;
        addZidanNumTime = sdata_loading_time;
        OnAddZidanNum();
    }

    /// <summary>Adds rounds to the clip, unless the unit is reloading.</summary>
    public void AddZidanNum(int addNum)
    {
        if (!isAddZidanNum) LoadRounds(addNum);
    }

    /// <param name="addPer">A fraction of the clip.</param>
    public void AddZidanNumPer(float addPer) => AddZidanNum(Round.Up(sdata_bullet_num * addPer));

    public void SetZidanNum(int num) => zidanNum = num;
    public void SetFireEffName(string name) => fire_eff_name = name;

    public float GetShootAtkAddPer() => GetShootAtkAddPer_Talent() + AtkAddByCircle() + AtkAddByZombie();

    public float GetShootAtkAddPer_Talent()
    {
        float bonus = CommanderBonus(k_talent_114_zhiyuanmingling) + TalentOf(k_obj_id_bu_man, k_talent_21_zhognxingqiangguan).Per;

        var fury = Fury;
        bonus += FurySteps(fury) * fury.Value2 / 100;

        var streak = TalentOf(k_obj_id_ansha_man, k_talent_105_jingying);
        bonus += Math.Min(streak.Per2, streak.Per * killCount);

        if (norbuff.Is(k_normalbuff_type_cunhuo) && TalentOf(k_obj_id_bilei_man, k_talent_109_cunhuo) is { Value2: > 0 } survival)
            bonus += survival.Value4 / 100 * MathF.Floor(normal_buffs_time_total.GetValueOrDefault(k_normalbuff_type_cunhuo) / survival.Value2);

        if (shieldBilei > 0 && !Is(k_obj_id_bilei_man))
        {
            int rivalLv = XMapFinder.GetEnemyLv(!isGood, k_obj_id_bilei_man);
            bonus += XTalentTool.GetTalentPer(k_obj_id_bilei_man, k_talent_109_dingjikongju, isGood, rivalLv);
        }

        if (Is(k_obj_id_penhuo_man) && XMapFinder.GetTypeEnemyIsInScene(!isGood, k_obj_id_penhuo_man))
            bonus += TalentOf(k_obj_id_penhuo_man, k_talent_102_duili).Per;
        return bonus;
    }

    public float AtkAddByZombie() => IsDrivenByHowler ? XShuZhi.k_corpse_zombie_meinv_atk_plus : 0;

    public float GetShootAtkDecPer() => GetShootAtkDecPer_Talent() + GetShootAtkDecPer_Debuff();
    public float GetShootAtkDecPer_Talent() => TalentOf(k_obj_id_bu_man, k_talent_21_yedanzidan).Per + Ignited.Per;
    public float GetShootAtkDecPer_Debuff() => debuff.Sum(k_attr_type_shanghai);

    public void StartShootSound()
    {
        if (shootSound == null && sdata.shoot_sound != "") shootSound = XSoundSLimit.instance.PlayNoDestroy(sdata.shoot_sound);
    }

    public void StopShootSound()
    {
        if (shootSound != null) XSoundSLimit.instance.Destroy(shootSound, sdata.shoot_sound);
        shootSound = null;
    }

    public void OnceShootSound()
    {
        if (sdata.shoot_sound != "") XSoundSLimit.instance.Play(sdata.shoot_sound);
    }

    /// <summary>A projectile has just left.</summary>
    protected virtual void OnRealShoot() => shootCount++;

    /// <summary>A reload begins: the flame goes out, and a riot guard repairs a shield that is not yet broken.</summary>
    protected virtual void OnAddZidanNum()
    {
        if (penHuoZiDan != null) penHuoZiDan.DestroyMySelf();
        penHuoZiDan = null;
        if (shield > 0) AddShield(Round.Up(totalShield * TalentOf(k_obj_id_fangbao_man, k_talent_101_xiufu).Per), isforce: false);
    }

    void LoadRounds(int rounds) => zidanNum = Math.Min(zidanNum + rounds, sdata_bullet_num);

    void UpdateWeapon(float dt)
    {
        if (shootTime <= 0) StopShootSound();
        shootTime = Math.Max(0, shootTime - dt);
        if (!isAddZidanNum) return;
        addZidanNumTime = Math.Max(0, addZidanNumTime - dt);
        if (addZidanNumTime == 0) zidanNum = sdata_bullet_num;
    }

    void CancelShots()
    {
        XLater.Cancel(iT_zidan);
        pendingShots.Clear();
    }
}
