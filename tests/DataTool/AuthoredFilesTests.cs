/*
 * Puts broken files of seven types before the checker at once and expects a fault for each, so
 * that one bad file can't hide the next.
 */
using Convoy.DataTool;

namespace Convoy.Tests;

public sealed class AuthoredFilesTests
{
    [Fact]
    public void Errors_in_all_file_types_are_reported_in_one_run_with_file_and_line()
    {
        using var game = TestGame.Start();
        // unit.tree and walk.anim are wrong only in relation to each other: the tree asks for a
        // clip 'fly' that the set lacks, and the set moves a 'wing' that the tree lacks.
        var files = new OverlaySource
        {
            ["style.sheet"] = "colour a = #12345",
            ["unit.tree"] = "unit\n  + Animator set=walk defaultState=fly\n  leg",
            ["walk.anim"] = "walk 1\n  leg at-x 0=1\n  wing at-x 0=1",
            ["cut.svg"] = "<svg viewBox=\"0 0 1 1\">\n<path",
            ["bang.sound"] = "clip level=loud\nsine 100",
            ["tune.music"] = "sing",
            ["Jsons/guide.json"] = "[\n{]",
        };
        string[] expected =
        [
            "data/style.sheet(1): error", "data/bang.sound(1): error", "data/tune.music(1): error",
            "data/unit.tree(2): error: walk has no clip 'fly'", "data/walk.anim(3): error: nothing that plays these clips has a part 'wing'",
            "data/cut.svg(2): error", "data/Jsons/guide.json(2): error",
        ];
        var faults = AuthoredFiles.Check(files);
        Assert.All(expected, start => Assert.Contains(faults, fault => fault.StartsWith(start, StringComparison.Ordinal)));
        // Whatever the game logged during the check must also be among the returned faults.
        Assert.Empty(game.TakeErrors().Except(faults));
    }
}
