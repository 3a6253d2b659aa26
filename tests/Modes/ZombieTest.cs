using System.Numerics;

namespace Convoy.Tests;

/// <summary>A late player with the game's own tables, and ways into the zombie mode.</summary>
public abstract class ZombieTest : LobbyTest
{
    protected ZombieTest()
    {
        XStaticMgr.instance.Init();
        Enter(SamplePlayer.Late);
    }

    protected static XZombie Record => Data.corpse!;
    protected static XGameZombie Run => XGameZombie.instance!;
    protected static XZombieFightUi Hud => XZombieFightUi.instance!;
    protected static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>Starts a run without weekly rules or perks, whose every stage has these waves. By default none comes in time.</summary>
    protected static void StartRun(string waves = "999;zz1,1", int bestStage = 0)
    {
        foreach (var stage in Tables.zombieStageTable!.Rows) (stage.wave, stage.num) = (waves, 0);
        SampleZombieRun.Start(bestStage);
        Record.cur_entry_s.Clear();
    }

    /// <summary>A zombie that has its hit points and is still climbing out.</summary>
    protected XZombieObject Zombie(string id, float x = 12.5f, float z = 30, int lv = 1)
    {
        var zombie = XZombieObject.Create(id, lv, x, z, Angles.FromEuler(0, 180, 0))!;
        Run.AddZombieObject(zombie);
        game.Step();
        return zombie;
    }

    /// <summary>A soldier who has reached his post.</summary>
    protected XZombieFightObject Soldier(string troop = "21")
    {
        Hud.GoBing(Tables.GetSbingzhongTable(troop)!, 1, 0);
        game.Run(5);
        return (XZombieFightObject)Run.goodManS[^1];
    }

    /// <summary>A zombie that cannot walk or be killed, so far ahead of a soldier.</summary>
    protected XZombieObject Dummy(string id, XBaseObject soldier, float distance)
    {
        var place = soldier.Node.Position + Vector3.UnitZ * distance;
        var zombie = Zombie(id, place.X, place.Z);
        zombie.SetRunSpeed(0);
        return Toughen(zombie);
    }

    protected static T Toughen<T>(T unit) where T : XBaseObject
    {
        unit.hp = unit.totalHp = 100_000;
        return unit;
    }
}
