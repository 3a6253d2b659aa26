using System.Numerics;
using static Convoy.Game.XGameConsts;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>A unit on two legs, a soldier or a zombie: it walks, is animated, has an AI, and falls or is thrown when it dies.</summary>
[Live]
public abstract class PersonUnit : XBaseObject
{
    public XFightObjectMono mn;
    public Animator anim;

    /// <summary>Null for a soldier who keeps to his post.</summary>
    public MyAStarObj? myAStar;

    /// <summary>The x at which the unit entered; it keeps this line when it marches down the lane.</summary>
    public float defalutX;

    /// <summary>The parts of the body, without the effects that are attached later.</summary>
    protected List<SolidModel> myRandererS;

    PersonAI? brain;
    Node? beidianEff;
    bool isAddZidanNumLast;

    /// <summary>Units per second.</summary>
    public virtual float sdata_move_speed => sdata.move_speed * (1 - debuff.Sum(k_attr_type_yisu));

    /// <summary>Null while the unit is being created, and once it is dead.</summary>
    protected PersonAI? Brain => brain.Alive();

    protected virtual bool HasPathAgent => true;
    protected virtual bool IsMoving => myAStar != null && myAStar.isTargetIng;

    /// <summary>The run animation is playing.</summary>
    bool isRunIng;

    /// <summary>Moves the unit while it enters the field; null when it does not.</summary>
    protected Tween? jump;

    /// <summary>The speed at which the run animation matches the ground.</summary>
    public float runSpeedPer => GetRunSpeed() / (sdata.move_ani_move_dis / sdata.move_ani_time);

    /// <summary>The speed at which the reload animation lasts as long as the reload.</summary>
    public float reloadSpeedPer => sdata.reload_ani_time / sdata_loading_time;

    protected virtual string DeathAnimation => dead_com_ani_name[Device.Random.Next(dead_com_ani_name.Length)];

    public void SetTarget(Vector3 point, Action? targetEd = null) => myAStar.Alive()?.SetTarget(point, targetEd);

    /// <summary>Marches straight down the lane to the level of <paramref name="end"/>.</summary>
    public void SetTargetToEnd(Node end, Action? targetEd = null) => SetTarget(end.LocalPosition with { X = defalutX }, targetEd);

    /// <param name="isTargetEd">Run the arrival callback.</param>
    public void ClearTarget(bool isTargetEd = false) => myAStar.Alive()?.ClearTarget(isTargetEd);

    public float GetRunSpeed() => myAStar.Alive()?.GetRunSpeed() ?? sdata_move_speed;

    /// <summary>A speed of 0 pins the unit in place permanently, as behind sandbags.</summary>
    public void SetRunSpeed(float speed) => myAStar.Alive()?.SetRunSpeed(speed);

    public bool IsCanRun() => myAStar != null && myAStar.GetRunSpeed() > 0;

    /// <summary>Whether friends walk around the unit.</summary>
    public void EnableNavMeshCut(bool on)
    {
        if (mn.nav_mesh_cut != null) mn.nav_mesh_cut.Enabled = on;
    }

    public void DestroyAi()
    {
        if (brain != null)
        {
            brain.MyOnDead();
            brain.Destroy();
        }
        brain = null;
    }

    public override void MyOnDead()
    {
        base.MyOnDead();
        ShowModel(true);
        LeaveBattle();
        OnFallen();
        EnableNavMeshCut(false);
        myAStar.Alive()?.Retire();
        DestroyAi();
        ShowDeath();                                                // last: nothing may start another animation after it
    }

    protected override void MyAwake()
    {
        base.MyAwake();
        mn = Node.Need<XFightObjectMono>();
        anim = Node.GetBelow<Animator>(inactiveToo: true)!;
        myRandererS = Node.GetAllBelow<SolidModel>(inactiveToo: true);
        if (HasPathAgent) myAStar = Node.Add<MyAStarObj>();
        else Node.Get<PathAgent>()?.Enabled = false;
        EnableNavMeshCut(false);
    }

    protected override void MyUpdate()
    {
        base.MyUpdate();
        if (IsDead()) return;
        UpdateRun();
        if (isAddZidanNum && !isAddZidanNumLast) AnimReload();
        isAddZidanNumLast = isAddZidanNum;
        if (mn.zidan != null) mn.zidan.Active = zidanNum > 0;
    }

