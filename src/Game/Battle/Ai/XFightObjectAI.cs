/*
 * Runs a soldier through entry, then through a fixed sequence of checks on each AI pass: stale
 * activities are dropped first, then special targets, shooting, rushing and marching get their
 * turn. The flags for rushing, walking to a special target and working on it feed the "too busy"
 * properties, which keep activities from overlapping. A sapper's target is reserved while he walks
 * and marked invalid while he works; cancelling, finishing or dying all release it through
 * ReleaseSpObject.
 */
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>Decides what a soldier of the campaign or of a PvP match does.</summary>
public sealed class XFightObjectAI : PersonAI
{
    /// <summary>Seconds between the end of a rush and the next.</summary>
    const float rushCD_time = 1;

    /// <summary>The riot soldier is running past his comrades to the front.</summary>
    bool isRush;
    /// <summary>
    /// Seconds left until the next rush may start; set only when a rush really ends, and never
    /// below 0.
    /// </summary>
    float rushCD;

    public override bool IsRushing => isRush;

    protected override bool IsTooBusyToShoot => base.IsTooBusyToShoot || isRush || HasSpObject;
    protected override bool IsTooBusyToMove => base.IsTooBusyToMove || isRush || HasSpObject;
    /// <summary>
    /// Good soldiers head for endTrans, the others for beginTrans. Without a game it is null, and
    /// CheckRush then starts nothing.
    /// </summary>
    protected override Node? LaneEnd => game == null ? null : person.isGood ? game.mn.endTrans : game.mn.beginTrans;

    XFightObject Soldier => (XFightObject)person;

    /// <summary>The distance at which the sapper starts his work.</summary>
    const float spObjDictance = 2;

    static readonly string[] k_sp_target_ids = [k_obj_id_mine, k_obj_id_youtong];
    /// <summary>
    /// One result buffer shared by all soldiers, so its contents must not be kept beyond a single
    /// search.
    /// </summary>
    static readonly List<XBuildObject> nearby = [];

    XBaseObject? spObject;

    // Walking to the special target, and working on it.
    bool isRunSpObject, isDoSpObject;

    bool HasSpObject => isRunSpObject || isDoSpObject;

    /// <summary>
    /// Entry is a jump, then a path move, then OnBirth. The nav mesh cut for a soldier who cannot
    /// run comes before OnBirth, because OnBirth may run a decision pass at once.
    /// </summary>
    protected override void EnterField() => Soldier.AnimJump(() => Soldier.StartPathMove(() =>
    {
        if (!person.IsCanRun()) person.EnableNavMeshCut(true);
        OnBirth();
    }));

    /// <summary>
    /// The order matters: cancelling first frees the flags that later checks test, and CheckRush
    /// comes after shooting because a shot target rules a rush out.
    /// </summary>
    protected override void UpdateCheck()
    {
        CheckBaiPaioCancel();
        CheckTuJiCancel();
        CheckRushCancel();
        CheckRunSpObject(thenLookAgain: true);
        CheckShootObject(thenLookAgain: true);
        CheckRush();
        CheckRunObject();
        CheckTargetToEnd();
        CheckShootObjRange();
    }

    protected override void LookAgain()
    {
        CheckRunSpObject(thenLookAgain: false);
        base.LookAgain();
    }

    /// <summary>
    /// Also runs during reloads and force debuffs. With steps of 0.4 s, a cool-down of 1 goes 0.6,
    /// 0.2, 0.
    /// </summary>
    protected override void UpdateTimers() => rushCD = MathF.Max(0, rushCD - Time.Delta);

    /// <summary>
    /// Called on every update once the battle is over, so it must stand repetition.
    /// </summary>
    protected override void AbortEntry()
    {
        Soldier.PausePathMove();
        base.AbortEntry();
    }

    /// <summary>
    /// Ends the walk to a special target but not work already begun on it; only CancelAll adds
    /// that.
    /// </summary>
    protected override void Interrupt()
    {
        CancelRunSpObject();
        CancelRush(isForce: true);
        base.Interrupt();
    }

    protected override void CancelAll()
    {
        CancelDoSpObject();
        base.CancelAll();
    }

    public override void OnDecHp(XBaseObject? fromObj)
    {
        if (!person.IsCanRun()) Retaliate(fromObj);
    }

    /// <returns>Whether the soldier is not rushing now.</returns>
    public bool CancelRush(bool isForce)
    {
        if (!isRush) return true;
        // An unforced cancel can be refused; the cool-down then does not start.
        if (!CancelMove(ref isRush, isForce)) return false;
        rushCD = rushCD_time;
        return true;
    }

    void CheckRush()
    {
        if (!person.Is(k_obj_id_fangbao_man) || isRush || rushCD > 0 || isShootObject || isShootLookAt || !person.IsCanRun()) return;
        if (!HasSomeoneToCover() || LaneEnd.Alive() is not { } end) return;
        isRush = true;
        StopMoving();
        person.SetTargetToEnd(end, null);
    }

