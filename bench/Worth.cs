namespace Convoy.Bench;

/// <summary>
/// What each troop and item adds to a plain line-up, as the mean seconds in which it wins sections of different kinds; a defeat
/// counts as the whole clock: <c>dotnet run -c Release --project bench Worth [SEEDS] [ID ...]</c>.
/// </summary>
static class Worth
{
    const int k_seeds = 3, k_item_stock = 3, k_level_lead = 2;
    const string k_nothing = "none";

    static readonly string[] core = [XStaticIdS.k_obj_id_bu_man, XStaticIdS.k_obj_id_tuji_man];

    static readonly (int Chapter, int Stage, int Section)[] sections = [(1, 3, 3), (2, 4, 3), (3, 1, 1), (3, 3, 1), (4, 3, 1), (5, 1, 1)];

    static XStaticMgr Tables => XStaticMgr.instance;

    public static int Print(string[] options)
    {
        int seeds = options is [var text, ..] && int.TryParse(text, out int count) ? count : k_seeds;
        NewGame.Start(seed: 1);
        SamplePlayer.New.Enter();
        string[] all = [k_nothing, .. XDataMgr.instance.playerBingS!.playerbing_s.Except(core),
            .. Tables.GetAllItemTable().Where(item => item.zaiju == 0).Select(item => item.id)];
        var levels = sections.ToDictionary(at => at, at => Tables.GetSectionTable(at.Chapter, at.Stage, at.Section)!.build_lv);

        Console.WriteLine($"added{string.Concat(sections.Select(at => $"  {at.Chapter}-{at.Stage}-{at.Section}"))}");
        foreach (string id in options.Length > 1 ? all.Intersect(options[1..]) : all)
        {
            var means = sections.Select(at => Enumerable.Range(1, seeds).Average(seed => Fight(id, at, levels[at], seed)));
            Console.WriteLine($"{id,-5}{string.Concat(means.Select(seconds => $"{seconds,7:0}"))}");
        }
        return 0;
    }

    /// <summary>The army has neither talents nor equipment; its lead in levels makes up for that.</summary>
    static float Fight(string added, (int Chapter, int Stage, int Section) at, int level, int seed)
    {
        NewGame.Start(seed);
        (SamplePlayer.Max with { ArmyLevel = level + k_level_lead, EquipmentSets = 0 }).Enter();
        var data = XDataMgr.instance;
        foreach (var troop in data.player_shangzhen_bing_s.Values.ToArray())
            if (!core.Contains(troop.sid)) XBingController.actionXieXia(troop.sid);
        if (data.GetBing(added) != null) XBingController.actionShangZhen(added);

        SampleBattle.Start(at.Chapter, at.Stage, at.Section);
        var (battle, hud) = (XGame.instance!, XMainFightUi.instance!);
        if (data.GetItem(added) != null) hud.ActionAddItem(added, k_item_stock);
        var player = new AutoPlayer(seed) { FrameSeconds = CampaignPlayer.FrameSeconds };
        player.PlayUntil(() => battle.isOverOrIng || hud.game_timer <= 0);
        return XShuZhi.k_game_max_timer - (battle.baseBuild == null ? hud.game_timer : 0);
    }
}
