namespace Convoy.Bench;

/// <summary>
/// How often three typical armies beat each opponent of the PvP ladder, in real matches:
/// <c>dotnet run -c Release --project bench Ladder [MATCHES]</c>. Run it after a change to troops, perks or opponents.
/// </summary>
static class Ladder
{
    const int k_matches = 10;

    public static int Print(string[] options)
    {
        int matches = options is [var text] && int.TryParse(text, out int count) ? count : k_matches;
        foreach (var army in new[] { LadderArmy.Opening, LadderArmy.Week, LadderArmy.Month })
        {
            NewGame.Start(seed: 1);
            army.Enter();
            Console.WriteLine($"{army.Name,-8} points  won  seconds  longest  troops");
            foreach (var opponent in XStaticMgr.instance.GetSPvpEnemyTableS().OrderBy(row => row.point))
            {
                var results = Enumerable.Range(0, matches).Select(_ => LadderArmy.Fight(opponent.id)).ToList();
                Console.WriteLine($"{opponent.id,-8} {opponent.point,6} {100 * results.Count(result => result.isWin) / matches,3}% "
                    + $"{results.Average(result => result.seconds),8:0} {results.Max(result => result.seconds),8:0}  {opponent.bings}");
            }
        }
        return 0;
    }
}