    /// <summary>Readies a new unit to walk, facing that way.</summary>
    protected void PlaceAt(float x, Quaternion rotation)
    {
        SetRunSpeed(sdata_move_speed);
        defalutX = x;
        Node.LocalRotation = rotation;
    }

    protected T AddAi<T>() where T : PersonAI, new() => (T)(brain = Node.Add<T>());

    protected override void LeaveBattle() => Battle.Alive()?.RemoveFightObjet(this);

    /// <summary>The unit has died and left its list: what its death does to others.</summary>
    protected virtual void OnFallen() { }

    protected override void OnDecHp(XBaseObject? fromObj)
    {
        base.OnDecHp(fromObj);
        Brain.Alive()?.OnDecHp(fromObj);
    }

    protected override void OnRealShoot()
    {
        base.OnRealShoot();
        Brain.Alive()?.OnRealShoot();
    }

    protected override UnitAI? ActiveAI => IsDead() ? null : Brain;

    protected override void OnDebuffEnter(string type)
    {
        base.OnDebuffEnter(type);
        if (type == k_debuff_type_mabi) ShowParalysis(true);
    }

    protected override void OnDebuffLeave(string type)
    {
        base.OnDebuffLeave(type);
        if (type == k_debuff_type_mabi) ShowParalysis(false);
    }

    /// <summary>A flickering skeleton takes the place of the model.</summary>
    void ShowParalysis(bool on)
    {
        ShowModel(!on);
        ShowWhile(on, ref beidianEff, XGameConsts.k_beidian_eff);
    }

    void ShowModel(bool on)
    {
        foreach (var part in myRandererS) part.Enabled = on;
        // A laser sight goes out when its owner falls.
        foreach (var beam in Node.GetAllBelow<LineRenderer>(inactiveToo: true)) beam.Enabled = on && !IsDead();
    }

    // Animation.

    public void AnimIdle() => Fade(k_anim_name_person_idle);
    public void AnimLookAt() => Fade(k_anim_name_person_lookat);
    public void AnimShoot() => Play(k_anim_name_person_shoot, atkSpeedPer);
    public void AnimReload() => Fade(k_anim_name_person_reload, reloadSpeedPer);
    public void AnimShiheng() => Fade(k_anim_name_person_shiheng);
    public void AnimKesou() => Fade(k_anim_name_person_kesou);

    /// <summary>Paralysis has no animation: its effect replaces the model.</summary>
    public void AnimMabi() { }

    /// <summary>Puts the unit on the ground at its full size.</summary>
    public void CancelAnimJump()
    {
        jump?.Kill();
        jump = null;
        (Node.LocalPosition, Node.LocalScale) = (Node.LocalPosition with { Y = 0 }, Vector3.One);
    }

    /// <summary>Runs the callback after that many seconds, unless the unit has died by then.</summary>
    protected void LaterIfAlive(Action? cb, float seconds) => this.Later(() =>
    {
        if (!IsDead()) cb?.Invoke();
    }, seconds);

    protected void Play(string state, float speed = 1)
    {
        (anim.Speed, isRunIng) = (speed, false);
        anim.Play(state);
    }

    protected void Fade(string state, float speed = 1)
    {
        (anim.Speed, isRunIng) = (speed, false);
        anim.CrossFade(state);
    }

    void UpdateRun()
    {
        if (!IsMoving)
        {
            if (isRunIng) AnimIdle();
            return;
        }
        if (IsCanRun()) SetRunSpeed(sdata_move_speed);
        if (!isRunIng) Fade(k_anim_name_person_run);
        (anim.Speed, isRunIng) = (runSpeedPer, true);
    }

    void ShowDeath()
    {
        if (is_long_dead)
        {
            var blast = long_dead_v3 - Node.Position;
            mn.modelBoom.v3ExplosionPosition = blast with { Y = mn.modelBoom.v3ExplosionPosition.Y - Node.Position.Y };
            mn.modelBoom.Explode();
            return;
        }
        Fade(DeathAnimation);
        XSoundSLimit.instance.Play(k_tiji_dead[Device.Random.Next(k_tiji_dead.Length)]);
    }
}
