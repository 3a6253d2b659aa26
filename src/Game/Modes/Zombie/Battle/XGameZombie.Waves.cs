using System.Numerics;

namespace Convoy.Game;

// Sending the waves of a stage, and keeping the list of zombies.
public sealed partial class XGameZombie
{
    /// <summary>Degrees about the vertical: roughly towards the base.</summary>
    const int k_min_heading = 150, k_max_heading = 210;

    /// <summary>The waves of the stage that have not begun yet.</summary>
    Queue<ZombieWave> zombieWaveS = [];

    /// <summary>Ids of the delayed calls that will each spawn a zombie.</summary>
    readonly HashSet<int> zombieLater = [];

    int waveLater = -1;

    /// <summary>More zombies of this stage are still to appear.</summary>
    public bool onCreatingZombieS => zombieWaveS.Count > 0 || zombieLater.Count > 0;

    // Over the whole run.
    public int StageTotalEnemy { get; private set; }
    public int StageDeadEnemy { get; private set; }

    public void AddZombieObject(XZombieObject? zombie)
    {
        if (zombie == null || badManS.Contains(zombie)) return;
        badManS.Add(zombie);
        StageTotalEnemy++;
    }

    public void RemoveZombieObject(XZombieObject zombie)
    {
        if (badManS.Remove(zombie)) StageDeadEnemy++;
    }

    void StartWaves()
    {
        zombieWaveS = new(ZombieWave.ParseAll(XStaticMgr.instance.GetZombieStageTable($"{curStage}")?.wave ?? ""));
        ScheduleWave();
    }

    void ScheduleWave() => waveLater = zombieWaveS.TryPeek(out var next) ? this.Later(SendWave, next.latetime) : -1;

    /// <summary>Each zombie appears at a moment of its own, so that no frame creates a whole wave.</summary>
    void SendWave()
    {
        foreach (var (id, lv, num) in zombieWaveS.Dequeue().zombies)
            for (int i = 0; i < num; i++)
                Schedule(zombieLater, () => SpawnZombie(id, lv), XShaiZi.Range(0, XShuZhi.k_corpse_zombie_interval_max));
        ScheduleWave();
    }

    void SpawnZombie(string id, int lv)
    {
        Vector3 from = mn.zombieSpawnLD.Position, to = mn.zombieSpawnRU.Position;
        float x = XShaiZi.Range(from.X, to.X), z = XShaiZi.Range(from.Z, to.Z);
        var heading = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(XShaiZi.Range(k_min_heading, k_max_heading)));
        AddZombieObject(XZombieObject.Create(id, lv, x, z, heading));
    }

    void CancelWaves()
    {
        XLater.Cancel(waveLater);
        zombieWaveS.Clear();
        Cancel(zombieLater);
    }

    /// <summary>A delayed call whose id stays in the set until it runs.</summary>
    void Schedule(HashSet<int> pending, Action action, float seconds)
    {
        int id = 0;
        id = this.Later(() =>
        {
            pending.Remove(id);
            action();
        }, seconds);
        pending.Add(id);
    }

    static void Cancel(HashSet<int> pending)
    {
        foreach (int id in pending) XLater.Cancel(id);
        pending.Clear();
    }
}
