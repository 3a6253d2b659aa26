using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

// Choosing a target, aiming and firing.
public abstract partial class PersonAI
{
    /// <summary>A unit that can walk opens fire at this fraction of its range, so that its target does not leave it at once.</summary>
    const float k_mobile_range = .85f;

    const float k_xuruo_time = 2;

    static readonly string[] k_never_marked =
        [k_obj_id_youtong, k_obj_shabao_id, k_obj_id_mine, k_obj_id_mine_mabi, k_obj_id_weiqiang];

    static readonly List<XBaseObject> marked = [];

    /// <summary>
    /// Targets that are skipped for now because allies blocked the shot, and the game time at which each may be tried again.
    /// </summary>
    protected readonly List<XBaseObject> canNotSeeS = [];
    readonly List<double> canNotSeeUntil = [];

    /// <summary>The unit has faced its latest target. Only a new target clears it.</summary>
    protected bool isShootLookAt;

    // Why the target was chosen: it is the player's focus target, or the attacker to shoot back at.
    protected bool isShootJiHuo;
    bool isShootBaiPiao;

    /// <summary>While true, the unit neither looks for a target nor fires.</summary>
    protected virtual bool IsTooBusyToShoot => isRunObject;

    public void CancelShootObject()
    {
        if (!isShootObject) return;
        shootObject = null;
        isShootObject = isShootJiHuo = isShootBaiPiao = false;
        iLookAt.target = null;
        person.AnimIdle();
        StandInTheWay(false);
        person.penHuoZiDan.Alive()?.DestroyMySelf();
    }

    /// <summary>Drops a shot at an attacker who is forgotten, and stands still while one is remembered.</summary>
    protected void CheckBaiPaioCancel()
    {
        if (UpdateRetaliation()) StopMoving();
        else if (isShootBaiPiao) CancelShootObject();
    }

    /// <summary>Drops everything else for the player's focus target, and drops that when it no longer counts.</summary>
    protected void CheckTuJiCancel()
    {
        if (GetJiHuoObj() is { } focus)
        {
            if (shootObject != focus) CancelShootObject();
            StopMoving();
        }
        else if (isShootJiHuo) CancelShootObject();
    }

    /// <param name="thenLookAgain">Look for something new in the same frame when the target is gone.</param>
    protected void CheckShootObject(bool thenLookAgain)
    {
        if (IsTooBusyToShoot) return;
        if (!isShootObject) ChooseTarget();
        else if (shootObject.IsAlive()) Fire(shootObject);
        else
        {
            person.AddZidanNum();
            if (person.isAddZidanNum) return;
            CancelShootObject();
            if (thenLookAgain) LookAgain();
        }
    }

    /// <summary>The scout exposes the enemies around his target.</summary>
    protected void CheckShootObjRange()
    {
        if (!person.Is(k_obj_id_lieying_man) || shootObject == null) return;
        if (person.PersonLevel is not { } level) return;
        float radius = level.zhenchafanwei * (1 + person.TalentOf(k_obj_id_lieying_man, k_talent_108_zhenchakuozhang).Per);
        bool weakens = person.TalentOf(k_obj_id_lieying_man, k_talent_108_cefan).IsActive;
        foreach (var enemy in XMapFinder.GetNearEnemyS(!person.isGood, shootObject.Node.Position, radius, checkStealth: false, marked))
        {
            if (k_never_marked.Contains(enemy.sdata.id)) continue;
            enemy.AddDebuff(XStaticTypeS.k_debuff_type_baolu, 0, 0);
            if (weakens) enemy.AddDebuff(XStaticTypeS.k_debuff_type_xuruo, k_xuruo_time, 0);
        }
    }

    /// <summary>Runs when a shot or a chase has ended by itself. The checks in it must not ask for it again.</summary>
    protected virtual void LookAgain() => CheckShootObject(thenLookAgain: false);

