using System.Numerics;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// Losing and gaining hit points and shields.
public abstract partial class XBaseObject
{
    /// <summary>Attack steps that the unit has been shown to have from its wounds.</summary>
    public int atk_add_times;

    /// <summary>The talent of the other side's troop "113" while its fire burns on this unit: no heals, and a weaker attack.</summary>
    Talent Ignited => dot.Is(k_dot_type_burn_a) ? XTalentTool.OfSide(k_obj_id_zhidao_man, k_talent_113_dianran, !isGood) : default;

    /// <summary>The talent that turns wounds into attack: one step for each <c>Value</c> percent lost.</summary>
    Talent Fury => Is(k_obj_id_huojian_man)
        ? TalentOf(k_obj_id_huojian_man, k_talent_23_fangeyiji)
        : TalentOf(k_obj_id_swat_man, k_talent_111_kuangbaoshaxing);

    /// <summary>Damage that needs no working out. It takes the barrier, then the shield, then hit points.</summary>
    /// <returns><paramref name="dechp"/>, even when shields took all of it; 0 when it is refused.</returns>
    public int DecHp(int dechp, bool isCrit, bool isMiaoSha, Vector3 hitV3, string zidan_type, Vector3 zidanV3, XBaseObject? fromObj)
    {
        if (dechp < 1 || IsDead() || XGameDebug.instance.is_wudi) return 0;
        int rest = Absorb(ref shield, Absorb(ref shieldBilei, dechp));
        hp = Math.Max(0, hp - rest);
        RefeshHpState();
        if (hp == 0 && !CheatDeath())
        {
            Die(zidan_type, zidanV3, fromObj.Alive());
            return dechp;
        }
        OnDechpTalent(fromObj);
        OnDechpZombie(fromObj);
        if (!XGameConsts.k_dot_pri_s.Contains(zidan_type)) ShowHit(hitV3, zidanV3, fromObj);
        OnDecHp(fromObj);
        return dechp;
    }

    public void SimDecHp(int atk) => DecHp(atk, false, false, Vector3.Zero, k_zidan_type_normal, Vector3.Zero, null);

    /// <param name="isforce">It may go beyond the total, and may be negative.</param>
    public void AddHp(int v, bool isshow_life, bool isforce = false)
    {
        if (IsDead() || !isforce && hp >= TotalHp || Ignited.IsActive) return;
        hp = isforce ? hp + v : Math.Min(hp + v, TotalHp);
        ShowAddLife(isshow_life);
        RefeshHpState();
    }

    /// <param name="v">A fraction of the total.</param>
    public void AddHpPer(float v, bool isshow_life) => AddHp(Round.Up(TotalHp * v), isshow_life);

    public void AddHpToFull(bool isshow_life, string eff_res)
    {
        if (hp >= TotalHp) return;
        AddHp(TotalHp - hp, isshow_life: false);
        if (isshow_life && eff_res != "") Attach(XTools.ClonePoolEff(eff_res));
    }

    /// <summary>Takes hit points that were only lent, but never the last one.</summary>
    public void TakeBackHp(int lent) => AddHp(Math.Max(-lent, 1 - hp), isshow_life: false, isforce: true);

    public void AddShieldBilei(int v)
    {
        if (!IsDead()) shieldBilei += v;
    }

    /// <param name="isforce">It may go beyond the total.</param>
    public void AddShield(int v, bool isforce)
    {
        if (IsDead()) return;
        if (isforce) shield += v;
        else if (shield < totalShield) shield = Math.Min(totalShield, shield + v);
    }

    public void AddTotalHpPer(float v, float max) => totalHpAddPer = Math.Min(totalHpAddPer + v, max);

    /// <summary>The unit has survived damage: the talents that its wounds set off.</summary>
    protected virtual void OnDechpTalent(XBaseObject? fromObj)
    {
        int steps = FurySteps(Fury);
        if (steps > atk_add_times)
        {
            atk_add_times = steps;
            AtkAddEff();
        }
        AddLowHpBuffs();
    }

    /// <summary>The unit has survived damage: the zombie modifier that lets the badly hurt recover.</summary>
    protected virtual void OnDechpZombie(XBaseObject? fromObj)
    {
        float below = ZombieEntry(k_zombie_entry_z_5) / 100;
        if (below > 0 && HpPer < below) AddNorbuff(k_normalbuff_type_zombie_zz5, ZombieEntry(k_zombie_entry_z_5, 1));
    }

    /// <summary>The unit has survived damage: what passes between it and the attacker.</summary>
    protected virtual void OnDecHp(XBaseObject? fromObj)
    {
        if (fromObj == null) return;
        if (Is(k_obj_id_bilei_man)) fromObj.AddDebuff(k_debuff_type_chihuan);
        if (fromObj.IsCircle(k_circle_buji) && XTalentTool.OfSide(k_obj_id_buji_man, k_talent_106_gaizhuang, !isGood).Roll())
            AddDebuff(k_debuff_type_shiheng);
        if (!fromObj.nextSpAttack) return;
        float stagger = fromObj.TalentOf(k_obj_id_ansha_man, k_talent_105_poyinyiji).Value;
        if (stagger > 0) AddDebuffFor(k_debuff_type_shiheng, stagger);
        fromObj.nextSpAttack = false;
    }

    /// <returns>The damage that gets through.</returns>
    static int Absorb(ref int points, int damage)
    {
        int taken = Math.Min(points, damage);
        points -= taken;
        return damage - taken;
    }

    /// <summary>Never negative, although a surgeon's aura can hold the hit points above the total.</summary>
    int FurySteps(Talent fury) => fury.Per > 0 ? Math.Max(0, Round.Down((1 - HpPer) / fury.Per)) : 0;

    void AddLowHpBuffs()
    {
        if (Is(k_obj_id_swat_man))
        {
            var berserker = TalentOf(k_obj_id_swat_man, k_talent_111_kuangzhanshi);
            if (HpPer <= (berserker.IsActive ? berserker.Per : XShuZhi.k_state_kuangbao_per))
                AddNorbuff(k_normalbuff_type_kuangbao, TalentOf(k_obj_id_swat_man, k_talent_111_wudishijian).Value);
        }
        var survival = TalentOf(k_obj_id_bilei_man, k_talent_109_cunhuo);
        if (survival.Per > 0 && HpPer <= survival.Per) AddNorbuff(k_normalbuff_type_cunhuo, survival.Value5 + 1);
    }

    /// <summary>Leaves the unit with one hit point where a rule saves it.</summary>
    bool CheatDeath()
    {
        // Shells in flight and fires go on hurting after a section is decided; what comes next needs both bases as they were.
        bool isDecided = Battle != null && Battle.isOverOrIng;
        bool isProtected = Is(k_obj_id_base_car) && (isDecided || IsInTutorial) || Is(k_obj_id_base_build) && isDecided;
        bool isReprieved = !norbuff.Is(k_normalbull_type_qingdaofu) && TalentOf(k_obj_id_qianhao_man, k_talent_107_qingdaofu).Roll();
        if (!isProtected && !isReprieved && !norbuff.Is(k_normalbuff_type_kuangbao) && !norbuff.Is(k_normalbull_type_qingdaofu)) return false;
        hp = 1;
        if (isReprieved) AddNorbuff(k_normalbull_type_qingdaofu);
        return true;
    }
}
