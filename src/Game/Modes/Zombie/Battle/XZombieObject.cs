using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A zombie. It is always an enemy, and the stronger the higher the level of the line-up that faces it.</summary>
[Live]
public sealed class XZombieObject : PersonUnit
{
    const float k_climb_seconds = 3.3f;

    /// <summary>Slowing effects add up; at a speed of 0 the zombie would count as immobile permanently.</summary>
    const float k_min_speed_factor = .05f;

    /// <summary>Only the headless one has it.</summary>
    XZombieNoheadMonon? noheadMonon;

    /// <summary>Null once it is dead.</summary>
    public XZombieObjectAI? AI => Brain.Alive() as XZombieObjectAI;

    public override float sdata_move_speed
    {
        get
        {
            float week = XZombieController.GetEntryValue(k_zombie_entry_z_6, 0) - XZombieController.GetEntryValue(k_zombie_entry_b_1, 0);
            float driven = IsDrivenByHowler ? XShuZhi.k_corpse_zombie_meinv_speed_plus : 0;
            return sdata.move_speed * MathF.Max(k_min_speed_factor, 1 + driven + week / 100 - debuff.Sum(XStaticTypeS.k_attr_type_yisu));
        }
    }

    protected override string DeathAnimation => XGameConsts.dead_ani_name;

    /// <summary>The caller lists it with the battle. Null without a row or a model.</summary>
    public static XZombieObject? Create(string sid, int lv, float x, float z, Quaternion rotation)
    {
        if (base_Create<XZombieObject>(sid, isGood: false, x, z, lv, isSP: true) is not { } zombie) return null;
        zombie.PlaceAt(x, rotation);
        zombie.AddAi<XZombieObjectAI>();
        zombie.noheadMonon = zombie.Node.Get<XZombieNoheadMonon>();
        zombie.ShowHead(false);
        return zombie;
    }

    /// <summary>Climbs out of the ground, then calls back.</summary>
    public void AnimJump(Action? cb)
    {
        Play(XGameConsts.k_anim_name_person_jump);
        ShowEffectAt(XGameConsts.k_effects_zombie_grave, Node.Position);
        LaterIfAlive(cb, k_climb_seconds);
    }

    public void OnAfterGetOff() => ShowHead(true);

    /// <summary>Debuffs are lost on a zombie that is still climbing out.</summary>
    public override void AddDebuff(string type, float add = 0, float addPer = 0)
    {
        if (!IsDead() && AI.Alive() is { IsBirth: true }) base.AddDebuff(type, add, addPer);
    }

    protected override int GetInitTotalHp_Person(int sdata_life) => Strengthened(base.GetInitTotalHp_Person(sdata_life));
    protected override int GetInitAtk_Person(int sdata_atk) => Strengthened(base.GetInitAtk_Person(sdata_atk));

    protected override void OnRealShoot()
    {
        ShowHead(false);
        base.OnRealShoot();
    }

    static int Strengthened(int value) => Round.Up(value * XZombieController.GetIntensityPlus());

    void ShowHead(bool on)
    {
        if (noheadMonon != null) noheadMonon.head.Active = on;
    }
}
