/*
 * Plays stages of the campaign and of the region map and checks what must survive each change of
 * state: progress, money, the convoy, time scale and leftovers of the old section. A test enters a
 * sample player, starts the battle, and then either lets AutoPlayer fight or decides the section
 * directly by destroying a building or car. Expected money is computed from the static tables by
 * the helpers below, so a change of the rewards there does not break the tests. Progress is read
 * through static instances, which Reopen replaces together with the game.
 */
using System.Numerics;

namespace Convoy.Tests;

/// <summary>The road of a stage, from the start button to the result screen and back to the lobby.</summary>
public sealed class CampaignFlowTests : CampaignTest
{
    static XPlayerChapter Campaign => XDataMgr.instance.playerChapter!;
    static XStaticMgr Tables => XStaticMgr.instance;
    static long Money => XDataMgr.instance.player!.money;

    /// <summary>
    /// Rewards of other types, such as experience or fragments, are left out of the sum.
    /// </summary>
    static long MoneyIn(string rewards) => Reward.ParseAll(rewards).Where(reward => reward.Type == "金钱").Sum(reward => reward.Count);

    /// <summary>
    /// Sections count from 1, so won = 1 takes only the first section's reward and won = 0 gives 0.
    /// </summary>
    static long SectionMoney(int chapter, int stage, int won) =>
        Enumerable.Range(1, won).Sum(section => MoneyIn(XStaticMgr.instance.GetSectionTable(chapter, stage, section)!.reward));

    /// <summary>
    /// The stage's own reward is added whatever won is, so the sum for a lost stage contains it
    /// too: StageMoney(3, 2, 1) is the stage reward plus that of section 1.
    /// </summary>
    static long StageMoney(int chapter, int stage, int won) =>
        MoneyIn(XStaticMgr.instance.GetStageTable(chapter, stage)!.reward) + SectionMoney(chapter, stage, won);

    static void Start(int chapter, int stage)
    {
        SamplePlayer.At(chapter, stage).Enter();
        SampleBattle.Start();
    }

    /// <summary>
    /// Quitting comes first so that the game can write its state into saves, which the new game
    /// then reads. The errors are checked before game is reassigned, because afterwards the field
    /// shows only those of the new one.
    /// </summary>
    void Reopen()
    {
        Device.NotifyQuit();
        Assert.Empty(game.Errors);
        game = TestGame.Enter(saves);
        game.Run(1);
    }

    [Fact]
    public void A_new_player_wins_his_first_stage_through_the_HUD_and_comes_back_to_the_lobby()
    {
        Hand.Wait(1);
        SampleBattle.Start();
        var first = Battle;
        Assert.Equal(1, Campaign.stage_attacking);
        game.Run(.5f);
        Assert.Empty(Scenes.FindAll<XFightModelObj>());
        // Read after the start of the battle, so the difference at the end is what the stage has
        // paid.
        long money = Money;
        new AutoPlayer().PlayStage();

        Assert.Equal((1, 2, 1, 0), (Campaign.chapter, Campaign.stage, Campaign.section, Campaign.stage_attacking));
        Assert.Equal(money + StageMoney(1, 1, XStaticMgr.instance.GetStageTable(1, 1)!.section_num), Money);
        Assert.NotNull(XDataMgr.instance.GetBing("8"));
        SampleBattle.LeaveResult();
        // The local first is not assigned again, so it can equal null only because a destroyed
        // game object compares equal to null. Battle is by now the new instance in the lobby.
        Assert.True(first == null && Battle.isOver && XMainFightUi.instance == null && XMainUi.self != null);
    }

