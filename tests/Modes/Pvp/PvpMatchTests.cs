/*
 * Checks the rules of a ladder match on the field: poses, equipment, perks, called soldiers,
 * deaths, time limit and the return to the camp. Tests first change the line-up, the rival's row
 * or other table rows, since these are read when the match is prepared. Prepare then leaves both
 * sides waiting at the support pick, PickSupports lets them fight, and Decide removes one side and
 * waits for the result. SampleMatch.Start and LadderArmy.Fight are used where the pick itself does
 * not matter.
 */
using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Tests;

public sealed class PvpMatchTests : PvpTest
{
    [Fact]
    public void Both_sides_wait_at_their_poses_in_view_until_the_supports_are_picked()
    {
        // The slots are given out of order on purpose: the soldiers must stand by slot, 21 before
        // 8, not in the order of insertion.
        LineUp((2, "8"), (0, "21"));
        Prepare();
        game.Run(3);
        Assert.Equal(["21", "8"], Match.goodManS.Select(soldier => soldier.sdata.id));
        Assert.Equal(Rival.Troops(), Match.badManS.Select(soldier => (soldier.sdata.id, $"{soldier.lv}")));
        // Only two own soldiers stand on the field, so only two own poses may be taken. With more,
        // Zip would pair the rival's soldiers with the player's poses.
        var poses = Match.mn.soldierGoodPoseTransS_p.Children.Take(2).Concat(Match.mn.soldierBadPoseTransS_p.Children);
        foreach (var (soldier, pose) in Match.goodManS.Concat(Match.badManS).Zip(poses))
            Assert.True(Vector3.Distance(soldier.Node.Position, pose.Position) < .01f);
        // All poses are projected, also those that nobody occupies now. A positive Z means that
        // the pose lies in front of the camera.
        foreach (var pose in Match.mn.soldierGoodPoseTransS_p.Children.Concat(Match.mn.soldierBadPoseTransS_p.Children))
            Assert.True(Camera.Main!.WorldToScreen(pose.Position) is { X: > 60 and < 1020, Y: > 100 and < 1600, Z: > 0 }, pose.PathName);

        // Nobody may be hurt before this call. A rival below full hit points then proves that the
        // fight has begun.
        SampleMatch.PickSupports();
        Hand.WaitUntil(() => Match.badManS.Exists(soldier => soldier.hp < soldier.TotalHp), 10);
    }

    [Fact]
    public void The_opponent_fights_with_his_own_equipment_and_the_talents_of_his_level()
    {
        (Rival.bings, Rival.equips_1, Rival.equips_1_deputy) = ("22,12|8,12|21,1", "e14,3|e24,3|e34,3|e44,3", "2_1|1_1");
        Prepare();
        // The equipment belongs to the first troop in bings, so 22 is armed while 8 shows the
        // plain values of its level.
        var (armed, bare) = (Match.badManS[0], Match.badManS[1]);

        // Two pieces of 20 percent each, a deputy attribute of 5, and the set's 20 percent rate of fire.
        Assert.Equal(Round.Up(1.45f * armed.PersonLevel!.life), armed.TotalHp);
        // The factor is 1 + .2 + .2 + .05 = 1.45, added up rather than multiplied, and applied to
        // the damage of the level before rounding up.
        Assert.Equal(Round.Up(1.45f * armed.PersonLevel.damage), armed.atk);
        // A rate of fire that is 20 percent higher divides the pause between shots by 1.2, so a
        // pause of 1.2 seconds would become 1.
        Assert.Equal(armed.sdata.attack_cd / 1.2f, armed.sdata_attack_cd, .001f);
        Assert.Equal(bare.PersonLevel!.life, bare.TotalHp);
        Assert.True(armed.TalentOf("22", 5).IsActive);
        Assert.False(Match.badManS[2].TalentOf("21", 1).IsActive);
        Assert.Equal(0, Match.GetBingAllEquipAddValue("114", k_equip_main_attr_id_hp));
    }

