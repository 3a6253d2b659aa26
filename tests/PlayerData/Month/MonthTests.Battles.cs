namespace Convoy.Tests;

public sealed partial class MonthTests
{
    void PlayStage()
    {
        var at = Data.playerChapter!;
        var (chapter, stage, won) = (at.chapter, at.stage, 0);
        if (Data.player_shangzhen_zaiju_s.Count > 0 && XPlayerController.actionQiyou(-XShuZhi.k_qiyou_use, true, false) != 0) return;
        XChapterController.actionAttackStage();
        int sections = Tables.GetScetionTables(chapter, stage, byStatic: true).Count;
        while (won < sections && Fight(chapter, stage))
        {
            won++;
            int section = at.section;
            var convoy = XPlayerChapter.FightSaveData.Copy(300, 500, "", 0, 0, [LineUp.First()], [1], [80], [0], [true], [new("i1", 1)], [new(7, 1 + won % 2)]);
            XChapterController.actionSaveFightData(convoy, 3, 1, true);
            Assert.Equal(0, XChapterController.actionPassSection());
            Assert.Equal(won < sections ? section + 1 : 1, Data.playerChapter!.section);
            XGameTask.on_win(won % 2 == 0);
            XGameTask.on_start_section();
            if (won == 1 && mood.Next(8) == 0) LeaveTheBattleAndComeBack();
            at = Data.playerChapter!;
        }

        if (won < sections) XChapterController.actionResetSection();
        string promised = Tables.GetStageTable(chapter, stage)!.reward
            + string.Concat(Enumerable.Range(1, won).Select(section => "|" + Tables.GetSectionTable(chapter, stage, section)!.reward));
        Paid(promised, () => XChapterController.actionStageReward(chapter, stage, won));
        if (won < sections)
        {
            XChapterController.actionAddLoseCount();
            Assert.Equal((chapter, stage, 1), (at.chapter, at.stage, at.section));
            return;
        }
        XChapterController.actionStageUnlock(chapter, stage);
        XShopController.actionAddChapterAward(chapter);
        if (at.chapter > chapter) XShopController.actionAddChapterAward(at.chapter);
        if (at.chapter_state != (int)XPlayerChapter.STATE.OVER) Once($"way past {chapter}-{stage}");
        done["stage"]++;
    }

    static IEnumerable<string> LineUp => Data.player_shangzhen_bing_s.Values.Select(bing => bing.sid);

    /// <summary>Three minutes and some kills. A strong line-up wins more often.</summary>
    bool Fight(int chapter, int stage)
    {
        game.Step(180);
        for (int kill = 0; kill < 10; kill++) XGameTask.on_kill_bing("zb", LineUp.ElementAt(kill % LineUp.Count()), "", "子弹", kill == 0);
        if (Data.player_shangzhen_zaiju_s.Values.FirstOrDefault() is { } vehicle) XGameTask.on_kill_bing("zb", "", vehicle.sid, "爆炸", false);
        if (mood.Next(2) == 0) XGameTask.on_use_item("i2");
        int strength = Data.player_shangzhen_bing_s.Values.Sum(bing => bing.lv), need = 5 * (chapter - 1) + stage;
        return mood.Next(100) < Math.Clamp(88 + 4 * (strength - need), 40, 97);
    }

    void LeaveTheBattleAndComeBack()
    {
        string battle = RecordText.Write(Data.playerChapter!);
        Close();
        Open(Device.Now.AddSeconds(40));
        Assert.Equal(battle, RecordText.Write(Data.playerChapter!));
        Assert.Equal([7], XChapterController.actionLoadFightData()!.rouges.Keys);
    }

