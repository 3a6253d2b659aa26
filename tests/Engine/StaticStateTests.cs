/*
 * Turns the static fields of the game's assembly into text before and after a played world and
 * compares the two lists, so that state left behind by a world shows up as a new line.
 */
using System.Collections;
using System.Reflection;
using Convoy.Game.XUIFW;

namespace Convoy.Tests;

public sealed class StaticStateTests
{
    const int maxDepth = 3;

    [Fact]
    public void No_static_of_the_game_outlives_a_world()
    {
        World.End();
        var before = Describe();
        using (var game = TestGame.Enter())
        {
            SamplePlayer.Late.Enter();
            game.Tap("star_btn");
            game.Run(20);
            // If play changed no static, the check after the block would pass without proving
            // anything.
            Assert.NotEmpty(Describe().Except(before));
        }
        Assert.Empty(Describe().Except(before));
    }

    [Fact]
    public void A_singleton_ends_with_its_world()
    {
        var messages = XUIMsg.Instance;
        World.End();
        Assert.NotSame(messages, XUIMsg.Instance);
    }

    static List<string> Describe() => [.. StaticState.FieldsOf(typeof(XMain).Assembly)
        .Select(field => $"{field.DeclaringType}.{field.Name} = {Describe(field.GetValue(null), 0)}")];

    /// <summary>
    /// The order of the arms matters: a string is also IEnumerable and would otherwise be listed by
    /// character. The depth limit ends the walk through objects that refer to each other.
    /// </summary>
    static string Describe(object? value, int depth) => value switch
    {
        null => "null",
        string or Enum or Delegate or EngineObject => value.ToString()!,
        _ when value.GetType().IsPrimitive => value.ToString()!,
        _ when depth == maxDepth => "...",
        IEnumerable items => $"[{string.Join(", ", items.Cast<object>().Select(item => Describe(item, depth + 1)))}]",
        _ => string.Join(", ", value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Select(field => Describe(field.GetValue(value), depth + 1))),
    };
}
