/*
 * Decides which timed effects a unit takes on and what happens as they begin, run and end. The Add
 * methods turn away dead or immune units and pass the rest to four managers, which MyUpdate
 * advances each frame. Three of the managers report back through the OnNorbuff, OnDebuff and OnDot
 * hooks, which drive icons, AI, healing and damage. After them MyUpdate calls NorBuffUpdateCheck
 * for the effects that depend on wounds or elapsed time. MyStart must set the hit points before
 * AddOpeningBuffs, since a unit without any counts as dead.
 */
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// Buffs, debuffs and damage over time.
public abstract partial class XBaseObject
{
    /// <summary>
    /// Penalties can bring a duration to zero or below; this floor keeps it positive.
    /// </summary>
    const float k_min_status_seconds = .02f;
    const int k_fireproof = 100;                                    // resistance to burning from which a unit does not catch fire

    /// <summary>
    /// The managers are created in MyAwake, before the row and side are known, so their hooks may
    /// rely on sdata only once the unit is set up. rougeBuff is given no hooks.
    /// </summary>
    public XNormalbuffMgr norbuff;
    public XDebuffMgr debuff;
    public XRouGeBuffMgr rougeBuff;
    public XDotMgr dot;

    /// <summary>Seconds since each buff's last heal, and under it in all.</summary>
    readonly Dictionary<string, float> normal_buffs_time = [], normal_buffs_time_total = [];

    /// <summary>Soldiers that a commander has called for his wounds, or that he came too wounded to call.</summary>
    int norbuff_callbing_num;

    /// <summary>
    /// Whole steps of lost health, by the talent's step if it has one. With 90 of 200 hit points
    /// and a step of 0.25, 0.55 / 0.25 = 2.2 gives 2. The cast to float keeps the division from
    /// being cut to an integer.
    /// </summary>
    int CallsForWounds
    {
        get
        {
            float step = TalentOf(k_obj_id_yuanlao_man, k_talent_114_jianshenmingling).Per;
            return Round.Down((float)(TotalHp - hp) / TotalHp / (step > 0 ? step : XShuZhi.k_state_callbing_per));
        }
    }

    /// <summary>It lasts (1 + <paramref name="addPer"/>) x (the type's own seconds + <paramref name="add"/>).</summary>
    public void AddNorbuff(string type, float add = 0, float addPer = 0)
    {
        if (!IsDead() && XNormalbuffMgr.BaseSeconds(type) is { } seconds) norbuff.Add(type, Duration(seconds, add, addPer));
    }

    /// <inheritdoc cref="AddNorbuff"/>
    public virtual void AddDebuff(string type, float add = 0, float addPer = 0)
    {
        // A type without base seconds is ignored. The immunity test can roll a chance, so each
        // attempt is decided afresh.
        if (!IsDead() && !IsImmuneTo(type) && XDebuffMgr.BaseSeconds(type) is { } seconds) debuff.Add(type, Duration(seconds, add, addPer));
    }

    /// <summary>A debuff that lasts that many seconds in all.</summary>
    public void AddDebuffFor(string type, float seconds) => AddDebuff(type, seconds - (XDebuffMgr.BaseSeconds(type) ?? 0));

    public void AddDot(string type, int lv)
    {
        if (CanCatch(type)) dot.Add(type, lv);
    }

    public void AddDot(string type, int lv, float time, int damage, float interval)
    {
        if (CanCatch(type)) dot.Add(type, lv, time, damage, interval);
    }

    public void AddRougeBuff(int rougeId, float time)
    {
        // The time is used as given, without the base seconds or the minimum that Duration
        // applies.
        if (!IsDead()) rougeBuff.Add(rougeId, time);
    }

    public void ClearBuff() => norbuff.Clear();
    public void ClearDot() => dot.Clear();

    /// <summary>The timed perk buffs go too.</summary>
    public void ClearDebuff()
    {
        debuff.Clear();
        rougeBuff.Clear();
    }

    /// <summary>Being frozen does not count.</summary>
    public bool IsAnyDebuff() => debuff.IsAny(XGameConsts.k_debuff_pri_s);

    /// <summary>Whether the debuff stops the unit's AI.</summary>
    public bool IsForceDebuffByType(string type) => XGameConsts.k_debuff_force_s.Contains(type);

    protected virtual void OnNorbuffEnter(string type)
    {
        AddNorbuffEff(type);
        if (type == k_normalbuff_type_kuangbao) OutLineRed();
    }

    protected virtual void OnNorbuffLeave(string type)
    {
        RemoveNorbuffEff(type);
        if (type == k_normalbuff_type_kuangbao) OutLineNormal();
        // The end of any buff, whatever its type, heals a unit with this talent.
        float recovery = TalentOf(k_obj_id_swat_man, k_talent_111_kuangren).Per;
        if (recovery > 0) AddHpPer(recovery, isshow_life: true);
        // Comes last, so that the heal above is not applied after the unit has been put to death.
        if (type == k_normalbull_type_qingdaofu) SimDead();
    }

    /// <summary>The AI that a force debuff interrupts; null for a unit without one.</summary>
    protected virtual UnitAI? ActiveAI => null;

    protected virtual void OnDebuffEnter(string type)
    {
        if (!IsForceDebuffByType(type)) AddDebuffIcon(type);
        // Must stay paired with RemoveKesou in OnDebuffLeave. MyOnDestroy makes up for a unit that
        // is destroyed while this debuff is still current.
        if (type == k_debuff_type_kesou) Battle.Alive()?.AddKesou();
        // Force debuffs go to the AI and get no icon; the others get an icon and leave the AI
        // alone.
        if (IsForceDebuffByType(type)) ActiveAI.Alive()?.OnForceDebuffEnter(type);
    }

