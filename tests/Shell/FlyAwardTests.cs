/*
 * Checks how reward pictures fly to their target and when the callbacks for a picture and for the
 * whole flight run. Fly puts a button and a bar on a canvas and starts a flight between them,
 * whose callbacks append to heard, and Icons finds the pictures still in the air. The tests then
 * advance the game by chosen stretches and compare positions and callback order. The theory on
 * reward strings goes through the lobby's award entry instead and notes its callbacks as signs in
 * one string.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class FlyAwardTests
{
    readonly List<string> heard = [];

    /// <summary>Lets diamonds fly from one widget to another.</summary>
    void Fly(out Node bar, bool isup = false)
    {
        var screen = new Node("screen");
        screen.Add<Canvas>();
        var button = new Node("button", screen);
        button.Add<Image>().Rect.AnchoredPosition = new Vector2(0, -600);
        bar = new Node("bar", screen);
        bar.Add<Image>().Rect.AnchoredPosition = new Vector2(300, 900);
        FlyAward.FlyUIToUI(FlyAward.fly_diamond, button, bar, isup, cbOne: () => heard.Add("one"), cbOver: () => heard.Add("over"));
    }

    /// <summary>
    /// Inactive children and those that carry an XLineRenderer do not count as pictures.
    /// </summary>
    static Node[] Icons() => [.. Scenes.Find<FlyAwardUi>()!.Node.Children.Where(icon => icon.Active && icon.Get<XLineRenderer>() == null)];

    [Fact]
    public void Four_pictures_burst_out_and_arrive_also_in_a_pause()
    {
        using var game = TestGame.Start();
        XUpdate.Pause();
        Fly(out var bar);
        game.Run(.42f);
        Assert.Equal(4, Icons().Length);
        Assert.All(Icons(), icon => Assert.InRange(icon.Position.Y, 260, 460));
        // The three runs add up to 0.95 s. Four pictures then have given three "one" and a single
        // "over", not four and one.
        game.Run(.38f);
        Assert.InRange(Vector3.Distance(Icons()[0].Position, bar.Position), 0, 600);
        game.Run(.15f);
        Assert.Equal(["one", "one", "one", "over"], heard);
        Assert.Null(Scenes.Find<FlyAwardUi>());
    }

    [Fact]
    public void A_flight_keeps_to_the_times_that_it_is_given()
    {
        using var game = TestGame.Start();
        XFlyAwardUi.Open(FlyAward.fly_money, false, 2, () => heard.Add("one"), () => heard.Add("over"), 99, true, 0, 0, 0, 100, 100, 0,
            exclosetime: 1, spread: 10, interval: 0, spreadTIme: .1f, flyTime: .1f, flyInterval: 1);
        // One picture still shows after the first second and none after the second, yet "over"
        // comes only within the next 0.4 s.
        game.Run(1);
        Assert.Single(Icons());
        game.Run(1);
        Assert.Equal(["one"], heard);
        Assert.Empty(Icons());
        game.Run(.4f);
        Assert.Equal(["one", "over"], heard);
    }

    /// <summary>+ and - stand for the screens callback, 1 and 0 for the flights.</summary>
    [Theory]
    [InlineData("金钱,0,0,500|钻石,0,0,20", "11 00")]
    [InlineData("经验,0,0,9", "1 0")]
    [InlineData("兵种,21,1,1|金钱,0,0,500", "-+ ")]
    [InlineData("金钱,0,0,500|兵种碎片,21,1,3|钻石,0,0,20", "-+1 0")]
    [InlineData("装备,e1,0,1", "-+ ")]
    [InlineData("载具碎片,24,0,10", "-+ ")]
    [InlineData("", " ")]
    public void Rewards_show_in_their_own_way(string rewards, string expected)
    {
        using var game = TestGame.Enter();
        game.Run(1);
        string heard = "";
        var lobby = XMainGame.instance;
        XUIManager.OpenAward(rewards, open => heard += open ? '+' : '-', flying => heard += flying ? '1' : '0', UiLocator.Find("star_btn"));
        if (XGetAwardUi.self != null || XBingZhongHeChengUi.self != null)
        {
            game.Run(2.5f);
            game.Tap("back_btn");
        }
        Assert.Equal((heard.Contains('1'), heard.Count(sign => sign == '1')), (lobby.fly_award, lobby.flyawardTypeS.Count));
        // The blank parts what was heard before the flights land from what comes after: "11 00"
        // means two flights began at once and both ended within the last 1.2 s.
        heard += ' ';
        game.Run(1.2f);
        Assert.Equal(expected, heard);
        Assert.True(!lobby.fly_award && lobby.flyawardTypeS.Count == 0);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_callback_runs_once_whatever_ends_it(bool rises)
    {
        using var game = TestGame.Start();
        Fly(out _, isup: rises);
        game.Run(rises ? 2 : .5f);
        foreach (var root in Scenes.Roots.ToArray()) root.DestroyNow();
        Assert.Equal("over", heard[^1]);
        Assert.Single(heard, "over");
    }
}