    /// <summary>The enemy that the unit picks by itself.</summary>
    protected virtual XBaseObject? FindTarget() =>
        FindEnemy(person.sdata_attack_distance * (person.IsCanRun() ? k_mobile_range : 1));

    /// <summary>Stops the unit for a shot.</summary>
    /// <returns>False when the shot cannot begin now.</returns>
    protected virtual bool PrepareShot(XBaseObject target) => CancelTargetToEnd(isForce: false) && checkFriendSoldierNum(target);

    /// <summary>Makes the unit an obstacle while it stands and shoots. A unit that cannot walk is always one.</summary>
    protected virtual void StandInTheWay(bool on)
    {
        if (person.IsCanRun()) person.EnableNavMeshCut(on);
    }

    protected XBaseObject? FindEnemy(float range) =>
        XMapFinder.findBaseObject(!person.isGood, person.myCollider, Node.Position, range, canNotSeeS);

    /// <summary>Whether the line of fire is free enough of friends. If not, the target is skipped for a while.</summary>
    protected bool checkFriendSoldierNum(XBaseObject target)
    {
        int friends = XMapFinder.getRayPersonNum(person.isGood, person.myCollider, Node.Position, target.Node.Position);
        if (friends <= XGameConsts.k_allow_friend_soldier_num) return true;
        canNotSeeS.Add(target);
        canNotSeeUntil.Add(Time.Now + XShaiZi.Range(XGameConsts.k_can_not_see_time_min, XGameConsts.k_can_not_see_time_max));
        return false;
    }

    void UpdateCanNotSee()
    {
        for (int i = canNotSeeS.Count - 1; i >= 0; i--)
        {
            if (Time.Now < canNotSeeUntil[i]) continue;
            canNotSeeS.RemoveAt(i);
            canNotSeeUntil.RemoveAt(i);
        }
    }

    /// <summary>The player's focus target, if this unit is to fire at it.</summary>
    XBaseObject? GetJiHuoObj()
    {
        var focus = person.isGood ? XMainGame.instance.GameJiHuoObj : null;
        if (!focus.IsAlive()) return null;
        float distance = DistanceTo(focus);
        bool isShortRanged = person.Is(k_obj_id_ansha_man) || person.Is(k_obj_id_penhuo_man);
        return distance > XShuZhi.k_jihuo_atk_distance || isShortRanged && distance > person.sdata_attack_distance ? null : focus;
    }

    void ChooseTarget()
    {
        if (GetJiHuoObj() is { } focus)
        {
            isShootJiHuo = true;
            BeginShootObject(focus);
        }
        else if (FindTarget() is { } enemy) BeginShootObject(enemy);
        else if (baiPiaoObject != null)
        {
            isShootBaiPiao = true;
            BeginShootObject(baiPiaoObject);
        }
    }

    void BeginShootObject(XBaseObject target)
    {
        if (!PrepareShot(target)) return;
        (shootObject, isShootObject, isShootLookAt) = (target, true, false);
        iLookAt.target = target.Node;
        person.AnimLookAt();
        StandInTheWay(true);
        OnShoot();
    }

    /// <summary>The assassin's first shot out of hiding is his special one.</summary>
    void OnShoot()
    {
        if (person.Is(k_obj_id_ansha_man) && ExitStealth()) person.nextSpAttack = true;
    }

    void Fire(XBaseObject target)
    {
        isShootLookAt = isShootLookAt || iLookAt.IsLookAt();
        if (!isShootLookAt) return;
        if (person.Shoot(person.isGood, person.mn.fire_point, target.myTargetV3, target.sdata.type))
        {
            var fumes = person.TalentOf(k_obj_id_penhuo_man, k_talent_102_yiyanghuatan);
            if (target.IsPerson && fumes.Roll()) target.AddDebuffFor(XStaticTypeS.k_debuff_type_kesou, fumes.Value2);
            person.AnimShoot();
        }
        person.AddZidanNum();
    }
}
