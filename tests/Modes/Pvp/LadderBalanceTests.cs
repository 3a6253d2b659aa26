/*
 * Pits one army, at a season's start or after a month, against ladder opponents and bounds its win
 * rates. Each round draws a new offer first, then fights its last entry as the weakest and its
 * first as the strongest.
 */
namespace Convoy.Tests;

public sealed class LadderBalanceTests
{
    const int matches = 30;

    /// <param name="points">The start of a season, and where a month's army stops climbing.</param>
    [Theory]
    [InlineData(false, 950)]
    [InlineData(true, 2350)]
    public void The_weakest_on_offer_is_mostly_beaten_and_the_strongest_sometimes(bool isAfterMonth, long points)
    {
        using var game = TestGame.Enter();
        (isAfterMonth ? LadderArmy.Month : LadderArmy.Opening).Enter();
        var record = XDataMgr.instance.pvp!;
        record.point = points;
        int weakest = 0, strongest = 0;
        for (int i = 0; i < matches; i++)
        {
            XPvpController.actionMatchEnmeys(isChange: true);
            if (LadderArmy.Fight(record.fight_enmeys.Keys.Last()).isWin) weakest++;
            if (LadderArmy.Fight(record.fight_enmeys.Keys.First()).isWin) strongest++;
        }
        // Of 30 matches, 17 or more must be won here, and 3 to 18 below.
        Assert.InRange(weakest / (float)matches, .55f, 1);
        Assert.InRange(strongest / (float)matches, .1f, .6f);
    }
}
