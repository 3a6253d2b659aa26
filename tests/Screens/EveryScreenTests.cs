namespace Convoy.Tests;

/// <summary>Opens every screen with its logic, through the previews, for a player late in the game.</summary>
public sealed class EveryScreenTests
{
    [Fact]
    public void Every_screen_opens_without_an_error_or_a_dead_button()
    {
        var unseen = typeof(XMain).Assembly.GetTypes().Where(type => !type.IsAbstract && IsScreen(type)).ToHashSet();
        HashSet<string> clickKeys = [.. XImGuide.k_click_key_s, .. XImGuide.k_unreachable_click_key_s];
        List<string> faults = [];
        foreach (string preview in PreviewCatalog.Names)
        {
            using var game = TestGame.Enter();
            SamplePlayer.Late.Enter();
            try { PreviewCatalog.Open(preview); }
            catch (Exception fault) { faults.Add($"{preview}: {fault}"); }
            foreach (float seconds in new[] { .1f, 1, 5 })
            {
                game.Run(seconds);
                unseen.ExceptWith(Scenes.FindAll<Component>().Select(component => component.GetType()));
                clickKeys.RemoveWhere(key => XGuide.instance.getClickKeyTrans(key) != null);
            }
            faults.AddRange(game.Errors.Select(error => $"{preview}: {error}"));
            faults.AddRange(Scenes.FindAll<Button>().Where(IsDead).Select(button => $"{preview}: {button.Node.PathName} has no handler"));
        }
        faults.AddRange(unseen.Select(type => $"no preview opens {type.Name}"));
        faults.AddRange(clickKeys.Select(key => $"no screen of a preview registers the tutorial's click key {key}"));
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    static bool IsScreen(Type? type) =>
        type is not null && (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(GameScreen<,>) || IsScreen(type.BaseType));

    /// <summary>A button may also be served by a press or drag listener on its object.</summary>
    static bool IsDead(Button button) => button.IsOn && button.Interactable && !button.HasHandler
        && !button.Node.Components.Any(other => other is IPointerHandler and not Button);
}
