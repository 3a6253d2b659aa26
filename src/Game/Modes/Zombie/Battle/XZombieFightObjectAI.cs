namespace Convoy.Game;

/// <summary>A soldier at his post only shoots: at the player's focus target, else at a decoy, else at anyone in range.</summary>
public sealed class XZombieFightObjectAI : PersonAI
{
    static readonly List<PersonUnit> decoys = [];

    XZombieFightObject Soldier => (XZombieFightObject)person;

    public override void OnDecHp(XBaseObject? fromObj) => Retaliate(fromObj);

    /// <summary>A decoy in range takes his mind off any other target, except the player's focus target.</summary>
    public override void OnRealShoot()
    {
        base.OnRealShoot();
        if (isShootJiHuo || FindDecoy() is not { } decoy || decoy == shootObject) return;
        person.penHuoZiDan = null;                                  // the flame that has just left burns on
        CancelShootObject();
    }

    protected override void EnterField() => Soldier.StartPathMove(OnBirth);

    protected override void AbortEntry()
    {
        Soldier.PausePathMove();
        base.AbortEntry();
    }

    protected override void UpdateCheck()
    {
        CheckBaiPaioCancel();
        CheckTuJiCancel();
        CheckShootObject(thenLookAgain: true);
        CheckShootObjRange();
    }

    protected override XBaseObject? FindTarget() => FindDecoy().Alive() ?? base.FindTarget();

    /// <summary>He has nothing to stop for, and fires past his comrades.</summary>
    protected override bool PrepareShot(XBaseObject target) => true;

    XBaseObject? FindDecoy()
    {
        XMapFinder.GetTypeEnemyS(false, XStaticIdS.k_obj_id_zombie_zz9, needOne: false, decoys);
        return XMapFinder.findBaseObjectInAry(person.myCollider, Node.Position, person.sdata_attack_distance, decoys, null);
    }
}
