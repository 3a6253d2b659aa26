namespace Convoy.Tests;

public sealed class TestGameTests
{
    [Fact]
    public void A_table_that_one_test_replaces_is_back_for_the_next()
    {
        using (TestGame.Start())
        {
            PlayerTest.Lay<SShopLotterySetTable>();
            Assert.Empty(XShopController.DrawLotterys("box_equip_1", 0, ""));
        }
        using (TestGame.Start()) Assert.NotEmpty(XShopController.DrawLotterys("box_equip_1", 0, ""));
    }
}
