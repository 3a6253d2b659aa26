using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>
/// The building blocks of a soldier's or a zombie's AI: shoot, chase, march, follow the player's focus, retaliate. A subclass says how
/// its unit enters the field, and lists in <see cref="UpdateCheck"/> the steps that it takes.
/// </summary>
public abstract partial class PersonAI : UnitAI
{
    protected PersonUnit person;
    LookAtTarget iLookAt;

    /// <summary>The unit has finished its entry and may act.</summary>
    protected bool isBirth;

    public virtual bool IsRushing => false;

    protected override void Awake()
    {
        person = Node.Need<PersonUnit>();
        iLookAt = Node.Add<LookAtTarget>();
    }

    protected sealed override void Start()
    {
        EnterField();
        if (person.Is(k_obj_id_ansha_man) || IsHiddenSniper) EnterStealth();
    }

    protected sealed override void Update()
    {
        if (BattleController.Current.Alive() is not { } battle) return;
        UpdateCanNotSee();
        if (battle.isOverOrIng)
        {
            if (battle.isOver) AbortEntry();
            CancelAll();
            return;
        }
        if (!isBirth) return;
        UpdateTimers();
        if (person.isShootIng || person.isAddZidanNum || forceDebuffS.Count > 0) return;
        UpdateCheck();
        UpdateRunTime();
    }

    protected override void OnDestroy() => iLookAt.Alive()?.Destroy();

    /// <summary>Plays the unit's entry and calls <see cref="OnBirth"/> at its end.</summary>
    protected abstract void EnterField();

    /// <summary>One pass of decisions.</summary>
    protected abstract void UpdateCheck();

    /// <summary>Counts down what also runs during cool-down, reload and force debuffs.</summary>
    protected virtual void UpdateTimers() { }

    /// <summary>The battle is over: a unit that is still entering counts as arrived.</summary>
    protected virtual void AbortEntry() => isBirth = true;

    /// <summary>Ends every activity that a force debuff interrupts.</summary>
    protected virtual void Interrupt()
    {
        CancelShootObject();
        StopMoving();
    }

    /// <summary>Ends every activity.</summary>
    protected virtual void CancelAll() => Interrupt();

    protected void OnBirth()
    {
        if (this == null || person.IsDead()) return;
        isBirth = true;
        if (!XMainGame.instance.GameIsOverOrIng && forceDebuffS.Count == 0) UpdateCheck();
    }

    public override void OnForceDebuffEnter(string type)
    {
        Interrupt();
        base.OnForceDebuffEnter(type);
        if (type == XStaticTypeS.k_debuff_type_kesou) person.AnimKesou();
        else if (type == XStaticTypeS.k_debuff_type_shiheng) person.AnimShiheng();
        else if (type == XStaticTypeS.k_debuff_type_mabi) person.AnimMabi();
    }

    public override void OnForceDebuffLeave(string type)
    {
        base.OnForceDebuffLeave(type);
        person.AnimIdle();
    }

    /// <summary>A projectile has left the unit's weapon.</summary>
    public virtual void OnRealShoot()
    {
        if (IsHiddenSniper) ExitStealth();
    }

    /// <summary>The unit has died; this component is destroyed next.</summary>
    public virtual void MyOnDead() { }

    public void EnterStealth()
    {
        if (CanHide) person.EnterStealth();
    }

    /// <returns>Whether the unit was hidden until now.</returns>
    public bool ExitStealth() => CanHide && person.ExitStealth();

    bool CanHide => person.Is(k_obj_id_ansha_man) || person.Is(k_obj_id_juji_man);
    bool IsHiddenSniper => person.TalentOf(k_obj_id_juji_man, k_talent_22_shensheshou).IsActive;
}
