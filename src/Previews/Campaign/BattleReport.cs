namespace Convoy.Previews;

/// <summary>One try at a stage, as its player saw it.</summary>
public sealed class BattleReport
{
    readonly List<float> seconds = [];
    readonly HashSet<PersonUnit> soldiers = new(ReferenceEqualityComparer.Instance);

    public BattleReport(int day)
    {
        var data = XDataMgr.instance;
        (Day, Chapter, Stage) = (day, data.playerChapter!.chapter, data.playerChapter.stage);
        Army = DescribeArmy();
    }

    public int Day { get; }
    public int Chapter { get; }
    public int Stage { get; }

    /// <summary>The line-up and its vehicle, each as id:level.</summary>
    public string Army { get; }

    public bool IsWon { get; set; }

    /// <summary>How long each section ran that was begun.</summary>
    public IReadOnlyList<float> Seconds => seconds;

    /// <summary>The base car's share of its hit points at the end.</summary>
    public float CarLeft { get; private set; } = 1;

    /// <summary>The same for the vehicle that drives ahead of it; 0 without one.</summary>
    public float VehicleLeft { get; private set; }

    /// <summary>How many of his soldiers fell.</summary>
    public int Fallen { get; private set; }

    public bool RanOutOfTime => !IsWon && seconds[^1] >= XShuZhi.k_game_max_timer - 1;

    /// <summary>The line-up and its vehicle as they are now, each as id:level.</summary>
    public static string DescribeArmy()
    {
        var data = XDataMgr.instance;
        var troops = data.player_shangzhen_bing_s.Values.Select(troop => $"{troop.sid}:{troop.lv}");
        return string.Join(' ', troops.Concat(data.player_shangzhen_zaiju_s.Values.Select(vehicle => $"{vehicle.sid}:{vehicle.lv}")));
    }

    /// <summary>Reads the clock, the car and the losses. Call it in every frame of the battle.</summary>
    public void Watch()
    {
        if (XGame.instance.Alive() is not { isOver: false } battle || battle.Hud.Alive() is not { } hud) return;
        int section = XDataMgr.instance.playerChapter!.section;
        while (seconds.Count < section) seconds.Add(0);
        seconds[section - 1] = XShuZhi.k_game_max_timer - hud.game_timer;
        (CarLeft, VehicleLeft) = (ShareLeft(battle.baseCar), ShareLeft(battle.secondCar));
        foreach (var soldier in battle.goodManS) soldiers.Add(soldier);
        Fallen = soldiers.Count - battle.goodManS.Count;
    }

    static float ShareLeft(XCarObject? car) => car != null && car.totalHp > 0 ? Math.Clamp((float)car.Hp / car.totalHp, 0, 1) : 0;
}
