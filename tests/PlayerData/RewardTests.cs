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
        XPlayerController.actionAddRewardsByRewardString("金钱,0,0,100||金钱,0,100|瓜子,0,0,9|钻石,0,0,many|钻石,0,0,7|经验,0,0,30|汽油,0,0,50|弹药,0,0,20|", false);
        Assert.Equal((100, 7, 30, 70, 75), (Data.player!.money, Data.player.diamond, Data.player.exp, Data.player.qiyou, Data.player.danyao.GetCur()));
        Assert.Equal("", Saved("player"));
        XPlayerController.actionAddRewardsByRewardString("兵种碎片,21,0,12|兵种碎片,99,0,12|道具设计图,0,0,3|兵种,8,0,1", true);
        Assert.Equal((12, 3, 0), (Data.GetBing("21")!.suipian, Data.playerItemS!.suipian, Data.GetBing("8")!.isActivated));
        Assert.NotEqual("", Saved("player"));
        Assert.Equal(0, XPlayerController.actionAddReward("兵种宝箱经验,0,0,0"));
        Assert.Equal(-1, XPlayerController.actionAddReward("兵种碎片,21,0,0"));
        Assert.Equal(-1, XPlayerController.actionAddReward(null));
    }

    [Theory]
    [InlineData("金钱,0,0,100|兵种碎片,101,1,5", "兵种碎片,101,1,7|钻石,0,0,20", "金钱,0,0,100|兵种碎片,101,1,12|钻石,0,0,20")]
    [InlineData("兵种碎片,101,1,5|x,y", "兵种碎片,101,2,5|", "兵种碎片,101,1,5|兵种碎片,101,2,5")]
    [InlineData("金钱,0,0,3000000000", "金钱,0,0,3000000000", "金钱,0,0,6000000000")]
    [InlineData("", null, "")]
    public void Reward_strings_are_joined_by_what_they_grant(string a, string? b, string joined) =>
        Assert.Equal(joined, XPlayerController.JoinRewardsStrs([a, b]));
}