    [Fact]
    public void Perks_act_on_the_side_that_took_them_and_end_with_the_match()
    {
        // The campaign's battle and the match use this same perk object, so a perk added here must
        // step aside for the match and come back afterwards.
        var perks = XGame.instance!.rouGe;
        perks.AddRouGe(k_rouge_id_qiangxielaoshou);
        (Rival.rouge_id_weight_s, Rival.rouge_show_num) = ($"{k_rouge_id_bingqiangjiangyong},2|{k_rouge_id_zhanchangweishe},1", 3);
        // With just four perks left for the mode, the player's four picks are known in advance and
        // the check on the keys can be exact.
        foreach (var perk in XStaticMgr.instance.rouGeTable!.Rows) perk.is_pvp = perk.id is 7 or 8 or 9 or 17 ? 1 : 0;
        Prepare();
        SampleMatch.PickSupports();
        Assert.Equal([7, 8, 9, 17], perks.rouGeS.Keys.Order());
        // Each tuple checks two things at once: the perks raise the rival's maximum by 18 percent,
        // and he starts with full hit points at that new maximum.
        Assert.All(Match.badManS, foe => Assert.Equal((Round.Up(1.18f * foe.totalHp), foe.TotalHp), (foe.TotalHp, foe.hp)));
        // The player's maximum stays as it was, but a tenth of his hit points is gone, so the
        // rival's perks reach across to him.
        Assert.All(Match.goodManS, own => Assert.Equal((own.totalHp, own.TotalHp - own.TotalHp / 10), (own.TotalHp, own.hp)));

        Decide(isWin: true);
        TapAndWait("backBtn");
        Assert.Equal([k_rouge_id_qiangxielaoshou], perks.rouGeS.Keys);
        // Getting ready for another match must clear the perks of both sides, even the campaign
        // perk that has just been restored.
        Match.ReadyToPvp();
        Assert.Empty(perks.rouGeS.Concat(perks.rouGeSBad));
    }

    [Fact]
    public void Commanders_of_both_sides_call_infantry_to_their_own_poses()
    {
        LineUp((0, "114"));
        Rival.bings = "114,1";
        Prepare();
        foreach (var (side, isGood) in new[] { (Match.goodManS, true), (Match.badManS, false) })
        {
            // The commander calls his infantry when wounded, so each side's first soldier loses
            // hit points before the step.
            Arena.Wound(side[0], side[0].TotalHp * 2 / 3);
            game.Step();
            var poses = (isGood ? Match.mn.soldierGoodPoseTransS_p : Match.mn.soldierBadPoseTransS_p).Children;
            Assert.Equal([("21", isGood, side[0].lv, poses[0].Position.X), ("21", isGood, side[0].lv, poses[1].Position.X)],
                side.Skip(1).Select(called => (called.sdata.id, called.isGood, called.lv, called.defalutX)));
        }
        game.Run(1);
        Assert.True(Match.goodManS[1].Node.Position.Z > Match.goodManS[0].Node.Position.Z + .5f);
        // The called soldiers belong to the match. In the campaign's lists they would outlive it.
        Assert.Empty(XGame.instance!.goodManS.Concat(XGame.instance.badManS));

        Match.OnCmdCreatePerson("21", 5, true, 1, false);
        Assert.Equal(Match.goodManS[1].defalutX, Match.goodManS[^1].defalutX);     // six poses: the seventh soldier starts over
        // One commander, two called soldiers and five more make eight. After the end a further
        // call must add nobody.
        Match.Over(true);
        Match.OnCmdCreatePerson("21", 1, true, 1, false);
        Assert.Equal(8, Match.goodManS.Count);
    }

    /// <summary>Talents that summon, refund energy or hand out items meet no HUD and no base here.</summary>
    [Fact]
    public void Every_troop_with_all_its_talents_fights_to_a_decision_on_either_side()
    {
        XMainUi.Close();
        foreach (var talent in XStaticMgr.instance.talentTable!.Rows) XBingController.actionActiveTalent(talent.bz_id, talent.index, isForce: true);

        // Sorted as text, so that no team has both the medic (9) and the riot guard (109): two such teams can hold out until time is up.
        var teams = XStaticMgr.instance.GetAllBingZhong().Select(troop => troop.id).Order().Chunk(4).ToList();
        // Every team meets every team, itself included, so each pairing of two different teams is
        // played from both sides.
        foreach (var (own, foes) in teams.SelectMany(own => teams.Select(foes => (own, foes))))
        {
            LineUp([.. own.Index()]);
            // LineUp sets only the slots. The levels are raised separately to match the rival's
            // 12.
            foreach (string id in own) Data.GetBing(id)!.lv = 12;
            Rival.bings = string.Join('|', foes.Select(id => $"{id},12"));
            Assert.True(LadderArmy.Fight(Rival.id).seconds < 120, $"{string.Join(',', own)} against {Rival.bings} never ends");
        }
    }

    [Fact]
    public void A_death_refunds_no_energy_but_may_call_a_successor()
    {
        LineUp((0, "104"), (1, "21"));
        Rival.bings = "108,12";
        XBingController.actionActiveTalent("104", k_talent_104_ziyuanhuishou, isForce: true);
        // The successor must appear at this single death, so the talent's value is raised to 100
        // before the match reads it.
        XStaticMgr.instance.GetTalentTable("108", k_talent_108_jieli)!.value = 100;
        Prepare();
        Arena.Kill(Match.goodManS[0]);
        Arena.Kill(Match.badManS[0], Match.goodManS[1]);
        game.Step();
        Assert.Empty(Scenes.FindAll<XDropTiliUi>());
        // The dead soldier still holds the first place in the list, so the successor is the
        // second, with the level of the one he follows.
        Assert.True(Match.badManS is [_, var successor] && successor.Is("108") && successor.lv == 12 && successor.IsAlive());
    }

