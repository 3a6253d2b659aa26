namespace Convoy.DataTool;

/// <summary>A whole stage in the coarse model: one section after another with the same convoy.</summary>
static class StageBattle
{
    /// <param name="Seconds">Of each section that was fought.</param>
    /// <param name="CarLeft">Share of the base car's hit points.</param>
    /// <param name="Fallen">Soldiers of the player.</param>
    /// <param name="FullSeconds">In which energy went to waste.</param>
    public readonly record struct Result(bool IsWon, int SectionsWon, float[] Seconds, float CarLeft, int Fallen, float FullSeconds);

    /// <param name="killed">Called for everyone who falls, with the killer.</param>
    public static Result Fight(Expedition convoy, SStageTable stage, Random dice, Action<Fighter, Fighter>? killed = null)
    {
        convoy.BaseCar = convoy.MakeBaseCar();
        convoy.SecondCar = convoy.Vehicle is var (id, lv) ? new Fighter(id, lv, true, 0, 0) : null;
        var seconds = new List<float>();
        float full = 0;
        int fallen = 0;
        killed += (victim, _) => fallen += victim is { IsOurs: true, IsSoldier: true } ? 1 : 0;
        for (int number = 1; number <= stage.section_num; number++)
        {
            var section = XStaticMgr.instance.GetSectionTable(stage.chapter, stage.stage, number)!;
            convoy.PickPerks(section, dice);
            var battle = new LaneBattle(convoy, section, dice) { Killed = killed }.Fight();
            seconds.Add(battle.Seconds);
            full += battle.FullSeconds;
            if (!battle.IsWon) return new(false, number - 1, [.. seconds], 0, fallen, full);
        }
        return new(true, stage.section_num, [.. seconds], convoy.BaseCar.Life / convoy.BaseCar.Total, fallen, full);
    }
}