    void CheckRushCancel()
    {
        if (isRush && !HasSomeoneToCover()) CancelRush(isForce: true);
    }

    /// <summary>Whether a comrade is ahead who is neither an assassin nor another riot soldier.</summary>
    bool HasSomeoneToCover()
    {
        foreach (var ahead in XMapFinder.GetAheadMeObject(person.isGood, Node.Position))
            if (!ahead.Is(k_obj_id_ansha_man) && !ahead.Is(k_obj_id_fangbao_man)) return true;
        return false;
    }

    // Special targets: the sapper walks up to mines and oil drums and clears them.

    public override void MyOnDead()
    {
        // Frees the target for another sapper. Clearing the flags also makes a pending work
        // callback return without effect.
        ReleaseSpObject();
        isRunSpObject = isDoSpObject = false;
    }

    public void CancelRunSpObject()
    {
        if (!isRunSpObject) return;
        ReleaseSpObject();
        CancelMove(ref isRunSpObject, isForce: true);
    }

    public void CancelDoSpObject()
    {
        if (!isDoSpObject) return;
        ReleaseSpObject();
        isDoSpObject = false;
    }

    void CheckRunSpObject(bool thenLookAgain)
    {
        if (!XGameConsts.k_person_sp_tar.Contains(person.sdata.id)) return;
        if (isShootObject || isDoSpObject || IsRunObject || !person.IsCanRun()) return;
        // Kept in a local because CancelRunSpObject clears spObject, which DoSpObject still needs.
        var target = spObject;
        if (!isRunSpObject)
        {
            if (FindSpObject() is { } found) BeginRunSpObject(found);
        }
        else if (!target.IsAlive())
        {
            CancelRunSpObject();
            // Passing false limits this to one retry per call instead of open recursion.
            if (thenLookAgain) CheckRunSpObject(thenLookAgain: false);
        }
        else if (DistanceTo(target) <= spObjDictance)
        {
            CancelRunSpObject();
            DoSpObject(target);
        }
        else person.SetTarget(target.Node.Position, null);
    }

    /// <summary>The nearest mine or drum in range that no other sapper has taken.</summary>
    XBuildObject? FindSpObject()
    {
        XBuildObject? nearest = null;
        foreach (var building in XMapFinder.GetNearBuildS(Node.Position, person.sdata_attack_distance, k_sp_target_ids, nearby))
        {
            if (building.IsDead() || building.invalid || building.SpTargetMeNum(person.sdata.id) > 0) continue;
            // The strict comparison keeps the first of equals: at distances 5, 3 and 3 the second
            // building wins.
            if (nearest == null || DistanceTo(building) < DistanceTo(nearest)) nearest = building;
        }
        return nearest;
    }

    void BeginRunSpObject(XBaseObject target)
    {
        StopMoving();
        (spObject, isRunSpObject, runTime) = (target, true, 0);
        target.SpTargetMeAdd(person.sdata.id);
        person.SetTarget(target.Node.Position, null);
    }

    void DoSpObject(XBaseObject target)
    {
        (spObject, isDoSpObject) = (target, true);
        // Keeps FindSpObject from offering the target to others, now that the walk's reservation
        // is gone, and stops a mine from going off under units that enter it.
        target.invalid = true;
        Soldier.AnimSp1(() =>
        {
            // The callback belongs to the soldier's body, which outlives both him and a cancelled action.
            if (!isDoSpObject || !ReferenceEquals(spObject, target)) return;
            // Paid even if the target has died in the meantime. CancelDoSpObject comes last, since
            // it clears the state that the guard above reads.
            if (person.isGood) RewardSapper();
            if (target.IsAlive()) target.SpDead();
            CancelDoSpObject();
        });
    }

    void RewardSapper()
    {
        // Without a HUD the whole reward is skipped, healing included. The cast below drops
        // fractions, so 2.9 gives 2 energy.
        if (XMainGame.instance.MainFightUi.Alive() is not { } hud) return;
        int energy = (int)person.TalentOf(k_obj_id_saolei_man, k_talent_103_fenjie).Value;
        if (energy > 0)
        {
            hud.AddTiLi(energy);
            XDropTiliUi.Open(energy, Node);
        }
        if (person.TalentOf(k_obj_id_saolei_man, k_talent_103_feiwuliyong).Roll()) hud.ActionAddItem(k_obj_id_item_daodan, 1);
        float heal = person.TalentOf(k_obj_id_saolei_man, k_talent_103_cuihuaji).Per;
        if (heal > 0) person.AddHpPer(heal, true);
    }

    /// <summary>
    /// Repeated calls do nothing, as spObject is null after the first. Resetting invalid arms a
    /// mine again when the work on it was broken off.
    /// </summary>
    void ReleaseSpObject()
    {
        if (spObject != null)
        {
            spObject.invalid = false;
            spObject.SpTargetMeRemove(person.sdata.id);
        }
        spObject = null;
    }
}
