/*
 * Shows the zombie mode: its lobby and ranking, its fights and its results. The lobby previews
 * write the record first and then call SampleZombieRun.OpenLobby, and the deeper ones start from a
 * shorter one and tap onwards. The longer fights begin with SampleZombieRun.Start and are carried
 * on by AutoPlayer. The result windows open directly, with rewards from XZombieController.
 */
using System.Numerics;

namespace Convoy.Previews;

public static class ZombiePreviews
{
    static XZombie Record => XDataMgr.instance.corpse!;

    [Preview]
    public static void ZombieLobby()
    {
        // Set before the award is claimed, so that stage 5 lies within the 12 reached.
        Record.best_stage = 12;
        XZombieController.actionGetStageAward("5");
        SampleZombieRun.OpenLobby();
    }

    [Preview]
    public static void ZombieLobbyEndless()
    {
        (Record.best_stage, Record.best_time, Record.ticket) = (XShuZhi.k_corpse_max_stage, 754, 0);
        // Written straight into the list, without a call of actionGetStageAward for each stage.
        Record.getted_stage_award.AddRange(["5", "10", "15", "20", "25", "30"]);
        SampleZombieRun.OpenLobby();
    }

    [Preview]
    public static void ZombieMatch()
    {
        SampleZombieRun.OpenLobby();
        Hand.Tap("playBtn");
        Hand.Wait(.3f);
    }

    [Preview]
    public static void ZombieRanking()
    {
        ZombieLobbyEndless();
        Hand.Tap("ranktBtn");
        Hand.Wait(.5f);
    }

    [Preview]
    public static void ZombieRankRewards()
    {
        ZombieRanking();
        Hand.Tap("awardBtn");
    }

    [Preview] public static void ZombieWeekEnd() => XZombieSaiJiJieSuanUi.Open(2, 1, null);
    [Preview] public static void ZombieWeekMissed() => XZombieSaiJiJieSuanUi.Open(XZombieRankAwardUi.k_unranked, 0, null);

    [Preview]
    public static void ZombieOpening()
    {
        SampleZombieRun.OpenLobby();
        SampleZombieRun.Enter();
    }

    /// <summary>The posts are manned, and one zombie of each kind climbs out of the ground.</summary>
    [Preview]
    public static void ZombieKinds()
    {
        var run = SampleZombieRun.Start();
        new AutoPlayer().Play(12);
        // A half turn about the vertical axis, as the angle is in radians.
        var facingBase = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        // Places the kinds two units apart in a row, from 2.5 + 2 = 4.5 for zz1 to 2.5 + 18 = 20.5
        // for zz9.
        for (int kind = 1; kind <= 9; kind++) run.AddZombieObject(XZombieObject.Create($"zz{kind}", 10, 2.5f + 2 * kind, 20, facingBase));
    }

    /// <summary>One of the last stages, just before the horde reaches the posts.</summary>
    [Preview]
    public static void ZombieHorde()
    {
        SampleZombieRun.Start(bestStage: 46);
        new AutoPlayer().Play(20);
    }

    [Preview]
    public static void ZombieResult() => XZombieJieSuanUi.Open(12, XZombieController.actionStageReward(isWin: false, 12), null);

    [Preview]
    public static void ZombieResultEndless()
    {
        // The time is recorded before the window opens, and is the same 754 as in
        // ZombieLobbyEndless.
        XZombieController.actionStageTime(754);
        XZombieJieSuanUi.Open(XShuZhi.k_corpse_max_stage, XZombieController.actionStageReward(isWin: false, XShuZhi.k_corpse_max_stage), null);
    }
}
