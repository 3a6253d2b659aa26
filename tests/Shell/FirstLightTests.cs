/*
 * Starts the small FirstLight scene without the rest of the game, and follows one soldier up the
 * lane and back.
 */
using Convoy.Game;

namespace Convoy.Tests;

public sealed class FirstLightTests
{
    [Fact]
    public void The_button_sends_the_soldiers_up_the_lane_and_back()
    {
        using var game = TestGame.Start();
        FirstLight.Begin();
        game.Run(1);
        var soldier = Node.FindActive("waiting")!.Find("one")!;
        var camp = soldier.Position;

        game.Tap("go");
        game.Run(10);
        Assert.True(soldier.Position.Z > camp.Z + 10);

        game.Tap("go");
        game.Run(10);
        // The comparison is exact: the soldier must stand on his old place, not merely near it.
        Assert.Equal(camp, soldier.Position);
        Assert.Empty(game.Errors);
    }
}
