/*
 * Checks how XSceneLoader changes scenes and what it does to touch, time and delayed calls
 * meanwhile. Start lays two small scenes over the resources, Load notes a scene's name once its
 * callback comes, and game.Run lets the load proceed. Touch stays banned and an overlay counts as
 * open while a load runs.
 */
namespace Convoy.Tests;

public sealed class SceneLoaderTests
{
    readonly List<string> done = [];

    static TestGame Start()
    {
        var game = TestGame.Start();
        Resources.Source = new OverlaySource
        {
            ["scenes/empty.tree"] = "empty\n  camera",
            ["scenes/camp.tree"] = "camp\n  tent",
        };
        return game;
    }

    void Load(string name) => XSceneLoader.Load(name, () => done.Add(name));

    [Fact]
    public void A_scene_comes_through_the_empty_one_and_drops_what_was_delayed()
    {
        using var game = Start();
        var old = new Node("old");
        XSceneLoader.SetEmpty("empty");
        // Due after a hundredth of a second, this would fire well within the half second below if
        // the load did not discard it.
        XLater.Do(() => done.Add("delayed"), .01f);
        XUpdate.GameSpeed(2);
        Load("camp");
        Load("empty");                                              // dropped: a load is running
        Assert.True(XTouch.GetIsBan(old));
        Assert.True(XLoadingMgr.Instance.isAnyLoadingOn());
        game.Run(.5f);
        Assert.Equal(["camp"], done);
        Assert.Equal("camp", Scenes.Current);
        // A destroyed node compares equal to null, so this shows that the old scene's node is
        // gone.
        Assert.True(old == null && Node.FindActive("tent") != null);
        Assert.False(XTouch.GetIsBan(Node.FindActive("tent")));
        Assert.Equal(1, Time.Scale);

        Load("empty");
        game.Run(.5f);
        Assert.Equal(["camp", "empty"], done);
    }

    [Fact]
    public void A_scene_that_does_not_exist_leaves_the_game_as_it_was()
    {
        using var game = Start();
        var old = new Node("old");
        Load("nowhere");
        game.Run(.5f);
        Assert.True(old != null);
        Assert.False(XTouch.GetIsBan(old));
        Assert.Contains("nowhere", Assert.Single(game.TakeErrors()));
        Load("camp");
        game.Run(.5f);
        Assert.Equal(["camp"], done);
    }

    [Fact]
    public void A_pause_outlives_a_scene_and_holds_any_speed()
    {
        using var game = Start();
        XUpdate.Pause();
        XUpdate.GameSpeed(2);
        Assert.Equal(0, Time.Scale);
        Load("camp");
        game.Run(.5f);
        Assert.True(XUpdate.IsPause() && Time.Scale == 0);
        XUpdate.Resume();
        Assert.Equal(1, Time.Scale);

        // A negative speed is held at 0. Resume leaves it there, as the game stands still by its
        // speed and not by a pause.
        XUpdate.GameSpeed(-1);
        XUpdate.Resume();
        Assert.True(Time.Scale == 0 && !XUpdate.IsPause());
    }

    [Fact]
    public void Touch_is_banned_until_the_last_overlay_closes()
    {
        using var game = Start();
        var widget = new Node("widget");
        XLoadingUiBase first = XLoadingUiAlpha.Open(.5f, false), second = XLoadingUiAlpha.Open(0, false);
        game.Step();
        // This takes the second overlay out of the count only; its touch ban lasts until its own
        // Close, and closing it twice does no harm.
        XLoadingMgr.Instance.OnLoadingOff(second, isOnlyNum: true);
        first.Close();
        Assert.True(XTouch.GetIsBan(widget) && !XLoadingMgr.Instance.isAnyLoadingOn());
        second.Close();
        second.Close();
        Assert.False(XTouch.GetIsBan(widget));
    }
}