    [Fact]
    public void The_convoy_is_carried_into_the_next_section_and_the_old_one_goes()
    {
        Start(3, 2);
        new AutoPlayer { UsesItems = false }.Play(12);
        // A copy, because the battle's own list will hold the buildings of the next section when
        // these are checked.
        var old = Battle.buildS.ToList();
        Battle.baseBuild!.SimDead();
        game.Run(2);
        // The end has two phases: first isOverIng, with time slowed to .9 and touch banned, then
        // isOver. Both effects must be undone when the next section runs.
        Assert.True(Battle.isOverIng && Time.Scale == .9f && XTouch.GetIsBan(null));
        new AutoPlayer().PlayUntil(() => Battle.isOver);
        var men = Battle.goodManS.ToList();
        Assert.NotEmpty(men);
        new AutoPlayer().PlayUntil(() => !Battle.isOver);

        Assert.Equal((2, 1f), (Campaign.section, Time.Scale));
        // The clock starts again at 180, and at most one second of it may have passed when the
        // section opens.
        Assert.InRange(Hud.game_timer, 179, 180);
        // The same soldiers in the same order must be there, not new ones of the same kind.
        Assert.Equal(men, Battle.goodManS);
        Assert.All(men, man => Assert.InRange(man.Node.Position.Z, 43, 53));
        Assert.True(Vector3.Distance(Battle.baseCar!.Node.Position, Battle.mn.beginTrans.Position) < .1f);
        Assert.All(old, build => Assert.True(build == null));
        // The containers change roles: the new section now lies at the origin, and the container
        // for the one after it is empty.
        Assert.Equal((Vector3.Zero, 0), (Battle.cur_container.Position, Battle.next_container.ChildCount));
        // A free cell listed twice would make the two counts differ.
        Assert.Equal(Battle.emptyPosS.Count, Battle.emptyPosS.Distinct().Count());

        game.Run(4);
        Assert.True(Battle.baseCar.Node.Position.Z > 49, "the car does not drive on");
        // 54 lies beyond the 43 to 53 in which the soldiers were set down, so somebody must have
        // walked. The null check passes over those who fell meanwhile.
        Assert.Contains(men, man => man != null && man.Node.Position.Z > 54);
        Battle.baseBuild!.SimDead();
        game.Run(1.5f);
        Assert.True(XCameraShake.IsCameraVisible(Camera.Main, Node.FindActive("cur_container")!.Find("main_base")));
        Assert.Equal(104, Battle.mn.cameraControl.GetPos().Z, 1.5f);
    }

    [Fact]
    public void No_paratrooper_leaves_his_harness_while_that_goes_with_the_old_section()
    {
        Start(3, 2);
        Battle.baseBuild!.SimDead();
        Hand.WaitUntil(() => Battle.isOver);
        var old = Battle.cur_container;
        // Thirty paratroopers hang in their harness when the section is already won, so the change
        // of section meets them in the air.
        var rigs = Enumerable.Range(0, 30).Select(_ => XKongJiangObject.Create(true, "8", 1, 12, 80, 0)!).ToList();
        new AutoPlayer().PlayUntil(() => Battle.cur_container != old, 30);
        // The delays run from 15/120 = .125 s before the camera move ends to 14/120 = .117 s after
        // it, in steps of 1/120 s. Thus some men leave before the old section goes, and the others
        // are still in the harness.
        for (int i = 0; i < rigs.Count; i++)                        // one of them in the frame in which the old section is removed
            rigs[i].Later(rigs[i].LeaveSan, XGameConsts.k_next_section_cam_dt + (i - 15) / 120f);
        Hand.WaitUntil(() => !Battle.isOver);
        Assert.All(Battle.goodManS, man => Assert.InRange(man.Node.Position.Z, 43, 53));
    }

    [Fact]
    public void Smoke_stays_behind_in_its_section()
    {
        Start(6, 1);
        XItemYanwudan.Create(new Vector3(12, 0, 80), "i3");
        game.Run(.7f);
        // Both are looked up while the smoke is there. Afterwards area must still be usable but
        // switched off, whereas cloud must be destroyed.
        var (area, cloud) = (Scenes.Find<XYanWuDanZiDan>()!, Node.FindActive("smoke_cloud"));
        Assert.True(area.IsOn && cloud != null);
        SampleBattle.SkipSection();
        Assert.True(!area.IsOn && cloud == null);
    }

    [Fact]
    public void No_puff_of_the_old_section_shows_in_the_new_one()
    {
        Start(3, 2);
        Battle.baseCar!.SimDecHp(Battle.baseCar.hp * 2 / 3);        // it trails smoke
        Battle.baseBuild!.SimDead();
        Hand.WaitUntil(() => Battle.isOver);
        var old = Battle.cur_container;
        new AutoPlayer().PlayUntil(() => Battle.cur_container != old, 30);
        var blast = XTools.ClonePoolEff(XGameConsts.k_liudan_atk_effect)!;      // as of a grenade that was still in the air
        game.Run(.3f);
        // Proves that the car really trails smoke; without this the last check could pass with no
        // puffs at all.
        Assert.Contains(Particles.Shown.ToArray(), emitter => emitter.Node.Root == Battle.baseCar.Node.Root && emitter.Pieces.Length > 0);

        // The old container leaves z = 0 when the sections are moved, so from here on an old puff
        // would hang in the wrong place.
        Hand.WaitUntil(() => old.Position.Z != 0);
        Assert.False(blast.Active);
        // Emitters marked Local are left out. For the others an age up to .1 is allowed, as new
        // smoke may appear after the move.
        var puffs = Particles.Shown.ToArray().Where(emitter => !emitter.Local).SelectMany(emitter => emitter.Pieces.ToArray());
        Assert.DoesNotContain(puffs, puff => puff.Age > .1f);
    }

