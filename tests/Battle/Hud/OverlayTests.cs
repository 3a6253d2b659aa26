/*
 * Checks what floats above the battlefield: health bars, rising numbers and dropped items. The
 * last two are opened on a unit that is destroyed right away, so they have to finish, clean up and
 * call back without it.
 */
using static Convoy.Tests.HudFixture;

namespace Convoy.Tests;

public sealed class OverlayTests
{
    [Fact]
    public void Only_a_wounded_unit_shows_the_bar_of_its_side()
    {
        using var game = TestGame.Enter();
        var bar = HP.Create();
        bar.ShowHp(100, 100, 12, 2, 50, isGood: false);
        Assert.False(bar.Node.Active);
        // One lost point is enough to show the bar. An enemy fills hp2 and leaves hp hidden; 99 of
        // 100 gives a fill of .99.
        bar.ShowHp(99, 100, 12, 2, 50, isGood: false);
        Assert.Equal((true, false, true, .99f), (bar.Node.Active, bar.hp.Node.Active, bar.hp2.Node.Active, bar.hp2.Fill));

        var point = Camera.Main!.WorldToScreen(new(12, 2, 50));
        Assert.Equal(point.X, bar.Node.Position.X, .1f);
        Assert.Equal(point.Y, bar.Node.Position.Y, .1f);
        Assert.Equal("hp_canvas", bar.Node.Parent!.Name);
    }

    [Fact]
    public void Numbers_outlive_their_unit_and_remove_themselves()
    {
        using var game = TestGame.Enter();
        var unit = new Node("unit");
        XDropTiliUi.Open(-12, unit);
        XDropBloodUi.Open(7, unit, XDropBloodUi.add_life);
        // Three numbers are opened but two texts are expected, as kind 3 adds none. The loss of 12
        // is written as "i12", the gain as "+7".
        XDropBloodUi.Open(7, unit, 3);
        unit.DestroyNow();
        game.Run(.1f);
        Assert.Equal(["i12", "+7"], XDropUiContainer.container.GetAllBelow<XBmpNum>().Select(number => number.text));
        game.Run(1.2f);
        Assert.Equal(0, XDropUiContainer.container.ChildCount);
    }

    /// <summary>
    /// The three ways to end a drop are a tap, waiting it out, and the battle ending.
    /// </summary>
    [Theory]
    [InlineData("tap", .6f)]
    [InlineData("wait", 3.6f)]
    [InlineData("end", .1f)]
    public void A_dropped_item_is_taken_exactly_once(string how, float seconds)
    {
        using var game = Fight();
        var giver = new Node("giver") { Position = XGame.instance!.baseCar!.Node.Position + new System.Numerics.Vector3(0, 0, 8) };
        List<string> calls = [];
        var drop = XDropAwardUi.Open("i2", giver, () => calls.Add("closed"), () => calls.Add("taken"), 0);
        drop.ShowAniOver();
        giver.DestroyNow();
        game.Step();
        if (how == "tap") game.Tap("trans/btn");
        if (how == "end") XGame.instance.isOverIng = true;
        game.Run(seconds);
        // The variable still holds its reference, so this relies on the type's own == treating a
        // destroyed object as null; Assert.Null would not do.
        Assert.True(drop == null);
        // The extra 4 s outlast the waiting time, so a second "taken" after a tap would be caught.
        game.Run(4);
        Assert.Equal(["taken", "closed"], calls);
    }
}
