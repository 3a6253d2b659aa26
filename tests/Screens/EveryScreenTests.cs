/*
 * Opens the previews in turn and gathers what goes wrong as lines of text instead of stopping at
 * the first fault. Two sets shrink along the way, the screen types not yet seen and the tutorial's
 * click keys not yet registered, and whatever remains in them at the end is a fault too. A second
 * test opens a few previews for a new player and accepts no error.
 */
using System.Text.RegularExpressions;

namespace Convoy.Tests;

/// <summary>Opens every screen with its logic, through the previews, for a player late in the game.</summary>
public sealed class EveryScreenTests
{
    [Fact]
    public void Every_screen_opens_without_an_error_a_dead_button_or_an_untranslated_text()
    {
        HashSet<string> clickKeys = [.. XImGuide.k_click_key_s, .. XImGuide.k_unreachable_click_key_s];
        var unseen = PreviewCatalog.Screens.ToHashSet();
        List<string> faults = [];
        foreach (string preview in PreviewCatalog.Names)
        {
            // A new game for each preview, disposed at the end of the pass, keeps errors and open
            // windows from being blamed on the next one.
            using var game = TestGame.Enter();
            SamplePlayer.Late.Enter();
            // An exception becomes a fault, and the checks below still run on whatever did open.
            try { PreviewCatalog.Open(preview); }
            catch (Exception fault) { faults.Add($"{preview}: {fault}"); }
            // The waits add up, so the screen is looked at after .1, 1.1 and 6.1 seconds, which
            // catches texts that appear only briefly or late.
            foreach (float seconds in new[] { .1f, 1, 5 })
            {
                game.Run(seconds);
                unseen.ExceptWith(Scenes.FindAll<Component>().Select(component => component.GetType()));
                clickKeys.RemoveWhere(key => XGuide.instance.getClickKeyTrans(key) != null);
                faults.AddRange(Scenes.FindAll<Text>().Where(IsUntranslated).Select(text => $"{preview}: {text} shows '{text.Content}'"));
            }
            faults.AddRange(game.TakeErrors().Select(error => $"{preview}: {error}"));
            faults.AddRange(Scenes.FindAll<Button>().Where(IsDead).Select(button => $"{preview}: {button.Node.PathName} has no handler"));
        }
        faults.AddRange(unseen.Select(type => $"no preview opens {type.Name}"));
        faults.AddRange(clickKeys.Select(key => $"no screen of a preview registers the tutorial's click key {key}"));
        // A text that stays wrong is found at up to three looks, so duplicates are dropped from
        // the report.
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    [Theory]
    [InlineData("StoreCabinet")]
    [InlineData("StorePickGift")]
    [InlineData("HuntersGift")]
    [InlineData("LineUpTroopInfo")]
    [InlineData("ZombieLobby")]
    [InlineData("ItemTankOutOfRange")]
    public void A_preview_unlocks_what_a_new_player_lacks(string preview)
    {
        using var game = TestGame.Enter();
        SamplePlayer.New.Enter();
        PreviewCatalog.Open(preview);
        game.Run(1);
        Assert.Empty(game.Errors);
    }

    /// <summary>Chinese or a language key in the English game. The console answers in Chinese on purpose.</summary>
    static bool IsUntranslated(Text text) => text.IsOn && text.Node.GetAbove<GMCmdUi>() == null
        && Regex.IsMatch(text.Content, @"\p{IsCJKUnifiedIdeographs}|^[a-z]+(_[a-z0-9]+)+$");

    /// <summary>A button may also be served by a press or drag listener on its object.</summary>
    static bool IsDead(Button button) => button.IsOn && button.Interactable && !button.HasHandler
        && !button.Node.Components.Any(other => other is IPointerHandler and not Button);
}
