/*
 * Checks how a number made of pictures is set in a row, using a small tree of its own with the two
 * templates "1" and "2". It sets a text, steps the game and reads the positions of the visible
 * pictures.
 */
namespace Convoy.Tests;

public sealed class BitmapNumberTests
{
    /// <summary>
    /// Each picture is 40 wide and the gap is 2, so neighbours stand 42 apart and three characters
    /// span 84, which starts at 0, ends at 0 or is centred.
    /// </summary>
    [Theory]
    [InlineData("is_right=true", 0, 84)]
    [InlineData("", -42, 42)]
    [InlineData("is_left=true", -84, 0)]
    public void Characters_are_laid_out_in_a_row(string side, float first, float last)
    {
        using var game = TestGame.Start();
        Resources.Source = new OverlaySource
        {
            ["icons/one.svg"] = "<svg viewBox=\"0 0 40 60\"/>",
            ["number.tree"] = $"""
                number  size=10x10 + XBmpNum offset=2 {side}
                  1  size=40x60 + Image sprite=icons/one
                  2  size=40x60 + Image sprite=icons/one
                """,
        };
        var number = XTools.Clone("number")!.Get<XBmpNum>()!;
        float[] Places() => [.. number.Node.Children.Where(child => child.Active && child.Get<Image>()!.Enabled).Select(child => child.LocalPosition.X)];
        XTools.SetText(number, "121");
        game.Run(.05f);
        Assert.Equal([first, (first + last) / 2, last], Places());
        XTools.SetText(number, "1x");
        game.Step();
        // No template is called "x", so that character takes no place.
        Assert.Single(Places());
        // Two templates and the three pictures of "121" make five: the shorter text hides spare
        // pictures and neither adds nor removes any.
        Assert.Equal(5, number.Node.ChildCount);
    }
}
