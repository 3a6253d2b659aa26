namespace Convoy.Previews;

/// <summary>The save of a late player who has tried everything and left a battle half-way, and damaged copies of it.</summary>
public sealed class DamagedSave
{
    static readonly DateTime next_start = new(2024, 3, 10, 9, 0, 0);
    static readonly string[] wrong_values =
        ["", "0", "-1", "1", "7", "99", "2147483647", "-2147483648", "9223372036854775807", "NaN", "1e30", "nobody"];

    /// <summary>One start in so many finds a battle for a region pending; the same share goes on to the territory map.</summary>
    const int territory_rarity = 3;

    readonly Dictionary<string, string> texts;
    readonly string territoryInBattle;
    readonly string playerId;

    /// <summary>Previews whose script broke off, because it counts on something that the damage took away.</summary>
    public List<string> Unfinished { get; } = [];

    /// <summary>Plays that player in a new world.</summary>
    public DamagedSave()
    {
        Device.Now = new DateTime(2024, 3, 10, 8, 0, 0);
        GameStart.Restart(1, saves: new MemoryPrefs());
        SamplePlayer.Late.Enter();
        TerritoryPreviews.BaseTraining();
        TerritoryPreviews.TerritoryArrivals();
        SampleBattle.Reload();
        var data = XDataMgr.instance;
        var troops = data.player_shangzhen_bing_s.Values.Select(troop => troop.sid).ToList();
        foreach (var (piece, troop) in data.equip!.equips.Values.Zip(troops.SelectMany(id => Enumerable.Repeat(id, 4))))
            XEquipController_zj.ShangZhenEquip(piece.id, troop, piece.GetPos());
        XPvpController.actionMatchEnmeys(isChange: true);
        XPvpController.actionShangZhen(0, troops[1]);
        XShopController.actoinFirstLoign();
        foreach (string family in new[] { XStaticTypeS.k_shop_gift_lie_sha, XStaticTypeS.k_shop_gift_danyao })
            XShopController.actionAddGift(XStaticMgr.instance.GetAllSPurchasesTypeTables(family)[0].id);
        SampleZombieRun.OpenLobby();
        SampleBattle.Reload();
        SampleBattle.Start();
        new AutoPlayer().Play(15);
        SampleBattle.SkipSection();
        XPlayerController.actionBigSave();
        playerId = XPlayer.id;
        texts = XSave.instance.GetKeyAndValueS()
            .Where(entry => !string.IsNullOrEmpty(entry.Value))
            .ToDictionary(entry => entry.Key, entry => entry.Value!);

        Device.Now = next_start;
        X4XController.actionDoPvePlayer("015", data.x4x!.Player!.marches[0].bings);
        X4XController.actionSaveFightData(data.playerChapter!.fightSaveData);
        X4XController.actionPassSection();
        territoryInBattle = RecordText.Write(data.x4x);
    }

    /// <summary>Starts the game from a damaged copy, opens a preview, presses around in it, and then fights.</summary>
    /// <exception cref="InvalidOperationException">The game broke; the message says how.</exception>
    public void LeadThrough(string preview, int seed)
    {
        var dice = new Random(seed);
        var hand = new RandomHand(seed);
        var saves = new MemoryPrefs();
        saves.Set(XGameConsts.k_pp_key_player_id, playerId);
        foreach (var (key, text) in texts) saves.Set($"{playerId}_{key}", dice.Next(3) == 0 ? text : Damage(text, dice));
        Device.Now = next_start.AddDays(dice.Next(3));

        Start(saves, seed, hand);
        ClearLobby();
        try { PreviewCatalog.Open(preview); }
        catch (Exception fault) when (!ComesFromGame(fault)) { Unfinished.Add($"{preview}: {fault.Message}"); }
        // Previews stage what no player can reach: a battle held for good, or the time stopped under a lesson or a pop-up.
        bool isFrozen = BattleController.Current.Alive() is { isOverIng: true } || Time.Scale == 0;
        for (int i = 0; i < 15; i++) hand.Act();
        while (!isFrozen && hand.IdleSeconds > 0) hand.Act();       // until it finds a target, or reports a dead end

        if (dice.Next(territory_rarity) == 0) VisitTerritory(saves, seed, hand, dice);
        if (dice.Next(territory_rarity) == 0)
        {
            Device.Now = next_start;
            saves.Set($"{playerId}_{XGameConsts.k_pp_key_4x}", Damage(territoryInBattle, dice));
        }
        Start(saves, seed, hand);
        if (XContinueGameUi.self != null) Hand.Tap("yes_btn");
        XPlayerController.actionQiyou(XShuZhi.k_qiyou_use, isSave: false, isForce: true);
        (hand.Favourites, hand.Avoids) = (["battle", "star_btn"], _ => false);
        hand.ActUntil(() => BattleController.Current.Alive() is { isOver: false }, 2000);
        new AutoPlayer(seed) { FrameSeconds = .1f }.Play(5);
        hand.Check();
    }

    void VisitTerritory(IPrefsStore saves, int seed, RandomHand hand, Random dice)
    {
        Start(saves, seed, hand);
        ClearLobby();
        (hand.Favourites, hand.Avoids) = (TerritoryErrand.Favourites, TerritoryErrand.Avoids);
        for (int i = 0; i < 40; i++)
        {
            TerritoryErrand.Help(dice);
            hand.Act();
        }
    }

    static void ClearLobby()
    {
        XContinueGameUi.self.Alive()?.Close();
        SamplePlayer.DismissPopUps();
        if (XMainUi.self == null) XMainGame.instance.ToMain(null, false, XMainUi.guanka);
        SamplePlayer.SkipSignIn();
        RandomHand.Wait(2);
    }

    void Start(IPrefsStore saves, int seed, RandomHand hand)
    {
        GameStart.Restart(seed, saves: saves);
        RandomHand.Wait(3);
        hand.Check();
        if (XSdkHelper.GetUserUniqueID() != playerId) throw hand.Fault("the game has not found the save");
        if (!XMainGame.instance.isEnter) throw hand.Fault("the game does not start");
    }

    static bool ComesFromGame(Exception fault) => new System.Diagnostics.StackTrace(fault).GetFrames()
        .Any(frame => frame.GetMethod()?.DeclaringType?.Assembly == typeof(XMain).Assembly);

    /// <summary>Cuts the text, garbles letters, or puts numbers out of range and unknown ids in place of its values.</summary>
    static string Damage(string text, Random dice)
    {
        const string letters = "|,019x-";
        int rarity = dice.Next(2) == 0 ? 7 : 1 + text.Count(letter => letter is '|' or ',') / 4;     // few faults leave a long record readable
        switch (dice.Next(6))
        {
            case 0: return text[..dice.Next(text.Length)];
            case 1: return string.Concat(text.Select(letter => dice.Next(text.Length) < 2 ? letters[dice.Next(letters.Length)] : letter));
            default:
                return string.Join('|', text.Split('|').Select(field => string.Join(',',
                    field.Split(',').Select(value => dice.Next(rarity) == 0 ? wrong_values[dice.Next(wrong_values.Length)] : value))));
        }
    }
}