    void PlayPvp()
    {
        XPvpController.actionOnFirstPvp();
        var pvp = Data.pvp!;
        int season = pvp.season_begin_dt, rank = pvp.lv;
        if (XPvpController.actionUpdateSeason() is { ret: 0, lastLv: var last })
        {
            Assert.True(XTime.TimeStamp < pvp.season_end_dt && pvp.season_begin_dt > season && last == rank && pvp.lv <= last);
            done["season"]++;
        }
        while (Player.ticket.GetCur() > 0 || BuyTicket())
        {
            XPvpController.actionMatchEnmeys(false);
            Assert.Equal(3, pvp.fight_enmeys.Count);
            string enemy = pvp.fight_enmeys.First(entry => entry.Value == 0 && entry.Key != pvp.fight_enmey_id).Key;
            int tickets = Player.ticket.GetCur();
            Assert.Equal(0, XPvpController.actionPickEnemy(enemy));
            if (tickets == 1) Refused(() => XPvpController.actionPickEnemy(enemy), () => XPvpController.actionPickEnemy("another"));
            Assert.Equal(tickets - 1, Player.ticket.GetCur());
            Assert.NotEmpty(Data.GetPvpEnemysBingSEquipS());
            game.Step(120);
            bool won = mood.Next(3) > 0;
            XPvpController.actionAddPoint(XShuZhi.GetPvpFightPoint(pvp.point, Tables.GetSPvpEnemyTable(enemy)!.point, won));
            if (won) XPvpController.actionPvpOver();
            XPvpController.actionUpdataPoint();
            done["pvp"]++;
        }
        XPvpController.actionLvUp();
        foreach (int lv in pvp.dan_award.Keys.Where(lv => pvp.dan_award[lv] == 0).ToList())
        {
            Once($"award of rank {lv} in the season of {XTime.secondToYYYYMMDD(pvp.season_begin_dt)}");
            XPvpController.actionGettedAward(lv);
            string reward = Tables.GetSPvpLvTable(lv)!.otherreward;
            Paid(reward, () => XPlayerController.actionAddRewardsByRewardString(reward, true));
        }
    }

    /// <summary>The price doubles with each one of the day.</summary>
    bool BuyTicket()
    {
        long price = XPlayerController.actionDaimondBuyTicket();
        Assert.Equal(5L << done[$"tickets bought on {Today}"], price);
        if (price > 20 || XPlayerController.actionDiamond(-price, true) != 0) return false;
        done[$"tickets bought on {Today}"]++;
        return XPlayerController.actioAddUseTicket() == 0 && XPlayerController.actionTicket(1, true) == 0;
    }

    void PlayZombies()
    {
        XZombieController.actionOnFirst();
        var zombie = Data.corpse!;
        if (XZombieController.actionUpdateSeason() is { ret: 0, rank: var place })
        {
            Assert.True(place > 0 && zombie.best_stage == 0 && zombie.season_end_dt > XTime.TimeStamp);
            done["zombie week"]++;
        }
        while (XZombieController.actionPlayGame() == 0)
        {
            game.Step(300);
            int stage = mood.Next(1, 12), cleared = zombie.pass_stage;
            for (int s = 1; s < stage; s++) XZombieController.actionPassStage(s);
            var rows = Enumerable.Range(1, stage - 1).Select(s => Tables.GetZombieStageTable($"{s}")!);
            string promised = string.Join('|', rows.Select(row => row.win_reward + (row.stage > cleared ? "|" + row.stage_initially : "")))
                + "|" + Tables.GetZombieStageTable($"{stage}")!.lose_reward;
            Paid(promised, () => XZombieController.actionStageReward(false, stage));
            done["zombie"]++;
        }
        foreach (var row in Tables.zombieStageTable!.Rows.Where(row =>
            row.stage_reward != "" && XRedPoint.instance.IsRed(XRedPoint.k_zombie_stage_award, $"{row.stage}")))
        {
            Once($"zombie stage {row.stage} in the week of {zombie.season_begin_dt}");
            Assert.Equal(0, XZombieController.actionGetStageAward(row.id));
            Refused(() => XZombieController.actionGetStageAward(row.id));
            Paid(row.stage_reward, () => XPlayerController.actionAddRewardsByRewardString(row.stage_reward, true));
        }
    }
}
