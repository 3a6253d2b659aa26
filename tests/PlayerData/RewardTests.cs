/*
 * Checks the strings in which tables describe rewards and unlocks, with entries separated by bars
 * and their fields by commas. A reward names a type, an id, a further number and an amount;
 * XPlayerController reads it and passes the amount to the record that owns it. The tests cover
 * malformed entries, each listed type reaching its owner, and the joining of several strings into
 * one.
 */
namespace Convoy.Tests;

public sealed class RewardTests : PlayerTest
{
    public RewardTests()
    {
        Lay(new SBingZhongTable { id = "21", type = 1, defaultlv = 1 }, new SBingZhongTable { id = "8", type = 1, defaultlv = 1 });
        Lay(new SItemTable { id = "i3", unlocklv = 5 });
        Begin();
    }

    [Fact]
    public void A_reward_string_grants_all_that_makes_sense_in_it()
    {
        // Empty entries, one with three fields, an unknown type and an unreadable amount are
        // skipped without stopping the rest. The petrol goes from 20 to 70, past the limit of the
        // tank.
        XPlayerController.actionAddRewardsByRewardString("金钱,0,0,100||金钱,0,100|瓜子,0,0,9|钻石,0,0,many|钻石,0,0,7|经验,0,0,30|汽油,0,0,50|弹药,0,0,20|", false);
        Assert.Equal((100, 7, 30, 70, 75), (Data.player!.money, Data.player.diamond, Data.player.exp, Data.player.qiyou, Data.player.danyao.GetCur()));
        // The last argument decides whether the player is saved: false leaves the store empty,
        // true fills it below.
        Assert.Equal("", Saved("player"));
        XPlayerController.actionAddRewardsByRewardString("兵种碎片,21,0,12|兵种碎片,99,0,12|道具设计图,0,0,3|兵种,8,0,1", true);
        // Troop 8 hasn't been unlocked, so its reward doesn't activate it.
        Assert.Equal((12, 3, 0), (Data.GetBing("21")!.suipian, Data.playerItemS!.suipian, Data.GetBing("8")!.isActivated));
        Assert.NotEqual("", Saved("player"));
        // An amount of zero is accepted for box experience but refused for troop pieces.
        Assert.Equal(0, XPlayerController.actionAddReward("兵种宝箱经验,0,0,0"));
        Assert.Equal(-1, XPlayerController.actionAddReward("兵种碎片,21,0,0"));
        Assert.Equal(-1, XPlayerController.actionAddReward(null));
    }

    [Fact]
    public void Every_type_of_reward_and_unlock_reaches_its_owner()
    {
        Lay(new SEquipTable { id = "e1", pos = 1 });
        Lay(new SPurchasesAndroidTable { id = "pack", limit_num = 1, reward = "金钱,0,0,1" });
        Lay(new SZaiJuTable { id = "24", unlock_chapter = 1, unlock_stage = 1 });
        // Unlocks come first because the troop reward below works only on an unlocked troop. The
        // unknown type and the bare switch at the end must be passed over.
        XPlayerController.actionUnlockByUnlockString("兵种,8,0|道具,i3,0|载具,24,0|上阵兵种上限,0,3|上阵载具上限,0,1|基地,1,1|瓜子,1,1|开关,任务,0|开关,运营活动1,0|开关", false);
        Assert.Equal((1, 1, 3, 1), (Data.GetBing("8")!.isUnlocked, Data.GetItem("i3")!.isUnlocked, Data.playerBingS!.shangzhen_bing_count,
            Data.playerZaijuS!.shangzhen_zaiju_count));
        Assert.Equal((1, "1", "1"), (Data.GetZaiju("24")!.isunlock, Saved("任务"), Saved("运营活动1")));
        Assert.Equal(1, Data.playerActionGift!.hulian);

        string[] rewards =
        [
            "兵种,8,0,1", "载具碎片,24,0,5", "装备,e1,0,1", "装备代币,2,0,40", "天赋石,0,0,1", "天赋石2,0,0,2", "天赋石3,0,0,3",
            "宝箱钥匙,box_bing_1,0,1", "宝箱钥匙2,box_bing_2,0,1", "宝箱钥匙3,box_equip_1,0,1", "宝箱钥匙4,box_equip_2,0,1", "兵种宝箱经验,0,0,50", "商城礼包,pack,0,1",
        ];
        // Each code is paired with its reward, so a failure shows which string was refused.
        Assert.Equal(rewards.Select(reward => (reward, 0)), rewards.Select(reward => (reward, XPlayerController.actionAddReward(reward))));
        Assert.Equal((1, 5, 1, 40), (Data.GetBing("8")!.isActivated, Data.GetZaiju("24")!.suipian, Data.equip!.equips.Count, Data.equip.equips_pos_token[2]));
        // The amounts 1, 2 and 3 differ so that mixed-up stones would be noticed; each total is
        // ten above what was granted.
        Assert.Equal((11, 12, 13), (Data.talent!.talent_stone, Data.talent.talent_stone2, Data.talent.talent_stone3));
        Assert.Equal((1, 1, 1, 1, 50),
            (Data.shop!.bing_box_key, Data.shop.bing_box_key2, Data.shop.equip_box_key, Data.shop.equip_box_key2, Data.shop.bing_box_exp));
        Assert.Single(Data.shop.shopGifts);
    }

    /// <summary>
    /// Entries are added up only if type, id and third field all agree: 5 + 7 gives 12, but 101,1
    /// and 101,2 stay apart. Malformed entries drop out, null counts as an empty string, and sums
    /// may pass the range of an int.
    /// </summary>
    [Theory]
    [InlineData("金钱,0,0,100|兵种碎片,101,1,5", "兵种碎片,101,1,7|钻石,0,0,20", "金钱,0,0,100|兵种碎片,101,1,12|钻石,0,0,20")]
    [InlineData("兵种碎片,101,1,5|x,y", "兵种碎片,101,2,5|", "兵种碎片,101,1,5|兵种碎片,101,2,5")]
    [InlineData("金钱,0,0,3000000000", "金钱,0,0,3000000000", "金钱,0,0,6000000000")]
    [InlineData("", null, "")]
    public void Reward_strings_are_joined_by_what_they_grant(string a, string? b, string joined) =>
        Assert.Equal(joined, XPlayerController.JoinRewardsStrs([a, b]));
}
