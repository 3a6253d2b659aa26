/*
 * Puts the level-up dialog through its refusals, the advert that tops up money, and the top level,
 * and checks the texts that describe a gain. Most tests ask through ArmyActions.AskLvUp and let .4
 * s pass before the first tap; XComLvUpUi.self tells whether the dialog is still open.
 */
namespace Convoy.Tests;

public sealed class LevelUpDialogTests : ArmyTest
{
    [Theory]
    [InlineData("bing", rifleman, 0, 1, "ok_btn", "Not enough fragments")]
    [InlineData("bing", rifleman, 999, 0, "ok_btn", "No top-ups left today")]
    [InlineData("item", "i2", 0, 1, "ok_btn", "Not enough fragments")]
    [InlineData("zaiju", "24", 999, 1, "ad_btn", "Not enough money")]
    public void A_refusal_says_why_and_spends_nothing(string kind, string id, int pieces, int topUps, string button, string toast)
    {
        SamplePlayer.Middle.Enter();
        Data.GetZaiju("24")!.suipian = Data.playerItemS!.suipian = Data.GetBing(rifleman)!.suipian = pieces;
        (Data.player!.money, Data.player.bq_money_num) = (1, topUps);
        // Read again after the tap and compared, while money and top-ups are checked on their own.
        // With 0 pieces the toast names the fragments, although the money is down to 1 as well.
        var before = LevelCost.Of(kind, id);
        ArmyActions.AskLvUp(kind, id);
        game.Run(.4f);
        Tap(button);
        Assert.Equal((toast, before, 1, topUps), (Toast(), LevelCost.Of(kind, id), Data.player.money, Data.player.bq_money_num));
        Assert.NotNull(XComLvUpUi.self);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5000)]
    public void An_advert_tops_the_money_up_and_never_takes_any(long gainedMeanwhile)
    {
        var (troop, player) = (Data.GetBing(rifleman)!, Data.player!);
        long price = Tables.GetSBingZhonglvTable(rifleman, 2)!.money;
        (troop.suipian, player.money, player.bq_money_num) = (999, 1, 2);
        ArmyActions.AskLvUp(XComLvUpUi.k_bing, rifleman);
        game.Run(.4f);
        Assert.False(Shows("ok_btn"));
        Tap("ad_btn");
        // Money can arrive while the advert plays. With nothing gained, the advert covers the
        // shortage and 0 is left; with 5000 gained, whatever 5001 exceeds the price by must
        // survive.
        player.money += gainedMeanwhile;
        WatchAdvert();
        Assert.Equal((2, Math.Max(0, 1 + gainedMeanwhile - price), 1), (troop.lv, player.money, player.bq_money_num));
        Assert.Null(XComLvUpUi.self);
    }

    [Fact]
    public void At_the_top_level_only_the_way_back_works()
    {
        Data.GetBing(rifleman)!.lv = 15;
        string heard = "";
        XComLvUpUi.Open(XComLvUpUi.k_bing, rifleman, () => heard += "yes", () => heard += "back");
        game.Run(.4f);
        Tap("ok_btn", "close");
        // Both callbacks append to one string, so a stray "yes" or a second "back" would show.
        Assert.Equal("back", heard);
    }

    [Fact]
    public void Changes_have_their_sign_and_unit_and_no_change_has_no_text()
    {
        XStaticMgr.instance = new();
        Lay(
            new SItemlvTable { id = "x_1", cd_time = 12.5f, damage = 1000, item_time = 3 },
            new SItemlvTable { id = "x_2", cd_time = 12.1f, damage = 2200, item_time = 3 },
            new SItemlvTable { id = "y_1", item_time = 3 }, new SItemlvTable { id = "y_2", item_time = 3.5f });
        // The gains come from rows 1 and 2: 12.1 - 12.5 gives -0.4, 2200 - 1000 gives +1.2K, and 3
        // to 3 gives no gain. Attributes that are zero, as in the y rows, get no entry.
        Assert.Equal([new("冷却", "12.5", "-0.4"), new("伤害", "1K", "+1.2K"), new("持续时长", "3")], AttrTexts.ItemGains("x", 1));
        Assert.Equal([new("持续时长", "3", "+0.5")], AttrTexts.ItemGains("y", 1));
        Assert.Equal(1, ArmyTexts.Share(0, 0));
    }
}
