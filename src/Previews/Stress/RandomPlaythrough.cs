namespace Convoy.Previews;

/// <summary>
/// The <see cref="RandomHand"/> plays the whole game, while the program is closed or killed, midnights pass, the clock is set
/// back and adverts fail. A new player has the tutorial. The same player and seed give the same run.
/// </summary>
public sealed class RandomPlaythrough(SamplePlayer player, int seed)
{
    /// <summary>Gestures in which the hand must come by the lobby again.</summary>
    const int longest_absence = 3000;

    /// <summary>Gestures away from the lobby, and seconds without a target, after which no restart may hide a dead end.</summary>
    const int suspect_absence = 150, suspect_idle_seconds = 5;

    const float advert_seconds = 16;

    /// <summary>The hand favours one of these ways for a while; chance alone would seldom come to their ends.</summary>
    static readonly string[][] errands =
    [
        [],
        ["battle", "star_btn", "no_btn", "close_btn"],
        ["barracks", "command", "playBtn", "matchBtn", "baktBtn"],
        ["barracks", "manoeuvres", "startBtn", "pickBtn", "matchBtn", "support_0", "support_1", "support_2", "okBtn"],
        ["army", "item_tog", "aehicle_tog", "bing_tog"],
        ["store"],
        TerritoryErrand.Favourites,
    ];

    /// <summary>Only those in the lobby count.</summary>
    const int gestures_per_errand = 50;

    const string last_unlocks =
        $"{XStaticTypeS.k_t_turnon},{XGameConsts.k_turn_on_zombie},0|{XStaticTypeS.k_t_turnon},{XGameConsts.k_turn_on_action_gift},0";

    readonly Random dice = new(seed);
    readonly RandomHand hand = new(seed);
    int absence;

    /// <summary>The names of the screens and battles that were open, and of the mishaps, with how often each came.</summary>
    public SortedDictionary<string, int> Seen { get; } = new(StringComparer.Ordinal);

    public int Taps => hand.Taps;

    bool HasTutorial => player == SamplePlayer.New;

    bool IsLate => player.Chapter >= SamplePlayer.Late.Chapter;

    bool IsOnTerritory => IsLate && hand.Favourites == TerritoryErrand.Favourites;

    /// <summary>The lobby, without a pop-up and without a lesson that refuses presses.</summary>
    static bool IsHome => XMainUi.self != null && !XUIManager.IsAnyPopUpOn() && XTouch.checkBanCb is null;

    /// <summary>Replaces the present world. After its taps the hand goes on until it is back in the lobby.</summary>
    /// <param name="isEnough">Ends the run before its taps are used up.</param>
    /// <exception cref="InvalidOperationException">The game broke; the message says how.</exception>
    public void Play(int taps, Func<bool>? isEnough = null)
    {
        Device.Now = new DateTime(2024, 3, 10, 8, 0, 0).AddHours(dice.Next(7 * 24));
        Device.Language = dice.Next(2) == 0 ? "en" : "zh";
        Start(new MemoryPrefs());
        if (!HasTutorial) player.Enter();
        if (IsLate)                                                 // the campaign opens these only at its very end, or never
        {
            XPlayerController.actionUnlockByUnlockString(last_unlocks, true);
            TerritoryPreviews.PrepareRecord();
        }

        HashSet<Component> open = [];
        for (int gestures = 0; absence > 0 || hand.Taps < taps && isEnough?.Invoke() != true;)
        {
            if (XMainUi.self != null && gestures++ % gestures_per_errand == 0) ChangeErrand(gestures / gestures_per_errand);
            Disturb();
            Help();
            if (IsOnTerritory) TerritoryErrand.Help(dice);
            hand.Act();
            var now = Scenes.Roots.SelectMany(root => root.Components).Where(part => PreviewCatalog.Screens.Contains(part.GetType())).ToHashSet();
            if (BattleController.Current.Alive() is { isOverOrIng: false } battle) now.Add(battle);
            foreach (var part in now.Except(open)) Count(part is XGame && X4XController.On4XPve ? "territory battle" : part.GetType().Name);
            open = now;
            absence = IsHome ? 0 : absence + 1;
            if (absence > longest_absence) throw hand.Fault($"no way back to the lobby in {longest_absence} gestures");
        }
    }

