using System.Numerics;
using static Convoy.Game.XShuZhi;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// From a projectile's touch to a number: bonuses, resistance, reduction, the critical hit, debuffs and reactions.
public abstract partial class XBaseObject
{
    /// <summary>Hits are refused; damage that comes straight through <see cref="DecHp"/> is not.</summary>
    public bool isWudi;

    /// <summary>Hits that the invulnerability still lasts, while <see cref="useWudiCount"/> is set.</summary>
    public int wudiCount;

    public bool useWudiCount;

    /// <summary>Whom this unit hit last, and how often in a row.</summary>
    public XBaseObject? LastHitObj;

    public int HitSameCount;

    /// <summary>A bunker or a tower: there is a crew inside to blind and weaken, as in a vehicle.</summary>
    bool HasCrew => IsCar || Is(k_obj_id_diaobao) || Is(k_obj_id_jujishaota);

    public virtual void StartWudi() => isWudi = true;
    public virtual void EndWudi() => isWudi = false;
    protected virtual void OnWudiHitted() { }

    /// <summary>A projectile touches the unit.</summary>
    /// <param name="atkPer">The attack bonus that the shot was fired with, as a fraction.</param>
    /// <param name="zidanV3">Where the projectile is.</param>
    /// <returns>The damage, shields included; 0 when the hit is refused.</returns>
    public int OnHited(int atkOrg, float atkPer, Vector3 hitV3, in Shooter from, string zidan_id, string zidan_type, Vector3 zidanV3)
    {
        if (atkOrg < 1 || IsDead()) return 0;
        if (isWudi)
        {
            OnWudiHitted();
            return 0;
        }
        var attacker = from.fromObj.Alive();
        if (attacker != null) attacker.CountHitOn(this);

        float executeBelow = from.Living.Alive()?.TalentOf(k_obj_id_ansha_man, k_talent_105_touxijian).Per ?? 0;
        if (executeBelow > 0 && HpPer <= executeBelow)
        {
            int lethal = hp + 1;
            FromObjOnHit(attacker, lethal, zidan_type);
            return DecHp(lethal, false, true, hitV3, zidan_type, zidanV3, attacker);
        }

        int damage = Math.Max(1, Round.Up((1 + GetOnHitDamageAddPer(from) + atkPer) * atkOrg));
        damage = Math.Max(1, damage - (int)MathF.Round(GetOnHitKangXing(zidan_type) / 100 * damage, MidpointRounding.ToEven));
        damage = Math.Max(1, Round.Up((1 - GetOnHitDamageDecPer(zidan_type)) * damage));
        bool isCrit = from.Living != null && XShaiZi.isProb1(attacker!.Crit);
        if (isCrit) damage = Round.Up((1 + attacker!.CritDamage) * damage);

        OnHitAddBuff(from, zidan_id, zidan_type, isCrit);
        OnHitByZombie(from.fromObjId);
        FromObjOnHit(attacker, damage, zidan_type);
        return DecHp(damage, isCrit, false, hitV3, zidan_type, zidanV3, attacker);
    }

    public float GetOnHitDamageAddPer(in Shooter from)
    {
        float add = 0;
        if (from.IsPerson)
        {
            if (HpPer < k_rouge_chengshengzhuiji_hp_per / 100) add += PerkPer(k_rouge_id_chengshengzhuiji, from.fromObjIsGood);
            add += PerkPer(k_rouge_id_fengkuanghuoli, from.fromObjIsGood);
        }
        if (from.fromObjId == k_obj_id_huojian_man && (IsCar || IsBuilding)) add += k_huojian_yishang;
        if (from.fromObj != null && from.fromObj.HitSameCount > 1)
            add += Math.Min(from.TalentOf(k_obj_id_bu_man, k_talent_21_zhuanzhusheji).Per * (from.fromObj.HitSameCount - 1), 1);
        if (IsAnyDebuff()) add += from.TalentOf(k_obj_id_ghosts_man, k_talent_112_zhendui).Per;
        return add;
    }

    /// <summary>The resistance to a damage type, in percent.</summary>
    public float GetOnHitKangXing(string zidan_type)
    {
        var kind = DamageKind.Of(zidan_type);
        float resistance = zidan_type switch
        {
            k_zidan_type_normal => sdata.kangxing_zidan,
            k_zidan_type_bomb => sdata.kangxing_baozha,
            k_zidan_type_chuantou => sdata.kangxing_chuantou + TalentOf(k_obj_id_fangbao_man, k_talent_101_jiandun).Value,
            k_zidan_type_fire => sdata.kangxing_fire + KangXingDiffByCircle() + TalentOf(k_obj_id_tuji_man, k_talent_8_liehuofenshen).Value,
            k_dot_type_burn or k_dot_type_burn_a or k_dot_type_burn_jiaotu => sdata.kangxing_dot_burn,
            _ => 0,
        };
        if (!isGood) resistance = resistance - ZombieEntry(kind.WeakerEntry) + ZombieEntry(kind.TougherEntry);
        resistance += EquipDeputy(kind.EquipAttr);
        resistance -= (int)debuff.Sum(kind.DebuffAttr);
        return Math.Clamp(resistance, k_kangxing_min, k_kangxing_max);
    }

