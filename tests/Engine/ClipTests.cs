/*
 * Tests the text formats for music and for single sounds through Resources.Clip. Read puts one
 * file into a fresh source, and its ending decides the format. Callers start a TestGame
 * beforehand, since that collects the errors they check.
 */
namespace Convoy.Tests;

public sealed class ClipTests
{
    static AudioClip? Read(string name, string text)
    {
        Resources.Source = new OverlaySource { [name] = text };
        return Resources.Clip("tune");
    }

    [Fact]
    public void Music_knows_its_length_and_its_notes()
    {
        using var game = TestGame.Start();
        var clip = Read("tune.music", """
            beat tempo=120 steps=2 bar=4
            voice guitar level=.5
              string 1 fall=2
              play a4 - . c#4+a3 | - . a5 .
            voice drum
              sine 90 fall=.2
              play x . . .
            """)!;
        Assert.Empty(game.Errors);
        // A step lasts 60 / 120 / 2 = .25 seconds, so the guitar's 8 steps make 2 seconds. The
        // drum has one bar of 4 and repeats to fill them.
        Assert.Equal((2, true), (clip.Length, clip.Wraps));
        Assert.Equal(
            [(0, 440, .5f), (.75f, 277, .5f), (.75f, 220, .5f), (1.5f, 880, .25f), (0, 1, .25f), (1, 1, .25f)],
            clip.Notes.Select(note => (note.At, MathF.Round(note.Pitch), note.Hold)));
    }

    [Fact]
    public void A_sound_is_as_long_as_its_longest_layer()
    {
        using var game = TestGame.Start();
        var clip = Read("tune.sound", "clip level=.5\nnoise rise=.1 fall=.2\nsine 75,45 at=.3 rise=0 hold=.1 fall=.2 # thump");
        // The noise ends at .1 + .2 = .3, the sine at .3 + 0 + .1 + .2 = .6, which counts.
        Assert.Equal((.6f, false, .5f), (clip!.Length, clip.Wraps, clip.Level));
        Assert.Null(Resources.Clip("missing"));
    }

    [Fact]
    public void All_errors_are_reported_with_file_and_line()
    {
        using var game = TestGame.Start();
        Read("tune.music", """
            beat tempo=120 steps=2 bar=4
            voice guitar loud=3
              string 0 fall=2
              sine 1 fall=2
              play a4 - . h4
              play a4 - .
              play a4 - . .
            voice drum
              humm 90
              play x . . . | x . . .
            """);
        string[] expected = ["(2)", "(3)", "(5)", "(6)", "(8)", "(9)"];
        var errors = game.TakeErrors();
        // Six errors and six different lines to find: together this means one error per line, in
        // any order, and none for the other lines.
        Assert.Equal(expected.Length, errors.Count);
        foreach (string line in expected)
            Assert.Contains(errors, error => error.StartsWith($"data/tune.music{line}: error:", StringComparison.Ordinal));
    }
}
