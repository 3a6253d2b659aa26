using System.Numerics;
using static Convoy.Game.XShuZhi;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>
/// What all units of a battle share: soldiers, zombies, buildings, vehicles and map events. This file has creation, start and
/// the frame. A unit has no hit points, and so counts as dead, until its first frame.
/// </summary>
[Live]
public abstract partial class XBaseObject : MonoForChild
{
    public SattributeTable sdata;

    /// <summary>Fights for the player.</summary>
    public bool isGood;

    public int lv = 1;

    public int hp, shield, totalShield, atk;

    /// <summary>Fixed at the start; <see cref="TotalHp"/> adds the bonuses.</summary>
    public int totalHp;

    /// <summary>Fraction of extra total hit points earned in this battle.</summary>
    public float totalHpAddPer;

    /// <summary>A barrier lent by an ally. It is used up before the shield.</summary>
    public int shieldBilei;

    /// <summary>The chance of a critical hit and its extra damage, both as fractions.</summary>
    public float crit, crit_damage = 1;

    /// <summary>Set on a mine while a sapper works on it.</summary>
    public bool invalid;

    public bool isStealth;

    /// <summary>The next hit is a sure critical one ("112") or staggers ("105").</summary>
    public bool nextSpAttack;

    public bool save_to_next = true;
    public int killCount;
    public Collider myCollider;

    /// <summary>How many soldiers of each troop are on their way to deal with this unit.</summary>
    readonly Dictionary<string, int> spTargetMeObjs = [];

    /// <summary>Carried over from the last section; 0 and -1 when nothing is.</summary>
    int defaultHp, defaultShield = -1;

    SBingZhonglvTable? personLevel;

    public int Hp { get => hp; set => hp = value; }
    public int Atk => atk;
    public int Shield => shield;
    public int ShieldBilei => shieldBilei;
    public int TotalShield => totalShield;
    public bool Invalid { get => invalid; set => invalid = value; }
    public bool IsStealth => isStealth;
    public int MyKillCount => killCount;
    public bool NextSpAttack { set => nextSpAttack = value; }

    /// <summary>The point that others aim at.</summary>
    public Vector3 myTargetV3 => myCollider == null ? Node.Position : myCollider.Bounds.Center;

    public bool IsPerson => sdata.type == XStaticEnum.k_obj_type_person;
    public bool IsBuilding => sdata.type == XStaticEnum.k_obj_type_build;
    public bool IsCar => sdata.type == XStaticEnum.k_obj_type_car;

    /// <summary>Null for a unit that is no person.</summary>
    public SBingZhonglvTable? PersonLevel => IsPerson ? personLevel ??= XStaticMgr.instance.GetSBingZhonglvTable(sdata.id, lv) : null;

    internal static bool BattleIsOver => Battle.Alive()?.isOver ?? false;

    protected static BattleController? Battle => BattleController.Current;