    [Fact]
    public void A_destroyed_vehicle_leaves_a_wreck_that_stays_behind_in_its_section()
    {
        Start(6, 1);
        // The wreck is fetched while the car exists, because it has to outlast the car and can't
        // be reached through it later.
        var (car, wreck) = (Battle.secondCar!, Battle.secondCar!.mn.wreck!);
        Assert.False(wreck.Active);
        var place = car.Node.Position;
        car.SimDead();
        game.Run(4);
        Assert.True(car == null && wreck.Active && Vector3.Distance(place, wreck.Position) < .01f);
        SampleBattle.SkipSection();
        Assert.True(wreck == null);
    }

    [Theory]
    [InlineData("car")]
    [InlineData("both")]
    [InlineData("time")]
    [InlineData("car and time")]
    public void A_lost_section_pays_the_ones_before_it_and_starts_the_stage_again(string fallen)
    {
        Start(3, 2);
        SampleBattle.SkipSection();
        long money = Money;
        // In "both" the car falls before the building but in the same frame, and the section must
        // still count as lost.
        if (fallen != "time") Battle.baseCar!.SimDead();
        if (fallen == "both") Battle.baseBuild!.SimDead();
        if (fallen.Contains("time")) Hud.game_timer = 0;
        XUpdate.GameSpeed(.5f);                                     // as during the drag of an item
        game.Run(.1f);
        // Running out of time alone shows the result within .1 s. As soon as the car has fallen,
        // with or without the time, the screen must not be there yet.
        Assert.Equal(fallen == "time", XJieSuanNewUi.self != null);
        game.Run(4);

        // Two causes at once must still give one result screen and, below, one lost attempt.
        Assert.Single(Scenes.FindAll<XJieSuanNewUi>());
        Assert.Equal((2, 1, 0, 1), (Campaign.stage, Campaign.section, Campaign.stage_attacking, Campaign.cur_stage_lose_count));
        // One section was won before the loss, hence the 1. The time scale must be back at 1
        // although it was set to .5 above.
        Assert.Equal((money + StageMoney(3, 2, 1), 1f), (Money, Time.Scale));
        SampleBattle.LeaveResult();
        SampleBattle.Start();
        Assert.Equal(180, Hud.game_timer, 1f);
    }

    [Fact]
    public void The_last_stage_of_a_chapter_leads_into_the_next_and_an_advert_doubles_only_the_sections_money()
    {
        Start(1, 3);
        long money = Money;
        int sections = XStaticMgr.instance.GetStageTable(1, 3)!.section_num;
        for (int i = 0; i < sections; i++) SampleBattle.SkipSection();
        Assert.Equal((2, 1), (Campaign.chapter, Campaign.stage));
        Assert.Equal(money + StageMoney(1, 3, sections), Money);
        game.Run(5);
        // Taken after the stage has paid and before the advert, so any change seen later comes
        // from the advert.
        var others = OtherRewards();
        game.Tap("ad_award_btn");
        game.Run(35);
        game.Tap("closeBtn");
        game.Run(1);
        // If the stage pays 100 and its sections 30 in all, the player has 130 more after the win
        // and 160 after the advert, not 260.
        Assert.Equal(money + StageMoney(1, 3, sections) + SectionMoney(1, 3, sections), Money);
        Assert.Equal(others, OtherRewards());

        static (long Experience, int Fragments) OtherRewards() => (XDataMgr.instance.player!.exp, XDataMgr.instance.GetBing("21")!.suipian);
    }

    [Fact]
    public void A_section_that_is_decided_as_the_player_pauses_ends_after_the_pause()
    {
        Start(1, 2);
        game.Tap("back_btn");
        // The building falls while the pause screen is open, and the win must not get lost: after
        // closing, section 2 has to be reached.
        Battle.baseBuild!.SimDead();
        game.Run(1);
        game.Tap(XPauseGameUi.self!.ui.close_btn.Node.Name);
        game.Run(5);
        Assert.Equal(2, Campaign.section);
    }

