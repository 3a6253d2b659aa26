/*
 * Plays four rounds of battles and scene changes and checks that nothing piles up in the process.
 */
namespace Convoy.Tests;

public sealed class EnduranceTests
{
    [Fact]
    public void Battles_and_scene_changes_leave_nothing_behind()
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        var rounds = Enumerable.Range(0, 4).Select(_ => Endurance.PlayRound(fightSeconds: 5)).ToList();
        // The second round is the measure, so that whatever is loaded once in the first does not
        // count as growth.
        var (warm, last) = (rounds[1], rounds[^1]);
        Assert.False(last.HasGrownSince(warm), $"{warm} became {last}");
    }
}
