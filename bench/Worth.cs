namespace Convoy.Bench;

/// <summary>
/// What each troop and item adds to a plain line-up: <c>dotnet run -c Release --project bench Worth [SEEDS] [ID ...]</c>,
/// where the seeds are a range such as 11..20. Sections give the seconds to the win, and a defeat counts as the whole clock. Zombies
/// give the seconds for which the base holds, PvP the percentage of matches won. Each mean is followed by its standard error.
/// A row such as "22+10+21" is a whole line-up. These rows measure the plain line-up's own troops.
/// </summary>
static class Worth
{
    const int k_item_stock = 9;
    const int k_mode_level = 10, k_opponents = 12;
    const float k_longest_run = 900;
    const string k_nothing = "none";

    static readonly string[] core = [XStaticIdS.k_obj_id_bu_man, XStaticIdS.k_obj_id_tuji_man, XStaticIdS.k_obj_id_juji_man];

    /// <summary>
    /// Riflemen and assault troopers do the same job, so each is added to a line-up that has neither. The last lacks the snipers.
    /// </summary>
    static readonly string[] lineUps = ["22+10", "22+10+21", "22+10+8", "21+8"];

    /// <summary>One of each kind of battlefield, with an army level at which the plain line-up has a hard time there.</summary>
    static readonly (string Name, int Chapter, int Stage, int Section, int Level)[] sections =
    [
        ("wall", 1, 3, 3, 3), ("bunkers", 2, 4, 3, 9), ("mines", 3, 1, 1, 7), ("mortar", 3, 3, 1, 6), ("shock", 4, 2, 1, 10),
        ("grenades", 4, 3, 1, 8), ("ambush", 5, 1, 1, 10), ("snipers", 5, 1, 3, 13),
    ];

    static XStaticMgr Tables => XStaticMgr.instance;
    static XDataMgr Data => XDataMgr.instance;

    public static int Print(string[] options)
    {
        int[] seeds = [1, 2, 3, 4];
        if (options is [var range, ..] && range.Split("..") is [var from, var to]
            && int.TryParse(from, out int first) && int.TryParse(to, out int last))
            (seeds, options) = ([.. Enumerable.Range(first, last - first + 1)], options[1..]);
        NewGame.Start(seed: 1);
        SamplePlayer.New.Enter();
        string[] items = [.. Tables.GetAllItemTable().Where(item => item.zaiju == 0).Select(item => item.id)];
        string[] all = [k_nothing, .. lineUps, .. Data.playerBingS!.playerbing_s.Except(core), .. items];

        Console.WriteLine($"added   {string.Concat(sections.Select(at => $"{at.Name,9}"))}{"zombies",9}{"PvP",9}");
        foreach (string id in options.Length > 0 ? all.Intersect(options) : all)
        {
            var cells = sections.Select(at => Cell(seeds, seed => Section(id, at.Chapter, at.Stage, at.Section, at.Level, seed))).ToList();
            bool isBanned = XShuZhi.k_corpse_fight_ban_bings.Contains(id) || XShuZhi.k_corpse_fight_ban_items.Contains(id);
            cells.Add(isBanned ? "-" : Cell(seeds, seed => Zombies(id, seed)));
            cells.Add(items.Contains(id) ? "-" : Cell(seeds, seed => Pvp(id, seed)));
            Console.WriteLine($"{id,-8}{string.Concat(cells.Select(cell => $"{cell,9}"))}");
        }
        return 0;
    }

    static string Cell(int[] seeds, Func<int, float> trial)
    {
        float[] results = [.. seeds.Select(trial)];
        float mean = results.Average(), variance = results.Sum(each => (each - mean) * (each - mean)) / Math.Max(1, results.Length - 1);
        return $"{mean:0} ±{MathF.Sqrt(variance / results.Length),-2:0}";
    }

    static float Section(string added, int chapter, int stage, int section, int level, int seed)
    {
        Enter(level, seed);
        foreach (var troop in Data.player_shangzhen_bing_s.Values.Skip(1).ToArray()) XBingController.actionXieXia(troop.sid);
        foreach (string id in Troops(added)) XBingController.actionShangZhen(id);
        foreach (string id in core.Except(Troops(added))) XBingController.actionXieXia(id);

        var row = Tables.GetSectionTable(chapter, stage, section)!;
        row.rouge_show_num = row.rouge_show_num_2 = row.event_kt_rouge_show_num = 0;    // lucky perks would outweigh the troop
        SampleBattle.Start(chapter, stage, section);
        var (battle, hud) = (XGame.instance!, XMainFightUi.instance!);
        PlayerWith(added, hud, seed).PlayUntil(() => battle.isOverOrIng || hud.game_timer <= 0);
        return XShuZhi.k_game_max_timer - (battle.baseBuild == null ? hud.game_timer : 0);
    }

    static float Zombies(string added, int seed)
    {
        Enter(k_mode_level, seed);
        SampleZombieRun.OpenLobby();
        var run = SampleZombieRun.Enter(() => Fill(ModeLineUp.Zombie, added));
        new AutoPlayer(seed).PlayUntil(() => !run.isOver);
        float seconds = 0;
        PlayerWith(added, run.Hud!, seed).PlayUntil(() => run.isOver || (seconds += Time.Delta) >= k_longest_run, 3 * k_longest_run);
        return seconds;
    }

    /// <summary>One match against each of the lowest opponents.</summary>
    static float Pvp(string added, int seed)
    {
        Enter(k_mode_level, seed);
        XMainUi.Close();
        Fill(ModeLineUp.Pvp, added);
        var opponents = Tables.GetSPvpEnemyTableS().OrderBy(row => row.point).Take(k_opponents);
        return 100f * opponents.Count(row => LadderArmy.Fight(row.id).isWin) / k_opponents;
    }

    /// <summary>The army has neither talents nor equipment.</summary>
    static void Enter(int armyLevel, int seed)
    {
        NewGame.Start(seed);
        (SamplePlayer.Max with { ArmyLevel = armyLevel, EquipmentSets = 0 }).Enter();
    }

    static string[] Troops(string added) =>
        lineUps.Contains(added) ? added.Split('+') : Data.GetBing(added) == null ? core : [.. core, added];

    static void Fill(ModeLineUp lineUp, string added)
    {
        string[] troops = Troops(added);
        foreach (int slot in lineUp.Troops().Keys.Where(slot => slot > 0).ToArray()) lineUp.Remove(slot);
        foreach (var (slot, id) in troops.Index()) lineUp.Put(slot, id);
        if (!lineUp.Troops().Values.SequenceEqual(troops)) throw new InvalidOperationException($"{added} was not lined up");
    }

    /// <summary>He leaves all items alone but the one under test, of which he gets enough to use it whenever it is ready.</summary>
    static AutoPlayer PlayerWith(string added, XFightBaseUi hud, int seed)
    {
        if (Data.GetItem(added) != null) hud.ActionAddItem(added, k_item_stock);
        return new AutoPlayer(seed) { FrameSeconds = CampaignPlayer.FrameSeconds, OnlyItem = added };
    }
}