    [Fact]
    public void Both_sides_gone_is_a_win_and_time_up_a_loss()
    {
        SampleMatch.Start(Rival.id);
        // No frame passes between this and Decide, so the game finds both sides empty at the same
        // time.
        foreach (var soldier in Match.goodManS) soldier.SimDestroy();
        Decide(isWin: true);
        Assert.True(XPvpJieSuanUi.instance!.ui.winGo.Active);
        TapAndWait("backBtn");

        SampleMatch.Start(Rival.id);
        // Without their AI the soldiers cannot decide the match, which leaves only the clock. It
        // must still run after 179 seconds and have run out by 181.
        foreach (var soldier in Match.goodManS.Concat(Match.badManS)) soldier.DestroyAi();
        for (int second = 0; second < 179; second++) game.Step(1);
        Assert.True(Match.isFighting);
        game.Run(2);
        Assert.True(XPvpJieSuanUi.instance!.ui.loseGo.Active && XPvpFighthUi.self == null);
    }

    [Fact]
    public void An_empty_side_decides_the_match_and_closes_the_support_pick()
    {
        // With no opponent the match is won while the support pick is still open, so nothing is
        // picked here.
        Rival.bings = "";
        Prepare();
        SampleMatch.WaitForResult();
        Assert.True(XPvpRouGeUi.self == null && XPvpFighthUi.self == null && XPvpJieSuanUi.instance!.ui.winGo.Active);
        TapAndWait("backBtn");
        Assert.NotNull(XPvpMainUi.self);
    }

    [Fact]
    public void The_camp_is_as_it_was_after_a_match_and_the_campaign_goes_on()
    {
        var (battle, camera) = (XGame.instance!, XGame.instance!.mn.cameraControl);
        var waiting = XFightObject.Create(null, "21", true, 9, 50, Quaternion.Identity, 1)!;
        battle.AddFightObject(waiting);
        game.Run(2);
        // Each call takes a fresh snapshot, and tuples compare by value, so one Assert.Equal
        // covers camera, base, fog, overlays and the number of objects left in the scene.
        object Camp() => (camera.Node.Position, camera.Node.Rotation, camera.Limits, camera.default_posz, camera.isBanMove, camera.isBanHeight,
            battle.isOver, battle.baseCar!.Node.Position, battle.baseCar.hp, waiting.Node.Position, Lighting.Now.Fog,
            Scenes.FindAll<XBaseObject>().Count, string.Join(',', Node.FindActive("hp_canvas")!.Children.Select(overlay => overlay.Active)));
        var before = Camp();

        SampleMatch.Start("p8");
        var start = camera.Node.Position;
        // The drag moves the camera sideways, so that restoring it has something to undo.
        Hand.Press(new(540, 900));
        game.Move(new(300, 800));
        game.Release();
        Assert.True(camera.Node.Position.X > start.X && camera.Node.Position.Y == start.Y);
        SampleMatch.WaitForResult();
        TapAndWait("backBtn");
        // The first tap leaves the result for the ladder's lobby, the second leaves the lobby for
        // the camp.
        TapAndWait("backBtn");
        game.Run(2);
        Assert.Equal(before, Camp());

        XMainUi.Show(XMainUi.guanka);
        game.Run(1);
        SampleBattle.Start();
        game.Run(2);
        // The soldier was placed at 50 and stood still during the match. Moving past 51 shows that
        // the campaign steers him again.
        Assert.True(waiting.Node.Position.Z > 51);
    }

    [Theory]
    [InlineData("7,2|8,1", 3, "7,7,8")]
    [InlineData("7,2|8,1", 2, "7,7,8")]
    [InlineData("7,2|8,1|broken", 5, "7,8")]
    [InlineData("9,2", 3, "9,9,9")]
    [InlineData("", 2, "")]
    public void The_opponent_draws_his_perks_from_his_pool(string pool, int count, string expected)
    {
        // Perk 9 may now repeat, so three draws from its only entry give 9,9,9. The results are
        // sorted because the order of the draws does not count.
        XStaticMgr.instance.GetRouGe(9)!.is_can_dupli = 1;
        Assert.Equal(expected, string.Join(',', PvpPerks.OfOpponent(new() { rouge_id_weight_s = pool, rouge_show_num = count }).Order()));
    }
}
