/*
 * Checks that items draw on one common stock of blueprints, and that a locked item has to be
 * unlocked before it can be raised. The constructor lays three items: i2 and i10 are open from the
 * start and i3 is locked.
 */
namespace Convoy.Tests;

public sealed class ItemTests : PlayerTest
{
    public ItemTests()
    {
        Lay(new SItemTable { id = "i2" }, new SItemTable { id = "i10", unlocklv = 1 }, new SItemTable { id = "i3", unlocklv = 2 });
        Lay(Level("i2", 1), Level("i2", 2, 100, 5), Level("i10", 1), Level("i10", 2, 100, 5), Level("i3", 1), Level("i3", 2));
        Begin();
    }

    /// <summary>
    /// The row of the level to be reached holds the price, so going from 1 to 2 costs i2 or i10 100
    /// money and 5 blueprints, and i3 nothing.
    /// </summary>
    static SItemlvTable Level(string id, int lv, long money = 0, int blueprints = 0) => new() { id = $"{id}_{lv}", money = money, suipian = blueprints };

    [Fact]
    public void Blueprints_serve_all_items_together()
    {
        // Ids are ordered as text, which puts i10 before i2.
        Assert.Equal(["i10", "i2", "i3"], Data.playerItemS!.playeritem_s);
        XPlayerController.actionMoney(150, true);
        Assert.Equal(-1, XItemController.actionSuipian(0, true));
        Assert.Equal(0, XItemController.actionSuipian(9, true));
        Assert.Equal(-1, XItemController.actionSuipian(-10, true));

        Assert.Equal(new dataCheck(0, 1), XItemController.actionCheckLvUp("i2"));
        Assert.Equal(0, XItemController.actionLvUp("i10"));
        // 9 - 5 blueprints and 150 - 100 money remain, too little for i2, whose check changes from
        // 1 to 0.
        Assert.Equal((2, 4, 50), (Data.GetItem("i10")!.lv, Data.playerItemS.suipian, Data.player!.money));
        Assert.Equal(new dataCheck(0, 0), XItemController.actionCheckLvUp("i2"));
        Assert.Equal(-1, XItemController.actionLvUp("i2"));
        Assert.Equal(dataCheck.Refused, XItemController.actionCheckLvUp("i10"));     // at the top

        Restart();
        Assert.Equal("i10,i2,i3|4", Saved("playeritems"));
        Assert.Equal("i10|2|1", Saved("itemi10"));
    }

    [Fact]
    public void A_locked_item_cannot_be_raised()
    {
        Assert.Equal(dataCheck.Refused, XItemController.actionCheckLvUp("i3"));
        Assert.Equal(0, XItemController.actionUnlock("i3"));
        Assert.Equal(-1, XItemController.actionUnlock("i3"));
        Assert.Equal(["i3"], XRedPoint.instance.red_prop_card);
        Assert.Equal(0, XItemController.actionLvUp("i3"));
    }
}
