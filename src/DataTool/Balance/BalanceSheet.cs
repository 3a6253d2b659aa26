/*
 * Plays a simulated player through the stages and writes one table row for each stage he comes to.
 * For a stage, Print fights 60 trial battles, which Line turns into averages, then fights on with
 * results that the player takes, until he wins or the days run out. Only those later battles reach
 * the task counters, through Report. The packed tables are laid over the given resources before
 * the first stage is looked up.
 */
using System.Globalization;

namespace Convoy.DataTool;

/// <summary>Prints, stage by stage, what a normal player owns when he first gets there, and how the battle goes for him.</summary>
static class BalanceSheet
{
    const int trials = 60;
    const int lastDay = 60;

    const string head = """
        What a normal player has when he first comes to a stage, and how a coarse model of its battles goes for him, without
        talents and equipment. He fights five or six battles a day, as long as there is petrol.
        Power: what each side has on the field after a minute. Seconds: of the sections, won or lost. Fallen: his soldiers.

        stage  day   money  troops and levels                 enemy  power      won  seconds      car left  fallen  energy full  tries
        """;

    public static void Print(Tables tables, IResourceSource data, TextWriter output)
    {
        StaticState.Track(typeof(XStaticMgr).Assembly);
        World.End();
        ComponentTypes.Register(typeof(XStaticMgr).Assembly);
        Log.PrintFrom = LogLevel.Error;
        var packed = new OverlaySource(data);
        foreach (var (path, content) in tables.Pack()) packed.Lay(path, content);
        Resources.Source = packed;

        output.WriteLine(head);
        var player = NormalPlayer.Begin(seed: 1);
        var dice = new Random(1);
        while (!player.IsDone && player.Day < lastDay)
        {
            var stage = XStaticMgr.instance.GetStageTable(player.Campaign.chapter, player.Campaign.stage)!;
            var battles = new StageBattle.Result[trials];
            // A battle uses up energy, items and soldiers, so SetOut is called anew for each one.
            // The trials get no Report, and their results are not given to the player.
            for (int i = 0; i < trials; i++) battles[i] = StageBattle.Fight(player.SetOut(), stage, dice);
            output.Write(Line(player, stage, battles));

            for (int tries = 1; ; tries++)
            {
                var battle = StageBattle.Fight(player.SetOut(), stage, dice, Report);
                player.Take(battle);
                // From the last day on, a lost battle ends the attempts too, so the number of
                // tries does not prove a win. Two losses and then a win print 3.
                if (!battle.IsWon && player.Day < lastDay) continue;
                output.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {tries,5}"));
                break;
            }
        }
    }

    static string Line(NormalPlayer player, SStageTable stage, StageBattle.Result[] battles)
    {
        var convoy = player.SetOut();
        var sections = Enumerable.Range(1, stage.section_num).Select(number => XStaticMgr.instance.GetSectionTable(stage.chapter, stage.stage, number)!).ToArray();
        // The constructor of LaneBattle needs a base car, so it has to be made before the enemy's
        // power is asked for.
        convoy.BaseCar = convoy.MakeBaseCar();
        float enemy = sections.Average(section => new LaneBattle(convoy, section, new Random(1)).EnemyPower);
        // A missing vehicle becomes a default tuple, whose null Id the filter drops.
        string troops = string.Join(' ', convoy.LineUp.Append(convoy.Vehicle ?? default).Where(unit => unit.Id != null).Select(unit => $"{unit.Id}:{unit.Lv}"));
        // A section is averaged only over the battles that reached it: if 45 of 60 came to the
        // second one, its time is the mean of those 45. Nobody there gives 0.
        var seconds = sections.Select((_, i) => battles.Where(battle => battle.Seconds.Length > i).Select(battle => battle.Seconds[i]).DefaultIfEmpty().Average());
        var won = battles.Where(battle => battle.IsWon);
        // The row ends without a line break, because Print adds the tries to it. The car's life is
        // averaged over won battles only, and the energy share divides summed seconds, so long
        // battles weigh more.
        return string.Create(CultureInfo.InvariantCulture, $"""
            {stage.chapter}-{stage.stage}  {player.Day,5}  {XDataMgr.instance.player!.money,6}  {troops,-34}{sections[^1].build_lv,5}  {convoy.Power,4:0}:{enemy,-4:0}  {(float)won.Count() / trials,4:0%}  {string.Join(' ', seconds.Select(value => $"{value,3:0}"))}  {won.Select(battle => battle.CarLeft).DefaultIfEmpty().Average(),8:0%}  {battles.Average(battle => battle.Fallen),6:0}  {battles.Sum(battle => battle.FullSeconds) / battles.Sum(battle => battle.Seconds.Sum()),11:0%}
            """);
    }

    /// <summary>Tasks count what happens in battle.</summary>
    static void Report(Fighter victim, Fighter killer)
    {
        if (victim.IsOurs) return;
        if (victim.IsSoldier)
            XGameTask.on_kill_bing(victim.Unit.id, killer.IsSoldier ? killer.Unit.id : "", killer.IsSoldier ? "" : killer.Unit.id, killer.Shot?.type ?? "", false);
        else XGameTask.on_kill_jianzhu(victim.Unit.id, false);
    }
}
