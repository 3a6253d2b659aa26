/*
 * Checks that one test's tables and logged errors are kept apart from the next test's.
 */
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
        // Starting again must bring back the shared tables, which an empty one laid into them
        // would spoil.
        using (TestGame.Start()) Assert.NotEmpty(XShopController.DrawLotterys("box_equip_1", 0, ""));
    }

    [Fact]
    public void Errors_that_no_one_expected_fail_the_test_at_its_end_whichever_world_logged_them()
    {
        using (var game = TestGame.Enter())
        {
            Log.Error("as planned");
            game.ExpectErrors("planned");
            Log.Error("before the restart");
            GameStart.Restart(seed: 1);
            Log.Error("after it");
        }
        // The expected error was taken; the other two outlive both the restart and the game's
        // disposal.
        var failure = Assert.Throws<Xunit.Sdk.FailException>(() => new LoggedErrors().After(null!));
        Assert.EndsWith(":\nbefore the restart\nafter it", failure.Message);
    }
}