    [Fact]
    public void Giving_up_pays_nothing_and_returns_to_the_first_section()
    {
        Start(3, 2);
        SampleBattle.SkipSection();
        game.Run(1);
        long money = Money;
        // With half a second left the time could run out just as the player gives up, yet no
        // result screen and no payment may follow.
        Hud.game_timer = .5f;
        SampleBattle.GiveUp();
        Assert.Equal((1, 0, money, 1f), (Campaign.section, Campaign.stage_attacking, Money, Time.Scale));
        Assert.True(XJieSuanNewUi.self == null && XMainFightUi.instance == null);
        Assert.NotEmpty(Scenes.FindAll<XFightModelObj>());
    }

    [Fact]
    public void A_reopened_game_goes_on_with_the_convoy_of_the_last_won_section()
    {
        Start(5, 1);
        new AutoPlayer { UsesItems = false }.Play(15);
        // Items, refreshes and hit points are moved away from their starting values, so that a
        // restored convoy can be told from a fresh one.
        Hud.ActionAddItem("i3", 2);
        Battle.DecRouGeRefrshNum();
        Battle.baseCar!.Hp -= 123;
        Battle.goodManS[0].Hp = Math.Max(1, Battle.goodManS[0].Hp / 2);
        Battle.baseBuild!.SimDead();
        Hand.WaitUntil(() => Battle.isOver);
        string convoy = Convoy();
        var (energy, smoke, counted) = (Hud.cur_game_tili, Hud.item_ids["i3"], Battle.goodManS.Count(man => man is XFightObject { isCountBingNum: true }));
        // The next section is played for a while before the game is closed. What happens there
        // must not show after reopening, which returns to the state taken above.
        new AutoPlayer().PlayUntil(() => !Battle.isOver);
        game.Run(3);

        Reopen();
        // The convoy already stands there before the player confirms that he wants to go on.
        Assert.Equal(convoy, Convoy());
        Assert.Empty(Scenes.FindAll<XFightModelObj>());
        game.Tap("yes_btn");
        game.Run(.5f);
        // Only soldiers with isCountBingNum take up places, so the restored number is compared
        // with their count, not with that of all men.
        Assert.Equal((2, energy, smoke, counted), (Campaign.section, Hud.cur_game_tili, Hud.item_ids["i3"], Hud.cur_go_bing_num));
        new AutoPlayer().PlayUntil(() => !Battle.isOver);
        game.Run(4);
        Assert.Contains(Battle.goodManS, man => man.Node.Position.Z > 54);

        // Writes each unit as id/level/hit points, followed by the perks and the refreshes left. A
        // missing car gives "//", so losing one changes the string too.
        static string Convoy() => string.Join(' ', Battle.goodManS.Append<XBaseObject?>(Battle.baseCar).Append(Battle.secondCar)
            .Select(unit => $"{unit?.sdata.id}/{unit?.lv}/{unit?.Hp}")) + string.Join(' ', Battle.rouGe.rouGeS) + Battle.RouGeRefeshNum;
    }

    [Fact]
    public void A_reopened_game_leaves_a_soldier_only_his_own_hit_points_when_the_surgeon_is_gone()
    {
        Start(1, 1);                                                // its perks are the same in every game
        foreach (string troop in new[] { "110", "21" }) Battle.OnCmdCreatePerson(troop, 1, 1, count_bing_num: true);
        Hand.WaitUntil(IsTreated);
        // The part of his hit points that the treatment lends. If it were 30, he would leave with
        // 50, show 50 again when treated after reopening, and drop to 20 when the surgeon dies; a
        // loan counted twice would show 80.
        int lent = Man("21")!.HpByCircle(Man("21")!.TotalHp);
        Man("21")!.Hp = 20 + lent;
        Battle.Over(true);                                          // at once, while the soldier is still treated

        Reopen();
        game.Tap("yes_btn");
        new AutoPlayer().PlayUntil(() => !Battle.isOver);
        // Puts the surgeon one unit beside the soldier, so that the treatment need not wait until
        // their paths meet.
        Man("110")!.Node.Position = Man("21")!.Node.Position - Vector3.UnitX;
        Hand.WaitUntil(IsTreated);
        Assert.Equal(20 + lent, Man("21")!.Hp);
        Man("110")!.SimDead();
        Assert.Equal(20, Man("21")!.Hp);

        static XBaseObject? Man(string troop) => Battle.goodManS.Find(man => man.Is(troop));
        static bool IsTreated() => Man("21")?.IsCircle("junyi_light") ?? false;
    }

