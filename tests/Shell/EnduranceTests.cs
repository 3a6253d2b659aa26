namespace Convoy.Tests;

public sealed class EnduranceTests
{
    [Fact]
    public void Battles_and_scene_changes_leave_nothing_behind()
    {
        using var game = TestGame.Enter();
        SamplePlayer.Late.Enter();
        var rounds = Enumerable.Range(0, 4).Select(_ => Endurance.PlayRound(fightSeconds: 5)).ToList();
        var (warm, last) = (rounds[1], rounds[^1]);
        Assert.InRange(last.Objects, 1, warm.Objects + 20);
        Assert.InRange(last.Bytes, 1, warm.Bytes + 2_000_000);
        Assert.Empty(game.Errors);
    }
}