    public static string ZidanTypeToKangxingEquip(string zidan_type) => DamageKind.Of(zidan_type).EquipAttr;
    public static string ZidanTypeToKangxingAttr(string zidan_type) => DamageKind.Of(zidan_type).DebuffAttr;

    /// <summary>The fraction of the damage that is cut after the resistance.</summary>
    public float GetOnHitDamageDecPer(string zidan_type)
    {
        float cut = IsPerson ? Math.Max(0, PerkPer(DamageKind.Of(zidan_type).CutPerk, isGood)) : 0;
        cut += Math.Max(0, TalentOf(k_obj_id_qianhao_man, k_talent_107_qiangzhuang).Per);
        if (HeldCircle(k_circle_junyi) is not { } aura) return cut;
        float care = XTalentTool.OfSide(k_obj_id_junyi_man, k_talent_110_jiantiyao, isGood).Per;
        if (aura.Alive() is XCircleFollowOwnerObject carried) care += care * carried.EmergencyPer;
        return cut + Math.Max(0, care);
    }

    /// <summary>The debuffs that a hit leaves.</summary>
    public void OnHitAddBuff(in Shooter from, string zidan_id, string zidan_type, bool isCrit)
    {
        if (from.fromObjId == k_obj_id_tuji_man && Is(k_obj_id_juji_man)) AddDebuff(k_debuff_type_yazhi);
        if (IsPerson)
        {
            if (from.TalentOf(k_obj_id_bu_man, k_talent_21_yedanzidan).IsActive) AddDebuff(k_debuff_type_jiansu_yedan);
            if (from.TalentOf(k_obj_id_juji_man, k_talent_22_sishenzhiyan).Roll()) AddDebuff(k_debuff_type_shiheng);
            if (zidan_id == k_plane_zidan) AddDebuff(k_debuff_type_shiheng);
            if (zidan_type == k_zidan_type_bomb) AddDebuff(k_debuff_type_shiheng, 0, -TalentOf(k_obj_id_tuji_man, k_talent_8_bufawenjian).Per);
        }
        if (from.fromObjId is k_obj_id_liudan_man or k_obj_id_fangbao_man && (IsPerson || HasCrew))
            AddDebuff(k_debuff_type_zhimang, from.TalentOf(k_obj_id_liudan_man, k_talent_10_huolizhendang).Value);
        if (HasCrew) Weaken(from.TalentOf(k_obj_id_huojian_man, k_talent_23_tuituji).Value);
        if (isCrit) Weaken(from.TalentOf(k_obj_id_ghosts_man, k_talent_112_miaozhun).Value);
    }

    /// <summary>One kind of zombie knocks all rounds but one out of the clip.</summary>
    public void OnHitByZombie(string fromObjId)
    {
        if (isGood && fromObjId == k_obj_id_zombie_zz7 && !isAddZidanNum && zidanNum > 1) zidanNum = 1;
    }

    /// <summary>What a hit does to the attacker. This comes before the damage, and the attacker may die of it.</summary>
    public void FromObjOnHit(XBaseObject? fromObj, int value, string zidan_type)
    {
        if (fromObj == null || fromObj.IsDead()) return;

        float reflected = TalentOf(k_obj_id_bilei_man, k_talent_109_fantan).Per;
        if (reflected > 0 && zidan_type == k_zidan_type_normal)
            fromObj.DecHp(Round.Up(reflected * value), false, false, fromObj.Node.Position, zidan_type, Vector3.Zero, null);

        var shock = TalentOf(k_obj_id_saolei_man, k_talent_103_loudian);
        if (shock.Roll()) fromObj.AddDebuffFor(k_debuff_type_mabi, Math.Max(k_mabi_time, shock.Value2));

        float stolen = fromObj.TalentOf(k_obj_id_ansha_man, k_talent_105_xixue).Per;
        if (stolen > 0)
        {
            fromObj.AddHp(Round.Up(stolen * value), isshow_life: true);
            fromObj.ShowXixueEff();
        }

        float bite = ZombieEntry(k_zombie_entry_z_4);
        if (IsPerson && bite > 0) fromObj.AddHp(Round.Up(bite / 100 * TotalHp), isshow_life: true);
    }

    void CountHitOn(XBaseObject target)
    {
        HitSameCount = LastHitObj == target ? HitSameCount + 1 : 1;
        LastHitObj = target;
    }

    void Weaken(float seconds)
    {
        if (seconds > 0) AddDebuff(k_debuff_type_xuruo, seconds);
    }
}