    protected virtual void OnDebuffLeave(string type)
    {
        if (!IsForceDebuffByType(type)) RemoveDebuffIcon();
        if (type == k_debuff_type_kesou) Battle.Alive()?.RemoveKesou();
        if (IsForceDebuffByType(type)) ActiveAI.Alive()?.OnForceDebuffLeave(type);
    }

    protected virtual void OnDotEnter(string type) => AddDotEff(type);
    protected virtual void OnDotLeave(string type) => RemoveDotEff(type);
    /// <summary>
    /// This can kill the unit in the middle of MyUpdate, which is why it asks IsDead again after
    /// updating the managers.
    /// </summary>
    protected virtual void OnDotDamage(string type, int damage) => DecHp(damage, false, false, myTargetV3, type, Node.Position, null);

    /// <summary>Calls soldiers of the unit's side and level. They do not count towards the troop cap.</summary>
    protected void Summon(string troop, int count)
    {
        if (count <= 0 || Battle.Alive() is not XGame game) return;
        if (BattleController.IsOnPvp) game.pvp.OnCmdCreatePerson(troop, count, isGood, lv, false);
        else if (isGood) game.OnCmdCreatePerson(troop, count, lv, false);
        else if (game.baseBuild != null && !game.baseBuild.IsDead()) game.baseBuild.AI.Alive()?.CreatePersonQueue(count, troop, lv, false);
    }

    /// <summary>
    /// Base 4 with add 1 and addPer 0.5 lasts 1.5 x 5 = 7.5 seconds. AddDebuffFor passes the wanted
    /// time less the base, so that the base cancels out.
    /// </summary>
    static float Duration(float seconds, float add, float addPer) => Math.Max((1 + addPer) * (seconds + add), k_min_status_seconds);

    bool IsImmuneTo(string type)
    {
        if (TalentOf(k_obj_id_saolei_man, k_talent_103_shenghuagaizao).IsActive && XGameConsts.k_debuff_limit_move_s.Contains(type)) return true;
        // The aura covers every type. Otherwise the first case is a chance rolled per attempt, or
        // certain for an enemy under that zombie modifier; && binds before ||, so the modifier
        // does not help the player's side.
        return IsCircle(k_circle_junyi) || type switch
        {
            k_debuff_type_shiheng => TalentOf(k_obj_id_fangbao_man, k_talent_101_jianding).Roll()
                || !isGood && ZombieEntry(k_zombie_entry_z_9) > 0,
            k_debuff_type_kesou => TalentOf(k_obj_id_swat_man, k_talent_111_fangdumianju).IsActive || Is(k_obj_id_zombie_zz6),
            _ => false,
        };
    }

    /// <summary>
    /// Only burning is subject to resistance: 99 still catches fire, 100 does not. Debuff immunity
    /// is not consulted.
    /// </summary>
    bool CanCatch(string type) => !IsDead() && (type is not (k_dot_type_burn or k_dot_type_burn_a) || sdata.kangxing_dot_burn < k_fireproof);

    void AddOpeningBuffs()
    {
        AddLowHpBuffs();
        if (!Is(k_obj_id_yuanlao_man)) return;
        AddNorbuff(k_normalbuff_type_call_bing);
        // Wounds brought into battle count as already answered. A commander who starts at 90 of
        // 200 with a step of 0.25 begins at 2 and calls next when three quarters are lost.
        norbuff_callbing_num = CallsForWounds;
    }

    void NorBuffUpdateCheck()
    {
        if (norbuff.buffS.Count == 0) return;
        CallForWounds();
        if (norbuff.Is(k_normalbuff_type_cunhuo) && TalentOf(k_obj_id_bilei_man, k_talent_109_cunhuo) is { IsActive: true } survival)
            Regenerate(k_normalbuff_type_cunhuo, survival.Value2, survival.Value3);
        if (norbuff.Is(k_normalbuff_type_zombie_zz5))
            Regenerate(k_normalbuff_type_zombie_zz5, ZombieEntry(k_zombie_entry_z_5, 2), ZombieEntry(k_zombie_entry_z_5, 3));
    }

    /// <summary>
    /// MyUpdate skips dead units, so the steps crossed by the last blow are answered here. The buff
    /// must still be held at this point.
    /// </summary>
    void NorBuffOnDead() => CallForWounds();

    void CallForWounds()
    {
        if (!norbuff.Is(k_normalbuff_type_call_bing)) return;
        // The count only rises, so healing makes this negative and being wounded again over the
        // same range calls nobody twice. One heavy blow can cross several steps and call for all
        // of them together.
        int due = CallsForWounds - norbuff_callbing_num;
        if (due <= 0 || !k_call_bing_id_s.TryGetValue(sdata.id, out string? troop)) return;
        norbuff_callbing_num += due;
        Summon(troop, due);
    }

    void Regenerate(string buff, float everySeconds, float percent)
    {
        normal_buffs_time_total[buff] = normal_buffs_time_total.GetValueOrDefault(buff) + Time.Delta;
        float since = normal_buffs_time.GetValueOrDefault(buff) + Time.Delta;
        // Starts again from 0 and drops the excess, so the real interval is rounded up to whole
        // frames: at 0.4 seconds a frame, an interval of 1 heals every 1.2 seconds.
        normal_buffs_time[buff] = since < everySeconds ? since : 0;
        if (since >= everySeconds) AddHpPer(percent / 100, isshow_life: true);
    }
}
