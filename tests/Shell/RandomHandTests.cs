using System.Numerics;

namespace Convoy.Tests;

/// <summary>Somebody presses and drags all over the screen.</summary>
public sealed class RandomHandTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void No_press_leaves_the_game_dead_or_logs_an_error(int seed)
    {
        using var game = TestGame.Enter();
        var dice = new Random(seed);
        Vector2 Anywhere() => new Vector2(dice.NextSingle(), dice.NextSingle()) * Engine.Screen.Size;
        for (int i = 0; i < 300; i++)
        {
            game.Move(Anywhere());
            Pointer.FeedButton(true);
            game.Step();
            if (dice.Next(4) == 0) game.Move(Anywhere());
            game.Release();
            game.Run(dice.Next(8) * .1f);
            Assert.True(game.Errors.Count == 0, $"press {i}: {string.Join('\n', game.Errors)}");
        }
        game.Run(5);
        Assert.NotNull(XTouch.GetEventSystem());
    }
}