    [Fact]
    public void A_revived_base_car_drives_on_from_where_it_fell()
    {
        Start(1, 2);
        game.Run(5);
        var place = Battle.baseCar!.Node.Position;
        Battle.baseCar.SimDead();
        // Half a second leaves the defeat under way, and reviving has to call it off: the end
        // state and the ban on touch must both be gone.
        game.Run(.5f);
        Battle.ReliveCar();
        game.Run(5);
        Assert.False(Battle.isOverOrIng || XTouch.GetIsBan(null));
        // The car must have moved on by at least 1, but by no more than 10, so neither standing
        // still nor a jump passes.
        Assert.InRange(Battle.baseCar!.Node.Position.Z, place.Z + 1, place.Z + 10);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_region_is_fought_section_by_section_and_then_handed_to_the_territory(bool win)
    {
        SamplePlayer.Late.Enter();
        var map = XDataMgr.instance.x4x!;
        string field = SectionPlan.Current.map_file;
        PlayerTest.Lay(new S4XRegionTable { id = "006", section = 11, scene = "haitan" });
        // Row 11 leads to row 12, which names no next one and so ends the region. The different
        // rewards, 7 and 50, show which row is paid.
        PlayerTest.Lay<S4XSectionTable>(new() { id = 11, next = 12, show_num = 1, map_file = field, build_lv = 2, reward = "金钱,0,0,7" },
            new() { id = 12, show_num = 2, map_file = field, build_lv = 3, reward = "金钱,0,0,50" });
        Assert.Equal(0, X4XController.actionDoPvePlayer("006", new() { ["21"] = 10 }));
        long money = Money;
        SampleBattle.Reload();
        SampleBattle.Start();
        SampleBattle.SkipSection();
        // Progress in a region is kept in x4x_pve_section, and the building level 3 proves that
        // row 12 was used. The campaign's own section must stay at 1.
        Assert.Equal((12, 3), (map.x4x_pve_section, Battle.baseBuild!.lv));
        Assert.Equal((1, 0), (Campaign.section, Campaign.stage_attacking));
        if (win) SampleBattle.SkipSection();
        else Battle.Over(false);
        // Won or lost, the battle ends in row 12 and the expected gain is its 50; the 7 of row 11
        // is not part of it.
        Assert.Equal(money + 50, Money);
        SampleBattle.LeaveResult();
        Assert.False(X4XController.On4XPve);
        Assert.Equal((5, 4), (Campaign.chapter, Campaign.stage));
    }

    [Fact]
    public void A_won_region_doubles_its_own_money_and_unlocks_nothing_of_the_campaign()
    {
        SamplePlayer.At(1, 1).Enter();                              // beating this stage would unlock troop "8"
        Assert.Equal(0, X4XController.actionDoPvePlayer(Tables.x4xRegionTable!.Rows.First(row => row.section == 11).id, new() { ["21"] = 10 }));
        long money = Money, reward = MoneyIn(Tables.Get4XSectionTable(11)!.reward);
        var (troops, packs) = (UnlockedTroops(), XDataMgr.instance.shop!.chapter_award.Count);
        SampleBattle.Reload();
        SampleBattle.Start();
        SampleBattle.SkipSection();
        // Both counts were taken before the battle; the region's win must leave them as they were.
        Assert.Equal((troops, packs), (UnlockedTroops(), XDataMgr.instance.shop.chapter_award.Count));

        game.Run(2);
        game.Tap("ad_award_btn");
        game.Advert(watched: true);
        // One reward comes from the win and one from the advert.
        Assert.Equal(money + 2 * reward, Money);

        static int UnlockedTroops() => Tables.GetAllBingZhong().Count(row => XDataMgr.instance.GetBing(row.id) is { isUnlocked: > 0 });
    }

    [Fact]
    public void The_same_seed_and_the_same_taps_give_the_same_battle()
    {
        string first = Outcome();
        game = TestGame.Enter();
        Assert.Equal(first, Outcome());
        game = TestGame.Enter();
        // Another seed must change the outcome. Otherwise the equality above would prove little,
        // as a string that never varies would pass it too.
        Device.Seed(2);
        Assert.NotEqual(first, Outcome());

        static string Outcome()
        {
            Start(4, 2);
            new AutoPlayer().Play(30);
            return string.Join(' ', Battle.goodManS.Concat(Battle.badManS).Select(man => $"{man.sdata.id}/{man.Hp}/{man.Node.Position}"));
        }
    }
}
