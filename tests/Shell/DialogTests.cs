using Convoy.Game;

namespace Convoy.Tests;

public sealed class DialogTests
{
    /// <summary>A screen with a button, and room for pop-ups.</summary>
    static Button Begin()
    {
        Resources.Source = new OverlaySource(Resources.Source)
        {
            ["lobby.tree"] = "lobby  fill + Canvas + UiRaycaster\n  go  size=200x100 + Image + Button",
            ["jump.tree"] = "jump  fill + Canvas order=5\n  paper  size=400x400 + Image + XDialog dialog_name=jump",
            ["still.tree"] = "still  fill + Canvas order=5\n  paper  size=400x400 + Image + XDialog dialog_name=still need_open_anim=false",
            ["scenes/camp.tree"] = "camp\n  ground",
        };
        return XTools.Clone("lobby")!.GetBelow<Button>()!;
    }

    static bool Usable => XTouch.GetEventSystem() != null;

    [Fact]
    public void Touch_is_held_until_the_last_overlay_closes()
    {
        using var game = TestGame.Start();
        var first = XLoadingUiAlpha.Open(0, false);
        var movie = XLoadingUiAlpha.Open(0, false);
        XLoadingMgr.Instance.OnLoadingOff(movie, isOnlyNum: true);
        XLoadingMgr.Instance.OnLoadingOn(first);                    // registered already: changes nothing
        Assert.True(XLoadingMgr.Instance.isAnyLoadingOn() && !Usable);
        first.Close();
        Assert.True(!XLoadingMgr.Instance.isAnyLoadingOn() && !Usable);
        movie.Close();
        movie.Close();
        Assert.True(!XLoadingMgr.Instance.isAnyLoadingOn() && Usable);
    }

    [Theory]
    [InlineData("jump", .28f)]
    [InlineData("still", .08f)]
    public void A_pop_up_holds_touch_until_it_stands_and_has_its_name_until_it_ends(string name, float opening)
    {
        using var game = TestGame.Start();
        Begin();
        XUpdate.Pause();
        var popUp = XTools.Clone(name)!;
        game.Run(opening);
        Assert.True(XLoadingMgr.Instance.isAnyLoadingOn() && !XDialogMgr.Instance.isAnyDialogOn());
        game.Run(.06f);
        Assert.True(!XLoadingMgr.Instance.isAnyLoadingOn() && XDialogMgr.Instance.IsDialogOpened(name));
        popUp.Destroy();
        game.Step();
        Assert.False(XDialogMgr.Instance.isAnyDialogOn());
    }

    /// <summary>Everything that may hold touch, in any order, at any moment, with a scene that loads or fails to load in between.</summary>
    [Fact]
    public void Whatever_opens_and_closes_in_whatever_order_the_game_stays_usable()
    {
        for (int seed = 1; seed <= 60; seed++)
        {
            using var game = TestGame.Start(seed: seed);
            Begin();
            var dice = new Random(seed);
            var popUps = new List<Node>();
            var overlays = new List<XLoadingUiBase>();
            for (int i = 0; i < 60; i++)
            {
                int one = dice.Next(8);
                if (one == 0) popUps.Add(XTools.Clone("jump")!);
                else if (one == 1) popUps.Add(XTools.Clone("still")!);
                else if (one == 2) overlays.Add(XLoadingUiAlpha.Open(dice.NextSingle(), dice.Next(2) == 0));
                else if (one == 3 && overlays.Count > 0) overlays[dice.Next(overlays.Count)].Close();
                else if (one == 4 && popUps.Count > 0) popUps[dice.Next(popUps.Count)].Destroy();
                else if (one == 5 && popUps.Count > 0) popUps[dice.Next(popUps.Count)].Active = dice.Next(2) == 0;
                else if (one == 6) XNewTipsUi.Tip($"{i}");
                else if (one == 7 && dice.Next(4) == 0) XSceneLoader.Load(dice.Next(3) == 0 ? "nowhere" : "camp", null);
                game.Run(dice.Next(5) * .05f);
            }
            foreach (var overlay in overlays) overlay.Close();
            game.Run(3);
            foreach (var popUp in popUps) popUp.DestroyNow();
            var lobby = Node.FindActive("lobby");
            int clicks = 0;
            (lobby == null ? Begin() : lobby.GetBelow<Button>()!).Clicked += () => clicks++;
            game.Tap("go");
            Assert.True(clicks == 1 && !XLoadingMgr.Instance.isAnyLoadingOn() && !XDialogMgr.Instance.isAnyDialogOn(), $"seed {seed}");
            Assert.DoesNotContain(game.Errors, error => !error.Contains("nowhere"));
        }
    }
}
