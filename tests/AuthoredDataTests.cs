namespace Convoy.Tests;

/// <summary>Goes through everything under data/, so that each new screen, model and scene is covered by itself.</summary>
public sealed class AuthoredDataTests
{
    [Fact]
    public void Every_template_loads_and_lives_for_some_frames_without_an_error()
    {
        using var game = TestGame.Start();
        Assert.NotNull(Resources.Style.Text("title"));
        foreach (string file in Resources.Source.List("").Where(file => file.EndsWith(".tree", StringComparison.Ordinal)))
        {
            var template = Resources.Template(file[..^".tree".Length]);
            var clone = Node.Clone(template!, null);
            game.Run(seconds: .1f);
            clone.DestroyNow();
            Assert.True(game.Errors.Count == 0, $"{file}:\n{string.Join('\n', game.Errors)}");
        }
        Assert.Empty(game.Errors);
    }
}
