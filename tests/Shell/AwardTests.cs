/*
 * Checks what happens to reward texts outside the store: which entries are reported to analytics,
 * and what name, picture, quality and count an entry is shown with. The first test registers a
 * platform that records its events as short texts. The second lays its own table rows, so that the
 * expected values do not depend on the game's data.
 */
namespace Convoy.Tests;

public sealed class AwardTests : PlayerTest
{
    /// <summary>
    /// Events with an article_id are noted as that id and the change; the others are noted as a
    /// change of diamonds.
    /// </summary>
    sealed class Analytics : XSdkPlatformBase
    {
        public readonly List<string> Heard = [];
        public override void Log(string name, Dictionary<string, object> parameters) =>
            Heard.Add(parameters.TryGetValue("article_id", out object? id) ? $"{id} {parameters["article_change"]}" : $"diamonds {parameters["Diamond_change"]}");
    }

    /// <summary>
    /// Experience and whole troops are left out, as are entries with an unreadable or missing
    /// count. Five billion shows that counts go beyond 32 bits. The last case reports the kind of
    /// the item where the others report its id.
    /// </summary>
    [Theory]
    [InlineData("金钱,0,0,5000000000|经验,0,0,9|钻石,0,0,20|兵种,21,1,1", "每日签到", "金钱 5000000000, diamonds 20")]
    [InlineData("兵种碎片,21,1,3|道具设计图,k,0,2|金钱,0,0,many|金钱", "每日签到", "21 3, k 2")]
    [InlineData("道具设计图,k,0,2", "挂机收益", "道具设计图 2")]
    public void Spendable_rewards_are_reported_to_analytics(string rewards, string reason, string expected)
    {
        XSdk.instance.Reg<Analytics>();
        XUIManager.AwardLog(rewards, reason);
        // Money spent for the same reason must add no event, since the expected text does not
        // mention it.
        XUIManager.DepleteLog("金钱", -5, reason);
        Assert.Equal(expected, string.Join(", ", XSdk.instance.Node.Get<Analytics>()!.Heard));
    }

    /// <summary>
    /// An entry without a table row still shows its count, with empty name and picture and quality
    /// -1. A missing count stays empty, and only the empty entry has quality 0.
    /// </summary>
    [Theory]
    [InlineData("金钱,0,0,500", "金钱", "icons/award/金钱", -1, "500")]
    [InlineData("兵种,21,1,1", "bing_21", "medium", 3, "1")]
    [InlineData("兵种碎片,21,1,8", "bing_213", "award", 3, "8")]
    [InlineData("载具碎片,24,0,5", "zaiju_243", "icons/award/zaiju_24", -1, "5")]
    [InlineData("RMB,pack,0,1", "钻石", "icons/award/钻石", -1, "60")]
    [InlineData("装备代币,2,0,4", "token", "token_icon", -1, "4")]
    [InlineData("地图,1,0,1", "", "", -1, "1")]
    [InlineData("兵种,none,1,1", "", "", -1, "1")]
    [InlineData("金钱,0,0", "金钱", "icons/award/金钱", -1, "")]
    [InlineData("", "", "", 0, "")]
    public void A_reward_shows_name_picture_worth_and_count(string entry, string name, string icon, int quality, string count)
    {
        Lay(new SBingZhongTable { id = "21", name = "bing_21", medium_icon = "medium", award_icon = "award", quality = 3 });
        Lay(new SZaiJuTable { id = "24", name = "zaiju_24" });
        // An entry that names this pack is shown as the pack's own reward: 60 diamonds instead of
        // one pack.
        Lay(new SPurchasesAndroidTable { id = "pack", reward = "钻石,0,0,60" });
        Lay(new SEquipPosTable { id = 2, name = "token", daibi_icon = "token_icon" });
        XMain.InitLanguage();
        var award = XUIManager.ShowAward(entry);
        // Called before the assertion, so that it runs even when the comparison fails.
        XLanguage.InitLaguage(null, null);
        Assert.Equal((name, icon, quality, count), (award.reward_name, award.reward_sp, award.reward_quality, award.reward_num));
    }
}
