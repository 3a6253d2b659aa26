namespace Convoy.Game;

/// <summary>A zombie climbs out of the ground, marches on the base, and goes for whatever it sees on the way.</summary>
public sealed class XZombieObjectAI : PersonAI
{
    /// <summary>It has climbed out of the ground.</summary>
    public bool IsBirth => isBirth;

    /// <summary>On its way to the base it may bite already; on its way to a soldier it may not.</summary>
    protected override bool IsTooBusyToShoot => RunObject != null && RunObject.IsPerson;

    protected override Node? LaneEnd => XGameZombie.instance.Alive()?.baseBuild.Alive()?.Node;

    XZombieObject Zombie => (XZombieObject)person;

    public override void OnRealShoot()
    {
        base.OnRealShoot();
        if (person.Is(XStaticIdS.k_obj_id_zombie_zz4) && XShaiZi.isProb1(XShuZhi.k_corpse_zombie_shazi_rate)) ThrowSand();
    }

    protected override void EnterField() => Zombie.AnimJump(() =>
    {
        Zombie.OnAfterGetOff();
        if (!person.IsCanRun()) person.EnableNavMeshCut(true);
        person.AnimIdle();
        OnBirth();
    });

    protected override void UpdateCheck()
    {
        CheckShootObject(thenLookAgain: true);
        CheckRunObject();
        CheckTargetToEnd();
    }

    void ThrowSand()
    {
        if (XTools.CloneEffect(XGameConsts.k_effects_zombie_shazi_effect, is_hide: false, null) is { } sand)
            (sand.Position, sand.Rotation) = (Node.Position, Node.Rotation);
        XYanWuDanZiDan.Create(Node.Position, Node.Position + Node.Forward, XShuZhi.k_corpse_zombie_shazi_time,
            XStaticIdS.k_zombie_zidan_shazi_id, isGood: false, isZhongLi: false);
    }
}
