using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>Decides what a soldier of the campaign or of a PvP match does. This file has the order of checks and the rush.</summary>
public sealed partial class XFightObjectAI : PersonAI
{
    /// <summary>Seconds between the end of a rush and the next.</summary>
    const float rushCD_time = 1;

    /// <summary>The riot soldier is running past his comrades to the front.</summary>
    bool isRush;
    float rushCD;

    public override bool IsRushing => isRush;

    protected override bool IsTooBusyToShoot => base.IsTooBusyToShoot || isRush || HasSpObject;
    protected override bool IsTooBusyToMove => base.IsTooBusyToMove || isRush || HasSpObject;
    protected override Node? LaneEnd => game == null ? null : person.isGood ? game.mn.endTrans : game.mn.beginTrans;

    XFightObject Soldier => (XFightObject)person;

    protected override void EnterField() => Soldier.AnimJump(() => Soldier.StartPathMove(() =>
    {
        if (!person.IsCanRun()) person.EnableNavMeshCut(true);
        OnBirth();
    }));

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

    protected override void UpdateTimers() => rushCD = MathF.Max(0, rushCD - Time.Delta);

    protected override void AbortEntry()
    {
        Soldier.PausePathMove();
        base.AbortEntry();
    }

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
}
