namespace Convoy.Tests;

public sealed partial class MonthTests
{
    /// <summary>Some frames of the lobby, with the pop-ups that are due.</summary>
    void Lobby()
    {
        for (int frame = 0; frame < 3; frame++)
        {
            game.Step();
            XPlayerController.actionUpdateFreeRes();
            XShopController.actionUpdateShopGoodsTimes();
            XShopController.UpdateStoreGift();
            XPvpController.actionLvUp();
            XZombieController.actionUpdateFreeRes();
            foreach (string tag in task_sets) XTaskManager.instance.randsome_check_fresh(tag);
        }

        while (XPlayerController.actionCheckLvUp().is_can_lvup == 1)
        {
            var next = Tables.GetLvTable(Player.lv + 1)!;
            Once($"level {next.lv}");
            Paid($"金钱,0,0,{next.money}|钻石,0,0,{next.diamond}|{next.otherreward}", () => Assert.Equal(0, XPlayerController.actionLvUp()));
        }
        while (XChapterController.actionIsNeedShowChapterReward() == 1)
        {
            int chapter = Data.playerChapter!.chapter_show_reward;
            Once($"chapter {chapter}");
            Paid(Tables.GetChapterTable(chapter)!.reward, () => Assert.Equal(0, XChapterController.acitonShowNextChapterReward()));
        }
        Refused(XChapterController.acitonShowNextChapterReward);
        XChapterController.acitonShowMap();

        Assert.All(Data.shop!.shop_popup_gifts, uid => Assert.Contains(uid, Data.shop.shopGifts.Keys));
        for (int shown = 0; XTurnOn.instance.IsOn("商城") && Data.shop.shop_popup_gifts.Count > 0; shown++)
        {
            Assert.True(shown < 20, "the same gift pops up for ever");
            XShopController.actionClickGiftPopup(Data.shop.shop_popup_gifts[0]);
        }
    }

    /// <summary>Some of the money that the day gives for nothing.</summary>
    void TopUp()
    {
        while (mood.Next(4) > 0 && XPlayerController.actionFreeAddMoney() == 0)
        {
            Once($"top-up {Player.add_money_num} of {Today}");
            XPlayerController.actionMoney(XPlayerController.actionGetFreeMoneyNum(), true);
        }
    }

    /// <summary>More than he has.</summary>
    void Overspend()
    {
        Refused(
            () => XPlayerController.actionMoney(-Player.money - 1, true),
            () => XPlayerController.actionDiamond(-Player.diamond - 1, true),
            () => XPlayerController.actionQiyou(-Player.qiyou - 1, true, isForce: false),
            () => XItemController.actionSuipian(-Data.playerItemS!.suipian - 1, true),
            () => XTalentController.actionTalentStone(-Data.talent!.talent_stone - 1));
    }

    void SignIn()
    {
        if (!XTurnOn.instance.IsOn("七日签到") || Player.signin_next_id > 14 || XPlayerController.is_signin_today()) return;
        Assert.True(XRedPoint.instance.IsRed(XRedPoint.k_main_sign));
        Once($"sign-in of {Today}");
        var day = Tables.GetSignTable($"{Player.signin_next_id}")!;
        (Player.signin_last_time, Player.signin_next_id) = (XTime.TimeStamp, Player.signin_next_id + 1);
        Paid(day.reward, () => XPlayerController.actionAddReward(day.reward));
        Assert.True(XPlayerController.is_signin_today());
    }

    void CollectPatrol()
    {
        if (!XRedPoint.instance.IsRed(XRedPoint.k_xl_rp) || !XPatrolController.actionIsOnPatrol()) return;
        var shown = XPatrolController.actionCalcRewards(false);
        Assert.True(shown is { ret: 0, money: >= 0, exp: >= 0, qiyou: >= 0 });
        Paid($"金钱,0,0,{shown.money}|经验,0,0,{shown.exp}", () => XPatrolController.actionJiesuan(1, true));
        Paid("", () => XPatrolController.actionJiesuan(1, true));           // the next patrol has just begun
        done["patrol"]++;
    }

    void CollectTasks()
    {
        if (!XTurnOn.instance.IsOn("任务")) return;
        game.Step(1);
        foreach (string tag in task_sets)
        {
            bool red = XRedPoint.instance.IsRed(tag == "daily" ? XRedPoint.k_task_richang : tag == "weekly"
                ? XRedPoint.k_task_zhouchang : XRedPoint.k_task_lichengbei);
            var states = XTaskManager.instance.get_randsome_states(tag)!;
            Assert.Equal(red, XTaskManager.instance.get_randsome_tasks(tag, true)!.Exists(id => states[id] == XTaskStaticS.TASKSTATE.FIN));
            while (XTaskManager.instance.get_randsome_tasks(tag, true)!.Find(id => states[id] == XTaskStaticS.TASKSTATE.FIN) is { } task)
            {
                Once($"{tag} task {task} of {(tag == "daily" ? Today : tag == "weekly" ? $"week {Week}" : "ever")}");
                Paid(Tables.GetTask(task)!.reward, () => Assert.True(XTaskManager.instance.dofin_task_randsome(tag, task).fin_and_getreward));
                Refused(() => XTaskManager.instance.dofin_task_randsome(tag, task).fin_and_getreward ? 0 : -1);
                done[tag]++;
                if (tag == "achievement") done[$"achievements of chain {Tables.GetTask(task)!.chain_id}"]++;
            }
        }
    }

    /// <summary>One after the other: some are free, some have their price.</summary>
    void ClaimEventGifts()
    {
        while (XTurnOn.instance.IsOn("运营活动1") && Tables.actionGifiTable!.Rows.FirstOrDefault(row => row.index == Data.playerActionGift!.gift_index) is { } gift)
        {
            Assert.Equal(gift.currency_type is "免费" or "广告", XRedPoint.instance.IsRed(XRedPoint.k_action_gift_new_award));
            if (gift.currency_type == "金钱" && XPlayerController.actionMoney(-gift.cost, true) != 0) return;
            if (gift.currency_type == "钻石" && XPlayerController.actionDiamond(-gift.cost, true) != 0) return;
            Once($"event gift {gift.index}");
            Assert.Equal(0, XPlayerActionGiftController.actionBuyGift(gift.index));
            Paid(gift.reward, () => XPlayerController.actionAddRewardsByRewardString(gift.reward, false));
            game.Step(1);                                       // badges look again
            done["event gift"]++;
        }
    }
}
