using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// The numbers that a unit fights with: its rows together with equipment, talents, perks, auras and debuffs, worked out at every read.
public abstract partial class XBaseObject
{
    const float k_min_accuracy = .01f;

    // Percent from equipment sets, which are slow to look up; -1 until they have been.
    float suitadd_attrValue_cache_attack_cd = -1, suitadd_attrValue_cache_accuracy = -1;

    public int TotalHp
    {
        get
        {
            float per = totalHpAddPer;
            if (IsPerson) per = per + PerkPer(k_rouge_id_bingqiangjiangyong, isGood) + CommanderBonus(k_talent_114_zhiyuanmingling);
            return Round.Up((1 + per) * totalHp);
        }
    }

    public float HpPer => (float)hp / TotalHp;

    public float sdata_attack_distance => MathF.Ceiling(sdata.attack_distance * (1 + ((PersonLevel?.attack_distance_plus ?? 0)
        + TalentOf(k_obj_id_penhuo_man, k_talent_102_huoshe).Per + TalentOf(k_obj_id_juji_man, k_talent_22_qingliqiangguan).Per)));

    public float sdata_sight_distance => MathF.Ceiling(sdata.sight_distance * (1 + (PersonLevel?.sight_distance_plus ?? 0)));

    /// <summary>Rounds in a full clip.</summary>
    public virtual int sdata_bullet_num
    {
        get
        {
            float bonus = EquipDeputy(k_equip_deputy_attr_id_clip) / 100 + TalentOf(k_obj_id_juji_man, k_talent_22_beiyongdanjia).Per;
            return Round.Up((1 + bonus + BulletNumByCircle()) * sdata.bullet_num);
        }
    }

    /// <summary>Seconds between two shots.</summary>
    public float sdata_attack_cd => Hastened(sdata.attack_cd,
        SuitPer(ref suitadd_attrValue_cache_attack_cd, k_equip_suit_attr_key_attack_cd)
        + TalentOf(k_obj_id_tuji_man, k_talent_8_jiguangmiaoju).Per2
        + (rougeBuff.Is(k_rouge_id_yiyahuanya) ? XShuZhi.k_rouge_yiyahuanya_atkspeed_per / 100 : 0)
        + CommanderBonus(k_talent_114_shejimingling)
        - debuff.Sum(k_attr_type_gongsu));

    /// <summary>Seconds for a new clip.</summary>
    public float sdata_loading_time => Hastened(sdata.loading_time,
        (IsPerson ? EquipDeputy(k_equip_deputy_attr_id_reload) / 100 + PerkPer(k_rouge_id_qiangxielaoshou, isGood) : 0)
        + (rougeBuff.Is(k_rouge_id_minjie) ? XShuZhi.k_rouge_minjie_loadtime_per / 100 : 0)
        + LoadingTimeByCircle());

    public float sdata_accuracy
    {
        get
        {
            float bonus = SuitPer(ref suitadd_attrValue_cache_accuracy, k_equip_suit_attr_key_accuracy)
                + AccuracyAddByCircle()
                + TalentOf(k_obj_id_tuji_man, k_talent_8_jiguangmiaoju).Per
                + CommanderBonus(k_talent_114_shejimingling)
                - debuff.Sum(k_attr_type_jingzhundu);
            if (isGood) bonus -= ZombieEntry(k_zombie_entry_z_7) / 100;
            return Math.Max(sdata.accuracy + bonus, k_min_accuracy);
        }
    }

    /// <summary>The chance of a critical hit. Reading it spends the sure one of troop "112": read it once for each hit, and only then.</summary>
    public float Crit
    {
        get
        {
            if (!Is(k_obj_id_ghosts_man) || !nextSpAttack)
                return crit + (SupplyTalent.Per + TalentOf(k_obj_id_ghosts_man, k_talent_112_gaizhuangqiangguan).Per);
            nextSpAttack = false;
            return crit + 1;
        }
    }

    public float CritDamage => crit_damage + TalentOf(k_obj_id_ghosts_man, k_talent_112_gaizhuangzidan).Per + SupplyTalent.Per2;

    /// <summary>Infantry that a commander has called.</summary>
    protected virtual bool IsCalledByCommander => false;

    /// <summary>The critical hits that a supply soldier's aura gives.</summary>
    Talent SupplyTalent => HeldCircle(k_circle_buji) is { } supply
        ? XTalentTool.Get(k_obj_id_buji_man, k_talent_106_jingyingbujishou, isGood, supply.lv)
        : default;

    /// <summary>The match whose opponent equips this unit; null for everyone else.</summary>
    XGamePvp? OpponentOf => !isGood && BattleController.IsOnPvp ? XGame.instance!.pvp : null;

    protected virtual int GetInitTotalHp_Person(int sdata_life) =>
        Round.Up((1 + (EquipMain(k_equip_main_attr_id_hp) + EquipDeputy(k_equip_deputy_attr_id_hp)) / 100) * sdata_life);

    protected virtual int GetInitAtk_Person(int sdata_atk) =>
        Round.Up((1 + (EquipMain(k_equip_main_attr_id_atk) + EquipDeputy(k_equip_deputy_attr_id_atk)) / 100) * sdata_atk);

    protected virtual float GetInitCrit_Person(float sdata_crit) => sdata_crit + EquipDeputy(k_equip_deputy_attr_id_crit) / 100;

    protected virtual float GetInitCritDamage_Person(float sdata_crit_damage) =>
        sdata_crit_damage + EquipDeputy(k_equip_deputy_attr_id_crit_damage) / 100;

    /// <summary>A value of this week's zombie modifiers; 0 in every other mode.</summary>
    static float ZombieEntry(string id, int index = 0) => XZombieController.GetEntryValueZombieGame(id, index);

    /// <summary>A speed bonus of 1 halves a time; a penalty of 1 doubles it.</summary>
    static float Hastened(float seconds, float bonus) => bonus >= 0 ? seconds / (1 + bonus) : seconds * (1 - bonus);

    /// <summary>What called infantry gets from one of the commander's talents, and from his last one, which raises everything.</summary>
    float CommanderBonus(int index) => !IsCalledByCommander ? 0
        : XTalentTool.GetTalentPer(k_obj_id_yuanlao_man, index, isGood, lv)
        + XTalentTool.GetTalentPer(k_obj_id_yuanlao_man, k_talent_114_jueduibaohu, isGood, lv);

    float EquipMain(string attr_id) => !IsPerson ? 0
        : OpponentOf.Alive()?.GetBingAllEquipAddValue(sdata.id, attr_id) ?? XBingController.GetBingAllEquipAddValue(sdata.id, attr_id, isGood);

    float EquipDeputy(string attr_id) => !IsPerson ? 0
        : OpponentOf.Alive()?.GetBingAllEquipDeputyAttrValue(sdata.id, attr_id)
        ?? XBingController.GetBingAllEquipDeputyAttrValue(sdata.id, attr_id, isGood);

    float SuitPer(ref float cache, string key)
    {
        if (cache == -1 && IsPerson)
        {
            if (OpponentOf.Alive() is { } pvp) cache = pvp.GetBingEquipSuitAttrValue(sdata.id, key);
            else if (XBingController.GetBingEquipSuitAttrValue(sdata.id, key, isGood) is { ret: 0 } suit) cache = suit.attrValue;
        }
        return cache > 0 ? cache / 100 : 0;
    }
}
