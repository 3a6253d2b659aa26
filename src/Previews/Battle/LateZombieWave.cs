namespace Convoy.Previews;

/// <summary>
/// One of the last zombie stages as a fight to measure. The army is too weak for it, so the horde piles up; energy never runs
/// out and the base does not fall.
/// </summary>
public sealed class LateZombieWave : IStagedFight
{
    const int stage = 46;

    readonly AutoPlayer player = new();

    public void Prepare()
    {
        SamplePlayer.Max.Enter();
        SampleZombieRun.Start(stage).baseBuild!.totalHp = 1_000_000;
    }

    public void Act()
    {
        player.Act();
        if (XGameZombie.instance.Alive() is not { baseBuild: { } beacon, Hud: { } hud }) return;
        (hud.cur_game_tili, beacon.Hp) = (hud.game_max_tili, beacon.TotalHp);
    }
}
