namespace Convoy.Previews;

/// <summary>
/// Plays a started game from the first lesson to the end of the campaign, with the pointer alone. He reads the records only for
/// what the screens show as well, and changes nothing but the clock, when he sleeps. He watches no adverts.
/// </summary>
public sealed class CampaignPlayer(int seed, PlayStyle style = PlayStyle.Sensible)
{
    /// <summary>Battles run at half the window's frame rate, which halves the time that a campaign takes.</summary>
    public const float FrameSeconds = 1f / 30;

    const int waking_hour = 9;
    const float longest_battle = 1000;

    readonly DateTime firstDay = Device.Now.Date;
    readonly LobbyHand lobby = new();
    readonly AutoPlayer fighter = new(seed) { FrameSeconds = FrameSeconds };
    readonly AutoPlayer onlooker = new(seed) { FrameSeconds = FrameSeconds, SendsTroops = false, UsesItems = false };

    /// <summary>He gives up after so many defeats in one stage.</summary>
    public int Patience { get; init; } = 6;

    /// <summary>He stops when this chapter is won.</summary>
    public int LastChapter { get; init; } = int.MaxValue;

    public List<BattleReport> Battles { get; } = [];
    public ModeVisits Modes => field ??= new(lobby, fighter);

    public int Day => (Device.Now.Date - firstDay).Days + 1;

    public static bool HasWon => XChapterController.acitonIsFinalFinal().isFinal;

    static XDataMgr Data => XDataMgr.instance;
    static bool LacksPetrol => Data.player_shangzhen_zaiju_s.Count > 0 && Data.player!.qiyou < XShuZhi.k_qiyou_use;

    public bool HasGivenUp => Battles.Count >= Patience && Battles.TakeLast(Patience).All(battle => !battle.IsWon);

    /// <summary>Plays until the campaign is won or he gives up.</summary>
    /// <param name="afterBattle">Called in the lobby after each battle.</param>
    /// <exception cref="InvalidOperationException">He met a dead end.</exception>
    public void Play(Action<BattleReport>? afterBattle = null)
    {
        Hand.WaitUntil(() => XMainGame.instance.isEnter);
        var battles = new LoopLimit(XStaticMgr.instance.stageTable!.Rows.Count * Patience, "the campaign is not over");
        for (; !HasWon && !HasGivenUp && Data.playerChapter!.chapter <= LastChapter; battles.Count())
        {
            lobby.Settle();
            if (!LobbyHand.IsInBattle) SetOut();
            Battles.Add(Fight());
            afterBattle?.Invoke(Battles[^1]);
        }
        if (!HasWon) return;
        lobby.Settle();
        Modes.Play();
    }

    /// <summary>A day after the campaign: he upgrades, repeats the last stage while petrol lasts, and plays both modes.</summary>
    public void PlayAnotherDay()
    {
        var battles = new LoopLimit(100, "petrol has not run out");
        for (Sleep(); !LacksPetrol; Prepare())
        {
            battles.Count();
            lobby.Tap(XMainStartUi.self!.ui.star_btn);
            Fight();
            lobby.Settle();
        }
        Modes.Play();
    }

    void SetOut()
    {
        Prepare();
        for (var nights = new LoopLimit(7, "petrol has not come back"); LacksPetrol; nights.Count())
        {
            Modes.Play();
            Sleep();
        }
        lobby.Tap(XMainStartUi.self!.ui.star_btn);
    }

    void Sleep()
    {
        Device.Now = Device.Now.Date.AddDays(1).AddHours(waking_hour);
        lobby.Settle();
        Prepare();
    }

    void Prepare()
    {
        lobby.BeginVisit();
        new LobbyRoutine(lobby).Run();
        var army = new ArmyRoutine(lobby);
        army.Recruit();
        army.LineUp();
        if (style != PlayStyle.NeverUpgrades) army.Upgrade();
        lobby.OpenTab(XMainUi.guanka);
    }

    BattleReport Fight()
    {
        var report = new BattleReport(Day);
        var hand = style == PlayStyle.DeploysNothing && Battles.Count > 0 ? onlooker : fighter;
        for (double end = Time.RealNow + longest_battle; XJieSuanNewUi.self == null;)
        {
            if (Time.RealNow > end) throw new InvalidOperationException($"the battle {report.Chapter}-{report.Stage} does not end");
            if (lobby.FollowLesson()) continue;
            hand.PlayUntil(() =>
            {
                report.Watch();
                return XJieSuanNewUi.self != null || TutorialBot.IsLessonShown;
            }, longest_battle);
        }
        report.IsWon = HasWon || (Data.playerChapter!.chapter, Data.playerChapter.stage) != (report.Chapter, report.Stage);
        SampleBattle.LeaveResult();
        return report;
    }
}
