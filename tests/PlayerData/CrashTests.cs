/*
 * Plays one action at a time in a running game whose saves go to a recording store, then restarts
 * the game from the writes made during that action and compares the player's progress. A test
 * enters with a sample player, prepares the screen, and passes only the action itself to
 * AssertWhole, so the preparation belongs to the state before. AssertWhole takes State() before,
 * during and after the action, then has StartFrom load the recorded writes in turn. Two tests go
 * without it and look only at the last write.
 */
using static Convoy.Game.XTaskStaticS;

namespace Convoy.Tests;

/// <summary>The process may end after any write: a game started from it has all of an action or none of it.</summary>
public sealed class CrashTests : IDisposable
{
    /// <summary>
    /// Game seconds that AssertWhole steps after the action; they must be long enough for a timed
    /// save to fall due, or its check on the number of writes fails.
    /// </summary>
    const float timed_save_seconds = 181;

    readonly RecordingPrefs disk = new();
    readonly TestGame game;

    public CrashTests() => game = TestGame.Enter(disk);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// These are read anew on every use, because StartFrom restarts the game in the middle of a
    /// test and a reference kept from before could belong to the earlier run.
    /// </summary>
    static XDataMgr Data => XDataMgr.instance;
    static XShop Shop => Data.shop!;
    static StoreUi Store => XStoreUi.instance!.ui;

    [Theory]
    [InlineData(4, 3, true)]                                        // opens the store and the barracks
    [InlineData(2, 4, true)]                                        // ends a chapter, and brings the next one's pack
    [InlineData(2, 4, false)]
    public void The_end_of_a_stage(int chapter, int stage, bool isWin)
    {
        SamplePlayer.At(chapter, stage).Enter();
        SampleBattle.Start(chapter, stage, XStaticMgr.instance.GetStageTable(chapter, stage)!.section_num);
        // The battle is already running when the state before is taken, so whatever starting it
        // changes is not counted as part of the action.
        AssertWhole(() =>
        {
            XBaseObject? fallen = isWin ? XGame.instance!.baseBuild : XGame.instance!.baseCar;
            fallen!.SimDead();
            // The action ends only once the result screen exists; returning earlier could take the
            // state after before the stage has paid.
            Hand.WaitUntil(() => XJieSuanNewUi.self != null);
        });
    }

    [Theory]
    [InlineData("cabinet")]
    [InlineData("money")]
    [InlineData("diamonds")]
    [InlineData("chapter pack")]
    [InlineData("gift pack")]
    [InlineData("limited-time gift")]
    [InlineData("event gift")]
    [InlineData("box for diamonds")]
    [InlineData("box for an advert")]
    public void A_take_in_the_store(string kind)
    {
        EnterRich();
        string payButton = Offer(kind);
        AssertWhole(() =>
        {
            Tap(payButton);
            // Only some kinds are paid for with an advert, so the running game is asked after the
            // tap instead of listing the kinds here.
            if (RandomHand.IsAdvertOn) WatchAdvert();
        });
    }

    [Fact]
    public void A_gift_code()
    {
        EnterRich();
        Tap("set_btn", "duihuanma_btn", "inputField");
        AssertWhole(() =>
        {
            game.Type("ROLLOUT\n");
            game.Run(3);
            Tap("get_award_ui/btns/back_btn");
        });
    }

    [Fact]
    public void A_sign_in()
    {
        EnterRich();
        Tap("signBtn");
        AssertWhole(() => Press(XQianDaoUi.self!.ui.qiandan));
    }

    [Fact]
    public void A_double_claim_of_two_tasks()
    {
        EnterRich();
        var tasks = XTaskManager.instance;
        // ToArray fixes the two ids before the loop, since finishing a task may change the
        // collection they come from.
        foreach (string id in tasks.get_randsome_tasks(tag_daily, false)!.Take(2).ToArray()) tasks.liji_fin_task_randsome(tag_daily, id);
        Tap("task_btn");
        AssertWhole(() =>
        {
            Press(Scenes.FindAll<TaskItemUi>()[0].dou_lingqu_btn);
            WatchAdvert();
        });
    }

    [Fact]
    public void The_earnings_of_the_patrol()
    {
        EnterRich();
        // Moving the start back by a day gives the patrol something to pay. State() holds this
        // timestamp too, so earnings paid without the restart of the patrol, or the reverse, show
        // up as half an action.
        Data.patrol!.start_timestamp = XTime.TimeStamp - XTime.one_day;
        Tap("xunluo_btn");
        AssertWhole(() => Tap("lingqu_btn"));
    }

    [Fact]
    public void An_upgrade_whose_money_comes_from_an_advert()
    {
        EnterRich();
        (Data.GetBing("21")!.suipian, Data.player!.money) = (999, 1);
        // With 999 suipian but only 1 money, money is what the upgrade lacks, which is what brings
        // up the advert button tapped below.
        ArmyActions.AskLvUp(XComLvUpUi.k_bing, "21");
        game.Run(.5f);
        AssertWhole(() =>
        {
            Tap("ad_btn");
            WatchAdvert();
        });
    }