    void Start(IPrefsStore? saves)
    {
        GameStart.Restart(dice.Next(), HasTutorial, saves);
        DeviceServices.Ads = new UnreliableAds(dice.Next());
    }

    void ChangeErrand(int number)
    {
        hand.Favourites = errands[(seed + number) % errands.Length];
        bool fightsOn = hand.Favourites.Contains("star_btn") || hand.Favourites.Contains("playBtn");
        bool staysInCamp = !hand.Favourites.Contains("star_btn") && hand.Favourites.Count > 0;
        hand.Avoids = IsOnTerritory ? TerritoryErrand.Avoids
            : node => node.Name == "quit_btn" ? fightsOn : node.Name == "star_btn" && staysInCamp && XTouch.checkBanCb is null;
    }

    void Disturb()
    {
        switch (dice.Next(600))
        {
            case < 2 when absence > suspect_absence || hand.IdleSeconds > suspect_idle_seconds:
                break;
            case 0:
                Count("quit");
                QuitAndComeBack();
                break;
            case 1:
                Count("killed");
                Start(null);
                break;
            case < 6:
                Count("midnight");
                Device.Now = Device.Now.Date.AddDays(dice.Next(4) == 0 ? 8 : 1).AddSeconds(-dice.NextDouble());
                break;
            case < 8:
                Count("clock set back");
                Device.Now -= TimeSpan.FromMinutes(dice.Next(3000));
                break;
            case < 10:
                Count("minimised");
                Device.NotifyFocus(false);
                Device.NotifyPaused(true);
                Device.Now += TimeSpan.FromMinutes(dice.Next(600));
                Device.NotifyPaused(false);
                Device.NotifyFocus(true);
                break;
        }
    }

    /// <summary>Restarts up to two days later. The player must find what he left, and on a new day a full tank.</summary>
    void QuitAndComeBack()
    {
        var left = XMainGame.instance.isEnter ? PlayerProgress.Now() : null;
        int? refilledAt = XDataMgr.instance.player?.free_res_timestamp;
        Device.NotifyQuit();
        hand.Check();
        Device.Now += TimeSpan.FromMinutes(dice.Next(3000));
        Start(null);
        if (left is null) return;
        Hand.WaitUntil(() => XMainGame.instance.isEnter);
        if (XDataMgr.instance.player!.free_res_timestamp != refilledAt) left[PlayerBalances.Petrol] = XShuZhi.k_qiyou_default;
        if (PlayerProgress.Changes(left, PlayerProgress.Now()) is [_, ..] changes)
            throw hand.Fault("a restart changed " + string.Join(", ", changes));
    }

    /// <summary>Chance alone would hardly ever sit through an advert, copy a lesson's drag or see the end of a battle.</summary>
    void Help()
    {
        if (RandomHand.IsAdvertOn)
        {
            if (dice.Next(2) == 0) RandomHand.Wait(advert_seconds);
        }
        else if (BattleController.Current.Alive() is { isOverOrIng: false } battle && Time.Scale > 0 && dice.Next(12) == 0)
        {
            if (dice.Next(3) == 0 && !BattleController.IsOnPvp) EndFight(battle);
            else new AutoPlayer(dice.Next()) { FrameSeconds = .1f }.Play(4);
        }
    }

    void EndFight(BattleController battle)
    {
        if (battle == XGameZombie.instance) XGameZombie.instance!.baseBuild.Alive()?.SimDead();
        else if (XFightBaseUi.IsTutorial || dice.Next(4) > 0) XGame.instance!.baseBuild.Alive()?.SimDead();
        else XGame.instance!.baseCar.Alive()?.SimDead();
    }

    void Count(string what) => Seen[what] = Seen.GetValueOrDefault(what) + 1;
}
