/*
 * Checks two displays of the player's resources: the money label in the lobby and the floating
 * number for a change of troops. Both tests enter the lobby, change a value, step the game and
 * read the result back from the nodes.
 */
namespace Convoy.Tests;

public sealed class ResourceBarTests : LobbyTest
{
    /// <summary>
    /// Digits are cut, not rounded: 9,999 becomes 9.99K rather than 10K, and 123.456 million
    /// becomes 123.4M.
    /// </summary>
    [Theory]
    [InlineData("en", 9_999, "9.99K")]
    [InlineData("en", 123_456_789, "123.4M")]
    [InlineData("zh", 9_999, "9999")]
    [InlineData("zh", 123_456_789, "1.23亿")]
    public void Money_is_short_and_waits_for_coins_in_flight(string language, long money, string text)
    {
        Device.Language = language;
        Enter();
        var label = UiLocator.Find("moneyGo/label").Get<Text>()!;
        // While the money type is in this list the label keeps its old amount; one step after the
        // list is emptied it catches up.
        Flow.flyawardTypeS.Add(XStaticTypeS.k_t_money);
        Data.player!.money = money;
        game.Step();
        Assert.Equal("0", label.Content);
        Flow.flyawardTypeS.Clear();
        game.Step();
        Assert.Equal(text, label.Content);
    }

    [Theory]
    [InlineData(3, "bule_num", "+3")]
    [InlineData(-12, "red_num", "-12")]
    public void A_change_of_troops_floats_up_in_pictures(int change, string template, string shown)
    {
        Enter();
        var bar = XMainStartUi.instance!.xpropertyUi;
        bar.ShowBingli();
        bar.ShowBingLiAni(0);
        bar.ShowBingLiAni(change);
        game.Run(.2f);
        var number = Node.FindActive(template)!;
        // The last letter of each sprite path gives the character: a digit stands for itself, and
        // an "s" is a plus if the path ends in "plus", otherwise a minus.
        Assert.Equal(shown, string.Concat(number.GetAllBelow<Image>()
            .Select(image => image.Sprite!.Path[^1] switch { 's' => image.Sprite.Path.EndsWith("plus") ? '+' : '-', var digit => digit })));
        game.Run(1);
        // The variable still holds its reference, but a destroyed node compares equal to null.
        Assert.True(number == null);
    }
}