    static bool IsInTutorial =>
        XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_1_guide) || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_2_guide);

    public bool Is(string id) => sdata.id == id;

    /// <summary>Safe to ask of a destroyed unit.</summary>
    public bool IsDead() => hp <= 0 || this == null || !Node.ActiveInTree;

    /// <summary>Inactive unless the unit is of that troop.</summary>
    public Talent TalentOf(string troop, int index) => Is(troop) ? XTalentTool.Get(troop, index, isGood, lv) : default;

    /// <summary>Only before the unit's first frame.</summary>
    public void SetDefaultHp(int value)
    {
        if (value > 0) defaultHp = value;
    }

    /// <summary>Only before the unit's first frame.</summary>
    public void SetDefaultShield(int value)
    {
        if (value >= 0) defaultShield = value;
    }

    public void SpTargetMeAdd(string objId) => spTargetMeObjs[objId] = SpTargetMeNum(objId) + 1;
    public int SpTargetMeNum(string objId) => spTargetMeObjs.GetValueOrDefault(objId);

    public void SpTargetMeRemove(string objId)
    {
        if (SpTargetMeNum(objId) > 0) spTargetMeObjs[objId]--;
    }

    /// <summary>False when the unit is hidden already.</summary>
    public virtual bool EnterStealth() => SetStealth(true);

    /// <summary>False when the unit is not hidden.</summary>
    public virtual bool ExitStealth() => SetStealth(false);

    /// <summary>A side's perk as a fraction; 0 when it lacks the perk.</summary>
    internal static float PerkPer(int id, bool isGood) => Battle.Alive()?.rouGe.GetRouGePer(id, isGood) ?? 0;

    /// <summary>Puts the unit's model into the battle. Null without a row or a model.</summary>
    /// <param name="isSP">The unit was summoned.</param>
    protected static T? base_Create<T>(string sid, bool isGood, float x, float z, int lv, bool isSP = false) where T : XBaseObject, new()
    {
        if (XStaticMgr.instance.GetSattributeTabl(sid) is not { } row) return null;
        if (XTools.Clone(ModelOf(row, isGood, lv, isSP)) is not { } model) return null;
        model.SetParent(Battle.Alive()?.cur_container, keepWorldPose: false);
        model.LocalPosition = new Vector3(x, 0, z);
        var unit = model.Add<T>();
        (unit.sdata, unit.lv, unit.isGood) = (row, lv, isGood);
        return unit;
    }

    /// <summary>Runs before the row, the level and the side are set.</summary>
    protected override void MyAwake()
    {
        myCollider = Node.GetBelow<Collider>(inactiveToo: true)!;
        norbuff = new XNormalbuffMgr(OnNorbuffEnter, OnNorbuffLeave);
        debuff = new XDebuffMgr(OnDebuffEnter, OnDebuffLeave);
        rougeBuff = new XRouGeBuffMgr();
        dot = new XDotMgr(OnDotEnter, OnDotLeave, OnDotDamage);
    }

    /// <summary>A person without a level row is still dead afterwards.</summary>
    protected override void MyStart()
    {
        zidanNum = sdata_bullet_num;
        if (IsPerson && PersonLevel is null)
        {
            Log.Error($"XBaseObject Start Error : soldier {sdata.id} lv {lv} not have.");
            LeaveBattle();
            Node.Destroy();
            return;
        }
        InitStats();
        if (isGood && XTurnOn.instance.IsOn(XGameConsts.k_turn_on_need_help)) totalHp += (int)(totalHp * k_zuobi_hp_per);
        if (!isGood && IsInTutorial) atk += (int)(atk * k_guide_enemy_atk_per);
        InitHp();
        AddOpeningBuffs();
        shield = defaultShield >= 0 ? Math.Min(defaultShield, totalShield) : totalShield;
        if (sdata.hp_slider_show == 1 || BattleController.IsOnPvp) CreateHpBar();
        fire_eff_name = sdata.shoot_eff;
        CreateCircle();
        debuff.owner_isGood = isGood;
    }

    protected override void MyUpdate()
    {
        if (IsDead()) return;
        float dt = Time.Delta;
        ShowHp();
        ShowDebuffSlider();
        UpdateWeapon(dt);
        norbuff.Update(dt);
        debuff.Update(dt);
        rougeBuff.Update(dt);
        dot.Update(dt);
        if (IsDead()) return;                                       // it burnt to death, or its reprieve ran out
        UpdateJiHuoIcon();
        if (!BattleIsOver) NorBuffUpdateCheck();
    }

    /// <summary>Survivors are destroyed with their piece of the map, without dying: what they keep outside their own object goes too.</summary>
    protected override void MyOnDestroy()
    {
        if (hpbar != null) hpbar.Node.Destroy();
        DestroyDebuffSlider();
        StopShootSound();
        if (debuff.cur == k_debuff_type_kesou) Battle.Alive()?.RemoveKesou();
    }

    /// <summary>Takes a person off the battle's list.</summary>
    protected virtual void LeaveBattle() { }

    static string ModelOf(SattributeTable row, bool isGood, int lv, bool isSP)
    {
        var tables = XStaticMgr.instance;
        if (row.type == XStaticEnum.k_obj_type_build && row.id != k_obj_id_zombie_base_build)
            return tables.GetJianZhuRes(tables.GetJianZhuLv(row.id, lv)?.res_id)?.res ?? row.res;
        if (row.id == k_obj_id_saolei_man && XTalentTool.IsTalentActive(row.id, k_talent_103_shenghuagaizao, isGood, lv))
            return XGameConsts.k_solider_res_saolei_bio;
        if (isSP && row.id == k_obj_id_bu_man && XTalentTool.OfSide(k_obj_id_yuanlao_man, k_talent_114_jueduibaohu, isGood).IsActive)
            return XGameConsts.k_solider_res_bu_sp;
        return row.res;
    }

    void InitStats()
    {
        if (PersonLevel is { } person)
        {
            (totalHp, totalShield, atk) = (GetInitTotalHp_Person(person.life), person.shield, GetInitAtk_Person(person.damage));
            (crit, crit_damage) = (GetInitCrit_Person(person.crit), GetInitCritDamage_Person(person.crit_damage));
        }
        else if (IsBuilding && XStaticMgr.instance.GetJianZhuLv(sdata.id, lv) is { } building) (totalHp, atk) = (building.life, building.damage);
        else if (IsCar && Is(k_obj_id_base_car))
        {
            int chapter = XDataMgr.instance.playerChapter?.chapter ?? 0;
            float growth = chapter < 1 ? 1
                : MathF.Pow(k_car_attr_param_with_pass_stage, chapter - 1) + MathF.Pow(chapter, k_car_attr_param_with_chapter_2) - 1;
            (totalHp, atk) = (Round.Up(growth * sdata.car_life), Round.Up(growth * sdata.car_damage));
        }
        else if (IsCar && XStaticMgr.instance.GetZaiJuLv(sdata.id, lv) is { } vehicle) (totalHp, atk) = (vehicle.life, vehicle.damage);
        else if (sdata.type == XStaticEnum.k_obj_type_event) (totalHp, atk) = (sdata.car_life, sdata.car_damage);
    }

    void InitHp()
    {
        hp = TotalHp;
        if (defaultHp > 0)
        {
            hp = Math.Min(defaultHp, hp);
            RefeshHpState();
        }
        else if (IsPerson && Battle != null) hp = Battle.rouGe.GetRouGeDecPer(hp, k_rouge_id_zhanchangweishe, !isGood, 1);
    }

    bool SetStealth(bool hidden)
    {
        if (isStealth == hidden) return false;
        isStealth = hidden;
        return true;
    }
}