    [Fact]
    public void The_end_of_a_PvP_match()
    {
        EnterRich();
        SampleMatch.Start("p1");
        AssertWhole(() =>
        {
            game.Run(3);
            // ToList lets the loop go on while destroyed soldiers leave the match, and Alive()
            // skips those that are already gone.
            foreach (var soldier in SampleMatch.Match.badManS.ToList()) soldier.Alive()?.SimDestroy();
            SampleMatch.WaitForResult();
        });
    }

    [Fact]
    public void The_end_of_a_zombie_run()
    {
        EnterRich();
        SampleZombieRun.Start(bestStage: 20);
        AssertWhole(SampleZombieRun.Lose);
    }

    [Fact]
    public void The_end_of_a_zombie_week()
    {
        EnterRich();
        (Data.corpse!.best_stage, Data.corpse.saiji_enter_fight) = (51, 1);
        SampleZombieRun.OpenLobby();
        AssertWhole(() =>
        {
            // The season is ended inside the action, so the state before still belongs to the old
            // season; the second that follows gives the open lobby time to notice.
            Data.corpse.season_end_dt = XTime.TimeStamp;
            game.Run(1);
        });
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_battle_for_a_region_is_over_once_it_has_paid(bool isWin)
    {
        EnterRich();
        TerritoryVisit.Begin();
        XGame.instance!.x4x.DoEnterPve("016", new() { ["8"] = 10 });
        new AutoPlayer().PlayUntil(() => XMainFightUi.instance != null && !XGame.instance!.isOver, 60);
        // Taken once the battle is under way, so the later comparison sees the battle's pay and
        // not what entering it cost.
        long money = Data.player!.money;
        XBaseObject? fallen = isWin ? XGame.instance.baseBuild : XGame.instance.baseCar;
        fallen!.SimDead();
        Hand.WaitUntil(() => XJieSuanNewUi.self != null);

        // The last write by the time the result shows must hold both the pay and the end of the
        // battle. Otherwise a restart would find the battle still open with its money already
        // given. The region is owned only after a win.
        StartFrom(disk.Writes[^1]);
        Assert.True(Data.player!.money > money);
        Assert.Equal((false, isWin), (X4XController.On4XPve, Data.x4x!.Player!.regions.Contains("016")));
    }

    /// <summary>The top-up is spent before its advert, however that ends.</summary>
    [Fact]
    public void What_an_advert_brings_is_written_as_promptly_as_what_it_cost()
    {
        EnterRich();
        var (diamonds, topUps) = (Data.player!.diamond, Data.player.add_diamond_num);
        XGetZiChanUi.Open(XGetZiChanUi.type_zhudong, "", XGetZiChanUi.zichan_zuanshi, 20, 0, 0, 0, null, null);
        game.Run(.5f);
        Tap("get_ziyuan");
        WatchAdvert();

        // No time is run after the advert closes, so the 20 diamonds and the spent top-up must
        // already be in the last write.
        StartFrom(disk.Writes[^1]);
        Assert.Equal((diamonds + 20, topUps - 1), (Data.player!.diamond, Data.player.add_diamond_num));
    }

    /// <summary>
    /// Starts a game from each write that comes during the action, and from the timed save after it. A timed save may come after any
    /// frame, so no frame may end halfway either.
    /// </summary>
    void AssertWhole(Action action)
    {
        // Saving first puts earlier changes on disk, and clearing then drops that write, so the
        // writes left in the list come from the action or the timed save after it.
        XPlayerController.actionBigSave();
        disk.Writes.Clear();
        List<Dictionary<string, long>> frames = [State()];
        var watch = XInstance.getInstance(true)!.StartRoutine(AfterEachFrame(() => frames.Add(State())));
        action();
        watch.Stop();
        var (before, after) = (frames[0], State());
        // An action that changed nothing would pass the all-or-nothing check without proving
        // anything.
        Assert.NotEmpty(PlayerProgress.Changes(before, after));
        Assert.All(frames, AssertAllOrNothing);

        int writes = disk.Writes.Count;
        World.Step(0, timed_save_seconds);
        Assert.True(disk.Writes.Count > writes, "no timed save came");
        foreach (var write in disk.Writes)
        {
            StartFrom(write);
            AssertAllOrNothing(State());
        }
        // The game now runs from the last write, made no earlier than the timed save. It must hold
        // the whole action, while earlier writes may also hold none of it.
        Assert.Empty(PlayerProgress.Changes(State(), after));

        // A state passes if it equals the one before or the one after. If an action takes 10
        // diamonds and gives an article, a state with the diamonds gone and no article differs
        // from both, so both lists have entries and the message names what is there and what is
        // lacking.
        void AssertAllOrNothing(Dictionary<string, long> state)
        {
            var (done, missing) = (PlayerProgress.Changes(before, state), PlayerProgress.Changes(state, after));
            Assert.True(done is [] || missing is [], $"has: {string.Join(", ", done)}\nbut lacks: {string.Join(", ", missing)}");
        }
    }

    /// <summary>
    /// Runs until AssertWhole stops it. The look is handed to World.BetweenFrames so that it sees
    /// finished frames and not one that is halfway through its updates.
    /// </summary>
    static IEnumerator<Wait> AfterEachFrame(Action look)
    {
        while (true)
        {
            yield return Wait.NextFrame;
            World.BetweenFrames(look);
        }
    }

    /// <summary>The lasting progress, and the marks that only hold for the day.</summary>
    static Dictionary<string, long> State() => new(PlayerProgress.Now())
    {
        ["cabinet articles taken"] = Shop.cabinets.Values.Sum(slot => slot.state),
        ["first purchases"] = Shop.duihuan_money.Values.Sum() + Shop.rmb_diamond.Values.Sum(),
        ["gift packs left"] = Shop.shopGifts.Values.Sum(gift => gift.num),
        ["box adverts left"] = Shop.bing_box_ad_count,
        ["money top-ups left"] = Data.player!.bq_money_num,
        ["start of the patrol"] = Data.patrol!.start_timestamp,
        ["tasks claimed"] = XTaskManager.instance.get_randsome_states(tag_daily)!.Values.Count(state => state == TASKSTATE.GETTED),
    };

    void StartFrom(IPrefsStore write)
    {
        // Errors are checked before the restart, so that those of the run being left are not lost.
        Assert.Empty(game.Errors);
        GameStart.Restart(1, saves: write);
        Hand.WaitUntil(() => XMainGame.instance.isEnter);
    }

    static void EnterRich()
    {
        SamplePlayer.Late.Enter();
        (Data.player!.money, Data.player.diamond, Shop.bing_box_key) = (50_000, 1000, 0);
    }

    /// <summary>Opens the dialog that confirms a take, and returns the name of its button.</summary>
    string Offer(string kind)
    {
        // Leaves the gift added below as the only one on offer, so that buyBtn can mean no other.
        Shop.shopGifts.Clear();
        switch (kind)
        {
            case "limited-time gift":
                XShopController.actionAddGift("gift_hunt");
                game.Run(1);
                Tap("buyBtn");
                return "rmpBtn";
            case "gift pack":
                XShopController.actionAddGift("gift_hunt");
                // With the popup queue emptied the gift does not open by itself, and the take goes
                // through the store's tab instead.
                Shop.shop_popup_gifts.Clear();
                Tap("tabs/store", "limitedBtn", "buyBtn");
                return "rmpBtn";
            case "event gift":
                XPlayerActionGiftController.actionLogin();
                XPlayerActionGiftController.actionOpenHuLian();
                Data.playerActionGift!.gift_index = 4;
                XActionGiftUi.Open(null);
                game.Run(.5f);
                Tap("itemGo_1/item");
                return "pay/moneyBtn";
        }
        Tap("tabs/store");
        // The first value is the button on the shelf, the second the name of the pay button in the
        // dialog it opens. The last arm serves the box for an advert, and would also take a
        // misspelt kind.
        var (goods, payButton) = kind switch
        {
            "cabinet" => (Store.cabinetsTrans.Children[2].Need<StoreCabinetItemUi>().btn, "pay/moneyBtn"),
            "money" => (Store.moneyTrans.Children[1].Need<StoreMoneyItemUi>().btn, "pay/diamondBtn"),
            "diamonds" => (Store.diamondTrans.Children[2].Need<StoreDiamondItemUi>().btn, "rmpBtn"),
            "chapter pack" => (Store.chapterBtn, "rmpBtn"),
            "box for diamonds" => (Store.suipianGo.Need<StoreBoxUi>().diamondBtn, "pay/diamondBtn"),
            _ => (Store.suipianGo.Need<StoreBoxUi>().adBtn, "pay/adBtn"),
        };
        Press(goods);
        return payButton;
    }

    void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            // The half second after a tap lets the next screen open before the next name is looked
            // up in it.
            game.Tap(name);
            game.Run(.5f);
        }
    }

    /// <summary>
    /// For buttons held by reference instead of by name. It scrolls first because goods may lie
    /// outside the visible part of a list, and a tap that does not land fails the test here.
    /// </summary>
    void Press(Button button)
    {
        Hand.ScrollTo(button.Node);
        Assert.True(Hand.TryTap(button));
        game.Run(.5f);
    }

    void WatchAdvert()
    {
        game.Run(20);
        Tap("closeBtn");
    }
}
