using System.Numerics;

namespace Convoy.Tests;

public sealed class TextTests
{
    /// <summary>
    /// The text needs a canvas above it, so each call creates a new screen. Wrapping is on unless
    /// the test turns it off.
    /// </summary>
    static Text Make(string content, float width, float height = 1000)
    {
        var text = new Node("text", new Node("screen").Add<Canvas>().Node).Add<Text>();
        text.Rect.SizeDelta = new Vector2(width, height);
        (text.Size, text.Wrap, text.Content) = (100, true, content);
        return text;
    }

    /// <summary>The visible characters, a stroke between lines.</summary>
    static string Lines(Text text)
    {
        // A change of the pen's Y marks a new line. Spaces and blank lines leave no trace in the
        // result, so "一\n\n二" gives a single stroke.
        string lines = "";
        float y = float.NaN;
        foreach (ref readonly var glyph in text.Glyphs)
        {
            if (lines != "" && glyph.Pen.Y != y) lines += "|";
            lines += glyph.Character;
            y = glyph.Pen.Y;
        }
        return lines;
    }

    [Theory]
    [InlineData("装甲车开往前线", 4, "装甲车开|往前线")]
    [InlineData("装甲车开，往前线", 4, "装甲车|开，往前|线")]                      // no line begins with a comma
    [InlineData("装甲车（往）前线", 4, "装甲车|（往）前|线")]                      // none ends with an opening bracket
    [InlineData("the long road home", 4.3f, "thelong|road|home")]
    [InlineData("敌军base在hill上", 4, "敌军|base在|hill上")]
    [InlineData("unbreakable", 3.2f, "unbre|akable")]
    [InlineData("一\n\n二", 9, "一|二")]
    [InlineData("装<color=#ff0000>甲<color=#00ff00>车</color>开</color>往", 4, "装甲车开|往")]
    [InlineData("a < b <color=x>", 20, "a<b<color=x>")]
    public void Lines_break_where_a_reader_expects_it(string content, float widthInCharacters, string lines)
    {
        using var game = TestGame.Start();
        var text = Make(content, widthInCharacters * 100);
        // Left-aligned lines are filled before they break, 4 and 3 characters here; the default
        // alignment would even them out.
        text.Align = TextAlign.Left;
        Assert.Equal(lines, Lines(text));
    }

    /// <summary>
    /// Eight characters in a width of seven become 4 and 4, not 7 and 1.
    /// </summary>
    [Theory]
    [InlineData("装甲车开往前线去", 7, "装甲车开|往前线去")]
    [InlineData("on we go to war", 6.5f, "onwego|towar")]
    [InlineData("a headquarters", 6.5f, "a|headquarters")]                      // no word is cut to even the lines out
    [InlineData("装甲车开往\n前线", 7, "装甲车开往|前线")]
    public void Centred_lines_get_similar_lengths(string content, float widthInCharacters, string lines)
    {
        using var game = TestGame.Start();
        Assert.Equal(lines, Lines(Make(content, widthInCharacters * 100)));
    }

    [Fact]
    public void A_fitting_text_shrinks_rather_than_cut_a_word()
    {
        using var game = TestGame.Start();
        var text = Make("headquarters", 500);
        // Without Fit, a word wider than its box is cut between letters, like "unbreakable" above.
        text.Fit = true;
        Assert.Equal("headquarters", Lines(text));
    }

    [Fact]
    public void Colour_tags_nest_take_no_width_and_fade_with_the_text()
    {
        using var game = TestGame.Start();
        var text = Make("a<color=#ff0000>b<color=#00ff00>c</color>d</color>e", 1000);
        Assert.Equal(Make("abcde", 1000).PreferredSize, text.PreferredSize);
        text.Colour = Colour.White.WithAlpha(.5f);
        Colour white = Colour.White.WithAlpha(.5f), red = new(1, 0, 0, .5f), green = new(0, 1, 0, .5f);
        // Each closing tag returns to the colour around it, so d is red again. The alpha of .5
        // comes from the text itself.
        Assert.Equal([white, red, green, red, white], text.Glyphs.ToArray().Select(glyph => glyph.Colour));
    }

    [Fact]
    public void A_fitting_text_shrinks_into_its_box_but_not_below_half()
    {
        using var game = TestGame.Start();
        var text = Make("装甲车", 240, 125);
        (text.Fit, text.Wrap) = (true, false);
        // Three characters need 300 at size 100, so a width of 240 gives 100 * 240 / 300 = 80. A
        // width of 10 would ask for far less, and the size stops at 50.
        Assert.Equal(80, text.DrawnSize);
        text.Rect.SizeDelta = new Vector2(10, 125);
        Assert.Equal(50, text.DrawnSize);
    }

    [Fact]
    public void A_fitted_rectangle_follows_its_text_at_once_and_never_wraps_it()
    {
        using var game = TestGame.Start();
        var text = Make("12,345 of 99", 10);
        text.Node.Add<FitContent>().Width = true;
        Assert.Equal(text.PreferredSize, text.Rect.Size);
        Assert.Equal("12,345of99", Lines(text));
        text.Content = "一\n二";
        // The widest line has one character, 100, and two lines are 2 * 125 = 250 high. No frame
        // is stepped before the size is read.
        Assert.Equal(new Vector2(100, 250), text.Rect.Size);
    }
}
