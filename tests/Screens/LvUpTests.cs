/*
 * Drives the level-up screen in the lobby. The test overwrites the rewards and unlocks in the
 * static row for level 2, gives the player exactly the experience that row asks for, and compares
 * the visible cells, the level label and the money gained. The back button must then close the
 * screen and set the flag for flying rewards.
 */
namespace Convoy.Tests;

public sealed class LvUpTests : LobbyTest
{
    [Theory]
    [InlineData("", "", 0, 0)]
    [InlineData("天赋石,0,0,2|兵种碎片,21,0,5", "开关,任务", 2, 0)]
    [InlineData("天赋石,0,0,2", "上阵兵种上限,0,3|上阵载具上限,0,1", 1, 1)]
    public void A_new_level_shows_its_rewards_and_lets_the_player_continue(string otherreward, string unlock, int won, int opened)
    {
        Enter();
        var row = XStaticMgr.instance.GetLvTable(2)!;
        // The row is shared static data, so its texts are kept here and restored in the finally
        // block even when an assertion throws.
        var (oldReward, oldUnlock) = (row.otherreward, row.unlock);
        (row.otherreward, row.unlock) = (otherreward, unlock);
        try
        {
            long money = Data.player!.money;
            Data.player.exp = row.exp;
            game.Run(6);
            Assert.Equal((won, opened), (Shown("award_trans"), Shown("unlock_trans")));
            Assert.Equal(("2", row.money), (UiLocator.Find("last_go/label").Get<Text>()!.Content, Data.player.money - money));

            game.Tap("back_btn");
            game.Run(.1f);
            Assert.True(XLvUpUi.self == null && Flow.fly_award, "the money does not fly in");
            Assert.Empty(game.Errors);
        }
        finally { (row.otherreward, row.unlock) = (oldReward, oldUnlock); }
    }

    /// <summary>
    /// A missing or inactive row counts as zero, and so does a cell whose award_go is hidden.
    /// </summary>
    static int Shown(string row) => Node.FindActive(row) is { } cells ? cells.Children.Count(cell => cell.Get<LvUpItemUi>()!.award_go.ActiveInTree) : 0;
}
