namespace Convoy.Bench;

/// <summary>
/// Lets the bot win the campaign and then come back once a day, and prints how his army grows and how far it gets in PvP and against
/// the zombies: <c>dotnet run -c Release --project bench Month [SEED] [DAYS]</c>.
/// </summary>
static class Month
{
    const int k_days = 30;

    static XDataMgr Data => XDataMgr.instance;

    public static int Print(string[] options)
    {
        int seed = options is [var first, ..] && int.TryParse(first, out int number) ? number : 1;
        int days = options is [_, var second] && int.TryParse(second, out int count) ? count : k_days;
        NewGame.Start(seed, tutorial: true);
        var player = new CampaignPlayer(seed);
        player.Play();
        Console.WriteLine("day  PvP won  points  zombie stage  talents  pieces worn, their quality  army (id:level)");
        for (int shown = 0; CampaignPlayer.HasWon; player.PlayAnotherDay())
        {
            var matches = player.Modes.Matches[shown..];
            shown += matches.Count;
            var lineUp = Data.player_shangzhen_bing_s.Values.Select(troop => troop.sid).ToList();
            var worn = Data.equip!.equips.Values.Where(piece => lineUp.Contains(piece.bing_id)).ToList();
            string equipment = worn.Count == 0 ? "none"
                : $"{worn.Count} of {worn.Average(piece => piece.GetQuality()):0.0}, level {worn.Average(piece => piece.lv):0.0}";
            int talents = lineUp.Sum(id => Enumerable.Range(1, 5).Count(index => XTalentTool.Get(id, index, isGood: true, 0).IsActive));
            Console.WriteLine($"{player.Day,3} {matches.Count(isWon => isWon),5}/{matches.Count,-2} {Data.pvp!.point,7} "
                + $"{player.Modes.ZombieStages.LastOrDefault(),13} {talents,8}  {equipment,-26}  {BattleReport.DescribeArmy()}");
            if (player.Day >= days) break;
        }
        return CampaignPlayer.HasWon && Log.Errors.Count == 0 ? 0 : 1;
    }
}
